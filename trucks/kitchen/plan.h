#pragma once

#include "engine/geometry.h"

#include <string>
#include <vector>

// The words in which a truck describes its kitchen. A truck's tables are made of them, and Kitchen brings them to life.
// Stations are named by their identities; a row of stations by the identity of its first place.

// What lies on a holder: one bit for each kind of food. A truck names its own:
//     enum : Layers { egg = 1, salad = 2, beans = 4 };
using Layers = unsigned;

// Food for a holder, and which holders it fits: those that carry all of `needs` and none of `without`.
// The same food never comes twice.
struct Food {
    Layers adds = 0;
    Layers needs = 0;
    Layers without = 0;
};

// The dish that exactly these layers make.
struct Recipe {
    Layers layers = 0;
    int dish = 0;
};

enum class Arrival { Pop, Hop, Grow, Drop, Show };

// When a part of a station can be seen.
enum class Seen {
    Always,
    Locked,  // alone, on a place that isn't usable yet
    Raw,     // while food cooks; it fades as the food gets done
    Cooked,  // from the first moment to the burning, ever clearer
    Burnt,
    Working,  // only while the station works
    Idle,     // only while it doesn't
    Shut,     // a door: while food cooks, and as long as it may burn
    Open,     // the same door at all other times
    Food,     // on a holder, while `layers` lie there and none of `without`
    Portion,  // while at least `portion` portions are left
};

// A picture on a station, or, with the name of a property list, its sparks and bubbles.
struct Part {
    std::string picture;  // with %d for several of them, numbered from `first` to `last`
    int first = 0;
    int last = 0;
    bool moving = false;  // one picture that changes through all the numbers, for ever
    // Moved by `at`, its corner lies on the station's corner, its middle on the station's middle, or its anchor on the
    // station's corner. Of a picture that reaches over several stations, `at` is its middle's place in the kitchen.
    enum class From { Corner, Middle, Point, Kitchen };
    Vec2 at;
    From from = From::Corner;
    Vec2 anchor{0.5f, 0.5f};
    float scale = 1;
    int z = 1;
    Seen seen = Seen::Always;
    Layers layers = 0;
    Layers without = 0;
    int portion = 0;
    Arrival arrival = Arrival::Hop;
    bool glows = false;  // its light comes and goes
};

struct Place {
    int id = 0;
    Vec2 at;
    float scale = 1;
    int z = 5;
    Vec2 clock{100000, 100000};  // where its progress ring stands; far away for none
    std::string look = {};       // replaces the # in the row's pictures; without it the place's number, from 1
};

enum class Kind {
    Source,   // a tap starts cookers with raw food
    Cooker,   // cooks, may burn; a tap takes the food off
    Machine,  // one run fills holders by itself; never burns
    Topping,  // a tap puts food on a holder
    Holder,   // plate, glass or bowl: layers become a dish, a tap serves it
};

// What starts a machine.
enum class Start {
    ByItself,  // with the level, and whenever one of its holders is emptied
    ByTap,
    BySource,
};

// Whom finished food reaches.
enum class Reach {
    First,  // the first holder that it fits; of several machines one works for every empty holder
    Every,  // all that it fits
    Each,   // every holder is filled on a clock of its own, under the machine of its place or under the only one
};

// Where a topping's food comes from.
enum class Stock {
    Endless,
    Delivered,  // cookers fill it
    Brewed,     // a tap on the empty station makes new portions
};

// A row of stations of one kind. The # in the names of its pictures differs from place to place.
struct Row {
    static constexpr int noItem = -1;

    Kind kind = Kind::Topping;
    std::string picture;
    std::vector<Place> places;
    std::vector<Part> parts = {};
    Vec2 anchor{0.5f, 0.5f};
    // The upgrade that rules the row: a place is usable if the item is owned and its count reaches that far. Cookers
    // and machines take their times from it too.
    int item = noItem;

    // Sources.
    int feeds = 0;  // the row it starts
    bool feedsAll = false;

    // Whatever puts food somewhere: the row of holders, or of stocked toppings, and what it adds there.
    int onto = 0;
    std::vector<Food> food = {};
    Reach reach = Reach::First;

    // Cookers and machines.
    Start start = Start::ByItself;
    bool burns = false;
    bool needsRoom = true;         // a machine starts only when a holder is free
    bool halfTimeToLearn = false;  // in a tutorial half the item's time, not one second
    bool shakes = false;           // while it works

    Stock stock = Stock::Endless;
    int holds = 0;  // portions at most; without it as many as the item has places

    // Holders.
    std::vector<Recipe> recipes = {};
    bool throwable = true;
    bool hiddenWhenEmpty = false;

    std::string starting = {};  // the sound of its start: a door, a switch
    std::string working = {};   // the sound of cooking, for as long as it lasts
    std::string adding = {};    // the sound of food landing on a holder
    std::string emptied = {};   // the sound of a holder that was served or thrown away
};

// The rows that a dish brings to the kitchen, once the player owns it.
struct Line {
    int dish = 0;
    std::vector<Row> rows;
};

// A tap goes to the first list that has a station under the finger.
struct Taps {
    enum class Takes {
        Hit,         // the station that was hit
        HitOrReady,  // the one that was hit if its dish is ready, else the first ready one
        FirstReady,  // always the first ready one; with none ready the next list is asked
    };

    std::vector<int> rows;
    Takes takes = Takes::Hit;
};

// One step of a recipe tutorial. It waits until the station is used, or until the food on it is done.
struct Step {
    enum class Form {
        Wish,  // the chef tells what the customer wants
        Tap,
        Wait,  // food is cooking: look there
        Free,  // the hand still points, but the level goes on
    };

    Form form = Form::Tap;
    int station = 0;
    std::string says = {};
    int customer = -1;  // the next customer comes to this place of the counter at once
    int bubble = -1;    // the order that lights up too
    Vec2 focus = {};    // moves the bright circle
    float circle = 1;
};

struct Tutorial {
    int dish = 0;   // taught when it unlocks, in the first part of that level...
    int level = 0;  // ...or, where this is set, in any part of this level
    std::vector<Step> steps;
};

// An owned item's station shines once, the first time it is there.
struct Highlight {
    int item = 0;  // an item, or a dish
    int station = 0;
};

struct Plan {
    std::string music;
    std::vector<std::string> sounds;  // let go when the kitchen closes
    std::vector<Taps> taps;
    std::vector<Highlight> highlights;
    std::vector<Tutorial> tutorials;
};
