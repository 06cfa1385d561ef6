#pragma once

#include "robot/stranger/neighbours.h"
#include "robot/stranger/phone.h"
#include "robot/stranger/sight.h"

#include <array>
#include <random>
#include <stdexcept>

// What the stranger has found wrong with the game.
struct Fault : std::runtime_error {
    using runtime_error::runtime_error;
};

// Somebody who has picked up the phone and doesn't know the game. They tap whatever they see, most of all what is new
// to them, drag, press the back key, type nonsense, put the phone away and fiddle with its calendar and its connection.
// The same seed makes the same stranger.
class Stranger {
public:
    Stranger(Phone&, unsigned seed);

    // Does one thing, and waits a little.
    void act();
    // Makes for the main menu, or from there for the map, from wherever they are. A Fault when there is no way.
    void goToMenu();
    void goToMap();
    // Goes somewhere else, where the cloud may answer late: at times later than the game waits for it.
    void changePlace();

private:
    int below(std::size_t count) { return static_cast<int>(chance_() % count); }
    bool oneIn(int times) { return below(static_cast<std::size_t>(times)) == 0; }
    void waitUpTo(float seconds);
    Vec2 anywhere();
    Vec2 something();

    void tap(Vec2);
    void tapSomething();
    void tapAnywhere();
    void tapWildly();
    void insist();
    void drag();
    void pressBackKey();
    void type();
    void goOn();
    void followHint();
    void cook();
    void matchPictures();
    void doze();
    void putAway();
    void turnCalendar();
    void loseConnection();
    void changeLuck();
    void hearFromOthers();

    bool tapOneOf(std::initializer_list<std::string_view> names);
    void makeFor(const char* where, bool (*isThere)(), void (Stranger::*step)());
    void stepBack();
    void stepToMap();

    Phone& phone_;
    std::mt19937 chance_;
    Neighbours neighbours_;
    std::array<int, 4096> tapped_{};  // how often, by a hash of the thing and its window
};
