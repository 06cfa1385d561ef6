/*
 * Lets a robot play the game for three sittings and reads in its diary whether it got as far as
 * expected. A second test enters the map with growing numbers of trucks and checks when the rating
 * popup opens.
 */
#include "robot/life/life.h"
#include "tests/game/event_map.h"

namespace {

// tools/play_life plays the rest.
TEST(Life, TheFirstTwoDaysLeadToTheSecondTruck) {
    const TemporaryFolder folder;
    Life life(folder.path());
    for (const int levels : {10, 7, 4}) ASSERT_TRUE(life.sitDown(levels)) << "on day " << life.day();

    const Diary diary = life.diary();
    for (const char* const line :
         {"won 35-10-", "won 3-1-", "followed the tutorial: happiness", "met DayClaimCard", "met UpdatePrompt",
          "met WelcomeReward", "met OfferPopup", "paid ", "did: sign in", "did: found a team"}) {
        EXPECT_GT(diary.timesAny(line), 0) << line;
    }
}

using Rating = EventMap;

TEST_F(Rating, TheStoreAsksFirstAndTheMapFiveTrucksLater) {
    // Only the entry with 7 trucks may ask, five more than the 2 it starts with; 8 trucks must not
    // ask again.
    for (const auto& [trucks, asks] : {std::pair{2, false}, {6, false}, {7, true}, {8, false}}) {
        enter(1);
        enterWithTutorial(trucks);
        EXPECT_EQ(front() == popup::rating, asks) << trucks;
    }
}

}  // namespace
