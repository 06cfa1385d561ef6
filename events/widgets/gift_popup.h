#pragma once

#include "events/gifts.h"
#include "foundation/windows/window.h"

#include <string>
#include <vector>

class GiftBox;

// A present pops up, shakes and opens, and up to five cards rise from it. Collect sends them to the player and closes
// the popup. It only shows: the gifts were granted before (events/gift_box_draw.h).
//
//     add(std::make_unique<SignatureDish_GiftPopup>(openIngredientGift(1)), 1000);
class SignatureDish_GiftPopup : public Window {
public:
    // The amount of unlimited hearts is their minutes.
    explicit SignatureDish_GiftPopup(const std::vector<Gift>&, const std::string& heading = "REWARD!");

private:
    struct Card {
        Gift gift;
        Node* picture;
    };

    void enter() override;
    float leave() override;
    void addCard(Gift, Vec2 place);
    void reveal();
    void collect();

    Node* secondDimmer_;  // the heading and the cards lie on the texts of the window behind
    Node* heading_;
    GiftBox* box_;
    Node* collect_;
    std::vector<Card> cards_;
};
