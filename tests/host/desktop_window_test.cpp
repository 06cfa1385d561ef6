/*
 * Feeds queued mouse and key events to a real window without a screen, and time steps straight to
 * the device, then checks what the scene, the sounds and the step counter make of them. The window
 * is half the size of the stage, so a mouse position doubles on its way to a touch, and y turns to
 * count from the bottom. Events queued by a test do nothing until play runs the window, so checks
 * come after it.
 */
#include "host/desktop_window.h"

#include "engine/edit_box.h"
#include "engine/system.h"
#include "engine/widgets.h"
#include "foundation/app/host_app.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/globals.h"
#include "foundation/windows/window.h"
#include "tests/host/desktop_input.h"
#include "tests/support/game.h"

#include "trucks/kitchen/tap_watch.h"

#include <algorithm>
#include <cstdlib>

namespace {

// Runs a window that nobody sees, and does what a player would with mouse and keyboard.
class DesktopWindowTest : public GameTest {
protected:
    DesktopWindowTest() {
        // SDL reads this when its video starts, so it must be set before the window is made.
        setenv("SDL_VIDEODRIVER", "dummy", 1);
        window = std::make_unique<DesktopWindow>(Size{568, 320});
        engine.stage.setSize({1136, 640});
        // The queue is shared by the whole process. Emptying it keeps events of an earlier test,
        // or of the window's own making, out of this one.
        SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);
    }

    void play() { hearAll(*window, device); }

    // A pointer, because members are built before the constructor's body and the window has to
    // wait for the driver to be chosen there.
    std::unique_ptr<DesktopWindow> window;
    GameApplication application;
    Device device{engine, application, {568, 320}};
};

// A click at 100,20 arrives at 200,600, which is twice 100 and 640 less twice 20. Moving without a
// button, the right button and a repeated Escape must leave no trace. Losing the front cancels the
// touch that is still down.
TEST_F(DesktopWindowTest, TurnsMouseAndKeysIntoTouchesAndTheBackKey) {
    std::string heard;
    const auto write = [&](const std::string& what) {
        return [&heard, what](const Touch& touch) {
            heard += formatted("%s %g,%g; ", what.c_str(), touch.at.x, touch.at.y);
            return true;
        };
    };
    Scene& scene = emptyScene();
    scene.listen(
        {.began = write("began"), .moved = write("moved"), .ended = write("ended"), .cancelled = write("cancelled")});
    scene.onBackKey([&] { return heard += "back; ", true; });

    mouse(SDL_MOUSEMOTION, 5, 5);
    mouse(SDL_MOUSEBUTTONDOWN, 100, 20, SDL_BUTTON_RIGHT);
    mouse(SDL_MOUSEBUTTONDOWN, 100, 20);
    mouse(SDL_MOUSEMOTION, 110, 20);
    mouse(SDL_MOUSEBUTTONUP, 110, 320);
    key(SDLK_ESCAPE);
    key(SDLK_ESCAPE, true);
    mouse(SDL_MOUSEBUTTONDOWN, 0, 0);
    front(false);
    play();
    EXPECT_EQ(heard, "began 200,600; moved 220,600; ended 220,0; back; began 0,640; cancelled 0,640; ");
}

TEST_F(DesktopWindowTest, RestsWhileAnotherWindowIsInFront) {
    emptyScene();
    const int music = audio().play("PLAY AREA MUSIC.mp3", true, 1);
    const int paused = audio().play("mixer run_truck 1.mp3", true, 1);
    // One sound is left playing and one paused, to see that coming back wakes just the one that
    // was playing before.
    audio().pauseAll();
    audio().resume(music);
    const auto playing = [](int id) {
        const auto sounds = audio().playing();
        // The id has to be in the list, since the result of find is used without a check.
        return !std::ranges::find(sounds, id, &Audio::Playing::id)->paused;
    };

    front(false);
    play();
    EXPECT_TRUE(engine.stage.paused());
    EXPECT_FALSE(playing(music));

    front(true);
    play();
    EXPECT_FALSE(engine.stage.paused());
    EXPECT_TRUE(playing(music));
    EXPECT_FALSE(playing(paused));
}

// The tap at 284,160 falls on the middle of the box at 568,320. Backspace makes Egg, and the paste
// completes it, with the tab turned into a space and the line end dropped. Escape finishes the
// line, so letters after it are not taken.
TEST_F(DesktopWindowTest, GivesTheKeyboardToTheLineThatWasTapped) {
    auto* const box = emptyScene().add(std::make_unique<EditBox>(Size{300, 40}, Picture(), "", 22.0f));
    box->setPosition(568, 320);
    std::string done;
    box->onDone([&](const std::string& text) { done = text; });
    mouse(SDL_MOUSEBUTTONDOWN, 284, 160);
    mouse(SDL_MOUSEBUTTONUP, 284, 160);
    letters("Eggs");
    key(SDLK_BACKSPACE);
    SDL_SetClipboardText("s and\tham\r\n");
    key(SDLK_v, false, KMOD_LCTRL);
    key(SDLK_ESCAPE);
    letters("too late");
    play();
    EXPECT_EQ(done, "Eggs and ham");
    EXPECT_EQ(box->text(), "Eggs and ham");
}

TEST_F(DesktopWindowTest, KeepsItsShapeInAWindowOfAnother) {
    std::vector<Vec2> heard;
    emptyScene().listen({.began = [&](const Touch& touch) { return heard.push_back(touch.at), false; }});
    key(SDLK_F11);
    play();
    SDL_Rect screen{};
    SDL_GetDisplayBounds(0, &screen);
    // The picture must be more than 20 pixels lower than the screen, which makes each bar higher
    // than 10 and puts the click at y 5 inside the upper one. On a screen of 1024 by 768 the
    // picture is about 577 high and each bar about 95.
    ASSERT_GT(screen.h * 1136, screen.w * 640 + 20 * 1136) << "there are no black bars to click on";
    for (const SDL_Point at :
         {SDL_Point{screen.w / 2, screen.h / 2}, {screen.w / 4, screen.h / 2}, {screen.w / 2, 5}}) {
        mouse(SDL_MOUSEBUTTONDOWN, at.x, at.y);
    }
    play();
    // Three clicks, two touches: the one on the black bar is dropped.
    ASSERT_EQ(heard.size(), 2);
    EXPECT_LT((heard[0] - Vec2{568, 320}).length(), 1);
    EXPECT_LT((heard[1] - Vec2{284, 320}).length(), 1);
}

TEST_F(DesktopWindowTest, TheWheelMovesTheListUnderThePointer) {
    struct Popup : Window {
        ScrollView* list =
            root()->add(std::make_unique<ScrollView>(Size{400, 640}, Size{400, 2000}, ScrollView::Direction::Upright));
    };
    Scene& scene = emptyScene();
    auto* const road =
        scene.add(std::make_unique<ScrollView>(Size{1136, 640}, Size{5000, 640}, ScrollView::Direction::Across));
    // The pass lets the list come to rest before its offset is read.
    const auto turn = [&](int x, float notches) {
        wheel(x, 160, notches);
        play();
        pass(2);
    };
    // One notch moves a list by about 120, so two give 240. Nine notches back would go far beyond
    // the start and must stop at 0.
    turn(100, -2);
    EXPECT_NEAR(road->offset().x, 240, 10);
    turn(100, 9);
    EXPECT_NEAR(road->offset().x, 0, 1);

    Popup* const popup = scene.add(std::make_unique<Popup>());
    pass(1);
    popup->list->scrollTo({0, 1000});
    turn(100, 1);
    EXPECT_NEAR(popup->list->offset().y, 1120, 10);
    // 500 in the window is 1000 on the stage, to the right of the list, which is 400 wide.
    turn(500, -2);
    EXPECT_NEAR(popup->list->offset().y, 1120, 10) << "the pointer is beside it";
    EXPECT_NEAR(road->offset().x, 0, 1) << "a popup covers it";
}

// Many apps report the end of an advertisement or of a call while the player is still elsewhere.
TEST_F(DesktopWindowTest, OnlyTheForegroundEndsARest) {
    emptyScene();
    connectHost(nullptr);
    EXPECT_TRUE(device.pass(0.1));
    front(false);
    play();
    // A resume from elsewhere must not wake the game while another window is in front.
    callbacks::ResumeView();
    EXPECT_FALSE(device.pass(0.1)) << "there is nothing new to draw";
    EXPECT_TRUE(engine.stage.paused());
    front(true);
    play();
    // In front, a pause and a resume work as a pair, and the game moves on after the second.
    callbacks::PauseView();
    EXPECT_FALSE(device.pass(0.1));
    callbacks::ResumeView();
    EXPECT_TRUE(device.pass(0.1));
}

// After a stall, taps come together that were seconds apart.
TEST_F(DesktopWindowTest, TwoTapsOfOneMomentThrowNoFoodAway) {
    Scene& kitchen = emptyScene();
    TapWatch taps(kitchen);
    int thrown = 0;
    kitchen.listen({.began = [&](const Touch& touch) { return taps.began(touch.at), true; },
                    .ended = [&](const Touch&) { thrown += IsDoubleTap; }});
    // Both taps are made at the same place, with the given time between them. The longer pass at
    // the end keeps them from pairing with the taps of the next call.
    const auto tapTwice = [&](double apart) {
        for (int tap = 0; tap < 2; ++tap) {
            device.press(0, {100, 100});
            device.lift(0, {100, 100});
            device.pass(apart);
        }
        pass(1);
        device.pass(0.1);
    };
    tapTwice(0);
    EXPECT_EQ(thrown, 0);
    tapTwice(0.1);
    EXPECT_EQ(thrown, 1);
}

TEST_F(DesktopWindowTest, PlaysSixtyFramesASecondOnAnyScreen) {
    int steps = 0;
    engine.stage.everyStep([&] { ++steps; });
    // Refreshes come early and late by half a millisecond, at 59.9 a second. Over 600 of them the
    // surplus adds up to about one sixtieth of a second, so merely counting time would show an
    // extra step somewhere.
    for (int refresh = 1; refresh <= 600; ++refresh) {
        device.pass(1 / 59.9 + (refresh % 2 ? 0.0005 : -0.0005));
        ASSERT_EQ(steps, refresh) << "no frame is left out or shown twice";
    }
    // At twice the rate, every second refresh shows a step.
    Device fast(engine, application, {568, 320});
    steps = 0;
    for (int refresh = 1; refresh <= 600; ++refresh) {
        fast.pass(1 / 120.0 + (refresh % 3 - 1) * 0.0008);
        ASSERT_EQ(steps, refresh / 2);
    }
    // One second of refreshes must give about 60 steps at each rate: two per refresh at 30, and
    // none on many refreshes at 144.
    for (const int hertz : {30, 75, 144}) {
        steps = 0;
        for (int refresh = 0; refresh < hertz; ++refresh) device.pass(1.0 / hertz);
        EXPECT_NEAR(steps, 60, 1) << hertz;
    }
}

// A message box, for one, holds everything up until the player has read it.
TEST_F(DesktopWindowTest, GoesOnWhereItWasAfterAHitch) {
    emptyScene();
    int steps = 0;
    engine.stage.everyStep([&] {
        // The first step stalls for half a second, which is worth 30 steps. A tenth of a second is
        // worth 6, so with the first step and one to spare the count stays within 8.
        if (++steps == 1)
            SDL_Delay(500);
        else
            window->close();
    });
    window->run(device);
    EXPECT_LE(steps, 8);  // no more than a tenth of a second is caught up
}

}  // namespace
