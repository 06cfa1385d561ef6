/*
 * Checks how text is measured, broken into lines and shrunk, where its fonts come from, and how
 * its letters are read and ordered. Labels are tested through their sizes, while questions of
 * fonts and order are settled by writing a line into pixels and comparing those. Several tests
 * rely on the fonts installed under /usr/share/fonts.
 */
#include "engine/text.h"

#include "engine/letters.h"
#include "engine/sdl/fonts.h"
#include "tests/support/game.h"

#include <algorithm>
#include <filesystem>

class TextTest : public GameTest {
protected:
    Text* add(const std::string& text, float points, Size box) {
        Text* label = emptyScene().add(std::make_unique<Text>(text, "Nowhere.otf", points));
        label->setBox(box);
        label->setOverflow(Text::Overflow::Shrink);
        return label;
    }
};

TEST_F(TextTest, ShrinksUntilItFitsItsBoxInEveryScript) {
    const char* const texts[] = {
        "Boosters Will Be Unlocked At Level 14",
        "Бустеры откроются на уровне 14",
        "سيتم فتح التعزيزات في المستوى 14",
        "बूस्टर स्तर 14 पर अनलॉक होंगे",
        "บูสเตอร์จะปลดล็อกที่ระดับสิบสี่",
        "达到第十四级时解锁道具达到第十四级时解锁道具",
        "ブースターはレベル十四で解放されます",
        "부스터는 레벨 14에서 잠금 해제됩니다",
        "အဆင့်ဆယ့်လေးတွင်မြှင့်တင်မှုများကိုသော့ဖွင့်မည်",
        "កម្មវិធីជំរុញនឹងត្រូវបានដោះសោនៅកម្រិតដប់បួន",
    };
    for (const char* const text : texts) {
        const Size box{170, 60};
        Text* label = add(text, 44, box);
        // The size must drop below the 44 asked for, but stay above 12: text that breaks into
        // lines well needs no tiny letters.
        EXPECT_LT(label->shownPoints(), 44) << text;
        EXPECT_GT(label->shownPoints(), 12) << text;
        EXPECT_LE(label->inkSize().width, box.width + 1) << text;
        EXPECT_LE(label->inkSize().height, box.height + 1) << text;
        // Ink that is higher than the letters' own size can only come from more than one line.
        EXPECT_GT(label->inkSize().height, label->shownPoints()) << "breaks into lines: " << text;
        EXPECT_EQ(label->size(), box);

        label->setText("OK");
        // Shrinking starts again from the size asked for, not from the last one found, so a short
        // text gets its 44 points back.
        EXPECT_EQ(label->shownPoints(), 44);
    }
}

TEST_F(TextTest, IsAsLargeAsItsLettersWithoutABox) {
    Text* label = emptyScene().add(std::make_unique<Text>("+3 Combo", "", 40.0f));
    const Size one = label->size();
    EXPECT_GT(one.width, 100);
    label->setText("+3 Combo\n+3 Combo");
    EXPECT_FLOAT_EQ(label->size().width, one.width);
    // Two lines take more than twice the height of one, because of the space between them.
    EXPECT_GT(label->size().height, 2 * one.height);
    EXPECT_NEAR(Text("+3 Combo", "", 20).size().width, one.width / 2, 0.01f);
}

// A missing letter would leave a gap, or the same little box for all.
TEST_F(TextTest, KnowsWhereItsLastLineEnds) {
    Text wrapped("wonderful warm", "", 22);
    // The box is 10 narrower than the text in one line, so "warm" has to go to a second line.
    wrapped.setBox({wrapped.inkSize().width - 10, 0});
    EXPECT_FLOAT_EQ(wrapped.lastLineWidth(), Text("warm", "", 22).inkSize().width);
}

constexpr const char* lettersOfAllScripts[] = {"A", "Ж", "Ω", "ش", "ש", "क",  "অ",  "ਕ",  "ક", "த",     "తె",
                                               "ಕ", "മ", "ท", "မ", "ខ", "快", "あ", "한", "😀", "❤️"};

// What a text of one letter looks like; nothing where no font has it.
std::vector<Uint32> pictureOf(const std::string& letter, const std::string& font = "") {
    const WrittenLine line{letter, {10, 15}};
    const Pixels pixels = writeLines({60, 60}, 1, {&line, 1}, {.font = font, .points = 40});
    const auto* const first = static_cast<const Uint32*>(pixels->pixels);
    std::vector<Uint32> picture(first, first + 60 * 60);
    const auto ink = std::ranges::count_if(picture, [](Uint32 pixel) { return pixel >> 24 > 128; });
    return ink > 60 ? picture : std::vector<Uint32>{};
}

TEST_F(TextTest, FindsAFontForEveryLetter) {
    std::vector<std::vector<Uint32>> seen;
    for (const char* const letter : lettersOfAllScripts) {
        std::vector<Uint32> picture = pictureOf(letter);
        EXPECT_FALSE(picture.empty()) << letter;
        // Two letters with the same picture mean that a font drew its sign for a missing letter.
        EXPECT_EQ(std::ranges::count(seen, picture), 0) << letter;
        seen.push_back(std::move(picture));
    }
}

// Phones name their fonts otherwise, and have some scripts in a plain weight only.
TEST_F(TextTest, FindsThePhonesFonts) {
    const struct {
        const char* ours;
        const char* phones;
        const char* letter;
    } fonts[] = {
        {"truetype/noto/NotoSans-Regular.ttf", "Roboto-Regular.ttf", "A"},
        {"truetype/noto/NotoSansArabic-Bold.ttf", "NotoNaskhArabic-Bold.ttf", "ش"},
        {"truetype/noto/NotoSansDevanagari-Regular.ttf", "NotoSansDevanagari-VF.ttf", "क"},
        {"truetype/noto/NotoSansMyanmar-Regular.ttf", "NotoSansMyanmar-Regular.otf", "မ"},
        {"opentype/noto/NotoSansCJK-Regular.ttc", "NotoSansCJK-Regular.ttc", "快"},
    };
    TemporaryFolder phone, package;
    lookForFontsIn({phone.path()});
    for (const auto& [ours, phones, letter] : fonts) {
        // The letter must still be missing with the earlier fonts linked, so the order of the rows
        // matters: no font may hold the letter of a later row.
        EXPECT_TRUE(pictureOf(letter).empty()) << letter;
        // A link can be made to a file that does not exist, so without these fonts on the machine
        // it is the check below that fails, not this line.
        std::filesystem::create_symlink(std::string("/usr/share/fonts/") + ours, phone.path() + '/' + phones);
        lookForFontsIn({phone.path()});
        EXPECT_FALSE(pictureOf(letter).empty()) << letter;
    }

    lookForFontsIn({});
    const std::string label = "Some System Font,Title.ttf";
    // The label names two fonts, parted by a comma. Neither can be found until Title.ttf appears
    // in a search folder.
    EXPECT_TRUE(pictureOf("7", label).empty());
    std::filesystem::create_symlink("/usr/share/fonts/truetype/noto/NotoSans-Bold.ttf", package.path() + "/Title.ttf");
    files().addSearchFolder(package.path());
    EXPECT_FALSE(pictureOf("7", label).empty()) << "the label's own font";
    EXPECT_FALSE(pictureOf("7", "Some System Font").empty()) << "any font of the game";
}

TEST_F(TextTest, NumbersNamesAndSignsStandInTheirPlaceInArabic) {
    constexpr std::size_t width = 200, height = 40;
    const auto inkOf = [&](const std::string& text) {
        const WrittenLine line{text, {10, 10}};
        const Pixels pixels = writeLines({width, height}, 1, {&line, 1}, {.points = 20});
        const auto* const first = static_cast<const Uint32*>(pixels->pixels);
        return std::vector<Uint32>(first, first + width * height);
    };
    const struct {
        const char* text;
        const char* leftEnd;  // as it looks alone
    } cases[] = {
        {"عملة 17", "17"},    {"عملة 17.5", "17.5"},  {"عملة 17 (OK)", "(OK) 17"}, {"🍳 عملة OK", "OK"},
        {"17 عملة OK", "OK"}, {"عملة ١٬٤٩٩٫٩٥", "١"}, {"ریال ۱۹٫۹", "۱"},
    };
    // Arabic runs from right to left, so the end of the sentence stands at the left. The leftmost
    // columns must look just as leftEnd does when written alone: "17 (OK)" after a word shows as
    // "(OK) 17". Digits within a number still run from left to right, so its first digit is the
    // leftmost.
    for (const auto& [text, leftEnd] : cases) {
        const auto whole = inkOf(text), alone = inkOf(leftEnd);
        // widthOfLine() gives the width for one point of size, hence the 20. The line starts at
        // 10, and one column less is compared, as the next letter may touch the last one.
        const auto end = static_cast<std::size_t>(10 + 20 * widthOfLine(leftEnd, "")) - 1;
        int different = 0;
        for (std::size_t i = 0; i < whole.size(); ++i) different += i % width < end && whole[i] != alone[i];
        EXPECT_EQ(different, 0) << text;
    }
}

TEST(Letters, ReadsWhatIsProperAndLeavesOutTheRest) {
    const std::string text = "aé€😀";
    EXPECT_EQ(toLetters(text), U"aé€😀");
    EXPECT_EQ(toUtf8(toLetters(text)), text);
    // 0xFF has no place in UTF-8, and 0xC3 opens a pair that never gets its second byte.
    EXPECT_EQ(toLetters("a\xFF\xC3"), U"a");
    // The z breaks off a sequence of three bytes and must survive it, while the control character
    // 7 is dropped.
    EXPECT_EQ(toLetters("\xE2\x82z\x07"), U"z");
    // These three bytes spell U+D800, a surrogate, which UTF-8 does not allow.
    EXPECT_EQ(toLetters("\xED\xA0\x80!"), U"!");
}
