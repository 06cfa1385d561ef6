/*
 * Builds the parts that the popups share: a titled frame, the same frame around a grid of gifts,
 * and the paid button. Each function hangs its nodes on the given parent and returns one for the
 * caller to work with; taps on the paid button are the caller's to add. The grid reads the run's
 * gifts when it is built, so a summary has to be made before they are cleared.
 */
#include "events/pick_a_plate/plate_looks.h"

#include "events/pick_a_plate/plate_gift_grid.h"
#include "events/widgets/event_title.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

#include <algorithm>

Node* addPlatesFrame(Node* parent, Vec2 at, Size size, const std::string& title, float rise) {
    SC9Sprite* const frame = createSC9Sprite(parent, "Sc9Pop_BG.png", at);
    // Comes before the frame's box is measured below, which depends on this size.
    frame->setScale9PrefSize(size);
    Node* const plate = addEventTitle(frame, title);
    const float roomAbove = IPAD_HEIGHT - HeightAdjust / 2 - frame->box().maxY();
    // With 50 of room above and a title 90 high, its middle can rise by 50 - 45 = 5 at most, so a
    // wished rise of 10 becomes 5.
    plate->setPosition(size.width / 2, size.height + std::min(rise, roomAbove - plate->size().height / 2));
    return frame;
}

PlateGiftGrid* addPlatesSummary(Node* parent, const PlatesSummary& summary) {
    Node* const frame = addPlatesFrame(parent, summary.at, {640, 340}, summary.title, 5);
    createSC9Sprite(frame, "Sc9Pop_LBScrollClip.png", {320, 160})->setScale9PrefSize({570, 195});
    writeText(frame, summary.heading, {320, 283}, summary.headingLook);
    writeText(frame, summary.advice, {320, 45}, {.size = 40, .box = {450, 40}});
    PlateGiftGrid* const grid = frame->add(std::make_unique<PlateGiftGrid>(Size{575, 190}, 95, 60));
    grid->setPosition(35, 65);
    return grid;
}

Node* addPaidPlayButton(Node* parent, Vec2 at, int price, Colour outline) {
    SC9Sprite* const button = createSC9Sprite(parent, "Sc9Pop_GreenBTN.png", at);
    button->setScale9PrefSize({278, 86});
    writeText(button, "Play", {82, 43}, {fonts::button, 40, {100, 40}, {}, outline, 2});
    createTPSprite(button, "PPE_FailDiamond.png", {158, 43});
    writeText(button, std::to_string(price), {215, 43}, {fonts::button, 35, {60, 35}, {}, outline, 2});
    return button;
}
