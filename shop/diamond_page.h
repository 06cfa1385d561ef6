#pragma once

#include "engine/widgets.h"

#include <string>
#include <vector>

class ShopScreen;
struct Product;

// The store's first page, a long shelf of what money buys: six bundles, then seven packs of diamonds.
class DiamondPage : public ScrollView {
public:
    explicit DiamondPage(ShopScreen&);

private:
    // A product on the shelf, and the pictures from which its diamonds and coins fly.
    struct Shown {
        const Product* product;
        Node* diamonds;
        Node* coins = nullptr;
    };

    Node* addPanel(const std::string& picture, float y);
    void addBundle(int number);
    void fillBundle(Node* panel, const Product&);
    void fillJumbo(Node* panel, const Product&);
    void addPack(int number);
    void addPrice(Node* parent, Vec2 at, const Product&);
    void deliverPurchases();

    ShopScreen& store_;
    std::vector<Shown> shown_;
    float end_ = 0;  // of the shelf so far
};
