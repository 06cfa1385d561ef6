/*
 * Builds the offer window around the bundle that todaysOffer returns: frame and swinging baubles,
 * goods, countdown and price button. A tap on the price only asks the host for the purchase. The
 * update method then polls deliverOffers and, once something was handed over, lets diamonds and
 * hearts fly from the pictures that addGoods stored. Leaving saves the purchases.
 */
#include "shop/offer_popup.h"

#include "engine/random.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/confetti.h"
#include "shop/looks.h"
#include "shop/offer.h"
#include "shop/till.h"

namespace {

constexpr Colour black{0, 0, 0};
constexpr Colour lemon{255, 255, 53};
const TextLook amountLook{.size = 35, .colour = black, .bold = true};

struct Bauble {
    Vec2 at;
    float scale;
};
constexpr Bauble baubles[] = {{{205, 705}, 0.7f}, {{145, 708}, 1}, {{71, 695}, 0.5f},   {{-7, 715}, 0.9f},
                              {{897, 695}, 0.5f}, {{962, 747}, 1}, {{1030, 695}, 0.5f}, {{1095, 705}, 0.7f}};

}  // namespace

OfferPopup::OfferPopup() {
    const Product& offer = todaysOffer();
    addDecorations();
    text("CHRISTMAS OFFER", {577, 580}, {fonts::button, 80, {600, 80}, {255, 254, 157}, {1, 44, 17}, 3});
    picture("Offer_Character.png", {373, 344});
    addGoods(offer);
    text("Limited time offer just for you!", {735, 235}, {.size = 56, .box = {238, 56}, .colour = black});
    addCountdown();
    addPrice(offer);
    closeButton({1060 + WidthAdjust, 590}, "MGS_Close.png");
    countersInCorner(100);
    updateEveryFrame();
}

void OfferPopup::addDecorations() {
    picture("Offer_PopupIceBack.png", {568, 86});
    picture("Offer_PopupIceUp.png", {568, 64}, 1);
    picture("Offer_PopupGlow.png", {595, 321});
    picture("Offer_Popup.png", {595, 321});
    // The durations are drawn once, while the sequence is built, so each bauble repeats a rhythm
    // of its own and they swing out of step.
    const auto swing = [](float degrees) { return rotateTo(degrees, randomBetween(0.7f, 1.5f)); };
    for (const Bauble& one : baubles) {
        Node* const bauble = picture("Offer_PopupDecor.png", one.at + Vec2{0, HeightAdjust / 2});
        // The anchor is the middle of the top edge, so the bauble turns about the point it hangs
        // from.
        bauble->setAnchor({0.5f, 1});
        bauble->setScale(one.scale);
        bauble->run(forever(seq(swing(-1), swing(0), swing(1), swing(0))));
    }
}

void OfferPopup::addGoods(const Product& offer) {
    // Only the number on the label. The till starts the real timer without reading it, so the two
    // have to be kept in agreement.
    constexpr int unlimitedMinutes = 30;
    diamonds_ = picture("Offer_Diamond.png", {582, 394});
    diamonds_->setScale(0.9f);
    writeText(diamonds_, std::to_string(offer.diamonds), {90, 27},
              {fonts::button, 43, {80, 43}, lemon, {127, 33, 3}, 3});
    hearts_ = picture("Offer_Infinity.png", {545, 295});
    writeText(hearts_, formatted("%d min", unlimitedMinutes), {hearts_->size().width + 5, hearts_->size().height / 2},
              {.size = 35, .box = {86, 38}, .colour = black, .bold = true})
        ->setAnchor({0, 0.5f});

    constexpr float rows[] = {428, 368, 307};
    // The number of boosters must be a multiple of three, or the row index below runs past the
    // array or columns becomes 0 and is divided by. Three boosters make one column at x 711. Six
    // make two: place 3 goes to row 3 / 2 = 1 and, as 3 % 2 is 1, to x 787.
    const std::size_t columns = offer.boosters.size() / std::size(rows);
    for (std::size_t place = 0; const auto [id, count] : offer.boosters) {
        const float x = columns == 1 ? 711 : place % columns == 0 ? 691 : 787;
        Node* const booster = picture(getBoosterImage(id), {x, rows[place++ / columns]});
        const float scale = id == booster::instaServe || id == booster::instaCook ? 0.78f : 0.68f;
        booster->setScale(scale);
        Text* const label = writeText(booster, std::to_string(count),
                                      {booster->size().width - 7, booster->size().height / 2 - 2}, amountLook);
        label->setAnchor({0, 0.5f});
        // The label is a child of the shrunken booster and would shrink with it; the inverse scale
        // brings the number back to full size.
        label->setScale(1 / scale);
    }
}

void OfferPopup::addCountdown() {
    Node* const plate = picture("Offer_Timerback.png", {740, 174});
    plate->setScale(0.9f);
    createTPSprite(plate, "Offer_Timer.png", {0, plate->size().height / 2});
    writeCountdown(plate, middleOf(plate) + Vec2{12, 0},
                   {.size = 36, .box = {plate->size().width - 45, 40}, .colour = black, .bold = true},
                   secondsToMidnight, hoursMinutesAndSeconds);
}

void OfferPopup::addPrice(const Product& offer) {
    constexpr Size size{235, 90};
    // The tap handler keeps a reference to the product, which is valid for as long as the button
    // lives because productOf returns an entry of a static table.
    Node* const buy =
        button("Sc9Pop_GreenBTN.png", {569, 65}, priceOf(offer), [&offer] { demoClass::getInApp(offer.index); },
               {.size = size, .letters = 55, .font = "MyriadPro-Bold.otf", .pace = {0, 0.5f}});
    buy->setZ(5);
    captionOf(buy)->setBox({170, 60});
    Node* const sale = createTPSprite(buy, "Offer_OfferLable.png", {size.width + 10, size.height / 2});
    writeText(sale, "70% OFF", middleOf(sale), {fonts::button, 30, {62, 62}, lemon});
}

void OfferPopup::enter() {
    Window::enter();
    // Whatever the dimmer was running is stopped first, so that two motions don't work on it at
    // once. The confetti waits for the end of the new fade, 0.4 seconds after this.
    dimmer()->stopMotions();
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f), call([this] { LevelCompleteParticle(this, 100); })));
}

float OfferPopup::leave() {
    savePurchases();
    return Window::leave();
}

void OfferPopup::update(float) {
    // While the window is busy deliverOffers isn't called at all, so a purchase keeps its flag and
    // is handed over in a later frame.
    if (busy() || !deliverOffers()) return;
    ignoreTaps(2);
    DiamondAddEffect(diamonds_, this);
    HeartAddEffect(hearts_, this);
}
