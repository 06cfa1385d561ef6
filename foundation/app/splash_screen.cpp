/*
 * Shows a picture, gets the game ready behind it after 1.5 seconds, and hands over to the main
 * menu 0.8 seconds later. The steps of RunMyScene depend on their order: reports from the cloud
 * are let in only once LoadCommonPlists has finished with the saved progress.
 */
#include "foundation/app/splash_screen.h"

#include "engine/engine.h"
#include "foundation/app/startup.h"
#include "foundation/globals.h"
#include "foundation/upward.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/rehearsal.h"

std::unique_ptr<Scene> SplashScreen::createScene() { return sceneWith<SplashScreen>(); }

SplashScreen::SplashScreen() {
    setPosition(WidthAdjust, HeightAdjust / 2);
    createBackdrop(this, "Splash.png");
    after(1.5f, [this] { RunMyScene(); });
}

void SplashScreen::RunMyScene() {
    InitDefaultConfiguration();
    LoadCommonPlists();
    cloudWaits_.reset();
    loadTranslations();
    // Without a function that makes the main screen, the splash picture simply stays.
    if (!upward().MainScreen) return;
    menu_ = upward().MainScreen();
    // The rehearsal gets the menu by reference; menu_ keeps owning it until the stage takes it
    // over below.
    add(std::make_unique<Rehearsal>(*menu_), -1);
    after(0.8f, [this] { stage().show(std::move(menu_)); });
}
