#pragma once

#include "foundation/windows/row_list.h"

// A list of a hundred rows costs a frame no more than one of five: only those in view are drawn.
class LongList : public RowList {
public:
    using RowList::RowList;

    // A list in the middle of a backing, which is a little larger.
    static LongList* createOnBacking(Node* parent, Vec2 at, Size backing, Size list, float gap = 0);

    void draw(Canvas&) override;
};
