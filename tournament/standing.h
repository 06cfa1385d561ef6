#pragma once

#include "cloud/players_and_teams.h"

// Where the player stands in the chef's tournament, which runs from the 1st to the 20th of every month. A result waits
// for the player however long it takes; until it is settled there are no more points and no new tournament.

// Begins this month's tournament when it is time, and brings the standing and the player's record into line. For every
// visit to the map, and whenever records arrive.
void activateTournament();

bool isTournamentListed();     // on the map
double tournamentTimeLeft();   // none while a result is due, nor once this month's is settled
bool IsTournamentCompleted();  // the one that the player joined is over, and its result is due

// Nothing while the records are on their way.
std::optional<PlayerRecord> freshOwnRecord();

int GetUserTRMReach();    // the league that the player would join; 0 without a record
int GetUserTRMRunning();  // the league that the player has joined, or 0
int GetTRMScore(int league);
int GetTRMGroupMember(int group);  // how many there are this month, in the player's league

// The tournament runs, and the record is known to be in none.
bool canJoinTournament();
// Into the first group with room. False when that can't be done.
bool joinTournament();

// The points of a won level. They count while the tournament runs.
void INCTRMScore(int league, int points);
