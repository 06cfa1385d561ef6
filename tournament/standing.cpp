#include "tournament/standing.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "events/event_registry.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"
#include "leveldata/progress.h"
#include "tournament/entry.h"
#include "tournament/leagues.h"

#include <algorithm>

namespace {

constexpr int lastDay = 20;
constexpr int groupsInLeague = 10;
constexpr int groupSize = 10;
constexpr auto roundKey = "TRMRound";

int today() { return localTime(wallClock()).tm_mday; }
int currentRound() { return settings().getInt(roundKey); }
bool isRoundRunning() { return eventTimeLeft(event::tournament) > 0; }
bool isEligible() { return isAnyLogin() && getReachTruckGlobal() >= GetEventUnlockTruckNum(event::tournament); }

int monthOf(std::time_t moment) {
    const std::tm date = localTime(moment);
    return (1900 + date.tm_year) * 100 + date.tm_mon + 1;
}

int thisMonth() { return monthOf(wallClock()); }

// Another time zone may be in the next month already.
bool isStillToCome(int month) {
    constexpr int day = 24 * 3600;
    return month > monthOf(wallClock() + day);
}

// As if it had begun on the eve of the 1st, so it ends on the 20th at this time of day.
void beginRound() {
    const long long now = wallClock();
    const int sinceStart = today() * 24 * 3600;
    traceLine("=====time %lld-----sec %d------diff %lld", now, sinceStart, now - sinceStart);
    const OneFlush together;
    settings().setInt(roundKey, currentRound() + 1);
    SaveTimeCommon(eventTimerSlot(event::tournament), sinceStart);
    setEventActive(event::tournament, true);
}

// The record takes part in a tournament that is still to come, because some device's clock is wrong. It doesn't count
// until then, and the next join takes its place.
Entry besideWrongClock(Entry known) {
    const bool joinIsAwaited = known.state == Entry::State::Joining && !isStillToCome(known.month);
    if (!joinIsAwaited) known.state = Entry::State::Out;
    return known;
}

void followRecord(const PlayerRecord& record) {
    if (fieldOf(LBUserDetailsNew, UserID, "LeagueReach") == "0") DataSave::LBUpdateUser(UserID, {"LeagueReach"}, {"1"});
    const Entry known = ownEntry();
    // A settlement holds under any clock, or its prize would be paid again.
    const bool isBesideWrongClock = isStillToCome(record.leagueMonth) && known.state != Entry::State::Leaving;
    const Entry entry = isBesideWrongClock ? besideWrongClock(known) : reconciled(known, record, currentRound());
    saveEntry(entry);
    sendEntry(entry);
}

int leagueToScoreIn() { return IsTournamentCompleted() ? 0 : GetUserTRMRunning(); }

int groupToJoin() {
    for (int group = 1; group <= groupsInLeague; ++group) {
        if (GetTRMGroupMember(group) < groupSize) return group;
    }
    return randomInt(1, groupsInLeague);
}

}  // namespace

void activateTournament() {
    if (isEligible()) {
        if (!isRoundRunning() && today() <= lastDay) beginRound();
        if (const auto record = freshOwnRecord()) followRecord(*record);
    }
    WhichTournamentStarted = leagueToScoreIn();
}

bool isTournamentListed() { return isEligible() && (today() <= lastDay || IsTournamentCompleted()); }

// On the 20th every device has its own hour, and another one may have settled this month already.
double tournamentTimeLeft() {
    const bool isOver = IsTournamentCompleted() || ownEntry().settledMonth == thisMonth();
    return isOver ? 0 : eventTimeLeft(event::tournament);
}

bool IsTournamentCompleted() {
    const Entry entry = ownEntry();
    if (!entry.takesPart()) return false;
    if (entry.month == 0) return entry.round != currentRound() || !isRoundRunning();
    return entry.month == thisMonth() ? !isRoundRunning() : entry.month < thisMonth();
}

std::optional<PlayerRecord> freshOwnRecord() { return isUserMAPUpdating ? std::nullopt : ownRecord(); }

int GetUserTRMReach() {
    const auto record = freshOwnRecord();
    if (!record) return 0;
    return isLeague(record->leagueReach) ? record->leagueReach : 1;
}

int GetUserTRMRunning() {
    const Entry entry = ownEntry();
    return entry.takesPart() ? entry.league : 0;
}

int GetTRMScore(int league) { return league == GetUserTRMRunning() ? ownEntry().score : 0; }

int GetTRMGroupMember(int group) {
    const Entry newcomer{.league = GetUserTRMReach(), .group = group, .month = thisMonth()};
    const auto isMember = [&](const PlayerRecord& player) { return scoreBeside(newcomer, player).has_value(); };
    return static_cast<int>(std::ranges::count_if(allPlayers(), isMember));
}

bool canJoinTournament() {
    return tournamentTimeLeft() > 0 && freshOwnRecord() && ownEntry().state == Entry::State::Out;
}

bool joinTournament() {
    if (!canJoinTournament()) return false;
    const Entry entry{.state = Entry::State::Joining,
                      .league = GetUserTRMReach(),
                      .group = groupToJoin(),
                      .month = thisMonth(),
                      .round = currentRound(),
                      .settledMonth = ownEntry().settledMonth};
    saveEntry(entry);
    sendEntry(entry);
    WhichTournamentStarted = entry.league;
    return true;
}

void INCTRMScore(int league, int points) {
    UserTRMScoreCount = 0;
    if (points <= 0 || !isLeague(league) || league != leagueToScoreIn()) return;
    Entry entry = ownEntry();
    entry.score = sumOf(entry.score, points);
    if (entry.state == Entry::State::In) entry.state = Entry::State::Scoring;
    saveEntry(entry);
    sendEntry(entry);
}
