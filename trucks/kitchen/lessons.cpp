/*
 * Builds tutorial steps as plain values and rewrites them. The basic lesson is a wish, a wait and
 * a serving, and the longer kinds insert their extra taps just before the last step. The rewriting
 * functions take a list by value, change steps by position, station or form, and return it, so
 * calls can be nested and joined with +. Several of them read the first or last step and so need a
 * list that isn't empty.
 */
#include "trucks/kitchen/lessons.h"

#include <algorithm>

std::vector<Step> lesson(int source, int cooker, int plate, int place, std::string says, float circle) {
    std::vector<Step> steps = machineLesson(source, cooker, plate, place, std::move(says), circle);
    // Before the serving, so the order is wish, wait for the cooker, tap the cooker, tap the
    // plate.
    steps.insert(steps.end() - 1, {.station = cooker, .circle = circle});
    return steps;
}

std::vector<Step> machineLesson(int starter, int machine, int plate, int place, std::string says, float circle) {
    return {
        wish(starter, place, std::move(says), circle),
        {.form = Step::Form::Wait, .station = machine, .circle = circle},
        {.station = plate, .bubble = place, .circle = circle},
    };
}

std::vector<Step> stockLesson(int machine, int stock, int plate, int place, std::string says, float circle) {
    // The machine is its own starter: the wish points at it, and the wait that follows is for it
    // too.
    std::vector<Step> steps = machineLesson(machine, machine, plate, place, std::move(says), circle);
    steps.insert(steps.end() - 1, {.station = stock, .circle = circle});
    return steps;
}

Step wish(int station, int place, std::string says, float circle) {
    return {.form = Step::Form::Wish,
            .station = station,
            .says = std::move(says),
            .customer = place,
            .bubble = place,
            .circle = circle};
}

Step serving(int holder, int place, float circle) {
    return {.station = holder, .customer = place, .bubble = place, .circle = circle};
}

std::vector<Step> operator+(std::vector<Step> steps, const std::vector<Step>& more) {
    steps.insert(steps.end(), more.begin(), more.end());
    return steps;
}

std::vector<Step> operator+(std::vector<Step> steps, Step last) {
    steps.push_back(std::move(last));
    return steps;
}

std::vector<Step> withStock(std::vector<Step> steps, int machine, int stock) {
    // Copied first, because the insert may move the steps to new memory.
    const float circle = steps.front().circle;
    steps.insert(steps.end() - 1, {{.station = machine, .circle = circle},
                                   {.form = Step::Form::Wait, .station = machine, .circle = circle},
                                   {.station = stock, .circle = circle}});
    return steps;
}

std::vector<Step> focused(std::vector<Step> steps, const std::vector<Focus>& focuses) {
    for (Step& step : steps) {
        // The first focus for a station wins, and it applies to each step at that station, waits
        // included.
        const auto focus = std::ranges::find(focuses, step.station, &Focus::station);
        if (focus == focuses.end()) continue;
        step.focus = focus->away;
        step.fromMiddle = focus->fromMiddle;
        // A circle of 0, the default, keeps the step's own size.
        if (focus->circle > 0) step.circle = focus->circle;
    }
    return steps;
}

std::vector<Step> wideAtFire(std::vector<Step> steps) {
    // Of four steps this changes the second and third. Writing `i + 1 < size` instead of
    // subtracting keeps an empty list from wrapping round.
    for (std::size_t i = 1; i + 1 < steps.size(); ++i) steps[i].circle = 1;
    return steps;
}

std::vector<Step> ringed(std::vector<Step> steps) {
    for (Step& step : steps) step.ring = step.form == Step::Form::Wait;
    return steps;
}

std::vector<Step> orderLit(std::vector<Step> steps) {
    // The place comes from the first step, so call this before joining on steps for another
    // customer.
    for (Step& step : steps) step.bubble = step.form == Step::Form::Wait ? -1 : steps.front().customer;
    return steps;
}

std::vector<Step> servedUnlit(std::vector<Step> steps) {
    // Only the last step changes, so it matters whether this comes before or after a +.
    steps.back().bubble = -1;
    return steps;
}
