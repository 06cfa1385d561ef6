#include "tournament/connect_tournament.h"

#include "cloud/records.h"
#include "tournament/standing.h"
#include "tournament/standins.h"

void connectTournament() {
    addTournamentStandIns();
    onUserRecords.push_back(activateTournament);
}
