#pragma once

#include "cloud/records.h"
#include "engine/system.h"

#include <ctime>

// A moment of the year 2024, by the local clock.
inline std::time_t on(int month, int day, int hour = 10, int minute = 0) {
    std::tm date{};
    date.tm_year = 124;
    date.tm_mon = month - 1;
    date.tm_mday = day;
    date.tm_hour = hour;
    date.tm_min = minute;
    date.tm_isdst = -1;
    return std::mktime(&date);
}

// The fields of somebody who takes part.
inline Record contestant(int league, int group, int score) {
    return {{"LeagueRunning", std::to_string(league)},
            {"LeagueReach", std::to_string(league)},
            {"LeagueGroup", std::to_string(group)},
            {formatted("League%dScore", league), std::to_string(score)}};
}
