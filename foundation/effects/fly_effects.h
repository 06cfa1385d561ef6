#pragma once

#include "engine/geometry.h"

#include <string>
#include <vector>

class Node;

// Coins, diamonds, tools and hearts fly between the button that the player tapped and the counter that shows the
// balance. They only show a payment: make it first (foundation/progress/currencies.h).

// From a node on (or above) `layer` to a point of `layer`, or, without one, to the balance in the top bar.
void CoinAddEffect(Node* from, Node* layer, Vec2 target = {}, bool withSound = true);
void DiamondAddEffect(Node* from, Node* layer, Vec2 target = {}, bool withSound = true);
void EnergyAddEffect(Node* from, Node* layer, Vec2 target = {}, bool withSound = true);
void HeartAddEffect(Node* from, Node* layer, Vec2 target = {}, bool withSound = true);
// These land on the popup's own counters, if it shows any (NEW_CDPanel). Coins may start at a point instead.
void CoinAddEffectNEW(Node* from, Node* layer, Vec2 target = {}, bool withSound = true, Vec2 start = {});
void DiamondAddEffectNEW(Node* from, Node* layer, Vec2 target = {}, bool withSound = true);

// From a point of `layer`, or the balance in the top bar, to what is being paid.
void DiamondDeductEffect(Node* to, Node* layer, Vec2 source = {});
void CoinDeductEffectNEW(Node* to, Node* layer, Vec2 source = {});
void DiamondDeductEffectNEW(Node* to, Node* layer, Vec2 source = {});

// The picture of anything else that the player gets flies to a point of `layer`; without one, to the top of the screen.
void ItemAddEffect(Node* from, Node* layer, const std::string& picture, Vec2 target = {}, bool withSound = true);
// To a node; without one, to the popup's own diamonds, if it shows them, else to the top of the screen.
void ItemAddEffect2(Node* from, Node* layer, const std::string& picture, Node* target = nullptr, bool withSound = true);

// A sparkle that twinkles for ever, each time at another of these points of the node.
void addGliter(Node*, const std::vector<Vec2>& positions, float scale);
