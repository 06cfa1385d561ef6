#include "tournament/connect_tournament.h"

void connectTournament() {}
