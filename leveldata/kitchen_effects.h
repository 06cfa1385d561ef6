#pragma once

class MSSprite;
class Node;

// Shows the player a station that is new in this truck's kitchen: it grows and sparkles, once for ever.
void HintForItems(Node* kitchen, MSSprite* station);

// The red flash on the progress bar of food that is about to burn.
void BurnEffectCommon(Node* bar);
void BurnEffectStopCommon(Node* bar);
