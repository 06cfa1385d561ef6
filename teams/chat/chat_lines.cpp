/*
 * Turns the stored chat into lines to show, and post keys into dates. In linesOf a gift of hearts
 * becomes no line but counts towards the request it answers, and a player's leaving erases that
 * player's earlier requests. The other texts become notices, requests or messages.
 */
#include "teams/chat/chat_lines.h"

#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "teams/widgets/looks.h"

#include <algorithm>
#include <charconv>

namespace {

using enum ChatLine::Kind;

void countGift(std::vector<ChatLine>& lines, const HeartGift& gift, const std::string& giver) {
    // The binary search needs the lines in ascending key order, so linesOf has to walk the chat in
    // that order. A gift whose request was erased finds no match and is dropped.
    const auto request = std::ranges::lower_bound(lines, gift.request, {}, &ChatLine::key);
    if (request == lines.end() || request->key != gift.request || request->kind != HeartRequest) return;
    if (request->poster != gift.asker || giver == gift.asker) return;
    request->hearts = std::min(request->hearts + 1, heartsPerRequest);
    // A gift beyond the limit adds no heart, but still marks the request as answered if this
    // player gave it.
    request->isAnswered |= giver == UserID;
}

std::optional<std::tm> momentOf(const std::string& key) {
    constexpr long long yearTenThousand = 253'402'300'800;
    long long seconds = 0;
    const char* const end = key.data() + key.size();
    const char* const rest = std::from_chars(key.data(), end, seconds).ptr;
    // The number must end the key or be followed by a dot: 1700000000.25 is accepted, 1700000000x
    // and an empty key are not. A number too big for long long leaves seconds at 0 and is refused
    // as well.
    if (seconds <= 0 || seconds >= yearTenThousand || (rest != end && *rest != '.')) return std::nullopt;
    return localTime(static_cast<std::time_t>(seconds));
}

std::string dayText(const std::tm& day) {
    return formatted("%d-%d-%d", day.tm_mday, day.tm_mon + 1, day.tm_year + 1900);
}

}  // namespace

std::vector<ChatLine> linesOf(const Chat& chat) {
    std::vector<ChatLine> lines;
    for (const auto& [key, entry] : chat) {
        const std::string& poster = entry.poster;
        const std::string& text = entry.text;
        if (text == notice::left || text == notice::leaderLeft) {
            std::erase_if(lines,
                          [&](const ChatLine& line) { return line.kind == HeartRequest && line.poster == poster; });
        }
        if (const auto gift = HeartGift::read(text)) {
            countGift(lines, *gift, poster);
        } else if (!text.empty()) {
            lines.push_back({isNotice(text)         ? Notice
                             : text == heartRequest ? HeartRequest
                                                    : Message,
                             key, poster, text});
        }
    }
    return lines;
}

bool isPlainMessage(const std::string& text) {
    return !text.empty() && !isNotice(text) && text != heartRequest && !HeartGift::read(text);
}

std::string noticeText(const ChatLine& line) {
    if (line.text == notice::leaderLeft) {
        return MultiLanguage("Leader") + " " + nameOf(line.poster) + " " + MultiLanguage("has left the team");
    }
    // Cuts the text at its first dot before translating; without a dot, find returns npos and
    // substr keeps it whole.
    return nameOf(line.poster) + " " + MultiLanguage(line.text.substr(0, line.text.find('.')));
}

std::string dayOfPost(const std::string& key) {
    const auto moment = momentOf(key);
    return moment ? dayText(*moment) : "";
}

std::string timeOfPost(const std::string& key) {
    const auto moment = momentOf(key);
    if (!moment || dayText(*moment) != dayText(localTime(wallClock()))) return dayOfPost(key);
    return formatted("%d:%d", moment->tm_hour, moment->tm_min);
}
