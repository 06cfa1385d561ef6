/*
 * Checks the order and timing in which a Skeleton plays its animations, and that its slots can be
 * reset. The fixture registers a figure with known lengths before it adds the skeleton that names
 * it. Time is then moved on by hand, while a callback strings together the names of ended
 * animations.
 */
#include "engine/skeleton.h"

#include "engine/figures.h"
#include "tests/support/game.h"

class SkeletonTest : public GameTest {
protected:
    SkeletonTest() {
        const Figure guest{.file = "guest.skel",
                           .animations = {{"Idle", 1}, {"Walk", 0.5f}, {"Angry", 2}},
                           .slots = {{"hat", "", {}}, {"scarf", "", {}}}};
        addFigures({&guest, 1});
        skeleton = emptyScene().add(std::make_unique<Skeleton>("guest.skel"));
        skeleton->onAnimationEnd([this](const std::string& name) { ended += name + " "; });
    }
    std::string playing() const { return skeleton->current() ? skeleton->current()->name : ""; }

    Skeleton* skeleton = nullptr;
    std::string ended;
};

TEST_F(SkeletonTest, PlaysWhatIsQueuedOneAfterTheOther) {
    skeleton->setAnimation("Idle", false);
    skeleton->addAnimation("Walk", true);
    EXPECT_TRUE(skeleton->hasNext());
    pass(0.9f);
    EXPECT_EQ(playing(), "Idle");
    pass(0.2f);
    EXPECT_EQ(playing(), "Walk");
    EXPECT_FALSE(skeleton->hasNext());

    // Walk has now run 0.7 seconds, so it is 0.2 into its second round of 0.5. The next step
    // brings it to 0.95, still short of the end at which Angry may take over.
    pass(0.6f);  // in its second round, which it finishes
    skeleton->addAnimation("Angry", false, 0.2f);
    pass(0.25f);
    EXPECT_EQ(playing(), "Walk");
    EXPECT_EQ(ended, "Idle Walk ");
    pass(0.3f);
    EXPECT_EQ(playing(), "Angry");
    pass(5);
    EXPECT_EQ(playing(), "Angry");  // holds its end
    EXPECT_EQ(ended, "Idle Walk Walk Angry ");
}

TEST_F(SkeletonTest, ALongStepPlaysAsMuchAsManyShortOnes) {
    skeleton->setAnimation("Idle", false);
    skeleton->addAnimation("Walk", false);
    skeleton->addAnimation("Angry", true);
    // Idle takes 1 second and Walk 0.5, which leaves 4.5 for Angry. Its rounds of 2 seconds end
    // twice in that time, and seconds counts on across rounds instead of starting again.
    skeleton->update(6);
    EXPECT_EQ(ended, "Idle Walk Angry Angry ");
    EXPECT_FLOAT_EQ(skeleton->current()->seconds, 4.5f);
}

TEST_F(SkeletonTest, WhoHearsOfAnEndMayStartSomethingElse) {
    skeleton->onAnimationEnd([this](const std::string& name) {
        // Replaces the animation from within the callback, while the skeleton is still in the
        // middle of its update.
        if (name == "Walk") skeleton->setAnimation("Angry", false);
    });
    skeleton->setAnimation("Walk", true);
    pass(0.6f);
    EXPECT_EQ(playing(), "Angry");
}

TEST_F(SkeletonTest, RefusesUnknownAnimationsOnlyWhereItKnowsThem) {
    skeleton->setAnimation("Idle", false);
    skeleton->setAnimation("Fly", false);
    skeleton->addAnimation("Fly", false);
    EXPECT_EQ(playing(), "Idle");
    EXPECT_FALSE(skeleton->hasNext());

    // No figure is registered under this name, so any animation is accepted, and it is listed from
    // then on.
    Skeleton fish("Fish.skel");
    fish.setAnimation("Swim", true);
    EXPECT_EQ(fish.current()->name, "Swim");
    EXPECT_EQ(fish.animations().size(), 1u);
}

TEST_F(SkeletonTest, SlotsComeBackAsTheyWere) {
    skeleton->slot("hat")->alpha = 0;
    EXPECT_EQ(skeleton->slot("shoe"), nullptr);
    skeleton->resetSlots();
    EXPECT_EQ(skeleton->slot("hat")->alpha, 1);
}
