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
    for (const auto& [name, width] :
         {Case{"Egg1.png", 1}, Case{"Egg12.png", 2}, Case{"Egg1_20.png", 3}, Case{"Egg.png", 0}, Case{"EggBig.png", 4},
          Case{"Egg7TooBigNow.png", 4}, Case{"Egg1.pngx", 0}, Case{".gif", 5}, Case{"", 0}}) {
        const StandIn* const found = standInFor(name);
        EXPECT_EQ(found ? found->size.width : 0, width) << name;
    }
}

TEST(StandIns, PiecesLieInRowsFromTheBack) {
    const auto eggs = pieces("Egg#.png", 3, 8, {100, 100}, "🥚", 0.3f, 3, {{0.2f, 0.2f}, {0.6f, 0.4f}});
    ASSERT_EQ(eggs.size(), 6u);
    EXPECT_EQ(eggs.front().pattern, "Egg3.png");
    EXPECT_NEAR(eggs.front().emojiAt.y, 0.6f, 0.001f);
    EXPECT_EQ(eggs.back().pattern, "Egg8.png");
    EXPECT_NEAR(eggs.back().emojiAt.x, 0.8f, 0.001f);
    EXPECT_NEAR(eggs.back().emojiAt.y, 0.2f, 0.001f);
}

// It has few pixels, stretched over the whole screen: a soft edge in it would show as a haze.
TEST_F(DrawingTest, APlainBoxIsOneColourUpToItsEdges) {
    const StandIn dark{.pattern = "Dark.png", .size = {200, 113}, .colour = {0, 0, 0, 128}};
    addStandIns({&dark, 1});
    Scene& scene = emptyScene();
    scene.add(std::make_unique<Sprite>(pictureOf(paper(200, 100, white))))->setPosition(100, 50);
    scene.add(std::make_unique<Sprite>(pictures().find("Dark.png")))->setPosition(100, 43.5f);
    look();
    for (const Vec2 place : {Vec2{0, 0}, Vec2{199, 0}, Vec2{100, 90}, Vec2{100, 99}, Vec2{0, 99}, Vec2{199, 99}}) {
        EXPECT_EQ(at(place.x, place.y), at(100, 50)) << place.x << " " << place.y;
    }
}
