#pragma once

#include "events/gifts.h"
#include "foundation/windows/window.h"

// What the windows of the tournament have in common.

inline constexpr Colour tournamentBrown{173, 68, 24};

// A green button that acts at the tap.
ButtonLook tournamentButton(float width, float letters, Colour outline = {23, 90, 0});
// A tag with the time that is left.
Node* createTournamentClock(Node* parent, Vec2 at);
// The "i" that opens the rules over the window.
void addRulesButton(Window&, Node* parent, Vec2 at);

// A gift's picture, stretched to this size unless that is empty.
Node* createPrizePicture(Node* parent, Gift, Vec2 at, Size);
Node* createBadge(Node* parent, const std::string& text, Vec2 at, Colour = tournamentBrown);
std::string amountText(Gift);  // 2, or 30m

// Panels that tell what is in a box. One at a time pops out for a moment.
class PeekPanels {
public:
    void add(Node* panel);
    // Shows the one with this index, in the order of adding, for these seconds.
    Node* popOut(
        int index, float seconds, std::function<void()> afterwards = [] {});

private:
    std::vector<Node*> panels_;
};
