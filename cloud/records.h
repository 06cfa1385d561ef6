#pragma once

#include "cloud/documents.h"

#include <array>
#include <functional>
#include <map>
#include <string>
#include <vector>

// What the back end keeps of a player or a team: texts by field name. Numbers are decimal, and "0" stands for nobody.
// A team's record also has one entry for each member: the id, with the name at the time of joining.
// Screens read them through players_and_teams.h.
using Record = std::map<std::string, std::string>;
using Records = std::map<std::string, Record>;  // by id

inline constexpr std::array enum_TeamDetail{"TeamID",        "Leader",   "TeamName", "Member",
                                            "Country",       "TeamIcon", "TeamType", "TeamScore",
                                            "RequiredLevel", "Help",     "TeamDESC", "TeamRequest"};
inline constexpr std::array enum_LBUserDetail{
    "ID",          "DisplayName",  "EmailId",      "PhotoUrl",     "Country",      "ReachLevel",
    "ReachTruck",  "TeamID",       "AvtarPic",     "AvtarFrame",   "LeagueGroup",  "LeagueRunning",
    "LeagueReach", "League1Score", "League2Score", "League3Score", "League4Score", "League5Score"};
inline constexpr std::array enum_UserLoginInfo{"id", "name", "first_name", "email", "photo_url", "country"};
// A name from one of these three tables, 0 to 2; empty outside them.
std::string getStringForEnum(int table, int column);

Texts leagueFields();  // the last eight of a player's
std::string leagueScoreField(int league);
constexpr int mostMembers = 100;

// The profile of the account that is signed in, by the names of enum_UserLoginInfo.
inline Record FBUserDetails;

// The snapshots. Only the app's reports change them, between two steps of the game: a write shows with its echo.
inline Records LBUserDetailsNew;
inline Records LBTeamDetailsNew;
inline bool areRecordsAskedFor = false;  // since the sign-in
inline bool isUserMAPUpdating = false;   // asked for, and not there yet
inline bool isTeamMAPUpdating = false;
bool areRecordsKnown();  // both have come

inline bool isMAPValueChange = false;  // a record has changed; the team hub clears it
inline int recordsEdition = 0;         // rises whenever a snapshot changes, for any number of screens to watch
// Called whenever the players' records have changed, and when they are forgotten.
inline std::vector<std::function<void()>> onUserRecords;

// Holds while the players' records are looked at because they were reported.
inline bool isMendingRecords = false;

// A write was refused or got lost; whoever waits for one clears this first. Those that succeed raise the counter that
// demoClass::setMapUpdateCount has named.
inline bool isMAPUpdateFail = false;

void forgetRecords();  // at a sign-out

// The pairs of two lists. Empty names and the longer list's surplus are dropped; of a name's values the first counts.
Record recordOf(const Texts& names, const Texts& values);
std::string fieldOf(const Record&, const std::string& name);  // empty when it is missing
std::string fieldOf(const Records&, const std::string& id, const std::string& name);
int numberIn(const std::string& text);  // 0 for what is no number, or too large a one
// A field as a number that is never negative.
int countIn(const Record&, const std::string& name);
int countIn(const Records&, const std::string& id, const std::string& name);

bool isTeamField(const std::string& name);
Texts getTeamMember(const Record& team);  // their ids, in order

// The field "TeamRequest": who asks to join, each of them once.
Texts readRequests(const std::string& text);
std::string requestsText(const Texts& users);
