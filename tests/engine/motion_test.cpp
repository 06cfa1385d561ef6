/*
 * Runs motions on nodes of a live scene and checks where they stand after a given time. pass lets
 * game time go by in frames of a sixtieth of a second, while engine.step takes a single step of
 * any length, which shows how time is shared out within one. The later tests turn to what
 * surrounds a motion: callbacks that remove or replace what is running, steps that must hear of
 * their end, and tags.
 */
#include "engine/motion.h"

#include "engine/progress.h"
#include "engine/sprite.h"
#include "tests/support/game.h"

#include <cmath>
#include <vector>

class MotionTest : public GameTest {
protected:
    Node& add() { return *scene.add(std::make_unique<Node>()); }
    std::function<void()> note(std::string what) {
        return [this, what] { notes.push_back(what); };
    }

    // Good until emptyScene is called again; the tests that do so build on its new result instead.
    Scene& scene = emptyScene();
    std::vector<std::string> notes;
};

TEST_F(MotionTest, EveryMotionPassesItsMiddleAndEndsExactly) {
    struct Case {
        const char* name;
        Motion motion;
        std::function<Vec2(const Node&)> look;
        Vec2 middle;
        Vec2 end;
    };
    const auto position = [](const Node& node) { return node.position(); };
    const auto scale = [](const Node& node) { return Vec2{node.scaleX(), node.scaleY()}; };
    const auto rotation = [](const Node& node) { return Vec2{node.rotation(), 0}; };
    const auto skew = [](const Node& node) { return node.skew(); };
    const auto looks = [](const Node& node) {
        return Vec2{static_cast<float>(node.opacity()), static_cast<float>(node.colour().g)};
    };
    // All start from the values set in the loop: position 10, 20, scale 2, rotation 350, opacity
    // 200, colour 100. Rotating to 10 goes 20 degrees on through 360, so half way is 0 and not
    // 180. Of two jumps the first has just landed half way, which leaves only the line from 20
    // down to 0, at 10.
    const Case cases[] = {
        {"moveTo", moveTo({110, 20}, 1), position, {60, 20}, {110, 20}},
        {"moveBy", moveBy({0, 10}, 1), position, {10, 25}, {10, 30}},
        {"jump", jump(40, 1), position, {10, 60}, {10, 20}},
        {"two jumps", jumpTo({110, 0}, 40, 1, 2), position, {60, 10}, {110, 0}},
        {"jumpBy", jumpBy({20, 0}, 40, 1), position, {20, 60}, {30, 20}},
        {"bezierTo", bezierTo({10, 100}, {90, 100}, {90, 20}, 1), position, {50, 80}, {90, 20}},
        {"splineTo", splineTo({{60, 90}, {110, 20}}, 1), position, {60, 90}, {110, 20}},
        {"scaleTo", scaleTo(3, 1, 1), scale, {2.5f, 1.5f}, {3, 1}},
        {"scaleBy", scaleBy(2, 0.5f, 1), scale, {3, 1.5f}, {4, 1}},
        {"rotateTo takes the shorter way", rotateTo(10, 1), rotation, {0, 0}, {10, 0}},
        {"rotateBy", rotateBy(-360, 1), rotation, {170, 0}, {-10, 0}},
        {"skewTo", skewTo(10, 20, 1), skew, {5, 10}, {10, 20}},
        {"fadeTo", fadeTo(0, 1), looks, {100, 100}, {0, 100}},
        {"tintTo", tintTo({0, 200, 0}, 1), looks, {200, 150}, {200, 200}},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.name);
        Node& node = add();
        node.setPosition(10, 20);
        node.setScale(2);
        node.setRotation(350);
        node.setOpacity(200);
        node.setColour({100, 100, 100});
        node.run(one.motion);
        pass(0.5f);
        // Frame times add up with rounding, so the middle need only be near; the end must be
        // exact.
        EXPECT_LT((one.look(node) - one.middle).length(), 0.01f);
        EXPECT_TRUE(node.moving());
        pass(0.5f);
        EXPECT_EQ(one.look(node), one.end);
        EXPECT_FALSE(node.moving());
    }
}

TEST_F(MotionTest, AJumpHopsAlongWithAnotherMove) {
    Node& node = add();
    node.run(both(jump(40, 1), moveBy({100, 0}, 1)));
    node.run(moveBy({0, 10}, 1));
    pass(0.5f);
    EXPECT_NEAR(node.position().x, 50, 0.1f);
    // Motions add to each other rather than set the place: 40 from the top of the jump plus 5 from
    // half of the second move.
    EXPECT_NEAR(node.position().y, 45, 0.1f);
    pass(0.5f);
    EXPECT_NEAR(node.position().y, 10, 0.001f);
}

TEST_F(MotionTest, SpritesAndProgressBarsMove) {
    const Animation frames{{Picture{"1", {10, 10}}, Picture{"2", {20, 20}}}, 0.5f};
    auto* sprite = scene.add(std::make_unique<Sprite>());
    sprite->run(play(frames));
    auto* bar = scene.add(std::make_unique<Progress>(Progress::Kind::Bar, Picture{}));
    // 40 to 60 takes the first half second and 60 to 100 the next: 50 at 0.25 s, 80 at 0.75 s.
    bar->run(seq(progressFromTo(40, 60, 0.5f), progressTo(100, 0.5f)));
    pass(0.25f);
    EXPECT_EQ(sprite->picture().name, "1");
    EXPECT_NEAR(bar->percent(), 50, 0.1f);
    pass(0.5f);
    EXPECT_EQ(sprite->picture().name, "2");
    EXPECT_NEAR(bar->percent(), 80, 0.1f);
    pass(0.25f);
    EXPECT_EQ(bar->percent(), 100);

    add().run(both(play(frames), progressTo(100, 1)));  // nothing to show them on
    pass(1);
}

TEST_F(MotionTest, EasesStartAtTheBeginningAndArriveAtTheEnd) {
    // Takes a single step into a motion of one second, on a new node each time, so part is also
    // the share of its time that has passed.
    const auto at = [&](Ease ease, float part) {
        Node& node = add();
        node.run(moveTo({100, 0}, 1).eased(ease));
        engine.step(part);
        return node.position().x;
    };
    for (int ease = 0; ease <= static_cast<int>(Ease::ElasticInOut); ++ease) {
        SCOPED_TRACE(ease);
        EXPECT_NEAR(at(Ease{ease}, 0.0001f), 0, 0.2f);
        EXPECT_NEAR(at(Ease{ease}, 0.9999f), 100, 0.2f);
        EXPECT_EQ(at(Ease{ease}, 1), 100);
        // Relies on the order of Ease: after the first value come groups of three, the last of
        // each being symmetric and so at 50 half way.
        const bool inAndOut = ease > 0 && ease % 3 == 0;
        if (inAndOut) {
            EXPECT_NEAR(at(Ease{ease}, 0.5f), 50, 0.1f);
        }
    }
    EXPECT_GT(at(Ease::BackOut, 0.7f), 105);  // swings over
    EXPECT_LT(at(Ease::BackIn, 0.3f), -5);
    // 0.5 cubed is 0.125; the sine of 45 degrees is 0.7071.
    EXPECT_NEAR(at(Ease::CubicIn, 0.5f), 12.5f, 0.01f);
    EXPECT_NEAR(at(Ease::SineOut, 0.5f), 70.71f, 0.01f);
}

TEST_F(MotionTest, ASequenceLastsTheSumOfItsPartsWhateverTheFrames) {
    for (const float frame : {0.007f, 1.0f / 60, 0.3f, 5.0f}) {
        SCOPED_TRACE(frame);
        Node& node = add();
        int rounds = 0;
        // A round takes 0.043 + 0.057 = 0.1 s, as both lasts as long as its longer part, and ten
        // rounds take one second. What a part leaves of a step has to go to the next one: a frame
        // of 5 s skips the loop below, and the one step of 1.0001 s must run all ten rounds.
        node.run(repeat(10, seq(wait(0.043f), both(wait(0.03f), moveBy({1, 0}, 0.057f)), call([&] { ++rounds; }))));
        float passed = 0;
        for (; passed + frame < 0.999f; passed += frame) engine.step(frame);
        EXPECT_EQ(rounds, static_cast<int>(passed * 10 + 0.001f));
        engine.step(1.0001f - passed);
        EXPECT_EQ(rounds, 10);
        EXPECT_FALSE(node.moving());
        EXPECT_NEAR(node.position().x, 10, 0.001f);
    }
}

TEST_F(MotionTest, WhatRepeatsForEverWithoutDurationRunsOnceAFrame) {
    int runs = 0;
    add().run(forever(call([&] { ++runs; })));
    // Never calls back, and its endless empty sequence must not hang the frame; all 30 runs come
    // from the line above.
    add().run(seq(repeat(0, call([&] { ++runs; })), forever(seq(std::vector<Motion>{}))));
    pass(0.5f);
    EXPECT_EQ(runs, 30);
}

TEST_F(MotionTest, CallbacksMayTurnEverythingUpsideDown) {
    using Notes = std::vector<std::string>;
    struct Case {
        const char* name;
        std::function<void(Node&)> callback;
        Notes goesOn;
    };
    std::unique_ptr<Node> kept;
    const Case cases[] = {
        {"remove itself", [](Node& node) { node.remove(); }, {}},
        {"remove the parent", [](Node& node) { node.parent()->remove(); }, {}},
        {"remove all siblings", [](Node& node) { node.parent()->removeChildren(); }, {}},
        {"destroy at once", [](Node& node) { node.detach(); }, {}},
        {"take out", [&](Node& node) { kept = node.detach(); }, {}},
        {"hold", [](Node& node) { node.holdTree(); }, {}},
        {"stop the motions", [](Node& node) { node.stopMotions(); }, {"timer"}},
        {"replace the scene", [this](Node&) { emptyScene(); }, {"after", "timer"}},  // from the next frame on
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.name);
        notes.clear();
        // A grandchild of the scene, so that removing its parent leaves the scene itself alone.
        Node* node = emptyScene().add(std::make_unique<Node>())->add(std::make_unique<Node>());
        node->run(both(seq(wait(0.1f), callWith(one.callback), call(note("after"))), wait(0.2f)));
        // Due in the same frame as the callback but run after the motions, so what the callback
        // did decides whether it still fires.
        node->after(0.1f, note("timer"));
        pass(0.3f);
        EXPECT_EQ(notes, one.goesOn);
    }

    // What was only taken out goes on where it stopped.
    notes.clear();
    emptyScene().add(std::move(kept));
    pass(0.1f);
    EXPECT_EQ(notes, (Notes{"after", "timer"}));
}

TEST_F(MotionTest, AMotionMayStartItselfAgain) {
    Node& node = add();
    int rounds = 0;
    std::function<void()> again = [&] {
        // Each new start waits for the next frame, so half a second gives 30 rounds; the limit
        // keeps a failure from looping endlessly within one frame.
        if (++rounds < 100) node.run(call(again));
    };
    node.run(call(again));
    pass(0.5f);
    EXPECT_EQ(rounds, 30);
}

TEST_F(MotionTest, AStepHearsOfItsEndHoweverItEnds) {
    struct Sound : MotionStep {
        explicit Sound(int& playing) : MotionStep(1), playing_(playing) {}
        void begin(Node&) override { ++playing_; }
        void end(Node&) override { --playing_; }
        int& playing_;
    };
    int playing = 0;
    // Makes a new step for each run, so the same motion can play several times at once.
    const Motion sound = step(1, [&] { return std::make_shared<Sound>(playing); });
    const std::function<void(Node&)> ends[] = {
        [this](Node&) { pass(0.5f); },     [](Node& node) { node.stopMotions(); }, [](Node& node) { node.remove(); },
        [](Node& node) { node.detach(); }, [this](Node&) { emptyScene(); },
    };
    for (const auto& end : ends) {
        Node* node = emptyScene().add(std::make_unique<Node>());
        node->run(sound);
        node->run(both(seq(wait(0.1f), sound), sound));
        pass(0.05f);
        EXPECT_EQ(playing, 2);
        pass(0.5f);
        EXPECT_EQ(playing, 3);
        end(*node);
        // Where time alone ends them, the last sound began at 0.1 s and runs out at 1.1 s; by now
        // 0.55 + 0.5 + 0.11 = 1.16 s have passed.
        pass(0.11f);
        EXPECT_EQ(playing, 0);
    }
}

TEST_F(MotionTest, TagsFindAndStopMotions) {
    Node& node = add();
    node.run(wait(1).tagged(7));
    node.run(moveBy({60, 0}, 1));
    EXPECT_TRUE(node.moving(7));
    node.stopMotion(7);
    EXPECT_FALSE(node.moving(7));
    pass(0.5f);
    EXPECT_TRUE(node.moving());
    EXPECT_NEAR(node.position().x, 30, 0.01f);
}
