/*
 * Shows the four pots and takes a full one through its opening. A tap on Collect empties the pot
 * and grants its gifts at once, and what follows is only show: the figure moves to the middle, the
 * reward window opens over it, and when that closes a fresh pot drops onto the shelf. The counts
 * come from the settings, while the figures and plates are kept by pot, so each step finds its
 * parts through potOf.
 */
#include "events/delivery_box/delivery_box_main_popup.h"

#include "engine/engine.h"
#include "events/delivery_box/delivery_box_reward.h"
#include "events/widgets/count_bar.h"
#include "events/widgets/event_title.h"
#include "events/widgets/idling_chef.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"

namespace {

// Where a pot stands, and where its plate and its Collect button share one place.
struct Shelf {
    Vec2 pot;
    float scale;
    Vec2 plate;
};
// By pot number less 1. The two in the upper row are drawn larger than those in the lower.
constexpr Shelf shelves[deliveryPots] = {
    {{301, 344}, 0.76f, {302, 320}},
    {{520, 344}, 0.76f, {542, 320}},
    {{305, 113}, 0.64f, {300, 98}},
    {{520, 110}, 0.64f, {548, 98}},
};

}  // namespace

DeliveryBox_MainPopup::DeliveryBox_MainPopup() {
    Node* const board = frame("Sc9Pop_BG.png", {825, 560}, {571, 292});
    createTPSprite(board, "DeliveryBE_PopupBack.png", middleOf(board));
    addEventTitle(board, "Chef's Delivery");
    chef_ = root()->add(std::make_unique<IdlingChef>(Vec2{815, 119}, 0.9f, true));
    picture("DeliveryBE_CharacterTable.png", {789, 97});
    closeButton({953, 561});
    Node* const bubble = picture("DeliveryBE_Desc.png", {835, 406});
    bubble->setAnchor({0.8f, 0});
    writeText(bubble, "Collect chef's tickets and open delivery pots,Repeat", middleOf(bubble, {0, 10}),
              {.size = 35, .box = {245, 90}, .colour = {162, 105, 64}});

    // The tutorial treats the player to a first pot.
    if (WalkThroughHint::running() && HintIdentity == hint::deliveryCollect) DeliveryBoxScoreINC(1, DBTargetScore);
    // Comes after the tutorial's tickets, because addPot reads the count once and nothing here
    // would refresh it.
    for (int pot = 1; pot <= deliveryPots; ++pot) addPot(pot);
}

void DeliveryBox_MainPopup::addPot(int pot) {
    const Shelf& shelf = shelves[pot - 1];
    Skeleton* const figure = createPot(root(), pot, shelf.pot, shelf.scale);
    Node* const plate = picture("DeliveryBE_CollectBack.png", shelf.plate, 1);
    createTPSprite(plate, DBGetGiftImage(gift::tickets(pot)), {-5, plate->size().height / 2 + 5})->setScale(0.8f);
    Text* const count =
        writeText(plate, "", middleOf(plate, {10, 0}), {.size = 29, .box = {95, 29}, .colour = {77, 17, 37}});
    SC9Sprite* const full = button("Sc9Pop_GreenBTN.png", shelf.plate, "Collect", [this, pot] { collect(pot); },
                                   {.size = {200, 75}, .letters = 50, .outline = Colour{20, 86, 0}, .pace = {0, 5}});
    full->setZ(1);
    full->setIdentity(hint::deliveryCollect);
    // Must be stored before showTickets, which reaches the count, plate and button through these
    // pointers.
    potOf(pot) = {figure, plate, count, full};
    showTickets(pot);
}

// Plate and button take turns at the same place: at 199 tickets the plate shows 199 of 200, at 200
// the button replaces it.
void DeliveryBox_MainPopup::showTickets(int pot) {
    potOf(pot).count->setText(countText(DeliveryBoxScoreGet(pot), DBTargetScore));
    potOf(pot).plate->setVisible(!isPotFull(pot));
    potOf(pot).collect->setVisible(isPotFull(pot));
}

void DeliveryBox_MainPopup::collect(int pot) {
    Node* const figure = potOf(pot).figure;
    // Lifts the pot over the plates and buttons, which lie at 1, on its way to the middle.
    figure->setZ(5);
    // The capture calls openPot while the motion is being built, so at the tap and not after the
    // 0.2 seconds. The gifts are carried along to burst because the pot is already empty in the
    // settings by then.
    figure->run(seq(moveTo({578, 120}, 0.2f), call([this, pot, gifts = openPot(pot)] { burst(pot, gifts); })));
}

// Takes the figure out of sight and puts it back on its shelf right away, so that the refill later
// only has to show it. The plate stays hidden meanwhile, as nothing calls showTickets for this pot
// yet.
void DeliveryBox_MainPopup::burst(int pot, const std::vector<Gift>& gifts) {
    chef_->clap();
    const Pot& opened = potOf(pot);
    opened.collect->setVisible(false);
    opened.figure->setVisible(false);
    opened.figure->setZ(0);
    opened.figure->setPosition(shelves[pot - 1].pot);
    add(std::make_unique<DeliveryBox_Reward>(pot, gifts), 10000)->onClosed([this, pot] { deliveryBoxOpenEffect(pot); });
}

void DeliveryBox_MainPopup::deliveryBoxOpenEffect(int pot) {
    // Tickets for another pot may have been in it.
    for (int other = 1; other <= deliveryPots; ++other) {
        // This pot is left out because its count is already 0: its plate would appear before the
        // new pot has dropped.
        if (other != pot) showTickets(other);
    }
    const auto refill = [this, pot] {
        playSound("LOCK ITEM OPEN IN UPGRADE POPUP.mp3", false);
        picture("NSS_LSUpEffect1.png", shelves[pot - 1].pot + Vec2{0, 80}, 10)
            ->run(seq(play(pictures().animation("NSS_LSUpEffect%d.png", 1, 22, 0.05f)), ::remove()));
        potOf(pot).figure->setVisible(true);
        potOf(pot).figure->setAnimation("Fall", false);
    };
    // The pot falls after 1 second, and its plate follows half a second later with the count from
    // the settings.
    root()->run(seq(wait(1), call(refill), wait(0.5f), call([this, pot] { showTickets(pot); }), wait(0.5f)));
}
