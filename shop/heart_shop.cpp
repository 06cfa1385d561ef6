/*
 * Offers three ways to more hearts: one for a video, a full refill for diamonds, and a pack for
 * money. The constructor builds the panels, and showHearts() sets whatever depends on the current
 * hearts and timer. A check every half second delivers a bought pack and refreshes the display.
 * The video and the refill are open only while hearts are missing; the pack can be bought at any
 * time.
 */
#include "shop/heart_shop.h"

#include "engine/clip.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/translation.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "shop/looks.h"
#include "shop/till.h"

#include <cmath>

namespace {

constexpr auto videoTag = "VideoForHeart";
constexpr int refillPrice = 100;
constexpr int minutesPerHeart = 30;
constexpr int unlimitedMinutes = 30;
constexpr Colour violet{105, 20, 170};

// Beside the boosters of the pack.
struct PackPlace {
    const char* picture;
    Vec2 at;
    float scale;
};
// The order must match the pack's list of boosters, as the picture at each position gets the count
// at the same position. If the list were shorter, at() would throw.
constexpr PackPlace packPlaces[] = {
    {"NWHPBurnProof.png", {56, 257}, 0.95f},
    {"NWHPInstaServe.png", {163, 257}, 0.95f},
    {"NWHPInstaCook.png", {56, 176}, 0.85f},
    {"NWHPDoubleCoin.png", {163, 176}, 0.85f},
};

bool isFull() { return getHearts() >= mostHearts; }

// The text goes to the picture's parent, so the picture's own scale does not change it. The edge
// is read once, so position and scale the picture before the call.
void writeBeside(Node* picture, const std::string& text, Vec2 further, float size) {
    const Vec2 edge{picture->box().maxX(), picture->position().y};
    writeText(picture->parent(), text, edge + further,
              {.size = size, .box = {110, 38}, .colour = violet, .bold = true});
}

}  // namespace

HeartShop::HeartShop() {
    frame("Sc9Pop_BG.png", {841, 554}, {568, 311});
    Text* const heading = title("GET MORE LIFE", {fonts::title, 45, {240, 47}, {}, {178, 43, 3}, 1});
    heading->parent()->setPosition(568, 566);
    addHeart();
    addButtons();
    addPack();
    closeButton({960, 556}, "NWHG_Close.png");
    // Fills in the status, still an empty text, and the buttons' state without waiting for the
    // first check.
    showHearts();
    every(0.5f, [this] {
        deliverPack();
        showHearts();
    });
}

void HeartShop::addHeart() {
    Node* const panel = picture("NWHPHeartPopupBG.png", {440, 390});
    const float centre = panel->size().width / 2;
    Node* const heart = createTPSprite(panel, "NWHPHeartBack.png", {centre, 125});
    createTPSprite(heart, "NWHPHeartFillUp.png", middleOf(heart), 2);
    Clip* const inside = heart->add(std::make_unique<Clip>(MSSprite::create("NWHPHeartFill.png")));
    inside->setAlphaThreshold(0.95f);
    inside->setPosition(middleOf(heart));
    // The clip cuts the filling to the shape of the heart, so showHearts() merely has to move it
    // up or down.
    fill_ = createTPSprite(inside, "HP_HeartFillAnim0.png", {}, -1);
    fill_->run(forever(play(pictures().animation("HP_HeartFillAnim%d.png", 0, 23, 0.05f))));

    status_ = writeText(panel, "", {centre, 240}, {.size = 26, .box = {180, 30}, .colour = violet});
    const std::string rate = formatted("%s %d %s", MultiLanguage("Energy Will Be Restored Every").c_str(),
                                       minutesPerHeart, MultiLanguage("Minutes.").c_str());
    writeText(panel, rate, {centre, 20}, {.size = 30, .box = {2 * centre - 30, 30}, .colour = violet});
    timerPlate_ = createTPSprite(panel, "NWHG_TiemrBG.png", {378, 240});
    createTPSprite(timerPlate_, "NWHG_TiemrIcon.png", {4, timerPlate_->size().height / 2});
    writeCountdown(timerPlate_, middleOf(timerPlate_) + Vec2{10, 0}, {fonts::text, 35, {72, 32}, {}, {0, 0, 0}, 2},
                   InitEnergyTimer, minutesAndSeconds);
}

void HeartShop::addButtons() {
    videoButton_ = panel("Sc9Pop_BlueBTN.png", {442, 207}, {212, 83});
    writeText(videoButton_, "+1 Energy", {80, 44}, buttonLetters(50, {130, 44}, {0, 85, 140}));
    addVideoButtonEffect(createTPSprite(videoButton_, "NW2HPWatchAd.png", {212 - 40, 44}));
    onTap(videoButton_, [this] { watchVideo(videoTag, [this] { takeVideoHeart(); }); }, {0, 0.5f});

    refillButton_ = panel("Sc9Pop_GreenBTN.png", {434, 120}, {368, 83});
    writeText(refillButton_, "Full Energy", {120, 44}, buttonLetters(40, {195, 46}));
    createTPSprite(refillButton_, "HPDiamond.png", {248, 44});
    writeText(refillButton_, std::to_string(refillPrice), {310, 44}, buttonLetters(40, {75, 46}));
    onTap(refillButton_, [this] { refill(); }, {0, 0.3f});
}

void HeartShop::addPack() {
    const Product& pack = productOf(product::heartPack);
    Node* const panel = picture("NWHPInappPopupBG.png", {806, 299});
    const float centre = panel->size().width / 2;
    packHearts_ = createTPSprite(panel, "NWHPInfinityHeart.png", {110, 363});
    writeBeside(packHearts_, formatted("%d Min", unlimitedMinutes), {50, 0}, 32);
    packDiamonds_ = createTPSprite(panel, "NWHPDiamond.png", {centre - 20, 120});
    writeBeside(packDiamonds_, std::to_string(pack.diamonds), {30, 0}, 32);
    for (std::size_t i = 0; const PackPlace& place : packPlaces) {
        Node* const booster = createTPSprite(panel, place.picture, place.at);
        booster->setScale(place.scale);
        writeBeside(booster, std::to_string(pack.boosters.at(i++).count), {14, -10}, 35);
    }

    Node* const buy =
        createButton(panel, "Sc9Pop_GreenBTN.png", {centre, 43}, priceOf(pack), {.size = {214, 76}, .letters = 40});
    captionOf(buy)->setBox({140, 50});
    captionOf(buy)->setOutline({14, 80, 13}, 3);
    // Only asks for the purchase; deliverPack() notices its arrival.
    onTap(buy, [] { demoClass::getInApp(product::heartPack); }, {0, 1});
    Node* const sale = createTPSprite(buy, "NWHPOffer.png", {214, 38});
    writeText(sale, "50% OFF", middleOf(sale), {fonts::button, 52, {52, 52}, {255, 248, 51}})->setRotation(-25);
}

// The filling rises as the wait for the next heart runs down. With 900 of 1800 seconds left,
// toCome is 0.5 and the height is halfway between 8 and -154, at -73; with none left it is 8.
void HeartShop::showHearts() {
    constexpr float empty = -154, full = 8;  // how high the filling stands
    const float toCome = std::floor(InitEnergyTimer()) / (60 * minutesPerHeart);
    fill_->setPosition(0, std::lerp(full, empty, toCome));
    status_->setText(MultiLanguage(isFull() ? "Your Energy Is Full" : "Time To Next Energy"));
    timerPlate_->setVisible(!isFull());
    enable(videoButton_, !isFull());
    enable(refillButton_, !isFull());
    // With full hearts the video's handler is withdrawn; once a heart is missing, the next check
    // registers it again.
    if (isFull()) return forgetVideo(videoTag);
    awaitVideo(videoTag, [this] { takeVideoHeart(); });
}

void HeartShop::takeVideoHeart() {
    INCHearts(1);
    HeartAddEffect(videoButton_, this);
    // Shows the new heart at once and closes the offers if it was the last one missing.
    showHearts();
}

void HeartShop::refill() {
    // Called for its effect, as the result is dropped, so that the check for full hearts comes
    // after the timer has been consulted.
    InitEnergyTimer();
    // Hearts may have filled up since the last refresh; then nothing is charged and the buttons
    // are merely updated.
    if (isFull()) return showHearts();
    const OneFlush together;
    // Without payment the method ends here and no heart is added. The price is the same however
    // many are missing.
    if (!payDiamonds(refillPrice, refillButton_, {.fliesSlowly = true})) return;
    INCHearts(mostHearts - getHearts());
    ignoreTaps(2);
    after(0.5f, [this] { HeartAddEffect(refillButton_, this); });
}

// Does nothing until the pack has arrived. Then diamonds and hearts fly from their pictures, and
// the window stays for a second before closing. The store's diamond page tries the same delivery,
// so the pack can also arrive there.
void HeartShop::deliverPack() {
    if (!deliver(productOf(product::heartPack))) return;
    DiamondAddEffect(packDiamonds_, this);
    HeartAddEffect(packHearts_, this);
    root()->run(seq(wait(1), call([this] { close(); })));
}

// Purchases are saved before the base class begins its own leaving.
float HeartShop::leave() {
    savePurchases();
    return Window::leave();
}
