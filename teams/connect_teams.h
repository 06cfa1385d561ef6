#pragma once

// Enters the stand-ins of teams, and what lower folders need from here.
void connectTeams();
