#pragma once

#include "engine/geometry.h"
#include "trucks/kitchen/part.h"

#include <string>
#include <vector>

// The words in which a truck describes its kitchen. A truck's tables are made of them, Kitchen brings them to life, and
// planFaults (plan_check.h) tells what is wrong with them. Pictures are written in the words of part.h and
// acts.h; rows.h and lessons.h have short ways to write the rest.
// Stations are named by their identities; a row of stations by the identity of its first place.

// An item of the truck's configuration. A truck names its own:
//     constexpr ItemId pan{2}, salad{5};
enum class ItemId { None = -1 };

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

// Where a progress ring stands in the kitchen. Only a place that cooks has one.
struct Ring {
    float x = 0;
    float y = 0;
    float scale = 1;

    explicit operator bool() const { return x != 0 || y != 0; }
};

struct Place {
    int id = 0;
    Vec2 at;
    float scale = 1;
    int z = 5;
    Ring ring = {};
    std::string look = {};  // replaces the # in the row's pictures; without it the place's number, from 1
    float degrees = 0;
};

enum class Kind {
    Source,   // a tap starts cookers or a machine with raw food
    Cooker,   // cooks, may burn; a tap takes the food off
    Machine,  // one run fills holders or a stock by itself; never burns
    Topping,  // a tap puts food on a holder
    Holder,   // plate, glass or bowl: layers become a dish, a tap serves it
};

// What starts a machine. A cooker is started by its sources, or ByTap.
enum class Start {
    ByItself,  // with the level, and whenever what it fills has room again
    ByTap,
    BySource,
};

// Whom finished food reaches.
enum class Reach {
    First,           // the first holder that it fits; of several machines one works for every empty holder
    Every,           // all that it fits
    AsManyAsPlaces,  // the same, but no more than the row's item counts
    Each,            // every holder is filled on a clock of its own, under the machine of its place or the only one
};

// Where a topping's food comes from.
enum class Stock {
    Endless,
    Delivered,  // a cooker adds a portion, a machine fills it to the top
    Brewed,     // a tap on the empty station makes new portions
};

// When the pictures of food change, in parts of the time to cook and, the last two, of the time to burn.
struct Fades {
    struct Span {
        float from = 0;
        float to = 1;

        bool operator==(const Span&) const = default;
    };
    static constexpr Span never{1, 1};

    Span rawOut{0, 1};
    Span cookedIn{0, 1};
    Span cookedOut{0.5f, 1};
    Span burntIn{0.5f, 1};
};

// How the pictures of a tray or bowl hop, one after the other, when something was taken from it.
struct Hop {
    float step = 0;
    float seconds = 0;  // 0: they don't
    float height = 0;
    std::vector<int> stay = {};  // the numbers of those that stay down; so does one without a number
    bool squashes = false;
    float bowl = 0;     // how high the station itself hops with them
    float wobbles = 0;  // by what part of its size it wobbles, whether they hop or not
};

// A row of stations of one kind.
struct Row {
    Kind kind = Kind::Topping;
    std::string picture;
    std::vector<Place> places;
    std::vector<Part> parts = {};
    Vec2 anchor{0.5f, 0.5f};
    bool byCorner = false;  // a place is the station's lower left corner, and the anchor only its pivot
    bool builtIn = false;   // it is part of something larger, and doesn't give under a finger
    // The upgrade that rules the row: a place is usable if the item is owned and its count reaches that far. Cookers
    // and machines take their times from it too.
    ItemId item = ItemId::None;

    // Sources. Where one row cooks several foods, each source has the `food` of its own and, where they differ, `onto`
    // and `working`: they count for the run that it starts.
    int feeds = 0;  // the row it starts
    bool feedsAll = false;

    // Whatever puts food somewhere: the row of holders or of stocks, and what it adds to a holder: the first that fits.
    int onto = 0;
    std::vector<Food> food = {};
    Reach reach = Reach::First;
    std::vector<Act> landing = {};  // what the station does that gets it; without any it squashes
    float apart = 0;                // seconds between two stations that get it

    // Cookers, machines and brewed stocks.
    Start start = Start::ByItself;
    bool burns = false;
    bool thrownWhole = false;      // the pan flies to the bin with its burnt food
    bool needsRoom = true;         // a machine starts only when there is room for its food
    bool halfTimeToLearn = false;  // in a tutorial half the item's time, not one second
    Fades fades = {};
    std::vector<Act> shakes = {};    // what the whole station does while it works
    std::vector<Act> whenDone = {};  // and a cooker when its food is done

    // Toppings; sources hop too.
    Stock stock = Stock::Endless;
    int holds = 0;  // portions in each place; without it as many as the item counts
    Hop hop = {};

    // Holders; stocks and cookers may hide too.
    std::vector<Recipe> recipes = {};
    bool throwable = true;
    bool hiddenWhenEmpty = false;

    std::string starting = {};  // the sound of its start: a door, a switch
    std::string working = {};   // the sound of cooking, for as long as it lasts
    Fades::Span heard = {};     // or only within this part of the time
    std::string ending = {};    // the sound of its end: a door that opens
    std::string adding = {};    // the sound of food landing on a holder
    std::string emptied = {};   // the sound of a holder that was served or thrown away, or of a portion taken
    std::string served = {};    // the sound of a holder that a customer took
};

// What replaces the # in the pictures of this place of the row.
inline std::string lookAt(const Row& row, std::size_t place) {
    return row.places[place].look.empty() ? std::to_string(place + 1) : row.places[place].look;
}

// What a dish brings to the kitchen, once the player owns it. Things of one z lie in this order: under, rows, over.
struct Line {
    static constexpr int always = 0;

    int dish = always;
    std::vector<Row> rows;
    std::vector<Part> under = {};  // scenery that comes with it: a table, the back of an oven
    std::vector<Part> over = {};
};

// A tap goes to the first list that has a station under the finger.
struct Taps {
    enum class Takes {
        Hit,         // the station that was hit
        HitOrReady,  // the one that was hit if it has a dish or a portion, else the first of its row that has
        FirstReady,  // always that first one; with none ready the next list is asked
    };

    std::vector<int> rows;
    Takes takes = Takes::Hit;
    bool backwards = false;  // the last place counts as the first
    bool notBusy = false;    // a station that is being filled doesn't pass the tap on to one that is ready
};

// One step of a recipe tutorial. It waits until the station is used, or until the food on it is done.
struct Step {
    enum class Form {
        Wish,  // the chef tells what the customer wants
        Tap,
        Wait,    // food is cooking: look there
        Unseen,  // food is cooking, and nothing is shown
        Free,    // the hand still points, but the level goes on
    };

    Form form = Form::Tap;
    int station = 0;
    std::string says = {};
    int customer = -1;  // the next customer comes to this place of the counter at once
    int bubble = -1;    // the order that lights up too
    Vec2 focus = {};    // on artwork the bright circle lies so far from the station's place; without it on its middle
    float circle = 1;
    bool ring = false;        // a waiting step shows the ring too
    bool fromMiddle = false;  // `focus` counts from the station's middle
    float circleWidth = 0;    // where the circle is an oval
};

struct Tutorial {
    int dish = 0;   // taught when it unlocks, in the first part of that level...
    int level = 0;  // ...or, where this is set, in any part of this level
    std::vector<Step> steps;
    int alsoTeaches = 0;  // a second dish that counts as seen with it: a level has one tutorial at most
};

struct Plan {
    std::string music;
    std::string thrown = "DUSTBIN THROW_COMMON.mp3";
    std::vector<const Line*> lines;
    std::vector<Taps> taps;
    std::vector<int> highlights = {};  // these stations shine once, the first time they are usable
    std::vector<Tutorial> tutorials = {};
    bool lessonsHideRings = false;  // no progress ring is seen while a tutorial runs
};
