#pragma once

#include "engine/node.h"

#include <string>
#include <vector>

class MSSprite;
class Text;

constexpr int carnivalFoods = 69;
std::string foodPicture(int food);  // 0 to 68

// The carnival's counter: sixteen plates with a different food each. They come four at a time, from the middle
// outwards, and later in the level a little clock counts down to four of them changing places.
class FoodBoard : public Node {
public:
    FoodBoard();

    void IncreaseFoodInPanel();
    void SwipeTimerStart();  // one second of the little clock
    // The foods that are there, in the order in which they came.
    std::vector<int> FoodTruck_CharThinking_Item() const;
    // The picture of the food at this point of the stage, if one has landed there. Its tag is the food.
    MSSprite* foodAt(Vec2 onStage) const;

private:
    // A tap squashes the picture and a swap moves its carrier, so neither can stop the other.
    struct Dish {
        Node* plate;
        Node* carrier;
        MSSprite* picture;
    };

    void SuffleFoodItems();

    std::vector<Dish> dishes_;
    std::size_t shown_ = 0;
    Node* clock_;
    Text* clockLabel_;
    int untilSwap_;
};
