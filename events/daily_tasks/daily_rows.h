#pragma once

// Three things to do today, drawn from several kinds: the daily tasks are such rows, and the happiness goals.
struct DailyRows {
    static constexpr int count = 3;

    int kinds;            // they count from 0
    const char* kindKey;  // both are followed by the row
    const char* doneKey;

    void draw() const;  // three different kinds, none of them done
    int kind(int row) const;
    void setKind(int row, int kind) const;
    bool done(int row) const;
    void markDone(int row) const;
    int doneCount() const;
};
