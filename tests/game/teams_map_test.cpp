/*
 * Follows the map's buttons to teams, profile, mailbox and friends, and checks which window comes
 * up when the player is signed out, offline, or answered late or not at all. Requests are made to
 * vanish by putting their method names in the host's lost list, and pass() gives the waiting code
 * its time. The fixture connects the host before a test enters the map and disconnects it at the
 * end.
 */
#include "engine/typing.h"
#include "teams/fb_helper_static.h"
#include "teams/widgets/avatar.h"
#include "tests/cloud/cloud_test.h"
#include "tests/game/event_map.h"

namespace {

// The ways from the map to teams, profile, mailbox and friends.
class TeamsOnTheMap : public EventMap {
protected:
    TeamsOnTheMap() {
        auto made = std::make_unique<TestHost>(BackEnd::Setup{.player = "Anna"});
        // Taken before the move: connectHost() gets the ownership, and `host` only looks at it.
        host = made.get();
        connectHost(std::move(made));
    }
    ~TeamsOnTheMap() override { connectHost(nullptr); }

    // Signs in first and leaves time for the sync, so that the map opens with the progress already
    // there.
    void enterSignedIn() {
        demoClass::signIn();
        pass(3);
        enter(1);
    }
    void startFounding() {
        press(badgePicture(noTeamBadge), 2);
        press("Enter Name...", 0.1f);
        typeLetters("Abc");
        press("Create");
    }

    TestHost* host = nullptr;
};

TEST_F(TeamsOnTheMap, EachButtonOpensItsWindowOrSaysWhatIsMissing) {
    const std::pair<std::string, int> buttons[] = {{badgePicture(noTeamBadge), popup::teams},
                                                   {avatarPicture(0), popup::profile},
                                                   {"MapMailBox.png", popup::mailbox}};
    enter(1);
    for (const auto& [picture, id] : buttons) {
        press(picture);
        EXPECT_TRUE(seeText("Login") && front() != id);
        dropWindows();
    }
    enterSignedIn();
    for (const bool online : {true, false}) {
        host->setOnline(online);
        for (const auto& [picture, id] : buttons) {
            press(picture);
            EXPECT_TRUE(Window::frontmost());
            // Offline something has to come up as well, but not the window itself.
            EXPECT_EQ(front() == id, online) << picture;
            dropWindows();
        }
    }
}

TEST_F(TeamsOnTheMap, ATapOnTheOpenTabDoesNothing) {
    const auto clicks = [this] {
        // Counts the sound while it is playing, so a tap is checked before any time passes; the
        // pass(1) afterwards lets it end before the next count.
        return std::ranges::count(engine.audio->playing(), "ui ui sub common tap.mp3", &Audio::Playing::file);
    };
    enterSignedIn();
    const struct {
        std::string button, open, other;
    } windows[] = {{"NWUTPDiamond.png", "Shop", "Free"},
                   {"SideLollipop.png", "Free Lollipop", "Lollipop Storage"},
                   {badgePicture(noTeamBadge), "Create Team", "Teams"}};
    for (const auto& [button, open, other] : windows) {
        SCOPED_TRACE(open);
        press(button, 4);
        // The open tab stays silent; the other one sounds once and is then the open one, so a
        // second tap on it is silent again.
        for (const auto& [tab, heard] : {std::pair{open, 0}, {other, 1}, {other, 0}}) {
            tap(*find(Window::frontmost(), tab));
            EXPECT_EQ(clicks(), heard) << tab;
            pass(1);
        }
        dropWindows();
    }
}

TEST_F(TeamsOnTheMap, WhoSignsInForAWindowGetsItOnceTheProgressIsThere) {
    enter(1);
    press("MapMailBox.png");
    press("Login");
    EXPECT_EQ(front(), popup::mailbox);
    FBHelperStatic::Logout();
    dropWindows();

    host->file().writeDocument("Anna", "GlobalData", {{"GameCoinUpdate", "5"}});
    press(avatarPicture(0), 0.3f);
    EXPECT_TRUE(passUntil([] { return seePicture("STP_SignInBTN.png"); }, 1));
    EXPECT_TRUE(passUntil([] { return front() == popup::profile; }, 9));
    dropWindows();
    // A sync that ends later must not open the window a second time.
    pass(3);
    EXPECT_FALSE(Window::frontmost());
}

TEST_F(TeamsOnTheMap, ALateSignInOpensNothingForWhoHasTurnedToSomethingElse) {
    const std::pair<const char*, std::function<void()>> plans[] = {
        {"closed the invitation", [] { stage().backKey(); }},
        {"opened the settings",
         [this] {
             press("Login");
             press("N1_PTMainSetting.png");
             stage().backKey();
         }},
        {"left the map and came back",
         [this] {
             press("MapMailBox.png");
             enter(1);
         }},
    };
    enter(1);
    for (const auto& [name, turn] : plans) {
        SCOPED_TRACE(name);
        // The sign-in request gets lost, so the window asked for is still owed when the player
        // turns away. The later sign-in succeeds and must not open it.
        host->lost = {"FBSignIn"};
        press("MapMailBox.png");
        turn();
        pass(2);
        host->lost.clear();
        demoClass::signIn();
        pass(3);
        EXPECT_TRUE(FBHelperStatic::isLoggedIn() && !Window::frontmost());
        FBHelperStatic::Logout();
        pass(1);
    }
}

TEST_F(TeamsOnTheMap, TheHubWaitsForThePlayersRecordButNotForEver) {
    host->lost = {"LBSetBothListner"};
    enterSignedIn();
    // After nine seconds there is still nothing; by eleven the waiting is given up and another
    // window takes the hub's place.
    press(badgePicture(noTeamBadge), 9);
    EXPECT_FALSE(Window::frontmost());
    pass(2);
    EXPECT_TRUE(Window::frontmost() && front() != popup::teams);
    dropWindows();

    host->lost.clear();
    press(badgePicture(noTeamBadge));
    EXPECT_EQ(front(), popup::teams);
}

TEST_F(TeamsOnTheMap, TheButtonsShowThePlayersBadgeAndAvatarUntilTheySignOut) {
    enterSignedIn();
    startFounding();
    dropWindows();
    press(avatarPicture(0));
    press(avatarPicture(4));
    press("Continue");
    EXPECT_TRUE(!Window::frontmost() && seePicture(badgePicture(0)) && seePicture(avatarPicture(4)));
    FBHelperStatic::Logout();
    pass(0.5f);
    EXPECT_TRUE(seePicture(badgePicture(noTeamBadge)) && seePicture(avatarPicture(0)));
}

TEST_F(TeamsOnTheMap, AFoundingThatIsCutShortCostsNothing) {
    enterSignedIn();
    const int diamonds = getDiamond();
    host->lost = {"LBSubmitTeam"};
    startFounding();
    // The 5 diamonds go as soon as Create is pressed and come back once the founding has had no
    // answer. The map is entered anew meanwhile, so the refund can't hang on the open window.
    EXPECT_EQ(getDiamond(), diamonds - 5);
    enter(1);
    pass(11);
    EXPECT_EQ(getDiamond(), diamonds);
}

TEST_F(TeamsOnTheMap, FriendsStandAtTheirTruckAndAreRankedInItsLevels) {
    for (const auto& [name, score] : {std::pair("Bert", "9000"), {"Cleo", "1"}}) {
        host->file().addAccount(name);
        host->file().writeDocument(name, "User_Share_Info", {{"UDReachTruckNew", "35"}});
        host->file().writeDocument(name, "Truck_35_ScoreDoc", {{"UDTruckScore_35_4_1", score}});
    }
    setReachLevel(35, 4);
    enterSignedIn();
    press("MapFriends.png");
    EXPECT_TRUE(seeText("Cooking here: Bert, Cleo"));
    EXPECT_EQ(front(), popup::alert) << "the truck behind them isn't pressed";
    press("OK");
    press("MapTruck35.png", 3);
    float left = 0;
    for (const auto* name : {"Bert", "Chef", "Cleo", "Anna"}) {
        ASSERT_TRUE(seeText(name)) << name;
        // exchange() hands back the last name's x and stores this one's, so each name must stand
        // to the right of the one before: from Bert with 9000 down to Anna, who has no score.
        EXPECT_GT(seeText(name)->worldPosition().x, std::exchange(left, seeText(name)->worldPosition().x)) << name;
    }
    EXPECT_TRUE(seeText("9000"));
}

}  // namespace
