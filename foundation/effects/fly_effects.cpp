/*
 * Makes icons fly across a layer when something is earned or spent, and lets a glitter hop about
 * on a node. The public effects choose a set of constants and turn their nodes into points; flyIn,
 * flyOut and give add the sound, and everything that flies ends up in fly. Points given to fly
 * must be in the layer's own coordinates, so places of other nodes pass through placeOn first. The
 * flyers are children of the layer and remove themselves when done, so a caller has nothing to
 * clean up.
 */
#include "foundation/effects/fly_effects.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/awaited_money.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"

namespace {

// How a picture flies: it pops up near its start, waits, and sets out in a bow.
struct Flight {
    float size;
    Vec2 spread;    // how far from its start it may appear
    float popping;  // seconds to appear, to wait and to fly
    float waiting;
    float flying;
    float fading;  // once it has arrived
};

// Four icons on their way between a thing on the stage and the balance in the top bar.
struct Money {
    const char* icon;
    const char* tail;  // of the first and the last icon
    // Given without WidthAdjust and HeightAdjust; pointOrCounter adds them and turns the sum into
    // a point of the layer.
    Vec2 counter;
    Flight flight;
    // Stays null for tools, hearts and all that is spent; flyIn then tells no counter about the
    // flight.
    AwaitedMoney* awaited = nullptr;  // what the counters show with it
};

constexpr Vec2 coinCounter{239, 614}, diamondCounter{432, 614}, toolCounter{600, 615}, heartCounter{660, 630};
constexpr const char* coinTail = "CoinTailParticle.plist";
constexpr const char* diamondTail = "DiamondTailParticle.plist";

// clang-format off
constexpr Flight giftFlight      {0.7f, {15, 10}, 0.1f, 0.1f, 1.0f, 0.1f};
// Differs from giftFlight only in the flying time, which is half as long.
constexpr Flight shortGiftFlight {0.7f, {15, 10}, 0.1f, 0.1f, 0.5f, 0.1f};

// A coin pops for 0.1, waits 0.2 and flies 1.0 seconds, so the first arrives after 1.3 seconds.
// The fourth sets out 0.045 seconds later and arrives after 1.345.
constexpr Money coinsIn        {"UITopPanelCoin.png",   coinTail,    coinCounter,    {0.7f, {25, 25}, 0.1f, 0.2f, 1.0f, 0.1f}, &awaitedCoins};
constexpr Money diamondsIn     {"UIlDiamondEffect.png", diamondTail, diamondCounter, giftFlight, &awaitedDiamonds};
constexpr Money toolsIn        {"UITopPanelEnergy.png", coinTail,    toolCounter,    {0.8f, {25, 25}, 0.1f, 0.2f, 1.0f, 0}};
constexpr Money heartsIn       {"NWUTPHeart.png",       coinTail,    heartCounter,   {0.8f, {25, 25}, 0.1f, 0.2f, 0.5f, 0}};
// What is spent has no spread, no popping and no waiting: it leaves exactly from the counter and
// at once.
constexpr Money diamondsOut    {"UIlDiamondEffect.png", coinTail,    diamondCounter, {0.8f, {0, 0}, 0, 0, 0.8f, 0.1f}};
constexpr Money coinsOutNEW    {"UITopPanelCoin.png",   coinTail,    coinCounter,    {0.8f, {0, 0}, 0, 0, 0.4f, 0.1f}};
constexpr Money diamondsOutNEW {"UIlDiamondEffect.png", diamondTail, diamondCounter, {0.8f, {0, 0}, 0, 0, 0.4f, 0.1f}};
// clang-format on

MSSprite* fly(Node* layer, const std::string& picture, const Flight& flight, Vec2 from, Vec2 to, float delay = 0) {
    // Each direction gets its own random share of the spread: with {25, 25} the icon appears up to
    // 25 to either side and up to 25 above or below.
    const Vec2 start = from + Vec2{randomBetween(-1, 1) * flight.spread.x, randomBetween(-1, 1) * flight.spread.y};
    // The middle of the way, moved left and down by 50 to 150 each. From (0, 0) to (400, 600) the
    // middle is (200, 300), so the bow is drawn towards a point between (50, 150) and (150, 250).
    const Vec2 bend = (from + to) * 0.5f - Vec2{randomBetween(50, 150), randomBetween(50, 150)};
    MSSprite* flyer = createTPSprite(layer, picture, start, 100000);
    flyer->setGlobalZ(1);
    // Unseen until its delay is over, since the scaling up only begins after that wait.
    flyer->setScale(0);
    // With giftFlight and no delay this takes 0.1 to pop, 0.1 to wait, 1.0 to fly, 0.1 to fade and
    // 0.15 more before the removal, 1.45 seconds in all. The removal must stay last, as it ends
    // the flyer's life.
    flyer->run(seq(wait(delay), both(scaleTo(flight.size, flight.popping), jump(10, flight.popping)),
                   wait(flight.waiting), bezierTo(start, bend, to, flight.flying), fadeOut(flight.fading),
                   wait(1.5f * flight.fading), remove()));
    return flyer;
}

void addTail(Node* icon, const std::string& file) {
    // As a child of the icon the tail moves along with it and goes when the icon is removed.
    Particles* tail = icon->add(std::make_unique<Particles>(file));
    tail->setPosition(icon->size().width / 2, 5);
    tail->setGlobalZ(1);
}

void flyMoney(Node* layer, const Money& money, Vec2 from, Vec2 to) {
    constexpr int icons = 4;
    for (int k = 0; k < icons; ++k) {
        // The icons set out 0, 0.015, 0.03 and 0.045 seconds after the call, so they follow each
        // other in a row instead of covering one another.
        Node* icon = fly(layer, money.icon, money.flight, from, to, 0.015f * static_cast<float>(k));
        if (k == 0 || k == icons - 1) addTail(icon, money.tail);
    }
}

Vec2 placeOn(const Node* layer, const Node* node) { return layer->ownPoint(node->worldPosition()); }

// The given point of the layer or, if its x is 0, the balance in the top bar.
Vec2 pointOrCounter(Vec2 point, const Money& money, const Node* layer) {
    return point.x != 0 ? point : layer->ownPoint(money.counter + Vec2{WidthAdjust, HeightAdjust});
}

// A point left of the screen counts as none.
Vec2 onScreen(Vec2 point) { return point.x > 0 ? point : Vec2{}; }

const NEW_CDPanel* counters(const Node* layer) {
    constexpr std::string_view name = "CommonCDPanel";
    // Looks among the layer's children and then one level below them; a panel that lies deeper
    // isn't found, and the answer is null.
    if (const auto* panel = layer->childAs<NEW_CDPanel>(name)) return panel;
    for (const auto& part : layer->children()) {
        if (const auto* panel = part->childAs<NEW_CDPanel>(name)) return panel;
    }
    return nullptr;
}

// The popup's own counter if it shows one.
Vec2 counterOr(Vec2 target, const Node* layer, MSSprite* (NEW_CDPanel::*box)() const) {
    const NEW_CDPanel* panel = counters(layer);
    // The box is chosen by a pointer to a member function, so one function serves both coins and
    // diamonds. Without a panel the caller's target is passed on unchanged.
    return panel ? placeOn(layer, (panel->*box)()) : target;
}

void flyIn(const Money& money, Vec2 from, Node* layer, Vec2 target, bool withSound) {
    if (withSound) Sound_CoinAdd();
    if (money.awaited) money.awaited->fly(*layer);
    flyMoney(layer, money, from, pointOrCounter(target, money, layer));
}

void flyOut(const Money& money, const Node* to, Node* layer, Vec2 source) {
    // Spending always sounds, while flyIn leaves the sound to its caller. The way is the reverse
    // of flyIn: from the counter or the given source to the node.
    Sound_CoinAdd();
    flyMoney(layer, money, pointOrCounter(source, money, layer), placeOn(layer, to));
}

void give(const std::string& picture, const Flight& flight, const Node* from, Node* layer, Vec2 to, bool withSound) {
    if (withSound) Sound_CoinAdd();
    fly(layer, picture, flight, placeOn(layer, from), to);
}

// The middle of the screen, 50 below its upper edge, as a point of the layer.
Vec2 topOf(const Node* layer) { return layer->ownPoint({IPAD_WIDTH / 2, IPAD_HEIGHT - 50}); }

}  // namespace

void CoinAddEffect(Node* from, Node* layer, Vec2 target, bool withSound) {
    flyIn(coinsIn, placeOn(layer, from), layer, onScreen(target), withSound);
}

void DiamondAddEffect(Node* from, Node* layer, Vec2 target, bool withSound) {
    flyIn(diamondsIn, placeOn(layer, from), layer, onScreen(target), withSound);
}

void EnergyAddEffect(Node* from, Node* layer, Vec2 target, bool withSound) {
    flyIn(toolsIn, placeOn(layer, from), layer, onScreen(target), withSound);
}

void HeartAddEffect(Node* from, Node* layer, Vec2 target, bool withSound) {
    // The target is passed on as it is, without onScreen, so only an x of exactly 0 leads to the
    // heart counter.
    flyIn(heartsIn, placeOn(layer, from), layer, target, withSound);
}

void CoinAddEffectNEW(Node* from, Node* layer, Vec2 target, bool withSound, Vec2 start) {
    // A start whose x isn't 0 replaces the place of the node, and `from` is then not looked at.
    // Such a start is taken as a point of the layer, apart from HeightAdjust, which is added here.
    const Vec2 first = start.x != 0 ? start + Vec2{0, HeightAdjust} : placeOn(layer, from);
    flyIn(coinsIn, first, layer, counterOr(target, layer, &NEW_CDPanel::coinBox), withSound);
}

void DiamondAddEffectNEW(Node* from, Node* layer, Vec2 target, bool withSound) {
    flyIn(diamondsIn, placeOn(layer, from), layer, counterOr(target, layer, &NEW_CDPanel::diamondBox), withSound);
}

void DiamondDeductEffect(Node* to, Node* layer, Vec2 source) { flyOut(diamondsOut, to, layer, onScreen(source)); }

void CoinDeductEffectNEW(Node* to, Node* layer, Vec2 source) { flyOut(coinsOutNEW, to, layer, source); }

void DiamondDeductEffectNEW(Node* to, Node* layer, Vec2 source) { flyOut(diamondsOutNEW, to, layer, source); }

void ItemAddEffect(Node* from, Node* layer, const std::string& picture, Vec2 target, bool withSound) {
    // Any target whose x is 0 or less counts as none, and the picture flies to the top of the
    // screen.
    give(picture, giftFlight, from, layer, target.x > 0 ? target : topOf(layer), withSound);
}

void ItemAddEffect2(Node* from, Node* layer, const std::string& picture, Node* target, bool withSound) {
    // The given node comes first, then the diamond box of a panel on the layer, and last the top
    // of the screen.
    const Vec2 to = target ? placeOn(layer, target) : counterOr(topOf(layer), layer, &NEW_CDPanel::diamondBox);
    give(picture, shortGiftFlight, from, layer, to, withSound);
}

void addGliter(Node* node, const std::vector<Vec2>& positions, float scale) {
    // Without this, front() below would read from an empty list.
    if (positions.empty()) return;
    MSSprite* glitter = createTPSprite(node, "PT_CommonGlitter.png", positions.front(), 100);
    glitter->setTag(1248);
    glitter->setScale(0);
    // The closure keeps its own copy of the positions, because the motion runs on long after this
    // call has returned.
    const Motion moveOn = callWith([positions](Node& sparkle) {
        std::vector<Vec2> others = positions;
        // The present spot is taken out first, so the glitter never picks the same place twice
        // running. With a single position nothing is left to choose and it stays where it is.
        std::erase(others, sparkle.position());
        if (!others.empty()) sparkle.setPosition(others[random32() % others.size()]);
    });
    const float growing = randomBetween(0.4f, 0.5f);
    // The move comes first in each round, while the scale is 0, so the jump isn't seen. A round
    // takes twice the growing time and two waits: with 0.45 that is 0.9 + 0.1 = 1 second.
    glitter->run(forever(seq(moveOn, scaleTo(scale, growing).eased(Ease::SineOut), wait(0.05f),
                             scaleTo(0, growing).eased(Ease::SineIn), wait(0.05f))));
}
