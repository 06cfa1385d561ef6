/*
 * Plays the carnival from its button on the map: a first level won, the next one lost, and then
 * the button's own lifetime by moving the clock. The second test ends with all gifts taken, when
 * neither the button nor the window may appear, even with the automatic opening switched on.
 */
#include "minigame/carnival_progress.h"
#include "robot/carnival_eyes.h"
#include "tests/game/event_map.h"

namespace {

using CarnivalMap = EventMap;
constexpr auto button = "MiniGame_Button.png";

TEST_F(CarnivalMap, LeadsThroughTheFirstLevelAndBackToTheNext) {
    enter(2);
    EXPECT_FALSE(seePicture(button));
    enter(3);
    // Emptied first, so the 3 found after the level can only be its reward.
    decBooster(5004, getBooster(5004));
    press(button);
    EXPECT_TRUE(seeText("25"));
    press("Play", 0.3f);
    press("Play");
    EXPECT_EQ(getDiamond(), 10);
    press("Skip", 0);
    // Serves a wish at each check; the `&& false` keeps a served wish from ending the wait.
    ASSERT_TRUE(watchUntil([] { return seeText("Rewards 1/5") || (serveAWish() && false); }, 75));
    EXPECT_EQ(getBooster(5004), 3);
    EXPECT_EQ(getMiniGameRunningLevel(), 2);

    press("Play Again", 5.5f);  // the present is still showing
    ASSERT_FALSE(seePicture("LDBG.png") || seePicture("TruckMapBG.png"));
    press("Play Again", 5);
    EXPECT_EQ(front(), popup::carnival);
    EXPECT_TRUE(seeText("27"));
    INCDiamond(30);
    press("40");
    EXPECT_TRUE(seeText("0/27"));
    EXPECT_FALSE(seeText("Skip"));

    // Nobody serves this time, so the level is lost, and it must cost no heart.
    ASSERT_TRUE(watchUntil([] { return seeText("Try Again"); }, 85));
    press("Try Again", 5);
    press("MGS_Close.png");
    stage().show(upward().TruckMap(35));
    pass(1);
    EXPECT_NE(front(), popup::carnival);
    EXPECT_EQ(getHearts(), mostHearts);
}

TEST_F(CarnivalMap, TheButtonStaysTwelveHoursAndIsGoneAfterTheLastGift) {
    std::tm lastEvening{.tm_hour = 20, .tm_mday = 31, .tm_mon = 0, .tm_year = 124, .tm_isdst = -1};
    now = std::mktime(&lastEvening);
    enter(3);
    // One minute short of twelve hours after 20:00, past midnight and the month's end.
    now += day / 2 - 60;
    pass(1.1f);
    EXPECT_TRUE(seeText("00:01:00"));
    now += 60;
    pass(1.1f);
    EXPECT_FALSE(seePicture(button));
    enter(3);
    EXPECT_TRUE(seeText("12:00:00"));

    settings().setInt("MiniGame_CompleteRewardLevels", carnivalGifts);
    settings().setBool("AutoOpenMiniGame", true);
    enterWithTutorial(3);
    EXPECT_FALSE(seePicture(button));
    EXPECT_NE(front(), popup::carnival);
}

}  // namespace
