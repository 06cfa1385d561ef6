/*
 * Chains two animations at a time and uses a plain wait as the sign that they are still playing. A
 * check each second starts the next pair once that wait is over.
 */
#include "events/widgets/idling_chef.h"

#include "engine/random.h"
#include "foundation/effects/skeleton_slots.h"

IdlingChef::IdlingChef(Vec2 at, float scale, bool mirrored) : Skeleton("Main Character.skel", "Main Character.atlas") {
    setPosition(at);
    // Mirroring flips only the horizontal scale; the height stays positive.
    setScale(mirrored ? -scale : scale, scale);
    HideSlot(this, "Ch-back");
    HideSlotSubStr(this, "Holi_");
    charRandomAnim();
    every(1, [this] { charRandomAnim(); });
}

void IdlingChef::clap() {
    // Drops the wait of the pair being played, so that only the clap's own wait holds back the
    // next choice.
    stopMotions();
    playBoth("Clap", "Idle", true);
}

void IdlingChef::charRandomAnim() {
    if (moving()) return;
    if (randomInt(1, 3) == 1) return playBoth("Random2", "Idle");
    playBoth("Idle", "Idle_EB");
}

void IdlingChef::playBoth(const std::string& first, const std::string& second, bool loopSecond) {
    setAnimation(first, false);
    addAnimation(second, loopSecond);
    // Moves nothing; it keeps moving() true for the length of both animations. A looping second
    // one counts once, so the idling resumes after its first round.
    run(wait(GetAnimationDuration(this, first) + GetAnimationDuration(this, second)));
}
