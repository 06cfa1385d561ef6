/*
 * Equal lines are counted in memory while each note is also appended to the file, so that reading
 * it back at the next start restores the counts.
 */
#include "robot/life/diary.h"

Diary::Diary(const std::string& file) : file_(file, std::ios::app) {
    std::ifstream written(file);
    for (std::string line; std::getline(written, line);) ++lines_[line];
}

void Diary::note(const std::string& what) {
    ++lines_[what];
    file_ << what << std::endl;  // at once: the game may crash the next moment
}

int Diary::times(const std::string& what) const { return lines_.contains(what) ? lines_.at(what) : 0; }

int Diary::timesAny(const std::string& beginning) const {
    int all = 0;
    for (const auto& [line, count] : lines_) all += line.starts_with(beginning) ? count : 0;
    return all;
}
