/*
 * Runs a level from the first customer to its result. Timers raise isCustReady, callGenerateCust
 * turns that into a customer, and a dish goes through ServeCustomer and giveDish to
 * customerServed, while lost patience ends in removeCustomer. Served and lost customers both count
 * in finished_, and checkLevelDone waits for the score to settle before LevelDone stores the
 * results. A broken rule goes through SpecialTargetFail instead, and ResumeAfterExtraChance sets
 * the level going again. The panel has to be a child of the play scene, where it also finds the
 * boost panel.
 */
#include "levelplay/pt_pa_top_panel.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "events/achievements/achievements.h"
#include "events/aquarium/orders.h"
#include "events/event_registry.h"
#include "events/ice_cream/flowers.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/upward.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/pt_walkthrough.h"
#include "leveldata/goals.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "levelplay/counter.h"
#include "levelplay/flights.h"
#include "levelplay/goal_bar.h"
#include "levelplay/in_level_boosters.h"
#include "levelplay/level_score.h"
#include "levelplay/play_scene.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_character.h"
#include "levelplay/pt_cust_popup.h"

#include <algorithm>
#include <ranges>
#include <utility>

namespace {

// A dish whose price is zero or negative counts as 5 coins.
int dishCoins(int dish) {
    const int coins = getActivityCoin(dish);
    return coins > 0 ? coins : 5;
}

int dishIngredients(int dish) { return static_cast<int>(getIngredients(dish).size()); }

void getCustReady() { isCustReady = true; }
}  // namespace

std::unique_ptr<PTPATopPanel> PTPATopPanel::create() { return std::unique_ptr<PTPATopPanel>(new PTPATopPanel); }

// The level's lists go by position: first the goal, second the limit in seconds or customers,
// third the rule that mustn't be broken. Each may be missing.
PTPATopPanel::PTPATopPanel() : kinds_(LevelGoalType) {
    isHintAvailable = false;
    isLikeCustomer = !kinds_.empty() && kinds_[0] == Goal::Likes;
    const int goal = LevelGoalValue.empty() ? 0 : LevelGoalValue[0];
    if (LevelGoalValue.size() > 1) limit_ = LevelGoalValue[1];
    handOutFlowers();

    bar_ = add(std::make_unique<GoalBar>(kinds_), 110);
    bar_->setPosition(0, HeightAdjust);
    score_ = add(std::make_unique<LevelScore>(kinds_.empty() ? Goal::Coins : kinds_[0], goal, *bar_, *this));
    // The boost panel is looked up only when this fires, since there is no parent yet during
    // construction.
    score_->tournamentChanged = [this] { boostPanel().setTRMTargetScore(); };
    createOrder();
    bar_->showLeft(left());
}

void PTPATopPanel::createOrder() {
    counter_ = add(std::make_unique<Counter>(), 50);
    for (int place = 0; place < 4; ++place) {
        counter_->at(place).moodChanged = [this, place](int mood) { counter_->changeMood(place, mood); };
        counter_->at(place).patienceOver = [this, place] { removeCustomer(place); };
    }
}

PlayScene& PTPATopPanel::scene() const { return static_cast<PlayScene&>(*parent()); }

PTBoostTopPanel& PTPATopPanel::boostPanel() const {
    return static_cast<PTBoostTopPanel&>(*scene().child(PlayScene::boostPanelTag));
}

bool PTPATopPanel::timed() const { return kinds_.size() > 1 && kinds_[1] == Goal::Seconds; }

bool PTPATopPanel::limitedByCustomers() const { return kinds_.size() > 1 && kinds_[1] == Goal::Customers; }

int PTPATopPanel::restriction() const { return kinds_.size() > 2 ? kinds_[2] : -1; }

void PTPATopPanel::StartView() {
    traceLine("Truck %d, level %d-%d begins", RunningTruck, WhichLevel, WhichSubLevel);
    scene().checkForHint();
}

void PTPATopPanel::PAHintOverCallback() {
    if (!isHintAvailable) boostPanel().CheckForBoostHint();
}

// With an FCustSpawn of 3 seconds, the first customer is due after 2 on the first two trucks or up
// to level 5, and at once elsewhere. If somebody has already come, the wait is 1.2 seconds on the
// first two trucks and the full 3 on later ones.
void PTPATopPanel::StartCustEntry() {
    if (isHintAvailable) return;
    isCustReady = false;
    const bool early = getTruckIndex(RunningTruck) <= 1;  // the first two trucks
    const bool nobodyCame = counter_->came() == 0;
    float first = FCustSpawn;
    if (nobodyCame && !early && WhichLevel > 5) {
        isCustReady = true;
    } else if (nobodyCame) {
        first = FCustSpawn / 1.5f;
    } else if (early) {
        first = FCustSpawn / 2.5f;
    }

    // A second call replaces the timers; otherwise customers would come from both sets.
    for (const Node::Timer timer : {arrivals_, firstReady_, nextReady_, clockStart_}) cancel(timer);
    arrivals_ = every(0.1f, [this] { callGenerateCust(); });
    firstReady_ = after(first, getCustReady);
    // nextReady_ holds first the single wait and then the repeating timer, so one cancel reaches
    // whichever is running.
    nextReady_ = after(FCustSpawn, [this] { nextReady_ = every(NextCustTime, getCustReady); });
    clockStart_ = after(1, [this] { ActivateTimer(); });
}

bool PTPATopPanel::noMoreCustomers() const {
    // With 5 seconds left customers still come, with 4 no more.
    if (timed()) return timeOver_ || left() < 5;
    return limitedByCustomers() && counter_->came() >= limit_;
}

// Runs ten times a second. isCustReady is cleared only when somebody was brought, so after a full
// counter or a repeat of the orders the next run tries again.
void PTPATopPanel::callGenerateCust() {
    if (!isCustReady) return;
    if (noMoreCustomers()) return boostPanel().RestaurantCloseEffect();
    boostPanel().RestaurantCloseEffectReset();
    if (counter_->outOfOrders()) return counter_->repeatOrders();
    const int place = counter_->getEmptySpace();
    if (place < 0 || !counter_->bring(place, true)) return;
    markForEvents(counter_->at(place));
    isCustReady = false;
}

// Doesn't wait for isCustReady, and whoever comes this way gets no event mark.
void PTPATopPanel::callGenerateCustDirect(int place) {
    if (noMoreCustomers()) return;
    if (counter_->outOfOrders()) counter_->repeatOrders();
    if (counter_->bring(place, false)) isCustReady = false;
}

// While the ice-cream event runs, a few customers of each level bring a flower.
void PTPATopPanel::handOutFlowers() {
    BPE_FlowerCust.clear();
    BPE_TotalCustFlower = BPE_CustFlowerCount = BPE_UserScoreCounter = 0;
    MEvent_UserScoreCounter = 0;
    MEvent_UserItemCounter = {};
    if (!customersBringFlowers()) return;
    for (int order = 0; order < static_cast<int>(CustOrder.size()); ++order) {
        if (!CustOrder[static_cast<std::size_t>(order)].empty()) BPE_FlowerCust.push_back(order);
    }
    shuffle(BPE_FlowerCust);
    const int customers = static_cast<int>(BPE_FlowerCust.size());
    // A draw of 4 with only 3 customers who order something gives 3 flowers.
    BPE_TotalCustFlower = std::min(randomInt(2, 4), customers);
    BPE_FlowerCust.resize(static_cast<std::size_t>(BPE_TotalCustFlower));
}

void PTPATopPanel::markForEvents(PTCustPopup& customer) {
    // Each flower that was brought closes one more place at the list's front.
    const auto open = BPE_FlowerCust | std::views::take(BPE_TotalCustFlower) | std::views::drop(BPE_CustFlowerCount);
    // With a list of 7, 2, 5, customer 5 coming first gets a flower and closes the place of 7, who
    // then comes without one.
    if (std::ranges::count(open, customer.getCustomerindex()) > 0) {
        customer.flowerMark()->setVisible(true);
        ++BPE_CustFlowerCount;
    } else if (isAquariumStarted() && isEventActive(event::aquarium, true)) {
        const int item = randomInt(0, 4);
        customer.orderEventIcon()->setTexture(formatted("MEventOrderIcon%d.png", item));
        // The tag is one above the picture's number, so 1 to 5; customerServed passes it on.
        customer.orderEventIcon()->setTag(item + 1);
        customer.orderEventIcon()->setVisible(true);
    }
}

// A positive percent adds patience, whatever the name says.
void PTPATopPanel::DecCustPogressBy(int place, float percent) { counter_->at(place).INCProgressBy(percent); }

void PTPATopPanel::PauseCustPogress(int place) { counter_->at(place).PauseProgress(); }

void PTPATopPanel::startCustProgressAftrerHint() {
    for (PTCustPopup* const customer : counter_->places()) {
        // Only the first who waits is started. Adding 0 reaches count even while isHintAvailable
        // is set, which startProgress wouldn't.
        if (customer->isWaiting()) return customer->INCProgressBy(0);
    }
}

void PTPATopPanel::ActivateTimer() {
    if (!timed()) return;
    timeOver_ = false;
    // Two clocks would count each second double. seconds_ isn't reset, so a restarted clock goes
    // on from where it was.
    cancel(clock_);
    clock_ = every(1, [this] { Timer(); });
    bar_->calmTime();
}

void PTPATopPanel::Timer() {
    ++seconds_;
    if (left() <= 9) {
        tickSound_ = playSound("TickSingle2.mp3", false);
        bar_->warnOfTime();
    }
    bar_->showLeft(left());
    if (left() > 0) return;
    stopEffect(tickSound_);
    cancel(clock_);
    // Set before ProgressOver, which calls back into removeCustomer: those sent off because the
    // time is up don't break the NoLostCustomer rule.
    timeOver_ = true;
    for (PTCustPopup* const customer : counter_->places()) {
        if (customer->occupied()) customer->ProgressOver();
    }
    checkLevelDoneIn(1);
}

// The first in the counter's waiting list who still wants the dish gets it; false means that
// nobody does.
bool PTPATopPanel::ServeCustomer(MSSprite* dish) {
    const int served = dish->getReceipe();
    for (PTCustPopup* const customer : counter_->waiting()) {
        if (!customer->wants(served)) continue;
        flyServedDish(*this, served, dish->worldPosition(), customer->getServeItemPosition(served));
        stopEffect(serveSound_);
        serveSound_ = playSound("food give sparkle.mp3", false);
        // A dish served by hand counts its ingredients twice in a tournament.
        if (customer->getCustomerMood() != PTCharacter::Angry) score_->addIngredients(dishIngredients(served));
        giveDish(*customer, served);
        return true;
    }
    traceLine("No Customer With This Item");
    return false;
}

void PTPATopPanel::giveDish(PTCustPopup& customer, int dish) {
    traceLine("Customer %d gets %s", customer.getPopupIndex(), getItemName(dish).c_str());
    // Read before DeleteActivity, which unlinks the picture. Afterwards this would give another
    // copy's position, or zero.
    const Vec2 at = customer.getServeItemPosition(dish);
    customer.DeleteActivity(dish);
    score_->DishCollect(at);
    score_->addCombo(at);
    customer.IncEarnCoin(dishCoins(dish));
    // An angry customer still pays for the dish, but leaves no tip and adds no ingredients.
    if (customer.getCustomerMood() != PTCharacter::Angry) {
        customer.IncEarnTips(dishIngredients(dish));
        score_->addIngredients(dishIngredients(dish));
    }
    addAchievementPrepareDish();
    if (customer.getActivityList().empty()) {
        customerServed(customer);
    } else {
        customer.resetProgress();
    }
}

void PTPATopPanel::customerServed(PTCustPopup& customer) {
    if (customer.flowerMark()->visible()) boostPanel().setBPETargetScore();
    if (customer.orderEventIcon()->visible()) boostPanel().setMEventItemScore(customer.orderEventIcon()->tag());
    traceLine("Customer %d pays %d coins and tips %d", customer.getPopupIndex(), customer.getEarnCoin(),
              customer.getEarnTips());
    addAchievementServeCustomer();
    ++served_;
    IncreaseCustomerCount();
    customer.PauseProgress();
    // The bar was paused above and isn't refilled for a finished order, so this is the patience
    // left at the last dish. A like needs 50 percent, though its icon hangs on down to 30.
    if (isLikeCustomer && customer.getCustPercentage() >= 50) score_->AddLikeToTarget(customer.takeLike());
    score_->CoinCollect(customer.worldPosition(), customer.getEarnCoin(), customer.getEarnTips());
    customer.startLeaving();
    counter_->changeMood(customer.getPopupIndex(), PTCharacter::Calm);  // even who had to wait long leaves content
    // The bubble closes after 0.5 seconds, the figure goes after 0.6, and the place is free 2.7
    // seconds and a random part later. The motion runs on the bubble's own layer, so a new
    // activatePopup ends it.
    customer.run(seq(wait(0.5f), call([&customer] { customer.hidePopup(); }), wait(0.1f),
                     call([this, place = customer.getPopupIndex()] { counter_->walkOut(place); }),
                     wait(2.7f + randomPart()), call([&customer] { customer.resetPopup(); })));
    checkLevelDoneIn(2.5f);
}

void PTPATopPanel::removeCustomer(int place) {
    if (restriction() == Goal::NoLostCustomer && !timeOver_) {
        PauseAllActivity();
        return showWhatBroke(counter_->at(place).worldPosition() - Vec2{30, 0}, -110, [this, place] {
            ResumeAllActivity();
            customerGone(place);
            lost_.push_back(counter_->at(place).getCustomerindex());
            // Two who leave together break the rule once, and the level can't be won meanwhile.
            cancel(endCheck_);
            cancel(failure_);
            failure_ = after(0.4f, [this] { SpecialTargetFail({}); });
        });
    }
    customerGone(place);
    checkLevelDoneIn(1);
}

void PTPATopPanel::customerGone(int place) {
    traceLine("Customer %d leaves unserved", place);
    counter_->changeMood(place, PTCharacter::Angry);
    counter_->walkOut(place);
    IncreaseCustomerCount();
}

void PTPATopPanel::IncreaseCustomerCount() {
    ++finished_;
    bar_->showLeft(left());
}

// With a limit of 60, 12 counted seconds or 12 finished customers leave 48.
int PTPATopPanel::left() const { return limit_ - (timed() ? seconds_ : finished_); }

// finished_ includes those who left unserved, so this says only that everybody is through.
bool PTPATopPanel::allCustomersServed() const { return limitedByCustomers() && finished_ >= limit_; }

void PTPATopPanel::useBooster(int id, Node* button) {
    // The leading :: picks the free function; without it the lookup would stop at this method.
    if (::useBooster(*this, id, button)) checkLevelDoneIn(2);
}

bool PTPATopPanel::levelIsOver() const {
    return scene().child(PlayScene::resultTag) || scene().child(PlayScene::failedTag);
}

// The player first sees why the level ends, and everything that is still in the air arrives.
void PTPATopPanel::checkLevelDoneIn(float seconds) {
    // Only the latest request counts. If a customer is lost one second after another was served,
    // the check due in 1.5 seconds is replaced by one due in 1.
    cancel(endCheck_);
    endCheck_ = after(seconds, [this] { checkLevelDone(); });
}

void PTPATopPanel::checkLevelDone() {
    const bool done = timed() ? timeOver_ : allCustomersServed() && counter_->waiting().empty();
    // Nothing is scheduled here; the next customer who goes, or the clock, asks again.
    if (!done) return;
    // Asks again every 0.1 seconds until the score has settled and no result is up.
    if (!score_->settled() || levelIsOver()) return checkLevelDoneIn(0.1f);
    LevelDone();
}

void PTPATopPanel::LevelDone() {
    // Stored for a win as well; goalMissed alone decides which way it goes.
    keepResults(timed() ? PTGLV::OutOfTime : PTGLV::OutOfCustomers);
    traceLine("The level is %s with a score of %d and %d coins", score_->goalMissed() ? "lost" : "won",
              score_->reached(), score_->earnCoin());
    PauseAllActivity();
    if (score_->goalMissed()) {
        offerSecondChance();
    } else {
        upward().LevelComplete(scene(), score_->earnCoin());
    }
}

void PTPATopPanel::keepResults(int failReason) const {
    PTGLV& results = PTGLV::instance();
    results.setFailReason(failReason);
    results.setEarnCoin(score_->earnCoin());
    results.setGoalArchieved(score_->reached());
    results.setComboCoin(score_->earnCombo());
}

// If a limit has run out too, that becomes the reason instead of RestrictionBroken. A lost
// customer was already lit up in removeCustomer, so only the dustbin and burning rules show their
// spot here.
void PTPATopPanel::SpecialTargetFail(Vec2 spot) {
    if (levelIsOver()) return;
    traceLine("The level is lost: its rule was broken");
    int reason = PTGLV::RestrictionBroken;
    if (timed() && timeOver_) reason = PTGLV::OutOfTime;
    if (allCustomersServed()) reason = PTGLV::OutOfCustomers;
    keepResults(reason);
    PauseAllActivity();
    if (restriction() == Goal::NoDustbin || restriction() == Goal::NoBurning) {
        showWhatBroke(spot, 120, [this] { offerSecondChance(); });
    } else {
        offerSecondChance();
    }
}

// Everything is dark but for the spot, and the rule's icon flies there. The level is held already.
void PTPATopPanel::showWhatBroke(Vec2 spot, float iconAbove, std::function<void()> then) {
    // Callers run PauseAllActivity first. It hides what carries the tutorial tag, and the light
    // added below uses that tag, so pausing afterwards would hide the light.
    bar_->pointAtRestriction(spot + Vec2{0, iconAbove});
    PTWalkthrough* const light = scene().add(std::make_unique<PTWalkthrough>(), 10000, popup::tutorial);
    light->ShowHint({.focus = spot, .circleScale = {0.8f, 1}});
    light->after(4, [light, then = std::move(then)] {
        light->HideHint();
        light->remove();
        then();
    });
}

void PTPATopPanel::offerSecondChance() { upward().CHSecondChance(scene()); }

void PTPATopPanel::ResumeAfterExtraChance() {
    constexpr float enough = 3;  // seconds, to save who or what is about to break the rule again
    traceLine("The level goes on with a second chance");
    boostPanel().ResumeAll();
    if (restriction() == Goal::NoBurning) scene().spareFood(enough);
    if (restriction() == Goal::NoLostCustomer) {
        for (PTCustPopup* const customer : counter_->waiting()) customer->waitAtLeast(enough);
    }
    // Has to come before limit_ is read again, because it may raise LevelGoalValue[1]. seconds_
    // and finished_ keep their values, so what is left depends on the new limit: 60 used up out of
    // 75 leave 15.
    forgiveLostCustomers();
    timeOver_ = false;
    if (LevelGoalValue.size() > 1) limit_ = LevelGoalValue[1];
    bar_->showLeft(left());
    after(1, [this] { ActivateTimer(); });
}

// They come back at once, or the goal might be out of reach. If the player has bought customers, they are among these.
void PTPATopPanel::forgiveLostCustomers() {
    isCustReady = !lost_.empty();
    // limit_ is still the old one here. With 20 customers and 2 lost the new limit is 22, as the
    // lost ones already count in finished_; a value already raised to 25 stays.
    if (limitedByCustomers()) LevelGoalValue[1] = std::max(LevelGoalValue[1], limit_ + static_cast<int>(lost_.size()));
    // Emptying lost_ keeps a later second chance from counting the same customers again.
    counter_->comeAgain(std::exchange(lost_, {}));
}

void PTPATopPanel::PauseAllActivity() {
    // Only hidden, not removed, so that ResumeAllActivity can show it again.
    if (Node* const tutorial = scene().child(popup::tutorial)) tutorial->setVisible(false);
    lowerFlights(*this);
    pauseAllEffectss();
    scene().holdTree();
}

void PTPATopPanel::ResumeAllActivity() {
    if (Node* const tutorial = scene().child(popup::tutorial)) tutorial->setVisible(true);
    resumeAllEffectss();
    scene().releaseTree();
}

void PTPATopPanel::HideServeDish() { hideServedDishes(*this); }

Vec2 PTPATopPanel::getPopupPOS(int place) const { return Counter::bubblePosition(place); }

Vec2 PTPATopPanel::getTargetPosition() const { return bar_->goalPosition(); }

Vec2 PTPATopPanel::getTarget3Position() const { return bar_->restrictionPosition(); }
