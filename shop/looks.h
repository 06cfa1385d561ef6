#pragma once

#include "foundation/progress/boosters.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/places.h"

#include <string>

// What the shop's windows have in common.

// The store's own icon of a booster, of coins or of diamonds. Empty for anything else.
std::string getBoostIMG(int item);

// White letters for a button, by default for a green one.
TextLook buttonLetters(float size, Size box, Colour outline = {3, 96, 14});
// The title of a window that gives something away.
TextLook giftTitle();

// The mark on a button that shows a video: it nods twice, every two seconds.
void addVideoMark(Node* button, Vec2 at, const std::string& picture = "PT3_Shop_Free_video_AdIcon.png");
