/*
 * Tells chat texts with a meaning of their own from typed ones: notices by comparing the whole
 * text, heart gifts by taking them to pieces. HeartGift::text writes the form that HeartGift::read
 * understands, so the two have to change together.
 */
#include "cloud/chat.h"

#include <string_view>

namespace {

constexpr std::string_view sent = "Heart Sent";
constexpr std::string_view taken = "Heart Accept";

// Takes "(inside)" off the front of a text. False when it doesn't begin so.
bool takeBracket(std::string_view& text, char open, char close, std::string& inside) {
    // The first closing sign ends the part, so the part can't contain one. On failure the text
    // stays as it was.
    const auto end = text.find(close);
    if (!text.starts_with(open) || end == std::string_view::npos) return false;
    inside = text.substr(1, end - 1);
    text.remove_prefix(end + 1);
    return true;
}

}  // namespace

void forgetChat() {
    LBTChatDetailsNew.clear();
    LBTChatTemp.clear();
    IsChatUpdateInBox = false;
}

bool isNotice(const std::string& text) {
    return text == notice::joined || text == notice::left || text == notice::leaderLeft || text == notice::newLeader;
}

std::optional<HeartGift> HeartGift::read(const std::string& text) {
    if (!text.starts_with(sent)) return std::nullopt;
    std::string_view rest = std::string_view(text).substr(sent.size());
    HeartGift gift;
    // Each call eats its part from the front, so their order is that of the text.
    const bool whole = takeBracket(rest, '(', ')', gift.asker) && takeBracket(rest, '{', '}', gift.request) &&
                       takeBracket(rest, '[', ']', gift.team);
    gift.accepted = rest == taken;
    // Request and team may be empty, the asker may not.
    if (!whole || gift.asker.empty() || !(rest.empty() || gift.accepted)) return std::nullopt;
    return gift;
}

std::string HeartGift::text() const {
    return std::string(sent) + "(" + asker + "){" + request + "}[" + team + "]" + std::string(accepted ? taken : "");
}
