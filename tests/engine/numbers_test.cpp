/*
 * Checks that takeNumber reads a decimal point whatever language the process speaks. The helper
 * first makes the whole process use decimal commas, so that a reader heeding the locale would
 * fail. A number is taken from the front of the text and the rest is left; on failure neither the
 * text nor the number changes.
 */
#include "engine/numbers.h"

#include "tests/support/game.h"

#include <clocale>
#include <cstdlib>
#include <fstream>

namespace {

// Makes the process speak a language that writes 1,5. No Debian has one unless it was asked for, so it is made here;
// localedef complains about all that this language lacks.
void speakWithDecimalCommas(const std::string& folder) {
    std::ofstream(folder + "/language") << "LC_NUMERIC\ndecimal_point \",\"\nthousands_sep \"\"\ngrouping -1\n"
                                           "END LC_NUMERIC\n";
    std::ofstream(folder + "/letters") << "CHARMAP\n<U002C> /x2C\nEND CHARMAP\n";
    // -c has localedef write its result in spite of warnings.
    const std::string make = "cd '" + folder + "' && localedef -c -i language -f ./letters ./commas 2> complaints";
    // Only tells that a shell could be started; setlocale below shows whether the language was
    // made.
    ASSERT_NE(std::system(make.c_str()), -1);
    setenv("LOCPATH", folder.c_str(), 1);
    ASSERT_TRUE(std::setlocale(LC_ALL, "commas"));
    // Makes sure the comma is really in force; otherwise the cases of the test would prove
    // nothing.
    ASSERT_EQ(std::strtod("1,5", nullptr), 1.5);
}

TEST(Numbers, AreReadAlikeInEveryLanguage) {
    const TemporaryFolder folder;
    speakWithDecimalCommas(folder.path());

    const struct {
        std::string_view text;
        float number;
        std::string_view rest = "";
    } good[] = {
        {"1.5", 1.5f},      {"-0.25, 3}", -0.25f, ", 3}"},    {"1,5", 1, ",5"},          {".5", 0.5f},
        {"16384.0", 16384}, {"0.69999999999999995559", 0.7f}, {"2.5e-3s", 0.0025f, "s"}, {"1E+2", 100},
        {"2e", 2, "e"},
    };
    for (const auto& [text, expected, expectedRest] : good) {
        std::string_view rest = text;
        float number = 0;
        EXPECT_TRUE(takeNumber(rest, number)) << text;
        EXPECT_EQ(number, expected) << text;
        EXPECT_EQ(rest, expectedRest) << text;
    }
    // 1e39 is above the largest float, about 3.4e38, and is refused rather than read as infinity.
    for (const std::string_view text : {"", "-", ".", "+1", " 1", "x1", "inf", "nan", "1e39", "1e999"}) {
        std::string_view rest = text;
        float number = 7;
        EXPECT_FALSE(takeNumber(rest, number)) << text;
        EXPECT_EQ(number, 7) << text;
        EXPECT_EQ(rest, text);
    }
}

}  // namespace
