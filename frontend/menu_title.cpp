/*
 * Adds the parts of the English title to the menu and gives each its own delayed motion. Nothing
 * here waits for anything else: the order seen on the screen comes from the delays alone. The
 * frame shows at 0.5 seconds, the letters start from 1.0 and the cap at 1.5, so a change to one
 * delay must be checked against the others.
 */
#include "frontend/menu_title.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"

namespace {

struct Letter {
    Vec2 at;
    Vec2 anchor;
};
constexpr Letter party[] = {
    {{694, 336}, {0.4f, 0}}, {{837, 373}, {0.4f, 0}}, {{913, 369}, {0.4f, 0}}, {{963, 371}, {0.1f, 0.1f}}};

void addFrame(Node& menu) {
    MSSprite* const frame = createTPSprite(&menu, "MainTitleFrame21.png", {863, 555}, 20);
    MSSprite* const letter = createTPSprite(frame, "MainTitleFrameI.png", {335, 24}, 1);
    letter->setAnchor({0.4f, 0});
    MSSprite* const cherry = createTPSprite(frame, "MainTitleCherry.png", {341, 68}, -1);
    cherry->setAnchor({0.5f, 0});
    cherry->setScale(0.5f);
    // Hidden until their waits are over; otherwise they would stand in place before their turn.
    for (MSSprite* const part : {frame, letter, cherry}) part->setVisible(false);

    constexpr float entry = 0.5f;
    frame->run(seq(wait(entry), show()));
    // Seen for 0.2 seconds, stretched and set back, then hidden for good.
    letter->run(seq(wait(entry), show(), scaleTo(1, 1.1f, 0.1f), scaleTo(1, 0.1f), hide()));
    cherry->run(seq(wait(entry + 0.1f), show(), both(jumpTo({349, 101}, 50, 0.2f), scaleTo(0.8f, 0.3f)),
                    scaleTo(0.9f, 0.7f, 0.2f), scaleTo(0.7f, 0.9f, 0.2f), scaleTo(0.8f, 0.2f)));
}

// The last letter comes first.
void dropLetters(Node& menu) {
    constexpr Vec2 fall{-100, -100};
    // The four letters wait 1.3, 1.2, 1.1 and 1.0 seconds.
    float delay = 1.3f;
    for (int number = 1; const auto& [at, anchor] : party) {
        // Starts displaced by the opposite of the fall, so that the move ends exactly at its
        // place: the first goes from (794, 436) to (694, 336). In the same way the turn by 180
        // cancels the -180 below.
        MSSprite* const letter = createTPSprite(&menu, formatted("MainTitleParty%d.png", number++), at - fall, 21);
        letter->setAnchor(anchor);
        letter->setScale(0);
        letter->setRotation(-180);
        letter->run(seq(wait(delay), both(moveBy(fall, 1), scaleTo(1, 1), rotateBy(180, 1)).eased(Ease::ElasticOut)));
        delay -= 0.1f;
    }
}

// Flies around the letters.
void throwCap(Node& menu) {
    constexpr float curve = 0.2f;
    MSSprite* const cap = createTPSprite(&menu, "MainTitlePartyCap.png", {780, 681}, 22);
    cap->setAnchor({0.5f, 0});
    cap->setVisible(false);
    const Motion down = both(bezierTo({730, 681}, {630, 531}, {480, 381}, curve), rotateBy(-200, curve));
    // The two turns of -200 and -160 make a full circle, so the cap lands upright.
    const Motion back = both(bezierTo({480, 381}, {630, 231}, {780, 381}, curve), rotateBy(-160, curve));
    // The easing spans both halves together, so the cap does not slow down at the turning point.
    cap->run(seq(wait(1.5f), show(), seq(down, back).eased(Ease::SineOut)));
}

}  // namespace

void dropMenuTitle(Node& menu) {
    addFrame(menu);
    dropLetters(menu);
    throwCap(menu);
}
