#pragma once

#include "engine/node.h"

#include <array>
#include <functional>
#include <string>
#include <vector>

class MSSprite;
class Particles;

struct GiftBoxLook {
    std::array<std::string, 3> pieces{"Gift_Box1.png", "Gift_Box2.png", "Gift_Box3.png"};  // back, front, lid
    Vec2 foot{568, 195};
    Vec2 sparks{568, 380};
    Vec2 itemsFrom{571, 377};
    float itemsRise = 0.4f;  // seconds
};

// A present that wobbles, loses its lid in a shower of sparks, and lets what is in it rise. It only shows: what it
// holds has been paid before. Its places are those of the node that it is added to.
//
//     GiftBox* const box = root()->add(std::make_unique<GiftBox>());
//     box->addItem("NWGiftIcon1.png", {571, 490});
//     box->GiftOpenAction([] { playSound("gift box open_qv.mp3", false); });
class GiftBox : public Node {
public:
    static constexpr Vec2 above{571, 394};  // where the glow comes to rest

    explicit GiftBox(const GiftBoxLook& = {});

    const std::array<MSSprite*, 3>& pieces() const { return pieces_; }
    // Hidden in the box until that opens; it then grows to this scale on its way to this place.
    MSSprite* addItem(const std::string& picture, Vec2 place, float scale = 1);
    // `opened` is heard a second later, as the lid flies off.
    void GiftOpenAction(std::function<void()> opened);

private:
    struct Item {
        MSSprite* picture;
        Vec2 place;
        float scale;
    };

    void unpack();

    GiftBoxLook look_;
    std::array<MSSprite*, 3> pieces_{};
    std::array<Particles*, 4> sparks_{};  // the first is the glow
    std::vector<Item> items_;
};
