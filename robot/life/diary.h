#pragma once

#include <fstream>
#include <map>
#include <string>

// What a scripted player has met and done, a line for each time, kept in a file from one sitting to the next.
class Diary {
public:
    // Goes on with what the file holds.
    explicit Diary(const std::string& file);

    void note(const std::string& what);
    int times(const std::string& what) const;
    int timesAny(const std::string& beginning) const;  // of all lines that begin so
    const std::map<std::string, int>& lines() const { return lines_; }

private:
    std::map<std::string, int> lines_;
    std::ofstream file_;
};
