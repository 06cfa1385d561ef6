/*
 * Decides what a tap on the tournament's icon leads to. The first check that applies ends it with
 * one message or popup, so their order is their priority.
 */
#include "tournament/entrance.h"

#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/windows/hub.h"
#include "tournament/group_table.h"
#include "tournament/standing.h"

namespace {

constexpr auto recordIsMissing = "Please sync your Leaderboard progress properly!";

}  // namespace

void openTournament(Hub& map) {
    if (!isAnyLogin()) return map.tell("Please sign in to participate in tournament.");
    if (!demoClass::CheckInternetConnection()) {
        return map.tell("Please Check Your Internet Connection And Try Again..!");
    }
    if (!freshOwnRecord()) return map.tell(recordIsMissing);

    activateTournament();  // the map may have been open since last month
    // A finished tournament without a prize rank falls through to the table or the invitation.
    if (IsTournamentCompleted() && UserTRMRank() <= prizePlaces) return map.OpenPopup(popup::champion);
    if (GetUserTRMRunning() > 0) return map.OpenPopup(popup::tournamentTable);
    if (canJoinTournament()) return map.OpenPopup(popup::tournamentStart);
    tellWhyNoJoin(map);
}

void tellWhyNoJoin(Hub& map) {
    // With time left, the record is blamed; at zero or below, the tournament counts as over.
    map.tell(tournamentTimeLeft() > 0 ? recordIsMissing : "Tournament is finished try again next time.");
}
