#pragma once

#include "teams/rankings/ranking.h"
#include "tournament/leagues.h"

// The player's group at one moment, and what its places win.
struct GroupTable {
    int league = 0;
    Ranking members;  // the best first
    int place = 0;    // the player's, from 1
    Prizes prizes;

    bool winsPrize() const { return place >= 1 && place <= prizePlaces; }
    std::vector<Gift> ownPrize() const;
};

// As the records have it now, with the player's own points even if they are still on their way. Without members and
// place unless the player takes part and the records are there.
GroupTable shortTRMMAP();
int UserTRMRank();  // only the place

// Settles a result that is due by this table: pays the prize and moves the player to the next league, once. False
// when there is nothing to settle, or the player isn't in the table.
bool completeTournament(const GroupTable&);
