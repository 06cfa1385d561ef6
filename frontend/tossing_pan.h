#pragma once

#include <vector>

class Node;

// A pan that tosses its food twice; the second time it all flies away, and the game's name lands in its place.
struct TossingPan {
    Node* back;
    Node* front;
    Node* glitter;
    std::vector<Node*> food;
    Node* firstLine;  // of the name
    Node* secondLine;
    Node* cap;
    Node* cherry;
};

TossingPan createCommonLoading(Node& overlay);
void actionCommonLoading(const TossingPan&);
