#pragma once

// Dishes served quickly after one another. The third, fourth and fifth pay extra; the sixth begins anew.
class Combo {
public:
    static constexpr float window = 3;  // seconds until the next dish
    static constexpr int longest = 5;

    int add() { return count_ = count_ >= longest ? 1 : count_ + 1; }
    void lapse() { count_ = 0; }

private:
    int count_ = 0;
};
