/*
 * Plays a sound when its step begins and stops it by the id kept in soundId_ when the step ends,
 * even if the file is longer.
 */
#include "foundation/effects/kv_sound_action.h"

#include "foundation/effects/sound.h"

Motion KvSoundAction::create(const std::string& fileName, float duration, bool loop) {
    // A maker, not one object: soundId_ belongs to a single run.
    return step(duration, [=] { return std::make_shared<KvSoundAction>(fileName, duration, loop); });
}

KvSoundAction::KvSoundAction(std::string fileName, float duration, bool loop)
    : MotionStep(duration), fileName_(std::move(fileName)), loop_(loop) {}

void KvSoundAction::begin(Node&) { soundId_ = playSound(fileName_, loop_); }
void KvSoundAction::end(Node&) { stopEffect(soundId_); }
