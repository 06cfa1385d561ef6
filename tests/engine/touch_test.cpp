/*
 * Checks who hears a touch or the back key, in what order, and what happens when nodes change
 * while a touch is under way. Listeners add their letter and a sign to one string, which take()
 * returns and empties, so an expectation covers only what came since the last one. Touches come in
 * through tap() or straight through the stage's own calls, where a finger's number ties its events
 * together.
 */
#include "engine/touch.h"

#include "tests/support/game.h"

#include <string>

class TouchTest : public GameTest {
protected:
    // A node that writes down what it hears: its letter, with + . - ! for began, moved, ended and cancelled.
    Node* listener(char letter, bool claims = true, bool swallows = false, int priority = 0, Node* parent = nullptr) {
        Node* node = (parent ? parent : &scene)->add(std::make_unique<Node>());
        const auto note = [this, letter](char what) { heard += {letter, what}; };
        // The comma notes the touch first and then returns the claim, so a listener that refuses
        // still leaves its "+".
        node->listen({.began = [=](const Touch&) { return note('+'), claims; },
                      .moved = [=](const Touch&) { note('.'); },
                      .ended = [=](const Touch&) { note('-'); },
                      .swallows = swallows,
                      .priority = priority});
        return node;
    }
    std::string take() { return std::exchange(heard, ""); }

    Scene& scene = emptyScene();
    std::string heard;
};

TEST_F(TouchTest, GoesFromTheTopDownUntilSwallowed) {
    listener('a');
    listener('b', false);
    listener('c', true, true);
    listener('d');
    listener('e', true, false, 1);
    listener('f', true, false, -1);
    listener('g', true, false, -2);
    Node* under = listener('h');
    under->setZ(-1);
    tap({5, 5});
    // A lower priority hears first, so g and f come before the rest; those with 0 follow from the
    // topmost down. c swallows the touch, which keeps it from b, a and the lower h, and also from
    // e, whose priority 1 puts it last.
    EXPECT_EQ(take(), "g+f+d+c+g-f-d-c-");
    under->setGlobalZ(1);
    tap({5, 5});
    // With a global z of 1, h is on top of the others of priority 0, but still behind g and f.
    EXPECT_EQ(take(), "g+f+h+d+c+g-f-h-d-c-");
}

TEST_F(TouchTest, HiddenDisabledAndLooseListenersHearNothing) {
    Node* parent = listener('p');
    Node* child = listener('c', true, false, 0, parent);
    TouchListener& switched = scene.listen({.began = [this](const Touch&) { return heard += "s", true; }});
    switched.enabled = false;
    parent->setVisible(false);
    tap({5, 5});
    EXPECT_EQ(take(), "");
    parent->setVisible(true);
    switched.enabled = true;
    child->stopListening();
    tap({5, 5});
    EXPECT_EQ(take(), "p+sp-");
    // The node stays alive in loose, outside the scene, so its silence comes from being detached
    // and not from being gone.
    const auto loose = parent->detach();
    tap({5, 5});
    EXPECT_EQ(take(), "s");
}

TEST_F(TouchTest, FingersAreToldApart) {
    Vec2 moved[3];
    Touch last;
    scene.listen({.began = [](const Touch& touch) { return touch.finger != 2; },
                  .moved = [&](const Touch& touch) { moved[touch.finger] = touch.at - touch.previous; },
                  .ended = [&](const Touch& touch) { last = touch; }});
    Stage& stage = engine.stage;
    for (int finger = 0; finger < 3; ++finger) stage.touchBegan(finger, {10, 10});
    for (int finger = 0; finger < 3; ++finger) stage.touchMoved(finger, {11.0f + static_cast<float>(finger), 10});
    EXPECT_EQ(moved[0], (Vec2{1, 0}));
    EXPECT_EQ(moved[1], (Vec2{2, 0}));
    // Finger 2 was refused when it began, so its moves are not passed on.
    EXPECT_EQ(moved[2], Vec2{});
    stage.touchEnded(1, {20, 20});
    EXPECT_EQ(last.finger, 1);
    EXPECT_EQ(last.at, (Vec2{20, 20}));
    // The last move put finger 1 at 11 + 1 = 12; the end reports that as the previous place,
    // though the finger jumps to 20.
    EXPECT_EQ(last.previous, (Vec2{12, 10}));
    EXPECT_EQ(last.start, (Vec2{10, 10}));
    stage.touchCancelled(0);
    // The listener has no callback for a cancelled touch, and its ended callback is called
    // instead.
    EXPECT_EQ(last.finger, 0);
    stage.touchMoved(1, {0, 0});
    // Once a finger has ended, a further move of it reaches nobody.
    EXPECT_EQ(moved[1], (Vec2{2, 0}));
}

TEST_F(TouchTest, ListenersMayVanishInTheMiddle) {
    listener('a');
    Node* b = listener('b');
    Node* parent = scene.add(std::make_unique<Node>());
    parent->listen({.began =
                        [&](const Touch&) {
                            b->remove();
                            return true;
                        },
                    .ended = [&](const Touch&) { parent->remove(); }});
    Node* d = listener('d', true, false, 0, parent);
    engine.stage.touchBegan(0, {1, 1});
    // The child d is on top, then comes the silent parent, which removes b before its turn; a
    // still hears the touch.
    EXPECT_EQ(take(), "d+a+");
    d->remove();
    engine.stage.touchMoved(0, {2, 2});
    EXPECT_EQ(take(), "a.");
    engine.stage.touchEnded(0, {2, 2});
    EXPECT_EQ(take(), "a-");
    // The parent removed itself in its own callback, and a heard the end all the same. Only a is
    // left.
    EXPECT_EQ(scene.children().size(), 1u);
}

TEST_F(TouchTest, TheBackKeyStopsAtTheTopmostThatTakesIt) {
    const auto answer = [this](const char* letter, bool takes) { return [=, this] { return heard += letter, takes; }; };
    scene.onBackKey(answer("s", true));
    Node* popup = scene.add(std::make_unique<Node>());
    popup->onBackKey([&] {
        heard += "p";
        popup->remove();
        return true;
    });
    scene.add(std::make_unique<Node>(), -1)->onBackKey(answer("u", true));
    scene.add(std::make_unique<Node>())->onBackKey(answer("t", false));
    engine.stage.backKey();
    // t is on top but declines, so the popup is asked, takes the key and removes itself while its
    // own callback runs.
    EXPECT_EQ(take(), "tp");
    engine.stage.backKey();
    // The scene takes the key before u, which lies below it with its z of -1.
    EXPECT_EQ(take(), "ts");

    // Holds the nodes that are in the tree now. The one added afterwards is free, and when it
    // declines, the key goes to none of those held.
    scene.holdTree();
    scene.add(std::make_unique<Node>())->onBackKey(answer("n", false));
    engine.stage.backKey();
    EXPECT_EQ(take(), "n") << "who is held hears nothing";
}
