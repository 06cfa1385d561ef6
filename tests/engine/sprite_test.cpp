/*
 * Checks how sprites and nine-slices look on the stage, and when nodes behind a picture needn't be
 * painted. The tests place pictures of plain colours or four coloured quarters, draw the scene and
 * read single points. In the tables of cases the changes build on one another: each is applied to
 * what the one before left, so their order can't be altered freely.
 */
#include "engine/sprite.h"

#include "tests/engine/drawing.h"

namespace {

// The colours around the middle of the stage: upper left, upper right, lower left, lower right.
using Quarters = std::array<Colour, 4>;

class SpriteTest : public DrawingTest {
protected:
    // The stage counts y upwards, so the upper points add to it. The order is that of reading:
    // upper left, upper right, lower left, lower right.
    Quarters around(Vec2 middle, float away) const {
        return {at(middle.x - away, middle.y + away), at(middle.x + away, middle.y + away),
                at(middle.x - away, middle.y - away), at(middle.x + away, middle.y - away)};
    }
};

TEST_F(SpriteTest, StandsAsItsPlaceAndItsFlipsSay) {
    Sprite* const sprite = emptyScene().add(std::make_unique<Sprite>(pictureOf(quarters(40, 40))));
    sprite->setPosition(100, 50);
    const struct {
        const char* what;
        std::function<void()> change;
        Quarters seen;
    } cases[] = {
        {"plain", [] {}, {red, green, blue, yellow}},
        {"flipped across", [&] { sprite->setFlip(true, false); }, {green, red, yellow, blue}},
        {"flipped both ways", [&] { sprite->setFlip(true, true); }, {yellow, blue, green, red}},
        {"and a quarter turn clockwise", [&] { sprite->setRotation(90); }, {green, yellow, red, blue}},
        {"turned alone", [&] { sprite->setFlip(false, false); }, {blue, red, yellow, green}},
        {"mirrored by its scale",
         [&] {
             sprite->setRotation(0);
             sprite->setScale(-1, 1);
         },
         {green, red, yellow, blue}},
        {"flattened", [&] { sprite->setScale(0, 1); }, {black, black, black, black}},
    };
    for (const auto& [what, change, seen] : cases) {
        change();
        look();
        EXPECT_EQ(around({100, 50}, 10), seen) << what;
    }
}

TEST_F(SpriteTest, ShowsThroughAsFarAsItsOpacityAndTintSay) {
    Scene& scene = emptyScene();
    Sprite* const behind = scene.add(std::make_unique<Sprite>(pictureOf(paper(40, 40, blue))));
    Sprite* const front = scene.add(std::make_unique<Sprite>(pictureOf(paper(40, 40, white))));
    behind->setPosition(50, 50);
    front->setPosition(60, 50);
    front->setColour(red);
    front->setOpacity(0);
    look();
    EXPECT_EQ(at(60, 50), blue);
    // Has to be limited to 255: kept in a single byte, 300 would wrap round to 44 and leave the
    // sprite faint.
    front->setOpacity(300);  // an elastic fade overshoots
    look();
    EXPECT_EQ(at(60, 50), red);
    front->setBlend(Blend::Add);
    look();
    EXPECT_EQ(at(60, 50), (Colour{255, 0, 255, 255}));
    front->setBlend(Blend::Normal);
    front->setOpacity(128);
    // Red gets 128 of 255 and the blue behind it the remaining 127, give or take some rounding.
    look();
    EXPECT_NEAR(at(60, 50).r, 128, 2);
    EXPECT_NEAR(at(60, 50).b, 127, 2);
}

// A frame whose edges are 4 pixels wide, each corner in a colour of its own.
TEST_F(SpriteTest, ANineSliceStretchesOnlyItsMiddle) {
    Pixels frame = quarters(12, 12);
    DrawingTest::fill(*frame, {4, 4, 4, 4}, white);
    NineSlice* const box = emptyScene().add(std::make_unique<NineSlice>(pictureOf(std::move(frame))));
    EXPECT_EQ(box->size(), (Size{12, 12}));
    box->setPosition(100, 50);
    // The box spans 20 to 180 across and 10 to 90 upwards. Its corners stay 4 wide, so (26, 84) is
    // already white; stretched as a whole, the red corner would be about 53 wide and cover that
    // point.
    box->setSize({160, 80});
    look();
    EXPECT_EQ(at(21, 88), red);
    EXPECT_EQ(at(178, 88), green);
    EXPECT_EQ(at(21, 11), blue);
    EXPECT_EQ(at(178, 11), yellow);
    EXPECT_EQ(at(26, 84), white);
    EXPECT_EQ(at(174, 16), white);

    // Smaller than its corners it still shows all of them.
    box->setSize({6, 6});
    look();
    EXPECT_EQ(around({100, 50}, 2), (Quarters{red, green, blue, yellow}));
}

// A bare picture has no size, and a sprite without one must not stop the others.
TEST_F(SpriteTest, AScreenIsOnlyPaintedWhereItCanBeSeen) {
    // Notes that it was asked to draw, since a node skipped under a cover can't be told from a
    // painted one by the pixels.
    struct Behind : Node {
        void draw(Canvas&) override { isPainted = true; }
        bool isPainted = false;
    };
    Scene& scene = emptyScene();
    Behind* const behind = scene.add(std::make_unique<Node>())->add(std::make_unique<Behind>());
    Node* const popup = scene.add(std::make_unique<Node>());
    Behind* const beside = popup->add(std::make_unique<Behind>());  // for its painting, not to be seen
    // The two pictures differ in a single pixel, whose alpha is 254 instead of 255. That alone
    // must keep a picture from counting as a cover.
    Pixels holed = paper(500, 250, red);
    fill(*holed, {250, 125, 1, 1}, {255, 0, 0, 254});
    const Picture whole = pictureOf(paper(500, 250, red)), withHole = pictureOf(std::move(holed));
    Sprite* const cover = popup->add(std::make_unique<Sprite>(whole));
    const struct {
        const char* what;
        std::function<void()> change;
        bool hides;
    } cases[] = {
        {"covers all", [&] { cover->setPosition(100, 50); }, true},
        {"is drawn first", [&] { behind->setGlobalZ(1); }, false},
        {"is lifted too", [&] { cover->setGlobalZ(2); }, true},
        {"leaves a gap", [&] { cover->setPosition(352, 50); }, false},
        {"is as large as the stage", [&] { cover->setPosition(100, 50), cover->setScale(0.4f); }, true},
        {"leans", [&] { cover->setRotation(1); }, false},
        {"shows through", [&] { cover->setRotation(0), cover->setOpacity(254); }, false},
        {"adds its light", [&] { cover->setOpacity(255), cover->setBlend(Blend::Add); }, false},
        {"has a hole", [&] { cover->setBlend(Blend::Normal), cover->setPicture(withHole); }, false},
        {"has none", [&] { cover->setPicture(whole); }, true},
        {"is hidden", [&] { cover->setVisible(false); }, false},
    };
    for (const auto& [what, change, hides] : cases) {
        change();
        // Cleared after the change and before drawing, so the flags tell of this round alone.
        behind->isPainted = beside->isPainted = false;
        look();
        EXPECT_EQ(behind->isPainted, !hides) << what;
        EXPECT_TRUE(beside->isPainted) << what;
    }
}

TEST_F(SpriteTest, WithoutAPictureNothingShows) {
    Scene& scene = emptyScene();
    scene.add(std::make_unique<Sprite>())->setPosition(50, 50);
    scene.add(std::make_unique<NineSlice>())->setSize({40, 40});
    // Added last, so it appears only if drawing goes on past the two nodes without a picture.
    scene.add(std::make_unique<Sprite>(pictureOf(paper(10, 10, red))))->setPosition(50, 50);
    look();
    EXPECT_EQ(at(50, 50), red);
}

}  // namespace
