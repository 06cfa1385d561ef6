/*
 * Draws clips on a small stage and reads single points to see what their stencils let through.
 * addClip builds a fresh scene for each picture: a red sheet inside the clip, on a blue stage, so
 * red means shown and blue means cut away. A stencil's place counts from the clip's own position,
 * and look has to run after a change before points are read.
 */
#include "engine/clip.h"

#include "engine/sprite.h"
#include "tests/engine/drawing.h"

namespace {

class ClipTest : public DrawingTest {
protected:
    static std::unique_ptr<Sprite> sprite(Pixels surface, Vec2 position = {}) {
        auto made = std::make_unique<Sprite>(pictureOf(std::move(surface)));
        made->setPosition(position);
        return made;
    }
    // 40 x 40, its left half solid and its right half nearly clear.
    static Pixels halfSolid() {
        Pixels surface = paper(40, 40, {255, 255, 255, 40});
        fill(*surface, {0, 0, 20, 40}, white);
        return surface;
    }
    // A clip in the middle of a blue stage, with red behind all of it.
    Clip* addClip(std::unique_ptr<Node> stencil) {
        Scene& scene = emptyScene();
        scene.add(sprite(paper(200, 100, blue), {100, 50}));
        Clip* const clip = scene.add(std::make_unique<Clip>(std::move(stencil)));
        clip->setPosition(100, 50);
        clip->add(sprite(paper(100, 60, red)));
        return clip;
    }
};

TEST_F(ClipTest, ShowsItsChildrenWhereTheStencilIsSolidEnough) {
    // Alpha 40 is 40 / 255, about 0.16: below a threshold of 0.5 but above 0.1. At a threshold of
    // 1 the whole stencil counts, whatever its alpha.
    const struct {
        float threshold;
        bool inverted;
        Colour solid, faint, beside;
    } cases[] = {
        {0.5f, false, red, blue, blue}, {0.1f, false, red, red, blue}, {1, false, red, red, blue},
        {0.5f, true, blue, red, red},   {0.1f, true, blue, blue, red}, {1, true, blue, blue, red},
    };
    for (const auto& [threshold, inverted, solid, faint, beside] : cases) {
        auto stencil = sprite(halfSolid());
        stencil->setOpacity(0);  // its shape counts, not whether it could be seen
        Clip* const clip = addClip(std::move(stencil));
        clip->setAlphaThreshold(threshold);
        clip->setInverted(inverted);
        look();
        // The stencil covers x from 80 to 120, solid up to 100. 135 lies beside it but still on
        // the red sheet, which ends at 150; 10, 10 lies off the sheet.
        EXPECT_EQ(at(90, 50), solid) << threshold << inverted;
        EXPECT_EQ(at(110, 50), faint) << threshold << inverted;
        EXPECT_EQ(at(135, 50), beside) << threshold << inverted;
        EXPECT_EQ(at(10, 10), blue) << threshold << inverted;
    }
}

// As the dimmed screen of a tutorial has one for each thing to tap.
TEST_F(ClipTest, HolesWithinHolesAddUp) {
    Clip* const outer = addClip(sprite(paper(20, 20, white), {-30, 0}));
    outer->setInverted(true);
    Clip* const inner = outer->add(std::make_unique<Clip>(sprite(paper(20, 20, white), {30, 0})));
    inner->setInverted(true);
    inner->add(sprite(paper(200, 100, green)));
    look();
    // 70 is in the outer hole, where nothing of the outer clip shows; 130 is only in the inner
    // one, so the outer clip's red remains.
    EXPECT_EQ(at(70, 50), blue);
    EXPECT_EQ(at(130, 50), red);
    EXPECT_EQ(at(100, 50), green);
    EXPECT_EQ(at(10, 90), green);
}

TEST_F(ClipTest, FollowsAStencilThatMoves) {
    Clip* const clip = addClip(sprite(halfSolid()));
    clip->setAlphaThreshold(0.5f);
    look();
    clip->stencil()->run(moveTo({-30, 0}, 0.5f));
    pass(0.6f);
    look();
    // The solid half now reaches from 50 to 70, so 90, solid before the move, has lost its red.
    EXPECT_EQ(at(60, 50), red);
    EXPECT_EQ(at(90, 50), blue);
    clip->stencil()->setPosition(1e9f, 0);
    look();
    EXPECT_EQ(at(60, 50), blue);
    // Without a stencil the clip shows nothing, not everything.
    clip->setStencil(nullptr);
    look();
    EXPECT_EQ(at(60, 50), blue);
}

TEST_F(ClipTest, WhatComesAfterIsNotClipped) {
    Clip* const clip = addClip(sprite(paper(10, 10, white)));
    clip->parent()->add(sprite(paper(20, 20, yellow), {180, 80}));
    look();
    EXPECT_EQ(at(180, 80), yellow);
}

}  // namespace
