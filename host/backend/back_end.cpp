/*
 * Answers the game's sign-in, friends, document and record calls from a database file. call() only
 * puts them in line; step() takes the next batch, works it off in one transaction and, after the
 * commit, runs the collected reports, which call back into the game. A batch ends with a sign-in
 * or sign-out, so it belongs to one player. The queue, the listeners and the signed-in flag carry
 * the state from step to step.
 */
#include "host/backend/back_end.h"

#include "cloud/document_callbacks.h"
#include "engine/system.h"
#include "foundation/app/host_callbacks.h"
#include "host/backend/document_calls.h"
#include "host/backend/record_writes.h"
#include "teams/fb_helper_static.h"

#include <algorithm>
#include <cctype>
#include <filesystem>
#include <fstream>

namespace {

constexpr auto country = "India";  // one for all, or two devices of a player would rewrite it in turn
constexpr auto signInMethod = "FBSignIn";
constexpr auto signOutMethod = "FBSignOut";
constexpr auto friendsMethod = "fetchFreinds";

bool changesPlayer(const Call& call) { return call.method == signInMethod || call.method == signOutMethod; }
// A sign-in counts as a write because it adds the account to the file.
bool writes(const Call& call) {
    return call.method == signInMethod || isDocumentWrite(call) || RecordWrites::isWrite(call);
}

// The report holds its own copy of the list, because it runs later, when the accounts are gone.
// With no accounts the game still gets an answer, an empty list.
void reportFriends(const Texts& accounts, const std::string& player, Reports& reports) {
    std::vector<Texts> friends;
    for (const auto& id : accounts) {
        if (id != player) friends.push_back({id, id, "", ""});
    }
    reports.push_back([friends] { callbacks::FBFriendUserDetails(friends); });
}

void acknowledge(const std::vector<Call>& calls, bool done, Reports& reports) {
    for (const Call& call : calls) {
        if (!RecordWrites::isAnswered(call)) continue;
        reports.push_back(done ? callbacks::LBDataUpdateSuccessCB : callbacks::LBDataUpdateFailCB);
    }
}

}  // namespace

// The length is checked first, so front() is never asked of an empty name. The casts matter
// because a negative char is not allowed in isalpha(). "Ann" is too short, and "1Anna" fails on
// its first character.
bool isPlayerName(const std::string& name) {
    return name.size() >= 4 && name.size() <= 20 && std::isalpha(static_cast<unsigned char>(name.front())) &&
           std::ranges::all_of(name, [](unsigned char letter) { return std::isalnum(letter); }) && !isTeamField(name);
}

// The name comes from the setup, else from the memo of the last sign-in; if neither gives a valid
// one, a fixed name takes over.
BackEnd::BackEnd(const Setup& setup)
    : file_(setup.file), memo_(setup.saveFolder.empty() ? "" : setup.saveFolder + "/signed-in"), player_(setup.player) {
    if (player_.empty()) player_ = remembered();
    if (!isPlayerName(player_)) player_ = "TestPlayer";
}

// A last chance for waiting writes. Only the next batch is worked off, only if it writes, and its
// reports are dropped.
BackEnd::~BackEnd() {
    constexpr int patience = 1000;
    file_.database().waitForOthers(patience);
    const Calls calls = nextCalls();
    if (std::ranges::any_of(calls, writes)) answer(calls);
    if (!calls.empty() && calls.back().method == signOutMethod) signOut();
}

// An unknown method yields nullopt. A known one is queued and yields false, its real answer coming
// from a later step(); only the question about the connection is answered on the spot.
std::optional<bool> BackEnd::call(const std::string&, const std::string& method, const std::string&,
                                  const Arguments& arguments) {
    if (method == "isInternetConnected") return online_;
    const Call call{method, arguments};
    const bool known = changesPlayer(call) || method == friendsMethod || isDocumentCall(call) ||
                       RecordWrites::isWrite(call) || Listeners::isRequest(call);
    if (!known) return std::nullopt;
    waiting_.push_back(method == "addDataToDocumentAll" ? withAllDocuments(call) : call);
    if (isDocumentWrite(call) && call.text(1) == globalDocumentName) writeAhead(call);
    return false;
}

// The game counts balances as arrived once it has handed them over, so they must outlast a kill. The call stays in
// line as well, where it follows any older write.
void BackEnd::writeAhead(const Call& call) {
    // With a sign-in or sign-out still in line, the call may belong to a player other than the
    // current one, so it is left to the queue.
    if (!online_ || std::ranges::any_of(waiting_, changesPlayer)) return;
    try {
        // These reports are dropped: the queued call makes them again, and the game must not hear
        // them twice.
        Reports unheard;
        file_.database().run("BEGIN IMMEDIATE");
        answerDocumentCall(file_, signedInAs(), call, unheard);
        file_.database().run("COMMIT");
    } catch (const Database::Trouble&) {
        file_.database().rollBack();
    }
}

// What comes after a sign-in or sign-out is another player's, and waits for the next step.
BackEnd::Calls BackEnd::nextCalls() const {
    const auto change = std::ranges::find_if(waiting_, changesPlayer);
    // The change itself still belongs to the batch. With a write, a sign-out and another write in
    // line, the first two are taken.
    return {waiting_.begin(), change == waiting_.end() ? change : change + 1};
}

void BackEnd::step() {
    if (jammed_) return;
    const Calls calls = nextCalls();
    const auto reports = answer(calls);
    // No reports means the file was busy. The calls stay in line and the next step tries them
    // again.
    if (!reports) return;
    // Removed before any report runs, because a callback may lead to new calls, which then join
    // the end of the line.
    waiting_.erase(waiting_.begin(), waiting_.begin() + std::ssize(calls));

    const std::string last = calls.empty() ? "" : calls.back().method;
    if (last == signOutMethod) {
        signOut();
        return callbacks::SignOutSuccessfully();  // nobody is left to hear the rest
    }
    for (const auto& report : *reports) report();
    if (last == signInMethod) signIn();
}

std::optional<Reports> BackEnd::answer(const Calls& calls) {
    for (const Call& call : calls) {
        if (isSignedIn_ && Listeners::isRequest(call)) listeners_.take(call);
    }
    // Once the file has failed, idle steps leave it alone and don't log the trouble over and over;
    // the next real call tries it again.
    if (!online_ || (isUnusable_ && calls.empty())) return fail(calls);
    try {
        // Without calls, a transaction is only worth opening if the listeners have something new
        // to show.
        if (calls.empty() && !listeners_.areBehind(file_)) return Reports{};
        const Reports reports = work(calls);
        isUnusable_ = false;
        return reports;
    } catch (const Database::Busy&) {
        file_.database().rollBack();
        return std::nullopt;
    } catch (const Database::Trouble& trouble) {
        file_.database().rollBack();
        logLine("The cloud's file can't be used: %s.", trouble.what());
        isUnusable_ = true;
        return fail(calls);
    }
}

Reports BackEnd::work(const Calls& calls) {
    // A batch that writes takes the write lock at the start, so it meets another writer before any
    // work is done.
    file_.database().run(std::ranges::any_of(calls, writes) ? "BEGIN IMMEDIATE" : "BEGIN");
    Reports reports;
    Calls recordWrites;
    for (const Call& call : calls) {
        if (call.method == signInMethod) file_.addAccount(player_);
        if (call.method == friendsMethod && isSignedIn_) reportFriends(file_.accounts(), player_, reports);
        if (isDocumentCall(call)) answerDocumentCall(file_, signedInAs(), call, reports);
        if (RecordWrites::isWrite(call)) recordWrites.push_back(call);
    }
    const bool done = RecordWrites(file_, signedInAs(), listeners_.requestsSeen()).apply(recordWrites);
    // Screens act on the first acknowledgement, so by then the snapshots must show all that was written.
    Listeners caughtUp = listeners_;
    caughtUp.catchUp(file_, player_, reports);
    acknowledge(recordWrites, done, reports);
    file_.database().run("COMMIT");
    // Replaced only after the commit. If anything before it throws, the old listeners remain, and
    // the retry reports the same changes again.
    listeners_ = std::move(caughtUp);
    return reports;
}

// Gives friends, document and record calls an answer without the file. A sign-in or sign-out gets
// no report here, and step() still carries it out.
Reports BackEnd::fail(const Calls& calls) {
    Reports reports;
    for (const Call& call : calls) {
        if (call.method == friendsMethod) reportFriends({}, player_, reports);
        if (isDocumentCall(call)) failDocumentCall(call, reports);
    }
    acknowledge(calls, false, reports);
    return reports;
}

// If the memo can't be read, the name stays empty.
std::string BackEnd::remembered() const {
    std::string name;
    std::ifstream(memo_) >> name;
    return name;
}

bool BackEnd::wasSignedIn() const { return remembered() == player_; }

// The flag and the memo are set before the game hears of the sign-in, and loading is asked for
// last, when the account's details have been passed on. The details are two lists matched by
// position, so their order must follow enum_UserLoginInfo.
void BackEnd::signIn() {
    isSignedIn_ = true;
    std::ofstream(memo_) << player_;
    callbacks::GetSignedInAccountName(player_);
    callbacks::setUserCountry(country);
    callbacks::SignInSuccessfully();
    callbacks::FBUserDetails({enum_UserLoginInfo.begin(), enum_UserLoginInfo.end()},
                             {player_, player_, player_, "", "", country});
    callbacks::LoadData();
}

// Dropping the listeners keeps the next player from receiving this one's snapshots. A memo that is
// already gone is no error.
void BackEnd::signOut() {
    isSignedIn_ = false;
    listeners_ = {};
    std::error_code ignored;
    std::filesystem::remove(memo_, ignored);
}
