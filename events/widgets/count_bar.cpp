/*
 * Feeds one pair of numbers to both the bar and its text. The text is optional: until writeCount
 * has made it, showCount moves only the bar.
 */
#include "events/widgets/count_bar.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"

std::string countText(int have, int needed) { return formatted("%d/%d", have, needed); }

CountBar::CountBar(const std::string& picture, Fills fills) : Progress(Kind::Bar, getSpriteFrame(picture)) {
    setFilling(*this, fills);
}

Text* CountBar::writeCount(Node* parent, Vec2 at, const TextLook& look) {
    count_ = writeText(parent, "", at, look);
    return count_.get();
}

void CountBar::showCount(int have, int needed) {
    // 12 of 200 gives 6 percent. A target of zero or less gives 0 instead of a division by zero,
    // and a count above its target is passed on as more than 100.
    setPercent(needed > 0 ? 100 * static_cast<float>(have) / static_cast<float>(needed) : 0);
    if (count_) count_->setText(countText(have, needed));
}

CountBar* createCountBar(Node* parent, const std::string& picture, Vec2 at, CountBar::Fills fills, int z) {
    CountBar* const bar = parent->add(std::make_unique<CountBar>(picture, fills), z);
    bar->setPosition(at);
    return bar;
}
