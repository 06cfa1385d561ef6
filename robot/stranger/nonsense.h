#pragma once

#include <string>

// Something to type, by lot: now and then a plain word, mostly what a text field would rather not get.
std::string nonsense(std::size_t lot);
