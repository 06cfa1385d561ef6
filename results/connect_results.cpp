/*
 * Fills the table from upward() with the functions by which level play opens the windows of this
 * folder.
 */
#include "results/connect_results.h"

#include "cloud/data_save.h"
#include "cloud/sync_progress.h"
#include "foundation/app/farthest_page.h"
#include "foundation/globals.h"
#include "foundation/upward.h"
#include "levelplay/play_scene.h"
#include "results/booster_purchase_single.h"
#include "results/ch_second_chance.h"
#include "results/exit_screen.h"
#include "results/level_complete.h"

namespace {
constexpr int aboveTheLevel = 10000;
}

void connectResults() {
    Upward& table = upward();
    table.LevelComplete = [](Node& scene, int coins) {
        // The gain is worked out before the win is saved, and the window is handed the finished
        // values.
        const LevelComplete::Gain gain = LevelComplete::LevelValues(coins);
        DataSave::saveWonLevel(RunningTruck);
        Node* const results = scene.add(std::make_unique<LevelComplete>(gain), aboveTheLevel, PlayScene::resultTag);
        SyncProgress::watchFor(*results, createFarthestMapPage);
    };
    table.CHSecondChance = [](Node& scene) {
        // The cast is not checked, so the node passed in must be a PlayScene.
        auto offer = std::make_unique<CHSecondChance>(static_cast<PlayScene&>(scene));
        scene.add(std::move(offer), aboveTheLevel, PlayScene::resultTag);
    };
    // This entry and the next only make the window; adding it to a scene is left to the caller.
    table.BoosterPurchaseSingle = [](int booster) { return std::make_unique<BoosterPurchaseSingle>(booster); };
    table.ExitScreen = [] { return std::make_unique<ExitScreen>(); };
}
