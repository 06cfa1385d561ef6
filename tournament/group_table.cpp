#include "tournament/group_table.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "tournament/entry.h"
#include "tournament/standing.h"

#include <algorithm>

namespace {

Ranking rankedGroup() {
    const Entry own = ownEntry();
    if (!own.takesPart() || !freshOwnRecord()) return {};
    Ranking members;
    for (const PlayerRecord& player : allPlayers()) {
        const auto score = player.id == UserID ? own.score : scoreBeside(own, player);
        if (score) members.push_back({player.id, *score});
    }
    return exchangeSort(members);
}

int ownPlaceIn(const Ranking& members) {
    const auto own = std::ranges::find(members, UserID, &Ranked::id);
    return own == members.end() ? 0 : static_cast<int>(own - members.begin()) + 1;
}

}  // namespace

std::vector<Gift> GroupTable::ownPrize() const {
    return winsPrize() ? prizes[static_cast<std::size_t>(place - 1)] : std::vector<Gift>{};
}

GroupTable shortTRMMAP() {
    const Ranking members = rankedGroup();
    return {GetUserTRMRunning(), members, ownPlaceIn(members), drawPrizes()};
}

int UserTRMRank() { return ownPlaceIn(rankedGroup()); }

bool completeTournament(const GroupTable& table) {
    if (!IsTournamentCompleted() || table.place == 0) return false;
    Entry entry = ownEntry();
    entry.state = Entry::State::Leaving;
    entry.nextLeague = leagueAfter(entry.league, table.place, static_cast<int>(table.members.size()));
    {
        const OneFlush together;
        grantAll(table.ownPrize());
        saveEntry(entry);
    }
    sendEntry(entry);  // only now: a record that is out of the tournament has no prize to come
    WhichTournamentStarted = 0;
    return true;
}
