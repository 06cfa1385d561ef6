/*
 * Ties payments to nodes and counts a payment only while its node lives, so the sum falls without
 * any call to lower it.
 */
#include "foundation/windows/awaited_money.h"

#include "foundation/progress/sums.h"
#include "foundation/windows/window.h"

#include <utility>

void AwaitedMoney::add(int amount) {
    // With no window in front nothing is recorded, and the money counts as seen at once.
    if (Window* const front = Window::frontmost()) add(amount, *front);
}

void AwaitedMoney::add(int amount, Node& shownBy) {
    std::erase_if(payments_, [](const Payment& one) { return !one.shownBy; });
    payments_.push_back({amount, &shownBy});
}

void AwaitedMoney::fly(Node& layer) {
    constexpr float untilCounted = 0.7f;
    Node* const flight = layer.add(std::make_unique<Node>());
    flight->run(seq(wait(untilCounted), remove()));
    for (Payment& one : payments_) {
        // The exchange tests and marks in one step: a later flight doesn't prolong the wait of
        // payments that already fly.
        if (!std::exchange(one.flies, true)) one.shownBy = flight;
    }
}

int AwaitedMoney::amount() const {
    int sum = 0;
    for (const Payment& one : payments_) sum = sumOf(sum, one.shownBy ? one.amount : 0);
    return sum;
}
