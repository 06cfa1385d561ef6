/*
 * Checks small helpers for the nodes in the kitchen: squashes, taps, steps of a motion that play a
 * sound or change the depth, and the slots of a skeleton. The tests on nodes work on one plate in
 * an empty scene and let time pass between the start of a motion and the check. The slot test
 * needs neither plate nor time.
 */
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
    MSSprite* plate;
};

TEST_F(KitchenNodes, ASquashLeavesTheScaleAsItWasEvenWhenStopped) {
    plate->setScale(0.8f);
    TapEffect(plate);
    // The second tap comes while the first is running and must not add to it: 0.8 * 1.1 = 0.88
    // across and 0.8 * 0.9 = 0.72 upright.
    TapEffect(plate);
    pass(0.1f);
    EXPECT_NEAR(plate->scaleX(), 0.88f, 0.01f);
    EXPECT_NEAR(plate->scaleY(), 0.72f, 0.01f);
    plate->stopMotions();
    EXPECT_EQ(plate->scaleX(), 0.8f);
    EXPECT_EQ(plate->scaleY(), 0.8f);

    plate->run(plateSquash());
    pass(0.1f);
    // The hop starts while the plate is bent. If it took the bent scale for the resting one, the
    // plate would stay bent afterwards.
    plate->run(hopWithSquash());
    pass(0.35f);
    EXPECT_FALSE(plate->moving());
    EXPECT_EQ(plate->scaleX(), 0.8f) << "the second began while the first had it bent";
    EXPECT_EQ(plate->scaleY(), 0.8f);
}

TEST_F(KitchenNodes, ATapHitsTheUprightBoxWhereverTheNodeHangs) {
    Node* space = engine.stage.scene()->add(std::make_unique<Layer>());
    // The touch is given in this layer's coordinates. The target is 40 wide on the stage, from 80
    // to 120, which is 30 to 70 here, so 65 hits and 72 misses.
    space->setPosition(50, 0);
    plate->setPosition(100, 100);
    plate->setScale(2);
    Node* target = plate->add(MSSprite::create());
    target->setSize({20, 20});
    EXPECT_TRUE(isTapped(space, target, {65, 115}));
    EXPECT_FALSE(isTapped(space, target, {72, 115}));
    // Turned by 45 degrees, the upright box around the target reaches about 28 from its centre, so
    // 75 now hits, although the point lies outside the turned square itself.
    target->setRotation(45);
    EXPECT_TRUE(isTapped(space, target, {75, 115}));
    EXPECT_FALSE(isTapped(space, nullptr, {}));
    EXPECT_FALSE(isTapped(nullptr, target, {}));
}

TEST_F(KitchenNodes, ASoundLastsAsLongAsItsStep) {
    const auto humming = [this] { return engine.audio->playing().size(); };
    // The sound runs from 0.5 to 2.5, and the change of depth waits for its end. The checks fall
    // at 0.4, 2.4 and 2.6.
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
    // The sound must end together with the node, without another step, or a looping one would go
    // on with nobody left to stop it.
    plate->remove();
    EXPECT_EQ(humming(), 0u);
}

TEST_F(KitchenNodes, SlotsAreHiddenByNameOrPartOfIt) {
    Skeleton figure("figure.skel");
    figure.slots() = {{"dress"}, {"Holi_dress"}, {"hat", 1, 1, 1, 0.5f}};
    const auto alpha = [&](const char* name) { return figure.slot(name)->alpha; };
    // The full name is compared here, so "Holi_dress" stays visible until the call that matches a
    // part of the name.
    HideSlot(&figure, "dress");
    EXPECT_EQ(alpha("dress"), 0);
    EXPECT_EQ(alpha("Holi_dress"), 1);
    HideSlotSubStr(&figure, "dress");
    EXPECT_EQ(alpha("Holi_dress"), 0);
    ShowSlotSubStr(&figure, "Holi_");
    EXPECT_EQ(alpha("Holi_dress"), 1);
    ShowSlot(&figure, "hat");
    EXPECT_EQ(alpha("hat"), 1);
    // Unknown names are put up with: nothing is hidden, and a missing animation lasts 0.
    HideSlot(&figure, "no such slot");
    EXPECT_EQ(GetAnimationDuration(&figure, "no such animation"), 0);
}

}  // namespace
