#pragma once

#include "engine/node.h"

#include <string>

class Station;

// Finds things as a player does: by what is written or drawn on the screen, the frontmost first. Null when it can't be
// seen.
Node* seeText(const std::string& text);
Node* seePicture(const std::string& picture);
Node* seeIdentity(int identity);  // what a tutorial points at

// The same on a part of the screen. What lies in a list counts even where it is scrolled out of sight.
using Look = std::function<bool(const Node&)>;
Node* seeOn(Node& part, const Look&);
std::string textOf(const Node&);  // empty for anything else and for what has faded, as is the picture
std::string pictureOf(const Node&);

Vec2 middleOnStage(const Node&);
void tapAt(Vec2);
void tapOn(const Node&);
void tapOn(const Station&);  // where it is drawn
// False when there is nothing of that kind to tap on.
bool tapText(const std::string& text);
bool tapPicture(const std::string& picture);

// Lets the game go on. The second form ends as soon as `done` holds, and tells whether it did.
void watch(float seconds);
bool watchUntil(const std::function<bool()>& done, float most);
