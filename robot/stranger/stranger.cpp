/*
 * Plays the game like somebody who doesn't know it: each act() draws one whim and follows it
 * through the phone, the cloud or the game's own state. Most whims choose a spot on the stage,
 * touch it and let some time pass. Chance comes from one seeded generator, so an added or dropped
 * draw changes all that follows. tapped_ is the memory between acts and steers the taps towards
 * what is new.
 */
#include "robot/stranger/stranger.h"

#include "engine/typing.h"
#include "foundation/globals.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/window.h"
#include "minigame/mini_game_play_area.h"
#include "robot/chef.h"
#include "robot/eyes.h"
#include "robot/stranger/luck.h"
#include "robot/stranger/nonsense.h"
#include "trucks/kitchen/kitchen.h"

#include <map>
#include <typeinfo>

namespace {
constexpr double minute = 60;
constexpr double hour = 60 * minute;
constexpr double day = 24 * hour;
}  // namespace

Stranger::Stranger(Phone& phone, unsigned seed)
    : phone_(phone), chance_(seed), neighbours_(phone.backEnd().file(), seed) {}

void Stranger::act() {
    struct Whim {
        int inAThousand;
        void (Stranger::*follow)();
    };
    // Chances in a thousand, which together must not exceed 1000. They make 416 now, and the other
    // 584 are plain taps on something in sight.
    static constexpr Whim whims[] = {
        {40, &Stranger::tapAnywhere}, {30, &Stranger::tapWildly},      {10, &Stranger::insist},
        {50, &Stranger::drag},        {25, &Stranger::pressBackKey},   {90, &Stranger::goOn},
        {60, &Stranger::followHint},  {50, &Stranger::cook},           {5, &Stranger::doze},
        {8, &Stranger::putAway},      {3, &Stranger::turnCalendar},    {10, &Stranger::loseConnection},
        {15, &Stranger::changeLuck},  {10, &Stranger::hearFromOthers}, {10, &Stranger::changePlace},
    };
    if (typing() && !oneIn(3)) return type();
    int lot = below(1000);
    for (const Whim& whim : whims) {
        // A lot of 75 goes to 35, then 5, then -5, so it falls to the third whim.
        lot -= whim.inAThousand;
        if (lot < 0) return (this->*whim.follow)();
    }
    tapSomething();
}

// From nothing up to 99 hundredths of it: for 2 seconds, at most 1.98. At zero not even one frame
// passes.
void Stranger::waitUpTo(float seconds) { phone_.pass(seconds * static_cast<float>(below(100)) / 100); }

Vec2 Stranger::anywhere() {
    const Size screen = stage().size();
    return {screen.width * static_cast<float>(below(1000)) / 1000,
            screen.height * static_cast<float>(below(1000)) / 1000};
}

// Of a few things in sight, the one that they have tapped least.
Vec2 Stranger::something() {
    // Now and then looks past the window, to try what lies behind it.
    const Node& front = oneIn(10) ? *stage().scene() : whatIsInFront();
    const std::vector<Thing> things = thingsInSight(front);
    // Must come before the draws below, which would divide by zero.
    if (things.empty()) return anywhere();
    const std::size_t window = std::hash<std::string_view>()(typeid(front).name());
    const auto taps = [&](const Thing& thing) -> int& {
        // Two things may share a counter. That merely makes one of them seem more familiar.
        return tapped_[(window + std::hash<std::string>()(lookOf(thing))) % tapped_.size()];
    };
    const auto any = [&] { return things[static_cast<std::size_t>(below(things.size()))]; };
    // Three draws, which may hit the same thing twice. With 5, 0 and 2 taps so far, the second is
    // taken.
    const Thing newest = std::ranges::min({any(), any(), any()}, {}, taps);
    ++taps(newest);
    return newest.at;
}

void Stranger::tap(Vec2 at) {
    phone_.press(0, at);
    // Otherwise the finger is lifted before the game has had a frame.
    if (oneIn(4)) waitUpTo(0.1f);
    phone_.lift(0, at);
    waitUpTo(oneIn(4) ? 0.3f : 2);
}

void Stranger::tapSomething() { tap(something()); }

void Stranger::tapAnywhere() { tap(anywhere()); }

// Three fingers come and go within a few frames, often on the same spot; one may stay down.
void Stranger::tapWildly() {
    const std::array places{something(), something()};
    for (int touches = 4 + below(12); touches > 0; --touches) {
        const int finger = below(3);
        const Vec2 at = places[static_cast<std::size_t>(below(places.size()))];
        // The finger may still be down from an earlier touch, so it is lifted before it presses
        // again.
        phone_.lift(finger, at);
        phone_.press(finger, at);
        if (!oneIn(3)) phone_.lift(finger, at);
        if (oneIn(20)) phone_.backKey();
        if (oneIn(2)) waitUpTo(0.1f);
    }
}

void Stranger::insist() {
    const Vec2 at = something();
    // One to twenty taps on the same spot, whatever appears there meanwhile.
    for (int taps = below(20); taps >= 0; --taps) tap(at);
}

void Stranger::drag() {
    const Vec2 from = something();
    const Vec2 way = anywhere() - from;
    const int moves = 1 + below(6);
    phone_.press(0, from);
    for (int move = 1; move <= moves; ++move) {
        // In equal steps: with four moves, a quarter of the way each, and the last one ends where
        // the finger is lifted.
        phone_.move(0, from + way * (static_cast<float>(move) / static_cast<float>(moves)));
        waitUpTo(0.1f);
    }
    phone_.lift(0, from + way);
    waitUpTo(2);
}

void Stranger::pressBackKey() {
    phone_.backKey();
    waitUpTo(2);
}

void Stranger::type() {
    for (int erased = oneIn(3) ? below(30) : 0; erased > 0; --erased) eraseLastLetter();
    typeLetters(nonsense(chance_()));
    if (oneIn(100)) phone_.draw();
    if (oneIn(3)) stopTyping();
    if (oneIn(2)) tapOneOf({"Create", "Send"});
    waitUpTo(1);
}

// Even a stranger knows what the big buttons are for.
void Stranger::goOn() {
    if (!tapOneOf({"Sc9Pop_GreenBTN.png", "Play", "MainPlayBTN1.png", "UpgradeButton.png", "Enter Name...", "Roll"}))
        tapSomething();
}

bool Stranger::tapOneOf(std::initializer_list<std::string_view> names) {
    std::vector<Thing> things = thingsInSight(whatIsInFront());
    // The whole look must match, so a longer text that merely contains "Play" doesn't count.
    std::erase_if(things, [names](const Thing& thing) { return std::ranges::count(names, lookOf(thing)) == 0; });
    if (!things.empty()) tap(things[static_cast<std::size_t>(below(things.size()))].at);
    return !things.empty();
}

void Stranger::followHint() {
    // Without a hint it is a plain tap. In a kitchen the chef tries first, and if that fails the
    // node with the hint's identity is looked for.
    if (!isHintAvailable) return tapSomething();
    if (Kitchen* const kitchen = showing<Kitchen>(); kitchen && Chef(*kitchen).followHand()) return waitUpTo(2);
    const Node* const shown = HintIdentity > 0 ? seeIdentity(HintIdentity) : nullptr;
    tap(shown ? middleOnStage(*shown) : anywhere());
}

// A friend who can cook takes over, for a while or until the level is over.
void Stranger::cook() {
    constexpr float thought = 0.3f;
    constexpr float longestLevel = 20 * minute;
    const NodeRef kitchen = showing<Kitchen>();
    if (!kitchen) return showing<MiniGame_PlayArea>() ? matchPictures() : tapSomething();
    Chef chef(*kitchen.get());
    const float until = oneIn(3) ? 10 : longestLevel;
    for (float cooked = 0; cooked < until; cooked += thought) {
        // Asked anew in each round, because the level can end or a window can open while the
        // friend cooks.
        if (!kitchen || !kitchen->onStage() || Window::frontmost()) return waitUpTo(1);
        if (isHintAvailable || oneIn(100))
            followHint();
        else
            chef.act();
        phone_.pass(thought);
    }
    // Getting here means that the kitchen was still there after all the rounds. After 10 seconds
    // that is normal; after 20 minutes, some 4000 thoughts, it is not.
    if (until == longestLevel) throw Fault("the level doesn't end");
}

// What the carnival's guests think of is to be seen twice.
void Stranger::matchPictures() {
    for (int looks = below(400); looks > 0 && showing<MiniGame_PlayArea>() && !Window::frontmost(); --looks) {
        std::map<std::string, std::vector<Vec2>> places;
        // Grouped afresh at each look, as the pictures change. Three alike are left alone as well
        // as a single one.
        for (const Thing& thing : thingsInSight(*stage().scene())) places[lookOf(thing)].push_back(thing.at);
        for (const auto& [look, alike] : places) {
            if (alike.size() == 2) std::ranges::for_each(alike, tapAt);
        }
        phone_.pass(0.5f);
    }
}

void Stranger::doze() { waitUpTo(90); }

void Stranger::putAway() {
    // Mostly up to 99 seconds; one time in three those are tens of minutes, up to 16.5 hours.
    phone_.putAway(below(100) * (oneIn(3) ? 10 * minute : 1));
    waitUpTo(1);
}

// More often forth than back.
void Stranger::turnCalendar() {
    // Entries that appear twice are twice as likely.
    constexpr std::array steps{minute, hour, hour, day / 4, day / 4};
    const double step = oneIn(40) ? 40 * day : steps[static_cast<std::size_t>(below(steps.size()))];
    const double jump = step * (1 + below(10));
    // Two in five go back. The long step can make it 400 days.
    phone_.turnCalendar(below(5) < 2 ? -jump : jump);
    waitUpTo(1);
}

// Mostly it is there, and often it goes while something is being asked.
void Stranger::loseConnection() {
    const Vec2 at = something();
    phone_.press(0, at);
    phone_.lift(0, at);
    waitUpTo(0.3f);
    // Also brings the connection back: five times in six it is on afterwards, whatever it was.
    phone_.backEnd().setOnline(!oneIn(6));
}

void Stranger::changePlace() {
    constexpr std::array lags{0.3f, 1.0f, 2.0f, 5.0f, 12.0f, 40.0f};
    // Two times in three the lag is taken away again.
    phone_.setLag(oneIn(3) ? lags[static_cast<std::size_t>(below(lags.size()))] : 0);
}

void Stranger::changeLuck() {
    // Elsewhere, or with a window open, the luck stays as it is and this is just a tap.
    if (!showing<Hub>() || Window::frontmost()) return tapSomething();
    oneIn(2) ? loseAllMoney() : gainForEvents(below(100));
}

void Stranger::hearFromOthers() {
    neighbours_.act();
    waitUpTo(1);
}
