/*
 * Brings the stranger back to the menu or the map by random single steps, looking after each one
 * whether the place is reached.
 */
#include "foundation/windows/hub.h"
#include "foundation/windows/window.h"
#include "frontend/main_screen.h"
#include "robot/stranger/stranger.h"

void Stranger::goToMenu() {
    makeFor(
        "menu", [] { return showing<MainScreen>() && !Window::frontmost(); }, &Stranger::stepBack);
}

void Stranger::goToMap() {
    makeFor(
        "map", [] { return showing<Hub>() != nullptr; }, &Stranger::stepToMap);
}

// The check comes before each step, so being there already costs nothing. After 2000 steps it
// looks once more, then throws a Fault that names the place.
void Stranger::makeFor(const char* where, bool (*isThere)(), void (Stranger::*step)()) {
    constexpr int mostSteps = 2000;
    for (int steps = 0; !isThere(); ++steps) {
        if (steps == mostSteps) throw Fault(std::string("there is no way to the ") + where);
        (this->*step)();
    }
}

void Stranger::stepBack() {
    if (oneIn(2) && tapOneOf({"Exit", "Yes"})) return;
    if (oneIn(2)) return pressBackKey();
    if (oneIn(2)) return followHint();
    tapSomething();
}

// One tap at most, so that none lands on the map.
void Stranger::stepToMap() {
    if (oneIn(10) || !tapOneOf({"MainPlayBTN1.png"})) stepBack();
}
