#pragma once

#include "events/gifts.h"
#include "foundation/windows/window.h"

#include <vector>

class DishStove;
class IngredientSlot;

// The signature dish: four ingredients fill up, each holds a gift, and every opened gift adds to the dish on the plate.
// With all four open, Cook brings the last gift and ends the event.
class SignatureDish_Popup : public Window {
public:
    SignatureDish_Popup();

private:
    void enter() override;
    float leave() override;
    void addTimer();
    void showIngredients();
    void showCookButton();
    void openIngredient(int ingredient);
    void cook();
    void reveal(const std::vector<Gift>&);

    DishStove* stove_;
    Node* close_;
    NodeRef<> cook_;
    std::vector<IngredientSlot*> slots_;
};
