#pragma once

#include "events/gifts.h"

#include <array>
#include <string>
#include <vector>

// The five leagues of the chef's tournament, from 1, and what a place in a group is worth.

constexpr int leagueCount = 5;
constexpr bool isLeague(int number) { return number >= 1 && number <= leagueCount; }

std::string leagueName(int league);
std::string leagueObjective(int league);  // the beginning of a sentence: "Make combos"
std::string leagueIcon(int league);

// The best fifth of a group moves up and the last fifth down, but never its winner.
int leagueAfter(int league, int place, int members);

constexpr int prizePlaces = 6;
// By place, the winner's first. The amount of unlimited hearts is their minutes.
using Prizes = std::array<std::vector<Gift>, prizePlaces>;
// The same in all leagues. Some give way to what the signature dish or, by chance, the delivery box collects.
Prizes drawPrizes();
