#include "teams/connect_teams.h"

void connectTeams() {}
