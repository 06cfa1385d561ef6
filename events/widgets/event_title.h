#pragma once

#include "foundation/windows/labels.h"

#include <string>

// The name of an event, in capitals, on a plate over the upper edge of its frame. Returns the plate.
Node* addEventTitle(Node* frame, const std::string& name, const char* font = fonts::text);
