#include "teams/membership/founding.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "engine/engine.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "leveldata/progress.h"
#include "teams/membership/joining.h"

namespace {

constexpr auto unsettled = "IsTeamPaidFor";

bool leadsTeam() { return !UserID.empty() && ownTeamId() == UserID; }

Texts valuesOf(const NewTeam& team) {
    const std::string level = std::to_string(getReachLevelGlobal());
    return {UserID,
            ownRecord().value_or(PlayerRecord{}).name,
            team.name,
            "1",
            fieldOf(FBUserDetails, "country"),
            std::to_string(team.badge),
            team.isPrivate ? "Private" : "Public",
            level,
            level,
            "0",
            team.description,
            requestsText({})};
}

}  // namespace

void foundTeam(Node& window, Node* button, const NewTeam& team, Outcome ended) {
    {
        const OneFlush together;
        settings().setBool(unsettled, true);
        DECDiamond(teamPrice);
    }
    DiamondDeductEffect(button, &window);
    const Write founding{"CreateTeam", [values = valuesOf(team)] { DataSave::LBCreateTeam(values); }, leadsTeam};
    AwaitedWrite::start(window, founding, [ended = std::move(ended)](bool done) {
        settleFounding();
        ended(done);
    });
}

void settleFounding() {
    if (!settings().getBool(unsettled)) return;
    const OneFlush together;
    settings().setBool(unsettled, false);
    if (!leadsTeam()) INCDiamond(teamPrice);
    settings().flush();
}
