#pragma once

#include <string>

// The text in the player's language. The English text is the key; without a translation it is shown itself.
std::string MultiLanguage(const std::string& text);

// Keeps the player's choice for the next launch; texts change with the global LanguageID.
void SetMultilanguage(int id);
// The setting that tells that this was done here. The cloud's language is for devices where none was chosen.
constexpr auto isLanguageChosen = "IsLanguageChosen";
