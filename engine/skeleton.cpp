/*
 * Plays named animations on a clock and draws the moment they have reached. update moves the
 * clock, reports ends and takes the next animation from the queue; draw only reads the result.
 * With a figure, poseOf turns the animation's name and its seconds into a mood and small
 * movements, from which drawFigure places body, head and face. Without one, a single picture
 * floats up and down.
 */
#include "engine/skeleton.h"

#include "engine/canvas.h"
#include "engine/engine.h"
#include "engine/figures.h"
#include "engine/sdl/figure_painter.h"
#include "engine/sprite.h"
#include "engine/standins.h"
#include "engine/system.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <numbers>

namespace {

constexpr float defaultSeconds = 1.5f;

// Swings between -1 and 1, once in every `period` seconds, and starts at 0.
float wave(float seconds, float period) { return std::sin(seconds / period * 2 * std::numbers::pi_v<float>); }

Mood moodOf(std::string animation) {
    std::transform(animation.begin(), animation.end(), animation.begin(),
                   [](unsigned char c) { return static_cast<char>(std::tolower(c)); });
    struct Row {
        const char* word;
        Mood mood;
    };
    constexpr Row rows[] = {
        {"angry", Mood::Angry}, {"sad", Mood::Impatient}, {"wait", Mood::Impatient}, {"impatient", Mood::Impatient},
        {"eat", Mood::Eating},  {"walk", Mood::Happy},    {"happy", Mood::Happy},    {"random", Mood::Happy},
        {"dance", Mood::Happy}, {"clap", Mood::Happy},
    };
    // The first row whose word occurs anywhere in the name wins, so the order of the rows counts:
    // "SadWalk" is Impatient, not Happy.
    for (const Row& row : rows) {
        if (animation.find(row.word) != std::string::npos) return row.mood;
    }
    return Mood::Calm;
}

// How a figure holds itself at one moment.
struct Pose {
    Mood mood = Mood::Calm;
    float lift = 0;  // points
    float aside = 0;
    float lean = 0;    // degrees, of the whole figure around its feet
    float nod = 0;     // degrees, of the head
    float breath = 0;  // how much taller, in parts
};

Pose poseOf(const Skeleton::Playing& playing, bool frowning) {
    const float t = playing.seconds;
    Pose pose{.mood = moodOf(playing.name)};
    if (playing.name.find("Walk") != std::string::npos) {
        if (frowning) pose.mood = Mood::Impatient;
        // Without its sign the wave peaks twice in 0.8 seconds, while the lean goes once to each
        // side: one hop for each step.
        pose.lift = 7 * std::abs(wave(t, 0.8f));
        pose.lean = 3.5f * wave(t, 0.8f);
        return pose;
    }
    pose.breath = 0.012f * wave(t, 2);
    switch (pose.mood) {
        case Mood::Angry:
            // The fast shiver is let through only while the slow wave is positive: 0.8 seconds of
            // trembling, then 0.8 of rest.
            pose.aside = 2 * wave(t, 0.14f) * std::max(0.0f, wave(t, 1.6f));
            pose.nod = 4 * wave(t, 0.8f);
            break;
        case Mood::Impatient:
            pose.nod = 6 * wave(t, 1.2f);
            break;
        case Mood::Happy:
            pose.lift = 6 * std::abs(wave(t, 0.9f));
            pose.nod = 4 * wave(t, 0.9f);
            break;
        case Mood::Eating:
            pose.nod = 2 * wave(t, 0.4f);
            break;
        default:
            pose.nod = 2 * wave(t, 2);
            if (t > 1.2f && t < 1.32f) pose.mood = Mood::Blinking;
    }
    return pose;
}

Affine moved(Vec2 way) { return {1, 0, 0, 1, way.x, way.y}; }

Affine turned(float degrees, Vec2 around) {
    const float angle = -degrees / 180 * std::numbers::pi_v<float>;
    const float c = std::cos(angle), s = std::sin(angle);
    // The factors work from right to left: `around` is brought to the origin, the turn is made
    // there, and all is moved back, so that point stays where it is.
    return moved(around) * Affine{c, s, -s, c, 0, 0} * moved(around * -1);
}

}  // namespace

Skeleton::Skeleton(const std::string& file, const std::string&) : file_(file), figure_(figureFor(file)) {
    if (figure_) {
        animations_ = figure_->animations;
        resetSlots();
    } else {
        picture_ = pictures().find(file);
    }
    updateEveryFrame();
}

// A skeleton without a figure plays whatever it is asked for. A stand-in "file:animation" shows it meanwhile.
bool Skeleton::knows(const std::string& name) {
    const auto found = std::find_if(animations_.begin(), animations_.end(),
                                    [&](const AnimationInfo& animation) { return animation.name == name; });
    if (found != animations_.end()) return true;
    if (figure_) {
        logLine("%s has no animation %s", file_.c_str(), name.c_str());
        return false;
    }
    // Entered in the list, so that start finds its length and the next request for it finds the
    // name.
    animations_.push_back({name, defaultSeconds});
    return true;
}

void Skeleton::start(const std::string& name, bool loop) {
    playing_ = {name, loop, 0};
    if (!figure_) picture_ = pictures().find(standInFor(file_ + ":" + name) ? file_ + ":" + name : file_);
    untilEnd_ = defaultSeconds;
    for (const AnimationInfo& animation : animations_) {
        if (animation.name == name) untilEnd_ = animation.seconds;
    }
}

void Skeleton::setAnimation(const std::string& name, bool loop) {
    if (!knows(name)) return;
    queue_.clear();
    start(name, loop);
}

void Skeleton::addAnimation(const std::string& name, bool loop, float delay) {
    if (!knows(name)) return;
    // The name stays set after an animation has ended, so this starts at once only if nothing has
    // played yet. Otherwise update takes it from the queue.
    if (playing_.name.empty() && delay <= 0)
        start(name, loop);
    else
        queue_.push_back({name, loop, delay});
}

// The pointer holds only until the list changes, as it does in resetSlots.
Skeleton::Slot* Skeleton::slot(const std::string& name) {
    const auto found = std::find_if(slots_.begin(), slots_.end(), [&](const Slot& slot) { return slot.name == name; });
    return found == slots_.end() ? nullptr : &*found;
}

void Skeleton::resetSlots() {
    slots_.clear();
    if (!figure_) return;
    // Same number and order as the figure's slots, since drawFigure pairs the two by index.
    for (const Figure::Slot& slot : figure_->slots) slots_.push_back({.name = slot.name});
}

// Spends the time in parts, so a long frame loses none of it. With 0.5 seconds to spend, 0.2 until
// the end and a queued animation with a delay of 0.1, the first one ends, the delay passes, and
// the new one is already 0.2 seconds in.
void Skeleton::update(float seconds) {
    float left = seconds;
    while (left > 0) {
        if (untilEnd_ > 0) {
            const float part = std::min(left, untilEnd_);
            playing_.seconds += part;
            untilEnd_ -= part;
            left -= part;
            if (untilEnd_ > 0) return;
            // Who hears of the end may start something else.
            const Playing ended = playing_;
            // The listener is called through a copy because it may set another listener while it
            // runs.
            if (const auto heard = ended_) heard(ended.name);
            // Time left here means that the listener has started something, which must not be
            // overwritten. A queued animation also ends the loop.
            if (untilEnd_ <= 0 && playing_.loop && queue_.empty()) {
                const float soFar = playing_.seconds;
                start(ended.name, true);
                // start sets the clock to 0, but the waves of poseOf need it to run on: at 1.5
                // seconds a wave with a period of 2 stands at -1 and would jump to 0.
                playing_.seconds = soFar;
            }
        } else if (queue_.empty()) {
            // The clock runs on after the last animation, so the figure keeps moving in its mood.
            playing_.seconds += left;
            return;
        } else {
            Queued& next = queue_.front();
            const float part = std::min(left, next.delay);
            next.delay -= part;
            left -= part;
            if (next.delay > 0) return;
            // A copy, since `next` refers to the element that pop_front destroys.
            const Queued started = next;
            queue_.pop_front();
            start(started.name, started.loop);
        }
    }
}

void Skeleton::draw(Canvas& canvas) {
    const Affine place = canvas.place();
    if (figure_) {
        drawFigure(canvas);
    } else if (picture_) {
        const Size size = picture_.size;
        canvas.setPlace(place * moved({0, 4 * wave(playing_.seconds, 2)}));
        canvas.picture(picture_, {{-size.width / 2, -size.height / 2}, size}, {255, 255, 255, shade(*this).a});
    }
    // Drawing has changed the canvas's place, so whoever draws next gets back the one that was
    // there.
    canvas.setPlace(place);
}

void Skeleton::drawFigure(Canvas& canvas) const {
    const FigurePictures& look = picturesOf(*figure_);
    const Pose pose = poseOf(playing_, frowning_);
    const Colour tint = shade(*this);
    const Rect whole{{-FigurePictures::size.width / 2, 0}, FigurePictures::size};
    // The figure's origin is at the middle of the picture's lower edge. This takes points measured
    // from the left edge, such as neck and head, over to it.
    const Vec2 toMiddle{whole.origin.x, 0};

    const float scale = figure_->scale;
    const Affine standing{scale, 0, 0, scale * (1 + pose.breath), pose.aside, pose.lift - figure_->feet};
    const Affine body = canvas.place() * standing * turned(pose.lean, {0, 0});
    // Built upon the body's place, so the head follows lean, lift and breath and adds its own nod.
    const Affine head = body * turned(pose.nod, FigurePictures::neck + toMiddle);

    // The order makes the layers: hair behind the body, then the body, then head and face over it.
    canvas.setPlace(head);
    canvas.picture(look.hairBehind, whole, tint);
    canvas.setPlace(body);
    canvas.picture(look.body, whole, tint);
    canvas.setPlace(head);
    canvas.picture(look.headInFront, whole, tint);
    canvas.picture(look.faces[static_cast<std::size_t>(pose.mood)], whole, tint);

    // Position and size are in head radii, the position from the head's centre. The canvas still
    // has the head's place, so what is worn nods along.
    const auto wear = [&](const std::string& emoji, Vec2 at, float size, float alpha) {
        const Picture picture = pictureOfEmoji(emoji);
        const float height = size * FigurePictures::headRadius;
        const float width = height * picture.size.width / picture.size.height;
        const Vec2 middle = FigurePictures::head + toMiddle + at * FigurePictures::headRadius;
        const auto visible = static_cast<std::uint8_t>(static_cast<float>(tint.a) * std::clamp(alpha, 0.0f, 1.0f));
        canvas.picture(picture, {middle - Vec2{width / 2, height / 2}, {width, height}}, {255, 255, 255, visible});
    };
    for (std::size_t i = 0; i < slots_.size(); ++i) {
        const Figure::Slot& worn = figure_->slots[i];
        if (!worn.emoji.empty() && slots_[i].alpha > 0) wear(worn.emoji, worn.at, worn.size, slots_[i].alpha);
    }
    // Drawn last, over all that is worn, and pulsing between 0.65 and 0.85 head radii.
    if (pose.mood == Mood::Angry) wear("💢", {-0.85f, 0.85f}, 0.75f + 0.1f * wave(playing_.seconds, 0.4f), 1);
}
