#pragma once

#include "engine/geometry.h"

#include <string>

class Node;
class Text;

// Small shows around a reward.

// A picture flies from a node to a point of `layer`; without one, to the top of the screen.
void ItemAddEffect(Node* from, Node* layer, const std::string& picture, Vec2 target = {}, bool withSound = true);
// To a node; without one, to the popup's diamonds if it shows them (NEW_CDPanel), else to the top of the screen.
void ItemAddEffect2(Node* from, Node* layer, const std::string& picture, Node* target = nullptr, bool withSound = true);

// Confetti from both lower corners.
void LevelCompleteParticle(Node* parent, int z);

// The large picture of a booster, of coins (2626) or diamonds (2627). Empty for anything else.
std::string getBoostBIGImageName(int code);

// English titles are shouted; other languages stay as they are.
void StringConvertToUpperCase(Text*);
