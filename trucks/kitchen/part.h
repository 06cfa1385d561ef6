#pragma once

#include "engine/geometry.h"
#include "trucks/kitchen/acts.h"

#include <string>
#include <vector>

// What lies on a holder: one bit for each kind of food. A truck names its own:
//     enum Layer : Layers { egg = 1, salad = 2, beans = 4 };
using Layers = unsigned;

// When a part of a station can be seen. Particles are started and stopped instead, unless they belong to food.
enum class Seen {
    Always,
    Locked,    // alone, on a place that isn't usable yet
    Raw,       // while food cooks. These three fade as the row's `fades` say
    Cooked,    // from the start to the burning
    Burnt,     // from when the food may burn; the first picture flies to the bin
    Working,   // only while the station works
    Idle,      // only while it doesn't
    Filled,    // from the start until the food is taken or thrown away
    Empty,     // at all other times
    Shut,      // a door: while food cooks, and as long as it may burn
    Open,      // the same door at all other times
    Steaming,  // from the start until the food is taken or burnt
    Smoking,   // over burnt food
    Used,      // from the station's first run on
    Food,      // on a holder, while `layers` lie there and none of `without`
    Portion,   // while the portions left are between `portion` and `lastPortion`
    OnCue,     // only when a hook shows it; hidden again when the station is cleared
};

// Pictures on a station or in the scenery, or, with the name of a property list, sparks and bubbles. It is written as
// one of the functions below and what differs, in any order:
//
//     part("Oven%d.png", 4, Seen::Raw).movedBy({55, 34}).doing(grow(0.1f), jiggle(1, 0.3f))
struct Part {
    enum class From {
        Corner,   // its corner lies at `at` in the station, whatever its anchor
        Middle,   // its anchor lies `at` away from the station's middle
        Point,    // its anchor lies at `at` in the station
        Kitchen,  // it hangs in the kitchen, at `at` and with a z among the stations
        Place,    // the same, with `at` and z counted from the station's own
    };
    struct Stencil {
        std::string picture = {};
        Vec2 at = {};
        float threshold = 0.7f;
        bool inverted = false;
    };
    static constexpr int everyPlace = -1;

    std::string picture;  // with %d for several, numbered from `first` to `last`; # is the place's look
    int first = 0;
    int last = 0;
    float frameSeconds = 0;  // if set: one picture that changes through all the numbers, for ever
    Vec2 at = {};
    From from = From::Corner;
    Vec2 anchor{0.5f, 0.5f};
    float scale = 1;
    int z = 1;  // parts of one z lie in the order in which they are written
    Seen seen = Seen::Always;
    Layers layers = 0;  // on a cooker or machine of several foods: only while this one is in it
    Layers without = 0;
    int portion = 0;
    int lastPortion = 99;
    bool firstGoesFirst = false;  // it is the one portion of its number, and a stock is emptied from its start
    bool atFirst = false;
    int place = everyPlace;
    bool flipped = false;
    std::string carrier = {};
    Stencil stencil = {};
    std::vector<Act> acts = {};
    std::vector<Act> work = {};
    float delay = 0;
    float apart = 0;
    int moreParticles = 0;

    // Where it lies. Without any of these its corner is on the station's corner.
    Part movedBy(Vec2) const;
    Part centred(Vec2 by = {}) const;
    Part pinnedAt(Vec2) const;
    Part inKitchen(Vec2, int depth) const;
    Part beside(Vec2 by, int depth) const;
    // On a picture that was written before it, in place of the station.
    Part on(std::string carrierPicture) const;
    // Seen only inside, or outside, the shape of a picture whose middle lies at `where`. Its own `at` counts from
    // there. With centred() after it, `where` counts from the station's middle.
    Part cutTo(std::string shape, Vec2 where, float threshold = 0.7f) const;
    Part cutOut(std::string shape, Vec2 where, float threshold = 0.7f) const;
    // Bubbles in oil, sparks over embers: seen only where that picture, on the station's middle, isn't quite clear.
    Part within(std::string shape, Vec2 by = {}) const;

    Part around(Vec2 pivotAnchor) const;
    Part scaled(float) const;
    Part atZ(int) const;
    Part mirrored() const;
    Part denser(int particles) const;  // so many more in the air than its file says

    // When it is there.
    Part only(int placeIndex) const;
    Part with(Layers) const;
    Part unless(Layers) const;
    Part upTo(int portions) const;
    Part fromTheStart() const;        // also before the station's first run
    Part making(int portions) const;  // of a stock at work: only while it makes so many

    // What it does from the moment it can be seen, and what it does instead while the station works.
    template <class... Acts>
    Part doing(Acts... more) const {
        Part changed = *this;
        changed.acts = {more...};
        return changed;
    }
    template <class... Acts>
    Part atWork(Acts... more) const {
        Part changed = *this;
        changed.work = {more...};
        return changed;
    }
    // It appears after so many seconds, and each further picture that much later than the one before.
    Part late(float seconds, float each = 0) const;

    bool isNumbered() const { return picture.find("%d") != std::string::npos; }
    bool isParticles() const { return picture.ends_with(".plist"); }
    bool liesWith(Layers onHolder) const { return (onHolder & layers) == layers && !(onHolder & without); }
};

Part part(std::string picture, Seen = Seen::Always);
Part part(std::string picture, int number, Seen = Seen::Always);
Part part(std::string picture, int first, int last, Seen = Seen::Always);
// One picture that changes through the numbers 1 to `last`.
Part frames(std::string picture, int last, float secondsEach, Seen = Seen::Always);
Part frames(std::string picture, int first, int last, float secondsEach, Seen = Seen::Always);
// Lies on a holder together with these layers.
Part food(std::string picture, int number, Layers);
Part food(std::string picture, int first, int last, Layers);
// Lies in a stock while at least so many portions are left.
Part portion(std::string picture, int first, int last, int portions);
// The `nth` portion of a stock, from 1, in one picture. They arrive so many seconds apart, and are taken in the
// same order.
Part stocked(std::string picture, int number, int nth, float apart);
// Over a cooker. The game's own files are "DHCommonSteam.plist", "DHCommonSteamBurn.plist", "CMNSteam.plist" and
// "CMNBurn.plist".
Part steam(std::string file, Vec2 at, float scale = 1);
Part smoke(std::string file, Vec2 at, float scale = 1);
// Falls shut from this angle when the cooking begins, and swings away when it is over.
Part lid(std::string picture, int number, float degrees = 40);
// Of the scenery: its middle lies at `at`.
Part decor(std::string picture, Vec2 at, int z = 0);
Part decor(std::string picture, int first, int last, Vec2 at, int z = 0);

// The name of a picture with the look in place of its #, or with the number in place of its %d.
std::string withLook(std::string picture, const std::string& look);
std::string withNumber(std::string picture, int number);
