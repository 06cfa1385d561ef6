#pragma once

#include "foundation/windows/ms_sprite.h"

// One ingredient of the signature dish as it stands now: how much of it there is, and its gift, which wobbles when it
// can be opened. Its Find button tells which events give it.
class IngredientSlot : public MSSprite {
public:
    explicit IngredientSlot(int ingredient);

    Node* findButton() const { return find_; }
    // Their icons pop up under the Find button for two seconds; or go at once.
    void showSources(bool);

private:
    void addFindButton();
    void addProgress(int ingredient);
    void addSources(int ingredient);

    Node* find_ = nullptr;
    Node* sources_ = nullptr;
};
