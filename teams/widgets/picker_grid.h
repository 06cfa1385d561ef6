#pragma once

#include "foundation/windows/row_list.h"

// Pictures in a scrolling grid, of which the player picks one. A tick shows which.
class PickerGrid : public RowList {
public:
    struct Look {
        Size size;
        float length = 0;  // of all that scrolls
        int columns = 0;
        Vec2 first;  // the first picture's middle, from the left and from the top
        Vec2 pitch;
        std::string tick;
        Vec2 tickAt;           // from the middle of the picked one
        std::string backdrop;  // behind the picked one; may be empty
        float scale = 1;       // of the pictures and the backdrop
    };

    // `picked` hears of every new pick.
    PickerGrid(const Look&, int count, std::string (*picture)(int number), std::function<void(int)> picked = {});

    Sprite* item(int number) const { return items_.at(static_cast<std::size_t>(number)); }
    int choice() const { return choice_; }
    void choose(int number);  // one that the grid doesn't have leaves the tick where it is

private:
    Vec2 tickAt_;
    std::vector<Sprite*> items_;
    Node* tick_;
    Node* backdrop_ = nullptr;
    int choice_ = 0;
};
