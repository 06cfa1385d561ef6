/*
 * Describes pictures as values, without loading or drawing anything. A free function starts a
 * Part, and each chained method returns a copy with a few fields replaced, so the Part it was
 * called on stays as it was. The order of calls matters where two of them set the same field, most
 * often `at`, `from` or `z`: the later one wins.
 */
#include "trucks/kitchen/part.h"

namespace {
// A copy of the part with one field set.
template <class Field>
Part set(Part part, Field Part::*field, Field value) {
    // `part` is already a copy, so it can be changed in place. Field is deduced from both the
    // member pointer and the value, so the two types must match exactly: an int for a float field
    // doesn't compile.
    part.*field = std::move(value);
    return part;
}
}  // namespace

// Replaces `at` and leaves `from` alone: two calls don't add up, and after centred() the distance
// still counts from the middle.
Part Part::movedBy(Vec2 by) const { return set(*this, &Part::at, by); }

Part Part::centred(Vec2 by) const { return set(set(*this, &Part::at, by), &Part::from, From::Middle); }

Part Part::pinnedAt(Vec2 point) const { return set(set(*this, &Part::at, point), &Part::from, From::Point); }

Part Part::inKitchen(Vec2 point, int depth) const {
    return set(set(set(*this, &Part::at, point), &Part::from, From::Kitchen), &Part::z, depth);
}

Part Part::beside(Vec2 by, int depth) const {
    return set(set(set(*this, &Part::at, by), &Part::from, From::Place), &Part::z, depth);
}

Part Part::on(std::string carrierPicture) const { return set(*this, &Part::carrier, carrierPicture); }

// `from` becomes Point, so the shape lies at `where` itself and the part's anchor, not its corner,
// lies at `at` inside it. A centred() has to come afterwards, or it is undone here.
Part Part::cutTo(std::string shape, Vec2 where, float threshold) const {
    return set(set(*this, &Part::stencil, Stencil{shape, where, threshold, false}), &Part::from, From::Point);
}

Part Part::cutOut(std::string shape, Vec2 where, float threshold) const {
    return set(set(*this, &Part::stencil, Stencil{shape, where, threshold, true}), &Part::from, From::Point);
}

// centred() comes last because cutTo() resets `from`. It puts the shape on the middle, and `by`
// then moves only the part inside the shape.
Part Part::within(std::string shape, Vec2 by) const { return cutTo(std::move(shape), {}, 0.1f).centred(by); }

Part Part::around(Vec2 pivotAnchor) const { return set(*this, &Part::anchor, pivotAnchor); }

Part Part::scaled(float by) const { return set(*this, &Part::scale, by); }

Part Part::atZ(int depth) const { return set(*this, &Part::z, depth); }

Part Part::mirrored() const { return set(*this, &Part::flipped, true); }

Part Part::denser(int particles) const { return set(*this, &Part::moreParticles, particles); }

Part Part::only(int placeIndex) const { return set(*this, &Part::place, placeIndex); }

// Replaces the layers instead of adding to them, so several have to be given in one call, joined
// with |.
Part Part::with(Layers these) const { return set(*this, &Part::layers, these); }

Part Part::unless(Layers these) const { return set(*this, &Part::without, these); }

Part Part::upTo(int portions) const { return set(*this, &Part::lastPortion, portions); }

Part Part::fromTheStart() const { return set(*this, &Part::atFirst, true); }

// Shares its field with portion(), so on such a part it would overwrite the number of portions
// from which it is seen.
Part Part::making(int portions) const { return set(*this, &Part::portion, portions); }

Part Part::late(float seconds, float each) const { return set(set(*this, &Part::delay, seconds), &Part::apart, each); }

Part part(std::string picture, Seen seen) { return part(std::move(picture), 0, 0, seen); }

Part part(std::string picture, int number, Seen seen) { return part(std::move(picture), number, number, seen); }

Part part(std::string picture, int first, int last, Seen seen) {
    return {.picture = std::move(picture), .first = first, .last = last, .seen = seen};
}

Part frames(std::string picture, int last, float secondsEach, Seen seen) {
    // The time per picture is what makes this one changing piece instead of one piece for each
    // number.
    return set(part(std::move(picture), 1, last, seen), &Part::frameSeconds, secondsEach);
}

Part frames(std::string picture, int first, int last, float secondsEach, Seen seen) {
    // The shorter form starts at 1, so `first` is set after it.
    return set(frames(std::move(picture), last, secondsEach, seen), &Part::first, first);
}

Part food(std::string picture, int number, Layers layers) { return food(std::move(picture), number, number, layers); }

Part food(std::string picture, int first, int last, Layers layers) {
    return part(std::move(picture), first, last, Seen::Food).with(layers);
}

Part portion(std::string picture, int first, int last, int portions) {
    return set(part(std::move(picture), first, last, Seen::Portion), &Part::portion, portions);
}

Part stocked(std::string picture, int number, int nth, float apart) {
    // The first portion comes without delay. With 0.2 seconds apart, the third comes after 0.2 * 2
    // = 0.4 seconds.
    return set(portion(std::move(picture), number, number, nth), &Part::firstGoesFirst, true)
        .late(apart * static_cast<float>(nth - 1));
}

Part steam(std::string file, Vec2 at, float scale) {
    return part(std::move(file), Seen::Steaming).pinnedAt(at).scaled(scale);
}

Part smoke(std::string file, Vec2 at, float scale) {
    return part(std::move(file), Seen::Smoking).pinnedAt(at).scaled(scale);
}

// The pivot lies near the right end of the picture. At work the lid is hidden and turned to
// `degrees` at once, appears after 0.15 seconds and is shut at 0.3. The hide() is needed because a
// piece is shown just before its acts begin. Afterwards it waits 0.15 seconds, swings to 40
// whatever `degrees` was, and disappears.
Part lid(std::string picture, int number, float degrees) {
    return part(std::move(picture), number, Seen::Filled)
        .around({0.92f, 0.25f})
        .atWork(seq(hide(), rotateTo(degrees, 0), wait(0.15f), show(), rotateTo(0, 0.15f)))
        .doing(seq(wait(0.15f), rotateTo(40, 0.15f), hide()));
}

Part decor(std::string picture, Vec2 at, int z) { return decor(std::move(picture), 0, 0, at, z); }

Part decor(std::string picture, int first, int last, Vec2 at, int z) {
    return part(std::move(picture), first, last).pinnedAt(at).atZ(z);
}

std::string withLook(std::string picture, const std::string& look) {
    // Only the first # is replaced; a name without one comes back unchanged.
    if (const std::size_t at = picture.find('#'); at != std::string::npos) picture.replace(at, 1, look);
    return picture;
}

std::string withNumber(std::string picture, int number) {
    // Looks for exactly these two characters and replaces the first pair: "Oven%d.png" with 4
    // becomes "Oven4.png". A name without them stays as it is, so a single picture can carry the
    // number 0.
    if (const std::size_t at = picture.find("%d"); at != std::string::npos)
        picture.replace(at, 2, std::to_string(number));
    return picture;
}
