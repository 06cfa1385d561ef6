/*
 * Reads what the game has saved for the player and throws a Fault as soon as a number is out of
 * range, the money isn't what it should be, or a truck has lost something. Single values go
 * through within(), which hands them back so that they can be added up. An OpeningBalance notes
 * the money and the unsettled matters, and its check() later reads the same matters again and
 * works out the money from what has changed. Progress is compared with a Career that belongs to
 * the caller, so nothing is kept here.
 */
#include "robot/stranger/books.h"

#include "engine/system.h"
#include "events/delivery_box/pots.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_purchases.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "robot/stranger/stranger.h"
#include "shop/till.h"
#include "teams/login_reward.h"
#include "teams/membership/founding.h"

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
    // Counts up to and including the reach. Stars beyond it are left out, and a reach of 0 gives
    // none.
    for (int level = 1; level <= achieved.reach; ++level)
        achieved.stars += within("stars", getNumberOfStar(truck, level), 0, mostStars);
    // A level below 1 counts as 1, and so does a highest level of 0. With a highest level of 3, a
    // saved 0 adds 1, a 3 adds 3, and a 4 is a Fault.
    for (const Item& item : truckConfig(truck).tables().items)
        achieved.upgrades +=
            within(item.name, std::max(getItemLevel(truck, item.id), 1), 1, std::max(item.highestLevel(), 1));
    return achieved;
}

bool isTeamPaidFor() { return settings().getBool(formatted("IsTeamPaidFor_%s", Phone::owner)); }
std::string teamsSentOff() { return settings().getString(formatted("TeamsSentOff_%s", Phone::owner)); }

// Bought, and not handed over yet. No other window that sells opens by itself.
int diamondsInOffers() {
    int diamonds = 0;
    for (const int offer : {product::smallOffer, product::largeOffer})
        diamonds += purchasesOf(demoClass::purchaseKey(offer)) * productOf(offer).diamonds;
    return diamonds;
}
}  // namespace

void checkBalances() {
    constexpr int fortune = 100'000'000;  // more than anybody can tap together
    for (const char* const key : {"GameCoin", "GameDiamond", "GameTools"}) checkSaved(key, fortune);
    checkSaved("HGameHearts", mostHearts);
    for (const int booster : allBoosters) checkSaved(formatted("Power_Counter_%d", booster), fortune);
    for (int pot = 1; pot <= deliveryPots; ++pot) within("tickets", DeliveryBoxScoreGet(pot), 0, DBTargetScore);
    for (int kind = 1; kind <= dishIngredients; ++kind)
        within("ingredients", getSDEIngredientValue(kind), 0, SDishTotalIngredient(kind));
}

Money money() { return {getCoin(), getDiamond()}; }

void checkMoney(const Money& expected, const char* after) {
    if (money() == expected) return;
    throw Fault(formatted("%s has made %d coins and %d diamonds of %d and %d", after, getCoin(), getDiamond(),
                          expected.coins, expected.diamonds));
}

OpeningBalance::OpeningBalance()
    : saved_(money()),
      hadLoginGift_(isLoginRewardPaid()),
      wasTeamPaidFor_(isTeamPaidFor()),
      teamsSentOff_(teamsSentOff()),
      inOffers_(diamondsInOffers()) {}

void OpeningBalance::check(CloudFile& cloud) const {
    Money expected = saved_;
    if (!hadLoginGift_ && isLoginRewardPaid()) {
        expected.coins += loginCoins;
        expected.diamonds += loginDiamonds;
    }
    // A founding that is settled now has cost its price if the team has come about, and else nothing.
    const std::string team = fieldOf(cloud.record(CloudFile::Kind::Team, Phone::owner), "TeamName");
    // The line breaks on both sides make it match a whole name: "Cook" isn't found in "\nCook1\n".
    const bool founded = !team.empty() && teamsSentOff_.find("\n" + team + "\n") != std::string::npos;
    if (!founded && wasTeamPaidFor_ && !isTeamPaidFor()) expected.diamonds += teamPrice;
    // Takes what is there when that is less than the price, so the expected diamonds don't fall
    // below zero. The login gift must be in by now, as it can help to pay.
    if (founded && !wasTeamPaidFor_ && teamsSentOff().empty())
        expected.diamonds -= std::min(teamPrice, expected.diamonds);
    // What no longer waits must have arrived: 100 diamonds in offers before and 0 now make 100
    // more.
    expected.diamonds += inOffers_ - diamondsInOffers();
    checkMoney(expected, "the launch");
}

void checkProgress(Career& known) {
    for (const int truck : TruckSequence) {
        Achieved& before = known.at(static_cast<std::size_t>(truck));
        if (!before.open && !getTruckStatus(truck)) continue;
        const Achieved now = achievedIn(truck);
        // Each number is compared by itself, so that new stars can't hide a lost upgrade.
        if (now.open < before.open || now.reach < before.reach || now.stars < before.stars ||
            now.upgrades < before.upgrades)
            throw Fault(formatted("truck %d has lost progress", truck));
        // Reached only without a loss, so what is known of a truck can't go down.
        before = now;
    }
}
