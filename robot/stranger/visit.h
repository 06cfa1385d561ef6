#pragma once

#include <string>

// A stranger's time with the game. The seed also picks the screen's shape, the date and the save: an even one starts
// from nothing, an odd one rich, signed in and far along. These play in the calling process, whose globals must be
// fresh, and tell in a line how it went.
struct Verdict {
    bool fine;
    std::string words;
};

// In one launch. Every screen must have a way out, balances stay in range, and memory doesn't grow with the hours.
Verdict visit(unsigned seed, float hours);

// Launch after launch from one folder, each in a process that is killed at a random moment. All that was achieved must
// be there at the next one, and the money as it was saved.
Verdict visitWithKills(unsigned seed, int kills, const std::string& folder);
// The same with short launches, of which every other one ends in order. The rest are killed between two frames, so the
// same seed gives the same launches.
Verdict visitBriefly(unsigned seed, int launches, const std::string& folder);
