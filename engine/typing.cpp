#include "engine/typing.h"

#include "engine/running.h"

#include <optional>
#include <utility>

// Whoever hears of a key may end the line, or remove itself: nodes stay, and the line is copied, while it is told.
namespace {

std::optional<Typing> running;

}  // namespace

void startTyping(Typing line) {
    stopTyping();
    running = std::move(line);
}

void stopTyping() {
    const NodesStay stay;
    const auto line = std::exchange(running, std::nullopt);
    if (line && line->done) line->done();
}

bool typing() { return running.has_value(); }

void typeLetters(const std::string& letters) {
    const NodesStay stay;
    const auto line = running;
    if (line && line->add) line->add(letters);
}

void eraseLastLetter() {
    const NodesStay stay;
    const auto line = running;
    if (line && line->eraseLast) line->eraseLast();
}
