#pragma once

#include "foundation/windows/window.h"

#include <string>

// A few diamonds for a video that was watched, to be claimed; every further video brings as many again.
class DiamondRewardPopup : public Window {
public:
    static constexpr auto appsOwnVideo = "DiamondWatchAd";  // the flag of one that the app showed of its own accord
    static int drawAmount();

    // `item` is diamonds or coins. The flag `earnedBy` stays set until the player claims or declines, so that the
    // reward outlasts the game being killed.
    DiamondRewardPopup(int item, int amount, std::string earnedBy);

private:
    void credit();
    void claim();
    void takeVideo();
    void settle();
    float leave() override;

    int item_;
    int amount_;
    std::string earnedBy_;
    Node* reward_;
};
