#pragma once

class Hub;

// A tap on the tournament's icon: opens the prize, the table or the invitation, or tells why none of them can be had.
void openTournament(Hub&);

void tellWhyNoJoin(Hub&);
