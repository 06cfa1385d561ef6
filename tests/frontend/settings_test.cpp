/*
 * Plays the main menu and its settings window by tapping pictures and texts, and checks what that
 * leaves in the stored settings, the calls counted by the host, the opened links and the cloud's
 * documents. The helpers search the frontmost window and fall back on the scene, so a test must
 * close a window before it can reach the menu behind it. The host can be taken offline, jammed or
 * made to lose calls, which is how the failing syncs are brought about.
 */
#include "engine/progress.h"
#include "engine/system.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/progress/currencies.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/row_list.h"
#include "frontend/connect_frontend.h"
#include "frontend/links.h"
#include "teams/connect_teams.h"
#include "teams/fb_helper_static.h"
#include "tests/cloud/cloud_test.h"

namespace {

// The main menu, with the settings a tap away.
class Menu : public CloudTest {
protected:
    Menu() {
        addSharedStandIns();
        connectTeams();
        connectFrontend();
        setSystemHandlers({.link = [this](const std::string& address) { opened.push_back(address); }});
        stage().show(upward().MainScreen());
        pass(2.1f);
    }
    // The link handler holds this fixture, so it is taken out before `opened` is destroyed.
    ~Menu() override { setSystemHandlers({}); }

    // In the window that is in front.
    static const Node* front() {
        const Node* const window = Window::frontmost();
        return window ? window : stage().scene();
    }
    static Node* find(std::string_view what) { return GameTest::find(front(), what); }
    void press(std::string_view what, float waiting = 0.8f) { GameTest::press(front(), what, waiting); }
    void openSettings() { press("N1_PTMainSetting.png"); }
    void signInQuietly() {
        settings().setInt("UDFBLoginReward_", 1);
        signIn();
    }
    // Answers the card's last words.
    std::string sync(float most) {
        press("Sync Progress", 0.22f);
        passUntil([] { return !find("Sync In Progress..."); }, most);
        const std::string said = find("Data Sync Success!")             ? "success"
                                 : find("Data Sync Failed. Try Again!") ? "failed"
                                                                        : "";
        // The result had to be read before this wait, since the card goes back to its first text
        // meanwhile. The next sync() can then press it again.
        pass(2.1f);
        EXPECT_TRUE(find("Sync Progress")) << "the card has left";
        return said;
    }

    std::vector<std::string> opened;
};

TEST_F(Menu, SwitchesTurnTheirOwnSoundAndAreKept) {
    openSettings();
    tap({695, 490});
    pass(0.5f);
    EXPECT_TRUE(find("RE_PP_MusicOFFICON.png") && find("RE_PP_SoundONICON.png"));
    EXPECT_EQ(MusicVolume, 0);
    // The fallback is 1, so a 0 can only come from a stored value.
    EXPECT_EQ(settings().getFloat("Setting_music", 1), 0);
    EXPECT_EQ(EffectVolume, 1);

    // Opening the window anew makes the switches show what was kept. Only the music is off by
    // then, so the one "OFF" is the music's.
    press("NWSTClose.png");
    openSettings();
    press("OFF");
    tap({505, 490});
    pass(0.5f);
    EXPECT_TRUE(find("RE_PP_MusicONICON.png") && find("RE_PP_SoundOFFICON.png"));
    EXPECT_EQ(MusicVolume, 1);
    EXPECT_EQ(settings().getFloat("Setting_effects", 1), 0);
}

TEST_F(Menu, TheBareBoardTurnsNoPage) {
    openSettings();
    for (const Vec2 place : {Vec2{770, 231}, {330, 500}, {330, 200}}) {  // each over a tab's hidden half
        tap(place);
        pass(0.5f);
        EXPECT_TRUE(find("Sync Progress"));
    }
}

TEST_F(Menu, EveryLinkLeadsToItsPage) {
    openSettings();
    // Taps by place, not by name, so the taps also go out on a page where the links don't work.
    const auto tapLegalLinks = [this] {
        for (const float x : {429.0f, 723.0f}) {
            tap({x, 65});
            pass(0.5f);
        }
    };
    press("More  App  Ad");
    tapLegalLinks();
    press("SOCIAL");
    tapLegalLinks();  // they work only on the first page
    for (const auto* button : {"NWSTP_SocialIcon2.png", "SUPPORT", "Support", "Join"}) press(button);
    // Compares the whole list, in order. The legal links were tapped on two pages but may appear
    // once, and "SUPPORT" and "Support" must add nothing.
    EXPECT_EQ(opened, (std::vector<std::string>{links::moreGames, links::privacyPolicy, links::termsOfUse,
                                                links::instagram, links::chatGroup}));
    press("Contact Us");
    EXPECT_EQ(host->count("OpenEmailComposer"), 1);
}

TEST_F(Menu, RatingGoesToTheHostFirstAndThenToThePopup) {
    openSettings();
    press("SUPPORT");
    // The first press goes to the host's own review; the second brings the popup and leaves the
    // host's count at 1, which the end of the test checks again.
    press("Rate Us");
    EXPECT_EQ(host->count("InAppReviewApp"), 1);
    press("Rate Us");
    press("Complain");
    EXPECT_FALSE(settings().getBool("ValidForAutoShare"));
    // The box works as a switch: a press on the empty box stores the wish not to be asked, and a
    // press on the tick takes it back.
    press("NWRateRightBox.png");
    EXPECT_TRUE(settings().getBool("isRateUSDntAsk"));
    press("NWRateRight.png");
    EXPECT_FALSE(settings().getBool("isRateUSDntAsk"));

    // With this set, "Rate Now!" opens the other store's page instead of asking the host for a
    // review.
    isStoreSamsung = true;
    press("Rate Now!", 0.4f);
    EXPECT_EQ(opened, std::vector<std::string>{links::otherStorePage});
    EXPECT_TRUE(settings().getBool("isRateUSDntAsk") && settings().getBool("ValidForAutoShare"));
    EXPECT_TRUE(find("Contact Us"));
    EXPECT_EQ(host->count("InAppReviewApp"), 1);
}

TEST_F(Menu, ALanguageIsPickedFromAListThatStandsAnyStoredNumber) {
    // No row belongs to 99, so the list must open with none selected instead of failing.
    LanguageID = 99;
    Multi2 = Value::Dictionary{{"Live Support", Value::List{"Live Support", "one", "two", "three"}}};
    openSettings();
    press("Language");
    EXPECT_FALSE(find("NWMultiPanelBGSelected.png"));
    EXPECT_TRUE(find("MultiName1_2New.png") && find("MultiName1_31.png"));
    // Picture 2 stores language 3, one more than its own number, and the texts are then taken from
    // index 3 of each list, here "three". The second press comes 0.1 seconds later, while the list
    // is closing, and must not replace the choice.
    press("MultiName1_2.png", 0.1f);
    press("MultiName1_0.png");  // too late
    EXPECT_EQ(settings().getInt("LanguageID"), 3);
    EXPECT_FALSE(Window::frontmost());
    EXPECT_TRUE(find("three") && find("MainMultiTitle_3.png"));
}

TEST_F(Menu, SpeaksTheLanguageThatASignInBrings) {
    // The document has to be in the cloud before the sign-in, whose sync brings the number to the
    // game.
    cloud().writeDocument("Anna", "GlobalData", {{"LanguageID", "3"}});
    openSettings();
    signInQuietly();
    pass(10);
    EXPECT_TRUE(find("SETTING")) << "the open window stays";
    press("NWSTClose.png", 2);
    EXPECT_TRUE(find("MainMultiTitle_3.png"));
}

TEST_F(Menu, TheInvitationPaysOnceEvenOffline) {
    host->setOnline(false);
    // Closing the invitation without logging in pays nothing.
    press("Login To Save Progress", 2.1f);
    press("UICommonCloseBTN.png");
    EXPECT_EQ(getCoin(), 0);

    press("Login To Save Progress", 2.1f);
    // Two presses 0.05 seconds apart must not pay twice. Afterwards the menu's button opens no
    // invitation any more, and the balance stands at one payment of 200 coins and 5 diamonds.
    press("Login", 0.05f);
    press("Login");
    press("Login To Save Progress", 2.1f);
    EXPECT_FALSE(Window::frontmost());
    EXPECT_EQ(host->count("showInternetMsg"), 2);
    EXPECT_EQ(std::pair(getCoin(), getDiamond()), std::pair(200, 5));
}

TEST_F(Menu, TheAccountShowsOnceItsProfileHasCome) {
    openSettings();
    press("Language");
    // The host reports the sign-in while the language page is open, and that page must stay where
    // it is.
    callbacks::GetSignedInAccountName("Anna");
    callbacks::SignInSuccessfully();
    settle();
    EXPECT_TRUE(find("Language Selection"));
    signInQuietly();
    ASSERT_TRUE(find("UserID : Anna"));

    press("Sign Out");
    // Refusing leaves the player signed in, so the friend request and the like still reach the
    // host.
    press("Nope!");
    press("NWSTClose.png");
    press("Request Friend");
    press("Like Us", 2.1f);
    EXPECT_EQ(host->count("FacebookRequest"), 1);
    EXPECT_EQ(host->count("newFacebookIntent"), 1);

    openSettings();
    press("Sign Out");
    press("Log Out");
    EXPECT_TRUE(find("Sign in With Facebook"));
    press("NWSTClose.png");
    EXPECT_TRUE(find("Login To Save Progress"));
    EXPECT_FALSE(find("Anna"));
}

TEST_F(Menu, TheCardSaysSuccessOnlyWhenAllWasWritten) {
    signInQuietly();
    openSettings();
    host->setOnline(false);
    EXPECT_EQ(sync(1), "failed");
    host->setOnline(true);
    // Each call in turn gets no answer. The sync has to give up by itself within 31 seconds, and a
    // lost write counts as a failure just as a lost read does.
    for (const auto* unanswered : {"readDataFromAllDocument", "addDataToDocumentAll"}) {
        host->lost = {unanswered};
        EXPECT_EQ(sync(31), "failed") << unanswered;
    }
    host->setOnline(false);
    host->lost = {"readDataFromAllDocument"};
    EXPECT_EQ(sync(6.5f), "failed");
    // None of the failed attempts may have left a truck's document behind.
    EXPECT_TRUE(cloud().document("Anna", "TruckDoc_35").empty());

    host->setOnline(true);
    host->lost = {};
    EXPECT_EQ(sync(1), "success");
    EXPECT_FALSE(cloud().document("Anna", "GlobalData").empty());
    EXPECT_EQ(sync(1), "success") << "and no second card follows by itself";
}

TEST_F(Menu, ASyncThatGoesWithItsScreenComesAgain) {
    signInQuietly();
    // The jam keeps the sync from finishing, so it is still running when its screen is replaced.
    // The back key before that must not end it either.
    host->setJammed(true);
    openSettings();
    press("Sync Progress");
    stage().backKey();
    pass(1);
    ASSERT_TRUE(find("Sync In Progress..."));
    // The old screen goes before the host is freed, so the success can only be shown by the new
    // one.
    stage().show(upward().MainScreen());
    host->setJammed(false);
    EXPECT_TRUE(passUntil([] { return find("Data Sync Success!"); }, 1));
}

TEST_F(Menu, DownloadAllIsDeafWhenNothingIsMissing) {
    openSettings();
    press("Download All");
    EXPECT_EQ(find("NWSTP_DowndBTN.png")->opacity(), 150);
    EXPECT_EQ(host->count("isInternetConnected"), 0);
}

TEST_F(Menu, DownloadAllFillsUpAndHoldsBackTheSync) {
    struct AppWithPacks : TestHost {
        using TestHost::TestHost;
        // Gives the download something to fetch; without packs the button stays deaf, as in the
        // test above.
        bool hasPacks() override { return true; }
    };
    connectHost(std::make_unique<AppWithPacks>(BackEnd::Setup{}));
    openSettings();
    const auto percent = [] {
        // The cast is unchecked: the bar must be the first child of the button.
        return static_cast<Progress&>(*find("NWSTP_DowndBTN.png")->children().front()).percent();
    };
    // After 20 seconds the bar stands at 20 per cent; once DW_Percentage is 35 it shows that
    // number.
    press("Download All", 20);
    EXPECT_EQ(percent(), 20);
    DW_Percentage = 35;
    press("Sync Progress", 1.1f);
    EXPECT_TRUE(find("Wait Until Truck Download Running!") && find("Downloading ..."));
    EXPECT_EQ(percent(), 35);

    // Ending the download frees the button within 4.1 seconds and empties the bar.
    isDownloadStart = false;
    pass(4.1f);
    EXPECT_TRUE(find("Download All"));
    EXPECT_EQ(percent(), 0);
}

}  // namespace
