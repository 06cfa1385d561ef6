#pragma once

#include <string>

// What the two "About" windows tell of a team. A fact that its record lacks has a placeholder.
struct TeamFacts {
    explicit TeamFacts(const std::string& team);

    std::string badge;  // a picture
    std::string name;
    std::string description;
    std::string members;
    std::string type;
    std::string requiredLevel;
    std::string score;
    std::string helps;
};

constexpr int longestDescription = 30;  // letters
