/*
 * Plays the shop as a player would and checks what is paid out. A test raises a boolean setting
 * named after a product or a video to report that it came through, lets frames pass so that the
 * open window can take it, and then reads the balances. Clock and host are replaced before the
 * shop is connected, so dates and purchases are in the test's hands. Balances and settings are
 * global and carry over from step to step, which is why the expected sums build on each other.
 */
#include "engine/system.h"
#include "events/connect_events.h"
#include "foundation/app/host_app.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/windows/sc9_sprite.h"
#include "shop/connect_shop.h"
#include "shop/daily_reward.h"
#include "shop/heart_shop.h"
#include "shop/offer.h"
#include "shop/offer_popup.h"
#include "shop/shop_screen.h"
#include "shop/short_on_diamond.h"
#include "tests/support/game.h"

#include <limits>

namespace {

// Start of a product's flag name, as in inStore + "d250". The two prefixes differ only in the 1
// before the last dot, so the same product under the other one is a different flag.
const std::string inStore = "YEScom.zelvinorath.tamberlouxin1.";
const std::string inPopups = "YEScom.zelvinorath.tamberlouxin.";

// Remembers what it was asked to sell. Whether a purchase or a video comes through is up to the test.
struct SlowStore : HostApp {
    // Static because the store itself is handed over to connectHost. Nothing empties the list, so
    // a test that compares all of it needs a process of its own.
    static inline std::vector<std::string> asked;

    std::optional<bool> call(const std::string&, const std::string& method, const std::string&,
                             const Arguments& arguments) override {
        if (method == "OpenSubscriptionStore") asked.push_back(std::get<std::string>(arguments.at(0)));
        return true;
    }
};

std::vector<int> held(std::initializer_list<int> boosters) {
    std::vector<int> counts;
    for (const int booster : boosters) counts.push_back(getBooster(booster));
    return counts;
}

}  // namespace

class ShopTest : public GameTest {
protected:
    ShopTest() {
        setDate(1, 30);
        setWallClock([this] { return now; });
        addSharedStandIns();
        connectHost(std::make_unique<SlowStore>());
        connectEvents();
        connectShop();
    }
    // The clock reads this fixture's `now`, so it has to go before the fixture does.
    ~ShopTest() override { setWallClock({}); }

    void setDate(int month, int day) {
        // The time is 10:30:15 local in 2025, which leaves 13:29:45 until midnight, the countdown
        // the offer test looks for. The -1 lets mktime work out daylight saving.
        std::tm date{.tm_sec = 15,
                     .tm_min = 30,
                     .tm_hour = 10,
                     .tm_mday = day,
                     .tm_mon = month - 1,
                     .tm_year = 125,
                     .tm_isdst = -1};
        now = std::mktime(&date);
    }

    template <class Popup, class... Arguments>
    void open(Arguments... arguments) {
        emptyScene().add(std::make_unique<Popup>(arguments...));
        pass(1);
    }
    static Node* see(std::string_view what) { return find(stage().scene(), what); }
    void press(std::string_view what, const Node* below = stage().scene(), float waiting = 1) {
        GameTest::press(below, what, waiting);
    }
    static void raise(const std::string& flag) { settings().setBool(flag, true); }
    // Ends in the very frame in which the flag is cleared: what it stands for must be there by then.
    void endVideo() {
        // TempItem holds the name of the flag that is waited for, so call this only after the
        // button for the video was pressed.
        const std::string tag = settings().getString("TempItem");
        raise(tag);
        ASSERT_TRUE(passUntil([&] { return !settings().getBool(tag); }, 3)) << tag;
    }

    std::time_t now = 0;
};

TEST_F(ShopTest, LatePurchasesAreEachPaidOnceAndByTheirOwnName) {
    for (const char* const bought : {"d500000", "d250", "bundleoffer5"}) raise(inStore + bought);
    for (const char* const bought : {"offer4", "heartpopup1"}) raise(inPopups + bought);
    raise("Temp");
    DECHearts(4);
    // The second opening must change nothing: a flag that has paid is used up.
    for (int opening = 0; opening < 2; ++opening) {
        open<ShopScreen>(ShopScreen::freeTab);
        // The diamond packs bring 500000 + 250 and bundleoffer5 brings 5500, which makes 505750;
        // offer4 adds 150 and heartpopup1 adds 100.
        EXPECT_EQ(getDiamond(), 505750 + 150 + 100);
        EXPECT_EQ(getCoin(), 10000);
        EXPECT_EQ(held({5005, 5006, 5007, 5000, 5002, 5003, 5004, 5008}), (std::vector{8, 8, 8, 17, 16, 18, 8, 3}));
        EXPECT_EQ(getHearts(), 5);
    }
    EXPECT_FALSE(settings().getBool("Temp"));
    EXPECT_TRUE(settings().getBool("isOfferPopupInaapPurchased"));

    // A million times 500000 is far beyond an int, so the balance has to stop at 2147483647
    // instead of wrapping round. The screen is still open and takes this flag without being opened
    // anew.
    settings().setInt("InAppQuantity", 1'000'000);
    raise(inStore + "d500000");
    pass(0.6f);
    EXPECT_EQ(getDiamond(), std::numeric_limits<int>::max());
}

TEST_F(ShopTest, TheShelfShowsTheNewestPriceAndADragBuysNothing) {
    // One product listed twice: the later price, 8 €, has to be the one on the shelf.
    InAppIDList = {inStore + "bundleoffer2", inStore + "bundleoffer2"};
    InAppPriceList = {"7 €", "8 €"};
    open<ShopScreen>(ShopScreen::shopTab);
    press("8 €");
    // Kept from before the first drag, since the card may have moved by the next one.
    const Vec2 start = see("$ 24.99")->worldPosition();
    for (int drag = 0; drag < 4; ++drag) {
        // The touch begins on a price and ends 900 points further left, so it must not count as a
        // press.
        stage().touchBegan(0, start);
        stage().touchMoved(0, start - Vec2{900, 0});
        stage().touchEnded(0, start - Vec2{900, 0});
        pass(2);
    }
    // Searches only around the text 500000, because see() gives the node that holds a text and not
    // the text itself.
    press("$ 99.99", see("500000"));
    EXPECT_EQ(SlowStore::asked, (std::vector{inStore + "bundleoffer2", inStore + "d500000"}));
    EXPECT_EQ(getDiamond(), 0) << "nothing was paid yet";
}

TEST_F(ShopTest, BoostersAreFreeOnceAndThenCostDiamonds) {
    setTruckStatus(35, 1);
    setTruckStatus(3, 1);
    setReachLevel(35, 10);
    setReachLevel(3, 5);
    INCDiamond(100);
    open<ShopScreen>(ShopScreen::boostersTab);
    EXPECT_TRUE(find(see("Insta Cook"), "Unlock At 19"));
    // Still locked: the button can be pressed but gives nothing.
    press("Free", see("Insta Cook"));
    EXPECT_EQ(getBooster(5003), 0);

    press("No Burn", stage().scene(), 0.6f);
    EXPECT_TRUE(see("Food won't get overcooked anymore"));
    press("Free", see("No Burn"));
    EXPECT_FALSE(see("Food won't get overcooked anymore"));
    EXPECT_EQ(getBooster(5002), 0) << "that tap only closed the card";

    press("Free", see("No Burn"));
    // The free portion is 3 boosters and leaves the 100 diamonds alone; the next 3 cost all of
    // them.
    EXPECT_EQ(std::pair(getBooster(5002), getDiamond()), std::pair(3, 100));
    EXPECT_TRUE(settings().getBool("BoosterFreeCollect4"));
    press("100", see("No Burn"));
    EXPECT_TRUE(find(see("No Burn"), "You have 6"));
    // Nothing is left to pay with, so both counts stay as they are, and OK in the window that
    // comes up leads to the bundles.
    press("100", see("No Burn"), 1.5f);
    EXPECT_EQ(std::pair(getBooster(5002), getDiamond()), std::pair(6, 0));
    press("OK");
    EXPECT_TRUE(see("Beginners bundle"));
}

TEST_F(ShopTest, TheWeekOfRewardsGoesOnOverTheEndOfAMonth) {
    const auto claim = [&](int month, int day) {
        setDate(month, day);
        open<ShopScreen>(ShopScreen::freeTab);
        press("Claim");
    };
    claim(1, 30);
    EXPECT_EQ(getDiamond(), 3) << "paid while the card still shows";
    open<ShopScreen>(ShopScreen::freeTab);
    EXPECT_FALSE(see("Claim"));

    claim(1, 31);
    press("2X Reward");
    // This button is pressed before the video's flag goes up, so the 2 boosters of the day are not
    // doubled.
    press("PT2_RateUsYesBTN.png");
    raise("WatchAdFree2xReward");
    pass(1);
    EXPECT_EQ(getBooster(5002), 2) << "the video ended too late";

    claim(2, 1);
    EXPECT_EQ(getDiamond(), 3 + 5);
    // No flag is raised here: the one still up from 31 January doubles today's 5.
    press("2X Reward", stage().scene(), 2);
    EXPECT_EQ(getDiamond(), 3 + 10) << "and counts now";
    EXPECT_FALSE(see("2X Reward"));

    // With 2 February missed, the 3rd starts a new week. Its seven days bring 3 + 5 + 10 + 25
    // diamonds and three lots of boosters, and the 10th pays the first day's 3 again: 13 + 43 + 3
    // = 59.
    for (int day = 3; day <= 10; ++day) claim(2, day);
    EXPECT_EQ(getDiamond(), 13 + (3 + 5 + 10 + 25) + 3) << "a day was missed, and after the seventh comes the first";
    // 11 March follows 10 February by its day number alone, so the month has to count as well.
    for (const int month : {3, 4}) claim(month, 11);
    EXPECT_EQ(getDiamond(), 59 + 3 + 3) << "a month was missed";
    // The 4 of booster 5002 are 2 from 31 January and 2 from the full week in February.
    EXPECT_EQ(held({5002, 5003, 5000}), (std::vector{4, 3, 5}));
}

TEST_F(ShopTest, EveryVideoBringsItsGiftOnce) {
    raise("WatchAdFreeCoin");
    open<ShopScreen>(ShopScreen::freeTab);
    pass(2);
    for (const char* const box : {"Booster", "Diamond", "Coin", "Diamond"}) {
        press("Free", see(formatted("PT2_Shop_Free_video_%sBox.png", box)));
        endVideo();
        pass(2.1f);
    }
    EXPECT_EQ((std::vector{getBooster(5002), getDiamond(), getCoin()}), (std::vector{1, 10, 200}));
}

TEST_F(ShopTest, HeartsComeForAVideoOrForDiamonds) {
    SaveTimeCommon(heartRefillSlot, 600);
    INCDiamond(99);
    open<HeartShop>();
    EXPECT_TRUE(see("20:00"));
    press("+1 Energy");
    endVideo();
    EXPECT_EQ(getHearts(), 1);
    press("Full Energy", stage().scene(), 1.5f);
    EXPECT_TRUE(see("You do not have enough diamond."));
    press("NWRateClose.png", stage().scene(), 1.5f);

    INCDiamond(101);
    // A bare tap, as press() would run on past the frame of payment. The hearts must be there in
    // the very frame in which the 100 diamonds go.
    tap(*see("Full Energy"));
    ASSERT_TRUE(passUntil([] { return getDiamond() == 100; }, 1));
    EXPECT_EQ(getHearts(), 5);
    pass(3);
    EXPECT_TRUE(see("Your Energy Is Full"));

    DECHearts(1);
    pass(0.6f);
    press("+1 Energy");
    // Fills the last missing heart while the window is open, so its button must not charge for a
    // refill any more.
    INCHearts(1);
    press("Full Energy");
    EXPECT_EQ(getDiamond(), 100) << "there was nothing to fill";
}

TEST_F(ShopTest, TheHeartPackMultipliesItsGoodsButNotItsTime) {
    settings().setInt("InAppQuantity", 2);
    raise(inPopups + "heartpopup1");
    SaveTimeCommon(unlimitedHeartsSlot, 100);
    open<HeartShop>();
    EXPECT_EQ(std::pair(getDiamond(), getHearts()), std::pair(200, 5));
    // Two packs give twice 3 of each booster, while the time stays at 1800 seconds: neither
    // doubled nor added to what was saved before.
    EXPECT_EQ(held({5002, 5000, 5003, 5008}), std::vector(4, 6));
    EXPECT_EQ(unlimitedHeartsLeft(), 1800);
    pass(1.5f);
    EXPECT_FALSE(Window::frontmost());
}

TEST_F(ShopTest, AnOfferPaysWhatWasBoughtWhicheverIsShown) {
    settings().setInt("OfferPopupCounter", 1);
    open<OfferPopup>();
    EXPECT_TRUE(see("13:29:45"));
    press("$ 2.99");
    EXPECT_EQ(SlowStore::asked, std::vector{inPopups + "offer4"});
    raise(inStore + "d250");  // waits for the store
    // The shop was asked for offer4, yet offer5 comes through: the flag decides what is paid, not
    // the offer on show. The 400 diamonds contain nothing of d250.
    raise(inPopups + "offer5");
    pass(3);
    EXPECT_EQ(settings().getInt("offer5"), 1) << "each is counted by its own name";
    EXPECT_EQ(settings().getInt("d250"), 0);
    EXPECT_EQ(std::pair(getDiamond(), getHearts()), std::pair(400, 5));
    EXPECT_EQ(held({5002, 5000, 5003, 5006, 5005, 5007}), std::vector(6, 5));
    EXPECT_EQ(unlimitedHeartsLeft(), 1800);
    EXPECT_TRUE(settings().getBool("isOfferPopupInaapPurchased"));
}

TEST_F(ShopTest, TheOfferComesByItselfNowAndThen) {
    struct Case {
        int secondTruck, once, levels;
        bool bought, due;
    };
    // With OfferOnce at 1 no played levels are needed; with 2 it takes 15, so 14 fails. A second
    // truck at 0 or an earlier purchase rules the offer out even at 15 levels.
    for (const Case& c : {Case{1, 1, 0, false, true}, Case{0, 1, 15, false, false}, Case{1, 2, 14, false, false},
                          Case{1, 2, 15, false, true}, Case{1, 1, 15, true, false}}) {
        setTruckStatus(3, c.secondTruck);
        settings().setInt("OfferOnce", c.once);
        settings().setInt("PlayedLevelForOffer", c.levels);
        settings().setBool("isOfferPopupInaapPurchased", c.bought);
        EXPECT_EQ(takeOfferOccasion(), c.due) << c.once << " " << c.levels;
        // Asking uses the occasion up, so a second call fails even where the first one succeeded.
        EXPECT_FALSE(takeOfferOccasion());
    }
}

TEST_F(ShopTest, DiamondsOfAWatchedVideoWaitUntilTheyAreClaimedOrDeclined) {
    raise("ShortOnDiamondVideo");
    open<ShortOnDiamond>(3);
    EXPECT_TRUE(see("Please collect the Reward"));
    open<ShortOnDiamond>(3);  // as after the game was killed
    pass(0.5f);
    press("Claim & Watch");
    endVideo();
    pass(1);
    press("Claim", stage().scene(), 0.6f);
    press("Claim", stage().scene(), 2);
    EXPECT_EQ(getDiamond(), 6);
    EXPECT_FALSE(Window::frontmost());

    open<ShortOnDiamond>(2);
    press("GET FREE DIAMONDS");
    // The video is over, but the window gets closed instead of claiming: the diamonds are given up
    // and not offered again.
    raise(settings().getString("TempItem"));
    pass(1.5f);
    press("PT_NSS_CloseBTN.png");
    EXPECT_EQ(getDiamond(), 6);
    EXPECT_FALSE(settings().getBool("ShortOnDiamondVideo"));
}
