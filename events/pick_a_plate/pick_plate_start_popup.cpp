/*
 * Offers one of two ways into a run: a free play, or a paid one with the waiting time below it.
 * While the paid offer stands, a look every 0.2 seconds replaces it once a free play is there.
 * Both ways end in startRun, which has the map open the plates.
 */
#include "events/pick_a_plate/pick_plate_start_popup.h"

#include "engine/system.h"
#include "events/pick_a_plate/plate_looks.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/translation.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"

#include <cmath>

namespace {

constexpr Vec2 playAt{568, 136};
constexpr Vec2 noteAt{566, 67};
constexpr Colour buttonOutline{20, 86, 0};
const TextLook noteLook{.size = 45, .box = {300, 45}};

// It comes with the new date. A minute that has begun still counts: nothing is left only when it is there.
std::string TimerStart() {
    // Rounded up to whole minutes: 3601 seconds make 61 minutes and read 01h 01m, and the last 30
    // seconds read 00h 01m.
    const int minutes = static_cast<int>(std::ceil(secondsToPlatesFreePlay() / 60));
    const std::string words = MultiLanguage("Free Play After");
    return formatted("%s %02dh %02dm", words.c_str(), minutes / 60, minutes % 60);
}

}  // namespace

PickPlate_StartPopup::PickPlate_StartPopup() {
    addPlatesFrame(root(), {566, 299}, {535, 570}, "Pick Your Gift", -10);
    picture("PPE_StartBanner.png", {580, 336});
    text("Rewards upgrade with each round!", {566, 511}, {.size = 45, .box = {400, 38}, .bold = true});
    text("Collect your rewards and stop any time!", {566, 462},
         {.size = 45, .box = {370, 45}, .colour = {206, 224, 255}, .bold = true});
    // During the walk-through the button is free even if the day's play is gone; the flag is then
    // left as it is.
    if (isPlatesFreePlayAvailable() || WalkThroughHint::running()) {
        offerFreePlay();
    } else {
        offerPaidPlay();
    }
    closeButton({824, 573});
    countersInCorner();
}

void PickPlate_StartPopup::offerFreePlay() {
    const Reaction play = [this] {
        if (isPlatesFreePlayAvailable()) PPEventFreePlayEnable(false);  // after midnight, that of the new date
        startRun();
    };
    button("Sc9Pop_GreenBTN.png", playAt, "Free Play", play,
           {.size = {278, 86}, .letters = 50, .outline = buttonOutline})
        ->setIdentity(hint::platesFreePlay);
    text("Daily Free Plays!", noteAt, noteLook);
}

// Until the date changes: then the free play takes its place.
void PickPlate_StartPopup::offerPaidPlay() {
    Node* const play = addPaidPlayButton(root(), playAt, platesEntryPrice, buttonOutline);
    const Reaction pay = [this, play] {
        // A free play that has come since the last look stops the payment before any diamonds are
        // asked for. The next look then changes the button.
        if (isPlatesFreePlayAvailable() || !payDiamonds(platesEntryPrice, play, {shortOfDiamondsToPlay})) return;
        root()->run(seq(wait(1), call([this] { startRun(); })));
    };
    onTap(play, pay, atOnce);

    Text* const note = text("", noteAt, noteLook);
    const auto look = [this, play, note] {
        if (!isPlatesFreePlayAvailable()) return note->setText(TimerStart());
        // Between the payment and the start of the run the popup is busy. The offer must not
        // change then, or a free play would appear under a run already paid for.
        if (busy()) return;
        play->remove();
        note->remove();
        offerFreePlay();
    };
    // Fills the note at once; otherwise it would stay blank until the first repeat.
    look();
    note->every(0.2f, look);
}

void PickPlate_StartPopup::startRun() {
    if (Hub* const map = Hub::around(*this)) map->OpenPopup(popup::plates);
}
