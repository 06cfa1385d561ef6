#include "tournament/entry.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "tournament/leagues.h"

#include <algorithm>
#include <sstream>
#include <utility>

namespace {

using enum Entry::State;

constexpr std::pair<const char*, int Entry::*> numbers[] = {
    {"League", &Entry::league},
    {"Group", &Entry::group},
    {"Score", &Entry::score},
    {"Round", &Entry::round},
    {"NextLeague", &Entry::nextLeague},
    {"Month", &Entry::month},
    {"SettledMonth", &Entry::settledMonth},
    {"Boxes", &Entry::boxes},
};

std::string keyOf(const std::string& part) { return "TRMEntry" + part + "_" + UserID; }

void sendLeagueFields(int group, int running, int reach, int score, const Record& more) {
    Texts names = leagueFields();
    Texts values{std::to_string(group), std::to_string(running), std::to_string(reach)};
    for (int league = 1; league <= leagueCount; ++league)
        values.push_back(std::to_string(league == running ? score : 0));
    for (const auto& [name, value] : more) {
        names.push_back(name);
        values.push_back(value);
    }
    DataSave::LBUpdateUser(UserID, names, values);
}

std::string resultText(const Entry& entry) {
    return formatted("%d %d %d %d", entry.month, entry.league, entry.group, entry.score);
}

// An older game joins the next tournament and leaves these in the record, so they name theirs.
std::string boxesText(const Entry& entry) { return formatted("%d %d", entry.month, entry.boxes); }

int boxesIn(const PlayerRecord& record, int month) {
    const std::string& text = record.leagueBoxes;
    return numberIn(text) == month ? numberIn(text.substr(text.rfind(' ') + 1)) : 0;
}

// What a record keeps of the tournaments that it has left last, the newest first.
Texts resultsIn(const PlayerRecord& record) {
    Texts results;
    std::istringstream list(record.leagueResults);
    for (std::string result; std::getline(list, result, ',');) {
        if (!result.empty()) results.push_back(result);
    }
    return results;
}

// Rivals who come back after months still find the player in the tables of those. Older games know one result only, so
// the others have a field of their own.
Record resultsAfter(const Entry& settled) {
    constexpr int mostEarlier = 5;
    std::string earlier;
    for (int count = 0; const auto& result : resultsIn(ownRecord().value_or(PlayerRecord{}))) {
        const bool isSentAgain = numberIn(result) == settled.month;
        if (!isSentAgain && count++ < mostEarlier) earlier += result + ",";
    }
    return {{"LeagueResult", resultText(settled)}, {"EarlierLeagueResults", earlier}};
}

std::optional<int> settledScore(const Entry& tournament, const PlayerRecord& rival) {
    if (tournament.month == 0) return std::nullopt;
    Entry result = tournament;
    for (const auto& text : resultsIn(rival)) {
        result.score = numberIn(text.substr(text.rfind(' ') + 1));
        if (result.score >= 0 && text == resultText(result)) return result.score;
    }
    return std::nullopt;
}

// An older game joins without naming a month, so that of the settled tournament stays in the record: it counts as none.
Entry ownEntryIn(const PlayerRecord& record, int settledMonth, int round) {
    Entry entry = entryIn(record);
    if (entry.month == settledMonth) entry.month = 0;
    entry.round = round;
    entry.settledMonth = entry.takesPart() ? settledMonth : record.leagueMonth;
    entry.boxes = boxesIn(record, entry.month);
    return entry;
}

}  // namespace

bool Entry::meets(const Entry& other) const {
    return league == other.league && group == other.group && (month == other.month || month == 0 || other.month == 0);
}

Entry ownEntry() {
    if (!isAnyLogin()) return {};
    Entry entry{static_cast<Entry::State>(settings().getInt(keyOf("State")))};
    for (const auto& [name, number] : numbers) entry.*number = settings().getInt(keyOf(name));
    // An early version counts the boxes for the whole device.
    if (!settings().has(keyOf("Boxes"))) entry.boxes = settings().getInt("TRM1GiftGetCount");
    return entry;
}

void saveEntry(const Entry& entry) {
    if (entry == ownEntry()) return;
    settings().setInt(keyOf("State"), static_cast<int>(entry.state));
    for (const auto& [name, number] : numbers) settings().setInt(keyOf(name), entry.*number);
    settings().flush();
}

void sendEntry(const Entry& entry) {
    if (entry.state == Joining) {
        const Record month{{"LeagueMonth", std::to_string(entry.month)}};
        return sendLeagueFields(entry.group, entry.league, entry.league, entry.score, entry.month ? month : Record{});
    }
    if (entry.state == Leaving) return sendLeagueFields(0, 0, entry.nextLeague, 0, resultsAfter(entry));
    if (entry.state == Scoring) {
        DataSave::LBUpdateUser(UserID, {leagueScoreField(entry.league), "LeagueBoxes"},
                               {std::to_string(entry.score), boxesText(entry)});
    }
}

Entry entryIn(const PlayerRecord& record) {
    const int league = record.leagueRunning;
    if (!isLeague(league) || record.leagueGroup < 1) return {};
    return {In, league, record.leagueGroup, record.leagueScores[static_cast<std::size_t>(league - 1)],
            record.leagueMonth};
}

std::optional<int> scoreBeside(const Entry& own, const PlayerRecord& rival) {
    if (const auto score = settledScore(own, rival)) return score;
    const Entry running = entryIn(rival);
    return running.meets(own) ? std::optional(running.score) : std::nullopt;
}

Entry reconciled(Entry kept, const PlayerRecord& record, int round) {
    const Entry shown = ownEntryIn(record, kept.settledMonth, round);
    if (!shown.takesPart()) {
        const bool joinIsAwaited = kept.state == Joining && record.leagueMonth == kept.settledMonth;
        const bool leagueIsAwaited =
            kept.state == Leaving && record.leagueMonth <= kept.month && record.leagueReach != kept.nextLeague;
        return joinIsAwaited || leagueIsAwaited ? kept : shown;
    }
    // Another device has joined. Where it is the same group again and no month is named, the fallen score tells.
    const bool lags = shown.score < kept.score;
    if (shown.league != kept.league || shown.group != kept.group) return shown;
    if (shown.month != 0 && shown.month != kept.month) return shown;
    if (shown.month == 0 && kept.state == In && lags && kept.round != round) return shown;

    if (kept.state == Leaving) return kept;
    const int boxes = boxesIn(record, kept.month);
    // Some apps keep a record's usual fields only. They lose the month, too.
    const bool keepsBoxes = record.leagueMonth != 0 || !record.leagueBoxes.empty();
    kept.state = lags || (keepsBoxes && boxes < kept.boxes) ? Scoring : In;
    kept.score = std::max(kept.score, shown.score);
    kept.boxes = std::max(kept.boxes, boxes);
    return kept;
}
