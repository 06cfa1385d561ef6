#include "levelplay/play_scene.h"

#include "engine/engine.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/rehearsal.h"
#include "leveldata/progress.h"
#include "leveldata/trucks.h"
#include "levelplay/flights.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_pa_top_panel.h"
#include "levelplay/target_popup.h"

#include <algorithm>

PlayScene::PlayScene() {
    if (LevelGoalType.empty()) {
        // Nobody chose a level: the one that the player has reached, and the first part of it that isn't won.
        WhichLevel = std::min(getReachLevel(RunningTruck), getTruckLevels(RunningTruck));
        WhichSubLevel = std::min(getTruckSubLevel(RunningTruck, WhichLevel) + 1, 3);
        CMNCfgOnLevelScreen(RunningTruck);
        GenerateOrderAndTargetGlobal(RunningTruck, WhichLevel, WhichSubLevel);
    }
    setPosition(WidthAdjust, 0);
    panel_ = add(PTPATopPanel::create(), 9, panelTag);
    constexpr int aboveTheKitchen = 101;  // its sparks too, so that popups cover them
    add(PTBoostTopPanel::create(), aboveTheKitchen, boostPanelTag);
    for (const auto& names : {TargetPopup::laterPictures(), PTCustPopup::laterPictures(), flightPictures()}) {
        panel_->add(std::make_unique<Props>(names));
    }
}

PlayScene::~PlayScene() {
    for (const Audio::Playing& sound : audio().playing()) {
        if (sound.paused) stopEffect(sound.id);
    }
}
