#pragma once

#include "engine/node.h"

#include <memory>
#include <string>

// The place of a friend's portrait. It knows where the picture could be had but never loads it: what the player sees is
// the frame and the badge that the screen draws around it.
class SpriteEx : public Node {
public:
    static std::unique_ptr<SpriteEx> createWithUrl(const std::string& url, int kind, const std::string& maskName);
    void updateWithUrl(const std::string& url);

    std::string pictureUrl;
    int kind = 0;
    std::string maskName;
    float displayWidth = 0;
    float displayHeight = 0;
};
