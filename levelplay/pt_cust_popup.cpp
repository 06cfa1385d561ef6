/*
 * Shows one customer's order in a bubble and runs down the patience bar on it. activatePopup
 * starts a customer, showItem opens the bubble after the walk, and update then reads the bar each
 * frame to derive the mood and to call ProgressOver at zero. The bar's percentage is the only
 * record of patience: the countdown, the lollipop and the bonuses all work by moving it. The flags
 * active_, leaving_ and orderShown_ together say whether the place is free, occupied or waiting,
 * and resetPopup clears them.
 */
#include "levelplay/pt_cust_popup.h"

#include "engine/progress.h"
#include "engine/trace.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/goals.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "levelplay/pt_character.h"

#include <algorithm>
#include <set>

namespace {
constexpr const char* tick = "LS_BoosterTik.png";
// Of the patience bar, by mood.
constexpr const char* fills[] = {"CustItemProgressFill11.png", "CustItemProgressFill22.png",
                                 "CustItemProgressFill33.png"};

// On the first truck nobody gets angry, and nobody leaves.
bool endlessPatience() { return !TruckSequence.empty() && RunningTruck == TruckSequence.front(); }

// 40 percent is still Calm and 39.9 Impatient; 20 is still Impatient and 19.9 Angry. With endless
// patience it is Calm even at zero.
int moodAt(float percent) {
    if (percent >= 40 || endlessPatience()) return PTCharacter::Calm;
    return percent >= 20 ? PTCharacter::Impatient : PTCharacter::Angry;
}

bool countsCoins() { return !LevelGoalType.empty() && LevelGoalType.front() == Goal::Coins; }
}  // namespace

// The constructor is private, so std::make_unique couldn't reach it.
std::unique_ptr<PTCustPopup> PTCustPopup::createWithScene(int place) {
    return std::unique_ptr<PTCustPopup>(new PTCustPopup(place));
}

std::vector<std::string> PTCustPopup::laterPictures() {
    // The set keeps one copy of each dish, however many customers order it.
    std::set<int> dishes;
    for (const auto& order : CustOrder) dishes.insert(order.begin(), order.end());
    std::vector<std::string> names{tick};
    names.insert(names.end(), std::begin(fills), std::end(fills));
    for (const int dish : dishes) names.push_back(getItemImageName(dish));
    return names;
}

PTCustPopup::PTCustPopup(int place) {
    setTag(place);
    bubble_ = createTPSprite(this, "CustItemPopup1.png", {}, 2);
    bubble_->setScale(0);
    const Vec2 top{0, 0.9f * bubble_->size().height};
    flowerMark_ = createTPSprite(bubble_, "BPE_FlowerScore.png", top, 4);
    flowerMark_->setScale(0.8f);
    flowerMark_->setVisible(false);
    eventIcon_ = createTPSprite(bubble_, "MEventOrderIcon0.png", top, 4);
    eventIcon_->setVisible(false);
    for (int slot = 0; slot < 3; ++slot) {
        MSSprite*& dish = dishPictures_[static_cast<std::size_t>(slot)];
        // Slot 0 is the lowest in the stack and gets the highest depth, so each dish covers the
        // foot of the one above it.
        dish = createTPSprite(bubble_, "T0_R_Omlet.png", {}, 3 - slot);
        dish->setAnchor({0.5f, 0});
        // -1 stands for no dish, which keeps pictureOf from finding an empty slot.
        dish->setReceipe(-1);
        dish->setVisible(false);
    }

    progressBack_ = createTPSprite(bubble_, "CustItemProgressBack11.png", {100, 100}, 10);
    const Size bar = progressBack_->size();
    progress_ =
        createBar(progressBack_, "CustItemProgressFill11.png", {bar.width / 2, bar.height / 2}, BarFills::upwards);
    progress_->setZ(1);
    progress_->setPercent(100);
    likeIcon_ =
        createTPSprite(progressBack_, getGoalIconImageName(Goal::Likes), {0.5f * bar.width, 0.3f * bar.height}, 10);
    likeIcon_->setVisible(false);
    candyIcon_ = createTPSprite(progressBack_, "CandyUse.png", {}, 10);
    candyIcon_->setScale(0.6f);
    candyIcon_->setVisible(false);
}

// The place is taken at once, but isWaiting stays false until showItem runs after walkSeconds.
void PTCustPopup::activatePopup(std::vector<int> order, float walkSeconds, int customerIndex) {
    dishes_ = std::move(order);
    customerIndex_ = customerIndex;
    coins_ = 0;
    tips_ = 0;
    mood_ = PTCharacter::Calm;
    flowerMark_->setVisible(false);
    eventIcon_->setVisible(false);
    // This also clears candyRunning_, which would keep count from starting the new countdown.
    PauseProgress();
    progress_->setPercent(100);
    changeProgressTexture();
    active_ = true;
    leaving_ = false;
    orderShown_ = false;
    stopMotions();  // the last customer may still be leaving
    // A resetPopup still pending from ProgressOver would free the place under the new customer.
    cancel(freeing_);
    cancel(arriving_);
    arriving_ = after(walkSeconds, [this] { showItem(); });
    updateEveryFrame();
}

void PTCustPopup::showItem() {
    orderShown_ = true;
    startProgress();
    std::vector<MSSprite*> shown;
    for (std::size_t slot = 0; slot < dishPictures_.size(); ++slot) {
        MSSprite* const picture = dishPictures_[slot];
        // A tick-off still running for the last customer would shrink or hide the new dish.
        picture->stopMotions();
        picture->setVisible(slot < dishes_.size());
        picture->setReceipe(-1);
        if (slot >= dishes_.size()) continue;
        picture->setReceipe(dishes_[slot]);
        picture->setTexture(getItemImageName(dishes_[slot]));
        traceLine("Customer %d wants %s", tag(), getItemName(dishes_[slot]).c_str());
        shown.push_back(picture);
    }
    layOut(shown);
    playSound("thinking bubble.mp3", false);
    bubble_->stopMotions();
    bubble_->run(scaleTo(1, 0.2f).eased(Ease::BackOut));
}

// One dish in the middle, two or three on top of each other.
void PTCustPopup::layOut(const std::vector<MSSprite*>& dishes) {
    // The scale comes first, because the position of a second dish is worked out from it.
    for (MSSprite* const dish : dishes) AdjustScale1(dish, dishes.size() == 3 ? 70 : 85);
    if (dishes.size() == 1) dishes[0]->setPosition(50, 74);
    if (dishes.size() == 2) {
        dishes[0]->setPosition(50, 20);
        // Ten above the top of the lower dish: if that is 80 high after scaling, it reaches from
        // 20 to 100 and this one stands at 110.
        dishes[1]->setPosition(50, 30 + dishes[0]->scale() * dishes[0]->size().height);
    }
    if (dishes.size() == 3) {
        dishes[0]->setPosition(54, 7);
        dishes[1]->setPosition(54, 77);
        dishes[2]->setPosition(54, 151);
    }
}

void PTCustPopup::hidePopup() {
    bubble_->stopMotions();
    bubble_->run(scaleTo(0, 0.3f).eased(Ease::BackIn));
}

void PTCustPopup::resetPopup() {
    orderShown_ = false;
    leaving_ = false;
    active_ = false;
    updateEveryFrame(false);
}

// The panel calls this too when the time is up, perhaps while the customer is still walking in.
// Without the cancelled arrival the bubble would then open for somebody who has left. leaving_
// keeps update from ending the same wait again in the two seconds before resetPopup.
void PTCustPopup::ProgressOver() {
    orderShown_ = false;
    leaving_ = true;
    cancel(arriving_);
    hidePopup();
    freeing_ = after(2, [this] { resetPopup(); });
    if (patienceOver) patienceOver();
}

bool PTCustPopup::wants(int dish) const { return std::find(dishes_.begin(), dishes_.end(), dish) != dishes_.end(); }

MSSprite* PTCustPopup::pictureOf(int dish) const {
    const auto found = std::find_if(dishPictures_.begin(), dishPictures_.end(),
                                    [dish](const MSSprite* picture) { return picture->getReceipe() == dish; });
    return found == dishPictures_.end() ? nullptr : *found;
}

Vec2 PTCustPopup::getServeItemPosition(int dish) const {
    const MSSprite* const picture = pictureOf(dish);
    return picture ? picture->worldPosition() : Vec2{};
}

// Takes one copy off the order at once, while its picture is ticked off later. For an order of 4,
// 4, 7 the first call sets slot 0 to -1, so the next call for 4 finds slot 1.
void PTCustPopup::DeleteActivity(int dish) {
    const auto wanted = std::find(dishes_.begin(), dishes_.end(), dish);
    MSSprite* const picture = pictureOf(dish);
    if (wanted == dishes_.end() || !picture) return;
    dishes_.erase(wanted);
    picture->setReceipe(-1);
    picture->run(seq(wait(0.5f), scaleTo(0, 0.1f), call([this, picture] { tickOff(picture); })));
}

void PTCustPopup::tickOff(MSSprite* dish) {
    dish->setTexture(tick);
    playSound("right tick.mp3", false);
    dish->run(seq(scaleTo(getAdjustScale1(dish, 40), 0.1f).eased(Ease::BackOut), wait(0.1f), hide(),
                  call([this] { ArrangeItem(); })));
}

void PTCustPopup::ArrangeItem() {
    std::vector<MSSprite*> rest;
    for (const int dish : dishes_) {
        for (MSSprite* const picture : dishPictures_) {
            // A picture already taken is skipped, so two equal dishes get two pictures.
            if (picture->getReceipe() != dish || std::find(rest.begin(), rest.end(), picture) != rest.end()) continue;
            rest.push_back(picture);
            break;
        }
    }
    if (rest.size() < 3) layOut(rest);
}

float PTCustPopup::getCustPercentage() const { return progress_->percent(); }

// The time shrinks with the bar, so the pace is the same from any height: with a CustWaitTime of
// 20, 50 percent lasts 10 seconds. A running lollipop is left alone, as its last step calls
// resetProgress.
void PTCustPopup::count() {
    if (candyRunning_) return;
    const float percent = progress_->percent();
    progress_->stopMotions();
    progress_->run(progressFromTo(percent, 0, CustWaitTime * percent / 100));
}

// During a hint the bar stands still. INCProgressBy and waitAtLeast go straight to count and start
// it even then.
void PTCustPopup::startProgress() {
    if (!isHintAvailable) count();
}

void PTCustPopup::resetProgress() {
    PauseProgress();
    progress_->setPercent(100);
    startProgress();
}

void PTCustPopup::INCProgressBy(float percent) {
    progress_->setPercent(progress_->percent() + percent);
    count();
}

// Adds only what is lacking: 3 seconds of a CustWaitTime of 20 are 15 percent, so a bar at 10
// gains 5 and one at 60 gains nothing.
void PTCustPopup::waitAtLeast(float seconds) {
    INCProgressBy(std::max(100 * seconds / CustWaitTime - progress_->percent(), 0.0f));
}

// Stopping the bar also drops the lollipop's closing call, so the flag has to be cleared here.
void PTCustPopup::PauseProgress() {
    progress_->stopMotions();
    candyRunning_ = false;
}

void PTCustPopup::candyAction() {
    PauseProgress();
    // Set after PauseProgress, which clears it. The bar's wait and fill take 1 second together, as
    // long as the icon's climb.
    candyRunning_ = true;
    const Size bar = progressBack_->size();
    candyIcon_->setPosition(0.5f * bar.width, progress_->percent() / 100 * bar.height);
    candyIcon_->run(seq(show(), moveTo({0.5f * bar.width, bar.height}, 1), hide()));
    progress_->run(seq(wait(0.1f), progressTo(100, 0.9f), call([this] { resetProgress(); })));
}

// Where coins are the goal a dish brings its own price, elsewhere Multiplier, whatever the dish.
void PTCustPopup::IncEarnCoin(int dishCoins) {
    coins_ += PTGLV::instance().paid(countsCoins() ? dishCoins : Multiplier);
}

void PTCustPopup::IncEarnTips(int tips) {
    if (countsCoins()) tips_ += PTGLV::instance().paid(tips);
}

void PTCustPopup::update(float /*seconds*/) {
    if (!active_) return;
    const int mood = moodAt(progress_->percent());
    if (mood != mood_) {
        mood_ = mood;
        changeProgressTexture();
        if (moodChanged) moodChanged(mood);
    }
    if (isLikeCustomer) updateLikeIcon();
    if (progress_->percent() <= 0 && !leaving_ && !endlessPatience()) ProgressOver();
}

const char* PTCustPopup::getProgressTexture() const { return fills[mood_ - 1]; }

void PTCustPopup::changeProgressTexture() {
    progress_->setPicture(getSpriteFrame(getProgressTexture()));
    progressBack_->stopMotions();
    // The angry pulse may have been stopped in mid-swing.
    progressBack_->setScale(1);
    if (mood_ == PTCharacter::Angry) {
        progressBack_->run(forever(seq(repeat(2, seq(scaleTo(1.1f, 0.2f), scaleTo(1, 0.1f))), wait(0.2f))));
    }
}

// It hangs on the bar for longer than it counts, and falls off when the customer is about to get angry.
void PTCustPopup::updateLikeIcon() {
    const bool hangs = !leaving_ && progress_->percent() >= 30;
    if (hangs == likeHangs_) return;
    likeHangs_ = hangs;
    likeIcon_->stopMotions();
    if (hangs) {
        // The fall has moved, flipped and faded the icon, so position, scale and opacity are all
        // put back.
        likeIcon_->setPosition(0.5f * progressBack_->size().width, 0.3f * progressBack_->size().height);
        likeIcon_->setScale(1);
        likeIcon_->setOpacity(255);
        likeIcon_->setVisible(true);
    } else {
        likeIcon_->run(seq(both(jumpBy({0, -20}, 50, 0.5f), scaleBy(0.9f, -0.9f, 0.2f), fadeOut(0.7f)), hide()));
    }
}

Vec2 PTCustPopup::takeLike() {
    likeIcon_->setVisible(false);
    return likeIcon_->worldPosition();
}
