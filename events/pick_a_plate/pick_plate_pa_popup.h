#pragma once

#include "foundation/windows/window.h"

#include <array>
#include <vector>

class GiftPlate;
class PlateGiftGrid;
class RoundTrack;

// Where a run of pick-a-plate is played: four plates, the gifts so far above them, the ladder of rounds, and the way
// out.
class PickPlate_PAPopup : public Window {
public:
    PickPlate_PAPopup();

    // Deals the round; `continued`: once more, after the empty gift.
    void resetPlates(bool continued);

    // A question, or the claim, over the plates.
    template <class Popup>
    void show() {
        add(std::make_unique<Popup>(*this), 1000);
    }

private:
    void addRewardBox();
    void addPlates();
    void addTrack();
    void plateOpenEffect(const GiftPlate& picked);
    void rewardAddEffect(const GiftPlate&);
    float leave() override;

    std::vector<int> pool_;
    std::array<GiftPlate*, 4> plates_{};
    PlateGiftGrid* rewards_ = nullptr;
    RoundTrack* track_ = nullptr;
};
