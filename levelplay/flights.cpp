/*
 * Launches the short-lived pictures and sparks that cross the counter. Each function turns stage
 * points into points of the layer, adds a node there and gives it a sequence that ends in
 * remove(), so the caller has nothing to clean up. Flying sprites carry a name, by which
 * hideServedDishes and lowerFlights find them again among the layer's children. Sparks and the
 * written combo have no such name and are left alone by both.
 */
#include "levelplay/flights.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "leveldata/goals.h"
#include "leveldata/trucks.h"

namespace {
constexpr int overAll = 1010;
constexpr const char* flightName = "Flight";
constexpr const char* servedName = "ServedDish";
// Global depths: a served dish stays below the other flying sprites.
constexpr float aboveFood = 20;
constexpr float aboveBubbles = 30;

constexpr const char* coinPicture = "Common_MoveCoinAnim1.png";
constexpr const char* candyPicture = "CandyUse.png";
constexpr const char* comboLight = "JX2_CMNServeComboLighting1.png";
std::string comboBadge(int dishes) { return formatted("JX2ServeCombo_%d.png", dishes); }

MSSprite* flying(Node& layer, const std::string& picture, Vec2 from) {
    MSSprite* const sprite = createTPSprite(&layer, picture, layer.ownPoint(from), overAll);
    sprite->setName(flightName);
    sprite->setGlobalZ(aboveBubbles);
    return sprite;
}

// As large as the icon in the top bar that it flies to.
MSSprite* flyingIcon(Node& layer, int goal, Vec2 from) {
    MSSprite* const icon = flying(layer, getGoalIconImageName(goal), from);
    AdjustScale1(icon, 40);
    return icon;
}

// The tail is a child of the flyer, so it moves along and goes when the flyer is removed.
Particles* addTail(Node& flyer, const char* file) {
    Particles* const tail = flyer.add(std::make_unique<Particles>(file), -1);
    tail->setPosition(middleOf(&flyer));
    return tail;
}

}  // namespace

// With from {600, 300}, goal {500, 600} and randomPart() at 0.5 the width is 110: x is 500 - 110 =
// 390, and y is 450 give or take 50. Below a distance of 100 the width is fixed at 100.
Vec2 bow(Vec2 from, Vec2 goal) {
    const float width = (goal - from).length() < 100 ? 100 : 100 + 20 * randomPart();
    return {goal.x - width, from.y + (goal.y - from.y) / 2 + randomBetween(-50, 50)};
}

// The badges run from 3 to 5, the counts for which Combo pays extra. A longer combo would need its
// picture here too.
std::vector<std::string> flightPictures() {
    return {coinPicture, candyPicture, comboLight, comboBadge(3), comboBadge(4), comboBadge(5)};
}

void flyLike(Node& layer, Vec2 from, Vec2 goal) {
    MSSprite* const like = flyingIcon(layer, Goal::Likes, from);
    const Vec2 start = like->position();
    const Vec2 end = layer.ownPoint(goal);
    // scaleBy builds on the scale that flyingIcon fitted: 2 * 0.45 leaves 0.9 of it for the
    // flight.
    like->run(seq(scaleBy(2, 2, 0.1f), wait(0.1f), scaleBy(0.45f, 0.45f, 0.1f),
                  bezierTo(start, bow(start, end), end, 0.7f).eased(Ease::SineOut), remove()));
}

void flyCoin(Node& layer, Vec2 from, Vec2 goal) {
    MSSprite* const coin = flying(layer, coinPicture, from);
    addTail(*coin, "CMNNew_TargetParti_YellowStar.plist");
    addTail(*coin, "CMNNew_TargetTail_Yellow.plist");
    coin->setScale(0.6f);
    const Vec2 start = coin->position();
    const Vec2 end = layer.ownPoint(goal);
    // Two curves in a row: the first ends 40 short of the goal on both axes and the second starts
    // from there. With the two scalings it takes 0.3 + 0.3 + 0.65 + 0.45 = 1.7 seconds.
    coin->run(seq(scaleTo(1.3f, 0.3f), scaleTo(0.85f, 0.3f),
                  bezierTo(start, start + Vec2{100, 100}, end - Vec2{40, 40}, 0.65f).eased(Ease::SineInOut),
                  bezierTo(end - Vec2{80, 40}, end - Vec2{40, 20}, end, 0.45f).eased(Ease::SineInOut), remove()));
}

float flyDishIcon(Node& layer, Vec2 from, Vec2 goal) {
    MSSprite* const dish = flyingIcon(layer, Goal::Dishes, from);
    const Vec2 start = dish->position();
    const Vec2 end = layer.ownPoint(goal);
    // A steady 300 units a second, so a longer way takes longer.
    const float seconds = (end - start).length() / 300;
    dish->run(seq(scaleBy(1.5f, 1.5f, 0.25f), scaleBy(0.6f, 0.6f, 0.25f),
                  bezierTo(start, bow(start, end), end, seconds).eased(Ease::SineOut), remove()));
    // Adds the two scalings of 0.25 before the flight: 600 units give 2 + 0.5 = 2.5 seconds.
    // Change both together.
    return seconds + 0.5f;
}

void flyServedDish(Node& layer, int dish, Vec2 from, Vec2 bubble) {
    MSSprite* const food = flying(layer, getItemImageName(dish), from);
    // Replaces the name that flying() gave, so that hideServedDishes finds the dishes and nothing
    // else.
    food->setName(servedName);
    food->setAnchor({0.5f, 0});
    food->setGlobalZ(aboveFood);
    // Only measured here; the dish comes to this scale during the jump.
    const float asWanted = getAdjustScale1(food, 85);  // the dish in the bubble
    food->run(seq(both(jumpTo(layer.ownPoint(bubble), 50, 0.5f).eased(Ease::SineOut), scaleTo(asWanted, 0.5f)),
                  wait(0.1f), fadeOut(0.1f), remove()));
}

void hideServedDishes(Node& layer) {
    for (Node* const flyer : layer.childList()) {
        // Hidden, not removed: the dish's own sequence still takes it away.
        if (flyer->name() == servedName) flyer->setVisible(false);
    }
}

void lowerFlights(Node& layer) {
    for (Node* const flyer : layer.childList()) {
        if (flyer->name() == flightName || flyer->name() == servedName) flyer->setGlobalZ(0);
    }
}

void flyCandy(Node& layer, Vec2 from, Vec2 bubble) {
    MSSprite* const candy = flying(layer, candyPicture, from);
    Particles* const tail = addTail(*candy, "JX2_CandyParticle1.plist");
    const Vec2 target = layer.ownPoint(bubble);
    // The calls may hold the bare tail pointer, because the tail belongs to the candy and both
    // calls come before remove(). The tail stops before the candy fades, which leaves its last
    // sparks 0.45 + 0.25 = 0.7 seconds.
    candy->run(seq(moveTo(target, 0.6f), scaleTo(0.5f, 0), call([tail] { tail->setScale(2); }),
                   moveTo(target + Vec2{0, 120}, 0.7f), wait(0.1f), call([tail] { tail->stop(); }), fadeOut(0.45f),
                   wait(0.25f), remove()));
}

void AddServeParticle(Node& layer, Vec2 from, Vec2 bubble) {
    const Vec2 to = layer.ownPoint(bubble);
    // Two kinds of sparks take the same path around the bubble and then up, differing only in file
    // and movement. The wait at the end gives the last ones time to die out.
    for (const auto& [file, movement] : {std::pair{"JX2_BoosterParticle1.plist", Particles::Movement::Free},
                                         std::pair{"JX2_BoosterParticle2.plist", Particles::Movement::Grouped}}) {
        Particles* const sparks = layer.add(std::make_unique<Particles>(file), 100);
        sparks->setMovement(movement);
        sparks->setPosition(layer.ownPoint(from));
        sparks->run(seq(moveTo(to + Vec2{20, -70}, 0.4f), moveTo(to + Vec2{-50, -20}, 0.12f),
                        moveTo(to + Vec2{50, 30}, 0.12f), moveTo(to + Vec2{0, 80}, 0.12f),
                        moveTo(to + Vec2{0, 530}, 0.6f), wait(2), remove()));
    }
}

void flyPatience(Node& layer, Vec2 from, Vec2 bubble, float delay) {
    Particles* const sparks = layer.add(std::make_unique<Particles>("PatienceBombParticle.plist"), 999);
    const Vec2 start = layer.ownPoint(from);
    const Vec2 end = layer.ownPoint(bubble) - Vec2{0, 40};
    sparks->setMovement(Particles::Movement::Grouped);
    sparks->setPosition(start);
    // Hidden until its delay is over, so that a row of these can start one after another. It lands
    // 0.5 seconds after the delay, and calmEverybody counts on that.
    sparks->setVisible(false);
    sparks->run(seq(wait(delay), show(), bezierTo(start, {end.x / 2 - start.x, end.y - 50}, end, 0.5f), remove()));
}

void showCombo(Node& layer, int dishes, Vec2 at) {
    // Only LanguageID 0 has the badge pictures; the others get the number and the translated word
    // as text.
    if (LanguageID != 0) {
        Text* const text = writeText(
            &layer, formatted("+%d %s", dishes, MultiLanguage("Combo").c_str()), layer.ownPoint(at) + Vec2{0, 10},
            {.font = fonts::title, .size = 40, .colour = {38, 252, 255}, .outline = {8, 82, 0}, .outlineWidth = 2});
        text->setZ(overAll);
        // Starts with no height, so that it unfolds upright with the bounce.
        text->setScale(0.5f, 0);
        text->run(
            seq(wait(0.1f), scaleTo(1, 0.3f).eased(Ease::BounceOut), moveBy({0, 50}, 1), fadeOut(0.2f), remove()));
        return;
    }
    MSSprite* const badge = flying(layer, comboBadge(dishes), at + Vec2{0, 22});
    constexpr float size = 0.55f;
    badge->setScale(size);
    badge->setVisible(false);
    MSSprite* const light = createTPSprite(badge, comboLight, middleOf(badge), 1);
    light->setScale(0, 1);
    light->run(seq(wait(0.1f), scaleTo(1, 1, 0.9f), fadeOut(0.3f), hide()));
    constexpr float narrow = 0.975f * size, wide = 1.025f * size;
    // Runs beside the sequence below. The pulse ends after 0.1 + 3 * 0.4 = 1.3 seconds, before
    // that one removes the badge at 1.55.
    badge->run(seq(wait(0.1f), scaleTo(narrow, wide, 0.4f), scaleTo(wide, narrow, 0.4f), scaleTo(size, 0.4f)));
    badge->run(seq(wait(0.1f), show(), moveBy({0, 30}, 0.9f), moveBy({0, -6}, 0.35f), fadeOut(0.2f), remove()));
}
