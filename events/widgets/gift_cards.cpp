/*
 * Makes gift pictures and keeps them with their destinations until they are needed. Cards are
 * added hidden at the common source, spread shows them and sends them to their places, and
 * handOver passes the same pictures to DBAddGifts as the gifts leave.
 */
#include "events/widgets/gift_cards.h"

#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

MSSprite* createGiftPicture(Node* parent, Gift shown, Vec2 at, int z, float plateScale) {
    MSSprite* const picture = createTPSprite(parent, DBGetGiftImage(shown.code), at, z);
    MSSprite* const plate = createTPSprite(picture, "DeliveryBE_GiftCounter.png", {picture->size().width / 2, 5}, 1);
    plate->setScale(plateScale);
    writeText(plate, std::to_string(shown.amount), middleOf(plate),
              {.size = 20, .box = {38, 20}, .colour = {95, 88, 27}});
    return picture;
}

// A round lasts the pause plus 0.4 seconds, for two beats of 0.1 up and 0.1 down. The pause comes
// first, so a button at scale 0 stays unseen until the first beat, which leaves it at scale 1.
Motion collectPulse(float pause) {
    return forever(seq(wait(pause), repeat(2, seq(scaleTo(1.1f, 0.1f), scaleTo(1, 0.1f)))));
}

MSSprite* GiftCards::addCard(Gift shown, Vec2 place, float plateScale) {
    MSSprite* const picture = createGiftPicture(this, shown, source_, 0, plateScale);
    picture->setVisible(false);
    cards_.push_back({shown, picture, place});
    return picture;
}

void GiftCards::spread(const Flight& flight) {
    constexpr float growing = 0.4f;
    for (const Card& card : cards_) {
        card.picture->setVisible(true);
        // Only the built-in motion starts from nothing. A flight finds the picture at its present
        // scale and has to do any scaling itself.
        if (!flight) card.picture->setScale(0);
        card.picture->run(flight ? flight(source_, card.place)
                                 : both(scaleTo(1, growing), moveTo(card.place, growing)));
    }
}

void GiftCards::handOver(Node* popup) const {
    for (const Card& card : cards_) DBAddGifts(card.gift.code, card.picture, popup);
}
