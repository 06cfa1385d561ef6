#pragma once

#include "events/gifts.h"

#include <array>
#include <vector>

// In the first league three boxes, from 0, lie along the score. They open one after the other.

constexpr int leagueWithMilestones = 1;
inline constexpr std::array milestoneScores{125, 500, 1250};

std::vector<Gift> milestoneGifts(int box);
int openedMilestoneBoxes();
bool isMilestoneBoxReady(int box);
bool isAnyMilestoneBoxReady();  // and the tournament still runs

// Grants its gifts. False unless it is ready.
bool openMilestoneBox(int box);
