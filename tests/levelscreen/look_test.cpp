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
