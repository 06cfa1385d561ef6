/*
 * Looks up field names and reads the text records of players and teams. Missing records, fields
 * and unreadable numbers come out as empty texts or 0, so callers need no checks of their own. The
 * snapshots themselves are global, and forgetRecords empties them together with the flags that
 * tell whether they have come.
 */
#include "cloud/records.h"

#include "cloud/chat.h"

#include <algorithm>
#include <charconv>
#include <span>
#include <sstream>

std::string getStringForEnum(int table, int column) {
    constexpr std::span<const char* const> tables[] = {enum_TeamDetail, enum_LBUserDetail, enum_UserLoginInfo};
    if (table < 0 || table >= std::ssize(tables) || column < 0 || column >= std::ssize(tables[table])) return "";
    return tables[table][static_cast<std::size_t>(column)];
}

// From "LeagueGroup" to "League5Score"; a field added to the end of the table would shift this
// range.
Texts leagueFields() { return {enum_LBUserDetail.end() - 8, enum_LBUserDetail.end()}; }

std::string leagueScoreField(int league) {
    constexpr int playersTable = 1, leagueReachColumn = 12;  // the scores follow it
    // League 1 is column 13 and league 5 is column 17. League 6 gives an empty name, but 0 would
    // give "LeagueReach".
    return getStringForEnum(playersTable, leagueReachColumn + league);
}

bool areRecordsKnown() { return areRecordsAskedFor && !isUserMAPUpdating && !isTeamMAPUpdating; }

void forgetRecords() {
    LBUserDetailsNew.clear();
    LBTeamDetailsNew.clear();
    areRecordsAskedFor = isUserMAPUpdating = isTeamMAPUpdating = false;
    forgetChat();
    LBTChatHeartRequest.clear();
    IsLBChatListner = false;
    ++recordsEdition;
    // Called last, so that the listeners find everything empty already.
    for (const auto& listener : onUserRecords) listener();
}

Record recordOf(const Texts& names, const Texts& values) {
    Record record;
    for (std::size_t i = 0; i < std::min(names.size(), values.size()); ++i) {
        if (!names[i].empty()) record.emplace(names[i], values[i]);
    }
    return record;
}

std::string fieldOf(const Record& record, const std::string& name) {
    const auto field = record.find(name);
    return field == record.end() ? "" : field->second;
}

std::string fieldOf(const Records& records, const std::string& id, const std::string& name) {
    const auto record = records.find(id);
    return record == records.end() ? "" : fieldOf(record->second, name);
}

int numberIn(const std::string& text) {
    int number = 0;
    // On failure or overflow number stays 0. Digits before other text count: "12a" is 12, while "
    // 12" and "+12" are 0.
    std::from_chars(text.data(), text.data() + text.size(), number);
    return number;
}

int countIn(const Record& record, const std::string& name) { return std::max(numberIn(fieldOf(record, name)), 0); }

int countIn(const Records& records, const std::string& id, const std::string& name) {
    const auto record = records.find(id);
    return record == records.end() ? 0 : countIn(record->second, name);
}

bool isTeamField(const std::string& name) { return std::ranges::count(enum_TeamDetail, name) > 0; }

Texts getTeamMember(const Record& team) {
    Texts members;
    for (const auto& [name, value] : team) {
        // Whatever isn't a field of the table is a member's id. They come in the order of texts,
        // so "10" stands before "9".
        if (!isTeamField(name)) members.push_back(name);
    }
    return members;
}

Texts readRequests(const std::string& text) {
    Texts users;
    std::istringstream list(text);
    for (std::string user; std::getline(list, user, ',');) {
        // ",7,0,7,12," gives 7 and 12, which requestsText writes as "7,12,".
        if (!user.empty() && user != "0" && std::ranges::count(users, user) == 0) users.push_back(user);
    }
    return users;
}

std::string requestsText(const Texts& users) {
    std::string text;
    for (const auto& user : users) text += user + ",";
    // Nobody is written as "0", which readRequests drops again.
    return text.empty() ? "0" : text;
}
