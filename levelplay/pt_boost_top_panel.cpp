/*
 * Runs the strip above the kitchen and the opening of a level. StartingHint() leads to
 * BoosterEntry(), where the chosen boosters fly to the right edge, and then to showTarget();
 * callStartView() lets the level begin. During play tapped() passes a touch to openPause() or
 * useSlot(), and ResumeAll() brings markers and counts up to date after a break. The strip's own
 * motions double as a lock: while moving() is true, taps and the back key do nothing.
 */
#include "levelplay/pt_boost_top_panel.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/pt_walkthrough.h"
#include "foundation/windows/taps.h"
#include "leveldata/kitchen_taps.h"
#include "leveldata/progress.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "levelplay/booster_shows.h"
#include "levelplay/flights.h"
#include "levelplay/pause_screen.h"
#include "levelplay/play_scene.h"
#include "levelplay/pt_pa_top_panel.h"
#include "levelplay/target_popup.h"

#include <algorithm>

namespace {
// Heights of the closed board inside content_. It waits at the upper one, far above the row of
// buttons at 606, and comes down by 400.
constexpr float boardUp = 977;
constexpr float boardDown = 577;

// The place at the right edge for the nth booster that lasts the whole level.
Vec2 markerPlace(int number) { return {1102 + 0.8f * WidthAdjust, 530 - 70 * static_cast<float>(number)}; }
}  // namespace

std::unique_ptr<PTBoostTopPanel> PTBoostTopPanel::create() {
    // The constructor is private, so std::make_unique could not call it.
    return std::unique_ptr<PTBoostTopPanel>(new PTBoostTopPanel);
}

PTBoostTopPanel::PTBoostTopPanel() : tutorial_(*this) {
    // Tournament points are counted per level, so a new strip starts them at zero.
    UserTRMScoreCount = 0;
    content_ = add(std::make_unique<Layer>(), 110);
    content_->setPosition(0, HeightAdjust);
    pauseButton_ = createTPSprite(content_, "PATopPauseBTN.png", {1095 + 0.8f * WidthAdjust, 606}, 20);
    addSlots();
    createBoosterPanel();
    // All three badges are built even when their event is not running, just hidden. The setters
    // can therefore write to their labels without a null check.
    const bool tournament = WhichTournamentStarted > 0;
    tournamentScore_ =
        addBadge(formatted("TRMStartPopup_Target%dIcon.png", WhichTournamentStarted), 880, tournament, 0);
    flowerScore_ =
        addBadge("BPE_FlowerScore.png", 950, getTimerStatus(iceCreamSlot) && settings().getBool("BPEventStarted"), 0);
    aquariumScore_ =
        addBadge("MEvent_LevelPAIcon.png", 1020, getTimerStatus(aquariumSlot) && settings().getBool("MEventStarted"),
                 MEvent_UserScoreCounter);

    closedBoard_ = createTPSprite(content_, "JX2_ResCloseBoard.png", {80 - WidthAdjust + NotchPixel, boardUp});
    closedBoard_->setVisible(false);
    writeText(closedBoard_, "CLOSED", {closedBoard_->size().width / 2, 18},
              {.font = "MyriadPro-Bold.otf",
               .size = 27,
               .box = {115, 27},
               .colour = {},
               .outline = {167, 0, 14},
               .outlineWidth = 2});

    // The tutorial hears of a touch as soon as it begins, wherever it is; the buttons react when
    // it ends.
    listen({.began =
                [this](const Touch&) {
                    tutorial_.tappedAnywhere();
                    return true;
                },
            .ended = [this](const Touch& touch) { tapped(ownPoint(touch.at)); }});
    onBackKey([this] {
        if (!moving()) openPause();
        return true;
    });
    // levelPanel() reads parent(), which is not set while the constructor runs. The delay gives
    // PlayScene time to add the strip first.
    after(0.1f, [this] { StartingHint(); });
}

// The cast is unchecked: the strip must be a direct child of a PlayScene.
PTPATopPanel& PTBoostTopPanel::levelPanel() const { return static_cast<PlayScene*>(parent())->panel(); }

void PTBoostTopPanel::addSlots() {
    for (std::size_t i = 0; i < slots_.size(); ++i) {
        const int booster = inLevelBoosters[i];
        MSSprite* const slot = createTPSprite(content_, "PABooasterBg.png",
                                              {40 + 80 * static_cast<float>(i) - 0.8f * WidthAdjust, 611}, 1);
        slot->setScale(0.9f);
        // The tag is the booster's id, by which slotPosition() and useSlot() know the slot. The
        // identity is what hints and tutorials refer to: 2010, 2011 and 2012 from left to right.
        slot->setTag(booster);
        slot->setIdentity(firstSlotIdentity + static_cast<int>(i));
        MSSprite* const picture = createTPSprite(slot, getBoosterImage(booster), middleOf(slot), 1);
        MSSprite* const plate = createTPSprite(slot, "PABooasterNumBG.png", {80, 55}, 1);
        counts_[i] = writeText(plate, "0", middleOf(plate),
                               {.font = fonts::light,
                                .size = 30,
                                .box = {35, 35},
                                .colour = {},
                                .outline = {162, 0, 165},
                                .outlineWidth = 2,
                                .bold = true});
        // A locked slot keeps its count label, hidden along with the plate, so refreshLbl() can
        // treat all slots alike.
        if (isBoosterLocked(booster)) {
            slot->setTexture("Boost_PALock.png");
            picture->setVisible(false);
            plate->setVisible(false);
        }
        slots_[i] = slot;
    }
    refreshLbl();
}

void PTBoostTopPanel::refreshLbl() {
    for (std::size_t i = 0; i < slots_.size(); ++i) {
        const int booster = inLevelBoosters[i];
        const int held = getBooster(booster);
        // The lollipop is not sold here. With none in stock it shows a faint "0" at opacity 150,
        // while the other two show a larger "+" at 220.
        const bool forSale = held < 1 && booster != booster::lollipop;
        counts_[i]->setText(forSale ? "+" : formatted("%d", held));
        counts_[i]->setScale(forSale ? 1.5f : 1);
        slots_[i]->setOpacity(held > 0 || isBoosterLocked(booster) ? 255 : forSale ? 220 : 150);
    }
}

// The booster must be one of inLevelBoosters, because the slot is looked up by its tag.
Vec2 PTBoostTopPanel::slotPosition(int booster) const { return content_->child(booster)->worldPosition(); }

void PTBoostTopPanel::createBoosterPanel() {
    for (std::size_t i = 0; i < markers_.size(); ++i) {
        // Markers get no place yet; showMarker() gives them one in the order in which they appear.
        MSSprite* const marker = createTPSprite(content_, "PABooasterBg.png", {}, 1);
        marker->setScale(0.8f);
        marker->setVisible(false);
        addSmallBoosterShow(marker, lastingBoosters[i]);
        Particles* const shine = marker->add(std::make_unique<Particles>("TopPanelShine.plist"), 101, 101);
        shine->setPosition(middleOf(marker));
        shine->stop();
        markers_[i] = marker;
    }
}

// Ignores boosters that don't last the whole level and markers that are already visible, so
// callers may repeat it freely.
void PTBoostTopPanel::showMarker(int booster) {
    const auto found = std::find(lastingBoosters.begin(), lastingBoosters.end(), booster);
    if (found == lastingBoosters.end()) return;
    MSSprite* const marker = markers_[static_cast<std::size_t>(found - lastingBoosters.begin())];
    if (marker->visible()) return;
    // Counted before this marker becomes visible, so the number is the next free place: the first
    // marker stands at height 530, the second at 460, the third at 390.
    const auto shown = std::count_if(markers_.begin(), markers_.end(), [](const Node* m) { return m->visible(); });
    marker->setPosition(markerPlace(static_cast<int>(shown)));
    marker->setVisible(true);
    marker->childAs<Particles>(101)->start();
}

Text* PTBoostTopPanel::addBadge(const std::string& picture, float x, bool shown, int score) {
    MSSprite* const badge =
        createTPSprite(content_, shown ? picture : "EmptyDot.png", {0.8f * WidthAdjust + x - NotchPixel, 606}, 20);
    badge->setScale(0.7f);
    badge->setVisible(shown);
    createTPSprite(badge, "AllEventPAIconBack.png", middleOf(badge), -1);
    MSSprite* const plate =
        createTPSprite(badge, "TRMStartPopup_TargetIconCounter.png", {0.8f * badge->size().width, 10}, 1);
    return writeText(plate, formatted("%d", score), middleOf(plate),
                     {.size = 35, .box = {40, 35}, .colour = {127, 62, 50}});
}

void PTBoostTopPanel::setTRMTargetScore() { tournamentScore_->setText(formatted("%d", UserTRMScoreCount)); }

void PTBoostTopPanel::setBPETargetScore() { flowerScore_->setText(formatted("%d", ++BPE_UserScoreCounter)); }

// Each call stands for one item and raises the counters itself, unlike setTRMTargetScore(), which
// shows points added elsewhere. An item outside the array makes at() throw.
void PTBoostTopPanel::setMEventItemScore(int item) {
    ++MEvent_UserItemCounter.at(static_cast<std::size_t>(item));
    aquariumScore_->setText(formatted("%d", ++MEvent_UserScoreCounter));
}

void PTBoostTopPanel::StartingHint() {
    // The entry is scheduled whether or not a hint opens; the hint adds only the callback for its
    // closing.
    after(0.1f, [this] { BoosterEntry(); });
    PTWalkthrough* const hint = showFirstTimeHint(*this);
    if (hint) hint->closedByTap = [this] { levelPanel().ResumeAllActivity(); };
}

void PTBoostTopPanel::BoosterEntry() {
    const std::vector<int>& chosen = PTGLV::instance().getEnableBoosters();
    if (chosen.empty()) return run(seq(wait(0.2f), call([this] { showTarget(); })));

    levelPanel().PauseAllActivity();
    MSSprite* const dimmer = createBackdrop(this, "Complete_PopupBg.png");
    dimmer->setZ(-1);
    const int count = static_cast<int>(chosen.size());
    for (int i = 0; i < count; ++i) flyIn(chosen[static_cast<std::size_t>(i)], i, count);

    // The flights start 0.08 seconds apart, and everything that follows is stretched by that. With
    // three boosters the last picture is gone after 4.06 seconds, the words after 4.69, and the
    // target comes at 4.74. Change one of these times and the others must be checked.
    const float together = 0.08f * static_cast<float>(count);
    MSSprite* const words = createTPSprite(this, "JX2BoosterActivatedTextIMG.png", {568, 320}, 10);
    words->setScale(0);
    words->run(seq(scaleTo(1, 1).eased(Ease::BackOut), moveTo({568, 500}, 1), wait(together + 1.75f),
                   moveTo({568, 900}, 0.7f).eased(Ease::BackIn), ::remove()));
    // Run on the strip itself, so that moving() keeps the pause button and the slots closed until
    // the target is shown.
    run(seq(wait(together + 4.5f), call([this, dimmer] {
                dimmer->remove();
                showTarget();
            })));
}

void PTBoostTopPanel::flyIn(int booster, int index, int count) {
    // Centres the row on 568. The halving is in whole numbers: three pictures start at 418, 568
    // and 718, two at 493 and 643, a single one at 568.
    const float spread = count == 3 ? -150 : -75;
    const Vec2 start{568 + spread * static_cast<float>(count / 2) + 150 * static_cast<float>(index),
                     220 - HeightAdjust};
    // This matches the place that showMarker() will choose, provided that the pictures land in the
    // order of their index and no marker was visible before. The later start of each picture
    // ensures that order.
    const Vec2 end = markerPlace(index);
    const float delay = 0.08f * static_cast<float>(index) + 2;

    MSSprite* const picture = createTPSprite(content_, getBoosterImage(booster), start, 10);
    picture->setScale(0);
    MSSprite* const glow = createTPSprite(picture, "JX2BoosterActivatedBack.png", middleOf(picture), -1);
    glow->setScale(0.33f);
    glow->run(seq(wait(delay + 1), fadeOut(0.5f)));
    // The picture shrinks to 0.8, the scale of the marker, which appears beneath it just before it
    // vanishes.
    picture->run(seq(wait(delay), both(scaleTo(2, 0.2f), jump(10, 0.3f)), wait(0.5f),
                     both(bezierTo(start, bow(start, end), end, 1).eased(Ease::SineOut), scaleTo(0.8f, 1)),
                     call([this, booster] { showMarker(booster); }), scaleTo(0, 0.1f), ::remove()));
}

void PTBoostTopPanel::showTarget() {
    // Needed although BoosterEntry() may have paused already: without chosen boosters the level
    // has not been held on this path.
    levelPanel().PauseAllActivity();
    add(std::make_unique<TargetPopup>(), 10000);
}

void PTBoostTopPanel::callStartView() {
    levelPanel().ResumeAllActivity();
    levelPanel().StartView();
}

void PTBoostTopPanel::ResumeAll() {
    // Boosters switched on during the break get their markers here; those shown earlier are left
    // as they are.
    for (const int booster : PTGLV::instance().getEnableBoosters()) showMarker(booster);
    refreshLbl();
    levelPanel().ResumeAllActivity();
}

void PTBoostTopPanel::tapped(Vec2 at) {
    if (moving()) return;
    // checkForHintTap() stands last, so it is asked only about a button that was really hit, and
    // for a slot only if it is unlocked.
    if (isTapped(this, pauseButton_, at) && checkForHintTap(pauseButton_->getIdentity())) return openPause();
    for (MSSprite* const slot : slots_) {
        const bool counts =
            isTapped(this, slot, at) && !isBoosterLocked(slot->tag()) && checkForHintTap(slot->getIdentity());
        if (counts && !slot->moving()) return useSlot(*slot);
    }
}

void PTBoostTopPanel::openPause() {
    TapEffect(pauseButton_);
    ButtonSound();
    levelPanel().HideServeDish();
    // The last to move in its frame holds the level, so that a break costs nobody a moment of their time.
    const auto hold = [this] {
        if (levelPanel().levelIsOver()) return;  // it ended first, and the window that let it go on is still leaving
        levelPanel().PauseAllActivity();
        add(std::make_unique<PauseScreen>(), 1000, PauseScreen::ownTag);
    };
    // The wait leaves time for the tap effect and also makes moving() true, so a second tap can't
    // open another break. The level runs on meanwhile, which is why hold() looks again whether it
    // is over.
    run(seq(wait(0.3f), call([this, hold] { after(0, hold); })));
}

void PTBoostTopPanel::useSlot(MSSprite& slot) {
    const int booster = slot.tag();
    const bool held = getBooster(booster) > 0;
    if (!held && booster == booster::lollipop) return;
    Sound_CommonTap();
    TapEffect(&slot);
    if (!held) return sell(booster);
    // An empty motion that serves as a lock: tapped() skips a moving slot, so the same booster
    // can't be used again for 0.7 seconds.
    slot.run(wait(0.7f));
    levelPanel().useBooster(booster, &slot);
    // Comes after the use, which may have changed the stock.
    refreshLbl();
    tutorial_.used(slot.getIdentity());
}

void PTBoostTopPanel::sell(int booster) {
    // Checked before anything is paused; otherwise the level would stand still with no window to
    // resume it.
    if (!upward().BoosterPurchaseSingle) return;
    levelPanel().HideServeDish();
    levelPanel().PauseAllActivity();
    add(upward().BoosterPurchaseSingle(booster), 1000, PauseScreen::ownTag);
}

void PTBoostTopPanel::RestaurantCloseEffect() {
    // Visibility also records that the board is down or on its way, so repeated calls don't start
    // the move again.
    if (closedBoard_->visible()) return;
    closedBoard_->setVisible(true);
    closedBoard_->run(moveTo({closedBoard_->position().x, boardDown}, 1));
}

void PTBoostTopPanel::RestaurantCloseEffectReset() {
    if (!closedBoard_->visible()) return;
    // The board may still be coming down; a move left running would carry it away from the place
    // set below.
    closedBoard_->stopMotions();
    closedBoard_->setVisible(false);
    closedBoard_->setPosition(closedBoard_->position().x, boardUp);
}
