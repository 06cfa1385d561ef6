/*
 * Decides what the player sees on the truck map and in which order things open by themselves.
 * Trucks whose keys are earned are opened first, then the road and top panel are built, and after
 * a short delay one of three things follows: a celebration, an automatic popup, or the levels
 * again. Taps on the road end in answer(), popups asked for by id in OpenPopup(), and closing one
 * of those can lead back to the levels. newTruck_, awaitsParty_ and levelsWereOpen_ carry the
 * state between these steps, so that nothing covers a celebration and interrupted levels come
 * back.
 */
#include "truckmap/truck_selection.h"

#include "cloud/sync_progress.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/truck_packs.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/walk_through_hint.h"
#include "leveldata/keys.h"
#include "leveldata/trucks.h"
#include "levelscreen/pt_start_screen.h"
#include "truckmap/all_event_list_popup.h"
#include "truckmap/auto_popups.h"
#include "truckmap/early_unlock.h"
#include "truckmap/hub_popups.h"
#include "truckmap/hub_tutorials.h"
#include "truckmap/pack_download.h"
#include "truckmap/truck_fetch.h"
#include "truckmap/truck_road.h"
#include "truckmap/truck_stand.h"
#include "truckmap/ui_top_panel.h"

#include <algorithm>
#include <iterator>
#include <span>
#include <utility>

namespace {

constexpr std::size_t trucksOnFirstPage = 20;
constexpr int popupZ = 999;

// Whether the running truck had all its keys when its levels were last opened.
bool wasFinished = false;

// The sequence has to hold at least 20 trucks, since first() and subspan() don't check. Any page
// but 1 gets the rest.
std::span<const int> trucksOf(int page) {
    const std::span<const int> all = TruckSequence;
    return page == 1 ? all.first(trucksOnFirstPage) : all.subspan(trucksOnFirstPage);
}

// Index 19 is the last of page 1, index 20 the first of page 2.
int pageOf(int truck) { return getTruckIndex(truck) < static_cast<int>(trucksOnFirstPage) ? 1 : 2; }

std::unique_ptr<Scene> createPage(int page) {
    return page == 1 ? TruckSelection::createScene() : TruckSelection2::createScene();
}

bool isOpen(int truck) { return getTruckState(truck) == TruckState::Open; }

std::vector<int> openOnes(std::span<const int> trucks) {
    std::vector<int> open;
    std::ranges::copy_if(trucks, std::back_inserter(open), isOpen);
    return open;
}

// Where the player goes on: at the last open truck that still hides a key.
int truckToPlay(std::span<const int> trucks) {
    const std::vector<int> open = openOnes(trucks);
    // Searched from the back: with A, B and C open and only C complete, this finds B.
    const auto unfinished = std::find_if_not(open.rbegin(), open.rend(), hasAllKeys);
    if (unfinished != open.rend()) return *unfinished;
    // With every open truck complete it is the last of them. A page with nothing open yet gives
    // its first truck, so the result may be a locked one.
    return open.empty() ? trucks.front() : open.back();
}

int truckAfter(int finished, std::span<const int> trucks) {
    // The open ones from the finished truck on, which is itself open[0], so open[1] is the next.
    // If it stands on the other page the list is empty, and the usual choice applies.
    const std::vector<int> open = openOnes({std::ranges::find(trucks, finished), trucks.end()});
    return open.size() > 1 ? open[1] : truckToPlay(trucks);
}

// True once after each level.
bool comesFromLevel() {
    constexpr auto key = "isLevelAutoOpenComplete";
    if (!settings().getBool(key)) return false;
    settings().setBool(key, false);
    settings().flush();
    return true;
}

// False while its pack is missing.
bool makeRunning(int truck) {
    // Nothing is changed before both checks have passed, so after a failure the previous truck is
    // still the running one.
    if (!isTruckDownloaded(truck) || !loadTruckResource(truck)) return false;
    RunningTruck = truck;
    WhichLevel = getLevelToPlay(truck);
    return true;
}

}  // namespace

std::unique_ptr<Scene> TruckSelection::createScene() { return sceneWith<TruckSelection>(); }
std::unique_ptr<Scene> TruckSelection2::createScene() { return sceneWith<TruckSelection2>(); }

std::unique_ptr<Scene> createTruckMap(int truck) {
    // This only looks; the page's constructor opens them. Choosing the page of the first earned
    // truck lets that truck be celebrated there.
    const std::vector<int> earned = earnedTrucks();
    return createPage(pageOf(earned.empty() ? truck : earned.front()));
}

TruckSelection::TruckSelection(int page) {
    // This comes before the road is built and before any truck is chosen, because both depend on
    // which trucks are open.
    const std::vector<int> newTrucks = openEarnedTrucks();
    const bool afterLevel = comesFromLevel();
    // Complete now but not when its levels were opened, so replaying a truck that was already
    // complete doesn't count.
    const bool justFinished = afterLevel && !wasFinished && hasAllKeys(RunningTruck);

    createBackdrop(this, "TruckMapBG.png")->setPosition(size().width / 2, size().height / 2);
    addRoad(page);
    buildTopPanel();
    add(std::make_unique<PackDownload>(*this));
    const auto mustWait = [this] {  // none of these would come back on the new page
        return awaitsParty_ || topPanel_->child(popup::plates) || child(popup::update) || child(popup::loginGift) ||
               WalkThroughHint::running();
    };
    SyncProgress::watchFor(
        *this, [page] { return createPage(page); }, mustWait);
    onBackKey([this] {
        goHome();
        return true;
    });

    const auto trucks = trucksOf(page);
    const int selected = justFinished ? truckAfter(RunningTruck, trucks) : truckToPlay(trucks);
    road_->select(selected, 0);
    // The first new truck that stands on this page is celebrated. Others that opened with it
    // simply stand open.
    const auto newTruck =
        std::ranges::find_if(newTrucks, [this](int truck) { return road_->standOf(truck) != nullptr; });
    const bool backToLevels = afterLevel && !justFinished && newTruck == newTrucks.end();
    if (newTruck != newTrucks.end()) {
        newTruck_ = NewTruck::Celebrating;
        awaitsParty_ = true;
        // Its saved status is already open. The stand goes back to its locked look, because
        // celebrateOpening() needs a lock to shake off.
        road_->standOf(*newTruck)->show(TruckState::Locked);
        after(0.6f, [this, truck = *newTruck] { celebrate(truck); });
    } else {
        after(0.6f, [this, backToLevels] { autoOpenChecks(backToLevels); });
    }
    // The page is made behind the loading overlay, while the last screen still runs.
    run(call([this, afterLevel, selected, backToLevels] {
        isHintAvailable = false;
        HintIdentity = -1;
        // After a level the truck just played stays the running one, even when another is selected
        // on the road.
        if (!afterLevel && isOpen(selected)) makeRunning(selected);
        playMusic("mainscreen music_qv.mp3");
        openUrgentPopup(backToLevels);
    }));
}

void TruckSelection::addRoad(int page) {
    const bool first = page == 1;
    const auto tapped = [this](int truck) { answer(truck); };
    const auto turn = [first] { upward().showLoading([first] { return createPage(first ? 2 : 1); }); };
    const auto goesOn = first ? TruckRoad::Goes::Right : TruckRoad::Goes::Left;
    road_ = add(std::make_unique<TruckRoad>(size(), trucksOf(page), goesOn, tapped, turn));
}

void TruckSelection::buildTopPanel() {
    if (topPanel_) topPanel_->remove();
    topPanel_ = add(std::make_unique<UI_TopPanel>(*this), 1);
}

void TruckSelection::openUrgentPopup(bool backToLevels) {
    const auto urgent = takeUrgentPopup();
    if (!urgent) return;
    OpenPopup(*urgent);
    // Set after OpenPopup(), because closePopups() in there can only raise the flag. Closing the
    // popup then uses it up.
    levelsWereOpen_ = backToLevels;
}

void TruckSelection::autoOpenChecks(bool backToLevels) {
    // The end of the celebration asks again. With a popup open, this check is dropped rather than
    // put off.
    if (newTruck_ == NewTruck::Celebrating || hasPopup()) return;
    const auto* const events = topPanel_->childAs<AllEventListPopup>("AllEventScroll");
    if (events && events->awaitsItems()) {
        // Tutorials and popups wait until the event list has its items, asking again every 0.1 s.
        after(0.1f, [this, backToLevels] { autoOpenChecks(backToLevels); });
        return;
    }
    // At most one thing opens: a tutorial comes before a due popup, and that before the levels.
    if (startHubTutorial(*this)) return;
    if (const auto due = takeDuePopup()) {
        OpenPopup(*due);
        levelsWereOpen_ = backToLevels;
    } else if (backToLevels) {
        CheckForOpenLevelScreen(true);
    }
}

void TruckSelection::answer(int truck) {
    ButtonSound();
    switch (getTruckState(truck)) {
        case TruckState::Open:
            return openTruck(truck);
        case TruckState::Next:
            return offerEarlyUnlock(truck);
        case TruckState::Locked:
            return tell("Keys open this truck. Win levels to earn them!");
    }
}

bool TruckSelection::hasPopup(int except) const {
    const auto isPopup = [except](const auto& part) {
        // Popups hang either on the map or on the panel, so both are searched. A running
        // TruckFetch counts as one, and a popup that is just closing can be passed over by its
        // tag.
        const bool covers = dynamic_cast<const Window*>(part.get()) || dynamic_cast<const TruckFetch*>(part.get());
        return covers && (except == noTag || part->tag() != except);
    };
    return std::ranges::any_of(children(), isPopup) || std::ranges::any_of(topPanel_->children(), isPopup);
}

void TruckSelection::visit(int truck) {
    if (road_->standOf(truck) && isOpen(truck) && !hasPopup()) openTruck(truck);
}

void TruckSelection::openTruck(int truck) {
    // Without the truck's pack the levels can't open, so the player is asked about the pack
    // instead.
    if (!makeRunning(truck)) return PackDownload::ask(*this, truck);
    road_->select(truck);
    const float longest = TruckFetch::ask(truck);
    // Zero means that there is nothing to wait for.
    if (longest == 0) return openLevels();
    const auto goOn = [this, truck] {
        WhichLevel = getLevelToPlay(truck);
        // Something else may have opened during the wait, and the levels don't go on top of it.
        if (!hasPopup()) openLevels();
    };
    add(std::make_unique<TruckFetch>(truck, longest, goOn), popupZ);
}

void TruckSelection::openLevels() {
    if (child(popup::levels)) return;
    newTruck_ = NewTruck::None;
    // Kept outside the object, since the page that compares it after the level is a new one.
    wasFinished = hasAllKeys(RunningTruck);
    add(std::make_unique<PTStartScreen>(), popupZ, popup::levels);
}

void TruckSelection::offerEarlyUnlock(int truck) {
    EarlyUnlock* const offer = add(std::make_unique<EarlyUnlock>(truck), popupZ, popup::earlyUnlock);
    offer->onClosed([this, truck] {
        // Closing the offer without opening the truck ends here too.
        if (!isOpen(truck)) return;
        buildTopPanel();  // a truck more may bring an event
        celebrate(truck);
    });
}

void TruckSelection::celebrate(int truck) {
    // Otherwise the end of an earlier party would clear awaitsParty_ in the middle of this one.
    cancel(endOfParty_);
    awaitsParty_ = true;
    if (hasPopup()) return void(after(0.1f, [this, truck] { celebrate(truck); }));  // nothing covers it
    newTruck_ = NewTruck::Celebrating;
    road_->celebrate(truck);
    constexpr float party = 2.5f;
    endOfParty_ = after(party, [this] {
        awaitsParty_ = false;
        // If the levels were opened meanwhile, newTruck_ is already None and stays so. Seen keeps
        // a forced check from leading away to the levels.
        if (newTruck_ == NewTruck::Celebrating) newTruck_ = NewTruck::Seen;
        autoOpenChecks(false);
    });
}

void TruckSelection::tell(const std::string& text) {
    // While one message is up, further ones are dropped.
    if (!child(popup::alert)) add(std::make_unique<AleartMsgCommon>(text), popupZ, popup::alert);
}

void TruckSelection::goHome() {
    if (upward().MainScreen) stage().fadeTo(upward().MainScreen(), 1);
}

void TruckSelection::closePopups() {
    // Remembers levels that are open now without losing an earlier true.
    levelsWereOpen_ |= child(popup::levels) != nullptr;
    for (Node* const part : childList()) {
        if (part->tag() >= popup::firstOther && part->tag() <= popup::lastOther) part->remove();
    }
    for (Node* const part : topPanel_->childList()) {
        if (part->tag() >= popup::firstEvent && part->tag() <= popup::lastEvent) part->remove();
    }
}

void TruckSelection::OpenPopup(int id, int argument) {
    // A popup that is already open isn't opened twice, and nothing replaces the update prompt.
    if (child(id) || topPanel_->child(id) || child(popup::update)) return;
    closePopups();
    Node* const home = id <= popup::lastEvent ? static_cast<Node*>(topPanel_) : this;  // events talk to the panel
    home->add(createHubPopup(id, argument), popupZ, id)->onClosed([this, id] {
        if (id == popup::loginGift) {  // the next automatic popup follows it
            // The flag is handed over and cleared in one go, so the levels can't come back twice
            // for it.
            after(0.1f, [this] { autoOpenChecks(std::exchange(levelsWereOpen_, false)); });
        } else if (!hasPopup(id) && !WalkThroughHint::running()) {
            // Closing the rating popup forces the levels open; after others they return only if
            // they were open before.
            CheckForOpenLevelScreen(id == popup::rating);
        }
    });
}

void TruckSelection::CheckForOpenLevelScreen(bool force) {
    const bool wereOpen = std::exchange(levelsWereOpen_, false);
    // Levels that were interrupted come back in any case. A forced opening gives way to a new
    // truck, whether it is being celebrated or has just been.
    if (!wereOpen && (!force || newTruck_ != NewTruck::None)) return;
    road_->select(RunningTruck);
    openLevels();
}
