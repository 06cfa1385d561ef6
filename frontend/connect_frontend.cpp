/*
 * Fills the table from upward() with this folder's scenes and popups, so that lower folders can
 * open them without including it. It has to run before they use these entries.
 */
#include "frontend/connect_frontend.h"

#include "foundation/upward.h"
#include "frontend/internet_error.h"
#include "frontend/loading.h"
#include "frontend/main_screen.h"
#include "frontend/more_game.h"
#include "frontend/settings_standins.h"
#include "frontend/standins.h"

void connectFrontend() {
    addFrontendStandIns();
    addSettingsStandIns();
    Upward& table = upward();
    table.MainScreen = MainScreen::createScene;
    table.InternetError = [] { return std::make_unique<InternetError>(); };
    table.showLoading = [](const auto& next) { showLoading(next); };
    table.leaveLevel = leaveLevel;
    table.moreGame = [](Window& pauseScreen) { return std::make_unique<moreGame>(pauseScreen); };
}
