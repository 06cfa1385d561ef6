/*
 * Pays an amount and shows it as four icons flying between a node and a counter. The public
 * functions pick a Flight from the table and settle both ends in the layer's coordinates; earn()
 * flies towards the counter, spend() away from it. Both call the flight's `pay` before any icon
 * moves, so the balance doesn't depend on the animation, and a caller must not pay for the same
 * thing again. The icons belong to the layer and remove themselves.
 */
#include "foundation/fly_effects.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "foundation/currencies.h"
#include "foundation/globals.h"
#include "foundation/ms_sprite.h"
#include "foundation/new_cd_panel.h"
#include "foundation/sound.h"

namespace {

// Four icons on their way, between a thing on the stage and the balance in the top bar.
struct Flight {
    // Called once for the whole amount, not once for each icon.
    void (*pay)(int amount);
    const char* icon;
    const char* tail;  // of the first and the last icon
    // In world coordinates, before WidthAdjust and HeightAdjust are added; pointOrCounter() does
    // that and converts it to the layer's own.
    Vec2 counter;
    float size;
    // Used to both sides: 25 lets an icon start up to 25 left or right of the place.
    Vec2 spread;    // how far from their start they may appear
    float popping;  // seconds to appear, to wait and to fly
    float waiting;
    float flying;
    float fading;  // once they have arrived
};

constexpr Vec2 coinCounter{239, 614}, diamondCounter{432, 614}, toolCounter{600, 615}, heartCounter{660, 630};
constexpr const char* coinTail = "CoinTailParticle.plist";
constexpr const char* diamondTail = "DiamondTailParticle.plist";

// clang-format off
constexpr Flight coinsIn        {INCCoin,    "UITopPanelCoin.png",   coinTail,    coinCounter,    0.7f, {25, 25}, 0.1f, 0.2f, 1.0f, 0.1f};
constexpr Flight diamondsIn     {INCDiamond, "UIlDiamondEffect.png", diamondTail, diamondCounter, 0.7f, {15, 10}, 0.1f, 0.1f, 1.0f, 0.1f};
constexpr Flight toolsIn        {INCTools,   "UITopPanelEnergy.png", coinTail,    toolCounter,    0.8f, {25, 25}, 0.1f, 0.2f, 1.0f, 0};
// With no fading these icons vanish on arrival.
constexpr Flight heartsIn       {INCHearts,  "NWUTPHeart.png",       coinTail,    heartCounter,   0.8f, {25, 25}, 0.1f, 0.2f, 0.5f, 0};
// Payments have no spread, popping or waiting: the icons leave the counter at once and in full
// size, set apart only by their small delays and different curves.
constexpr Flight diamondsOut    {DECDiamond, "UIlDiamondEffect.png", coinTail,    diamondCounter, 0.8f, {0, 0},   0,    0,    0.8f, 0.1f};
constexpr Flight coinsOutNEW    {DECCoin,    "UITopPanelCoin.png",   coinTail,    coinCounter,    0.8f, {0, 0},   0,    0,    0.4f, 0.1f};
constexpr Flight diamondsOutNEW {DECDiamond, "UIlDiamondEffect.png", diamondTail, diamondCounter, 0.8f, {0, 0},   0,    0,    0.4f, 0.1f};
// clang-format on

void addTail(Node* icon, const std::string& file) {
    Particles* tail = icon->add(std::make_unique<Particles>(file));
    tail->setPosition(icon->size().width / 2, 5);
    tail->setGlobalZ(1);
}

void fly(Node* layer, const Flight& flight, Vec2 from, Vec2 to) {
    constexpr int icons = 4;
    for (int k = 0; k < icons; ++k) {
        const Vec2 start = from + Vec2{randomBetween(-1, 1) * flight.spread.x, randomBetween(-1, 1) * flight.spread.y};
        // The control point of the curve: the middle of the way, moved by 50 to 150 down both
        // axes. From {600, 200} to {239, 614} the middle is {419.5, 407}, so the bend has an x of
        // 269.5 to 369.5 and a y of 257 to 357. Being random for each icon, it spreads the four
        // paths.
        const Vec2 bend = (from + to) * 0.5f - Vec2{randomBetween(50, 150), randomBetween(50, 150)};
        MSSprite* icon = createTPSprite(layer, flight.icon, start, 100000);
        icon->setGlobalZ(1);
        icon->setScale(0);
        if (k == 0 || k == icons - 1) addTail(icon, flight.tail);
        // The icons follow each other by 0.015 seconds. With coinsIn the first arrives after 0.1 +
        // 0.2 + 1.0 = 1.3 seconds, fades for 0.1 and is removed 0.15 later. The jump ends where it
        // began, so the curve can begin at `start` without a leap.
        icon->run(seq(wait(0.015f * static_cast<float>(k)),
                      both(scaleTo(flight.size, flight.popping), jump(10, flight.popping)), wait(flight.waiting),
                      bezierTo(start, bend, to, flight.flying), fadeOut(flight.fading), wait(1.5f * flight.fading),
                      remove()));
    }
}

// Goes through world coordinates, so the node may have another parent than the layer.
Vec2 placeOn(const Node* layer, const Node* node) { return layer->ownPoint(node->worldPosition()); }

// The given point of the layer or, if its x is 0, the balance in the top bar.
Vec2 pointOrCounter(Vec2 point, const Flight& flight, const Node* layer) {
    // An x of 0 stands for "no point", whatever y is; this is what the default {} relies on.
    return point.x != 0 ? point : layer->ownPoint(flight.counter + Vec2{WidthAdjust, HeightAdjust});
}

// For the older effects a point left of the screen is none.
Vec2 onScreen(Vec2 point) { return point.x > 0 ? point : Vec2{}; }

// Looks among the layer's children and one level below, no deeper. Null if there is no such panel.
const NEW_CDPanel* counters(const Node* layer) {
    constexpr std::string_view name = "CommonCDPanel";
    if (const auto* panel = layer->childAs<NEW_CDPanel>(name)) return panel;
    for (const auto& part : layer->children()) {
        if (const auto* panel = part->childAs<NEW_CDPanel>(name)) return panel;
    }
    return nullptr;
}

// The popup's own counter if it shows one.
Vec2 counterOr(Vec2 target, const Node* layer, MSSprite* (NEW_CDPanel::*box)() const) {
    // A panel wins even over a target that the caller gave. With neither, the target stays {} and
    // pointOrCounter() later turns it into the top bar.
    const NEW_CDPanel* panel = counters(layer);
    return panel ? placeOn(layer, (panel->*box)()) : target;
}

void earn(const Flight& flight, Vec2 from, Node* layer, int amount, Vec2 target, bool withSound) {
    flight.pay(amount);
    if (withSound) Sound_CoinAdd();
    fly(layer, flight, from, pointOrCounter(target, flight, layer));
}

// The mirror of earn(): the counter or `source` is the start and the node is the goal. The sound
// can't be turned off here.
void spend(const Flight& flight, const Node* to, Node* layer, int amount, Vec2 source) {
    flight.pay(amount);
    Sound_CoinAdd();
    fly(layer, flight, pointOrCounter(source, flight, layer), placeOn(layer, to));
}

}  // namespace

void CoinAddEffect(Node* from, Node* layer, int amount, Vec2 target, bool withSound) {
    earn(coinsIn, placeOn(layer, from), layer, amount, onScreen(target), withSound);
}

void DiamondAddEffect(Node* from, Node* layer, int amount, Vec2 target, bool withSound) {
    earn(diamondsIn, placeOn(layer, from), layer, amount, onScreen(target), withSound);
}

void EnergyAddEffect(Node* from, Node* layer, int amount, Vec2 target, bool withSound) {
    earn(toolsIn, placeOn(layer, from), layer, amount, onScreen(target), withSound);
}

void HeartAddEffect(Node* from, Node* layer, int amount, Vec2 target, bool withSound) {
    // The target is passed on as it is, without onScreen(): a negative x is a real place here, not
    // a missing one.
    earn(heartsIn, placeOn(layer, from), layer, amount, target, withSound);
}

void CoinAddEffectNEW(Node* from, Node* layer, int amount, Vec2 target, bool withSound, Vec2 start) {
    // With a start point `from` isn't read at all. The start is shifted by HeightAdjust only, not
    // by WidthAdjust.
    const Vec2 first = start.x != 0 ? start + Vec2{0, HeightAdjust} : placeOn(layer, from);
    earn(coinsIn, first, layer, amount, counterOr(target, layer, &NEW_CDPanel::coinBox), withSound);
}

void DiamondAddEffectNEW(Node* from, Node* layer, int amount, Vec2 target, bool withSound) {
    earn(diamondsIn, placeOn(layer, from), layer, amount, counterOr(target, layer, &NEW_CDPanel::diamondBox),
         withSound);
}

void DiamondDeductEffect(Node* to, Node* layer, int amount, Vec2 source) {
    spend(diamondsOut, to, layer, amount, onScreen(source));
}

void CoinDeductEffectNEW(Node* to, Node* layer, int amount, Vec2 source) {
    spend(coinsOutNEW, to, layer, amount, source);
}

void DiamondDeductEffectNEW(Node* to, Node* layer, int amount, Vec2 source) {
    spend(diamondsOutNEW, to, layer, amount, source);
}

void addGliter(Node* node, const std::vector<Vec2>& positions, float scale) {
    if (positions.empty()) return;
    MSSprite* glitter = createTPSprite(node, "PT_CommonGlitter.png", positions.front(), 100);
    glitter->setTag(1248);
    glitter->setScale(0);
    // Holds its own copy of the positions, as the motion runs on long after the caller's vector
    // may be gone. It is called while the scale is 0, so the change of place can't be seen.
    const Motion moveOn = callWith([positions](Node& sparkle) {
        std::vector<Vec2> others = positions;
        // Takes out the present place, along with any duplicates of it, so that the next one
        // differs. With a single position nothing is left, and the sparkle stays where it is.
        std::erase(others, sparkle.position());
        if (!others.empty()) sparkle.setPosition(others[random32() % others.size()]);
    });
    // Drawn once for each sparkle: a full round takes twice this plus 0.1, so 0.9 to 1.1 seconds,
    // and several sparkles don't twinkle in step.
    const float growing = randomBetween(0.4f, 0.5f);
    glitter->run(forever(seq(moveOn, scaleTo(scale, growing).eased(Ease::SineOut), wait(0.05f),
                             scaleTo(0, growing).eased(Ease::SineIn), wait(0.05f))));
}
