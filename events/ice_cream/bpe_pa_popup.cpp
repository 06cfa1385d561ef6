/*
 * Shows how far the player has come in the ice-cream event and lets the next gift box be opened.
 * Score and opened boxes are always read from flowers.h, while the window itself keeps only nodes.
 * The bar and the parts of the ice cream are built once; the boxes are built anew after each
 * opening. A tap on the ready box runs openBox, which lets the new parts grow, grants the gifts
 * and shows them half a second later.
 */
#include "events/ice_cream/bpe_pa_popup.h"

#include "engine/system.h"
#include "events/ice_cream/flowers.h"
#include "events/ice_cream/parlour.h"
#include "events/widgets/count_bar.h"
#include "events/widgets/gift_popup.h"
#include "events/widgets/how_to.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"

#include <array>
#include <cmath>

namespace {

constexpr Vec2 iceCreamAt{404, 110};
// Lower than any count of opened boxes, so addIceCream never hides this part.
constexpr int fromTheStart = -1;

struct IceCreamPart {
    Vec2 anchor;
    int box;  // that adds it
};
// The index is the number in the picture's name, and parts_ has the same order. Box 0 adds parts 1
// and 7, box 4 adds parts 5 and 6, and each box between them adds one.
constexpr IceCreamPart iceCream[] = {
    {{0.5f, 0.25f}, fromTheStart}, {{0.5f, 0.5f}, 0},   {{0.6f, 0.6f}, 1}, {{0.4f, 0.6f}, 2},
    {{0.52f, 0.52f}, 3},           {{0.68f, 0.52f}, 4}, {{0.6f, 0.8f}, 4}, {{0.5f, 0.5f}, 0},
};

struct Milestone {
    float percent;  // of the bar
    float boxY;
    float labelY;
};
constexpr std::array<Milestone, iceCreamBoxes> milestones{
    {{10, 69, 109}, {30, 163, 203}, {52, 257, 297}, {75, 350, 400}, {100, 442, 504}}};

const HowToPage howTo{
    .steps = {{"BPE_HintPic0.png", {200, 210}, "Serve Customers"},
              {"BPE_HintPic1.png", {588, 480}, "Complete Ice Cream"},
              {"BPE_HintPic2.png", {950, 219}, "Win Amazing Rewards"}},
    .arrows = {{"BPE_HintArraw0.png", {280, 430}}, {"BPE_HintArraw1.png", {900, 390}}},
    .letters = {255, 255, 0},
    .outline = {160, 71, 14},
};

}  // namespace

// Finds the stretch between two targets that the score lies in and interpolates within it, since
// neither flowers nor percents are evenly spaced. With 125 flowers, halfway from 50 to 200, the
// bar stands halfway from 30 to 52, at 41. From the last target on it stays at 100.
float iceCreamBarPercent(int flowers) {
    int passed = 0;
    float below = 0;
    for (std::size_t i = 0; i < milestones.size(); ++i) {
        const int target = BPEventFlowerTarget[i];
        if (flowers < target) {
            return std::lerp(below, milestones[i].percent,
                             static_cast<float>(flowers - passed) / static_cast<float>(target - passed));
        }
        passed = target;
        below = milestones[i].percent;
    }
    return below;
}

BPE_PAPopup::BPE_PAPopup() {
    createBackdrop(root(), "Complete_PopupBg.png");
    addParlourWall(root());
    addParlourCounter(root(), {306, 174}, false);
    MSSprite* const info = picture("BPE_PAInfoBTN.png", {36, 607}, 5);
    info->setIdentity(hint::iceCreamInfo);
    onTap(
        info, [this] { HowTo::showHint(*this, howTo); }, atOnce);
    closeButton({1090, 601});
    addIceCream();
    addProgress();
}

void BPE_PAPopup::addIceCream() {
    for (const auto& [anchor, box] : iceCream) {
        Node* const part = picture(formatted("BPE_PAGiftBox_Cake%zu.png", parts_.size()), iceCreamAt, 2);
        part->setAnchor(anchor);
        // A part still to come is there already, but at scale 0. The motion in flowerGrowAction
        // ends at scale 1 and so brings it out.
        if (box >= BPEventIsGiftCollected()) part->setScale(0);
        parts_.push_back(part);
    }
}

void BPE_PAPopup::addProgress() {
    Node* const back = picture("BPE_PAProgressBack.png", {964, 311});
    CountBar* const bar = createCountBar(back, "BPE_PAProgress.png", {141, 304}, CountBar::Fills::upwards);
    bar->setPercent(iceCreamBarPercent(BPEventGetScore()));
    const TextLook look{
        .font = fonts::button, .size = 30, .box = {75, 35}, .colour = {139, 53, 18}, .across = Across::Left};
    for (std::size_t i = 0; i < milestones.size(); ++i) {
        writeText(back, std::to_string(BPEventFlowerTarget[i]), {211, milestones[i].labelY}, look);
        if (i + 1 == milestones.size()) continue;  // the end of the bar needs no point
        const auto [width, height] = bar->size();
        createTPSprite(bar, "BPE_PAProgressPoint.png", {width / 2, height * milestones[i].percent / 100});
    }
    // The boxes get a node of their own, so that they can be cleared without touching the bar and
    // its labels.
    boxes_ = back->add(std::make_unique<Node>(), 1);
    targetDoneBoxEffect();
}

void BPE_PAPopup::targetDoneBoxEffect() {
    boxes_->removeChildren();
    const int opened = BPEventIsGiftCollected();
    for (int number = 0; const Milestone& milestone : milestones) {
        // The last box has a picture of its own kind; the others share one.
        const int kind = number == iceCreamBoxes - 1 ? 1 : 2;
        Node* const box = createTPSprite(boxes_, formatted("BPE_PAGiftBox%d_%d.png", kind, number < opened ? 1 : 0),
                                         {75, milestone.boxY});
        // Standing on its lower edge, a box keeps its foot in place while it wobbles.
        box->setAnchor({0.5f, 0});
        // The number has to go up for every box, so it does so inside the test, after the
        // comparison. With two boxes opened only number 2 can pass, which is the third box.
        if (number++ != opened || !isNextIceCreamBoxReady()) continue;
        box->run(forever(seq(scaleTo(1.2f, 0.8f, 0.1f), scaleTo(0.8f, 1.2f, 0.1f), scaleTo(1, 0.1f), wait(1))));
        onTap(box, [this, box] { openBox(box); }, {0, 2.5f});
    }
}

void BPE_PAPopup::openBox(Node* box) {
    box->stopMotions();
    box->setScale(1);
    TapEffect(box);
    // Must come before the box is opened: until then the count of opened boxes is the number of
    // this one, afterwards that of the next.
    flowerGrowAction(BPEventIsGiftCollected());
    // The capture is evaluated right here, so the box is counted and its gifts granted at once.
    // Only the new look of the boxes and the popup wait.
    after(0.5f, [this, gifts = openNextIceCreamBox()] {
        targetDoneBoxEffect();
        add(std::make_unique<SignatureDish_GiftPopup>(gifts), 1000);
    });
}

void BPE_PAPopup::flowerGrowAction(int box) {
    constexpr float beat = 0.15f;
    const Motion grow = both(seq(moveTo(iceCreamAt + Vec2{0, 20}, beat), moveTo(iceCreamAt, beat)),
                             seq(scaleTo(0.8f, 1.2f, beat), scaleTo(1.2f, 0.8f, beat), scaleTo(1, beat)));
    for (std::size_t i = 0; i < parts_.size(); ++i) {
        if (iceCream[i].box == box) parts_[i]->run(grow);
    }
}
