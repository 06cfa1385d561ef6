#include "foundation/effects/fly_effects.h"

#include "engine/text.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "tests/support/game.h"

namespace {

class FlyEffects : public GameTest {
protected:
    FlyEffects() : scene(&emptyScene()) {
        INCCoin(1000);
        WidthAdjust = 125;
        popup = scene->add(std::make_unique<Layer>());
        popup->setPosition(WidthAdjust, 0);
        button = createTPSprite(popup, "EmptyDot.png", {500, 200});
    }
    // Where the flying icons are after they have arrived, on the stage.
    Vec2 landing() {
        passUntil([this] { return popup->children().back()->opacity() < 250; }, 3);
        return popup->children().back()->worldPosition();
    }

    Scene* scene;
    Layer* popup;
    Node* button;
};

TEST_F(FlyEffects, SpentMoneyFliesToWhatIsPaid) {
    CoinDeductEffectNEW(button, popup, {100, 300});
    EXPECT_EQ(popup->children().back()->position(), Vec2(100, 300));
    EXPECT_NEAR((landing() - button->worldPosition()).length(), 0, 1);
    pass(1);
    EXPECT_EQ(popup->children().size(), 1u) << "the icons are gone";
}

TEST_F(FlyEffects, EarningsLandWhereThePlayerSeesTheBalance) {
    DiamondAddEffect(button, popup, {-5, 10});
    EXPECT_NEAR((landing() - Vec2{WidthAdjust + 432, 614}).length(), 0, 1) << "the top bar";
    pass(1);

    auto* panel = popup->add(std::make_unique<Node>())->add(std::make_unique<NEW_CDPanel>());
    panel->setDiamondPos({700, 500});
    DiamondAddEffectNEW(button, popup, {10, 10});
    EXPECT_NEAR((landing() - panel->diamondBox()->worldPosition()).length(), 0, 1) << "the popup's own counter";
}

TEST_F(FlyEffects, AGiftFliesToTheCounterThatShowsIt) {
    const auto* counter = popup->add(std::make_unique<NEW_CDPanel>());
    const Vec2 goal = counter->diamondBox()->worldPosition();
    ItemAddEffect2(button, popup, "Gift.png");
    const Node* gift = popup->children().back().get();
    pass(0.75f);
    EXPECT_LT((gift->worldPosition() - goal).length(), 1);
    const auto before = popup->children().size();
    pass(0.5f);
    EXPECT_EQ(popup->children().size(), before - 1);
}

TEST_F(FlyEffects, TheCounterFollowsTheBalance) {
    const auto* panel = popup->add(std::make_unique<NEW_CDPanel>());
    const auto* amount = dynamic_cast<Text*>(panel->coinBox()->children().back().get());
    ASSERT_TRUE(amount);
    EXPECT_EQ(amount->text(), "1000");
    INCCoin(50);
    pass(0.25f);
    EXPECT_EQ(amount->text(), "1050");
}

TEST_F(FlyEffects, TheGlitterNeverTwinklesTwiceAtTheSamePlace) {
    addGliter(popup, {}, 1);
    addGliter(popup, {{1, 1}, {2, 2}}, 0.5f);
    const Node* glitter = popup->child(1248);
    ASSERT_TRUE(glitter);
    std::vector<Vec2> places;
    for (int i = 0; i < 5; ++i) {
        passUntil([&] { return glitter->scale() > 0.4f; }, 2);
        places.push_back(glitter->position());
        passUntil([&] { return glitter->scale() < 0.1f; }, 2);
    }
    for (std::size_t i = 1; i < places.size(); ++i) EXPECT_NE(places[i], places[i - 1]);
}

}  // namespace
