#include "trucks/t01_winter/t1_winter.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t01_winter/stations.h"

namespace {
constexpr Vec2 ladleHome{-13, 99};
constexpr int shellTag = 1024;  // the two halves and what falls out of them

MSSprite* decoration(Node& play, const char* name, int number, Vec2 at, int z = 1) {
    return createTPSprite(&play, numbered(name, number), at, z);
}

void snowOn(MSSprite* decoration, const Value& snow, Vec2 at, float degrees) {
    Particles* const flakes = decoration->add(std::make_unique<Particles>(snow));
    flakes->setPosition(at);
    flakes->setRotation(degrees);
}

void addLamp(Node& play, Vec2 at, float scale, int z) {
    for (int number = 1; number <= 3; ++number) {
        MSSprite* const part = decoration(play, "T0_DecoLLamp", number, at, z);
        part->setScale(scale);
        if (number == 2) part->run(forever(seq(rotateTo(1, 0.5f), rotateTo(-1, 0.5f))));
    }
}
}  // namespace

std::unique_ptr<Scene> T1_Winter::createScene() { return sceneWith<T1_Winter>(); }

T1_Winter::T1_Winter() : Kitchen(winter::plan) {
    addScenery();
    setupEGG();
    setupJuice();
}

void T1_Winter::setupEGG() {
    if (!setupLine(winter::eggs)) return;
    // Two halves of a shell and what falls out of it, over every pan.
    for (Station* const pan : row(winter::Pans)) {
        for (int number = 1; number <= 3; ++number) {
            MSSprite* const piece = createTPSprite(pan, numbered("T0EggPanEgg", number), {89, 178}, 1);
            piece->setTag(shellTag + number - 1);
            piece->setVisible(false);
        }
    }
}

void T1_Winter::setupJuice() {
    if (!setupLine(winter::juice)) return;
    constexpr Vec2 saucers[] = {{154, 181}, {191, 250}, {227, 314}};
    for (const Station* const glass : row(winter::Glasses)) {
        if (!glass->usable()) continue;
        const Vec2 at = saucers[glass->getIndex()];
        createTPSprite(&play(), "T0DrinkGlass1.png", at, glass->home().z - 1)->setScale(glass->home().scale);
    }
    Station* const machine = station(winter::Machine);
    ladle_ = createTPSprite(machine, "T0DrinkJar3.png", ladleHome, 2);
    ladle_->setIgnoresAnchor(true);
    inLadle_ = createTPSprite(ladle_, "T0DrinkJar4.png", {});
    inLadle_->setIgnoresAnchor(true);
    inLadle_->setAnchor({0.63f, 0.07f});
    stream_ = createTPSprite(machine, "T0DrinkJar5.png", {55, 112}, 2);
    stream_->setIgnoresAnchor(true);
    stream_->setScale(0);
}

void T1_Winter::addScenery() {
    createTPSprite(this, "T0_BG.png", middle);
    decoration(play(), "T0_Base", 1, middle);
    decoration(play(), "T0_Base", 2, {576, 130}, 3);

    const Value snow = Particles::describe("T0LDecorPart.plist");
    decoration(play(), "T0_DecoL", 1, {-59, 586});
    snowOn(decoration(play(), "T0_DecoL", 2, {33, 283}), snow, {247, 133}, -5);
    decoration(play(), "T0_DecoL", 3, {33, 283});
    MSSprite* const tree = decoration(play(), "T0_DecoL", 4, {33, 283}, 2);
    snowOn(tree, snow, {158, 151}, -15);
    snowOn(tree, snow, {90, 142}, -10);
    decoration(play(), "T0_DecoL", 5, {33, 283}, 2);
    addLamp(play(), {55, 450}, 1, 1);
    addLamp(play(), {-87, 191}, 1.1f, 3);

    decoration(play(), "T0_DecoR", 1, {1199, 606});
    for (int number = 2; number <= 6; ++number) {
        MSSprite* const part = decoration(play(), "T0_DecoR", number, {1166, 239});
        if (number == 3) part->run(forever(seq(fadeTo(200, 1), fadeTo(255, 1))));
    }
    createTPSprite(&play(), "T0_Dustbin.png", {1022, 332}, 15);
}

void T1_Winter::cookingStarted(Station& station, float seconds) {
    if (station.getIdentity() == winter::Machine) return pourJuice(seconds);
    crackEgg(station, seconds);
}

void T1_Winter::crackEgg(Station& pan, float seconds) {
    const auto piece = [&pan](int tag, Vec2 at) {
        auto* const found = pan.childAs<MSSprite>(tag);
        found->stopMotions();
        found->setPosition(at);
        found->setRotation(0);
        found->setOpacity(255);
        found->setVisible(true);
        return found;
    };
    const auto openTo = [seconds](float side) {
        return seq(both(moveBy({20 * side, 0}, 0.05f * seconds), rotateBy(-10 * side, 0.05f * seconds)),
                   fadeOut(0.05f * seconds), hide());
    };
    piece(shellTag, {89, 178})->run(openTo(-1));
    piece(shellTag + 1, {89, 178})->run(openTo(1));

    MSSprite* const egg = piece(shellTag + 2, {102, 112});
    egg->setAnchor({0.5f, 1});
    egg->setScale(1, 0);
    egg->run(seq(wait(0.02f * seconds), scaleTo(1, 1, 0.05f * seconds), call([egg] {
                     egg->setAnchor({0.5f, 0});
                 }),
                 scaleTo(1, 0, 0.05f * seconds), hide()));
}

void T1_Winter::pourJuice(float seconds) {
    const float step = 0.1f * seconds;
    ladle_->run(seq(moveTo({23, 132}, step), moveTo({9, 114}, step), moveTo({-27, 113}, step), moveTo({0, 122}, step),
                    moveTo({-12, 236}, step), wait(4 * step), moveTo(ladleHome, step)));
    inLadle_->setScale(1);
    inLadle_->run(seq(wait(5 * step), scaleTo(0, 4 * step)));
    stream_->setScale(1, 0);
    stream_->setAnchor({0.5f, 1});
    stream_->run(seq(wait(5 * step), scaleTo(1, 1, step / 2), wait(3 * step), call([stream = stream_] {
                         stream->setAnchor({0.5f, 0});
                     }),
                     scaleTo(1, 0, step / 2)));
}
