#pragma once

// How teams, chat and profile look without their artwork.
void addTeamStandIns();
