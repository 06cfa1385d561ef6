/*
 * Draws the storage level as a marker and two bars on a scale of five steps with six labels. The
 * constructor builds the nodes and then calls showLevel without delay; later calls move the same
 * nodes to the level stored by then, so the level has to be changed first.
 */
#include "events/lollipops/storage_ladder.h"

#include "events/lollipops/lollipop_storage.h"
#include "events/widgets/count_bar.h"
#include "foundation/windows/places.h"

namespace {

constexpr int levelsShown = 5;
constexpr Colour purple{131, 53, 159};

float xOf(int rung) { return 32 + 89 * static_cast<float>(rung); }
float percentOf(int rung) { return 100.0f * static_cast<float>(rung) / levelsShown; }

}  // namespace

StorageLadder::StorageLadder() : MSSprite(getSpriteFrame("PT_LollipopProgressBackPenal.png")) {
    writeText(this, "Upgrade Storage Limit", {size().width / 2, size().height - 25},
              {.size = 40, .box = {432, 40}, .colour = purple, .bold = true});
    Node* const back = createTPSprite(this, "PT_LollipopStorageProgressBack.png", middleOf(this));
    // Created before now_, so it lies underneath and shows only where it is one step longer.
    next_ = createCountBar(back, "PT_LollipopStorageProgress.png", middleOf(back));
    now_ = createCountBar(back, "PT_LollipopProgress.png", middleOf(back));
    createTPSprite(this, "PT_LollipopProgressPart.png", middleOf(this, {0, -6}));
    marker_ = createTPSprite(this, "PT_LollipopProgressLollipop.png", {}, 1);
    for (int rung = 0; Text * &label : rungs_) {
        label = writeText(this, "", {xOf(rung++), 56}, {.size = 40, .box = {44, 40}, .colour = purple});
    }
    showLevel(0);
}

void StorageLadder::showLevel(float seconds) {
    const int level = getHowManyTimeUpgradeCandyStorage();
    // Level 7 gives rung 2: the bars go to 40 and 60 percent, the marker to x 210, and the labels
    // start at level 5 and read 25 to 50. At level 10 the scale starts afresh with rung 0.
    const int rung = level % levelsShown;
    next_->run(progressTo(percentOf(rung + 1), seconds));
    now_->run(progressTo(percentOf(rung), seconds));
    marker_->setPosition(xOf(rung), size().height / 2 + 10);
    for (int shown = level - rung; Text* const label : rungs_)
        label->setText(std::to_string(lollipopsPerLevel * shown++));
}
