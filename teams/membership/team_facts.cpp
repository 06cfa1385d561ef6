/*
 * Turns a team's stored record into texts and a badge name that a window can show as they are.
 * Gaps are filled with placeholders first, so that the lookups by at() below find their keys.
 */
#include "teams/membership/team_facts.h"

#include "teams/rankings/ranking.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/ranked_rows.h"

TeamFacts::TeamFacts(const std::string& team) {
    Record record = LBTeamDetailsNew.contains(team) ? LBTeamDetailsNew.at(team) : Record{};
    // merge() adds just the keys that are absent, so what the record states wins over a
    // placeholder.
    record.merge(Record{{"TeamName", "Team Name"},
                        {"TeamDESC", "TDesc"},
                        {"Member", "50"},
                        {"TeamType", "Public"},
                        {"RequiredLevel", "40"},
                        {"Help", "0"}});
    badge = badgePicture(countIn(record, "TeamIcon"));
    name = record.at("TeamName");
    description = record.at("TeamDESC");
    members = outOfHundred(countIn(record, "Member"));
    type = record.at("TeamType");
    requiredLevel = std::to_string(countIn(record, "RequiredLevel"));
    score = std::to_string(teamScore(getTeamMember(record)));
    helps = std::to_string(countIn(record, "Help"));
}
