#pragma once

#include <string>

class Node;

// The name of an event, in capitals, on a plate over the upper edge of its frame.
void addEventTitle(Node* frame, const std::string& name);
