/*
 * Fills the cloud with thirty invented players and six teams, and then lets one of them do
 * something at each act(). The constructor writes the players first and then the teams, whose
 * members are taken from them. Later acts read the cloud afresh, so they follow whatever the
 * player has done to their team meanwhile. All choices come from chance_, so the order of its
 * draws decides what happens for a seed.
 */
#include "robot/stranger/neighbours.h"

#include "engine/system.h"
#include "foundation/globals.h"
#include "robot/stranger/nonsense.h"
#include "robot/stranger/phone.h"

namespace {
using Kind = CloudFile::Kind;
using std::to_string;

constexpr int players = 30;
constexpr int friends = 4;
constexpr int leagues = 5;

std::string cook(int number) { return "Cook" + to_string(number); }
// Leagues count from 1: cook 0 is in league 1, cook 4 in league 5, cook 5 in league 1 again.
int leagueOf(int number) { return 1 + number % leagues; }
}  // namespace

Neighbours::Neighbours(CloudFile& cloud, unsigned seed) : cloud_(cloud), chance_(seed) {
    // The first cook stands for all of them. That holds because everybody is written in one
    // transaction: a process killed halfway leaves nobody behind, and the next launch starts over.
    if (!cloud_.record(Kind::User, cook(0)).empty()) return;
    cloud_.database().run("BEGIN IMMEDIATE");
    for (int number = 0; number < players; ++number) addPlayer(number);
    // Each team starts where the one before ends and is one larger: leaders 0, 1, 3, 6, 10 and 15
    // with 1 to 6 members. The next would need cooks 21 to 27, past the limit of 25, so cooks 21
    // to 29 join no team here.
    for (int leader = 0, size = 1; leader + size < players - 5; leader += size++) addTeam(leader, size);
    cloud_.database().run("COMMIT");
}

void Neighbours::addPlayer(int number) {
    const std::string id = cook(number);
    const std::string league = to_string(leagueOf(number));
    const std::string truck = to_string(TruckSequence[static_cast<std::size_t>(below(5))]);
    Record fields{{"ID", id},
                  {"DisplayName", number % 3 ? id : nonsense(chance_())},
                  {"Country", number % 4 ? "India" : "Peru"},
                  {"ReachLevel", to_string(below(500))},
                  {"ReachTruck", truck},
                  {"AvtarPic", to_string(below(8))},
                  {"LeagueRunning", league},
                  {"LeagueReach", league},
                  {"LeagueGroup", "1"}};
    // emplace() leaves the fields set above alone and gives the others a zero.
    for (const auto* name : enum_LBUserDetail) fields.emplace(name, "0");
    cloud_.writeRecord(Kind::User, id, fields);
    // Cooks 0 to 3 go on to get an account and scores; the rest are just a user record.
    if (number >= friends) return;
    cloud_.addAccount(id);
    cloud_.writeDocument(id, "User_Share_Info", {{"UDReachTruckNew", truck}});
    cloud_.writeDocument(id, "Truck_35_ScoreDoc", {{"UDTruckScore_35_4_1", to_string(below(900))}});
}

void Neighbours::addTeam(int leader, int size) {
    const std::string id = cook(leader);
    Record fields{{"TeamID", id},
                  {"Leader", id},
                  {"TeamName", nonsense(chance_())},
                  {"TeamDESC", nonsense(chance_())},
                  {"Member", to_string(size)},
                  {"Country", "India"},
                  {"TeamIcon", to_string(size)},
                  {"TeamType", size % 3 ? "Public" : "Private"}};
    for (const auto* name : enum_TeamDetail) fields.emplace(name, "0");
    for (int member = leader; member < leader + size; ++member) {
        // A member is a field of the team's record, named by the player's id. The member's own
        // record must name the team as well.
        fields.emplace(cook(member), cook(member));
        cloud_.writeRecord(Kind::User, cook(member), {{"TeamID", id}});
    }
    cloud_.writeRecord(Kind::Team, id, fields);
}

void Neighbours::act() {
    const int number = below(players);
    cloud_.writeRecord(Kind::User, cook(number),
                       {{formatted("League%dScore", leagueOf(number)), to_string(below(300))}});
    const std::string team = fieldOf(cloud_.record(Kind::User, Phone::owner), "TeamID");
    // Without a team there is no record to find, and the new score is all that happens.
    if (!cloud_.record(Kind::Team, team).empty()) actIn(team);
}

void Neighbours::actIn(const std::string& team) {
    const Record record = cloud_.record(Kind::Team, team);
    const Texts members = getTeamMember(record);
    const std::string member = members.at(static_cast<std::size_t>(below(members.size())));
    const std::string outsider = cook(below(players));
    if (fieldOf(cloud_.record(Kind::User, outsider), "TeamID") == "0")
        cloud_.writeRecord(Kind::Team, team, {{"TeamRequest", requestsText({outsider})}});
    // The leader stays, so a team keeps its head. The player can be the one who goes.
    if (below(40) == 0 && member != fieldOf(record, "Leader")) return removeMember(team, member);
    // The robot doesn't speak in the player's name.
    if (member == Phone::owner) return;

    const Chat chat = cloud_.chat(team);
    const ChatEntry asking{Phone::owner, heartRequest};
    // From the end, so the player's latest request is found. The gift has to carry that entry's
    // key.
    const auto request =
        std::find_if(chat.rbegin(), chat.rend(), [&](const auto& one) { return one.second == asking; });
    if (request != chat.rend() && below(3) == 0)
        return cloud_.post(team, {member, HeartGift{Phone::owner, request->first, team}.text()});
    cloud_.post(team, {member, below(3) == 0 ? heartRequest : nonsense(chance_())});
}

void Neighbours::removeMember(const std::string& team, const std::string& member) {
    cloud_.database().run("BEGIN IMMEDIATE");
    // The field must go before the members are counted, or the new number would still include the
    // one who leaves. The transaction keeps the list, the number and the member's TeamID in step.
    cloud_.removeField(Kind::Team, team, member);
    cloud_.writeRecord(Kind::Team, team,
                       {{"Member", to_string(getTeamMember(cloud_.record(Kind::Team, team)).size())}});
    cloud_.writeRecord(Kind::User, member, {{"TeamID", "0"}});
    cloud_.post(team, {member, notice::left});
    cloud_.database().run("COMMIT");
}
