/*
 * Turns an emitter's description into a ParticleLook. If the description has maxParticles, its
 * numbers and colours are read key by key and held within limits. If not, plainLook searches the
 * lower-cased name for the words in plainLooks and combines the look and colour of the first row
 * that fits. Several rows can share one look, so the colour is set on a copy.
 */
#include "engine/particle_look.h"

#include <algorithm>
#include <cctype>
#include <string_view>

namespace {

const ParticleLook twinkle{};
// Puffs that grow from 20 to 48. Members left out here and in the looks below keep ParticleLook's
// defaults.
const ParticleLook cloud{
    .most = 16, .life = 1.3f, .angleVariance = 14, .speed = 50, .spread = {15, 4}, .startSize = 20, .endSize = 48};
const ParticleLook flames{
    .most = 26, .life = 0.6f, .angleVariance = 12, .speed = 55, .spread = {20, 3}, .startSize = 24};
const ParticleLook glowingFlames{
    .most = 22, .life = 0.5f, .angleVariance = 12, .speed = 40, .spread = {12, 3}, .startSize = 15, .glows = true};
const ParticleLook embers{
    .most = 14, .angleVariance = 25, .speed = 35, .spread = {40, 12}, .startSize = 7, .startSizeVariance = 2};
const ParticleLook bubbles{.most = 18,
                           .life = 0.6f,
                           .angleVariance = 20,
                           .speed = 14,
                           .spread = {30, 10},
                           .startSize = 5,
                           .startSizeVariance = 2,
                           .endSize = 12};
const ParticleLook flakes{.most = 30,
                          .life = 4,
                          .angle = -90,
                          .angleVariance = 20,
                          .spread = {70, 8},
                          .startSize = 9,
                          .startSizeVariance = 3,
                          .endSize = 6};
const ParticleLook pouring{.most = 18,
                           .life = 0.45f,
                           .angle = -90,
                           .angleVariance = 10,
                           .speed = 65,
                           .gravity = {0, -240},
                           .spread = {5, 2},
                           .startSize = 8};
// Same as pouring, except that the angle is left at its default and varies by 40 instead of 10.
const ParticleLook splashing{.most = 18,
                             .life = 0.45f,
                             .angleVariance = 40,
                             .speed = 65,
                             .gravity = {0, -240},
                             .spread = {5, 2},
                             .startSize = 8};

// The word must be lower case, because plainLook lowers the name before it searches. look is a
// reference, so what it refers to must be defined before the table and live as long.
struct PlainLook {
    std::string_view word;  // somewhere in the emitter's file name
    const ParticleLook& look;
    Colour colour;
};

// The first word that fits counts.
const PlainLook plainLooks[] = {
    {"burn", cloud, {50, 42, 38, 170}},
    {"steam", cloud, {232, 236, 240, 90}},
    {"bdff", cloud, {232, 236, 240, 50}},
    {"smoke", cloud, {226, 242, 255, 90}},     // cold mist: what burns has a word of its own
    {"rotiraw", cloud, {255, 250, 238, 120}},  // flour
    {"decorpart", flakes, {255, 255, 255, 200}},
    {"snow", flakes, {255, 255, 255, 240}},
    {"bubble", bubbles, {255, 252, 235, 200}},
    {"soupfire", bubbles, {255, 226, 150, 200}},  // the soup simmers
    {"grillfire", glowingFlames, {255, 150, 40, 210}},
    {"fire", flames, {255, 150, 40, 210}},
    {"grill", embers, {255, 120, 30, 230}},
    {"pour", pouring, {255, 235, 205, 220}},
    {"coconutwater", pouring, {232, 244, 226, 230}},
    {"splash", splashing, {225, 242, 255, 230}},
    // In mixers and presses.
    {"strawberry", splashing, {255, 128, 168, 230}},
    {"particlewhite", splashing, {255, 252, 242, 230}},
    {"juice", splashing, {200, 226, 120, 230}},
    {"drink", splashing, {255, 196, 96, 230}},
    {"candy", twinkle, {255, 95, 180, 240}},
    {"coin", twinkle, {255, 185, 30, 240}},
    {"diamond", twinkle, {90, 205, 255, 240}},
    {"green", twinkle, {100, 225, 90, 240}},
    {"", twinkle, {255, 225, 60, 250}},
};

// "GrillFire" becomes "grillfire", in which grillfire, fire and grill all fit; the row for
// grillfire stands first, so the result is glowingFlames and not flames. A longer word must
// therefore stand before the shorter ones inside it.
ParticleLook plainLook(std::string name) {
    // tolower is undefined for most negative values, and bytes above 127 are negative where char
    // is signed, hence the unsigned parameter.
    std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
    const auto fits = [&](const PlainLook& row) { return name.find(row.word) != std::string::npos; };
    const PlainLook& row = *std::ranges::find_if(plainLooks, fits);
    ParticleLook look = row.look;
    look.start = look.end = row.colour;
    // The end colour differs from the start only in its alpha of 0, so particles fade out without
    // changing hue.
    look.end.a = 0;
    return look;
}

}  // namespace

ParticleLook particleLook(const Value& description) {
    if (description["maxParticles"].empty()) return plainLook(description["name"].asString());

    // What no emitter would ask for is nonsense in the file; it must not fill the memory or stop the game.
    const auto number = [&](const char* key, float most, float otherwise = 0) {
        // The limit holds both ways: with most at 360, 400 becomes 360 and -400 becomes -360.
        return std::clamp(description[key].asFloat(otherwise), -most, most);
    };
    const auto colour = [&](const std::string& which) {
        const auto part = [&](const char* name) {
            // Clamped before the cast, since converting a float outside the byte's range is
            // undefined. The fraction is cut off: 0.5 gives 127.5, stored as 127.
            return static_cast<std::uint8_t>(std::clamp(description[which + name].asFloat(1), 0.0f, 1.0f) * 255);
        };
        return Colour{part("ColorRed"), part("ColorGreen"), part("ColorBlue"), part("ColorAlpha")};
    };
    ParticleLook look;
    look.most = std::clamp(description["maxParticles"].asInt(), 0, 1000);
    look.seconds = number("duration", 3600, -1);
    // number lets negative values through, so a lifespan below 0 is raised to 0 here.
    look.life = std::max(number("particleLifespan", 600, 1), 0.0f);
    look.lifeVariance = number("particleLifespanVariance", 600);
    look.angle = number("angle", 360);
    look.angleVariance = number("angleVariance", 360);
    look.speed = number("speed", 10000);
    look.speedVariance = number("speedVariance", 10000);
    look.gravity = {number("gravityx", 10000), number("gravityy", 10000)};
    look.spread = {number("sourcePositionVariancex", 2000), number("sourcePositionVariancey", 2000)};
    look.startSize = std::max(number("startParticleSize", 1000), 0.0f);
    look.startSizeVariance = number("startParticleSizeVariance", 1000);
    // Unlike startSize, this isn't raised to 0, so the fallback of -1 reaches the look unchanged.
    look.endSize = number("finishParticleSize", 1000, -1);
    look.endSizeVariance = number("finishParticleSizeVariance", 1000);
    look.start = colour("start");
    look.end = colour("finish");
    constexpr int addToWhatIsThere = 1;
    look.glows = description["blendFuncDestination"].asInt() == addToWhatIsThere;
    return look;
}
