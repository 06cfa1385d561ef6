#pragma once

#include "cloud/chat.h"

#include <vector>

// The chat as the player reads it. Gifts have no line: they count on the request that they answer.
struct ChatLine {
    enum class Kind { Message, Notice, HeartRequest };

    Kind kind = Kind::Message;
    std::string key;
    std::string poster;
    std::string text;
    int hearts = 0;           // given to a request, five at most
    bool isAnswered = false;  // by the player

    bool operator==(const ChatLine&) const = default;
};

constexpr int heartsPerRequest = 5;

// In the order of their keys. The requests of somebody who has left since are gone.
std::vector<ChatLine> linesOf(const Chat&);

// False for an empty text, and for one that others would read as a notice, a request or a gift.
bool isPlainMessage(const std::string& text);
std::string noticeText(const ChatLine&);

// When an entry was posted; empty for a key that is no time.
std::string dayOfPost(const std::string& key);   // 5-3-2024
std::string timeOfPost(const std::string& key);  // 9:5 when it was today, else the day
