#pragma once

#include <string_view>

// Takes the number that a text begins with off its front. False when there is none, or none that fits: then the text
// and the number stay as they are.
bool takeNumber(std::string_view& text, int& number);
bool takeNumber(std::string_view& text, float& number);
bool takeNumber(std::string_view& text, double& number);
