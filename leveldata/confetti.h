#pragma once

class Node;

// Confetti from both lower corners of the screen.
void LevelCompleteParticle(Node* parent, int z);
