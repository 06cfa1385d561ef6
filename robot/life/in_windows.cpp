// What the player does in a window: whatever that has to give, and then it leaves.

#include "engine/system.h"
#include "engine/typing.h"
#include "events/aquarium/orders.h"
#include "events/dice_board/dice_board.h"
#include "events/gifts.h"
#include "events/lollipops/lollipop_storage.h"
#include "events/pick_a_plate/gift_plate.h"
#include "events/pick_a_plate/plate_run.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/progress/currencies.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/window.h"
#include "minigame/carnival_progress.h"
#include "robot/life/diary.h"
#include "robot/life/hands.h"
#include "robot/life/player.h"
#include "shop/daily_reward.h"
#include "shop/offer.h"
#include "shop/till.h"
#include "teams/membership/joining.h"
#include "tournament/milestones.h"

#include <map>

namespace {

// One step a call: while "Enter Name..." can be pressed, the name is typed; once that text is
// gone, the next call presses "Create". With a team already, false makes answer() close the
// window.
bool foundTeam(Window& hub) {
    if (!ownTeamId().empty()) return false;
    if (press(hub, "Enter Name...")) {
        typeLetters("Robot Cooks");
    } else {
        press(hub, "Create");
    }
    return true;
}

// A gift that is ready goes before cooking. Ingredients count from 1, up to and including
// dishIngredients.
bool cookSignatureDish(Window& window) {
    for (int ingredient = 1; ingredient <= dishIngredients; ++ingredient) {
        if (isIngredientGiftReady(ingredient)) return press(window, DBGetGiftImage(gift::ingredient(ingredient)));
    }
    return canCookDish() && press(window, "Cook");
}

// The one that is ready wobbles.
bool openIceCreamBox(Window& window) {
    return press(seeOn(window, [](const Node& box) {
        return box.moving() && pictureOf(box).starts_with("BPE_PAGiftBox") && pictureOf(box).ends_with("_0.png");
    }));
}

// Without a roll it leaves by the board's own back button, and so doesn't need the cross that
// answer() would look for.
bool rollDice(Window& board) { return press(board, canRollDice() ? "Roll" : "RDE_BackBTN.png"); }

// It doesn't look under the lids.
bool pickPlate(Window& table) {
    // Up to level 5 it picks a plate; from level 6 on it presses "Exit". A node counts as a lid
    // when its parent is a plate that names it as its touch area, so other parts of a plate are
    // passed over.
    constexpr int daredRounds = 5;
    if (PPEventGetLevel() > daredRounds) return press(table, "Exit");
    return press(seeOn(table, [](const Node& lid) {
        const auto* const plate = dynamic_cast<const GiftPlate*>(lid.parent());
        return plate && plate->touchArea() == &lid;
    }));
}

// Serves one order a call and starts again from 0 at the next, so what is missing is asked afresh.
// An order with nothing missing but no picture on the board is passed over.
bool serveAquarium(Window& board) {
    for (int order = 0; order < aquariumCombinations; ++order) {
        if (kindsMissingFor(order).empty() && press(board, formatted("MEventOrdersComb%d.png", order))) return true;
    }
    return false;
}

bool openMilestone(Window& table) {
    // The pictures count from 1: with two boxes opened, the third is next,
    // "TRMLB_CustTargetGiftbox3.png".
    return isAnyMilestoneBoxReady() &&
           press(table, formatted("TRMLB_CustTargetGiftbox%d.png", openedMilestoneBoxes() + 1));
}

bool enterCarnival(Window& start) {
    // The condition after the colon belongs together: when it isn't free, the video button is
    // pressed if no lock is left, and otherwise the result is false.
    return isCarnivalFree() ? press(start, "Play") : videoLockLeft() == 0 && press(start, "MGS2_VideoBtn_Ad.png");
}

// Each is false when there is nothing more to do there.
const std::map<std::string, bool (*)(Window&)> habits = {
    {"FB_TeamPopup", foundTeam},
    {"SignatureDish_Popup", cookSignatureDish},
    {"BPE_PAPopup", openIceCreamBox},
    {"RollDicePAPopup", rollDice},
    {"PickPlate_PAPopup", pickPlate},
    {"PickPlate_FailPopup",
     [](Window& it) {
         // Giving up is for when the icon isn't there.
         return pressAny(it, {"PPE_FailAdsIcon.png", "Give up"});
     }},
    {"MEvent_PAPopup", serveAquarium},
    {"TRM_Leaderboard", openMilestone},
    {"MiniGame_StartPopup", enterCarnival},
    {"LollipopPopup", [](Window& it) { return lollipopRoom() > 0 && press(it, "Collect 5"); }},
    {"HeartShop", [](Window& it) { return getHearts() == 0 && press(it, "+1 Energy"); }},
    {"HappinessTimer", [](Window&) { return true; }},  // it is waited out
};

bool takeWhatIsOffered(Window& window) {
    // The order is the preference. Texts are compared whole, so "Claim" doesn't find a button that
    // says "Exit & Claim".
    return pressAny(window, {"Exit & Claim", "Continue", "Collect", "Claim", "Spin", "Ready", "Start", "Free Play",
                             "Play", "Login", "Rate Now!", "GET FREE DIAMONDS", "Tap To Continue"});
}

}  // namespace

// Picks one action by the window's class name, and presses the cross when that action returns
// false. A window with a habit doesn't fall back on the general offers, even if its habit finds
// nothing to do. "LevelComplete" without losses has no habit and ends up among those offers.
void Player::answer(Window& window) {
    const std::string name = nameOf(window);
    if (name == "PTStartScreen") return useLevels(window);
    const auto act = [&] {
        if (name == "CHSecondChance") return takeSecondChance(window);
        if (name == "LevelComplete" && losses() > 0) return pressAny(window, {"x2", "Continue"});
        if (name == "ShopScreen") return shop(window);
        if (name == "OfferPopup") return buyOffer(window);
        return habits.contains(name) ? habits.at(name)(window) : takeWhatIsOffered(window);
    };
    if (!act()) pressCross(window);
}

// While diamonds are needed, the bundle's price is looked for first, then "Shop"; the daily reward
// has to wait. Otherwise "Claim" is pressed if it is there, or else the tab. False once nothing is
// left to claim, which closes the shop.
bool Player::shop(Window& store) {
    constexpr int tastyBundle = 11;
    if (needsDiamonds()) return buy(store, productOf(tastyBundle)) || press(store, "Shop");
    constexpr auto lastTab = "PT2_ShopScreenBackBTN.png";
    return canClaimToday() && pressAny(store, {"Claim", lastTab});
}

// Once in its life.
bool Player::buyOffer(Window& offer) { return diary_.timesAny("paid ") == 0 && buy(offer, todaysOffer()); }

bool Player::buy(Window& window, const Product& wanted) {
    // Read before the press, because press() itself watches the game for a while and the diamonds
    // may arrive then. The result tells that the price was pressed; the diary gets its line only
    // if the diamonds rose.
    const int before = getDiamond();
    if (!press(window, priceOf(wanted))) return false;
    if (watchUntil([before] { return getDiamond() > before; }, 3)) diary_.note("paid " + priceOf(wanted));
    return true;
}
