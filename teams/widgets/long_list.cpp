/*
 * Centres a list on its backing, and hides the rows that lie outside the list's height.
 */
#include "teams/widgets/long_list.h"

#include "foundation/windows/sc9_sprite.h"

LongList* LongList::createOnBacking(Node* parent, Vec2 at, Size backing, Size list, float gap) {
    createSC9Sprite(parent, "Sc9Pop_Common_BackIMG.png", at)->setScale9PrefSize(backing);
    LongList* const created = parent->add(std::make_unique<LongList>(list, gap));
    created->setPosition(at - Vec2{list.width / 2, list.height / 2});
    return created;
}

void LongList::draw(Canvas&) {
    const float top = content()->size().height - offset().y;  // where the first row begins, seen from the list
    for (Node* const row : rows()) {
        const Rect box = row->box();
        // With top at 334 and rows of 88, the fourth begins at 334 - 264 = 70 and shows; the fifth
        // begins at -18 and is hidden.
        row->setVisible(top + box.maxY() > 0 && top + box.origin.y < size().height);
    }
}
