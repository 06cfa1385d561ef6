/*
 * Keeps a list of sounds as if they were heard: play adds an entry, step takes game time off it
 * and removes it once none is left, and the other calls find entries by id or go through the whole
 * list.
 */
#include "engine/silent_audio.h"

#include "engine/engine.h"
#include "engine/tones.h"

#include <algorithm>

SilentAudio::Sound* SilentAudio::find(int id) {
    const auto found = std::ranges::find(sounds_, id, &Sound::id);
    return found == sounds_.end() ? nullptr : &*found;
}

int SilentAudio::play(const std::string& file, bool loop, float volume) {
    if (!files().exists(file)) return nothing;
    // A real file isn't decoded for this: its stand-in says how long such a sound is.
    const Tone* tone = toneFor(file);
    // Ids count up and aren't given again, so a late stop for a sound that has ended hits no
    // other.
    const Playing playing{++lastId_, file, loop, volume, false};
    sounds_.push_back({playing, tone ? seconds(*tone) : 1});
    return lastId_;
}

void SilentAudio::stop(int id) {
    std::erase_if(sounds_, [&](const Sound& sound) { return sound.id == id; });
}

void SilentAudio::setVolume(int id, float volume) {
    if (Sound* sound = find(id)) sound->volume = volume;
}

void SilentAudio::pauseAll() {
    for (Sound& sound : sounds_) sound.paused = true;
}

void SilentAudio::resume(int id) {
    if (Sound* sound = find(id)) sound->paused = false;
}

void SilentAudio::resumeAll() {
    for (Sound& sound : sounds_) sound.paused = false;
}

void SilentAudio::step(float seconds) {
    std::erase_if(sounds_, [&](Sound& sound) {
        // Looped and paused sounds lose no time, so a loop goes on until it is stopped.
        if (sound.loop || sound.paused) return false;
        sound.left -= seconds;
        return sound.left <= 0;
    });
}

std::vector<Audio::Playing> SilentAudio::playing() const { return {sounds_.begin(), sounds_.end()}; }
