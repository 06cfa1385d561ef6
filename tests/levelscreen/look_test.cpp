/*
 * Draws the level screen in several states into PNG files under /tmp for a person to look at,
 * since nothing here compares them. Progress and the chosen level are set first, then open()
 * builds the page, presses lead to the wanted state, and the stage is saved.
 */
#include "tests/levelscreen/level_screen_game.h"
#include "tests/support/render.h"
#include "foundation/items.h"
#include "engine/system.h"

class Look : public LevelScreenGame {};

TEST_F(Look, All) {
    struct S { const char* name; Size size; };
    for (const S& s : {S{"n", {1136, 640}}, S{"w", {1386, 640}}, S{"t", {1136, 852}}}) {
        engine.stage.setSize(s.size);
        IPAD_WIDTH = s.size.width; IPAD_HEIGHT = s.size.height;
        // At 1386 x 640 the side margin is 125, and at 1136 x 852 the extra height is 212. Like
        // the stage size, these are set ahead of open().
        WidthAdjust = (s.size.width - 1136) / 2; HeightAdjust = s.size.height - 640;
        for (int truck : {35, 3}) {
            RunningTruck = truck;
            WhichLevel = getReachLevel(truck);
            auto& page = open();
            saveStagePng(engine, formatted("/tmp/look_%s_%d_a.png", s.name, truck));
            press(&page, "Kitchen");
            pass(0.5f);
            saveStagePng(engine, formatted("/tmp/look_%s_%d_b.png", s.name, truck));
        }
        // The first size shows a new player, the later ones an advanced one. The lines below run
        // after the second size too, so the third has their coins, diamonds and boosters twice.
        if (s.name[0] == 't') break;
        setTruckStatus(3, 1);
        setReachLevel(35, 10);
        setReachLevel(3, 17);
        for (int l = 1; l < 17; ++l) setNumberOfStar(3, l, l < 9 ? 3 : l < 13 ? 2 : 1);
        for (int l = 1; l <= 10; ++l) setNumberOfStar(35, l, 3);
        setNumberOfStar(3, 1, 4);
        addBooster(5002, 3);
        INCCoin(700); INCDiamond(4);
        CMNCfgOnLevelScreen(3);
        setItemLevel(3, 0, 3);
        setItemLevel(3, 1, 2);
    }
}
TEST_F(Look, More) {
    setTruckStatus(3, 1);
    setReachLevel(35, 10);
    setReachLevel(3, 17);
    for (int l = 1; l < 17; ++l) setNumberOfStar(3, l, l < 9 ? 3 : l < 13 ? 2 : 1);
    setNumberOfStar(3, 9, 3); setNumberOfStar(3, 10, 3);
    RunningTruck = 3;
    WhichLevel = 13;
    addBooster(5002, 3); addBooster(5008, 3);
    setNumberOfStar(3, 13, 2);
    INCCoin(650); INCDiamond(4);
    auto& page = open();
    press(&page, "PT_NSSLSBoost3_1.png");
    saveStagePng(engine, "/tmp/look_m1.png");
    press(&page, "Kitchen");
    pass(0.5f);
    saveStagePng(engine, "/tmp/look_m2.png");
    // Searching below the Tea node keeps another 298 from being hit.
    press(find(&page, "Tea"), "298");
    pass(0.1f);
    saveStagePng(engine, "/tmp/look_m3.png");
    pass(1);
    WhichLevel = 9;
    DECHearts(5);
    auto& second = open();
    saveStagePng(engine, "/tmp/look_m4.png");
    press(&second, "Play");
    pass(1);
    saveStagePng(engine, "/tmp/look_m5.png");
}
TEST_F(Look, Lock) {
    auto& page = open();
    press(&page, "PT_NSSLSBoostLock.png");
    tap({1020,176});
    pass(0.3f);
    saveStagePng(engine, "/tmp/look_m6.png");
}
