#include "robot/stranger/books.h"

#include "engine/system.h"
#include "events/delivery_box/pots.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "robot/stranger/stranger.h"

namespace {
constexpr int mostStars = 4;  // with the extra shift

int within(const std::string& what, int value, int least, int most) {
    if (value < least || value > most) throw Fault(formatted("%s: %d, not %d to %d", what.c_str(), value, least, most));
    return value;
}

// As it is saved: the game's own functions would hide what is out of range.
void checkSaved(const std::string& key, int most) { within(key, settings().getInt(key), 0, most); }

Achieved achievedIn(int truck) {
    Achieved achieved{getTruckStatus(truck), getReachLevel(truck)};
    for (int level = 1; level <= achieved.reach; ++level)
        achieved.stars += within("stars", getNumberOfStar(truck, level), 0, mostStars);
    for (const Item& item : truckConfig(truck).tables().items)
        achieved.upgrades +=
            within(item.name, std::max(getItemLevel(truck, item.id), 1), 1, std::max(item.highestLevel(), 1));
    return achieved;
}
}  // namespace

void checkBalances() {
    constexpr int fortune = 100'000'000;  // more than anybody can tap together
    for (const char* const key : {"GameCoin", "GameDiamond", "GameTools"}) checkSaved(key, fortune);
    checkSaved("HGameHearts", mostHearts);
    for (const int booster : allBoosters)
        checkSaved(formatted("Power_Counter_%d", booster),
                   booster == booster::lollipop ? upward().getCandyStorage() : fortune);
    for (int pot = 1; pot <= deliveryPots; ++pot) within("tickets", DeliveryBoxScoreGet(pot), 0, DBTargetScore);
    for (int kind = 1; kind <= dishIngredients; ++kind)
        within("ingredients", getSDEIngredientValue(kind), 0, SDishTotalIngredient(kind));
}

void checkProgress(Career& known) {
    for (const int truck : TruckSequence) {
        Achieved& before = known.at(static_cast<std::size_t>(truck));
        if (!before.open && !getTruckStatus(truck)) continue;
        const Achieved now = achievedIn(truck);
        if (now.open < before.open || now.reach < before.reach || now.stars < before.stars ||
            now.upgrades < before.upgrades)
            throw Fault(formatted("truck %d has lost progress", truck));
        before = now;
    }
}
