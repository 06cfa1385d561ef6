#include "engine/standins.h"

#include <algorithm>
#include <deque>
#include <string_view>
#include <unordered_map>
#include <utility>

namespace {

bool isDigit(char c) { return c >= '0' && c <= '9'; }

bool fits(std::string_view pattern, std::string_view name) {
    while (!pattern.empty() && pattern.front() != '*') {
        if (name.empty()) return false;
        if (pattern.front() == '#') {
            if (!isDigit(name.front())) return false;
            while (!name.empty() && isDigit(name.front())) name.remove_prefix(1);
        } else {
            if (pattern.front() != name.front()) return false;
            name.remove_prefix(1);
        }
        pattern.remove_prefix(1);
    }
    if (pattern.empty()) return name.empty();
    pattern.remove_prefix(1);
    for (std::size_t skipped = 0; skipped <= name.size(); ++skipped) {
        if (fits(pattern, name.substr(skipped))) return true;
    }
    return false;
}

std::deque<StandIn>& rows() {
    static std::deque<StandIn> all;  // rows keep their address when more are added
    return all;
}

// What the rows said about the names asked for so far.
std::unordered_map<std::string, const StandIn*>& known() {
    static std::unordered_map<std::string, const StandIn*> answers;
    return answers;
}

}  // namespace

StandIn character(std::string pattern, Size size, std::string emoji, float emojiPart, Vec2 emojiAt) {
    return {.pattern = std::move(pattern),
            .size = size,
            .shape = StandIn::Shape::Nothing,
            .emoji = std::move(emoji),
            .emojiPart = emojiPart,
            .emojiAt = emojiAt};
}

StandIn layer(std::string pattern, Size size, Colour colour, Rect area, StandIn::Shape shape) {
    return {.pattern = std::move(pattern), .size = size, .shape = shape, .colour = colour, .area = area};
}

StandIn stack(std::string pattern, Size size, std::string layers) {
    return {.pattern = std::move(pattern), .size = size, .shape = StandIn::Shape::Nothing, .layers = std::move(layers)};
}

StandIn stack(std::string pattern, Size size, const std::string& layer, std::initializer_list<int> numbers) {
    std::string layers;
    for (const int number : numbers) {
        const std::size_t start = layers.size() + layer.find('#');
        layers += layer + ' ';
        layers.replace(start, 1, std::to_string(number));
    }
    return stack(std::move(pattern), size, std::move(layers));
}

void addStandIns(std::span<const StandIn> more) {
    rows().insert(rows().end(), more.begin(), more.end());
    known().clear();
}

std::vector<StandIn> pieces(const std::string& name, int first, int last, Size station, const std::string& emoji,
                            float emojiPart, int columns, Rect where) {
    const int rowCount = (last - first) / columns + 1;
    std::vector<StandIn> result;
    for (int i = 0; i <= last - first; ++i) {
        const auto part = [](int place, int places) {
            return places < 2 ? 0.5f : static_cast<float>(place) / static_cast<float>(places - 1);
        };
        const Vec2 at{where.origin.x + where.size.width * part(i % columns, columns),
                      where.maxY() - where.size.height * part(i / columns, rowCount)};
        std::string pattern = name;
        pattern.replace(pattern.find('#'), 1, std::to_string(first + i));
        result.push_back(character(std::move(pattern), station, emoji, emojiPart, at));
    }
    return result;
}

const StandIn* standInFor(const std::string& pictureName) {
    const auto [answer, isNew] = known().try_emplace(pictureName);
    if (isNew) {
        const auto row = std::ranges::find_if(rows(), [&](const StandIn& r) { return fits(r.pattern, pictureName); });
        answer->second = row == rows().end() ? nullptr : &*row;
    }
    return answer->second;
}
