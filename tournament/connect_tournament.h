#pragma once

// Enters the stand-ins of the tournament, and what lower folders need from here.
void connectTournament();
