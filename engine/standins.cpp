/*
 * Finds the row that describes how to draw a picture, by matching the picture's name against
 * patterns. standInFor() looks through the rows in the order they were added and remembers the
 * answer for each name, and only when no row fits does it turn to the function given to
 * setFurtherStandIns(). Adding rows forgets the remembered answers. The rest builds common kinds
 * of row and measures marks.
 */
#include "engine/standins.h"

#include <algorithm>
#include <deque>
#include <string_view>
#include <unordered_map>
#include <utility>

namespace {

bool isDigit(char c) { return c >= '0' && c <= '9'; }

std::deque<StandIn>& rows() {
    static std::deque<StandIn> all;  // rows keep their address when more are added
    return all;
}

// What the rows said about the names asked for so far.
std::unordered_map<std::string, const StandIn*>& known() {
    static std::unordered_map<std::string, const StandIn*> answers;
    return answers;
}

std::function<const StandIn*(const std::string&)>& further() {
    static std::function<const StandIn*(const std::string&)> ask;
    return ask;
}

}  // namespace

// A # takes the whole run of digits and needs at least one: "cake#" fits "cake12" but not "cake".
// As it gives none back, "#1" doesn't fit "21".
bool patternFits(std::string_view pattern, std::string_view name) {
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
    // The star tries every rest of the name, the empty one included, so "cake*" also fits "cake".
    for (std::size_t skipped = 0; skipped <= name.size(); ++skipped) {
        if (patternFits(pattern, name.substr(skipped))) return true;
    }
    return false;
}

Rect boundsOf(std::span<const StandIn::Mark> marks) {
    if (marks.empty()) return {};
    // Both corners start at the first box's origin, and the loop widens them. Boxes at (0, 0)
    // sized 10 by 10 and at (-5, 2) sized 4 by 20 give an origin of (-5, 0) and a size of 15 by
    // 22.
    Vec2 low = marks.front().box.origin, high = low;
    for (const StandIn::Mark& mark : marks) {
        low = {std::min(low.x, mark.box.origin.x), std::min(low.y, mark.box.origin.y)};
        high = {std::max(high.x, mark.box.maxX()), std::max(high.y, mark.box.maxY())};
    }
    return {low, {high.x - low.x, high.y - low.y}};
}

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

void addStandIns(std::span<const StandIn> more) {
    rows().insert(rows().end(), more.begin(), more.end());
    // A name for which nothing was found may fit one of the new rows.
    known().clear();
}

// Needs no clearing of known(), which holds only what the rows said.
void setFurtherStandIns(std::function<const StandIn*(const std::string&)> ask) { further() = std::move(ask); }

const StandIn* standInFor(const std::string& pictureName) {
    // A new entry starts as null. Null is remembered as well, so a name without a row is searched
    // for only once.
    const auto [answer, isNew] = known().try_emplace(pictureName);
    if (isNew) {
        const auto row =
            std::ranges::find_if(rows(), [&](const StandIn& r) { return patternFits(r.pattern, pictureName); });
        answer->second = row == rows().end() ? nullptr : &*row;
    }
    // The further function is asked anew each time; its answers aren't kept here.
    return answer->second || !further() ? answer->second : further()(pictureName);
}
