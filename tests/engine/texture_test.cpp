/*
 * Checks when a texture is painted and whether its pixels land in the right place with the right
 * colour. Each test puts sprites into an empty scene, calls look() and reads single points of the
 * screen.
 */
#include "engine/sdl/texture.h"

#include "engine/sprite.h"
#include "tests/engine/drawing.h"

namespace {

// Of the many pictures that a kitchen is made of, only those are painted that ever come into sight.
TEST_F(DrawingTest, ATextureIsPaintedWhenItFirstShows) {
    int painted = 0;
    const auto paint = [&] {
        ++painted;
        return paper(40, 20, red).release();  // finer than its size
    };
    const Size size{20, 10};
    const Picture picture{"", size, std::make_shared<Texture>(size, paint), {{0, 0}, size}};
    Sprite* const sprite = emptyScene().add(std::make_unique<Sprite>(picture));
    sprite->setPosition(100000, 100000);
    look();
    EXPECT_EQ(painted, 0);
    sprite->setPosition(100, 50);
    look();
    look();
    EXPECT_EQ(painted, 1);
    // A changed screen costs the texture its pixels, so the next look has to call paint again.
    changeScreen();
    look();
    EXPECT_EQ(painted, 2);
    EXPECT_EQ(at(91, 54), red);
    // The sprite is 20 wide and starts at 90. Taken at the 40 pixels of its paper, it would start
    // at 80 and cover this point.
    EXPECT_EQ(at(88, 50), black);
}

TEST_F(DrawingTest, ANearlyClearTextureShowsItsOneSpotInPlace) {
    Pixels layer = paper(60, 60, {0, 0, 0, 0});
    fill(*layer, {40, 10, 8, 8}, green);
    Sprite* const sprite = emptyScene().add(std::make_unique<Sprite>(pictureOf(std::move(layer))));
    sprite->setPosition(100, 50);
    look();
    // Pixels count from the top and places from the bottom: the layer covers 70 to 130 and 20 to
    // 80, so the spot lies at 110 to 118 and 62 to 70.
    EXPECT_EQ(at(114, 66), green);
    EXPECT_EQ(at(105, 66), black);
    sprite->setRotation(180);
    changeScreen();
    look();
    // Half a turn about (100, 50) takes (114, 66) to (86, 34).
    EXPECT_EQ(at(86, 34), green);
}

TEST_F(DrawingTest, AScaledPictureKeepsItsColourUpToItsEdge) {
    Pixels disc = paper(20, 20, {0, 0, 0, 0});  // clear pixels are black, as painting programs save them
    fill(*disc, {5, 5, 10, 10}, white);
    Scene& scene = emptyScene();
    scene.add(std::make_unique<Sprite>(pictureOf(paper(200, 100, white))))->setPosition(100, 50);
    Sprite* const sprite = scene.add(std::make_unique<Sprite>(pictureOf(std::move(disc))));
    sprite->setPosition(100, 50);
    sprite->setScale(4);
    look();
    // The white part ends at 80 and 120. If the black of the clear pixels were mixed in there, a
    // dark rim would show on the white sheet.
    for (float x = 60; x < 140; ++x) EXPECT_GE(at(x, 50).r, 250) << x;
}

}  // namespace
