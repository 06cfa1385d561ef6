/*
 * Builds a customer's skeleton, dresses it for the running truck and keeps its animations going.
 * The constructor picks the skin and sets the dress once. ActivateChar() then starts the update in
 * every frame, through which IdleAnimation() queues the next animation from two pieces of state,
 * walking_ and mood_. Other calls mostly change that state, and the figure follows when its next
 * animation is queued.
 */
#include "levelplay/pt_character.h"

#include "engine/random.h"
#include "engine/skeleton.h"
#include "foundation/effects/skeleton_slots.h"
#include "foundation/globals.h"

#include <string>
#include <vector>

namespace {
// The index is the figure's number, which the outfit table and dress() also use. It must be 0 to
// 5, as the constructor doesn't check it.
constexpr const char* skins[] = {"shally", "Twisha", "Grandmother", "Lilly", "Grandfather", "john"};

constexpr int underWater = 15;
constexpr int galaxy = 19;

// Parts of the figure that a truck's party shows or hides. Without a figure the row counts for all.
struct Outfit {
    int truck;
    int figure;
    const char* shows;  // every part whose name contains this
    std::vector<const char*> hides;
};

// For one truck the general row must precede those of single figures, since dress() applies them
// in order. On truck 4 figure 1 first gets every "CHR_" part and then loses "dress" and
// "necklace".
const std::vector<Outfit>& outfits() {
    constexpr int all = -1;
    static const std::vector<Outfit> table = {
        {4, all, "CHR_", {}},
        {4, 1, "", {"dress", "necklace"}},
        {11, all, "Holi_", {}},
        {11, 0, "", {"CHR_HairBand", "hand_l_1", "normal", "CHR_body", "body"}},
        {11,
         4,
         "",
         {"New folder (3)/B_H", "HeadHadnd/HeadHand2", "BeltHand4", "Up_Hand2", "CHR_Cap", "Normal", "Up_Hand", "Body2",
          "Body", "Up_Leg", "Back_Leg", "Back_Hand2", "Back_Hand"}},
        {11, 5, "", {"spec", "normal", "left_sleeve", "CHR_Muffler", "CHR_body", "body", "right_sleeve"}},
        {12, 0, "STP_", {}},
        {12,
         4,
         "STP_",
         {"New folder (3)/B_H", "HeadHadnd/HeadHand2", "BeltHand3", "BeltHand4", "BeltHand1", "Angry Hand2",
          "Angry Hand1", "BeltHand2", "Up_Hand", "Body2", "Up_Hand2", "Body", "Up_Leg", "Back_Leg", "Back_Hand2",
          "Back_Hand"}},
        {12, 5, "STP_", {}},
        {13, 0, "HW_", {}},
        {13, 5, "HW_", {}},
        {underWater, all, "UO_", {}},
        {underWater, 1, "", {"dress", "necklace"}},
        {galaxy, all, "GLX_", {}},
        {galaxy, 1, "", {"dress", "necklace", "normal", "Hair"}},
    };
    return table;
}
}  // namespace

std::unique_ptr<PTCharacter> PTCharacter::createWithScene(int figure) {
    return std::unique_ptr<PTCharacter>(new PTCharacter(figure));
}

PTCharacter::PTCharacter(int figure) : figure_(figure) {
    const std::string skin = skins[figure];
    skeleton_ = add(std::make_unique<Skeleton>(skin + ".skel", skin + ".atlas"), 1);
    skeleton_->setAnimation("Idle", false);
    dress();
    if (RunningTruck == underWater) floatAbout();
}

// Starts by hiding the party parts, so that the table has to name only what the running truck
// shows.
void PTCharacter::dress() {
    for (const char* const party : {"CHR_", "Holi_", "UO_", "GLX_"}) HideSlotSubStr(skeleton_, party);
    if (figure_ == 0 || figure_ == 5) HideSlotSubStr(skeleton_, "HW_");
    if (figure_ == 0 || figure_ == 4 || figure_ == 5) HideSlotSubStr(skeleton_, "STP_");
    if (figure_ == 4) {
        HideSlot(skeleton_, "Holi_Normal");
        // Must come before the table: on truck 11 the row of figure 4 hides "Normal" again.
        ShowSlot(skeleton_, "Normal");
    }
    for (const Outfit& outfit : outfits()) {
        if (outfit.truck != RunningTruck || (outfit.figure >= 0 && outfit.figure != figure_)) continue;
        if (*outfit.shows) ShowSlotSubStr(skeleton_, outfit.shows);
        for (const char* const part : outfit.hides) HideSlot(skeleton_, part);
    }
}

// Everybody drifts in the water, each in a rhythm of their own.
void PTCharacter::floatAbout() {
    const auto drift = [](Vec2 way, float least) {
        // The times are drawn once, when the motion is built, so a figure repeats its own rhythm.
        // Each way out is followed by the same way back, so nobody drifts off for good.
        const float there = least + least * randomPart();
        const float back = least + least * randomPart();
        return repeat(randomInt(1, 2), seq(moveBy(way, there), moveBy(way * -1, back)));
    };
    skeleton_->run(forever(seq(drift({10, 0}, 0.5f), drift({0, 15}, 0.5f), drift({10, 10}, 1))));
}

void PTCharacter::ActivateChar(int place) {
    place_ = place;
    mood_ = Calm;
    active_ = true;
    updateEveryFrame();
}

void PTCharacter::WalkAnimation() {
    walking_ = true;
    // The face is set when a walk begins; a change of mood on the way doesn't alter it.
    skeleton_->setFrowning(mood_ > Calm);
    skeleton_->setAnimation("Walk", true);
}

void PTCharacter::RandomAnimation() {
    walking_ = false;
    skeleton_->setAnimation(calmAnimation(), false);
}

// On the galaxy truck figure 1 has its usual "normal" and "Hair" parts hidden and uses an idle
// animation of its own.
const char* PTCharacter::calmAnimation() const { return RunningTruck == galaxy && figure_ == 1 ? "GLX_Idle" : "Idle"; }

void PTCharacter::IdleAnimation() {
    // Called in every frame, so without this test the queue would grow without end. It also means
    // that a new mood shows only after the animation already queued.
    if (skeleton_->hasNext()) return;
    if (walking_) {
        skeleton_->addAnimation("Walk", false);
    } else if (mood_ > Calm) {
        skeleton_->addAnimation("SadAngry", false);
    } else {
        skeleton_->addAnimation(calmAnimation(), false);
    }
}
