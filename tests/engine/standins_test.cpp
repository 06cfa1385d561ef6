#include "engine/standins.h"

#include "engine/sprite.h"
#include "tests/engine/drawing.h"

TEST(StandIns, TheFirstRowThatFitsTheNameCounts) {
    const StandIn rows[] = {{"Egg1.png", {1, 1}},
                            {"Egg#.png", {2, 2}},
                            {"Egg#_#.png", {3, 3}},
                            {"Egg*Big*.png", {4, 4}},
                            {"*.gif", {5, 5}}};
    addStandIns(rows);
    struct Case {
        const char* name;
        float width;  // 0: missing
    };
    // A # needs one digit or more, so "Egg.png" finds nothing, while a * may stand for nothing, as
    // in "EggBig.png". The whole name must fit, which rules out "Egg1.pngx". "Egg1.png" fits the
    // second row too, but the first row wins.
    for (const auto& [name, width] :
         {Case{"Egg1.png", 1}, Case{"Egg12.png", 2}, Case{"Egg1_20.png", 3}, Case{"Egg.png", 0}, Case{"EggBig.png", 4},
          Case{"Egg7TooBigNow.png", 4}, Case{"Egg1.pngx", 0}, Case{".gif", 5}, Case{"", 0}}) {
        const StandIn* const found = standInFor(name);
        EXPECT_EQ(found ? found->size.width : 0, width) << name;
    }
}

TEST_F(DrawingTest, MarksShowBeyondThePicturesEdges) {
    const StandIn far{.pattern = "Far.png",
                      .size = {10, 10},
                      .shape = StandIn::Shape::Nothing,
                      .marks = {{StandIn::Shape::Box, {{-80, 20}, {20, 20}}, {255, 0, 0, 255}}}};
    addStandIns({&far, 1});
    Scene& scene = emptyScene();
    // The picture's lower left corner is at (100, 20), so the mark reaches from (20, 40) to (40,
    // 60), with (30, 50) in its middle.
    scene.add(std::make_unique<Sprite>(pictures().find("Far.png")))->setPosition(105, 25);
    look();
    EXPECT_EQ(at(30, 50), (Colour{255, 0, 0, 255}));
    EXPECT_NE(at(105, 25), at(30, 50));
}

// It has few pixels, stretched over the whole screen: a soft edge in it would show as a haze.
TEST_F(DrawingTest, APlainBoxIsOneColourUpToItsEdges) {
    const StandIn dark{.pattern = "Dark.png", .size = {200, 113}, .colour = {0, 0, 0, 128}};
    addStandIns({&dark, 1});
    Scene& scene = emptyScene();
    scene.add(std::make_unique<Sprite>(pictureOf(paper(200, 100, white))))->setPosition(100, 50);
    // The box reaches from 43.5 - 56.5 = -13 to 100 in height, so its upper edge lies right on the
    // screen's edge, where a soft border would let more of the white sheet through.
    scene.add(std::make_unique<Sprite>(pictures().find("Dark.png")))->setPosition(100, 43.5f);
    look();
    for (const Vec2 place : {Vec2{0, 0}, Vec2{199, 0}, Vec2{100, 90}, Vec2{100, 99}, Vec2{0, 99}, Vec2{199, 99}}) {
        EXPECT_EQ(at(place.x, place.y), at(100, 50)) << place.x << " " << place.y;
    }
}
