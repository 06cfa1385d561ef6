#include "foundation/effects/kitchen_nodes.h"

#include "engine/skeleton.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/kv_zorder_local.h"
#include "foundation/effects/motions.h"
#include "foundation/effects/skeleton_slots.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "tests/support/game.h"

namespace {

class KitchenNodes : public GameTest {
protected:
    KitchenNodes() { plate = emptyScene().add(MSSprite::create()); }
    MSSprite* food(int tag, const std::string& name = "") {
        MSSprite* piece = plate->add(MSSprite::create(), 0, tag);
        piece->setName(name);
        return piece;
    }
    // Seconds until the node leaves the ground.
    float takeOff(const Node* node) {
        const float begin = engine.stage.seconds();
        passUntil([&] { return node->position().y > 0; }, 1);
        return engine.stage.seconds() - begin;
    }
    MSSprite* plate;
};

TEST_F(KitchenNodes, ATapTakesTheTappedDishOrElseTheFirstReadyOne) {
    const auto slot = [](bool ready, bool burned, bool busy, int opacity) {
        auto sprite = MSSprite::create();
        sprite->setAll(0, 0, busy, burned, ready, 0, 0);
        sprite->setOpacity(opacity);
        return sprite;
    };
    const auto ready = slot(true, false, false, 255);
    const auto burned = slot(true, true, false, 255);
    const auto busy = slot(true, false, true, 255);
    const auto raw = slot(false, false, false, 255);
    const auto locked = slot(true, false, false, 254);
    struct Case {
        std::vector<MSSprite*> slots;
        int preferred;
        int taken;
    };
    const Case cases[] = {
        {{ready.get(), burned.get(), ready.get()}, 1, 0},
        {{ready.get(), burned.get(), ready.get()}, 2, 2},
        {{nullptr, locked.get(), ready.get()}, -1, 2},
        {{busy.get(), raw.get()}, 1, 1},
        {{}, 3, 3},
    };
    for (const auto& [slots, preferred, taken] : cases) EXPECT_EQ(getReadyItemIndex(slots, preferred), taken);
}

TEST_F(KitchenNodes, AClearedPlateLosesItsFoodButNotWhatLasts) {
    MSSprite* egg = food(7);
    MSSprite* rim = food(101);
    MSSprite* fire = food(1209);
    for (MSSprite* piece : {egg, rim, fire}) {
        piece->setActionStep(2);
        piece->setPosition(5, 5);
        piece->run(forever(wait(1)));
    }
    rim->setVisible(false);
    resetNode(plate, false, true);
    EXPECT_FALSE(egg->visible());
    EXPECT_FALSE(egg->moving());
    EXPECT_EQ(egg->getActionStep(), 0);
    EXPECT_EQ(egg->position(), Vec2(5, 5));
    EXPECT_TRUE(rim->visible());
    EXPECT_TRUE(fire->visible());
    EXPECT_TRUE(fire->moving());
}

TEST_F(KitchenNodes, FoodHopsOnePieceAfterTheOther) {
    const Node* first = food(1);
    const Node* heavy = food(2, "NoJump");
    const Node* second = food(3);
    JumpAllChildWithEffect(plate, 0.1f, 0.2f, 20);
    EXPECT_LT(takeOff(first), 0.05f);
    EXPECT_NEAR(takeOff(second), 0.1f, 0.03f);
    EXPECT_FALSE(heavy->moving());
    pass(0.5f);
    EXPECT_EQ(second->position(), Vec2());
}

TEST_F(KitchenNodes, WhatHopsTogetherLeavesThePlateTogether) {
    const Node* first = food(1);
    const Node* second = food(2, "ZeroDelay");
    const Node* third = food(3);
    JumpAllChildNew(plate, 0.1f);
    EXPECT_NEAR(takeOff(first), 0.02f, 0.02f);
    EXPECT_NEAR(takeOff(second), 0.1f, 0.02f);
    EXPECT_GT(third->position().y, 0);
}

TEST_F(KitchenNodes, ASquashLeavesTheScaleAsItWasEvenWhenStopped) {
    plate->setScale(0.8f);
    TapEffect(plate);
    TapEffect(plate);
    pass(0.1f);
    EXPECT_NEAR(plate->scaleX(), 0.88f, 0.01f);
    EXPECT_NEAR(plate->scaleY(), 0.72f, 0.01f);
    plate->stopMotions();
    EXPECT_EQ(plate->scaleX(), 0.8f);
    EXPECT_EQ(plate->scaleY(), 0.8f);

    plate->run(plateSquash());
    pass(0.1f);
    plate->run(hopWithSquash());
    pass(0.35f);
    EXPECT_FALSE(plate->moving());
    EXPECT_EQ(plate->scaleX(), 0.8f) << "the second began while the first had it bent";
    EXPECT_EQ(plate->scaleY(), 0.8f);
}

TEST_F(KitchenNodes, ATapHitsTheUprightBoxWhereverTheNodeHangs) {
    Node* space = engine.stage.scene()->add(std::make_unique<Layer>());
    space->setPosition(50, 0);
    plate->setPosition(100, 100);
    plate->setScale(2);
    Node* target = food(1);
    target->setSize({20, 20});
    EXPECT_TRUE(isTapped(space, target, {65, 115}));
    EXPECT_FALSE(isTapped(space, target, {72, 115}));
    target->setRotation(45);
    EXPECT_TRUE(isTapped(space, target, {75, 115}));
    EXPECT_FALSE(isTapped(space, nullptr, {}));
    EXPECT_FALSE(isTapped(nullptr, target, {}));
}

TEST_F(KitchenNodes, ASoundLastsAsLongAsItsStep) {
    const auto humming = [this] { return engine.audio->playing().size(); };
    plate->run(seq(wait(0.5f), KvSoundAction::create("mixer run_truck 1.mp3", 2, true), KvZorderLocal::create(4)));
    pass(0.4f);
    EXPECT_EQ(humming(), 0u);
    pass(2);
    EXPECT_EQ(humming(), 1u);
    EXPECT_EQ(plate->z(), 0);
    pass(0.2f);
    EXPECT_EQ(humming(), 0u);
    EXPECT_EQ(plate->z(), 4);

    plate->run(KvSoundAction::create("mixer run_truck 1.mp3", 2, true));
    pass(0.1f);
    EXPECT_EQ(humming(), 1u);
    plate->remove();
    EXPECT_EQ(humming(), 0u);
}

TEST_F(KitchenNodes, SlotsAreHiddenByNameOrPartOfIt) {
    Skeleton figure("figure.skel");
    figure.slots() = {{"dress"}, {"Holi_dress"}, {"hat", 1, 1, 1, 0.5f}};
    const auto alpha = [&](const char* name) { return figure.slot(name)->alpha; };
    HideSlot(&figure, "dress");
    EXPECT_EQ(alpha("dress"), 0);
    EXPECT_EQ(alpha("Holi_dress"), 1);
    HideSlotSubStr(&figure, "dress");
    EXPECT_EQ(alpha("Holi_dress"), 0);
    ShowSlotSubStr(&figure, "Holi_");
    EXPECT_EQ(alpha("Holi_dress"), 1);
    ShowSlot(&figure, "hat");
    EXPECT_EQ(alpha("hat"), 1);
    HideSlot(&figure, "no such slot");
    EXPECT_EQ(GetAnimationDuration(&figure, "no such animation"), 0);
}

}  // namespace
