/*
 * Places a plate by the frame's current size, so the frame needs its final size before the call.
 * The name is the plate's child and goes wherever the returned plate is moved.
 */
#include "events/widgets/event_title.h"

#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

Node* addEventTitle(Node* frame, const std::string& name, const char* font) {
    Node* const plate =
        createSC9Sprite(frame, "Sc9Pop_Title.png", {frame->size().width / 2, frame->size().height + 5}, 1);
    StringConvertToUpperCase(
        writeText(plate, name, middleOf(plate, {0, 4}), {font, 50, {250, 50}, {}, titleLook.outline, 2}));
    return plate;
}
