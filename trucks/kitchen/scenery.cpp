/*
 * Hangs scenery on a node and builds the endless motions that it moves with.
 */
#include "trucks/kitchen/scenery.h"

#include "engine/random.h"
#include "engine/skeleton.h"
#include "trucks/kitchen/piece.h"

Node* decorate(Node& parent, const std::vector<Part>& parts) {
    std::vector<Piece> pieces;
    // The parent is both station and kitchen here, so parts meant for either hang on the same
    // node.
    for (const Part& part : parts) addPieces(pieces, part, {.station = parent, .kitchen = parent});
    for (Piece& piece : pieces) piece.appear();
    return pieces.empty() ? nullptr : &pieces.back().node();
}

Skeleton* addFigure(Node& parent, const std::string& name, const std::string& animation, Vec2 at, int z) {
    Skeleton* const figure = parent.add(std::make_unique<Skeleton>(name + ".skel", name + ".atlas"), z);
    figure->setPosition(at);
    figure->setAnimation(animation, true);
    return figure;
}

Act inTheWind(float gust, float breeze) {
    return [=](const Cue&) {
        // Drawn when the act runs, not when it is made, so plants sharing one act differ in pace.
        const float seconds = randomBetween(0.5f, 1.5f);
        return swingOut(gust, 0, breeze, seconds, seconds);
    };
}

Motion swingOut(float gust, float back, float breeze, float gustSeconds, float breezeSeconds) {
    const auto turn = [](float degrees, float seconds) { return rotateTo(degrees, seconds).eased(Ease::SineInOut); };
    // The number of breezes is drawn once and holds for every round. With three of them and one
    // second a turn, a round takes 2 + 3 * 2 = 8 seconds.
    return forever(seq(turn(gust, gustSeconds), turn(back, gustSeconds),
                       repeat(randomInt(2, 4), seq(turn(breeze, breezeSeconds), turn(0, breezeSeconds)))));
}

Act sailing(float x, float seconds, float apart) {
    return [=](const Cue& c) {
        // The wait is inside the loop: with `apart` 5, number 2 stands 10 seconds at its start
        // before each crossing.
        return forever(seq(place(c.at), wait(apart * static_cast<float>(c.number)), moveTo({x, c.at.y}, seconds)));
    };
}

Act flicker() {
    return [](const Cue&) {
        // Each turn and stretch gets its own beat, so the two loops don't move in step.
        const auto beat = [] { return randomBetween(0.2f, 0.4f); };
        return both(forever(seq(rotateTo(-4, beat()), rotateTo(0, beat()), rotateTo(4, beat()), rotateTo(0, beat()))),
                    forever(seq(scaleTo(0.95f, 1.1f, beat()), scaleTo(1, beat()), scaleTo(0.95f, 0.9f, beat()),
                                scaleTo(1, beat()))));
    };
}

Motion flashing(float before, float lit, float after) {
    // With 1, 0.5 and 2 it first lights after 1 second, then every 3.5 seconds.
    return forever(seq(hide(), wait(before), show(), wait(lit), hide(), wait(after)));
}
