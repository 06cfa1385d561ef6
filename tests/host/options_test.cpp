#include "host/options.h"

#include <gtest/gtest.h>

#include <cstdlib>

namespace {

TEST(Options, AreReadFromTheCommandLine) {
    std::string wrong;
    const auto options =
        readOptions({"--size", "1280x800", "--save", "my folder", "--picture", "a.png", "--after", "2.5"}, wrong);
    ASSERT_TRUE(options) << wrong;
    EXPECT_EQ(options->size, (Size{1280, 800}));
    EXPECT_EQ(options->saveFolder, "my folder");
    EXPECT_EQ(options->picture, "a.png");
    EXPECT_EQ(options->after, 2.5f);
}

TEST(Options, KeepProgressInTheUsersDataFolder) {
    std::string wrong;
    setenv("HOME", "/home/cook", 1);
    unsetenv("XDG_DATA_HOME");
    EXPECT_EQ(readOptions({}, wrong)->saveFolder, "/home/cook/.local/share/food-trucks");
    setenv("XDG_DATA_HOME", "/data", 1);
    EXPECT_EQ(readOptions({}, wrong)->saveFolder, "/data/food-trucks");
    EXPECT_EQ(readOptions({"--picture", "a.png"}, wrong)->saveFolder, "");
}

TEST(Options, SayWhatIsWrong) {
    const struct {
        std::vector<std::string> words;
        std::string wrong;
    } cases[] = {
        {{"--sise", "3"}, "There is no option --sise."},
        {{"--size"}, "--size needs a value: WxH."},
        {{"--size", "12"}, "--size can't be 12."},
        {{"--size", "0x600"}, "--size can't be 0x600."},
        {{"--size", "100000x100000"}, "--size can't be 100000x100000."},
        {{"--after", "soon"}, "--after can't be soon."},
        {{"--save", ""}, "--save can't be ."},
    };
    for (const auto& [words, expected] : cases) {
        std::string wrong;
        EXPECT_FALSE(readOptions(words, wrong));
        EXPECT_EQ(wrong, expected);
    }
}

}  // namespace
