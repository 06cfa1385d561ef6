/*
 * Keeps the names of sounds used since the last unloading, so that their memory can be freed
 * together. Names come in from preloadSound() and, through noteSound(), from each effect that
 * playSound() starts. unloadLevelSounds() takes out the sounds common to all levels, frees the
 * others and leaves the set empty for the next level.
 */
#include "foundation/effects/level_sounds.h"

#include "engine/engine.h"
#include "foundation/effects/sound.h"

#include <set>
#include <utility>

namespace {
// A set, so a sound that was played many times is still freed once.
std::set<std::string> inMemory;  // since the last level
}

void preloadSound(const std::vector<std::string>& files) {
    for (const auto& file : files) {
        // The sound goes straight to the audio here, past playSound(), so its name has to be noted
        // by hand or it would never be freed.
        noteSound(file);
        // A sound is read as soon as it is asked for, and this one nobody hears.
        audio().stop(audio().play(file, false, 0));
    }
}

void noteSound(const std::string& file) { inMemory.insert(file); }

void unloadLevelSounds() {
    // Drops just the notes of the common sounds; they stay loaded because unloadSound() doesn't
    // get their names. The next level may note them again.
    for (const auto& file : getPlayAreaCommonSoundList()) inMemory.erase(file);
    const std::set<std::string> sounds = std::exchange(inMemory, {});
    // unloadSound() takes a vector, hence the copy out of the set.
    unloadSound({sounds.begin(), sounds.end()});
}

const std::vector<std::string>& getPlayAreaCommonSoundList() {
    // Built at the first call and kept until the program ends, so the returned reference stays
    // valid.
    static const std::vector<std::string> sounds = {"3 star add.mp3",
                                                    "coin go effect_play area.mp3",
                                                    "common tap.mp3",
                                                    "dustbin throw.mp3",
                                                    "food burn.mp3",
                                                    "food progress finish bell.mp3",
                                                    "instruction popup open.mp3",
                                                    "levelCompleteSound.mp3",
                                                    "level complete star add.mp3",
                                                    "level fail.mp3",
                                                    "right tick.mp3",
                                                    "thinking bubble.mp3",
                                                    "timmer 15 sec.mp3",
                                                    "ui ui sub common tap.mp3",
                                                    "wrong tap.mp3",
                                                    "common tap new.mp3",
                                                    "combo 1.mp3",
                                                    "combo 2.mp3",
                                                    "combo 3.mp3",
                                                    "food give sparkle.mp3",
                                                    "TickSingle2.mp3"};
    return sounds;
}
