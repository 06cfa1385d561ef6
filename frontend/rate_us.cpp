/*
 * Decides when to ask for a rating, and builds the window that asks. takeOccasion() counts
 * occasions by the truck reached and hands over to requestRating(), which leaves the very first
 * request to the host and tells the caller to open this window on later ones. The tick box, the
 * rate button and takeOccasion() share one stored setting, which stops the map from asking.
 */
#include "frontend/rate_us.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/windows/ms_sprite.h"
#include "frontend/links.h"
#include "leveldata/progress.h"

namespace {

constexpr auto dontAsk = "isRateUSDntAsk";
constexpr auto forTheHost = "ValidForAutoShare";

void store(const char* key, bool value) {
    settings().setBool(key, value);
    // Written out at once, as some callers leave for another app straight afterwards.
    settings().flush();
}

}  // namespace

bool RateUS::requestRating() {
    constexpr auto requested = "RateusOpenOnce";
    if (settings().getBool(requested)) return true;
    // Noted before the dialog is asked for, so the first request is spent whatever becomes of it.
    store(requested, true);
    demoClass::InAppReviewOpen();
    return false;
}

bool RateUS::takeOccasion() {
    constexpr auto asked = "RateUSAskedOnMap";  // how often
    constexpr int firstTruck = 2, trucksBetween = 5;
    // Whole division counts the occasions so far: truck 1 gives 4 / 5 = 0, trucks 2 to 6 give 1,
    // truck 7 gives 10 / 5 = 2 and truck 12 gives 3.
    const int occasions = (getReachTruckGlobal() - firstTruck + trucksBetween) / trucksBetween;
    if (occasions <= settings().getInt(asked) || settings().getBool(dontAsk)) return false;
    // Stores the count reached instead of adding one. A player who gets to truck 12 unasked is
    // asked once, not three times in a row.
    settings().setInt(asked, occasions);
    settings().flush();
    return requestRating();
}

RateUS::RateUS() {
    frame("Sc9Pop_BG.png", {770, 465}, {542, 310});
    Text* const heading = title("RATE US");
    StringConvertToUpperCase(heading);
    heading->parent()->setPosition(heading->parent()->position() + Vec2{50, 0});
    addQuestion();
    picture("NWRateChar.png", {269, 408});
    for (int number = 0; const Vec2 at : {Vec2{898, 432}, Vec2{953, 301}, Vec2{893, 168}}) {
        picture(formatted("NWRateFood%d.png", ++number), at);
    }

    ButtonLook look{
        .size = {266, 87}, .letters = 40, .font = fonts::title, .outline = Colour{0, 60, 128}, .pace = brisk};
    button(
        "Sc9Pop_BlueBTN.png", {357, 196}, "Complain", [this] { complain(); }, look);
    look.outline = Colour{23, 90, 0};
    look.pace = {.before = 0.3f};
    button(
        "Sc9Pop_GreenBTN.png", {643, 196}, "Rate Now!", [this] { rate(); }, look);
    addTickBox();
    closeButton({894, 534});
}

void RateUS::addQuestion() {
    MSSprite* const box = picture("NWRateBox.png", {540, 359});
    TextLook look{.font = fonts::light, .size = 36, .box = {400, 36}, .colour = {113, 46, 177}, .lineSpacing = -5};
    writeText(box, "Do you like the game?", {365, 202}, look);
    look.box = {465, 75};
    writeText(box, "Enjoying Tamber Louxin?? Then Please Give Us Feedback!!", {370, 41}, look);
    // Five stars, at 423, 513, 603, 693 and 783, each with a second one laid on its middle.
    for (float x = 423; x <= 783; x += 90) {
        MSSprite* const star = picture("NWRateStar.png", {x, 380});
        createTPSprite(star, "NWRateStar.png", {star->size().width / 2, star->size().height / 2});
    }
}

void RateUS::addTickBox() {
    picture("NWRateDntAskBG.png", {543, 120});
    MSSprite* const box = picture("NWRateRightBox.png", {622, 120});
    writeText(box, "Don't ask again", {-81, 14},
              {.font = fonts::light, .size = 30, .box = {140, 30}, .colour = {255, 255, 255}});
    MSSprite* const tick = createTPSprite(box, "NWRateRight.png", {box->size().width / 2, box->size().height / 2}, 1);
    tick->setVisible(settings().getBool(dontAsk));
    const Reaction flip = [tick] {
        // The visible tick is itself the state: it starts from the setting, is flipped here and is
        // then stored.
        tick->setVisible(!tick->visible());
        store(dontAsk, tick->visible());
    };
    onTap(box, flip, atOnce);
}

void RateUS::complain() {
    // Passed on here only if the player has ticked the box. The window stays open behind the
    // letter.
    if (settings().getBool(dontAsk)) store(forTheHost, true);
    demoClass::OpenEmailComposer();
}

void RateUS::rate() {
    // Whoever goes to the store counts as having rated, so takeOccasion() stays quiet from now on.
    store(dontAsk, true);
    store(forTheHost, true);
    openStorePage();
    // Must be set before close(), because leave() reads it.
    rated_ = true;
    close();
}

// The store covers the game, so there is nobody to watch the window go.
float RateUS::leave() {
    if (!rated_) return Window::leave();
    // The colons pick the free function that makes a motion; without them the node's own remove()
    // would be found.
    run(::remove());
    return 0;
}
