/*
 * Checks which taps a tutorial lets through, how a new station shines and where confetti starts,
 * all on the snack truck.
 */
#include "engine/particles.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/confetti.h"
#include "leveldata/kitchen_effects.h"
#include "leveldata/kitchen_taps.h"
#include "tests/leveldata/snack_truck.h"

TEST_F(SnackTruck, ATutorialKeepsTheTapsToItself) {
    IsDoubleTap = true;
    EXPECT_TRUE(checkIsDoubleTap());
    EXPECT_TRUE(checkForHintTap(4));

    // While the hint for 5 is up, a tap on 4 is refused, and so is a double tap, although
    // IsDoubleTap is still set.
    isHintAvailable = true;
    HintIdentity = 5;
    EXPECT_FALSE(checkIsDoubleTap());
    EXPECT_FALSE(checkForHintTap(4));
    EXPECT_TRUE(checkForHintTap(5));
}

TEST_F(SnackTruck, ANewStationShinesOnceAndKeepsItsSize) {
    auto& kitchen = emptyScene();
    auto* salad = createTPSprite(&kitchen, "Salad.png", {300, 200});
    salad->setScale(0.9f);
    HintForItems(&kitchen, salad);
    EXPECT_TRUE(salad->moving());
    pass(2.5f);
    EXPECT_FALSE(salad->moving());
    EXPECT_FLOAT_EQ(salad->scale(), 0.9f);
    // Sparkles may still be in the scene, but none may go on emitting.
    for (Node* const part : kitchen.childList()) {
        const auto* const sparkle = dynamic_cast<Particles*>(part);
        EXPECT_FALSE(sparkle && sparkle->emitting());
    }
    HintForItems(&kitchen, salad);
    EXPECT_FALSE(salad->moving());
}

TEST_F(SnackTruck, ConfettiComesFromBothCorners) {
    auto& scene = emptyScene();
    LevelCompleteParticle(&scene, 5);
    int left = 0;
    int right = 0;
    // An x below 0 lies beyond the left edge; the others count as right.
    for (const Node* emitter : scene.childList()) ++(emitter->position().x < 0 ? left : right);
    EXPECT_EQ(left, 4);
    EXPECT_EQ(right, 4);
}
