// Plays the whole game by taps, from a first start to the last truck's last key, and tells what the player met:
//
//     play_life FOLDER [DAYS [WIDTHxHEIGHT]]
//
// The life is kept in the folder and goes on from what that holds; its diary.txt tells everything in order. It fails
// when the player gets stuck, or when something that a life should hold never came. The game's log goes to stderr.

#include "robot/life/life.h"
#include "robot/life/life_list.h"

#include <cstdio>
#include <cstdlib>
#include <filesystem>

namespace {
constexpr int levelsPerSitting = 20;  // the offer and the mystery box come after fifteen won in one launch
constexpr int mostDays = 365;

bool live(Life& life, int days) {
    while (life.diary().times(lastDeed) == 0 && life.day() <= days) {
        const int day = life.day();
        const bool fine = life.sitDown(levelsPerSitting);
        const Diary diary = life.diary();
        std::printf("day %d: %d levels won, %d lost, %d purchases\n", day, diary.timesAny("won "),
                    diary.timesAny("lost "), diary.timesAny("paid "));
        std::fflush(stdout);
        if (!fine) return false;
    }
    return true;
}

// True when nothing is missing.
bool tell(const Diary& diary) {
    for (const auto& [line, times] : diary.lines()) {
        if (!line.starts_with("won ")) std::printf("%5d  %s\n", times, line.c_str());
    }
    bool whole = true;
    for (const std::string& line : lifeList()) {
        if (diary.timesAny(line) > 0) continue;
        std::printf("never  %s\n", line.c_str());
        whole = false;
    }
    return whole;
}
}  // namespace

int main(int count, char** words) {
    Size screen{1136, 640};
    const bool hasFolder = count > 1 && !std::string_view(words[1]).starts_with('-');
    const bool hasScreen = count < 4 || std::sscanf(words[3], "%fx%f", &screen.width, &screen.height) == 2;
    if (!hasFolder || !hasScreen || count > 4) {
        std::puts("play_life FOLDER [DAYS [WIDTHxHEIGHT]]");
        return 2;
    }
    std::filesystem::create_directories(words[1]);
    Life life(words[1], screen);
    const bool fine = live(life, count > 2 ? std::atoi(words[2]) : mostDays);
    const bool whole = tell(life.diary());
    if (!fine) std::printf("The player is stuck (see %s/stuck.png), or the game has crashed.\n", words[1]);
    return fine && whole ? 0 : 1;
}
