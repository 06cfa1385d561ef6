#pragma once

#include <string>
#include <string_view>

// Text as single characters, for breaking lines and for writing letter by letter. What isn't proper UTF-8 is left out.
std::u32string toLetters(std::string_view utf8);
std::string toUtf8(std::u32string_view letters);

// Belongs to the character before it: accents, vowel signs, joiners, the colour of an emoji.
bool isMark(char32_t);
bool isRightToLeft(char32_t);
// May a line end between these two, though no space is there? Yes in Chinese, Japanese, Thai, Burmese and Khmer.
bool mayBreakBetween(char32_t before, char32_t after);
