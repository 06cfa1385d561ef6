/*
 * Checks pictures with their fallbacks, the data of a slot, the insets of a frame, and texts in
 * several languages. The first group works on single sprites. The second fills the table Multi2
 * with a few entries and switches LanguageID, which picks the position in an entry's list. It then
 * looks at the words, font, size and place of the labels that come out.
 */
#include "foundation/globals.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "tests/support/game.h"

namespace {

class Sprites : public GameTest {};

TEST_F(Sprites, AMissingPictureShowsTheEmptyDotOrNothing) {
    EXPECT_FALSE(MSSprite::create("nowhere.png")->picture()) << "even the dot is missing";
    EXPECT_FALSE(SC9Sprite::create("nowhere.png")->picture());
    addSharedStandIns();
    const auto sprite = MSSprite::create("nowhere.png");
    EXPECT_EQ(sprite->picture().name, "EmptyDot.png");
    sprite->setTexture("Splash.png");
    // An existing sprite keeps its picture when the new one is missing. The dot is just for a
    // sprite that never had one.
    sprite->setTexture("nowhere.png");
    EXPECT_EQ(sprite->picture().name, "Splash.png");
    EXPECT_EQ(MSSprite::create("")->picture().name, "EmptyDot.png");
}

TEST_F(Sprites, AnEmptiedSlotStaysWhatAndWhereItIs) {
    MSSprite slot;
    // Index 2, identity 7, busy, action step 3 and recipe 501. The reset below clears the last
    // three and has no arguments for the first two.
    slot.setAll(2, 7, true, false, false, 3, 501);
    EXPECT_EQ(slot.getReceipe(), 501);
    EXPECT_EQ(slot.getActionStep(), 3);
    EXPECT_TRUE(slot.getIsBusy());
    slot.resetAll(false, false, false, 0, 0);
    EXPECT_EQ(slot.getIndex(), 2);
    EXPECT_EQ(slot.getIdentity(), 7);
    EXPECT_EQ(slot.getReceipe(), 0);
    EXPECT_FALSE(slot.getIsBusy());
}

TEST_F(Sprites, AFrameKeepsTheInsetsThatAreNotGiven) {
    SC9Sprite frame;
    frame.setScale9PrefSize({531, 350}, 10, 11, 12, 13);
    // An inset of 0 means that none is given, so the left one stays at 13 while the top one
    // changes to 20. The size is replaced in any case.
    frame.setScale9PrefSize({220, 80}, 20, 0, 0, 0);
    EXPECT_EQ(frame.size(), Size(220, 80));
    EXPECT_EQ(frame.insets().top, 20);
    EXPECT_EQ(frame.insets().left, 13);
}

class Translation : public GameTest {
protected:
    Translation() {
        // One full entry, one with English alone and one that is no list at all, so that each way
        // of lacking a translation has its case.
        Multi2 = Value::Dictionary{{"Yes", Value::List{"Yes", "Oui", "Ja"}},
                                   {"No", Value::List{"No"}},
                                   {"Odd", "text"},
                                   {pizza, Value::List{pizza, "Une pizza !"}}};
    }

    // The key speaks of ribs, but English players are shown a pizza. The key must stay exactly
    // like this to be found in the table.
    static constexpr auto pizza = "Customer wants a Ribs. Let's get cooking!";
};

TEST_F(Translation, WhatHasNoTranslationIsShownInEnglish) {
    struct Case {
        int language;
        const char* text;
        const char* shown;
    };
    // Language 3 lies past the end of the list and -1 before its start. Both fall back to English,
    // as do a short list, an entry that is no list and an unknown text.
    const Case cases[] = {{0, "Yes", "Yes"},         {2, "Yes", "Ja"},
                          {3, "Yes", "Yes"},         {1, "No", "No"},
                          {1, "Odd", "Odd"},         {-1, "Yes", "Yes"},
                          {1, "Unknown", "Unknown"}, {0, pizza, "Customer wants a Pizza. Let's get cooking!"},
                          {1, pizza, "Une pizza !"}};
    for (const auto& [language, text, shown] : cases) {
        LanguageID = language;
        EXPECT_EQ(MultiLanguage(text), shown) << language;
    }
}

TEST_F(Translation, LabelsFitTheirBoxInEveryLanguage) {
    Scene& scene = emptyScene();
    const Text* label =
        writeText(&scene, "Yes", {}, {.font = fonts::title, .size = 60, .box = {300, 60}, .lineSpacing = 5});
    // The 60 asked for don't fit a box 60 high, so the size is cut to 44.
    EXPECT_EQ(label->points(), 44);
    EXPECT_EQ(label->font(), fonts::title);
    EXPECT_EQ(label->lineSpacing(), 5);
    LanguageID = 2;
    label = writeText(&scene, "Yes", {}, {.font = fonts::title, .size = 30, .box = {300, 60}, .lineSpacing = 5});
    EXPECT_EQ(label->text(), "Ja");
    // Outside English the title font gives way to the system font, and the line spacing is dropped
    // with it.
    EXPECT_TRUE(label->font().starts_with(fonts::system));
    EXPECT_EQ(label->lineSpacing(), 0);
    label = writeText(&scene, "A long text that has no room here", {}, {fonts::title, 30, {90, 20}});
    // The text is shrunk until its ink fits the box of 90 by 20.
    EXPECT_LT(label->shownPoints(), 30);
    EXPECT_LE(label->inkSize().width, 90);
    EXPECT_LE(label->inkSize().height, 20);
}

TEST_F(Translation, AnIconKeepsClearOfItsText) {
    addSharedStandIns();
    Scene& scene = emptyScene();
    for (const char* const caption : {"Use", "A long text that has no room here"}) {
        SCOPED_TRACE(caption);
        // The box is 200 wide around 500, so icon and text together must stay between 400 and 600.
        Text* const text = writeText(&scene, caption, {500, 300}, {fonts::title, 40, {200, 60}});
        const Node* const icon = addIcon(text, "NWUTPDiamond.png", 46);
        // The ink is measured rather than the box, because a short caption leaves much of the box
        // empty.
        const float left = text->position().x - text->inkSize().width / 2;
        EXPECT_GT(left, icon->box().maxX());
        EXPECT_GE(icon->box().origin.x, 400);
        EXPECT_LE(left + text->inkSize().width, 600);
        EXPECT_NEAR((icon->box().origin.x + left + text->inkSize().width) / 2, 500, 1) << "both stand in the middle";
    }
}

TEST_F(Translation, OnlyEnglishTitlesAreShouted) {
    Text title("Claim it, señor", "Arial", 30);
    LanguageID = 1;
    StringConvertToUpperCase(&title);
    EXPECT_EQ(title.text(), "Claim it, señor");
    LanguageID = 0;
    StringConvertToUpperCase(&title);
    // Just the plain letters a to z are raised, so the ñ stays small.
    EXPECT_EQ(title.text(), "CLAIM IT, SEñOR");
}

}  // namespace
