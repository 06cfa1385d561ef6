/*
 * Takes the app's reports about players, teams and chat and applies them to the shared snapshots
 * through fromCloud, so that the game sees them change only between two steps. Snapshots replace
 * everything and updates go in record by record. Both kinds of player report end in
 * usersHaveChanged, which checks the player's own record and then tells the listeners. Chat
 * reports go through addTo, which passes on only what wasn't known.
 */
#include "cloud/record_callbacks.h"

#include "cloud/data_save.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "engine/trace.h"
#include "foundation/app/host_inbox.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"

#include <algorithm>
#include <utility>

namespace {

using Listed = std::vector<std::pair<std::string, Record>>;  // with the ids that they were listed under

Listed listedIn(const Delivery& delivery) {
    Listed listed;
    // The shortest list decides: 3 ids with 3 key lists and 2 value lists give 2 records.
    for (std::size_t i = 0; i < std::min({delivery.ids.size(), delivery.keys.size(), delivery.values.size()}); ++i) {
        listed.emplace_back(delivery.ids[i], recordOf(delivery.keys[i], delivery.values[i]));
    }
    return listed;
}

// A record is filed under the id that it names itself. False when it names none.
bool file(Records& records, const Record& record, const char* idField) {
    // An id that is already filed keeps its record, so whoever wants to replace one must take the
    // old one out first.
    const std::string id = fieldOf(record, idField);
    if (!id.empty()) records.emplace(id, record);
    return !id.empty();
}

Records snapshotOf(const Delivery& delivery, const char* idField) {
    Records records;
    for (const auto& [id, record] : listedIn(delivery)) file(records, record, idField);
    return records;
}

void checkOwnRecord() {
    // A new record is written whole, so there is nothing to compare yet.
    if (!LBUserDetailsNew.contains(UserID)) return DataSave::LBSaveUserFirstTime();
    const auto country = FBUserDetails.find("country");
    // Only a differing country is written. The write comes back as a report and leads here again,
    // so writing an equal one would go round endlessly.
    if (country != FBUserDetails.end() && country->second != fieldOf(LBUserDetailsNew, UserID, "Country")) {
        DataSave::LBUpdateUser(UserID, {"Country"}, {country->second});
    }
    DataSave::setDefaultTRMData();
}

void usersHaveChanged() {
    isMendingRecords = true;
    checkOwnRecord();
    // Raised before the listeners run, so that they already see the new edition.
    ++recordsEdition;
    for (const auto& listener : onUserRecords) listener();
    isMendingRecords = false;
}

void mergeUser(const std::string& id, Record change) {
    // The stored record is taken out, and merge adds only the fields that the change lacks. A
    // stored ReachLevel 4 and Country "DE" with a reported ReachLevel 5 become 5 and "DE". The ID,
    // too, may come from either side.
    if (auto stored = LBUserDetailsNew.extract(id)) change.merge(stored.mapped());
    if (!file(LBUserDetailsNew, change, "ID")) traceLine("LBUser LBUserUpdateDetails Crash==DocName====%s", id.c_str());
    isMAPValueChange = true;
}

void removeTeam(const std::string& id) {
    LBTeamDetailsNew.erase(id);
    isMAPValueChange = true;
    ++recordsEdition;
}

// Answers the entries that were new.
Chat addTo(Chat& chat, const Delivery& delivery) {
    Chat added;
    if (!isAnyLogin()) return added;  // they were meant for the account that has left
    for (const auto& [poster, entries] : listedIn(delivery)) {
        if (poster.empty()) continue;
        for (const auto& [key, text] : entries) {
            // A known key is left alone and isn't answered, so a repeated delivery adds nothing.
            const auto [entry, isNew] = chat.emplace(key, ChatEntry{poster, text});
            if (isNew) added.insert(*entry);
        }
    }
    return added;
}

}  // namespace

namespace callbacks {

void LBUserDetails(const Delivery& users) {
    // The snapshot is built here, before the work is handed over, and the task keeps its own copy
    // of it.
    fromCloud([snapshot = snapshotOf(users, "ID")] {
        LBUserDetailsNew = snapshot;
        isUserMAPUpdating = false;
        traceLine("readLeaderboard LBUserDetails Size : %zu", snapshot.size());
        usersHaveChanged();
    });
}

void LBTeamDetails(const Delivery& teams) {
    fromCloud([snapshot = snapshotOf(teams, "TeamID")] {
        LBTeamDetailsNew = snapshot;
        isTeamMAPUpdating = false;
        ++recordsEdition;
    });
}

void LBUserUpdateDetails(const Delivery& users) {
    fromCloud([changes = listedIn(users)] {
        // Without the snapshot the player would seem to have no record, and a new one would take them out of their
        // team.
        if (!areRecordsAskedFor || isUserMAPUpdating) return;
        for (const auto& [id, change] : changes) {
            // The first empty id ends the list; what follows it is ignored.
            if (id.empty()) break;
            mergeUser(id, change);
        }
        usersHaveChanged();
    });
}

void LBTeamUpdateDetails(const Delivery& teams) {
    fromCloud([changes = listedIn(teams)] {
        for (const auto& [id, team] : changes) {
            if (id.empty()) break;
            // Checked before the removal, so that a report without a TeamID leaves the stored team
            // as it was.
            if (fieldOf(team, "TeamID").empty()) continue;
            // Without this the old record would stay, and with it the entries of members who have
            // left.
            removeTeam(id);
            file(LBTeamDetailsNew, team, "TeamID");
        }
    });
}

void LBTeamRemoveDetails(const Texts& ids) {
    fromCloud([=] { std::for_each(ids.begin(), std::ranges::find(ids, ""), removeTeam); });
}

void LBChatDetails(const Delivery& entries) {
    fromCloud([=] {
        // This passes on the whole chat, and only if something was new; an update passes on just
        // its new entries.
        if (!addTo(LBTChatDetailsNew, entries).empty()) DataSave::LBChatShort(LBTChatDetailsNew);
    });
}

void LBChatUpdateDetails(const Delivery& entries) {
    fromCloud([=] { DataSave::LBChatShort(addTo(LBTChatDetailsNew, entries)); });
}

void LBChatReadAllHeartReqest(const Delivery& gifts) {
    fromCloud([=] { addTo(LBTChatHeartRequest, gifts); });
}

void LBDataUpdateSuccessCB() {
    fromCloud([] {
        // The setting holds the name of the counter to raise, and an empty one means that nobody
        // is counting.
        const std::string step = settings().getString("MapValueUpdate");
        if (step.empty()) return;
        settings().setInt(step, sumOf(settings().getInt(step), 1));
        settings().flush();
    });
}

void LBDataUpdateFailCB() {
    fromCloud([] {
        traceLine("readLeaderboard LBDataUpdateFailCB");
        isMAPUpdateFail = true;
    });
}

}  // namespace callbacks
