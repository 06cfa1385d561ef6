/*
 * Carries the app's start, pause and return over to the stage. One flag, shared by the handlers,
 * remembers whether the game was sent to the background.
 */
#include "foundation/app/application.h"

#include "engine/engine.h"
#include "foundation/app/splash_screen.h"
#include "foundation/globals.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"

#include <algorithm>
#include <utility>

namespace {

bool inBackground = false;

// The stage gets the screen's own shape: the 1136 x 640 of the layouts, and more of it to the sides or above.
void fitStage(Size frame) {
    // Only one side grows beyond the layout. A 1024 x 768 screen gives 1136 x 852, with
    // HeightAdjust 212 and WidthAdjust 0. WidthAdjust is the extra on one side, HeightAdjust the
    // whole extra height.
    constexpr Size layout{1136, 640};
    constexpr float layoutRatio = layout.width / layout.height;
    const float ratio = frame.width / frame.height;
    IPAD_WIDTH = layout.width * std::max(1.0f, ratio / layoutRatio);
    IPAD_HEIGHT = layout.height * std::max(1.0f, layoutRatio / ratio);
    WidthAdjust = (IPAD_WIDTH - layout.width) / 2;
    HeightAdjust = IPAD_HEIGHT - layout.height;
    stage().setSize({IPAD_WIDTH, IPAD_HEIGHT});
}

}  // namespace

void GameApplication::applicationDidFinishLaunching(Size frameInPixels) {
    inBackground = false;
    addSharedStandIns();
    // Has to come before the splash is created, so that its scene finds the final stage size.
    fitStage(frameInPixels);
    stage().show(SplashScreen::createScene());
}

void GameApplication::applicationDidEnterBackground() {
    inBackground = true;
    upward().saveInCloud();
    stage().pause();
}

void GameApplication::applicationWillEnterForeground() {
    // The cloud is read again only after a real stay in the background; a call without one before
    // it just resumes the stage.
    if (std::exchange(inBackground, false)) upward().readCloudAgain();
    stage().resume();
}

bool GameApplication::isInBackground() { return inBackground; }
