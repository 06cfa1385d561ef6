#pragma once

#include "foundation/windows/window.h"

class EditBox;

// The colours, letters and buttons that the windows about teams have in common.

namespace ink {
inline constexpr Colour rust{174, 69, 13};
inline constexpr Colour plum{113, 41, 66};
inline constexpr Colour wine{77, 18, 38};
inline constexpr Colour navy{0, 31, 119};
inline constexpr Colour white{255, 255, 255};
}  // namespace ink

constexpr std::size_t shortestName = 3;  // in bytes: of a team, of a player, and to search for
constexpr int longestName = 20;          // in letters

// What a player has chosen, fit to stand in a sentence.
std::string shortened(const std::string& text, int mostLetters = longestName);
std::string nameOf(const std::string& player);  // "Player" for one without a record

// A line in a box of this width. One that is aligned to a side has that side at its place.
Text* writeLine(Node* parent, const std::string& text, Vec2 at, float size, float width, Colour = ink::rust,
                Across = Across::Centre, const std::string& font = fonts::text);
// The same for a name or a value that a player has chosen: never translated, and cut where it is too long.
Text* writeName(Node* parent, const std::string& name, Vec2 at, float size, float width, Colour = ink::rust,
                Across = Across::Left, int mostLetters = longestName);

// A button of the usual height, which acts at the tap.
ButtonLook teamButton(float width, float letters = 32);

// A picture with a line to write in.
EditBox* createTextField(Node* parent, const std::string& picture, Vec2 at, const std::string& placeholder,
                         int mostLetters, Colour);

// Tells the player something for two seconds, in place of what was told before.
void showTeamMSG(Node* parent, const std::string& text);
// False without a connection, after the popup that says so has been put on the window.
bool checkOnline(Node* window);
