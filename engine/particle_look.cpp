#include "engine/particle_look.h"

#include <algorithm>
#include <cctype>
#include <string_view>

namespace {

Colour clear(Colour colour) { return {colour.r, colour.g, colour.b, 0}; }

ParticleLook twinkle(Colour colour) { return {.start = colour, .end = clear(colour)}; }

ParticleLook cloud(Colour colour) {
    ParticleLook look{.most = 16, .life = 1.3f, .angleVariance = 14, .speed = 50};
    look.spread = {15, 4};
    look.startSize = 20;
    look.endSize = 48;
    look.start = colour;
    look.end = clear(colour);
    return look;
}

ParticleLook flames(Colour colour) {
    ParticleLook look{.most = 26, .life = 0.6f, .angleVariance = 12, .speed = 55};
    look.spread = {20, 3};
    look.startSize = 24;
    look.start = colour;
    look.end = {230, 50, 20, 0};
    return look;
}

ParticleLook embers(Colour colour) {
    ParticleLook look{.most = 14, .angleVariance = 25, .speed = 35, .spread = {40, 12}};
    look.startSize = 7;
    look.startSizeVariance = 2;
    look.start = colour;
    look.end = clear(colour);
    return look;
}

ParticleLook bubbles(Colour colour) {
    ParticleLook look{.most = 18, .life = 0.6f, .angleVariance = 20, .speed = 14, .spread = {30, 10}};
    look.startSize = 5;
    look.startSizeVariance = 2;
    look.endSize = 12;
    look.start = colour;
    look.end = clear(colour);
    return look;
}

ParticleLook flakes(Colour colour) {
    ParticleLook look{.most = 30, .life = 4, .lifeVariance = 1, .angle = -90, .angleVariance = 20};
    look.spread = {70, 8};
    look.startSize = 9;
    look.startSizeVariance = 3;
    look.endSize = 6;
    look.start = colour;
    look.end = clear(colour);
    return look;
}

ParticleLook drops(Colour colour, float angle) {
    ParticleLook look{.most = 18, .life = 0.45f, .angle = angle, .angleVariance = 30, .speed = 65};
    look.gravity = {0, -240};
    look.spread = {5, 2};
    look.startSize = 8;
    look.startSizeVariance = 2;
    look.start = colour;
    look.end = clear(colour);
    return look;
}

struct PlainLook {
    std::string_view word;  // somewhere in the emitter's file name
    ParticleLook look;
};

const PlainLook plainLooks[] = {
    {"burn", cloud({50, 42, 38, 170})},         {"steam", cloud({232, 236, 240, 150})},
    {"smoke", cloud({190, 190, 195, 150})},     {"snow", flakes({255, 255, 255, 240})},
    {"bubble", bubbles({255, 252, 235, 200})},  {"fire", flames({255, 165, 40, 210})},
    {"grill", embers({255, 120, 30, 230})},     {"candy", twinkle({255, 95, 180, 240})},
    {"coin", twinkle({255, 185, 30, 240})},     {"diamond", twinkle({90, 205, 255, 240})},
    {"green", twinkle({100, 225, 90, 240})},    {"star", twinkle({255, 225, 60, 250})},
    {"glitter", twinkle({255, 225, 60, 250})},  {"yellow", twinkle({255, 225, 60, 250})},
    {"pour", drops({255, 235, 205, 220}, -90)}, {"splash", drops({225, 242, 255, 230}, 90)},
};

ParticleLook plainLook(std::string name) {
    std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
    const auto row =
        std::ranges::find_if(plainLooks, [&](const auto& one) { return name.find(one.word) != std::string::npos; });
    return row == std::end(plainLooks) ? ParticleLook() : row->look;
}

}  // namespace

ParticleLook particleLook(const Value& description) {
    if (description["maxParticles"].empty()) return plainLook(description["name"].asString());

    // What no emitter would ask for is nonsense in the file; it must not fill the memory or stop the game.
    const auto number = [&](const char* key, float most, float otherwise = 0) {
        return std::clamp(description[key].asFloat(otherwise), -most, most);
    };
    const auto colour = [&](const std::string& which) {
        const auto part = [&](const char* name) {
            return static_cast<std::uint8_t>(std::clamp(description[which + name].asFloat(1), 0.0f, 1.0f) * 255);
        };
        return Colour{part("ColorRed"), part("ColorGreen"), part("ColorBlue"), part("ColorAlpha")};
    };
    ParticleLook look;
    look.most = std::clamp(description["maxParticles"].asInt(), 0, 1000);
    look.seconds = number("duration", 3600, -1);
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
    look.endSize = number("finishParticleSize", 1000, -1);
    look.endSizeVariance = number("finishParticleSizeVariance", 1000);
    look.start = colour("start");
    look.end = colour("finish");
    constexpr int addToWhatIsThere = 1;
    look.glows = description["blendFuncDestination"].asInt() == addToWhatIsThere;
    return look;
}
