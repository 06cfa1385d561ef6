/*
 * Turns descriptions of pictures into nodes and runs their motions. addPieces() makes the pieces
 * of a part, and the constructor finds the parent, works out the position and leaves the node
 * hidden. From then on appear() and work() start the part's acts from a rest pose, and vanish()
 * returns to that pose and puts the piece away. Fades and hops run under tags of their own, but
 * settle() stops them along with everything else.
 */
#include "trucks/kitchen/piece.h"

#include "engine/clip.h"
#include "engine/engine.h"
#include "engine/particles.h"
#include "foundation/effects/motions.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>

namespace {
// Separate tags let a new fade replace the last one without touching an act, and let a hop find
// out whether an act is running.
constexpr int fadeTag = 1;
constexpr int actTag = 2;  // a hop is one too

// Steam and smoke that many trucks use were read when the game started.
std::unique_ptr<Particles> particlesFrom(const std::string& file) {
    const std::pair<const char*, const Value&> known[] = {{"DHCommonSteam.plist", DHCommonSteam},
                                                          {"DHCommonSteamBurn.plist", DHCommonSteamBurn},
                                                          {"CMNSteam.plist", CMNSteam},
                                                          {"CMNBurn.plist", CMNBurn}};
    for (const auto& [name, description] : known) {
        // A description that isn't a dictionary is passed over, and the file is then read by its
        // name below.
        if (file == name && description.isDictionary()) return std::make_unique<Particles>(description);
    }
    return std::make_unique<Particles>(file);
}

std::unique_ptr<Particles> denserParticles(const std::string& file, int more) {
    // A local dictionary, so the higher limit applies to this one node. Without a "maxParticles"
    // entry nothing is raised.
    Value::Dictionary description = Particles::describe(file).asDictionary();
    if (const auto most = description.find("maxParticles"); most != description.end())
        most->second = most->second.asInt() + more;
    return std::make_unique<Particles>(Value(std::move(description)));
}

Node* clipFor(const Part& part, Node& parent, const std::string& look) {
    Clip* const clip =
        parent.add(std::make_unique<Clip>(MSSprite::create(withLook(part.stencil.picture, look))), part.z);
    clip->setPosition(part.stencil.at);
    clip->setAlphaThreshold(part.stencil.threshold);
    clip->setInverted(part.stencil.inverted);
    return clip;
}
}  // namespace

Motion together(const std::vector<Act>& acts, const Cue& cue) {
    std::vector<Motion> motions;
    for (const Act& act : acts) motions.push_back(act(cue));
    return both(std::move(motions));
}

void addPieces(std::vector<Piece>& pieces, const Part& part, const Mount& mount) {
    // Searched from the back, so the latest piece of that name carries the part. Piece names
    // already have their number filled in, so a numbered carrier must be given as "Oven4.png", not
    // with %d. If none is found, the part hangs on the station.
    const auto carrier =
        std::find_if(pieces.rbegin(), pieces.rend(),
                     [name = withLook(part.carrier, mount.look)](const Piece& piece) { return piece.name() == name; });
    // Taken out before the loop, because adding pieces may move the vector's contents and
    // invalidate the iterator.
    Node* const on = carrier == pieces.rend() ? nullptr : &carrier->node();
    // An animation gets one piece, under its first number; otherwise 1 to 3 gives three pieces.
    const int last = part.frameSeconds > 0 ? part.first : part.last;
    for (int number = part.first; number <= last; ++number) pieces.emplace_back(part, number, mount, on);
}

// Keeps a pointer to the part, which must therefore outlive the piece and stay where it is.
Piece::Piece(const Part& part, int number, const Mount& mount, Node* carrier)
    : part_(&part), number_(number), name_(withLook(part.picture, mount.look)), spot_(part.at) {
    // The animation needs the name with its %d still in it, so this comes before the number is
    // filled in.
    if (part.frameSeconds > 0)
        frames_ = forever(play(pictures().animation(name_, part.first, part.last, part.frameSeconds)));
    name_ = withNumber(name_, number);

    const bool inKitchen = part.from == Part::From::Kitchen || part.from == Part::From::Place;
    Node* parent = inKitchen ? &mount.kitchen : carrier ? carrier : &mount.station;
    if (part.from == Part::From::Place) spot_ += mount.place;
    // Zero unless the part counts from the middle; for a parent of 200 by 100 it is then (100,
    // 50).
    const Vec2 middle =
        Vec2{parent->size().width, parent->size().height} * (part.from == Part::From::Middle ? 0.5f : 0);
    if (part.stencil.picture.empty()) {
        spot_ += middle;
    } else {
        // The clip takes the shift to the middle, and the piece's own spot then counts from the
        // clip.
        parent = clipFor(part, *parent, mount.look);
        parent->setPosition(parent->position() + middle);
    }

    const int z = part.z + (part.from == Part::From::Place ? mount.station.z() : 0);
    if (part.isParticles()) {
        node_ = particles_ =
            parent->add(part.moreParticles ? denserParticles(name_, part.moreParticles) : particlesFrom(name_), z);
        particles_->stop();
    } else {
        MSSprite* const sprite = parent->add(MSSprite::create(name_), z);
        // A corner part is placed by its corner, while its anchor still serves as the pivot for
        // turning and scaling.
        sprite->setIgnoresAnchor(part.from == Part::From::Corner);
        sprite->setFlip(part.flipped, false);
        node_ = sprite;
    }
    settle();
    node_->setVisible(false);
}

// Stops every motion, picture changes and fades included, so whatever should go on has to be
// started again after it.
void Piece::settle() {
    node_->stopMotions();
    node_->setPosition(spot_);
    node_->setAnchor(part_->anchor);
    node_->setScale(part_->scale);
    node_->setRotation(0);
    node_->setOpacity(255);
}

void Piece::setSpot(Vec2 spot) {
    // Kept as well as applied, or the next settle() would send the node back to its old place.
    spot_ = spot;
    node_->setPosition(spot);
}

void Piece::appear(float seconds, float delay) {
    // With late(0.2, 0.1) on the numbers 1 to 3, the third appears after 0.2 + 0.1 * 2 = 0.4
    // seconds, plus the caller's delay.
    perform(part_->acts, seconds, delay + part_->delay + part_->apart * static_cast<float>(number_ - part_->first));
}

void Piece::work(float seconds) { perform(part_->work, seconds, 0); }

void Piece::perform(const std::vector<Act>& acts, float seconds, float delay) {
    settle();
    if (frames_) node_->run(*frames_);
    if (particles_) particles_->start();
    // An act sets its first pose when it begins: a picture that is new waits for that unseen.
    const bool atOnce = acts.empty() && delay == 0;
    // A piece already in view stays visible if its acts begin now, so it doesn't blink. With a
    // delay it is hidden until show() below, even if it was there before.
    node_->setVisible(atOnce || (shown_ && delay == 0));
    shown_ = true;
    if (atOnce) return;
    const Cue cue{seconds, spot_, part_->scale, number_ - part_->first};
    // The wait is under the tag too, so a hop is refused from now until the acts are over.
    node_->run(seq(wait(delay), show(), together(acts, cue)).tagged(actTag));
}

void Piece::vanish() {
    settle();
    shown_ = false;
    if (particles_) particles_->stop();
    // Steam and the like stop but stay visible, so that what is in the air can drift off.
    // Particles that belong to food or a portion go at once with it.
    const bool blowsAway = particles_ && part_->seen != Seen::Food && part_->seen != Seen::Portion;
    if (!blowsAway) node_->setVisible(false);
}

void Piece::fade(int from, int to, Fades::Span span, float seconds) {
    node_->stopMotion(fadeTag);
    node_->setOpacity(from);
    // The span is given in fractions of `seconds`: 0.25 to 0.75 of 8 seconds waits 2 and fades for
    // 4. Call this after appear() or work(), whose settle() would cancel it.
    node_->run(seq(wait(span.from * seconds), fadeTo(to, (span.to - span.from) * seconds)).tagged(fadeTag));
}

void Piece::hop(const Hop& how, float delay) {
    if (node_->moving(actTag)) return;  // two at once would leave it beside its spot
    // The plain jump aims at the spot itself, so it also ends there.
    const Motion up = how.squashes ? hopWithSquash(how.height, how.seconds) : jumpTo(spot_, how.height, how.seconds);
    node_->run(seq(wait(delay), up).tagged(actTag));
}
