#pragma once

#include <string>

// Moves a damaged SQLite file out of the way, together with its journal, which must not be applied to a new one.
// Answers where it is now.
std::string putAside(const std::string& path);
