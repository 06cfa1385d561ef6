/*
 * Buys, watches a video, signs in and leaves through demoClass while a LocalHost is connected,
 * then looks at the flags and boxes that result. The fixture catches what would leave the game:
 * the quit callback sets a flag, and message boxes are collected by title. Results come with game
 * time, so the tests let time pass before they look.
 */
#include "host/local_host.h"

#include "engine/system.h"
#include "engine/widgets.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "tests/support/game.h"

namespace {

class LocalHostTest : public GameTest {
protected:
    LocalHostTest() {
        connectHost(std::make_unique<LocalHost>([this] { quit = true; }));
        setSystemHandlers(
            {.messageBox = [this](const std::string& title, const std::string&) { boxes.push_back(title); },
             .link = {}});
    }

    // A button in the middle of an empty scene.
    Node& button(std::function<void()> pressed) {
        auto* added = emptyScene().add(std::make_unique<Button>(pictures().find("Button.png"), std::move(pressed)));
        added->setPosition(stage().size().width / 2, stage().size().height / 2);
        return *added;
    }

    bool quit = false;
    std::vector<std::string> boxes;
};

TEST_F(LocalHostTest, sellsWhatThePlayerTapsOn) {
    const std::string flag = "YEScom.zelvinorath.tamberlouxin1.d5000";
    tap(button([] { demoClass::getInApp(5); }));
    EXPECT_TRUE(passUntil([&] { return demoClass::checkInApp(flag); }, 1));
    EXPECT_EQ(boxes, std::vector<std::string>{"Test store"});
    EXPECT_EQ(demoClass::getInAppQuantity(), 1);

    // There is no such product.
    demoClass::getInApp(8);
    pass(0.1f);
    EXPECT_FALSE(demoClass::checkInApp("Temp"));
    // An unknown product raises a box as well: one from the sale above and one from this call make
    // two.
    EXPECT_EQ(boxes.size(), 2);
}

TEST_F(LocalHostTest, paysForAVideoAfterAMoment) {
    ASSERT_TRUE(demoClass::isRewardVideoAvail());
    tap(button([] { demoClass::showVideoAd("SpinVideo"); }));
    // After 0.3 seconds it's too soon for the reward, which must come within the next two.
    pass(0.3f);
    EXPECT_FALSE(demoClass::isItemUnlock("SpinVideo"));
    EXPECT_TRUE(passUntil([] { return demoClass::isItemUnlock("SpinVideo"); }, 2));
}

TEST_F(LocalHostTest, signsInAndLeaves) {
    demoClass::signIn();
    EXPECT_TRUE(passUntil([] { return isAnyLogin(); }, 2));
    EXPECT_TRUE(isSignIn_OutCalled);

    emptyScene();
    demoClass::ShowExitGameMsg();
    EXPECT_TRUE(find(stage().scene(), "Press the back key again to leave."));
    // The hint is gone after 2.1 seconds and hasn't ended the game by itself; ExitGame() is what
    // runs the callback given to LocalHost.
    pass(2.1f);
    EXPECT_TRUE(stage().scene()->children().empty());
    EXPECT_FALSE(quit);
    demoClass::ExitGame();
    EXPECT_TRUE(quit);
}

}  // namespace
