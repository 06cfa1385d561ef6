#include "truckmap/auto_popups.h"

#include "foundation/windows/hub.h"
#include "shop/offer.h"
#include "truckmap/update_prompt.h"

namespace {

struct Candidate {
    int popup;
    bool (*takeOccasion)();  // whether it is due; if so, that is the last time for this reason
};

// In the order of their right: update, login reward, welcome reward, achievements, daily tasks, rating, lucky spin,
// offer, mystery box.
constexpr Candidate candidates[] = {
    {popup::update, UpdatePrompt::takeOccasion},
    {popup::offer, takeOfferOccasion},
};

}  // namespace

std::optional<int> takeDuePopup() {
    for (const Candidate& one : candidates) {
        if (one.takeOccasion()) return one.popup;
    }
    return std::nullopt;
}
