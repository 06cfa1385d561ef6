#include "teams/connect_teams.h"

#include "teams/sign_in_standins.h"
#include "teams/widgets/team_standins.h"

void connectTeams() {
    addSignInStandIns();
    addTeamStandIns();
}
