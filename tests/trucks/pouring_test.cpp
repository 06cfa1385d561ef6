/*
 * Follows liquids from their source into glasses, plates and moulds, and checks that what is seen,
 * heard and served agrees. The kitchens differ, but each test brings a station into the middle of
 * its pouring or just past it and then asks for its readiness, its pieces or the playing sounds.
 */
#include "engine/audio.h"
#include "tests/trucks/kitchen_game.h"
#include "trucks/kitchen/station.h"
#include "trucks/t05_pajama/stations.h"
#include "trucks/t29_eid/stations.h"
#include "trucks/t30_mothersday/stations.h"
#include "trucks/t32_summer/stations.h"
#include "trucks/t33_bbq/stations.h"

#include <algorithm>

// What is poured: a drink from a jug, soup over meat, chocolate into moulds.
using Pouring = KitchenGame;

TEST_F(Pouring, AGlassUnderTheJugIsSeenButNotYetServed) {
    using namespace eid;
    open(29, 2);
    everybodyWants({507});
    // Serving the one glass makes it fill again, which gives the state wanted here.
    ASSERT_TRUE(chefWorksUntil([&] { return served() == 1; }, 30));
    pass(3);
    EXPECT_TRUE(station(Glasses).visible());
    EXPECT_TRUE(station(Glasses).piece("T29N_Drink_Pour.png")->visible());
    // A tap while the stream is running must change nothing: the count stays at 1.
    use({Glasses});
    EXPECT_EQ(served(), 1);

    pass(4);
    EXPECT_EQ(station(Glasses).getReceipe(), 507);
    // When the glass is full the jug must be exactly at home again and the stream gone.
    EXPECT_EQ(station(Jug).position(), station(Jug).home().at);
    EXPECT_FALSE(station(Glasses).piece("T29N_Drink_Pour.png")->visible());
}

TEST_F(Pouring, TheJugNeverTipsWithoutItsStream) {
    using namespace eid;
    open(29, 2, 1, 2);
    everybodyWants({501});
    pass(6);
    // The second glass is emptied while the first stays full. The stream is looked for on the
    // first glass all the same, and must be seen there.
    kitchen().resetItem(station(Glasses + 1));
    pass(1);
    EXPECT_TRUE(station(Glasses).getIsItemReady());
    EXPECT_TRUE(station(Glasses).piece("T29N_Drink_Pour.png")->visible());
}

TEST_F(Pouring, OneHumForAllGlassesEndsWithTheLastOfThemOrWithTheLevel) {
    // Counts the hum among the playing sounds, so that two overlapping ones would show as 2.
    const auto hums = [] {
        return std::ranges::count(audio().playing(), "mixer run_truck 1.mp3", &Audio::Playing::file);
    };
    open(5, 2, 1, 3);
    everybodyWants({501});
    EXPECT_EQ(hums(), 1);
    pass(4);
    EXPECT_EQ(hums(), 0);

    ASSERT_TRUE(chefWorksUntil([&] { return station(pajama::Glasses).getIsBusy(); }, 30));
    EXPECT_EQ(hums(), 1);
    // The scene goes away in the middle of the pouring, and the hum must stop with it within 0.1
    // seconds.
    emptyScene();
    pass(0.1f);
    EXPECT_EQ(hums(), 0);
}

TEST_F(Pouring, SoupStaysInItsPanUntilThereIsMeatToPourItOver) {
    using namespace mothersday;
    open(30, 20, 1, 3);
    use({RawSoup, RawMeat}, 3.5f);
    // With no meat on a plate the tap must leave the soup in its pan, still ready.
    use({SoupPans});
    EXPECT_TRUE(station(SoupPans).getIsItemReady());

    use({MeatGrills, Pineapple, Cheese});
    EXPECT_FALSE(station(MeatPlates).getIsItemReady());  // these two make a dish only with soup
    // The same tap now finds meat, and the soup completes the dish.
    use({SoupPans});
    EXPECT_EQ(station(MeatPlates).getReceipe(), 507);
}

TEST_F(Pouring, TheFridgeFillsOnlyTheMouldsThatWereBought) {
    using namespace summer;
    // Item level 2: the pictures of the second mould must be there, those of the third must not.
    open(32, 20, 1, 2);
    use({Fridge}, 4);
    const auto seen = [&](const char* picture) { return station(Fridge).piece(picture)->visible(); };
    EXPECT_TRUE(seen("T32N_Fridge5.png") && seen("T32N_CandyIMG2.png"));
    EXPECT_FALSE(seen("T32N_Fridge10.png") || seen("T32N_CandyIMG3.png"));
}

TEST_F(Pouring, SoupRisesInItsBowlAndNotOnTheOutside) {
    open(33, 30);
    const Station& bowl = station(bbq::SoupBowls);
    const Node& soup = *bowl.piece(bbq::ladle::rising);
    ASSERT_TRUE(passUntil([&] { return soup.visible(); }, 20));
    // Taken halfway up the bowl from its middle. The soup's surface must lie above this height for
    // as long as the soup can be seen.
    const float nearRim = bowl.worldPoint({0, bowl.size().height / 2}).y;
    for (; soup.visible(); pass(0.5f)) {
        const float surface = 0.72f * soup.size().height;  // of the soup, in its stand-in
        EXPECT_GT(soup.worldPoint({0, surface}).y, nearRim);
    }
}
