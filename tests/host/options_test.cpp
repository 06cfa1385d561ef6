/*
 * Checks how readOptions() turns the words of a command line into settings. It gives back a value
 * if the words make sense, or else nothing and a sentence in the string that the caller passes in.
 * The tests cover plain values, where progress and cloud are kept by default, and the wording of
 * refusals.
 */
#include "host/options.h"

#include <gtest/gtest.h>

#include <cstdlib>

namespace {

TEST(Options, AreReadFromTheCommandLine) {
    std::string wrong;
    const auto options =
        readOptions({"--size", "1280x800", "--save", "my folder", "--picture", "a.png", "--after", "2.5"}, wrong);
    // The lines below dereference the result, so a refusal has to stop the test here and print its
    // reason.
    ASSERT_TRUE(options) << wrong;
    EXPECT_EQ(options->size, (Size{1280, 800}));
    EXPECT_EQ(options->saveFolder, "my folder");
    EXPECT_EQ(options->picture, "a.png");
    EXPECT_EQ(options->after, 2.5f);
}

TEST(Options, ATriedLevelTouchesNobodysProgress) {
    std::string wrong;
    // A level wins over --save: the folder "mine" is dropped, and both paths come back empty.
    const auto options = readOptions({"--save", "mine", "--level", "35-10-3", "--items", "2"}, wrong);
    ASSERT_TRUE(options) << wrong;
    EXPECT_EQ(options->level->truck, 35);
    EXPECT_EQ(options->level->level, 10);
    EXPECT_EQ(options->level->subLevel, 3);
    EXPECT_EQ(options->itemLevel, 2);
    EXPECT_EQ(options->saveFolder, "");
    EXPECT_EQ(options->cloudFile, "");
}

TEST(Options, KeepProgressInTheUsersDataFolder) {
    std::string wrong;
    // HOME counts while XDG_DATA_HOME is unset; once that is set to /data, it wins.
    setenv("HOME", "/home/cook", 1);
    unsetenv("XDG_DATA_HOME");
    EXPECT_EQ(readOptions({}, wrong)->saveFolder, "/home/cook/.local/share/food-trucks");
    setenv("XDG_DATA_HOME", "/data", 1);
    EXPECT_EQ(readOptions({}, wrong)->saveFolder, "/data/food-trucks");
    EXPECT_EQ(readOptions({"--picture", "a.png"}, wrong)->saveFolder, "");
    // Another save folder leaves the cloud file where it was, so two such games still meet in one
    // cloud.
    EXPECT_EQ(readOptions({"--save", "second"}, wrong)->cloudFile, "/data/food-trucks/cloud.db");
    EXPECT_EQ(readOptions({"--picture", "a.png"}, wrong)->cloudFile, "");
}

TEST(Options, SayWhatIsWrong) {
    // A word that begins with -- isn't taken as a value, so --picture followed by --after lacks
    // its FILE.
    const struct {
        std::vector<std::string> words;
        std::string wrong;
    } cases[] = {
        {{"--sise", "3"}, "There is no option --sise."},
        {{"--size"}, "--size needs a value: WxH."},
        {{"--picture", "--after", "3"}, "--picture needs a value: FILE."},
        {{"--size", "12"}, "--size can't be 12."},
        {{"--size", "0x600"}, "--size can't be 0x600."},
        {{"--size", "100000x100000"}, "--size can't be 100000x100000."},
        {{"--after", "soon"}, "--after can't be soon."},
        {{"--after", "1e9"}, "--after can't be 1e9."},
        {{"--save", ""}, "--save needs a value: FOLDER."},
        {{"--items", "4"}, "--items can't be 4."},
        {{"--player", "../Anna"}, "--player can't be ../Anna."},
        {{"--player", "Leader"}, "--player can't be Leader."},
    };
    for (const auto& [words, expected] : cases) {
        std::string wrong;
        EXPECT_FALSE(readOptions(words, wrong));
        EXPECT_EQ(wrong, expected);
    }
}

TEST(Options, TellWhichLevelsExistInPlaceOfOneThatDoesNot) {
    const std::string trucks = "The first level is 35-1-1. The trucks' ids, in play order: 35 3 4 2 5 ";
    const std::string levels = "Truck 35 has the levels 1 to 10, each with the parts 1 to 3.";
    const std::pair<std::string, std::string> cases[] = {
        {"1-1-1", trucks},   {"400-1-1", trucks}, {"35-1", trucks},   {"35-0-1", levels},
        {"35-11-1", levels}, {"35-1-0", levels},  {"35-1-4", levels},
    };
    // An unknown truck or a missing part brings the list of trucks. A known truck brings its
    // ranges: level 11 is one past 10, part 4 one past 3.
    for (const auto& [level, advice] : cases) {
        std::string wrong;
        EXPECT_FALSE(readOptions({"--level", level}, wrong));
        EXPECT_TRUE(wrong.starts_with("--level can't be " + level + ". " + advice)) << wrong;
    }
}

}  // namespace
