#pragma once

class Node;
class PTPATopPanel;

// What a tap on a booster of the top strip does to the waiting customers. It is spent only when it helped somebody.
// `button` is where the effect starts; it may be null. True when customers were served.
bool useBooster(PTPATopPanel&, int id, Node* button);
