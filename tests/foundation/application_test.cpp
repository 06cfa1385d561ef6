/*
 * Drives the application object through launch, background and return, and checks the stage size
 * and the change from splash to menu. The menu is supplied through upward().MainScreen, which the
 * tests fill before launching. Time moves only through pass(), so each check sits at a known
 * moment of the splash.
 */
#include "foundation/app/application.h"

#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/upward.h"
#include "tests/support/game.h"
#include "tests/support/render.h"

namespace {

class Application : public GameTest {
protected:
    GameApplication app;
};

TEST_F(Application, TheStageTakesTheShapeOfTheScreen) {
    struct Case {
        Size screen;
        float width, height, widthAdjust, heightAdjust;
    };
    // The stage keeps at least 1136 by 640 and grows on one side. 1920 by 1080 gives 1920 * 640 /
    // 1080 = 1137.78, and the width adjustment is half of the extra 1.78. The height adjustment is
    // the whole extra: 710 - 640 = 70.
    const Case cases[] = {{{1136, 640}, 1136, 640, 0, 0},
                          {{1920, 1080}, 1137.78f, 640, 0.89f, 0},
                          {{2340, 1080}, 1386.67f, 640, 125.33f, 0},
                          {{1280, 800}, 1136, 710, 0, 70},
                          {{2048, 1536}, 1136, 852, 0, 212}};
    for (const Case& c : cases) {
        app.applicationDidFinishLaunching(c.screen);
        EXPECT_NEAR(IPAD_WIDTH, c.width, 0.01f);
        EXPECT_NEAR(IPAD_HEIGHT, c.height, 0.01f);
        EXPECT_NEAR(WidthAdjust, c.widthAdjust, 0.01f);
        EXPECT_NEAR(HeightAdjust, c.heightAdjust, 0.01f);
        EXPECT_EQ(engine.stage.size(), Size(IPAD_WIDTH, IPAD_HEIGHT));
    }
}

TEST_F(Application, TheSplashGetsTheGameReadyAndMakesRoomForTheMenu) {
    upward().MainScreen = [] {
        auto menu = std::make_unique<Scene>();
        menu->setName("menu");
        return menu;
    };
    app.applicationDidFinishLaunching({1136, 640});
    pass(1.4f);
    EXPECT_EQ(getCoin(), 0);
    app.applicationDidEnterBackground();
    // This second must not count for the splash. Only 1.4 + 0.2 seconds have passed when the first
    // coins appear.
    pass(1);
    EXPECT_EQ(getCoin(), 0) << "nothing moves in the background";
    app.applicationWillEnterForeground();
    pass(0.2f);
    EXPECT_EQ(getCoin(), 50);
    EXPECT_NE(engine.stage.scene()->name(), "menu");
    pass(0.8f);
    EXPECT_EQ(engine.stage.scene()->name(), "menu");
}

TEST_F(Application, TheMenuIsPaintedBehindTheSplash) {
    struct Picture : Node {
        explicit Picture(int& counter) : painted(counter) {}
        void draw(Canvas&) override { ++painted; }
        // A reference to the test's own counter, because the node itself belongs to the scene.
        int& painted;
    };
    int painted = 0;
    upward().MainScreen = [&painted] {
        auto menu = std::make_unique<Scene>();
        menu->add(std::make_unique<Picture>(painted));
        return menu;
    };
    app.applicationDidFinishLaunching({1136, 640});
    // At this moment the menu exists but the splash is still the current scene.
    pass(1.6f);
    const TemporaryFolder folder;
    saveStagePng(engine, folder.path() + "/frame.png");
    // Exactly one frame is rendered, so the menu is drawn in it once although it is not yet the
    // scene on the stage.
    EXPECT_EQ(painted, 1);
}

TEST_F(Application, WithoutAMenuTheSplashStays) {
    app.applicationDidFinishLaunching({1136, 640});
    const Scene* splash = engine.stage.scene();
    // Well past the 2.4 seconds after which the other test finds the menu.
    pass(5);
    EXPECT_EQ(engine.stage.scene(), splash);
}

}  // namespace
