/*
 * Plays the truck map while something cuts in: a resting finger, a cloud sync that falls due, an
 * update, a purchase during a new truck's party. A test usually sets the player's progress, shows
 * the map, lets game time run with pass() and then compares front(), the tag of the frontmost
 * window, where 0 stands for the bare map. A sync is made due by raising isDataSyncFirstTime at a
 * chosen moment, and isSyncing() tells whether its card has come. The waits are part of each test,
 * since they decide what is still under way when the interruption arrives.
 */
#include "events/achievements/achievements.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/progress/cloud_flags.h"
#include "tests/game/event_map.h"

namespace {

constexpr int winter = 35;
constexpr int allEvents = 12;  // trucks

// A host that says yes to the version check and leaves other calls to LocalHost. With it
// connected, the tests expect popup::update on the map.
struct AppWithUpdate : LocalHost {
    AppWithUpdate() : LocalHost([] {}) {}

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        return method == "CheckInstalledAppVersion" ? true : LocalHost::call(classPath, method, signature, arguments);
    }
};

// What comes between the player and the map: a second finger, the cloud, an update.
class MapInterruptions : public EventMap {
protected:
    // Tries a caption before a picture, so one helper serves both. When neither is in sight the
    // test fails here but goes on with the point {0, 0} instead of following a null pointer.
    static Vec2 placeOf(const std::string& what) {
        const Node* const node = seeText(what) ? seeText(what) : seePicture(what);
        EXPECT_TRUE(node) << what;
        return node ? middleOnStage(*node) : Vec2{};
    }
    static bool isOnMap() { return seePicture("MapHome.png"); }
    // The lock is sought under the parent of the truck's own picture, so the lock of a neighbour
    // doesn't count. The truck has to be in sight when this is called, because its picture is
    // followed straight to the parent.
    static bool isLocked(int truck) {
        return find(seePicture(formatted("MapTruck%d.png", truck))->parent(), "MapLock.png");
    }
    static bool isSyncing() { return seePicture("STP_SignInBTN.png"); }

    // The setting is stored before the sign-in, so that whatever the sign-in sets off already
    // finds it.
    void signIn() {
        settings().setInt("UDFBLoginReward_", 1);
        demoClass::signIn();
        pass(0.5f);
    }
    void tapPlay() { tapAt({913, 78}); }
};

TEST_F(MapInterruptions, TwoTrucksAtOnceOpenOneAtItsOwnLevel) {
    signIn();
    setReachLevel(winter, 10);
    settings().setBool("TruckDoc_3", true);
    enter(2);
    const Vec2 first = placeOf("MapTruck35.png"), second = placeOf("MapTruck3.png");
    stage().touchBegan(0, first);
    // The second finger comes down before the first is lifted, so both trucks are held at the same
    // time.
    stage().touchBegan(1, second);
    stage().touchEnded(0, first);
    stage().touchEnded(1, second);
    pass(2);
    EXPECT_EQ(front(), popup::levels);
    // It is left open which truck wins, but truck and level must belong together: if truck 35
    // runs, WhichLevel has to be 10.
    EXPECT_EQ(WhichLevel, getReachLevel(RunningTruck));
}

TEST_F(MapInterruptions, ARestingFingerDoesNotCancelTheLevel) {
    for (const std::string& resting : {std::string("TruckMapSignpost.png"), GetEventIconImage(event::pickPlate)}) {
        SCOPED_TRACE(resting);
        enter(20);
        const Vec2 at = placeOf(resting);
        // Finger 1 stays down while the truck is chosen and play is tapped. It is lifted 0.3
        // seconds later, when the level is on its way but the map may still be there, and that
        // release must not call the level off.
        stage().touchBegan(1, at);
        press("MapTruck20.png");
        ASSERT_EQ(front(), popup::levels);
        tapPlay();
        pass(0.3f);
        stage().touchEnded(1, at);
        pass(5);
        EXPECT_FALSE(isOnMap());
    }
}

TEST_F(MapInterruptions, ARestingFingerDoesNotSpoilATutorial) {
    for (std::size_t i = 0; i < 7; ++i) setTruckStatus(TruckSequence[i], 1);
    stage().show(upward().TruckMap(winter));
    pass(0.2f);
    // The finger lands 0.2 seconds after the map was shown, before the check that the tutorial
    // runs. Neither the touch nor its release may stop the tutorial or leave a window open.
    stage().touchBegan(1, {568, 280});
    pass(1);
    ASSERT_TRUE(WalkThroughHint::running());
    stage().touchEnded(1, {568, 280});
    pass(1);
    EXPECT_EQ(front(), 0);
}

TEST_F(MapInterruptions, TheSyncCardWaitsForALevelThatStarts) {
    signIn();
    enter(1);
    press("MapTruck35.png");
    tapPlay();
    pass(0.3f);
    // The sync falls due between the tap on play and the level. The map must be left all the same,
    // and the card is expected at the next visit.
    isDataSyncFirstTime = true;
    pass(5);
    EXPECT_FALSE(isOnMap());
    enterWithTutorial(1);
    EXPECT_TRUE(isSyncing());
}

TEST_F(MapInterruptions, TheSyncCardWaitsForTheEndOfThePlates) {
    signIn();
    enter(allEvents);
    openRow(event::pickPlate);
    press("Free Play", 0.1f);
    // Raised 0.1 seconds after the tap, while the plates are still being opened. Six seconds later
    // they must be in front, and the card may follow once they are closed.
    isDataSyncFirstTime = true;
    pass(6);
    EXPECT_EQ(front(), popup::plates);
    dropWindows();
    EXPECT_TRUE(isSyncing());
}

TEST_F(MapInterruptions, TheSyncCardWaitsForAVideosReward) {
    signIn();
    enter(1);
    upward().LevelComplete(*stage().scene(), 100);
    pass(4);
    // Read just before the doubling, so that the difference at the end is the video's 100 coins
    // alone.
    const int coins = getCoin();
    press("x2", 0.3f);
    isDataSyncFirstTime = true;
    // The check of the coins follows at the very moment the card appears, so a reward paid after
    // the card would fail the test.
    EXPECT_TRUE(passUntil([] { return isSyncing(); }, 5));
    EXPECT_EQ(getCoin(), coins + 100);
}

TEST_F(MapInterruptions, TheSyncCardWaitsForTheEndOfATutorial) {
    signIn();
    enterWithTutorial(7);
    ASSERT_TRUE(WalkThroughHint::running());
    isDataSyncFirstTime = true;
    EXPECT_FALSE(followTutorial().empty());
    dropWindows();
    // Here the lowered flag, not the card, shows that the sync was taken up after the tutorial.
    EXPECT_FALSE(isDataSyncFirstTime);
}

TEST_F(MapInterruptions, TheSyncCardWaitsForANewTruckThoughAnotherOnesLevelsWereOpened) {
    const int earned = TruckSequence[1];
    signIn();
    enter(1);
    setReachLevel(winter, 10);
    // Ten levels with three stars each earn the next truck. Its lock stays on the map until its
    // party has been seen.
    for (int level = 1; level <= 10; ++level) setNumberOfStar(winter, level, 3);
    stage().show(upward().TruckMap(winter));
    pass(0.3f);
    press("MapTruck35.png");
    isDataSyncFirstTime = true;
    pass(1);
    ASSERT_EQ(front(), popup::levels);
    dropWindows();
    // The levels window held the party up, so the lock is still there. The card is awaited next,
    // and at the moment it comes the lock must be gone.
    EXPECT_TRUE(isLocked(earned));
    EXPECT_TRUE(passUntil([] { return isSyncing(); }, 4));
    EXPECT_FALSE(isLocked(earned));
}

TEST_F(MapInterruptions, TheSyncCardWaitsForWhatComesFirst) {
    connectHost(std::make_unique<AppWithUpdate>());
    demoClass::signIn();  // before anything was paid, which the cloud would know
    pass(0.5f);
    settings().setBool("GiveLoginReward", true);
    // The popups come in this order over two visits: the update at the first, the login gift at
    // the second. The sync is made due again for each round, and its card has to wait both times.
    for (const int first : {popup::update, popup::loginGift}) {
        isDataSyncFirstTime = true;
        enterWithTutorial(1);
        pass(3);
        ASSERT_EQ(front(), first);
        dropWindows();
        EXPECT_TRUE(isSyncing());
    }
}

TEST_F(MapInterruptions, ANewTruckIsSeenBetweenWhatOpensByItself) {
    enter(1);
    // Fifty served customers bring the achievements window. With the login gift and the earned
    // truck, three things now want the player's attention at once.
    for (int i = 0; i < 50; ++i) addAchievementServeCustomer();
    setReachLevel(winter, 10);
    for (int level = 1; level <= 10; ++level) setNumberOfStar(winter, level, 3);
    settings().setBool("isLevelAutoOpenComplete", true);
    settings().setBool("GiveLoginReward", true);
    stage().show(upward().TruckMap(winter));
    pass(0.5f);
    ASSERT_EQ(front(), popup::loginGift);
    ASSERT_TRUE(passUntil([] { return front() == 0; }, 12));
    EXPECT_TRUE(isLocked(3));
    // Looks every tenth of a second for 2.5 seconds, so that a window which opens only briefly
    // over the party is noticed too.
    for (int tenths = 0; tenths < 25; ++tenths) {
        ASSERT_EQ(front(), 0) << tenths;
        pass(0.1f);
    }
    EXPECT_FALSE(isLocked(3));
    pass(1.5f);
    ASSERT_EQ(front(), popup::achievements);
    press("UICommonCloseBTN.png");
    EXPECT_EQ(front(), 0) << "the map stays at the new truck";
}

TEST_F(MapInterruptions, ATruckCanBeBoughtBeforeTheEarnedOneIsSeen) {
    const int earned = TruckSequence[1], bought = TruckSequence[2];
    enter(1);
    setReachLevel(winter, 10);
    for (int level = 1; level <= 10; ++level) setNumberOfStar(winter, level, 3);
    for (int frames = 0; frames < 6; ++frames) {  // one celebration may begin just before or after the other
        // Locks both trucks again, so that each round starts alike. The diamonds for one purchase
        // are added anew as well, since the round before spent them.
        for (const int truck : {earned, bought}) setTruckStatus(truck, 0);
        INCDiamond(getEarlyUnlockDaimond(bought));
        stage().show(upward().TruckMap(winter));
        pass(0.2f);
        // The wait before the purchase grows by one frame a round, from 1 second to 1 second and
        // 5/60. With frames at 3 it is 1.05 seconds. This moves the purchase across the moment at
        // which the earned truck's party begins.
        press(formatted("MapTruck%d.png", bought), 1 + static_cast<float>(frames) / 60);
        ASSERT_EQ(front(), popup::earlyUnlock);
        press(std::to_string(getEarlyUnlockDaimond(bought)), 5);
        for (const int truck : {earned, bought}) EXPECT_FALSE(isLocked(truck));
    }
}

TEST_F(MapInterruptions, NothingOpensOverATruckThatWasBoughtDuringTheEarnedOnesParty) {
    const int bought = TruckSequence[2];
    enter(1);
    setReachLevel(winter, 10);
    for (int level = 1; level <= 10; ++level) setNumberOfStar(winter, level, 3);
    INCDiamond(getEarlyUnlockDaimond(bought));
    stage().show(upward().TruckMap(winter));
    pass(1.4f);
    // The achievement is reached only now, with the map already open, so its window falls due in
    // the middle of the parties.
    for (int i = 0; i < 50; ++i) addAchievementServeCustomer();
    press(formatted("MapTruck%d.png", bought), 0.5f);
    press(std::to_string(getEarlyUnlockDaimond(bought)), 0);
    ASSERT_TRUE(passUntil([] { return front() == 0; }, 2));
    // Stops at whichever comes first, a window or the bought truck losing its lock. The next line
    // tells them apart: 0 means that the truck was first.
    EXPECT_TRUE(passUntil([bought] { return front() != 0 || !isLocked(bought); }, 3));
    EXPECT_EQ(front(), 0);
    pass(1.5f);
    EXPECT_EQ(front(), popup::achievements);
}

TEST_F(MapInterruptions, AWindowThatClosesLeadsBackToTheNewTrucksParty) {
    const int earned = TruckSequence[1];
    enter(1);
    setReachLevel(winter, 10);
    for (int level = 1; level <= 10; ++level) setNumberOfStar(winter, level, 3);
    for (const float opened : {0.3f, 1.0f}) {  // before the party and during it
        SCOPED_TRACE(opened);
        // Undoes what the round before has changed, so that the second moment is tried from the
        // same start.
        setTruckStatus(earned, 0);
        RunningTruck = winter;
        settings().setBool("isLevelAutoOpenComplete", true);
        stage().show(upward().TruckMap(winter));
        pass(opened);
        press("SideAchievements.png", 0.7f);
        // Four seconds are left for the party to begin again and take the lock away.
        press("UICommonCloseBTN.png", 4);
        EXPECT_EQ(front(), 0);
        EXPECT_FALSE(isLocked(earned));
    }
}

TEST_F(MapInterruptions, NothingOutrunsACompulsoryUpdate) {
    connectHost(std::make_unique<AppWithUpdate>());
    callbacks::IsUpdateCompulsory(true);
    // The preparations are not undone between entries, so they pile up: the last one runs with the
    // earned truck's stars and five open trucks together.
    const std::pair<const char*, std::function<void()>> entries[] = {
        {"plainly", [] {}},
        {"after a level", [] { settings().setBool("isLevelAutoOpenComplete", true); }},
        {"with a new truck",
         [] {
             setReachLevel(winter, 10);
             for (int level = 1; level <= 10; ++level) setNumberOfStar(winter, level, 3);
         }},
        {"with a tutorial and the carnival",
         [] {
             for (std::size_t i = 0; i < 5; ++i) setTruckStatus(TruckSequence[i], 1);
         }},
    };
    for (const auto& [name, prepare] : entries) {
        SCOPED_TRACE(name);
        prepare();
        stage().show(upward().TruckMap(winter));
        for (int taps = 0; taps < 40; ++taps) {
            pass(0.1f);
            ASSERT_EQ(front(), popup::update);
            ASSERT_FALSE(WalkThroughHint::running());
            // Odd turns press the back key and even ones tap the stage, forty turns in 4 seconds
            // of game time. None of them may close the update or let anything else come in front.
            taps % 2 ? stage().backKey() : tapAt({568, 300});
        }
    }
}

TEST_F(MapInterruptions, CaptionsBelongToTheirButtonsAndTheSidePanelKeepsItsTaps) {
    enter(allEvents);
    const Vec2 boosters = placeOf("Boosters"), offer = placeOf("Mega Offer");
    const Node* const aquarium = seePicture(GetEventIconImage(event::aquarium));
    const Vec2 timer = middleOnStage(*aquarium->child("Timer")) - Vec2{0, 5};
    const std::pair<Vec2, int> taps[] = {{boosters - Vec2{0, 5}, popup::store},
                                         {timer, popup::aquariumStart},
                                         {(boosters + offer) * 0.5f + Vec2{0, -50}, 0}};
    for (const auto& [at, opens] : taps) {
        tapAt(at);
        pass(1);
        EXPECT_EQ(front(), opens) << at.x << ", " << at.y;
        dropWindows();
    }
}

}  // namespace
