#pragma once

class Node;

// Confetti from both lower corners of the screen.
void LevelCompleteParticle(Node* parent, int z);
// More kinds of it.
void GiftConfetti(Node* parent, int z);
