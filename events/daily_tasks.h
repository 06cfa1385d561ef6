#pragma once

// Three tasks a day, drawn from eight kinds (0 to 7), and what else begins anew with the day.

// At every launch. The first one of a day resets the tasks and gives the day's presents.
void CreateNewDailyChallange();

// Progress counts whether or not the kind is among today's tasks. 0 customers served, 1 coins earned, 2 lollipops
// given, 3 boosters used, 4 dishes served, 5 coins from combos, 6 coins spent on the kitchen, 7 tips.
void incDailyChallangeValue(int kind, int amount);
int getDailyChallangeValue(int kind);
