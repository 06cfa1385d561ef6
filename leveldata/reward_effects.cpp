/*
 * Plays short reward animations: pictures that fly across a layer, and confetti from both lower
 * corners. The two flying effects differ in how they choose a destination in the layer's
 * coordinates; a shared helper then builds the sprite, its path and its removal. Confetti is
 * described by a dictionary that is changed between two throws. A picture lookup and a label
 * helper stand beside these and share no state with them.
 */
#include "leveldata/reward_effects.h"

#include "engine/particles.h"
#include "engine/random.h"
#include "engine/system.h"
#include "engine/text.h"
#include "foundation/globals.h"
#include "foundation/ms_sprite.h"
#include "foundation/new_cd_panel.h"
#include "foundation/sound.h"

#include <algorithm>
#include <map>

namespace {

Vec2 placeOn(const Node* layer, const Node* node) { return layer->ownPoint(node->worldPosition()); }

Vec2 topOfScreen() { return {IPAD_WIDTH / 2, IPAD_HEIGHT - 50}; }

void fly(Node* from, Node* layer, const std::string& picture, Vec2 to, float seconds) {
    const Vec2 home = placeOn(layer, from);
    const Vec2 start = home + Vec2{randomBetween(-15, 15), randomBetween(-10, 10)};
    // The bend lies 50 to 150 left of and below the midpoint, so pictures seldom share a path.
    // From (100, 100) to (500, 700) the midpoint is (300, 400) and the bend falls between (150,
    // 250) and (250, 350).
    const Vec2 bend = (home + to) * 0.5f - Vec2{randomBetween(50, 150), randomBetween(50, 150)};
    MSSprite* reward = createTPSprite(layer, picture, start, 100000);
    reward->setGlobalZ(1);
    reward->setScale(0);
    // The sprite removes itself as its last step, `seconds` + 0.45 after the start, so nobody has
    // to keep the pointer.
    reward->run(seq(both(scaleTo(0.7f, 0.1f), jump(10, 0.1f)), wait(0.1f), bezierTo(start, bend, to, seconds),
                    fadeOut(0.1f), wait(0.15f), remove()));
}

// Without its artwork the confetti is plain paper, of another colour for each file.
Value::Dictionary confetti(int number) {
    const auto description = Particles::describe(formatted("ComParticleLeft%d.plist", number));
    if (!description["maxParticles"].empty()) return description.asDictionary();
    // One channel is full and the other two share a weaker value: 1 gives (0.4, 0.4, 1) and 3
    // gives (1, 0.6, 0.6).
    const auto shade = [&](int part) { return (number + part) % 3 == 0 ? 1.0 : 0.3 + 0.1 * number; };
    return {{"maxParticles", 40},
            {"duration", 1.5},
            {"particleLifespan", 2.2},
            {"angle", 67},
            {"angleVariance", 27},
            {"speed", 620},
            {"speedVariance", 220},
            {"gravityx", 269},
            {"gravityy", -292},
            {"startParticleSize", 14},
            {"finishParticleSize", 9},
            {"startColorRed", shade(0)},
            {"startColorGreen", shade(1)},
            {"startColorBlue", shade(2)},
            {"finishColorRed", shade(0)},
            {"finishColorGreen", shade(1)},
            {"finishColorBlue", shade(2)}};
}

void throwConfetti(Node* parent, int z, Vec2 corner, const Value::Dictionary& description) {
    parent->add(std::make_unique<Particles>(Value(description)), z)->setPosition(corner);
}

}  // namespace

void ItemAddEffect(Node* from, Node* layer, const std::string& picture, Vec2 target, bool withSound) {
    if (withSound) Sound_CoinAdd();
    // Only a positive x counts as a target; a point with x at or below 0 also sends the picture to
    // the top.
    fly(from, layer, picture, target.x > 0 ? target : topOfScreen(), 1);
}

void ItemAddEffect2(Node* from, Node* layer, const std::string& picture, Node* target, bool withSound) {
    if (withSound) Sound_CoinAdd();
    const auto* panel = layer->childAs<NEW_CDPanel>("CommonCDPanel");
    const Node* goal = target ? target : panel ? panel->diamondBox() : nullptr;
    fly(from, layer, picture, goal ? placeOn(layer, goal) : topOfScreen(), 0.5f);
}

void LevelCompleteParticle(Node* parent, int z) {
    for (const int number : {1, 3, 5, 6}) {
        auto description = confetti(number);
        throwConfetti(parent, z, {-10 - WidthAdjust, -10}, description);
        // The left corner has been thrown by now, so the same dictionary can be mirrored for the
        // right one: 180 - 67 = 113, and the sideways gravity changes its sign. The colours stay,
        // so both corners throw the same paper.
        description["angle"] = 113;
        description["angleVariance"] = 27;
        description["gravityx"] = -269;
        description["gravityy"] = -292;
        throwConfetti(parent, z, {1146 + WidthAdjust, -10}, description);
    }
}

std::string getBoostBIGImageName(int code) {
    static const std::map<int, std::string> pictures = {
        {2626, "CommonBigCoin.png"},   {2627, "CommonBigDiamond1.png"}, {5000, "BoosterIconBig4.png"},
        {5002, "BoosterIconBig3.png"}, {5003, "BoosterIconBig2.png"},   {5004, "BoosterIconBig9.png"},
        {5005, "BoosterIconBig7.png"}, {5006, "BoosterIconBig8.png"},   {5007, "BoosterIconBig6.png"},
        {5008, "BoosterIconBig1.png"}, {5009, "BoosterIconBig5.png"}};
    const auto picture = pictures.find(code);
    return picture == pictures.end() ? "" : picture->second;
}

void StringConvertToUpperCase(Text* label) {
    if (LanguageID != 0) return;
    std::string text = label->text();
    // Only a to z change. Digits and the bytes of accented letters pass through untouched,
    // whatever the locale.
    std::transform(text.begin(), text.end(), text.begin(),
                   [](char c) { return c >= 'a' && c <= 'z' ? static_cast<char>(c - 'a' + 'A') : c; });
    label->setText(text);
}
