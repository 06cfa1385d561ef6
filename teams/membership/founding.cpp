/*
 * Charges for a new team, sends it off, and afterwards makes the price fit what came about. The
 * payment and the name are noted before the team is sent, so a game closed halfway leaves
 * settleFounding() enough to go on. foundTeam() calls that as soon as its write ends, before it
 * tells the caller.
 */
#include "teams/membership/founding.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "leveldata/progress.h"
#include "teams/membership/joining.h"

#include <algorithm>

namespace {

// A founding's price is taken, and nobody has seen its end. Some saves have this flag without an account or a name.
constexpr auto paidByAnybody = "IsTeamPaidFor";
// One key for each account: the id 42 gives IsTeamPaidFor_42.
std::string paidKey() { return paidByAnybody + ("_" + UserID); }
// The names of the teams that the player has sent off and that may still come about, each on a line of its own.
std::string namesKey() { return "TeamsSentOff_" + UserID; }
// The breaks on both sides make a search match whole names only, so Star isn't found in the line
// of Starlight.
std::string lineOf(const std::string& name) { return "\n" + name + "\n"; }

bool leadsTeam() { return !UserID.empty() && ownTeamId() == UserID; }

// A team that the player has inherited doesn't count.
bool hasFounded() {
    return leadsTeam() && settings().getString(namesKey()).find(lineOf(ownTeam()->name)) != std::string::npos;
}

void notePayment(const std::string& name) {
    settings().setBool(paidKey(), true);
    // Added to the earlier names, not put in their place, since an earlier team may still turn up.
    settings().setString(namesKey(), settings().getString(namesKey()) + lineOf(name));
}

Texts valuesOf(const NewTeam& team) {
    // The founder's level serves twice, as the level asked of others and as the team's first
    // score.
    const int level = getReachLevelGlobal();
    return teamValues({.id = UserID,
                       .name = team.name,
                       .description = team.description,
                       .isPrivate = team.isPrivate,
                       .icon = team.badge,
                       .requiredLevel = level,
                       .members = {UserID}},
                      fieldOf(FBUserDetails, "country"), level);
}

}  // namespace

void foundTeam(Node& window, Node* button, const NewTeam& team, Outcome ended) {
    {
        const OneFlush together;
        notePayment(team.name);
        DECDiamond(teamPrice);
    }
    DiamondDeductEffect(button, &window);
    const Write founding{"CreateTeam", [values = valuesOf(team)] { DataSave::LBCreateTeam(values); }, hasFounded};
    AwaitedWrite::start(window, founding, [ended = std::move(ended)](bool done) {
        settleFounding();
        ended(done);
    });
}

void settleFounding() {
    if (settings().getBool(paidByAnybody)) {
        settings().forget(paidByAnybody);
        // Moves the old flag to this account. Without a team of their own an empty name is noted,
        // which still creates the key that is looked for below.
        notePayment(leadsTeam() ? ownTeam()->name : "");
    }
    if (!settings().has(namesKey())) return;
    const bool isPaid = settings().getBool(paidKey());
    const bool hasTeam = isUserMemberOfTeam(UserID);
    // Refunded already and still no team: the names stay, in case one comes about late.
    if (!isPaid && !hasTeam) return;

    const OneFlush together;
    // A payment without a team is given back. A team that came after its refund is charged again,
    // but never below zero: with 3 diamonds left, 3 are taken.
    if (isPaid && !hasFounded()) INCDiamond(teamPrice);
    if (!isPaid && hasFounded()) DECDiamond(std::min(teamPrice, getDiamond()));
    settings().forget(paidKey());
    // Only after hasFounded() has been asked, as it reads these names.
    if (hasTeam) settings().forget(namesKey());
    settings().flush();
}

Texts teamValues(const TeamRecord& team, const std::string& country, int score) {
    const Record fields{{"TeamID", team.id},
                        {"Leader", findPlayer(team.id).value_or(PlayerRecord{}).name},
                        {"TeamName", team.name},
                        {"Member", std::to_string(team.members.size())},
                        {"Country", country},
                        {"TeamIcon", std::to_string(team.icon)},
                        {"TeamType", team.isPrivate ? "Private" : "Public"},
                        {"TeamScore", std::to_string(score)},
                        {"RequiredLevel", std::to_string(team.requiredLevel)},
                        {"Help", std::to_string(team.helps)},
                        {"TeamDESC", team.description},
                        {"TeamRequest", requestsText(team.requests)}};
    Texts values;
    // The order comes from enum_TeamDetail alone. A name there without an entry above makes at()
    // throw.
    for (const char* name : enum_TeamDetail) values.push_back(fields.at(name));
    return values;
}
