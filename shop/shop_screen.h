#pragma once

#include "foundation/windows/window.h"

#include <vector>

// The store, over the whole screen: bundles and diamonds for money, boosters for diamonds, and what is free.
class ShopScreen : public Window {
public:
    enum Tab { shopTab, boostersTab, freeTab };
    static constexpr Size pageSize{1136, 545};
    static constexpr TapPace pace{0, 0.4f};             // of the buttons on its pages
    static constexpr TapPace silently{0, 0.4f, false};  // those of the free page don't click

    explicit ShopScreen(int tab);

    void ShowShop(int tab);
    Vec2 diamondCounter() const;
    // Shows that the player has got coins, diamonds or a booster.
    void letFly(int item, Node* from);

private:
    template <class Page>
    void addTab(const char* caption, float x);
    void leaveStore();
    void enter() override;
    float leave() override;

    bool tutorial_;  // one of the map leads the player through it
    std::vector<Node*> pages_;
    Node* close_ = nullptr;
    NEW_CDPanel* money_ = nullptr;
};
