#include "engine/typing.h"

#include <optional>
#include <utility>

namespace {

std::optional<Typing> running;

}  // namespace

void startTyping(Typing line) {
    stopTyping();
    running = std::move(line);
}

void stopTyping() {
    const auto before = std::exchange(running, std::nullopt);
    if (before && before->done) before->done();
}

const Typing* typing() { return running ? &*running : nullptr; }
