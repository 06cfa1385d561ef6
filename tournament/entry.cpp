#include "tournament/entry.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "tournament/leagues.h"

#include <utility>

namespace {

using enum Entry::State;

constexpr std::pair<const char*, int Entry::*> numbers[] = {
    {"League", &Entry::league}, {"Group", &Entry::group},           {"Score", &Entry::score},
    {"Round", &Entry::round},   {"NextLeague", &Entry::nextLeague},
};

std::string keyOf(const std::string& part) { return "TRMEntry" + part + "_" + UserID; }

void sendLeagueFields(int group, int running, int reach, int score) {
    Texts values{std::to_string(group), std::to_string(running), std::to_string(reach)};
    for (int league = 1; league <= leagueCount; ++league)
        values.push_back(std::to_string(league == running ? score : 0));
    DataSave::LBUpdateUser(UserID, leagueFields(), values);
}

}  // namespace

Entry ownEntry() {
    if (!isAnyLogin()) return {};
    Entry entry{static_cast<Entry::State>(settings().getInt(keyOf("State")))};
    for (const auto& [name, number] : numbers) entry.*number = settings().getInt(keyOf(name));
    return entry;
}

void saveEntry(const Entry& entry) {
    if (entry == ownEntry()) return;
    settings().setInt(keyOf("State"), static_cast<int>(entry.state));
    for (const auto& [name, number] : numbers) settings().setInt(keyOf(name), entry.*number);
    settings().flush();
}

void sendEntry(const Entry& entry) {
    if (entry.state == Joining) return sendLeagueFields(entry.group, entry.league, entry.league, entry.score);
    if (entry.state == Leaving) return sendLeagueFields(0, 0, entry.nextLeague, 0);
    if (entry.state == Scoring) {
        DataSave::LBUpdateUser(UserID, {leagueScoreField(entry.league)}, {std::to_string(entry.score)});
    }
}

Entry entryIn(const PlayerRecord& record, int round) {
    const int league = record.leagueRunning;
    if (!isLeague(league) || record.leagueGroup < 1) return {};
    return {In, league, record.leagueGroup, record.leagueScores[static_cast<std::size_t>(league - 1)], round};
}

Entry reconciled(Entry kept, const PlayerRecord& record, int round) {
    const Entry shown = entryIn(record, round);
    if (!shown.takesPart()) {
        const bool awaited = kept.state == Joining || (kept.state == Leaving && record.leagueReach != kept.nextLeague);
        return awaited ? kept : shown;
    }
    // Another device has joined; where it is the same group again, the score that has fallen since tells.
    const bool lags = shown.score < kept.score;
    if (shown.league != kept.league || shown.group != kept.group) return shown;
    if (kept.state == In && lags && kept.round != round) return shown;

    if (kept.state == Leaving) return kept;
    kept.state = lags ? Scoring : In;
    if (!lags) kept.score = shown.score;
    return kept;
}
