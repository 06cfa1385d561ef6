/*
 * Checks the tree of nodes: the order of children, the mapping of points, how long nodes and
 * references to them last, timers, and holding. In the mapping y points upwards and rotation is
 * clockwise, and worldPoint and ownPoint undo each other. Removing ends references at once, though
 * the callback that did it may still use the node; detaching hands the node over alive, with its
 * motions. Time passes only for nodes that hang in the scene.
 */
#include "engine/node.h"

#include "tests/support/game.h"

#include <vector>

class NodeTest : public GameTest {
protected:
    Scene& scene = emptyScene();
};

TEST_F(NodeTest, ChildrenAreOrderedByZThenByArrival) {
    const auto order = [&] {
        std::string names;
        for (const auto& child : scene.children()) names += child->name();
        return names;
    };
    for (const auto& [name, z] : {std::pair{"a", 1}, {"b", 0}, {"c", 1}, {"d", -1}, {"e", 0}}) {
        scene.add(std::make_unique<Node>(), z)->setName(name);
    }
    EXPECT_EQ(order(), "dbeac");
    // Equal z falls back to arrival, not to the time of setZ: e goes behind d, and a, set back to
    // 1, stands before c again.
    scene.child("a")->setZ(9);
    scene.child("e")->setZ(-1);
    EXPECT_EQ(order(), "debca");
    scene.child("a")->setZ(1);
    EXPECT_EQ(order(), "debac");
    scene.child("b")->remove();
    EXPECT_EQ(order(), "deac");
}

TEST_F(NodeTest, OwnCoordinatesMapToTheParent) {
    struct Case {
        const char* name;
        std::function<void(Node&)> change;
        Vec2 lowerLeft;
        Vec2 upperRight;
    };
    // The box is 40 by 20 at 100, 50. Scaled by 2 and 0.5 around its upper right corner it is 80
    // by 10 and reaches down to 20, 40. A skew of 45 degrees moves the top edge, 20 up, by 20 to
    // the right: 100 + 40 + 20 = 160.
    const Case cases[] = {
        {"plain", [](Node&) {}, {100, 50}, {140, 70}},
        {"anchored in the middle",
         [](Node& node) {
             node.setAnchor({0.5f, 0.5f});
         },
         {80, 40},
         {120, 60}},
        {"scaled around its anchor",
         [](Node& node) {
             node.setAnchor({1, 1});
             node.setScale(2, 0.5f);
         },
         {20, 40},
         {100, 50}},
        {"placed by its corner, turned around its middle",
         [](Node& node) {
             node.setAnchor({0.5f, 0.5f});
             node.setIgnoresAnchor(true);
             node.setRotation(180);
         },
         {140, 70},
         {100, 50}},
        {"a quarter clockwise", [](Node& node) { node.setRotation(90); }, {100, 50}, {120, 10}},
        {"skewed",
         [](Node& node) {
             node.setSkew({45, 0});
         },
         {100, 50},
         {160, 70}},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.name);
        // It has no parent, so world points are in the same coordinates as its position.
        Node node;
        node.setPosition(100, 50);
        node.setSize({40, 20});
        one.change(node);
        for (const auto& [own, outer] : {std::pair{Vec2{0, 0}, one.lowerLeft}, {Vec2{40, 20}, one.upperRight}}) {
            EXPECT_LT((node.worldPoint(own) - outer).length(), 0.001f);
            EXPECT_LT((node.ownPoint(outer) - own).length(), 0.001f);
        }
    }
}

TEST_F(NodeTest, PointsPassThroughTheWholeTree) {
    Node* parent = scene.add(std::make_unique<Node>());
    parent->setPosition(100, 100);
    parent->setRotation(90);
    parent->setScale(2);
    Node* child = parent->add(std::make_unique<Node>());
    child->setPosition(10, 0);
    child->setSize({10, 20});
    child->setRotation(90);
    child->setAnchor({0.5f, 0.5f});
    // 10 to the right in the parent becomes 20 by its scale, and its quarter turn points that
    // down: 100 - 20 = 80.
    EXPECT_LT((child->worldPosition() - Vec2{100, 80}).length(), 0.001f);
    EXPECT_LT((child->worldPoint({5, 20}) - Vec2{100, 60}).length(), 0.001f);
    // In the parent's coordinates, where the child's own quarter turn swaps width and height.
    const Rect box = child->box();
    EXPECT_LT((box.centre() - Vec2{10, 0}).length(), 0.001f);
    EXPECT_NEAR(box.size.width, 20, 0.001f);
    EXPECT_NEAR(box.size.height, 10, 0.001f);

    parent->setScale(0);
    // A scale of 0 can't be undone, so the result is the origin and not a division by zero.
    EXPECT_EQ(child->ownPoint({55, 55}), Vec2{});
}

TEST_F(NodeTest, ReferencesEndWithTheNodesLifeInTheTree) {
    Node* parent = scene.add(std::make_unique<Node>());
    NodeRef<> child(parent->add(std::make_unique<Node>()));
    // A timer of the very node it removes, which must stay usable until the callback returns.
    parent->after(0, [&] {
        parent->remove();
        EXPECT_FALSE(child) << "still in memory, but gone for good";
        EXPECT_FALSE(NodeRef<>(parent));
        parent->add(std::make_unique<Node>());
    });
    ASSERT_TRUE(child);
    pass(0.1f);

    parent = scene.add(std::make_unique<Node>());
    child = parent->add(std::make_unique<Node>());
    std::unique_ptr<Node> kept = parent->detach();
    // Detached, not removed: the child lives on in kept, and the reference with it until the
    // reset.
    EXPECT_EQ(child.get(), kept->children().front().get());
    kept.reset();
    EXPECT_FALSE(child);

    child = scene.add(std::make_unique<Node>());
    emptyScene();
    EXPECT_FALSE(child);
}

TEST_F(NodeTest, AChildIsSavedFromARemovedParent) {
    Node* parent = scene.add(std::make_unique<Node>());
    Node* child = parent->add(std::make_unique<Node>());
    NodeRef<> saved;
    child->run(seq(call([&] {
                       // The child is running this call itself; the rest of its sequence must go
                       // on in the new place.
                       parent->remove();
                       saved = scene.add(child->detach());
                   }),
                   moveBy({10, 0}, 0.1f)));
    pass(0.2f);
    ASSERT_TRUE(saved);
    EXPECT_EQ(saved->position(), (Vec2{10, 0}));
}

TEST_F(NodeTest, TimersRunOnTimeUntilCancelled) {
    int once = 0;
    int thrice = 0;
    int often = 0;
    // Declared ahead, as the callback below cancels its own timer from within.
    Node::Timer timer = 0;
    scene.after(0.5f, [&] { ++once; });
    scene.every(
        0.1f, [&] { ++thrice; }, 3);
    timer = scene.every(0.1f, [&] {
        if (++often == 7) scene.cancel(timer);
    });
    // Timers are no motions: they neither count as moving nor stop with them.
    EXPECT_FALSE(scene.moving());
    scene.stopMotions();
    pass(0.4f);
    EXPECT_EQ(once, 0);
    EXPECT_EQ(often, 4);
    pass(1);
    EXPECT_EQ(once, 1);
    EXPECT_EQ(thrice, 3);
    EXPECT_EQ(often, 7);
}

TEST_F(NodeTest, AHeldTreeStandsStillButNotWhatComesLater) {
    struct Counter : Node {
        void update(float) override { ++frames; }
        int frames = 0;
    };
    auto* level = scene.add(std::make_unique<Counter>());
    auto* station = level->add(std::make_unique<Counter>());
    int taps = 0;
    int timers = 0;
    const auto live = [&](Counter& node) {
        node.updateEveryFrame();
        node.run(moveBy({60, 0}, 1));
        node.every(0.1f, [&] { ++timers; });
        // Returns true each time, yet doesn't keep the touch from the other node: after the
        // release one tap counts twice, 1 + 2 = 3.
        node.listen({.began = [&](const Touch&) { return ++taps > 0; }});
    };
    live(*station);
    level->holdTree();
    // Holds don't add up: the single release below ends both.
    level->holdTree();
    auto* popup = level->add(std::make_unique<Counter>());
    live(*popup);
    // Started after the hold, so it runs, while the move to the right from live stands still.
    station->run(moveBy({0, 60}, 1));

    pass(0.5f);
    tap({10, 10});
    EXPECT_EQ(station->frames, 0);
    EXPECT_EQ(popup->frames, 30);
    EXPECT_NEAR(station->position().x, 0, 0.01f);
    EXPECT_NEAR(station->position().y, 30, 0.01f);
    EXPECT_NEAR(popup->position().x, 30, 0.01f);
    EXPECT_EQ(timers, 5);
    EXPECT_EQ(taps, 1);

    station->updateEveryFrame();
    pass(0.1f);
    EXPECT_EQ(station->frames, 6) << "switched on again, it runs";

    level->releaseTree();
    pass(1);
    tap({10, 10});
    // The held motion still had its whole second to go when it was released.
    EXPECT_NEAR(station->position().x, 60, 0.01f);
    EXPECT_EQ(taps, 3);
}

TEST_F(NodeTest, NothingMovesOffTheStage) {
    Node loose;
    int runs = 0;
    loose.after(0.1f, [&] { ++runs; });
    Node* child = loose.add(std::make_unique<Node>());
    child->run(moveBy({60, 0}, 1));
    pass(1);
    EXPECT_EQ(runs, 0);
    // Its motion has not advanced yet, so half a second on the stage gives half of 60.
    Node* shown = scene.add(child->detach());
    pass(0.5f);
    EXPECT_NEAR(shown->position().x, 30, 0.01f);
}
