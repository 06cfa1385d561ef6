/*
 * Launches the game several times on one phone folder and lets the app's reports of sign-ins and
 * purchases arrive at awkward moments: during the splash, in the background or around a change of
 * account. What one launch leaves in the folder is what the next one finds. Purchases are mostly
 * checked after a visit to the shop, because that is where a waiting one is paid.
 */
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "shop/shop_screen.h"
#include "teams/fb_helper_static.h"
#include "tests/game/launches.h"

#include <thread>

namespace {

// The app reports when it likes, not when it suits the game.
class AppReports : public Launches {
protected:
    // Reports from a thread of its own, as the app may, and joins it, so the report has been
    // handed over before the test goes on.
    static void reportPurchase(int product) {
        std::thread(callbacks::InAppPurchased, demoClass::purchaseKey(product)).join();
    }
    static void visitShop() {
        Node* const shop = stage().scene()->add(std::make_unique<ShopScreen>(ShopScreen::shopTab), 1000);
        watch(2);
        shop->remove();
    }

    static constexpr int firstDiamonds = 10;
    static constexpr int pack = 1, packDiamonds = 250;
    TemporaryFolder phone;
};

TEST_F(AppReports, ASignInDuringTheFirstSplashBringsTheAccountBack) {
    CloudFile(file()).writeDocument("Anna", "GlobalData", {{"GameCoin", "90000"}, {"UDFBLoginReward_", "1"}});
    launchToSplash(phone, [] {
        demoClass::signIn();
        watch(2.3f);
        awaitSync();
        EXPECT_EQ(getCoin(), 90000);
        EXPECT_TRUE(seeText("v.1.0")) << "what the menu is made with doesn't wait";
    });
    // The new game's own coins must not have overwritten the account's.
    EXPECT_EQ(CloudFile(file()).document("Anna", "GlobalData")["GameCoin"], "90000");
}

TEST_F(AppReports, APurchaseInTheBackgroundOutlivesTheGameAndIsPaidOnce) {
    launch(phone, [] {
        GameApplication().applicationDidEnterBackground();
        reportPurchase(pack);
    });
    // Two launches that end around the splash must not lose the purchase.
    launchToSplash(phone, [] {});
    launchToSplash(phone, [] { watch(0.1f); });
    // The second round finds 10 + 250 = 260 diamonds again, so the shop hasn't paid a second time.
    for (int again = 0; again < 2; ++again) {
        launch(phone, [] {
            visitShop();
            EXPECT_EQ(getDiamond(), firstDiamonds + packDiamonds);
        });
    }
}

TEST_F(AppReports, EveryPurchaseOfOneProductIsPaid) {
    constexpr int bundle = 9, bundleDiamonds = 100, inBundle = 5006;
    launch(phone, [] {
        reportPurchase(bundle);
        watch(0.1f);
        reportPurchase(bundle);
        watch(0.1f);
        reportPurchase(bundle);
    });
    launch(phone, [] {
        // Counted before the first visit, so the three waiting bundles and the later one make 4.
        const int boosters = getBooster(inBundle);
        visitShop();
        EXPECT_EQ(getDiamond(), firstDiamonds + 3 * bundleDiamonds);
        reportPurchase(bundle);
        visitShop();
        EXPECT_EQ(getDiamond(), firstDiamonds + 4 * bundleDiamonds);
        EXPECT_EQ(getBooster(inBundle), boosters + 4);
    });
}

TEST_F(AppReports, APurchaseThatWaitsForTheShopStaysWithItsAccount) {
    constexpr int diamonds = 15 + packDiamonds;
    launch(phone, [] {
        signInOnTheMenu();
        watch(2);
        reportPurchase(pack);
        press("N1_PTMainSetting.png");
        press("Sign Out");
        press("Log Out");
    });
    // Signing out has already paid the waiting purchase into the account: 15 + 250 = 265, with no
    // shop opened.
    EXPECT_EQ(CloudFile(file()).document("Anna", "GlobalData")["GameDiamond"], std::to_string(diamonds));
    launch(phone, [] {
        press("Login To Save Progress", 0.1f);
        awaitSync();
        reportPurchase(pack);
        // Bert's name comes before the shop opens, so he keeps his 10 diamonds. Anna's return
        // brings the purchase to her: 265 + 250 = 515.
        callbacks::GetSignedInAccountName("Bert");
        watch(2);
        visitShop();
        EXPECT_EQ(getDiamond(), firstDiamonds);
        callbacks::GetSignedInAccountName("Anna");
        watch(2);
        EXPECT_EQ(getDiamond(), diamonds + packDiamonds);
    });
}

}  // namespace
