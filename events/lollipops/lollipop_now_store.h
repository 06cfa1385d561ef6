#pragma once

#include "foundation/windows/window.h"

// Tells that not all of the maker's lollipops fit into the storage, and lets the player collect those that do.
class LollipopNowStore : public Window {
public:
    explicit LollipopNowStore(Reaction collect);

private:
    void addFill();
    void addCapacity();
    void addRoom();
    float leave() override;

    bool collected_ = false;
};
