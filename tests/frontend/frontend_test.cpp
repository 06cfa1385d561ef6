/*
 * Follows the player from the main menu through the loading overlay to the map, together with the
 * offers, advertisements and messages on the way. A fake app counts the calls made to it and
 * decides whether there is a connection or an advertisement. The map is replaced by an empty scene
 * named "map", so a test reads from the scene's name where the player has arrived, and from maps
 * for which truck. Much hangs on timing, as menu, overlay and popups each ignore input for a
 * while.
 */
#include "engine/sdl/surface.h"
#include "engine/system.h"
#include "foundation/app/host_app.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/app/splash_screen.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/translation.h"
#include "foundation/upward.h"
#include "frontend/connect_frontend.h"
#include "frontend/loading_tips.h"
#include "tests/support/game.h"
#include "tests/support/render.h"

#include <SDL_image.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <string_view>

namespace {

// An app that is online, and has an advertisement when the test says so.
class App : public HostApp {
public:
    // How often each method was called. Reading a method that was never called gives 0.
    std::map<std::string, int> asked;
    bool online = true;
    bool hasAdvertisement = false;

    std::optional<bool> call(const std::string&, const std::string& method, const std::string&,
                             const Arguments&) override {
        ++asked[method];
        // The report comes back before the call returns. A test for a late report calls the
        // callback itself.
        if (method == "showInterstitialAd") callbacks::isIntertialAdReadyToDisplay(hasAdvertisement);
        return method == "isInternetConnected" && online;
    }
};

class Frontend : public GameTest {
protected:
    Frontend() {
        addSharedStandIns();
        connectFrontend();
        // Set after connectFrontend(), so that this map is the one in use.
        upward().TruckMap = [this](int truck) {
            maps.push_back(truck);
            return named("map");
        };
        auto host = std::make_unique<App>();
        // The bridge takes over the app, and the tests keep a plain pointer to change its answers.
        app = host.get();
        connectHost(std::move(host));
    }

    static std::unique_ptr<Scene> named(const std::string& name) {
        auto scene = std::make_unique<Scene>();
        // Menu and empty scenes have no name and read as "", which tells them from the scenes made
        // here.
        scene->setName(name);
        return scene;
    }
    static std::string shown() { return stage().scene()->name(); }
    // After 2.1 s the menu takes a press on the play button. Tests that want to be early pass a
    // shorter time.
    void openMenu(float seconds = 2.1f) {
        stage().show(upward().MainScreen());
        pass(seconds);
    }

    static Node* find(std::string_view what) { return GameTest::find(stage().scene(), what); }
    void press(std::string_view what) { GameTest::press(stage().scene(), what, 0); }
    static constexpr auto playButton = "MainPlayBTN1.png";

    App* app;
    std::vector<int> maps;  // the trucks that the map was opened for
};

TEST_F(Frontend, PlayLeadsToTheMapThroughTheOverlay) {
    for (const int truck : {35, 21}) {  // the second page opens with its first truck
        setTruckStatus(truck, 1);
        openMenu(1.9f);
        // Too early at 1.9 s. The press that counts comes 0.2 s later, and its repetition must not
        // open a second map.
        press(playButton);
        pass(0.2f);
        press(playButton);
        press(playButton);
        pass(0.2f);
        EXPECT_FALSE(find("LDBG.png"));
        pass(0.2f);
        ASSERT_TRUE(find("LDBG.png"));
        // With the overlay up, neither the button nor the back key may do anything. Two quick back
        // keys would otherwise ask whether to quit.
        press(playButton);
        stage().backKey();
        stage().backKey();
        // The map comes between 1.6 and 1.9 s after the press that counted.
        pass(1.2f);
        EXPECT_EQ(shown(), "");
        pass(0.3f);
        EXPECT_EQ(shown(), "map");
        EXPECT_EQ(maps, std::vector{truck});
        maps.clear();
    }
    EXPECT_EQ(app->asked["showexitmsg"], 0);
}

TEST_F(Frontend, ArtworkThatTheAppBringsLateIsSeenOnTheOpenMenu) {
    LoadDefaultPlistOnce = false;
    stage().show(SplashScreen::createScene());
    pass(5);
    ASSERT_TRUE(find(playButton));
    EXPECT_EQ(MultiLanguage("Play"), "Play");

    const TemporaryFolder late;
    const std::string folder = late.path() + "/QLM/";
    std::filesystem::create_directory(folder);
    const auto write = [&](const std::string& name, const std::string& content) {
        std::ofstream(folder + name) << "<plist><dict>" + content + "</dict></plist>";
    };
    // As large as the frame in the sheet written below, so the button's new size proves that the
    // late picture is in use.
    const Pixels button(SDL_CreateRGBSurfaceWithFormat(0, 30, 20, 32, SDL_PIXELFORMAT_ARGB8888));
    IMG_SavePNG(button.get(), (folder + "MainScreen1-1.png").c_str());
    write("MainScreen1-1.plist",
          "<key>frames</key><dict><key>MainPlayBTN1.png</key><dict><key>frame</key><string>{{0,0},{30,20}}</string>"
          "</dict></dict>");
    write("MultiLanguage.plist", "<key>Play</key><array><string>Spielen</string></array>");
    write("DHCommonSteam.plist", "<key>maxParticles</key><integer>7</integer>");
    // The app reports the folder while the menu is open already. Pictures, translations and
    // particle settings must all be taken from it without a restart.
    callbacks::getMountFilePath(late.path());
    pass(3);
    EXPECT_EQ(find(playButton)->size(), (Size{30, 20}));
    EXPECT_EQ(MultiLanguage("Play"), "Spielen");
    EXPECT_EQ(DHCommonSteam["maxParticles"].asInt(), 7);

    const Scene* const menu = stage().scene();
    // The same folder again must not rebuild the menu, which would disturb the player for nothing.
    callbacks::getMountFilePath(late.path());
    pass(3);
    EXPECT_EQ(stage().scene(), menu) << "nothing new has come";
}

TEST_F(Frontend, ANewDayRenewsTheOffers) {
    std::time_t now = 1'700'000'000;
    setWallClock([&now] { return now; });
    constexpr std::time_t day = 24 * 60 * 60;
    settings().setInt("OffereDayCounter", 6);
    // The counter starts at 6, runs up to 8 and then begins again at 1.
    for (const int counter : {7, 8, 1, 2}) {
        settings().setBool("Item30", true);
        settings().setBool("IsOfferAvailed", true);
        settings().setBool("IsSpinAvailable", false);
        openMenu(0);
        EXPECT_EQ(settings().getInt("OffereDayCounter"), counter);
        EXPECT_FALSE(settings().getBool("Item30"));
        EXPECT_FALSE(settings().getBool("IsOfferAvailed"));
        EXPECT_TRUE(settings().getBool("IsSpinAvailable"));

        settings().setBool("IsSpinAvailable", false);
        // A second visit on the same date must leave the counter alone and not give back the spin
        // that was just used.
        openMenu(0);
        EXPECT_EQ(settings().getInt("OffereDayCounter"), counter);
        EXPECT_FALSE(settings().getBool("IsSpinAvailable")) << "the day's spin is used up";
        now += day;
    }
    // The clock reads a local variable of this test and must not outlive it.
    setWallClock({});
}

TEST_F(Frontend, TheBackKeyAsksBeforeItLeaves) {
    const auto question = [] { return find("Sure You Wanna Quit?"); };
    openMenu(0.9f);
    stage().backKey();
    EXPECT_EQ(app->asked["showexitmsg"], 0) << "it may still come from the screen before";
    pass(0.2f);
    // A single press only shows the hint. After 2.1 s it is forgotten, so the next press counts as
    // a first one again and shows the hint anew.
    for (const int hints : {1, 2}) {
        stage().backKey();
        EXPECT_EQ(app->asked["showexitmsg"], hints);
        pass(2.1f);
    }
    EXPECT_FALSE(question());

    stage().backKey();
    // The second press follows at once and opens the question. A further back key then only closes
    // it.
    stage().backKey();
    pass(0.5f);
    EXPECT_TRUE(question());
    stage().backKey();
    pass(1);
    EXPECT_FALSE(question());

    stage().backKey();
    stage().backKey();
    pass(0.5f);
    press("Yes");
    // A double tap must not make the app leave twice.
    press("Yes");
    pass(1);
    EXPECT_EQ(app->asked["exitgame"], 1);
    EXPECT_EQ(shown(), "");
}

TEST_F(Frontend, TheOverlayKeepsAllTapsAndOpensOneScreen) {
    Scene& before = emptyScene();
    int touches = 0;
    before.listen({.began = [&](const Touch&) { return ++touches > 0; }});
    // The overlay chooses its tips by this level, so tip() below asks for those of the same one.
    WhichLevel = 30;
    upward().showLoading([] { return named("next"); });
    // The overlay is already up, so this request is dropped. Even 5 s after the first screen has
    // come, the second must not follow.
    upward().showLoading([] { return named("another"); });
    const auto tip = [] {
        const auto tips = loadingTips(30);
        // Finds the tip that is on the screen now and returns a copy, as the list ends with the
        // lambda.
        return *std::ranges::find_if(tips, [](const std::string& text) { return find(text) != nullptr; });
    };
    const std::string first = tip();
    bool changed = false;
    // A tap may bring up another tip. One change within ten taps is enough, and none of the taps
    // may reach the scene behind.
    for (int i = 0; i < 10; ++i) {
        tap({300, 300});
        changed |= tip() != first;
    }
    EXPECT_TRUE(changed);
    EXPECT_EQ(touches, 0);
    pass(2.9f);
    EXPECT_EQ(stage().scene(), &before);
    pass(0.2f);
    EXPECT_EQ(shown(), "next");
    pass(5);
    EXPECT_EQ(shown(), "next");
}

TEST_F(Frontend, TheOverlayPaintsTheNextScreenBeforehand) {
    struct Picture : Node {
        explicit Picture(int& counter) : painted(counter) {}
        // Counts only when the node is painted visibly, as a fully transparent one would not
        // prepare anything.
        void draw(Canvas&) override { painted += opacity() > 0; }
        int& painted;
    };
    const TemporaryFolder folder;
    emptyScene();
    int painted = 0;
    upward().showLoading([&painted] {
        auto next = named("next");
        // A hidden node would normally not be drawn, but its first appearance would then cost time
        // in the middle of the next screen.
        next->add(std::make_unique<Picture>(painted))->setVisible(false);
        next->add(std::make_unique<Picture>(painted))->setOpacity(0);  // fades in later
        next->add(std::make_unique<Picture>(painted));
        return next;
    });
    pass(0.2f);
    for (int frames = 0; frames < 3; ++frames) saveStagePng(engine, folder.path() + "/frame.png");
    // Three pictures, each painted once: the hidden and the transparent one are included, and the
    // later frames don't paint them again.
    EXPECT_EQ(painted, 3);
}

TEST_F(Frontend, AnAdvertisementComesOnceForEachWonLevelFromTheTenthOn) {
    struct Case {
        int won;  // since the first launch
        int sinceLast;
        bool online, available;
        int loaded, asked;
    };
    RunningTruck = 4;
    // From 9 won levels on an advertisement is loaded, ready for the tenth. It is asked for when
    // 10 are won, at least one of them since the last request, and the app is online. The fourth
    // case asks but gets none.
    for (const Case& c :
         {Case{8, 8, true, true, 0, 0}, Case{9, 9, true, true, 1, 0}, Case{10, 1, true, true, 1, 1},
          Case{10, 1, true, false, 1, 1}, Case{10, 0, true, true, 1, 0}, Case{10, 1, false, true, 1, 0}}) {
        SCOPED_TRACE(testing::Message() << c.won << " " << c.sinceLast << c.online << c.available);
        emptyScene();
        maps.clear();
        app->asked.clear();
        app->online = c.online;
        app->hasAdvertisement = c.available;
        settings().setInt("FullAdCTR", c.won);
        FullAdCount = c.sinceLast;

        upward().leaveLevel();
        const bool came = c.asked && c.available;
        // An advertisement takes the place of the overlay, and the map follows within 0.2 s.
        // Without one the overlay runs its full 3 s.
        EXPECT_EQ(find("LDBG.png") == nullptr, came);
        pass(came ? 0.2f : 3.1f);
        EXPECT_EQ(shown(), "map");
        EXPECT_EQ(maps, std::vector{4});
        EXPECT_EQ(app->asked["showInterstitialAd"], c.asked);
        EXPECT_EQ(app->asked["loadInterstitialWhenNeeded"], c.loaded);
        // Asking alone sets the count back, even when no advertisement came.
        EXPECT_EQ(FullAdCount, c.asked ? 0 : c.sinceLast);
    }
}

// Many apps show it on a thread of their own, and report it while the overlay runs already.
TEST_F(Frontend, AnAdvertisementThatIsReportedLateCountsForItsOwnRequest) {
    settings().setInt("FullAdCTR", 10);
    emptyScene();
    upward().leaveLevel();
    // The app has answered that there is none, so the overlay runs.
    pass(0.5f);
    ASSERT_TRUE(find("LDBG.png"));
    // The late report cuts the overlay short: the map is there after 0.7 s and not after 3.
    callbacks::isIntertialAdReadyToDisplay(true);
    pass(0.2f);
    EXPECT_EQ(shown(), "map");
    EXPECT_TRUE(settings().getBool("isFirstTimeAdsShow"));

    // No request is waiting any more. If this report were kept, the next level would skip its
    // overlay although no advertisement is shown.
    callbacks::isIntertialAdReadyToDisplay(true);  // even later
    pass(0.1f);
    emptyScene();
    // The request above has set the count back, and without a newly won level there would be no
    // second one.
    FullAdCount = 1;
    upward().leaveLevel();
    EXPECT_TRUE(find("LDBG.png")) << "this time none has come";
    pass(3.1f);
    EXPECT_EQ(maps.size(), 2);
}

TEST_F(Frontend, TipsSuitTheLevel) {
    struct Case {
        int level, step;
        std::size_t tips;
        std::string first;
    };
    // Level and step choose together. Level 1 has a single text of its own for each of the three
    // steps, while later levels draw from a list that grows from 5 tips at level 2 to 21 at level
    // 21.
    for (const auto& [level, step, tips, first] :
         {Case{1, 0, 1, "Follow the hint to understand the Game Play!"},
          Case{2, 0, 5, "Make item first before customer come."},
          Case{1, 2, 1, "Great Job, Let us guide you to the next level!"},
          Case{1, 1, 1, "Make item first before customer come."},
          Case{11, 2, 1, "Finish all Key levels to Complete the Food Truck !"},
          Case{12, 0, 18, "Upgrade items to earn more coins"}, Case{21, 1, 21, "Upgrade items to earn more coins"}}) {
        LoadingTextStep = step;
        const auto found = loadingTips(level);
        EXPECT_EQ(found.size(), tips) << level;
        EXPECT_EQ(found.front(), first) << level;
    }
}

TEST_F(Frontend, WithoutConnectionAPopupSaysSo) {
    Scene& screen = emptyScene();
    demoClass::ShowInternetMsg(&screen);
    pass(0.5f);
    EXPECT_TRUE(find("ADS"));
    // At 0.5 s the popup is still coming in and must ignore the key, so only the press on Ok
    // afterwards closes it.
    stage().backKey();
    pass(1);
    EXPECT_TRUE(screen.child(12360)) << "it was still coming in";
    press("Ok");
    pass(1);
    EXPECT_FALSE(screen.child(12360));
}

}  // namespace
