#pragma once

#include "robot/eyes.h"

#include <initializer_list>
#include <string>

// Taps at a person's pace: each drags the thing into sight if it lies in a list, taps it, and watches what that does.
// All are false when there is no such thing.
bool press(Node*);
bool press(Node& on, const std::string& textOrPicture);
bool pressAny(Node& on, std::initializer_list<const char*>);  // the first of these that is there
bool pressCross(Node& on);

// Windows and their parts go by the names of their classes.
std::string nameOf(const Node&);
Node* seeA(const std::string& name, Node& on);
