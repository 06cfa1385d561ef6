/*
 * Checks the icons that fly when coins, diamonds or gifts change hands: where they start, where
 * they land and when they disappear. The fixture puts a button on a layer. A test starts an effect
 * there, lets time pass and looks at the popup's last child, which is the icon added latest. The
 * later tests follow the number on a counter, which lags behind the balance while paid coins wait
 * for their flight. They also check that this lag ends when the window that paid is removed.
 */
#include "foundation/effects/fly_effects.h"

#include "engine/text.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/windows/awaited_money.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/window.h"
#include "tests/support/game.h"

namespace {

class FlyEffects : public GameTest {
protected:
    FlyEffects() : scene(&emptyScene()) {
        // The expected counter texts are worked out from this amount.
        INCCoin(1000);
        WidthAdjust = 125;
        popup = scene->add(std::make_unique<Layer>());
        // The layer is shifted sideways, so a position inside the popup and one on the stage
        // differ by 125, and an effect that mixes them up misses its goal.
        popup->setPosition(WidthAdjust, 0);
        button = createTPSprite(popup, "EmptyDot.png", {500, 200});
    }
    // Where the flying icons are after they have arrived, on the stage.
    Vec2 landing() {
        // The last icon starts to fade once it has arrived, so a drop in its opacity serves as the
        // sign of landing.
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
    // The one child left is the button.
    EXPECT_EQ(popup->children().size(), 1u) << "the icons are gone";
}

TEST_F(FlyEffects, EarningsLandWhereThePlayerSeesTheBalance) {
    DiamondAddEffect(button, popup, {-5, 10});
    EXPECT_NEAR((landing() - Vec2{WidthAdjust + 432, 614}).length(), 0, 1) << "the top bar";
    pass(1);

    // The panel hangs one level deeper, under a plain node, so the effect has to search below the
    // popup's direct children to find it.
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
    // After 0.75 the gift has landed but still exists. The next pass removes it, so the pointer
    // must not be used after that.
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

// A window that pays coins and lets them fly.
struct Purse : Window {
    Purse() { coins = dynamic_cast<Text*>(counters({300, 600}, {500, 600})->coinBox()->children().back().get()); }
    // The balance grows at once, but the amount noted in awaitedCoins is held back from the
    // counter until it has flown.
    static void pay(int amount) {
        INCCoin(amount);
        awaitedCoins.add(amount);
    }
    void fly() { CoinAddEffectNEW(root(), this); }
    const Text* coins;
};

TEST_F(FlyEffects, TheCounterIsRightWhateverBecomesOfAFlight) {
    Purse& purse = *scene->add(std::make_unique<Purse>());
    const auto shown = [&](float after) {
        pass(after);
        return purse.coins->text();
    };
    Purse::pay(100);
    EXPECT_EQ(shown(2), "1000");
    // The balance is 1100 - 300 = 800, and 100 of it is still awaited, so the counter shows 700.
    DECCoin(300);
    EXPECT_EQ(shown(0.25f), "700");
    purse.fly();
    pass(0.4f);
    Purse::pay(20);
    purse.fly();
    // The first flight is now 0.95 old and has landed, while the second is only 0.55 old, so its
    // 20 are still missing from the balance of 820.
    EXPECT_EQ(shown(0.55f), "800") << "each in its time";
    EXPECT_EQ(shown(0.4f), "820");

    Purse::pay(100);
    DECCoin(900);
    // 820 + 100 - 900 leaves 20 with 100 awaited. The difference would be -80, and the counter
    // stops at 0.
    EXPECT_EQ(shown(0.25f), "0") << "the player has spent what is still to fly";
    purse.fly();
    EXPECT_EQ(shown(1), "20");

    for (const bool flies : {false, true}) {
        auto* const gift = scene->add(std::make_unique<Purse>());
        Purse::pay(50);
        if (flies) gift->fly();
        // The window goes before its coins can land. The older purse must then show the whole
        // balance, whether or not the flight had begun.
        gift->remove();
        EXPECT_EQ(shown(0.25f), std::to_string(getCoin())) << "nothing flies any more";
    }
}

TEST_F(FlyEffects, TheGlitterNeverTwinklesTwiceAtTheSamePlace) {
    addGliter(popup, {}, 1);
    addGliter(popup, {{1, 1}, {2, 2}}, 0.5f);
    const Node* glitter = popup->child(1248);
    ASSERT_TRUE(glitter);
    std::vector<Vec2> places;
    for (int i = 0; i < 5; ++i) {
        // One twinkle is a rise above 0.4 followed by a fall below 0.1. The place is read while
        // the glitter is large, and just neighbouring twinkles are compared, since two places have
        // to repeat.
        passUntil([&] { return glitter->scale() > 0.4f; }, 2);
        places.push_back(glitter->position());
        passUntil([&] { return glitter->scale() < 0.1f; }, 2);
    }
    for (std::size_t i = 1; i < places.size(); ++i) EXPECT_NE(places[i], places[i - 1]);
}

}  // namespace
