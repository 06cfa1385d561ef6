/*
 * Shows and hides parts of a skeleton by setting the alpha of its slots to 1 or 0, and looks up
 * how long an animation lasts. The slots stay in place, so hiding can be undone at any time. A
 * partial alpha is not remembered: showing gives full alpha.
 */
#include "foundation/effects/skeleton_slots.h"

#include "engine/skeleton.h"

namespace {

void setAlpha(Skeleton* skeleton, const std::string& name, float alpha) {
    // A name without a slot is passed over, so one outfit list can serve several figures.
    if (Skeleton::Slot* slot = skeleton->slot(name)) slot->alpha = alpha;
}

void setAlphaOfMatching(Skeleton* skeleton, const std::string& text, float alpha) {
    for (Skeleton::Slot& slot : skeleton->slots()) {
        // Matches anywhere in the name and minds case: "hat" also reaches "red_hat_2".
        if (slot.name.find(text) != std::string::npos) slot.alpha = alpha;
    }
}

}  // namespace

void HideSlot(Skeleton* skeleton, const std::string& name) { setAlpha(skeleton, name, 0); }
void ShowSlot(Skeleton* skeleton, const std::string& name) { setAlpha(skeleton, name, 1); }
void HideSlotSubStr(Skeleton* skeleton, const std::string& text) { setAlphaOfMatching(skeleton, text, 0); }
void ShowSlotSubStr(Skeleton* skeleton, const std::string& text) { setAlphaOfMatching(skeleton, text, 1); }

float GetAnimationDuration(const Skeleton* skeleton, const std::string& name) {
    for (const Skeleton::AnimationInfo& animation : skeleton->animations()) {
        if (animation.name == name) return animation.seconds;
    }
    return 0;
}
