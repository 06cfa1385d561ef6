#pragma once

#include "engine/widgets.h"

#include <map>

class Text;

// What the run has brought so far: a picture and a total for each gift, six to a row.
class PlateGiftGrid : public ScrollView {
public:
    PlateGiftGrid(Size window, float distance, float pictureLength);

    Node* pictureOf(int code) const { return slots_.at(code).picture; }
    // Scrolls to the gift's place, which stays empty until `showTotal` if the gift is new.
    Node* makeRoomFor(int code);
    void showTotal(int code);

    void draw(Canvas&) override;

private:
    struct Slot {
        Node* picture;
        Text* total;
    };

    const Slot& slotOf(int code);

    float distance_;
    float pictureLength_;
    std::map<int, Slot> slots_;  // by gift code
};
