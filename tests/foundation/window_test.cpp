#include "foundation/windows/window.h"

#include "foundation/globals.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "tests/support/game.h"

#include <ranges>

namespace {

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
            pages[i] = page(tabs[i]);
            Node* inside = createTPSprite(pages[i], "NWRateClose.png", {450, 250});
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
        screen->listen({.began = [this](const Touch&) { return ++touchesBehind > 0; }});
    }
    Question* ask() { return screen->add(std::make_unique<Question>(), 10, 77); }
    bool open() const { return screen->child(77) != nullptr; }
    long clicks() const {
        return std::ranges::count(engine.audio->playing(), "ui ui sub common tap.mp3", &Audio::Playing::file);
    }

    Scene* screen;
    int touchesBehind = 0;
};

TEST_F(Windows, EachButtonAnswersOnceAndNothingReachesTheGameBehind) {
    Question* question = ask();
    tap(*question->yes);
    pass(0.2f);
    tap(*question->yes);
    EXPECT_EQ(clicks(), 0) << "it was still coming in";
    pass(0.3f);
    tap(*question->yes);
    tap(*question->yes);
    EXPECT_EQ(clicks(), 1);
    pass(0.1f);
    EXPECT_EQ(question->answers, 0);
    pass(0.2f);
    EXPECT_EQ(question->answers, 1);
    tap(*question->cross);
    pass(1);
    EXPECT_TRUE(open()) << "taps don't count right after an answer";
    tap({5, 5});
    EXPECT_EQ(question->answers, 1);
    EXPECT_EQ(touchesBehind, 0);
}

TEST_F(Windows, TheCloseButtonAndTheBackKeyCloseItAndItsOpenerHears) {
    for (const bool byKey : {false, true}) {
        Question* question = ask();
        int heard = 0;
        question->onClosed([&] { ++heard; });
        pass(0.5f);
        byKey ? engine.stage.backKey() : tap(*question->cross);
        pass(0.1f);
        question->close();
        pass(0.2f);
        question->close();
        EXPECT_TRUE(open());
        pass(0.5f);
        EXPECT_FALSE(open());
        EXPECT_EQ(heard, 1);
    }
}

TEST_F(Windows, TheBackKeyDoesWhatTheWindowSays) {
    Question* question = ask();
    pass(0.5f);
    question->backKeyPresses(question->yes);
    engine.stage.backKey();
    pass(1.5f);
    EXPECT_EQ(question->answers, 1);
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
    EXPECT_LT(question->yes->opacity(), 255);
    question->enable(question->yes, true);
    EXPECT_EQ(question->yes->opacity(), 255);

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
    const Size screens[] = {{1136, 640}, {1386, 640}, {1136, 852}};
    for (const Size size : screens) {
        engine.stage.setSize(size);
        IPAD_WIDTH = size.width;
        IPAD_HEIGHT = size.height;
        WidthAdjust = (size.width - 1136) / 2;
        HeightAdjust = size.height - 640;
        Layer* shifted = screen->add(std::make_unique<Layer>());
        shifted->setPosition(WidthAdjust, 0);
        auto* question = shifted->add(std::make_unique<Question>());
        pass(0.5f);
        EXPECT_EQ(question->worldPoint({568, 320}), Vec2(size.width / 2, size.height / 2));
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
            if (node == shop) turnedTo = page;
        };
        auto* alert = screen->add(std::make_unique<AleartMsgCommon>("Not enough.", c.openShop, 1), 20, 88);
        const Vec2 ok{568, 222};
        pass(0.5f);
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
