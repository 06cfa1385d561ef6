/*
 * Remembers what the game listens to and turns changes in the cloud file into queued callbacks.
 * take() notes a request, areBehind() compares the last position heard with the file's latest
 * number, and catchUp() reports what is due and moves the position on. Records and chat keep
 * positions of their own, because listening to them can begin at different times.
 */
#include "host/backend/listeners.h"

#include <utility>

namespace {

using Kind = CloudFile::Kind;

template <class Content>
void deliver(Reports& reports, void (*callback)(const Delivery&), const Content& content) {
    // The content is converted now and the callback runs later, so the game is told what the file
    // held at this moment.
    reports.push_back([callback, delivery = deliveryOf(content)] { callback(delivery); });
}

}  // namespace

bool Listeners::isRequest(const Call& call) {
    return call.method == "LBSetBothListner" || call.method == "LBStartTeamChatListner" ||
           call.method == "LBChatReadAllMsg" || call.method == "LBChatReadAllHeartReqest";
}

void Listeners::take(const Call& request) {
    // An empty position differs from every number, so once any() holds, areBehind() says yes even
    // if the file hasn't changed.
    heardUpTo_.reset();
    if (request.method == "LBSetBothListner") {
        hearsRecords_ = true;
        recordsUpTo_.reset();
    } else if (request.method == "LBStartTeamChatListner") {
        chatTeam_ = request.text(0);
        // Numbers begin at 1, so the first report brings the whole chat.
        chatUpTo_ = 0;
    } else if (request.method == "LBChatReadAllMsg") {
        wholeChatOf_ = request.text(0);
    } else {
        giftsAreDue_ = true;
    }
}

bool Listeners::areBehind(CloudFile& file) const { return any() && heardUpTo_ != file.lastChange(); }

void Listeners::catchUp(CloudFile& file, const std::string& player, Reports& reports) {
    if (hearsRecords_) reportRecords(file, reports);
    reportChat(file, player, reports);
    heardUpTo_ = file.lastChange();
}

void Listeners::reportRecords(CloudFile& file, Reports& reports) {
    const auto since = std::exchange(recordsUpTo_, file.lastChange());
    const Records users = since ? file.changedSince(Kind::User, *since) : file.records(Kind::User);
    Records teams = since ? file.changedSince(Kind::Team, *since) : file.records(Kind::Team);
    Texts removed;
    for (const auto& [id, team] : teams) {
        // Notes what the game is being shown, so that a list it sends back later can be compared
        // with it.
        requestsSeen_[id] = fieldOf(team, "TeamRequest");
        if (team.empty()) removed.push_back(id);
    }
    // Erased after the loop, which would otherwise lose its place. Removed teams have a callback
    // of their own.
    for (const auto& id : removed) teams.erase(id);

    // Snapshots are sent even when they are empty; updates only when there is something in them.
    if (!since) {
        deliver(reports, callbacks::LBUserDetails, users);
        return deliver(reports, callbacks::LBTeamDetails, teams);
    }
    if (!users.empty()) deliver(reports, callbacks::LBUserUpdateDetails, users);
    if (!teams.empty()) deliver(reports, callbacks::LBTeamUpdateDetails, teams);
    if (!removed.empty()) reports.push_back([removed] { callbacks::LBTeamRemoveDetails(removed); });
}

void Listeners::reportChat(CloudFile& file, const std::string& player, Reports& reports) {
    const auto isMemberOf = [&](const std::string& team) { return file.record(Kind::Team, team).contains(player); };
    if (const auto team = std::exchange(wholeChatOf_, {})) {
        // Somebody who isn't a member still gets an answer, but an empty one.
        deliver(reports, callbacks::LBChatDetails, isMemberOf(*team) ? file.chat(*team) : Chat{});
    }
    if (isMemberOf(chatTeam_)) {
        // The position moves only while the player is a member, so whoever is let in later still
        // hears what was posted before.
        const Chat news = file.chat(chatTeam_, std::exchange(chatUpTo_, file.lastChange()));
        if (!news.empty()) deliver(reports, callbacks::LBChatUpdateDetails, news);
    }
    if (std::exchange(giftsAreDue_, false))
        deliver(reports, callbacks::LBChatReadAllHeartReqest, file.giftsFor(player));
}
