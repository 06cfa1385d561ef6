#pragma once

#include <memory>
#include <string>
#include <vector>

// The player's progress and preferences, by key, in one SQLite file. A write is kept for good by the next flush;
// a process killed at any moment loses nothing that was flushed.
class Settings {
public:
    // An empty path keeps everything in memory. A damaged file is put aside and a new one begun; one that may only be
    // read is read. The player is told of both, and once when the file can't be opened or written.
    explicit Settings(const std::string& path = "");
    ~Settings();

    // From any thread. A missing key, and a value of another kind that doesn't read as one of this kind, answer
    // `otherwise`.
    bool getBool(const std::string& key, bool otherwise = false) const;
    int getInt(const std::string& key, int otherwise = 0) const;
    float getFloat(const std::string& key, float otherwise = 0) const;
    std::string getString(const std::string& key, const std::string& otherwise = "") const;
    bool has(const std::string& key) const;

    void setBool(const std::string& key, bool);
    void setInt(const std::string& key, int);
    void setFloat(const std::string& key, float);
    void setString(const std::string& key, const std::string&);
    void forget(const std::string& key);

    // Everything written since the last flush, as one unit.
    void flush();
    // Why progress isn't being kept, in words for the player; empty while all is well.
    const std::string& trouble() const;

    // All that another thread may write. Answers whether the note is kept; then it outlives even a power cut. It
    // flushes nothing else.
    bool leaveNote(const std::string&);
    // Those that wait, also from earlier launches, in order. They are gone for good with the next flush, so that what
    // is written about them is written exactly once.
    std::vector<std::string> takeNotes();

private:
    struct State;
    std::unique_ptr<State> state_;
};

// What belongs together (a price and its goods) is written in one flush: while a OneFlush lives, every flush waits for
// the outermost one's end.
class OneFlush {
public:
    OneFlush();
    ~OneFlush();
    OneFlush(const OneFlush&) = delete;
    OneFlush& operator=(const OneFlush&) = delete;
};
