/*
 * Checks which part of a picture a Progress shows, as a pie or as a bar. Each case sets up a red
 * square of 60 x 60 in the middle of the stage, draws it, and looks for red at points that must
 * show and for black at points that must not. Points are offsets from the square's middle, with y
 * upwards, so its edges lie at -30 and 30.
 */
#include "engine/progress.h"

#include "tests/engine/drawing.h"

namespace {

using Kind = Progress::Kind;

TEST_F(DrawingTest, AProgressShowsItsPartFromWhereItStarts) {
    const struct {
        const char* what;
        Kind kind;
        float percent;
        Vec2 midpoint, changeRate;
        bool reversed;
        std::vector<Vec2> shown, hidden;  // from the middle
    } cases[] = {
        {"empty pie", Kind::Radial, 0, {0.5f, 0.5f}, {1, 1}, false, {}, {{5, 25}, {-5, 25}, {0, 0}}},
        {"pie, clockwise from the top",
         Kind::Radial,
         30,
         {0.5f, 0.5f},
         {1, 1},
         false,
         {{5, 25}, {25, 5}, {25, -4}},
         {{0, -25}, {-25, 0}, {-5, 25}}},
        {"pie, the other way", Kind::Radial, 30, {0.5f, 0.5f}, {1, 1}, true, {{-5, 25}, {-25, 5}}, {{5, 25}, {25, 5}}},
        {"pie around another middle", Kind::Radial, 50, {0.25f, 0.5f}, {1, 1}, false, {{-10, 20}, {25, 0}}, {{-20, 0}}},
        {"full pie", Kind::Radial, 100, {0.5f, 0.5f}, {1, 1}, false, {{5, 25}, {-5, 25}, {0, 0}}, {}},
        {"bar from the left", Kind::Bar, 25, {0, 0}, {1, 0}, false, {{-28, 28}, {-17, -28}}, {{-12, 0}, {25, 0}}},
        {"bar from the right", Kind::Bar, 25, {0, 0}, {1, 0}, true, {{28, 28}, {17, -28}}, {{12, 0}, {-25, 0}}},
        {"bar upwards", Kind::Bar, 25, {0.5f, 0}, {0, 1}, false, {{-28, -28}, {28, -17}}, {{0, -12}, {0, 25}}},
        {"bar from the middle",
         Kind::Bar,
         50,
         {0.5f, 0.5f},
         {1, 0},
         false,
         {{-13, 28}, {13, -28}},
         {{-17, 0}, {17, 0}}},
    };
    for (const auto& test : cases) {
        auto* const progress = emptyScene().add(std::make_unique<Progress>(test.kind, pictureOf(paper(60, 60, red))));
        progress->setPosition(100, 50);
        progress->setMidpoint(test.midpoint);
        progress->setChangeRate(test.changeRate);
        progress->setReversed(test.reversed);
        progress->setPercent(test.percent);
        look();
        for (const Vec2 p : test.shown)
            EXPECT_EQ(at(100 + p.x, 50 + p.y), red) << test.what << " " << p.x << " " << p.y;
        for (const Vec2 p : test.hidden)
            EXPECT_EQ(at(100 + p.x, 50 + p.y), black) << test.what << " " << p.x << " " << p.y;
    }
}

// Needs neither a picture nor a scene, since the percentage is limited when it is set and not when
// it is drawn.
TEST_F(DrawingTest, AProgressStaysBetweenEmptyAndFull) {
    Progress progress(Kind::Bar, {});
    progress.setPercent(130);
    EXPECT_EQ(progress.percent(), 100);
    progress.setPercent(-5);
    EXPECT_EQ(progress.percent(), 0);
}

}  // namespace
