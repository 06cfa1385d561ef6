#pragma once

#include "engine/node.h"

// The right half of the signature dish's window: a pot that simmers, and the plate on which the dish grows.
class DishStove : public Node {
public:
    DishStove();

    // Pops in what this ingredient adds to the plate.
    void addToDish(int ingredient);

private:
    void addPot();

    Node* plate_ = nullptr;  // its layers have their numbers as tags
};
