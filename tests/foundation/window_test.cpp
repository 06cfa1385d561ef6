/*
 * Plays through the behaviour that windows share: opening and closing, taps, pages, lists,
 * tutorials, alerts and their fit on the screen. A test opens a Question on an empty scene, sends
 * touches or the back key to the stage and lets time run with pass(). Most checks depend on that
 * time: a window ignores taps while it comes in, a button answers a moment after its tap, and a
 * closed window stays in the scene until it has gone out. The scene behind counts the touches that
 * get through to it.
 */
#include "foundation/windows/window.h"

#include "engine/edit_box.h"
#include "foundation/globals.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/row_list.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"
#include "tests/support/game.h"

#include <ranges>

namespace {

// Has one of each thing a window offers and keeps pointers to them, so that tests can tap the
// nodes themselves. Both pages carry a picture at the same spot, and tappedOnPage tells which of
// the two took the tap.
class Question : public Window {
public:
    Question() {
        frame("Sc9Pop_BG.png", {500, 400});
        title("Question");
        text("Really?", {568, 350}, {.box = {400, 60}});
        yes = button("Sc9Pop_GreenBTN.png", {668, 200}, "Yes", [this] { ++answers; });
        cross = closeButton({810, 500});
        for (int i = 0; i < 2; ++i) {
            tabs[i] = picture("NWRateClose.png", {400.0f + 100 * static_cast<float>(i), 300});
            // Each page belongs to its tab, and the first one lies open until another tab is
            // tapped.
            pages[i] = page(tabs[i]);
            Node* inside = createTPSprite(pages[i], "NWRateClose.png", {450, 250});
            // With atOnce the answer is there within 0.1 s, whereas the yes button still hasn't
            // answered by then.
            onTap(
                inside, [this, i] { tappedOnPage = i; }, atOnce);
            insides[i] = inside;
        }
    }
    using Window::backKeyPresses;
    using Window::dimmer;
    using Window::enable;

    Node* yes = nullptr;
    Node* cross = nullptr;
    Node* tabs[2] = {};
    Node* pages[2] = {};
    Node* insides[2] = {};
    int answers = 0;
    int tappedOnPage = -1;
};

class Windows : public GameTest {
protected:
    Windows() {
        addSharedStandIns();
        screen = &emptyScene();
        // The incremented count is above zero, so the listener claims each touch that reaches it.
        // A leak through a window therefore shows in touchesBehind.
        screen->listen({.began = [this](const Touch&) { return ++touchesBehind > 0; }});
    }
    // Tag 77 is what open() looks for, so only one Question at a time should be asked this way.
    Question* ask() { return screen->add(std::make_unique<Question>(), 10, 77); }
    bool open() const { return screen->child(77) != nullptr; }
    long clicks() const {
        // Each accepted button tap starts this sound, so the count shows taps that were taken even
        // before their callback has run.
        return std::ranges::count(engine.audio->playing(), "ui ui sub common tap.mp3", &Audio::Playing::file);
    }

    Scene* screen;
    int touchesBehind = 0;
};

TEST_F(Windows, EachButtonAnswersOnceAndNothingReachesTheGameBehind) {
    Question* question = ask();
    tap(*question->yes);
    // At 0.2 s the window still refuses taps, and at 0.5 s it takes them.
    pass(0.2f);
    tap(*question->yes);
    EXPECT_EQ(clicks(), 0) << "it was still coming in";
    pass(0.3f);
    tap(*question->yes);
    // The first tap is still waiting for its answer, so this one makes no click and no second
    // answer. The answer itself comes between 0.1 and 0.3 s after the tap.
    tap(*question->yes);
    EXPECT_EQ(clicks(), 1);
    pass(0.1f);
    EXPECT_EQ(question->answers, 0);
    pass(0.2f);
    EXPECT_EQ(question->answers, 1);
    tap(*question->cross);
    pass(1);
    EXPECT_TRUE(open()) << "taps don't count right after an answer";
    // This point is well outside the frame, but the window must keep such touches from the game as
    // well.
    tap({5, 5});
    EXPECT_EQ(question->answers, 1);
    EXPECT_EQ(touchesBehind, 0);
}

TEST_F(Windows, AButtonAnswersTheFingerThatIsLiftedFromIt) {
    const Vec2 yes{668, 200}, beside{100, 100};
    struct Case {
        const char* what;
        std::string fingers;  // each comes down (+) or is lifted (-), on the button (y) or beside it (n)
        int answers;
    };
    // A press counts when the same finger comes down on the button and is lifted from it. What
    // other fingers do must neither cancel it nor add a second answer.
    for (const Case& c : {Case{"a tap", "1+y 1-y", 1}, Case{"slid away", "1+y 1-n", 0},
                          Case{"slid onto it", "1+n 1-y", 0}, Case{"another finger beside it", "1+y 2+n 2-n 1-y", 1},
                          Case{"another finger slides away", "1+y 2+y 2-n 1-y", 1},
                          Case{"another finger rests", "2+n 1+y 1-y", 1}, Case{"two at once", "1+y 2+y 1-y 2-y", 1}}) {
        Question* const question = ask();
        pass(0.5f);
        // Each step takes four characters: finger, sign, place and a space. The last one lacks its
        // space, which does no harm, as "1+y 1-y" is read at 0 and 4 and the loop ends at 8.
        for (std::size_t at = 0; at < c.fingers.size(); at += 4) {
            const int finger = c.fingers[at] - '0';
            const Vec2 place = c.fingers[at + 2] == 'y' ? yes : beside;
            c.fingers[at + 1] == '+' ? stage().touchBegan(finger, place) : stage().touchEnded(finger, place);
        }
        pass(2);
        EXPECT_EQ(question->answers, c.answers) << c.what;
        // Takes the window out at once, so the next round doesn't find two under the same tag.
        question->remove();
    }
}

TEST_F(Windows, QuickTapsAllCount) {
    const Question* const question = ask();
    pass(1);
    // The taps follow each other every 0.3 s. Tabs must not have the pause that buttons keep after
    // an answer, or every other tap would be lost.
    for (const int page : {1, 0, 1, 0}) {
        stage().touchBegan(0, question->tabs[page]->position());
        pass(0.1f);
        stage().touchEnded(0, question->tabs[page]->position());
        pass(0.2f);
        EXPECT_TRUE(question->pages[page]->visible());
    }
}

TEST_F(Windows, ARestingFingerPressesNothingThatComesOrGoes) {
    const Vec2 yes{668, 200};
    Question* const below = ask();
    pass(0.1f);
    // The finger comes down too early and is lifted when the window would accept a tap. The moment
    // of coming down decides, so nothing is answered.
    stage().touchBegan(0, yes);
    pass(0.5f);
    stage().touchEnded(0, yes);
    pass(2);
    EXPECT_EQ(below->answers, 0) << "it was still coming in";

    Question* const above = below->add(std::make_unique<Question>(), 10);
    pass(0.5f);
    // A reference that turns false when its node is gone, since the plain pointer would dangle
    // after the window closes.
    const NodeRef<> closing(above);
    stage().touchBegan(0, yes);
    // The upper window closes under the resting finger, which then lies over the yes button of the
    // lower one. Lifting it must not press that button.
    stage().backKey();
    pass(2);
    EXPECT_FALSE(closing);
    stage().touchEnded(0, yes);
    pass(2);
    EXPECT_EQ(below->answers, 0) << "the finger came down on the one that has closed";

    stage().touchBegan(0, yes);
    // Now the other way round: the press begins on the lower window and a new one covers it before
    // the finger is lifted.
    Question* const next = below->add(std::make_unique<Question>(), 10);
    pass(1);
    stage().touchEnded(0, yes);
    pass(2);
    EXPECT_EQ(below->answers + next->answers, 0);

    stage().touchBegan(0, next->insides[0]->position());
    // Switching tabs puts the second page's picture right under the resting finger. The press
    // began on the first page, so neither picture may answer.
    tap(*next->tabs[1]);
    pass(1);
    stage().touchEnded(0, next->insides[0]->position());
    pass(1);
    EXPECT_EQ(next->tappedOnPage, -1) << "the other page has taken its place";
}

TEST_F(Windows, TheCloseButtonAndTheBackKeyCloseItAndItsOpenerHears) {
    for (const bool byKey : {false, true}) {
        Question* question = ask();
        int heard = 0;
        question->onClosed([&] { ++heard; });
        // Adds 10 where the other adds 1, so the 11 below means that both were called, once each.
        question->onClosed([&] { heard += 10; });
        pass(0.5f);
        byKey ? engine.stage.backKey() : tap(*question->cross);
        pass(0.1f);
        // Further calls while the window is going out must neither start the closing again nor
        // tell the opener twice.
        question->close();
        pass(0.2f);
        question->close();
        EXPECT_TRUE(open());
        pass(0.5f);
        EXPECT_FALSE(open());
        EXPECT_EQ(heard, 11);
    }
}

TEST_F(Windows, AListAnswersTapsButNoDrags) {
    Question* const question = ask();
    // Four rows of 100 fill 400, of which 300 are seen. At first a, b and c lie at heights 250,
    // 150 and 50, and d is out of sight below.
    RowList* const list = question->add(std::make_unique<RowList>(Size{400, 300}));
    std::string heard;
    for (const char name : {'a', 'b', 'c', 'd'}) {
        Node* const row = list->addRow(100);
        // The picture lies on its row, so a tap there hits both. Only the picture's own answer may
        // come.
        list->onTap(createTPSprite(row, "NWRateClose.png", {350, 50}), [&heard] { heard += '!'; });
        list->onTap(row, [&heard, name] { heard += name; });
    }
    const auto tapped = [&](Vec2 at) {
        tap(at);
        pass(1.5f);
        // Returns what was heard and empties it, so that each check starts afresh.
        return std::exchange(heard, "");
    };
    pass(0.2f);
    stage().touchBegan(0, {50, 250});
    pass(1);
    stage().touchEnded(0, {50, 250});
    pass(2);
    EXPECT_EQ(heard, "") << "the window was still coming in";
    EXPECT_EQ(tapped({50, 250}), "a") << "it starts at the top";
    EXPECT_EQ(tapped({350, 150}), "!") << "and not the row too";
    stage().touchBegan(0, {50, 110});
    // A drag of 180, though only 100 are left to scroll. The list stops at its end with d at
    // height 50 and a at 350, above the edge.
    stage().touchMoved(0, {50, 290});
    stage().touchEnded(0, {50, 290});
    pass(2);
    EXPECT_EQ(heard, "");
    stage().touchBegan(0, {50, 50});
    // The second finger comes down on c and is lifted over d, so it presses neither. The first
    // finger's tap on d still counts.
    stage().touchBegan(1, {50, 150});
    stage().touchEnded(0, {50, 50});
    stage().touchEnded(1, {50, 50});
    pass(2);
    EXPECT_EQ(std::exchange(heard, ""), "d") << "a second finger doesn't swallow the tap";
    EXPECT_EQ(tapped({50, 50}), "d");
    EXPECT_EQ(tapped({50, 350}), "") << "what is scrolled out of sight";

    list->clear();
    // A single row doesn't fill the list. It has to lie at height 250 and not keep the scrolled
    // position of the rows before it.
    list->onTap(list->addRow(100), [&heard] { heard += 'e'; });
    pass(1);
    EXPECT_EQ(tapped({50, 250}), "e") << "a short list lies at the top";
    // The answer is still pending when the window closes, and then it must not come at all.
    tap({50, 250});
    question->close();
    pass(1);
    EXPECT_EQ(heard, "");
}

TEST_F(Windows, ATutorialLetsOnlyItsButtonAnswer) {
    Question* const question = ask();
    // Tutorial steps name their button by this number.
    static_cast<SC9Sprite*>(question->yes)->setIdentity(2040);
    bool done = false;
    WalkThroughHint::CreateHintFor({{HintStep::anyTap, "Hello"}, {2040, "Say yes"}}, [&done] { done = true; });
    pass(2);
    // The first step takes a tap anywhere, so this one moves the tutorial on without reaching the
    // button below the finger.
    tap(*question->yes);
    pass(2);
    EXPECT_EQ(question->answers, 0) << "that tap was for the greeting";
    // While a step waits for its button, neither the cross nor the back key may close the window,
    // or the tutorial would lose its target.
    tap(*question->cross);
    stage().backKey();
    pass(2);
    ASSERT_TRUE(open());
    tap(*question->yes);
    pass(2);
    EXPECT_EQ(question->answers, 1);
    EXPECT_TRUE(done);
    EXPECT_FALSE(isHintAvailable);

    // No node has this number. The tutorial has to give up by itself within the 20 s, because it
    // holds back other input.
    WalkThroughHint::CreateHintFor({{2041, "Tap what isn't there"}});
    pass(20);
    EXPECT_FALSE(isHintAvailable) << "nobody is held for ever";
}

TEST_F(Windows, ATutorialFetchesARowThatWasScrolledAway) {
    RowList* const list = emptyScene().add(std::make_unique<RowList>(Size{200, 300}));
    MSSprite* last = nullptr;
    // Eight rows of 100 in a list 300 high leave the last one far below the edge. The tutorial
    // must scroll it into view, as a row out of sight doesn't answer taps.
    for (int row = 0; row < 8; ++row) last = createTPSprite(list->addRow(100), "NWUTPDiamond.png", {100, 50});
    last->setIdentity(2032);
    bool opened = false;
    list->onTap(last, [&opened] { opened = true; });
    WalkThroughHint::CreateHintFor({{2032, "Come and play"}});
    pass(3);
    tap(*last);
    pass(1);
    EXPECT_TRUE(opened);
    EXPECT_FALSE(WalkThroughHint::running());
}

TEST_F(Windows, AVideoPaysOnceAndOnlyWhenTheWindowCanAct) {
    Question* const question = ask();
    int paid = 0;
    // The window watches this setting and pays when it turns true.
    question->awaitVideo("Video", [&paid] { ++paid; });
    // With an alert on top the window can't act, so the payment waits until the alert has closed
    // and is not dropped.
    Window* const alert = question->add(std::make_unique<AleartMsgCommon>("Wait"), 1000);
    settings().setBool("Video", true);
    pass(2);
    EXPECT_EQ(paid, 0);
    alert->close();
    pass(2);
    EXPECT_EQ(paid, 1);
    EXPECT_FALSE(settings().getBool("Video"));
    // One call of awaitVideo() pays one time, so raising the setting again brings nothing.
    settings().setBool("Video", true);
    pass(2);
    EXPECT_EQ(paid, 1);
}

TEST_F(Windows, OnePairOfCountersIsSeen) {
    struct Till : Window {
        Till() { counters({400, 600}, {600, 600}); }
    };
    const Node* const behind = screen->add(std::make_unique<NEW_CDPanel>());
    Window* const first = screen->add(std::make_unique<Till>());
    pass(1);
    first->close();
    // The second window opens while the first is still going out. The end of the first must not
    // bring back the panel behind, which is due only when no window shows counters of its own.
    Window* const second = screen->add(std::make_unique<Till>());
    pass(2);
    EXPECT_FALSE(behind->visible());
    second->close();
    pass(2);
    EXPECT_TRUE(behind->visible());
}

TEST_F(Windows, WhatPlayersWriteStaysInItsBox) {
    const TextLook look{.size = 30, .box = {200, 70}};
    for (const std::string& text :
         {std::string(20000, 'W'), std::string("a b\nc\nd\ne\nf g"), "Hi " + std::string(30, 'm')}) {
        const Text* const label = writePlayerText(screen, text, {}, look);
        EXPECT_LE(label->inkSize().width, look.box.width);
        EXPECT_LE(label->inkSize().height, look.box.height);
        // The size stays as asked, so the text has to be made to fit by other means than
        // shrinking.
        EXPECT_EQ(label->shownPoints(), look.size);
    }
}

TEST_F(Windows, ACoveredOrHiddenEditBoxGivesUpTheKeyboard) {
    Node* const page = screen->add(std::make_unique<Node>());
    EditBox* const box = page->add(std::make_unique<EditBox>(Size{200, 50}, Picture{}, fonts::text, 30));
    box->focus();
    // The new window covers the box, which has to lose the focus without being told.
    ask();
    pass(0.1f);
    EXPECT_FALSE(EditBox::focused());
    box->focus();
    // The parent is hidden, not the box itself, so the box has to take notice of the nodes above
    // it.
    page->setVisible(false);
    pass(0.1f);
    EXPECT_FALSE(EditBox::focused());
}

TEST_F(Windows, TheBackKeyDoesWhatTheWindowSays) {
    Question* question = ask();
    pass(0.5f);
    // From here the key acts as a tap on yes, with the same delay before the answer, and no longer
    // closes the window.
    question->backKeyPresses(question->yes);
    engine.stage.backKey();
    pass(1.5f);
    EXPECT_EQ(question->answers, 1);
    question->yes->setVisible(false);
    engine.stage.backKey();
    pass(1.5f);
    EXPECT_EQ(question->answers, 1) << "a button that isn't there yet can't be pressed";
    // With no button at all the key does nothing, and the window stays open.
    question->backKeyPresses(nullptr);
    engine.stage.backKey();
    pass(1);
    EXPECT_TRUE(open());
}

TEST_F(Windows, ADisabledButtonIsDeafAndAHiddenPageToo) {
    Question* question = ask();
    question->enable(question->yes, false);
    pass(0.5f);
    tap(*question->yes);
    EXPECT_EQ(clicks(), 0);
    // The button also has to look disabled, and regain its full opacity when it is enabled again.
    EXPECT_LT(question->yes->opacity(), 255);
    question->enable(question->yes, true);
    EXPECT_EQ(question->yes->opacity(), 255);

    // Both pictures share this spot, so the tap goes to whichever page is open, here the first.
    tap(*question->insides[1]);
    pass(0.5f);
    EXPECT_EQ(question->tappedOnPage, 0) << "the first page lies open";
    tap(*question->tabs[1]);
    pass(0.5f);
    EXPECT_FALSE(question->pages[0]->visible());
    tap(*question->insides[0]);
    pass(0.1f);
    EXPECT_EQ(question->tappedOnPage, 1);
}

TEST_F(Windows, StandsInTheMiddleOfEveryScreenAndDimsAllOfIt) {
    // The plain size, a wider screen and a taller one.
    const Size screens[] = {{1136, 640}, {1386, 640}, {1136, 852}};
    for (const Size size : screens) {
        engine.stage.setSize(size);
        IPAD_WIDTH = size.width;
        IPAD_HEIGHT = size.height;
        WidthAdjust = (size.width - 1136) / 2;
        HeightAdjust = size.height - 640;
        Layer* shifted = screen->add(std::make_unique<Layer>());
        // On the wide screen the layer moves by (1386 - 1136) / 2 = 125. The window must allow for
        // its parent's shift, or it would stand 125 off the middle.
        shifted->setPosition(WidthAdjust, 0);
        auto* question = shifted->add(std::make_unique<Question>());
        pass(0.5f);
        EXPECT_EQ(question->worldPoint({568, 320}), Vec2(size.width / 2, size.height / 2));
        // The dark area is measured in the window's own coordinates, so its corners are converted
        // before they are compared with the edges of the screen.
        const Rect dark = question->dimmer()->box();
        EXPECT_LE(question->worldPoint(dark.origin).x, 0);
        EXPECT_LE(question->worldPoint(dark.origin).y, 0);
        EXPECT_GE(question->worldPoint({dark.maxX(), 0}).x, size.width);
        EXPECT_GE(question->worldPoint({0, dark.maxY()}).y, size.height);
        shifted->remove();
    }
}

TEST_F(Windows, AnAlertTakesThePlayerToTheShop) {
    struct Case {
        bool openShop;
        bool onShop;
        int openedTab;
        int turnedTo;
    };
    // With openShop the alert opens the tab it was given. Without it a shop that is already on
    // screen is turned to page 0, and elsewhere nothing more happens than that the alert closes.
    const Case cases[] = {{true, false, 1, -1}, {false, false, -1, -1}, {false, true, -1, 0}};
    for (const Case& c : cases) {
        Node* shop = c.onShop ? screen : nullptr;
        int openedTab = -1;
        int turnedTo = -1;
        upward().openShop = [&](Node* parent, int z, int tag, int tab) {
            parent->add(std::make_unique<Layer>(), z, tag);
            openedTab = tab;
        };
        upward().ShowShop = [&](Node* node, int page) {
            // The alert may report a node that is no shop, so the page is noted only when the
            // nodes match.
            if (node == shop) turnedTo = page;
        };
        auto* alert = screen->add(std::make_unique<AleartMsgCommon>("Not enough.", c.openShop, 1), 20, 88);
        const Vec2 ok{568, 222};
        pass(0.5f);
        // The alert comes in with more than one part, and its button doesn't take taps yet at 0.5
        // s, when a Question already would.
        tap(ok);
        pass(0.3f);
        EXPECT_EQ(clicks(), 0) << "its last part was still to come";
        tap(ok);
        tap(ok);
        pass(1.3f);
        EXPECT_EQ(openedTab, c.openedTab);
        EXPECT_EQ(turnedTo, c.turnedTo);
        EXPECT_NE(screen->child(88), alert);
        if (Node* opened = screen->child(1217)) opened->remove();
    }
}

}  // namespace
