#include "truckmap/hub_tutorials.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/translation.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "leveldata/progress.h"
#include "shop/booster_packs.h"
#include "shop/shop_screen.h"
#include "truckmap/side_panel.h"
#include "truckmap/truck_selection.h"

#include <algorithm>
#include <functional>
#include <string>
#include <vector>

namespace {

struct Tutorial {
    std::string name;
    std::function<bool()> due;  // and all of its steps can be done
    std::vector<HintStep> steps;
    std::function<void(Hub&)> afterwards = {};
};

// A booster has opened: the player fetches the first three from the store. One that is taken into a level can be tried
// at once, at the second truck.
Tutorial boosterTutorial(const BoosterPack& pack) {
    const auto tryItOut = [&pack](Hub& map) {
        const int truck = TruckSequence[1];
        if (std::ranges::count(lastingBoosters, pack.booster) > 0) static_cast<TruckSelection&>(map).visit(truck);
    };
    return {"Booster" + std::to_string(pack.booster),
            [&pack] { return isFree(pack) && !isBoosterLocked(pack.booster); },
            {{SidePanel::boostersButton, "A new booster is waiting for you in the store!"},
             {pack.identity, MultiLanguage(pack.description) + ". " + MultiLanguage("The first three are free!")},
             {ShopScreen::closeIdentity, "Now try it in your next level!"}},
            tryItOut};
}

std::vector<Tutorial> tutorials() {
    std::vector<Tutorial> all;
    std::ranges::transform(boosterPacks(), std::back_inserter(all), boosterTutorial);
    return all;
}

}  // namespace

bool startHubTutorial(Hub& map) {
    if (WalkThroughHint::running()) return false;
    for (const Tutorial& one : tutorials()) {
        const std::string seen = "HubHintSeen_" + one.name;
        if (settings().getBool(seen) || !one.due()) continue;
        settings().setBool(seen, true);
        settings().flush();
        WalkThroughHint::CreateHintFor(one.steps, [&map, afterwards = one.afterwards] {
            if (afterwards) afterwards(map);
        });
        return true;
    }
    return false;
}
