#include "host/desktop_window.h"

#include "engine/edit_box.h"
#include "engine/system.h"
#include "tests/host/desktop_input.h"
#include "tests/support/game.h"

#include <algorithm>
#include <cstdlib>

namespace {

// Runs a window that nobody sees, and does what a player would with mouse and keyboard.
class DesktopWindowTest : public GameTest {
protected:
    DesktopWindowTest() {
        setenv("SDL_VIDEODRIVER", "dummy", 1);
        window = std::make_unique<DesktopWindow>(Size{568, 320});
        engine.stage.setSize({1136, 640});
        SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);
    }

    void play() { hearAll(*window, device); }

    std::unique_ptr<DesktopWindow> window;
    GameApplication application;
    Device device{engine, application, {568, 320}};
};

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
    audio().pauseAll();
    audio().resume(music);
    const auto playing = [](int id) {
        const auto sounds = audio().playing();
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

TEST_F(DesktopWindowTest, GivesTheKeyboardToTheLineThatWasTapped) {
    auto* const box = emptyScene().add(std::make_unique<EditBox>(Size{300, 40}, Picture(), "", 22.0f));
    box->setPosition(568, 320);
    std::string done;
    box->onDone([&](const std::string& text) { done = text; });
    mouse(SDL_MOUSEBUTTONDOWN, 284, 160);
    mouse(SDL_MOUSEBUTTONUP, 284, 160);
    letters("Eggs");
    key(SDLK_BACKSPACE);
    key(SDLK_ESCAPE);
    letters("too late");
    play();
    EXPECT_EQ(done, "Egg");
    EXPECT_EQ(box->text(), "Egg");
}

TEST_F(DesktopWindowTest, PlaysSixtyFramesASecondOnAnyScreen) {
    int steps = 0;
    engine.stage.everyStep([&] { ++steps; });
    for (int refresh = 1; refresh <= 600; ++refresh) {
        device.pass(1 / 59.9 + (refresh % 2 ? 0.0005 : -0.0005));
        ASSERT_EQ(steps, refresh) << "no frame is left out or shown twice";
    }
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
        if (++steps == 1)
            SDL_Delay(500);
        else
            window->close();
    });
    window->run(device);
    EXPECT_LE(steps, 8);  // no more than a tenth of a second is caught up
}

}  // namespace
