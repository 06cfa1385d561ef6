#pragma once

#include "engine/node.h"

#include <string>

// Finds things as a player does: by what is written or drawn on the screen, the frontmost first. Null when it can't be
// seen.
Node* seeText(const std::string& text);
Node* seePicture(const std::string& picture);

void tapAt(Vec2);
void tapOn(const Node&);
// False when there is nothing of that kind to tap on.
bool tapText(const std::string& text);
bool tapPicture(const std::string& picture);

// Lets the game go on. The second form ends as soon as `done` holds, and tells whether it did.
void watch(float seconds);
bool watchUntil(const std::function<bool()>& done, float most);
