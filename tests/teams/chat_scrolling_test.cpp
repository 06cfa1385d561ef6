/*
 * Drags and flings an open chat towards offset 0 and checks in each frame that it never goes below
 * that.
 */
#include "tests/teams/team_test.h"

namespace {

using ChatScrolling = TeamTest;

TEST_F(ChatScrolling, NeitherAFingerNorAGlideTakesTheChatPastItsEnd) {
    addTeam({"Lena", "Anna"});
    for (int i = 0; i < 12; ++i) post("Lena", "Lena", "Hello");
    openHub();
    RowList* const list = listIn(*Window::frontmost());
    // The finger moves 9 times by 20 points, 180 in all: enough to reach the end from 50, while
    // from 250 only the glide after lifting can get there.
    for (const float start : {50.0f, 250.0f}) {
        list->scrollTo({0, start});
        engine.stage.touchBegan(0, {700, 200});
        for (int frame = 1; frame <= 60; ++frame) {
            const Vec2 at{700, 200 + 20 * static_cast<float>(frame)};
            if (frame < 10) engine.stage.touchMoved(0, at);
            if (frame == 10) engine.stage.touchEnded(0, at);
            engine.step(1.0f / 60);
            ASSERT_GE(list->offset().y, 0) << start << ", frame " << frame;
        }
        EXPECT_EQ(list->offset().y, 0) << start;
    }
}

}  // namespace
