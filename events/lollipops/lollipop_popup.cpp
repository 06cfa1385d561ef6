/*
 * Runs the lollipop window with its two tabs, one for the maker and one for the storage with its
 * upgrades. Five times a second showMaker reads the time left, fills the bar and decides which of
 * two buttons in the same place is visible: collect or watch a video. Collecting passes
 * askToCollect, which looks at the room in the storage, and ends in TimerStart; a video ends in
 * speedUp.
 */
#include "events/lollipops/lollipop_popup.h"

#include "cloud/data_save.h"
#include "engine/settings.h"
#include "engine/system.h"
#include "events/lollipops/lollipop_maker.h"
#include "events/lollipops/lollipop_now_store.h"
#include "events/lollipops/lollipop_storage.h"
#include "events/lollipops/storage_ladder.h"
#include "events/widgets/count_bar.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"

namespace {

constexpr auto videoTag = "PT_LollipopSpeedUpMakingVideo";
constexpr auto lollipopPicture = "PT_LollipopYouhaveLollipop.png";
constexpr Colour brown{174, 69, 17}, green{3, 96, 14};
constexpr Vec2 panelAt{568, 415}, actionAt{568, 149};

// Both tabs have this plate. Its number is live text, because collecting changes the stock while
// the window is open.
void addStock(Node* page, const std::string& caption) {
    Node* const plate = createTPSprite(page, "PT_LollipopYouHave.png", {640, 240});
    const float y = plate->size().height / 2;
    createTPSprite(plate, lollipopPicture, {26, y})->setScale(0.9f);
    writeLiveText(plate, middleOf(plate, {20, 0}), {fonts::text, 38, {102, 38}, {}, brown, 2}, lollipopStockText);
    writeText(plate, caption, {-76, y}, {.size = 37, .box = {131, 37}, .colour = brown, .across = Across::Right});
}

// Moves the caption sideways to make room for a picture on the button; a negative value moves it
// left.
void placeCaption(Node* button, Size box, float aside) {
    captionOf(button)->setBox(box);
    captionOf(button)->setPosition(middleOf(button, {aside, 2}));
}

}  // namespace

// Whether a hint is running is noted now, as it may have ended by the time leave needs the answer.
LollipopPopup::LollipopPopup(Vec2 counter) : counter_(counter), guided_(WalkThroughHint::running()) {
    Node* const back = frame("Sc9Pop_BG.png", {590, 520});
    createFreeLollipop(addTab(back, 370, "Free Lollipop"));
    createLollipopStorage(addTab(back, 150, "Lollipop Storage"));
    closeButton({842, 555}, "MGS_Close.png")->setIdentity(hint::lollipopClose);
    // Needs the bar and both buttons, so it comes after createFreeLollipop. Called once directly,
    // it settles which button shows without waiting for the first tick.
    showMaker();
    every(0.2f, [this] { showMaker(); });
    awaitVideo(videoTag, [this] { speedUp(); });
}

Node* LollipopPopup::addTab(Node* frame, float y, const std::string& caption) {
    MSSprite* const tab = createTPSprite(frame, "PT_LollipopUpBTN.png", {-12, y});
    // Placed without a position, since the reaction below sets one for the open and one for the
    // closed tab.
    Text* const label = writeText(tab, caption, {}, {.size = 38, .box = {170, 38}, .bold = true});
    label->setRotation(-90);
    return page(tab, [this, tab, label](bool open) {
        // The open tab takes no taps, as there is nothing to switch to. It lies in front of the
        // frame, while a closed one goes behind it.
        setDeaf(tab, open);
        tab->setTexture(open ? "PT_LollipopUpBTN.png" : "PT_LollipopBackBTN.png");
        tab->setZ(open ? 1 : -1);
        label->setColour(open ? brown : Colour{});
        label->setPosition(middleOf(tab, open ? Vec2{} : Vec2{-10, 6}));
    });
}

void LollipopPopup::createFreeLollipop(Node* page) {
    Node* const maker = createTPSprite(page, "PT_LollipopFreePanel.png", panelAt);
    writeText(maker, "Making time", middleOf(maker, {0, -53}), {fonts::text, 35, {182, 35}, {}, {0, 77, 162}, 2});
    Node* const back = createTPSprite(maker, "PT_LollipopFreeProgressBack.png", {maker->size().width / 2, 29});
    making_ = createCountBar(back, "PT_LollipopFreeProgress.png", middleOf(back));
    writeLiveText(back, middleOf(back), {fonts::text, 38, {200, 38}, {}, {0, 0, 0}, 2},
                  [] { return hoursMinutesAndSeconds(lollipopTimeLeft()); });
    addStock(page, "You Have :");
    addMakerButtons(page);
}

void LollipopPopup::addMakerButtons(Node* page) {
    collect_ = createButton(page, "Sc9Pop_GreenBTN.png", actionAt,
                            MultiLanguage("Collect") + " " + std::to_string(lollipopsMade), {{307, 90}, 40});
    placeCaption(collect_, {190, 40}, -26);
    createTPSprite(collect_, lollipopPicture, middleOf(collect_, {100, 2}))->setScale(0.85f);
    collect_->setIdentity(hint::lollipopCollect);
    onTap(collect_, [this] { askToCollect(); }, {0, 0.5f});

    // The words are translated piece by piece around the number, so lollipopVideoHours can change
    // without new translations. In English it reads "Speed up by 2 hrs".
    const std::string speedUpBy =
        MultiLanguage("Speed up by") + formatted(" %d ", lollipopVideoHours) + MultiLanguage("hrs");
    video_ = createButton(page, "Sc9Pop_BlueBTN.png", actionAt, speedUpBy,
                          {.size = {309, 90}, .letters = 32, .outline = Colour{1, 81, 137}});
    placeCaption(video_, {204, 66}, 30);
    if (LanguageID == 0) captionOf(video_)->setLineSpacing(-6);
    createTPSprite(video_, "NW2SCPWatchAd.png", {48, 47});
    onTap(video_, [this] { watchVideo(videoTag, [this] { speedUp(); }); }, {0, 0.4f});
}

void LollipopPopup::createLollipopStorage(Node* page) {
    StorageLadder* const ladder = page->add(std::make_unique<StorageLadder>());
    ladder->setPosition(panelAt);
    addStock(page, "You Own :");

    Node* const upgrade = createButton(page, "Sc9Pop_GreenBTN.png", actionAt, "Upgrade", {{309, 90}, 43});
    placeCaption(upgrade, {161, 43}, -56);
    createTPSprite(upgrade, "PT_LollipopDiamond.png", middleOf(upgrade, {56, 2}))->setScale(0.85f);
    // The price is live text too, so that after an upgrade the button shows what the next one
    // costs.
    writeLiveText(
        upgrade, middleOf(upgrade, {110, 2}),
        {.size = 38, .box = {55, 38}, .colour = {}, .outline = green, .outlineWidth = 2, .across = Across::Left},
        [] { return std::to_string(getCandyUpgradeDiamond()); });
    // Payment and larger storage go into one flush, so that the diamonds aren't saved as spent
    // without the upgrade. If the payment fails, storage and ladder stay as they are.
    const Reaction pay = [this, upgrade, ladder] {
        const OneFlush together;
        if (!payDiamonds(getCandyUpgradeDiamond(), upgrade)) return;
        INCCandyStorage(1);
        ladder->showLevel(0.25f);
    };
    onTap(upgrade, pay, {0, 0.3f});
}

void LollipopPopup::showMaker() {
    const int left = static_cast<int>(lollipopTimeLeft());
    // The bar shows the time that has passed, not the time left: with 3600 seconds to go it stands
    // at 10800 of 14400. A video makes it jump ahead by 7200.
    making_->showCount(lollipopMakingSeconds - left, lollipopMakingSeconds);
    if (root()->moving()) return;  // the buttons don't change under the finger
    collect_->setVisible(left == 0);
    video_->setVisible(left > 0);
}

void LollipopPopup::speedUp() {
    speedUpLollipops();
    // Listens again, so that another video in the same window counts as well.
    awaitVideo(videoTag, [this] { speedUp(); });
}

// Lollipops beyond the room would be lost, so the player is asked first. With room for 5 or more
// they are collected at once, with room for 2 the store window offers to take those, and with none
// there is only the message and the maker stays ready.
void LollipopPopup::askToCollect() {
    // The button may be tapped just before the time is up, so the exact time is checked once more.
    if (lollipopTimeLeft() > 0) return;
    if (lollipopRoom() >= lollipopsMade) return TimerStart();
    if (lollipopRoom() > 0) {
        add(std::make_unique<LollipopNowStore>([this] { TimerStart(); }), 100);
    } else {
        add(std::make_unique<AleartMsgCommon>("Your storage is full. Please upgrade your storage limit."), 100);
    }
}

void LollipopPopup::TimerStart() {
    // This changes the stock and starts the maker again. The flight to the counter afterwards is
    // only for show.
    collectLollipops();
    ItemAddEffect(collect_, this, lollipopPicture, ownPoint(counter_), false);
    ignoreTaps(0.8f);
}

float LollipopPopup::leave() {
    // Collecting and upgrading have been stored in the settings by now; the global data is saved
    // once here, on leaving, rather than at each step.
    DataSave::SaveGlobalData();
    return guided_ ? vanish() : Window::leave();
}
