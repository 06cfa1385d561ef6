/*
 * Plays the lucky wheel, the plates and the dice board as a player would, by entering the map,
 * opening a row and pressing what a text or picture names, then compares balances, windows and
 * saved settings. Two things are steered apart: pass() and the last argument of press() let the
 * game run on for some seconds, while `now` is moved by hand to reach a cooldown's end or the next
 * date. Balances are mostly compared as whole belongings() snapshots, so an unexpected payment of
 * another kind shows up too.
 */
#include "events/daily_tasks/daily_tasks.h"
#include "events/dice_board/board_view.h"
#include "events/lucky_spin/lucky_spin.h"
#include "events/pick_a_plate/gift_plate.h"
#include "events/pick_a_plate/plate_deal.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "tests/game/event_map.h"

namespace {

// Goes on into the children of a plate as well, and appends without clearing, so the caller hands
// in an empty vector. The pointers stay owned by the scene.
void collectPlates(const Node& below, std::vector<const GiftPlate*>& plates) {
    for (const auto& part : below.children()) {
        if (const auto* const plate = dynamic_cast<const GiftPlate*>(part.get())) plates.push_back(plate);
        collectPlates(*part, plates);
    }
}

class SideGames : public EventMap {
protected:
    // Looks under the lids.
    void pick(bool empty, float waiting = 3) {
        std::vector<const GiftPlate*> plates;
        collectPlates(*stage().scene(), plates);
        const auto wanted = std::ranges::find_if(plates, [empty](const GiftPlate* plate) {
            return plate->touchArea()->visible() && (plate->gift() == emptyGift) == empty;
        });
        // ASSERT_NE returns from pick() but not from the test that called it, so the test runs on
        // after a failure here.
        ASSERT_NE(wanted, plates.end());
        tapOn(*(*wanted)->touchArea());
        pass(waiting);
    }
    // Spends the free run of the current date, so a later run on that date has to be paid for.
    void startPlates() {
        enter(8);
        openRow(event::pickPlate);
        press("Free Play");
        ASSERT_EQ(front(), popup::plates);
    }
    static void holdDiamonds(int diamonds) { settings().setInt("GameDiamond", diamonds); }
};

TEST_F(SideGames, TheWheelStopsOnThePrizeThatItsStartHasPaid) {
    settings().setBool("IsSpinAvailable", true);
    enter(1);
    press("SideSpin.png");
    // The free start comes first: after it the same window offers the video at once, and it is the
    // video's spin that brings the cooldown checked below.
    for (const auto* const start : {"Spin", "Watch Ad To Free Spin"}) {
        const std::vector<int> before = belongings();
        press(start, 2);
        const std::vector<int> paid = belongings();
        EXPECT_NE(paid, before);
        EXPECT_FALSE(isFreeSpinAvailable());
        tapText(start);
        EXPECT_FALSE(seePicture("NWRateClose.png"));
        pass(9);

        // The wheel has ten fields of 36 degrees; a rotation of 72 stands for 2 fields turned.
        const auto [item, count] = prizeAfterTurning(static_cast<int>(seePicture("Spin_Wheel.png")->rotation() / 36));
        // Finds the item's place in belongings(): 2627 is at 1, and the boosters follow from 5000
        // at 2, so 5003 is at 5.
        const std::size_t place = item == 2627 ? 1 : static_cast<std::size_t>(item - 5000 + 2);
        EXPECT_EQ(paid[place] - before[place], count);
        // These 20 seconds lie between the spin and Collect. The text below still says 05:00 and
        // not 04:40, so the cooldown counts from Collect.
        now += 20;
        press("Collect", 2);
        EXPECT_EQ(belongings(), paid);
    }
    EXPECT_TRUE(seeText("Ad Will Be Available In 05:00"));
    EXPECT_FALSE(seeText("Watch Ad To Free Spin"));
    now += 300;
    pass(0.5f);
    EXPECT_TRUE(seeText("Watch Ad To Free Spin"));
}

TEST_F(SideGames, ALateVideoWaitsUntilTheWheelIsIdle) {
    settings().setBool("IsSpinAvailable", true);
    enter(1);
    press("SideSpin.png");
    press("Spin");
    // Reports a watched video while the first spin's prize is still uncollected. The flag has to
    // survive until Collect; then it is used up and the cooldown starts.
    settings().setBool("SpinVideo", true);
    pass(12);
    EXPECT_TRUE(settings().getBool("SpinVideo"));
    press("Collect", 2.5f);
    EXPECT_FALSE(settings().getBool("SpinVideo"));
    EXPECT_GT(spinCooldownLeft(), 0);
}

TEST_F(SideGames, TheWheelComesByItselfUnlessItIsCoolingDown) {
    settings().setBool("SpinWheelOpenSecondTime", true);
    enterWithTutorial(1);
    ASSERT_EQ(front(), popup::luckySpin);
    pass(1);
    press("NWRateClose.png");
    EXPECT_FALSE(settings().getBool("SpinWheelOpenSecondTime"));

    settings().setBool("SpinWheelOpenSecondTime", true);
    // Starts the cooldown. The window stays away this time, yet the flag is cleared as in the
    // first visit.
    SaveTimeCommon(spinVideoSlot);
    enterWithTutorial(1);
    EXPECT_EQ(front(), 0);
    EXPECT_FALSE(settings().getBool("SpinWheelOpenSecondTime"));
}

TEST_F(SideGames, ThirtyNinePlatesAreABigWinThatPaysEachTotalOnce) {
    startPlates();
    const std::vector<int> before = belongings();
    // Makes platesJackpotRound - 1 picks, one filled plate per round. belongings() doesn't move
    // meanwhile, because the gifts are kept as the run's totals until Claim.
    for (int round = 1; round < platesJackpotRound; ++round) pick(false);
    EXPECT_TRUE(seeText("BIG WIN"));
    EXPECT_EQ(belongings(), before);

    const int coins = PPEventGetGiftCollected(gift::coins), diamonds = PPEventGetGiftCollected(gift::diamonds);
    EXPECT_GT(coins + diamonds, 0);
    press("Claim", 0.1f);
    press("Claim", 2);
    EXPECT_EQ(getCoin(), before[0] + coins);
    EXPECT_EQ(getDiamond(), before[1] + diamonds);
    EXPECT_EQ(front(), 0);
}

TEST_F(SideGames, AnEmptyPlateIsAnsweredOnceAndGivingUpPaysNothing) {
    startPlates();
    pick(false);
    pick(true, 0.3f);
    press("Exit");  // too late
    ASSERT_TRUE(seeText("GAME OVER"));
    holdDiamonds(20);
    press("PPE_FailAdsIcon.png", 0.4f);
    // The diamonds settle it first: the price of 20 is taken, the run goes on at the level it had,
    // and the video is not used up.
    press("PPE_FailDiamond.png", 3);  // before the video has ended
    EXPECT_EQ(getDiamond(), 0);
    EXPECT_TRUE(isPlatesVideoAvailable());
    EXPECT_EQ(PPEventGetLevel(), 2);

    pick(false);
    pick(true);
    press("PPE_FailAdsIcon.png", 3);  // that video counts now
    EXPECT_FALSE(settings().getBool("PPEventAdPlay"));
    pick(false);
    pick(true);
    // The run's one video went into the failure before, so this time it is diamonds or giving up.
    EXPECT_FALSE(seePicture("PPE_FailAdsIcon.png"));
    const std::vector<int> before = belongings();
    press("Give up");
    EXPECT_EQ(front(), 0);
    EXPECT_EQ(belongings(), before);
}

TEST_F(SideGames, ARunDoesntGoOnForTooFewDiamonds) {
    startPlates();
    pick(false);
    pick(true);
    holdDiamonds(platesContinuePrice() - 1);
    press("PPE_FailDiamond.png");
    EXPECT_TRUE(seeText("You do not have enough diamond to play"));
    press("NWRateClose.png", 3);
    EXPECT_TRUE(seeText("Give up"));
    EXPECT_EQ(getDiamond(), platesContinuePrice() - 1);
}

TEST_F(SideGames, LeavingClaimsAndASecondRunCostsFiftyDiamonds) {
    startPlates();
    const std::vector<int> before = belongings();
    pick(false);
    const Node& exit = *seeText("Exit")->parent();
    tapAt(exit.worldPoint({exit.size().width / 2, 1}));  // where it reaches over a plate
    pass(1.5f);
    press("Exit & Claim");
    EXPECT_TRUE(seeText("CLAIM REWARDS"));
    press("Claim", 2);
    EXPECT_NE(belongings(), before);

    holdDiamonds(49);
    openRow(event::pickPlate);
    press("PPE_FailDiamond.png");
    EXPECT_TRUE(seeText("You do not have enough diamond to play"));
    press("NWRateClose.png");
    holdDiamonds(50);
    press("PPE_FailDiamond.png", 0.5f);
    // The first tap has taken all 50. Were the second handled too, the notice about too few
    // diamonds would be in front instead of the plates.
    press("PPE_FailDiamond.png", 2);
    EXPECT_EQ(getDiamond(), 0);
    ASSERT_EQ(front(), popup::plates);
    press("Exit");
    press("Exit & Claim");
    EXPECT_EQ(front(), 0);

    // One second before midnight the text rounds up to a whole minute, and the free run still
    // isn't there. The next second brings it.
    now += static_cast<int>(secondsToMidnight()) - 1;
    openRow(event::pickPlate);
    EXPECT_TRUE(seeText("Free Play After 00h 01m"));
    EXPECT_FALSE(isPlatesFreePlayAvailable());
    now += 1;
    pass(0.3f);
    press("Free Play");
    EXPECT_EQ(front(), popup::plates);
}

TEST_F(SideGames, EachDateHasOneFreeRun) {
    const auto playFreely = [this] {
        press("Free Play");
        EXPECT_EQ(front(), popup::plates);
        dropWindows();
        openRow(event::pickPlate);
        EXPECT_FALSE(seeText("Free Play"));
    };
    startPlates();
    dropWindows();
    // The date changes once with the window open, where it has to refresh itself, and once with it
    // closed.
    for (const bool isWindowOpen : {true, false}) {
        if (isWindowOpen) openRow(event::pickPlate);
        now += day;
        pass(0.3f);
        if (!isWindowOpen) openRow(event::pickPlate);
        playFreely();
        dropWindows();
        CreateNewDailyChallange();  // the game is started again
        openRow(event::pickPlate);
        EXPECT_FALSE(seeText("Free Play"));
        dropWindows();
    }

    now += day;
    openRow(event::pickPlate);
    // No pass() follows, so the window still stands as it was the day before. The run has to be
    // booked on the date of the press.
    now += day;
    playFreely();
}

TEST_F(SideGames, TheClocksOfTheDayKnowThatThePhonesWasPutBackOverMidnight) {
    const auto expectLeft = [this](const char* ofTasks, const char* toFreePlay) {
        press("SideTasks.png");
        EXPECT_TRUE(seeText(ofTasks)) << ofTasks;
        dropWindows();
        openRow(event::pickPlate);
        EXPECT_TRUE(seeText(std::string("Free Play After ") + toFreePlay)) << toFreePlay;
        dropWindows();
    };
    now += static_cast<int>(secondsToMidnight()) + 60;  // the phone's clock is fast
    CreateNewDailyChallange();
    startPlates();
    dropWindows();
    // From 00:01 back to 23:56 of the day before. The new date is already used, so the wait is 4
    // minutes plus a whole day, 24:04.
    now -= 5 * 60;
    expectLeft("24:04:00", "24h 04m");
    now += 5 * 60;
    expectLeft("23:59:00", "23h 59m");

    settings().forget("PPEventFreePlayDay");  // as an early version has left it
    expectLeft("23:59:00", "23h 59m");
}

TEST_F(SideGames, ARollMovesTheMarkerByItsDiceAndTooFewTokensExplainTheGame) {
    enter(7);
    // Leaves enough for one roll of 10, after which 9 remain.
    RD_SetEarnToken(-11);
    openRow(event::diceBoard);
    const std::vector<int> before = belongings();
    press("Roll", 1);
    const std::vector<int> paid = belongings();
    EXPECT_TRUE(paid != before || GetMiddleKeyCollected() == 1);
    press("RDE_BackBTN.png", 1.5f);  // not during a roll
    const int steps = RD_GETPlayerPos() - 1;
    bool diceShowIt = false;
    // Tries the pairs of two dice that add up to steps, smaller face first: 8 gives 2+6, 3+5 and
    // 4+4.
    for (int face = std::max(steps - 6, 1); face <= steps / 2; ++face) {
        diceShowIt |= seePicture(formatted("RDE_DiceAnim%d.png", face)) &&
                      seePicture(formatted("RDE_DiceAnim%d.png", steps - face));
    }
    EXPECT_TRUE(diceShowIt);
    pass(6);
    EXPECT_LT((seePicture("RDE_PlayerTag.png")->position() - squareCentre(RD_GETPlayerPos())).length(), 0.1f);
    EXPECT_EQ(belongings(), paid);

    press("Roll");
    EXPECT_TRUE(seeText("Tap To Continue"));
    EXPECT_TRUE(seeText("9/10"));
}

TEST_F(SideGames, TheChestComesAgainUntilItIsCollected) {
    enter(7);
    for (const int corner : {6, 12, 18, 24}) RD_SetRewardCollected(corner);
    const int lollipops = getBooster(5004);
    for (int visit = 0; visit < 2; ++visit) {
        dropWindows();
        openRow(event::diceBoard);
        EXPECT_TRUE(seeText("4/4"));
        pass(4);
        ASSERT_TRUE(seePicture("AEGift_Candy.png"));
    }
    press("Collect", 0.1f);
    // Taken after the first tap, so the second one must add nothing.
    const std::vector<int> paid = belongings();
    press("Collect", 3);
    EXPECT_EQ(getBooster(5004), lollipops + 2);
    EXPECT_EQ(belongings(), paid);
    EXPECT_EQ(front(), popup::diceBoard);
    EXPECT_TRUE(seeText("0/4"));
}

TEST_F(SideGames, TheTutorialsLeadToAFirstRollAndAFirstPlate) {
    enterWithTutorial(7);
    EXPECT_EQ(followTutorial(), (std::vector{2032, 2011, 2042}));
    EXPECT_EQ(RD_GetEarnToken(), 20);
    enterWithTutorial(8);
    EXPECT_EQ(followTutorial(), (std::vector{2033, 2043, 2011, 2044}));
    EXPECT_EQ(PPEventGetLevel(), 2);
}

}  // namespace
