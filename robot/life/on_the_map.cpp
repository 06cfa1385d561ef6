// What the player does on the map: its errands, each once at a sitting, and then the next truck.

#include "events/event_registry.h"
#include "events/happiness/happiness_goals.h"
#include "events/lollipops/lollipop_maker.h"
#include "events/lollipops/lollipop_storage.h"
#include "foundation/globals.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"
#include "leveldata/progress.h"
#include "minigame/carnival_progress.h"
#include "robot/life/hands.h"
#include "robot/life/life_list.h"
#include "robot/life/player.h"
#include "teams/membership/joining.h"
#include "teams/widgets/avatar.h"
#include "truckmap/event_rows.h"
#include "truckmap/truck_stand.h"

#include <algorithm>
#include <optional>

namespace {

// The name is what errandsRun_ remembers. The button wouldn't do for that, since several errands
// share one.
struct Errand {
    std::string name;
    std::string button;
    bool due;
};

// Tasks, achievements, the offer and the lucky spin are not among them: they have to come by themselves.
std::vector<Errand> errands() {
    const int trucks = getReachTruckGlobal();
    const std::string teamButton = badgePicture(noTeamBadge);
    // The order is the priority, as nextErrand() takes the first that is due. Signing in and
    // founding a team use the same button but are never due together: the second needs the login
    // that the first is for.
    std::vector<Errand> all = {
        {"daily reward", "SideBoosters.png", true},
        {"happiness", "SideHappiness.png", isHappinessGoalAvailable()},
        {"sign in", teamButton, trucks >= 2 && !isAnyLogin()},
        {"found a team", teamButton, isAnyLogin() && ownTeamId().empty()},
        {"lollipops", "SideLollipop.png", trucks >= 3 && lollipopTimeLeft() == 0 && lollipopRoom() > 0},
        {"carnival", "MiniGame_Button.png", carnivalButtonTimeLeft() > 0},
    };
    // A listed row gives up to two errands behind one icon. Their names differ, so a row that was
    // looked at and calls out later is visited again in the same sitting.
    for (const EventRow& row : eventRows()) {
        const std::string icon = GetEventIconImage(row.id);
        all.push_back({"look at " + icon, icon, row.isListed()});
        all.push_back({"collect at " + icon, icon, row.isListed() && row.callsOut()});
    }
    return all;
}

// The list is made anew at each call, so an errand may become due in the middle of a sitting.
std::optional<Errand> nextErrand(const std::set<std::string>& run) {
    const std::vector<Errand> all = errands();
    const auto next = std::ranges::find_if(all, [&](const Errand& one) { return one.due && !run.contains(one.name); });
    return next == all.end() ? std::nullopt : std::optional(*next);
}

// Goes by the stand's truck number; nodes of other classes fail the cast. False when the map has
// no such stand to press.
bool pressTruck(Node& map, int truck) {
    return press(seeOn(map, [truck](const Node& node) {
        const auto* const stand = dynamic_cast<const TruckStand*>(&node);
        return stand && stand->truck() == truck;
    }));
}

}  // namespace

bool Player::hasErrand() const { return nextErrand(errandsRun_).has_value(); }

void Player::useMap(Node& map) {
    constexpr float waitingForNews = 3.5f;  // a new truck's party, and the tutorial after it
    const auto news = [shown = NodeRef(&map)] { return !shown || Window::frontmost() || WalkThroughHint::running(); };
    // Whatever came up is left to the next look(), which sees to windows and tutorials before the
    // map.
    if (watchUntil(news, waitingForNews)) return;

    if (const auto errand = nextErrand(errandsRun_)) {
        // Remembered before the press, so an errand whose button isn't there is not tried for
        // ever.
        errandsRun_.insert(errand->name);
        press(map, errand->button);
    } else if (levelsLeft_ == 0 || !truckToPlay()) {
        // Reached only without an errand, so a player who has played its levels still runs those
        // that are due.
        done_ = true;
    } else if (!pressTruck(map, *truckToPlay())) {
        // No stand to press: the signpost is tried instead, and the next round looks for the truck
        // again.
        press(map, "TruckMapSignpost.png");
    }
}
