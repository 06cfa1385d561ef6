/*
 * Answers the game's reads and writes of save documents from the cloud file. answerDocumentCall
 * first checks whether the player may do what the call asks, then hands it to the matching read or
 * write, or else to failDocumentCall. Nothing is told to the game here: the callbacks are queued
 * in Reports with copies of what they need, to run later.
 */
#include "host/backend/document_calls.h"

#include "cloud/document_callbacks.h"
#include "cloud/pull_callbacks.h"

namespace {

constexpr auto writeOne = "addDataToDocument";
constexpr auto writeAll = "addDataToDocumentAll";
constexpr auto readOne = "readDataFromDocument";
constexpr auto readAll = "readDataFromAllDocument";

void write(CloudFile& file, const Call& call) {
    // After the user come groups of three: name, keys and values. Four arguments make one
    // document, at 1; seven make two, at 1 and 4.
    for (std::size_t at = 1; at < call.arguments.size(); at += 3) {
        file.writeDocument(call.text(0), call.text(at), recordOf(call.list(at + 1), call.list(at + 2)));
    }
}

void reportOne(CloudFile& file, const Call& call, Reports& reports) {
    const std::string user = call.text(0), name = call.text(1);
    const Record stored = file.document(user, name);
    if (stored.empty()) return reports.push_back([name] { callbacks::readDataFailNoDocCallback(name); });
    Texts keys;
    std::vector<int> values;
    for (const auto& key : call.list(2)) {
        // A key without a stored value is left out of both lists, so that they stay parallel:
        // asked for A, B and C without a B, the answer has two keys and two values.
        if (!stored.contains(key)) continue;
        keys.push_back(key);
        values.push_back(numberIn(stored.at(key)));
    }
    reports.push_back([=] { callbacks::readDataCallback(user, name, keys, values); });
}

// Also those of trucks that this device hasn't unlocked yet. A new account gets an empty answer, so that its sync
// uploads.
void reportAll(CloudFile& file, const std::string& user, Reports& reports) {
    Records documents = file.documentsOf(user);
    documents.erase(userDocumentName);
    reports.push_back(
        [user, all = deliveryOf(documents)] { callbacks::readDataCallbackMAP(user, all.ids, all.keys, all.values); });
}

}  // namespace

bool isDocumentWrite(const Call& call) { return call.method == writeOne || call.method == writeAll; }
bool isDocumentCall(const Call& call) {
    return isDocumentWrite(call) || call.method == readOne || call.method == readAll;
}

Call withAllDocuments(Call call) {
    using namespace callbacks;
    const auto add = [&](const std::string& name, const Texts& keys, const std::vector<int>& values) {
        // write() looks for the groups from index 1 on, so the call that comes in should hold just
        // the user.
        call.arguments.insert(call.arguments.end(), {name, keys, values});
    };
    add(getGlobalDocumentName(), getGlobalKeyName(), getGlobalKeyValue());
    for (int truck = 1; truck <= getTotalTrucksNum(); ++truck) {
        // Data and score are checked separately, so a truck may add both documents, one or
        // neither.
        if (checkTruckLoadedOnce(truck)) add(getTruckDocumentName(truck), getKeyName(truck), getKeyValue(truck));
        if (checkTruckScoreLoadedOnce(truck)) {
            add(getTruckScoreDocumentName(truck), getScoreKeyName(truck), getScoreKeyValue(truck));
        }
    }
    return call;
}

void answerDocumentCall(CloudFile& file, const std::string& player, const Call& call, Reports& reports) {
    // The user named in the call must be the player, except when a single document that friends
    // may see is read. An empty player is refused on its own below, since it would equal an empty
    // user.
    const bool allowed = call.text(0) == player || (call.method == readOne && isSeenByFriends(call.text(1)));
    if (player.empty() || !allowed) return failDocumentCall(call, reports);
    if (call.method == readOne) return reportOne(file, call, reports);
    if (call.method == readAll) return reportAll(file, player, reports);
    write(file, call);
    // A single write isn't answered: that would end a full sync before its time.
    if (call.method == writeAll) reports.push_back(callbacks::writeDataCallbackDone);
}

void failDocumentCall(const Call& call, Reports& reports) {
    if (call.method == writeOne) return;
    reports.push_back(call.method == writeAll ? callbacks::writeDataCallbackFail : callbacks::readDataFailCallback);
}
