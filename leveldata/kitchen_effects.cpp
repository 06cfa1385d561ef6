/*
 * Plays two effects: a station's hint, which the settings remember for each truck and station, and
 * a flash that stays on its bar as a named child and is used again. The functions only hand
 * motions to the nodes and return. The sparkles are therefore held by NodeRef and tested when
 * their turn comes.
 */
#include "leveldata/kitchen_effects.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

namespace {

constexpr const char* flashName = "BurnEffectImage";

NodeRef<Particles> addSparkle(Node* kitchen, const MSSprite* station, const std::string& file) {
    auto* sparkle = kitchen->add(std::make_unique<Particles>(file), 100);
    // The sparkle hangs on the kitchen and not on the station, so the station's place is converted
    // to the kitchen's coordinates.
    sparkle->setPosition(kitchen->ownPoint(station->worldPosition()));
    // It waits here until the station's sequence starts it.
    sparkle->stop();
    return sparkle;
}

Motion start(NodeRef<Particles> sparkle) {
    return call([sparkle] {
        if (sparkle) sparkle->start();
    });
}

}  // namespace

void HintForItems(Node* kitchen, MSSprite* station) {
    const auto shown = formatted("HintForItems_%d_%d", RunningTruck, station->getIdentity());
    if (settings().getBool(shown)) return;
    // Saved before anything moves, so a hint that is cut short doesn't come again.
    settings().setBool(shown, true);
    settings().flush();

    const auto first = addSparkle(kitchen, station, "UnlockEffectPA.plist");
    const auto second = addSparkle(kitchen, station, "UnlockEffectPA1.plist");
    const Motion stop = call([first, second] {
        for (const auto& sparkle : {first, second}) {
            if (sparkle) sparkle->stop();
        }
    });
    // The growth starts from the station's own scale and returns to it: 1 becomes 1.2, then 1
    // again.
    const float scale = station->scale();
    // The steps add up to 2 seconds, the same time after which the kitchen stops both sparkles.
    station->run(seq(wait(0.2f), scaleTo(scale + 0.2f, 0.4f), start(first), wait(0.5f), start(second), wait(0.5f),
                     scaleTo(scale, 0.4f)));
    kitchen->run(seq(wait(2), stop));  // also when the station is cleared before
}

void BurnEffectCommon(Node* bar) {
    Node* flash = bar->child(flashName);
    if (!flash) {
        flash = createTPSprite(bar, "JX2_BurnEffectBack.png", middleOf(bar), 2);
        flash->setName(flashName);
    }
    // Ends a flash that still runs and brings a new or used one to scale 0.4 and opacity 0, where
    // the sequence below begins.
    BurnEffectStopCommon(bar);
    flash->run(seq(wait(0.2f), both(scaleTo(0.7f, 0.38f), fadeIn(0.38f)), wait(0.3f),
                   both(scaleTo(0.4f, 0.38f), fadeOut(0.38f))));
}

void BurnEffectStopCommon(Node* bar) {
    if (Node* const flash = bar->child(flashName)) {
        flash->stopMotions();
        flash->setScale(0.4f);
        flash->setOpacity(0);
    }
}
