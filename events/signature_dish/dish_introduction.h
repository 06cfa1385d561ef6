#pragma once

#include "foundation/windows/window.h"

inline constexpr const char* dishInShort =
    "Gather Ingredients by completing levels and special events, and receive sizzling reward at the end!";

// What a newcomer sees over the signature dish during its tutorial: the event in four pictures, and after Start in a
// sentence.
class DishIntroduction : public Window {
public:
    DishIntroduction();

private:
    void enter() override;
    float leave() override;
    void addHeader(const std::string& picture, const std::string& heading, Size box);
    void showHintDesc();

    NodeRef<> header_;
    MSSprite* start_;
};
