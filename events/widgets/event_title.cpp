#include "events/widgets/event_title.h"

#include "events/widgets/places.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/sc9_sprite.h"

void addEventTitle(Node* frame, const std::string& name) {
    Node* const plate =
        createSC9Sprite(frame, "Sc9Pop_Title.png", {frame->size().width / 2, frame->size().height + 5}, 1);
    StringConvertToUpperCase(writeText(plate, name, middleOf(plate, {0, 4}),
                                       {fonts::text, 50, {260, 50}, {255, 255, 255}, {178, 43, 3}, 2}));
}
