/*
 * Builds a present from three pieces, four particle showers and a list of items. The constructor
 * lays out pieces and showers, addItem() queues hidden items, and GiftOpenAction() plays the
 * wobble and a second later has unpack() start the showers and raise the items. unpack() goes
 * through items_ just once per opening, so items have to be added before that.
 */
#include "foundation/effects/gift_box.h"

#include "engine/particles.h"
#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"

namespace {

// Items lie between the back piece and the front and lid, so that they seem to come out of the
// box.
enum Depth { back = 1, items = 2, sparks = 4, front = 5 };

}  // namespace

GiftBox::GiftBox(const GiftBoxLook& look) : look_(look) {
    for (std::size_t i = 0; i < pieces_.size(); ++i) {
        pieces_[i] = createTPSprite(this, look.pieces[i], look.foot, i == 0 ? back : front);
        // Anchored at the foot, so that the wobble squashes the box against the ground and not
        // around its middle.
        pieces_[i]->setAnchor({0.5f, 0});
    }
    for (std::size_t i = 0; i < sparks_.size(); ++i) {
        sparks_[i] = add(std::make_unique<Particles>(formatted("GiftOpenPart%zu.plist", i + 1)), sparks);
        sparks_[i]->setPosition(look.sparks);
        sparks_[i]->stop();
    }
    sparks_.front()->setScale(0.1f);
}

MSSprite* GiftBox::addItem(const std::string& picture, Vec2 place, float scale) {
    MSSprite* const item = createTPSprite(this, picture, look_.itemsFrom, items);
    item->setScale(0);
    item->setVisible(false);
    items_.push_back({item, place, scale});
    return item;
}

void GiftBox::GiftOpenAction(std::function<void()> opened) {
    constexpr float shut = 1;
    // Lasts 3 * 0.4 + 0.2 = 1.4 seconds, so the box is still wobbling when the lid leaves after
    // one.
    const Motion wobble = seq(repeat(3, seq(scaleTo(1.2f, 0.9f, 0.2f), scaleTo(0.9f, 1.2f, 0.2f))), scaleTo(1, 0.2f));
    for (MSSprite* const piece : pieces_) piece->run(wobble);
    pieces_.back()->run(seq(wait(shut), both(jumpBy({300, 300}, 100, 0.5f), rotateBy(50, 0.3f)), hide()));
    after(shut, [this] { unpack(); });
    after(shut, std::move(opened));
}

void GiftBox::unpack() {
    const auto riseTo = [this](Vec2 place, float scale) {
        return both(scaleTo(scale, look_.itemsRise), moveTo(place, look_.itemsRise));
    };
    for (Particles* const shower : sparks_) shower->start();
    sparks_.front()->run(riseTo(above, 1));
    for (const auto& [picture, place, scale] : items_) picture->run(seq(show(), riseTo(place, scale)));
}
