/*
 * Plays sounds and music through the engine's audio and keeps their volumes. Every name is checked
 * by isSound() first; effects are then noted with the level's sounds, while music is not and so
 * outlives the level. MusicId tells the music apart from the effects wherever the two are treated
 * differently. A volume change is limited to its range, applied to what is playing and saved at
 * once.
 */
#include "foundation/effects/sound.h"

#include "engine/engine.h"
#include "engine/trace.h"
#include "foundation/effects/level_sounds.h"
#include "foundation/globals.h"

#include <set>

namespace {

// "a.mp3"; anything shorter is a name that was never filled in.
constexpr std::size_t shortestName = 5;

bool isSound(const std::string& file) {
    if (file.size() < shortestName) return false;
    if (files().exists(file)) return true;
    static std::set<std::string> told;
    // insert() succeeds only the first time, so a missing sound is reported once and not at every
    // play.
    if (told.insert(file).second) traceLine("The sound \"%s\" has neither a file nor a stand-in", file.c_str());
    return false;
}

// 1.7 becomes 1 and 0 stays 0, but anything below 0 becomes 0.0001, which still counts as above
// zero.
float withinRange(float volume) {
    if (volume < 0) return 0.0001f;
    return volume < 1 ? volume : 1;
}

void saveVolume(const std::string& key, float volume) {
    settings().setFloat(key, volume);
    settings().flush();
}

}  // namespace

int playSound(const std::string& file, bool loop) {
    if (!isSound(file)) return Audio::nothing;
    noteSound(file);
    return audio().play(file, loop, EffectVolume);
}

int playMusic(const std::string& file) {
    // A name too short leaves the present music on and returns its id. A longer name without a
    // file also leaves it on, but returns Audio::nothing.
    if (file.size() < shortestName) return MusicId;
    if (!isSound(file)) return Audio::nothing;
    // Must come before MusicId is overwritten, as the old music can't be stopped without its id.
    audio().stop(MusicId);
    return MusicId = audio().playMusic(file, MusicVolume);
}

void stopEffect(int id) { audio().stop(id); }

void readVolumes() {
    // Sets both the volume used for playing and the value that the switch in the settings shows.
    music = MusicVolume = withinRange(settings().getFloat("MusicUserPref", 1));
    effects = EffectVolume = withinRange(settings().getFloat("SoundUserPref", 1));
}

void setMusicVolume(float volume) {
    MusicVolume = withinRange(volume);
    audio().setVolume(MusicId, MusicVolume);
    saveVolume("MusicUserPref", MusicVolume);
}

void setEffectVolume(float volume) {
    EffectVolume = withinRange(volume);
    for (const Audio::Playing& sound : audio().playing()) {
        // The music is in the same list and has a volume of its own.
        if (sound.id != MusicId) audio().setVolume(sound.id, EffectVolume);
    }
    saveVolume("SoundUserPref", EffectVolume);
}

// MusicVolume and the saved setting stay as they are, so passing MusicVolume to setMusicVolume()
// brings the music back.
void setMusicVolumeZero() { audio().setVolume(MusicId, 0); }

void pauseAllEffectss() {
    audio().pauseAll();
    // pauseAll() takes the music along, so it is resumed right away.
    audio().resume(MusicId);
}

void resumeAllEffectss() { audio().resumeAll(); }

void unloadSound(const std::vector<std::string>& files) {
    for (const auto& file : files) audio().forget(file);
}

void ButtonSound() { playSound("ui ui sub common tap.mp3", false); }
void Sound_TapSound() { playSound("ui ui sub common tap.mp3", false); }
void Sound_CommonTap() { playSound("common tap_tap.mp3", false); }
void Sound_ItemPrepared() { playSound("food progress finish bell.mp3", false); }
void Sound_CoinAdd() { playSound("coin go effect_play area.mp3", false); }
void Sound_FoodBurn() { playSound("food burn.mp3", false); }
void PopupOpenSound() { playSound("all popup open.mp3", false); }
void PopupIn_SFX() { playSound("all popup open.mp3", false); }
