#pragma once

#include "foundation/windows/ms_sprite.h"

#include <functional>
#include <string>
#include <vector>

class Progress;
struct Ring;

// The ring over a station that shows how far its food is, and then, with a flame, how soon it burns. It is also the
// clock that the food follows: what is heard and what happens comes from here, so they can't disagree.
class StationClock : public MSSprite {
public:
    explicit StationClock(const Ring&);
    static std::vector<std::string> laterPictures();  // those of food that burns

    void cook(float seconds, std::function<void()> done);
    void burn(float seconds, std::function<void()> burnt);
    void stop();
    float secondsLeft() const;  // of what it counts
    void doWithoutFlame() { flame_->setOpacity(0); }

private:
    void count(float seconds, const char* fill, std::function<void()> then);
    void dress(int number);  // 1 for cooking, 2 for burning
    void shrink(float seconds);

    float fullScale_;
    Progress* ring_;
    MSSprite* top_;
    MSSprite* flame_;
    Timer running_ = 0;
    float seconds_ = 0;  // that it counts
};
