/*
 * Emits, moves and draws the particles of one emitter. A frame's update ages what flies, drops
 * what has outlived its life and then emits at a steady rate, until the emitter has stopped and
 * the air is empty, when it turns itself off. Drawing takes size and colour from age over life.
 * Homes are stored in the space that the movement asks for at birth and read by the movement at
 * drawing, so the movement has to be set before particles fly.
 */
#include "engine/particles.h"

#include "engine/canvas.h"
#include "engine/engine.h"
#include "engine/sdl/painting.h"
#include "engine/sdl/texture.h"
#include "engine/system.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>
#include <set>

namespace {

// Of their own, so that a sparkle more or less never changes what happens in the game.
float around(float value, float variance) {
    static std::minstd_rand chance;
    return value + variance * std::uniform_real_distribution<float>(-1, 1)(chance);
}

// White throughout, with the shape in the alpha alone, so that the particle's colour tints it. The
// light is full up to 0.375 of the way out, as (1 - 0.375) * 1.6 = 1, and halfway out it is 0.8.
// The caller owns the surface.
SDL_Surface* paintDot() {
    constexpr int side = 32;
    constexpr float middle = (side - 1) / 2.0f;
    Pixels dot = clearPixels(side, side);
    for (int y = 0; y < side; ++y) {
        const auto pixels = pixelRow(*dot, y);
        for (int x = 0; x < side; ++x) {
            const float away = std::hypot(static_cast<float>(x) - middle, static_cast<float>(y) - middle) / middle;
            const float light = std::clamp((1 - away) * 1.6f, 0.0f, 1.0f);
            pixels[static_cast<std::size_t>(x)] = static_cast<std::uint32_t>(light * 255) << 24 | 0xffffff;
        }
    }
    return dot.release();
}

const Picture& dot() {
    // Has to match the side in paintDot(), since the texture is told its size apart from its
    // painter.
    constexpr Size size{32, 32};
    static const Picture picture{"dot", size, std::make_shared<Texture>(size, paintDot), {{0, 0}, size}};
    return picture;
}

// The picture that the description names, where the artwork has it.
Picture pictureOf(const Value& description) {
    const std::string name = description["textureFileName"].asString();
    if (Picture picture = pictures().frame(name)) return picture;
    if (Picture picture = pictures().file(name)) return picture;
    static std::set<std::string> told;  // an emitter is made many times
    if (!description["textureImageData"].empty() && told.insert(name).second)
        logLine("The picture \"%s\" inside a particle file isn't read: dots take its place.", name.c_str());
    return dot();
}

}  // namespace

Particles::Particles(const std::string& file) : Particles(describe(file)) {}

Particles::Particles(const Value& description) : look_(particleLook(description)), picture_(pictureOf(description)) {
    updateEveryFrame();
}

Value Particles::describe(const std::string& file) {
    const Value description = files().readPropertyList(file);
    return description.isDictionary() ? description : Value(Value::Dictionary{{"name", file}});
}

void Particles::start() {
    particles_.clear();
    emittedFor_ = 0;
    due_ = 0;
    emitting_ = true;
    // Needed again here, because update() and stop() turn it off once nothing is left to move.
    updateEveryFrame();
}

void Particles::stop() {
    emitting_ = false;
    // With particles still in the air the updates go on, and update() ends them after the last
    // one.
    if (particles_.empty()) updateEveryFrame(false);
}

void Particles::setColours(Colour start, Colour end) {
    look_.start = start;
    look_.end = end;
}

void Particles::emit() {
    const float angle = around(look_.angle, look_.angleVariance) * std::numbers::pi_v<float> / 180;
    const float speed = around(look_.speed, look_.speedVariance);
    Particle particle;
    // A Grouped particle leaves its home as it is, since draw() then applies no transform to it.
    if (movement_ == Movement::Free) particle.home = worldPoint({0, 0});
    if (movement_ == Movement::Relative) particle.home = position();
    particle.way = {around(0, look_.spread.x), around(0, look_.spread.y)};
    particle.speed = Vec2{std::cos(angle), std::sin(angle)} * speed;
    particle.startSize = std::max(around(look_.startSize, look_.startSizeVariance), 0.0f);
    // Below 0 it takes this particle's own varied start size, so the size stays constant through
    // its life.
    particle.endSize =
        look_.endSize < 0 ? particle.startSize : std::max(around(look_.endSize, look_.endSizeVariance), 0.0f);
    // Above 0, because draw() divides by it.
    particle.life = std::max(around(look_.life, look_.lifeVariance), 0.01f);
    particles_.push_back(particle);
}

void Particles::update(float seconds) {
    for (Particle& particle : particles_) {
        particle.age += seconds;
        particle.speed += look_.gravity * seconds;
        particle.way += particle.speed * seconds;
    }
    // Before emitting, so that the places of the dead are free again, and before drawing, so that
    // age / life stays below 1.
    std::erase_if(particles_, [](const Particle& particle) { return particle.age >= particle.life; });

    if (emitting_) {
        const float most = density_ * static_cast<float>(look_.most);
        const float free = most - static_cast<float>(particles_.size());
        // One full load is spread over one life: 25 particles of 0.9 seconds make about 27.8 a
        // second, or 0.46 in a frame of 1/60, so the first is born in the third frame. The limit
        // keeps a long frame from exceeding the load.
        due_ = std::min(due_ + seconds * most / std::max(look_.life, 0.01f), free);
        for (; due_ >= 1; --due_) emit();
        emittedFor_ += seconds;
        // Checked after emitting, so even a duration of 0 gets one frame of emission.
        if (look_.seconds >= 0 && emittedFor_ >= look_.seconds) emitting_ = false;
    }
    if (!emitting_ && particles_.empty()) updateEveryFrame(false);
}

void Particles::draw(Canvas& canvas) {
    if (particles_.empty()) return;
    // Brings only the home into the emitter's own space. The way is added there, so it follows the
    // emitter's turn and scale in each kind of movement.
    Affine toOwn;
    if (movement_ == Movement::Free) toOwn = canvas.place().inverse();
    if (movement_ == Movement::Relative) toOwn = toParent().inverse();
    const float opacity = static_cast<float>(shade(*this).a) / 255;
    for (const Particle& particle : particles_) {
        const float part = particle.age / particle.life;
        const float size = std::lerp(particle.startSize, particle.endSize, part);
        // The way leads to the particle's middle, the rectangle starts at its corner: hence half
        // the size less.
        const Vec2 at = toOwn.apply(particle.home) + particle.way - Vec2{size / 2, size / 2};
        Colour colour = painting::mix(look_.start, look_.end, part);
        colour.a = static_cast<std::uint8_t>(static_cast<float>(colour.a) * opacity);
        canvas.picture(picture_, {at, {size, size}}, colour, look_.glows ? Blend::Add : Blend::Normal);
    }
}
