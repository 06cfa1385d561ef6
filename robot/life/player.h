#pragma once

#include "engine/node.h"

#include <set>
#include <string>

class Diary;
class Kitchen;
class Window;
struct Product;

// A scripted player at one sitting, from the splash until it has played its levels. It looks at what is in front and
// does one thing about it, again and again. It may read the game's state to make up its mind, but only its taps change
// anything.
class Player {
public:
    Player(Diary&, int levels);

    // False when it is stuck: its taps have led to no level's end for a long time, or a level can't be won.
    bool play();

private:
    void look();
    void meet(Window&);
    void followTutorial();

    // on_the_map.cpp
    void useMap(Node& map);
    bool hasErrand() const;

    // at_the_truck.cpp
    void useLevels(Window&);
    bool upgradeKitchen(Window&);
    void cook(Kitchen&);
    bool takeSecondChance(Window&);
    void endLevel(bool won);
    int losses() const;  // of the part that is chosen
    bool needsDiamonds() const;

    // in_windows.cpp
    void answer(Window&);
    bool shop(Window&);
    bool buyOffer(Window&);
    bool buy(Window&, const Product&);

    Diary& diary_;
    int levelsLeft_;
    int chances_ = 0;  // taken in this level
    std::set<std::string> errandsRun_;
    std::vector<NodeRef<>> met_;  // the windows that are open, and noted
    float lastResult_ = 0;        // game time
    bool givesUp_ = false;
    bool done_ = false;
};
