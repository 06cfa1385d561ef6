/*
 * Plays sounds on mixer channels and music on the mixer's one music stream. play() lists a sound
 * in sounding_ and asks the loader for it if it is not ready; beginThoseReady(), called by play()
 * and step(), clears away what has ended and gives channels to what has been read. stop() moves a
 * running sound to fading_, which holds its samples until the mixer has faded them out. Sounds and
 * music take their ids from one counter, so calls with an id try isMusic() first.
 */
#include "engine/sdl/sdl_audio.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "engine/tones.h"

#include <algorithm>
#include <cmath>

namespace {

// Cut off anywhere, a sound clicks, so it fades for a moment. Answers how many samples of that are left, or less than
// none once the channel has ended by itself.
std::shared_ptr<std::atomic<int>> fadeOut(int channel) {
    using Left = std::shared_ptr<std::atomic<int>>;
    // A two-hundredth of a second, 5 ms, counted in pairs of left and right samples.
    constexpr int all = samplesPerSecond / 200;
    // The mixer runs this on its own audio thread while the game reads the count, hence the
    // atomic.
    const auto fade = [](int, void* buffer, int bytes, void* fading) {
        auto* sample = static_cast<Sint16*>(buffer);
        std::atomic<int>& left = **static_cast<Left*>(fading);
        for (int pairs = bytes / 4; pairs > 0; --pairs) {
            // Both sides of a pair get the same factor. If `all` is 220 and 110 are left, a sample
            // of 1000 becomes 500; at 0 the rest is silence.
            for (int side = 0; side < 2; ++side, ++sample) *sample = static_cast<Sint16>(*sample * left / all);
            if (left > 0) --left;
        }
    };
    const Left left = std::make_shared<std::atomic<int>>(all);
    // Called by the mixer when the channel ends or is halted. It frees the mixer's own reference
    // to the count, and -1 tells beginThoseReady() that the channel is no longer this sound's to
    // halt.
    const auto forget = [](int, void* fading) {
        const std::unique_ptr<Left> ended(static_cast<Left*>(fading));
        **ended = -1;
    };
    Mix_RegisterEffect(channel, fade, forget, new Left(left));
    return left;
}

int loudness(float volume) { return static_cast<int>(std::lround(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME)); }

}  // namespace

std::unique_ptr<SdlAudio> SdlAudio::open() {
    // With no changes allowed, the mixer converts to the card's format itself, so fadeOut() can
    // count on 16-bit stereo, four bytes a pair.
    if (Mix_OpenAudioDevice(samplesPerSecond, AUDIO_S16SYS, 2, 1024, nullptr, 0) != 0) {
        logLine("No sound: %s.", Mix_GetError());
        return nullptr;
    }
    return std::unique_ptr<SdlAudio>(new SdlAudio);
}

// Null when there is neither a file nor a stand-in.
std::shared_ptr<Sound> SdlAudio::find(const std::string& file) {
    const std::string path = files().resolve(file);
    const Tone* const standIn = toneFor(file);
    if (path.empty() && !standIn) return nullptr;
    std::shared_ptr<Sound>& sound = known_[file];
    if (!sound || sound->path != path) {  // the file may have come after its stand-in was heard
        sound = std::make_shared<Sound>();
        sound->path = path;
        sound->standIn = standIn;
    }
    return sound;
}

int SdlAudio::play(const std::string& file, bool loop, float volume) {
    std::shared_ptr<Sound> sound = find(file);
    if (!sound) return nothing;
    if (!sound->ready) loader_.load(sound);
    sounding_.push_back({{++lastId_, file, loop, volume, false}, std::move(sound)});
    beginThoseReady();
    return lastId_;
}

void SdlAudio::beginThoseReady() {
    // Goes first, so that channels halted here are free for the sounds below. Below 0 the channel
    // may already play something else and is left alone.
    std::erase_if(fading_, [](const Fading& one) {
        const int left = *one.left;
        if (left == 0) Mix_HaltChannel(one.channel);
        return left <= 0;
    });
    // Before it has a channel, a sound goes only if reading it brought no samples. A paused
    // channel still counts as playing, so its sound stays.
    std::erase_if(sounding_, [](const Sounding& one) {
        return one.channel == nothing ? one.sound->ready && !one.sound->samples : !Mix_Playing(one.channel);
    });
    for (Sounding& one : sounding_) {
        if (one.channel != nothing || one.paused || !one.sound->ready) continue;
        one.channel = Mix_GroupAvailable(-1);
        if (one.channel < 0) {
            // All are busy: with 8 channels, the new sound takes number 8, the first of those
            // added by growing to 16.
            one.channel = Mix_AllocateChannels(-1);
            Mix_AllocateChannels(2 * one.channel);
        }
        // A channel keeps the volume of its last sound, so it is set before playing.
        Mix_Volume(one.channel, loudness(one.volume));
        Mix_PlayChannel(one.channel, one.sound->samples.get(), one.loop ? -1 : 0);
    }
}

int SdlAudio::playMusic(const std::string& file, float volume) {
    music_.reset();
    const std::string path = files().resolve(file);
    Stream stream(path.empty() ? nullptr : Mix_LoadMUS(path.c_str()), Mix_FreeMusic);
    Mix_VolumeMusic(loudness(volume));
    if (!stream || Mix_PlayMusic(stream.get(), -1) != 0) return play(file, true, volume);  // its stand-in
    music_ = Music{{++lastId_, file, true, volume, false}, std::move(stream)};
    return lastId_;
}

void SdlAudio::pauseMusic(bool paused) {
    if (!music_) return;
    paused ? Mix_PauseMusic() : Mix_ResumeMusic();
    music_->paused = paused;
}

// The pointer holds only until sounding_ next changes.
SdlAudio::Sounding* SdlAudio::find(int id) {
    const auto found = std::ranges::find(sounding_, id, &Sounding::id);
    return found == sounding_.end() ? nullptr : &*found;
}

void SdlAudio::stop(int id) {
    if (isMusic(id)) return music_.reset();
    Sounding* const one = find(id);
    if (!one) return;
    if (one->channel != nothing) {
        // A paused channel is not mixed, so its fade would never run down; it is halted at once
        // instead.
        if (!one->paused) fading_.push_back({one->sound, one->channel, fadeOut(one->channel)});
        if (one->paused) Mix_HaltChannel(one->channel);
    }
    std::erase_if(sounding_, [id](const Sounding& other) { return other.id == id; });
}

void SdlAudio::setVolume(int id, float volume) {
    if (isMusic(id)) {
        Mix_VolumeMusic(loudness(volume));
        music_->volume = volume;
        return;
    }
    Sounding* const one = find(id);
    if (!one) return;
    one->volume = volume;
    if (one->channel != nothing) Mix_Volume(one->channel, loudness(volume));
}

void SdlAudio::pauseAll() {
    pauseMusic(true);
    Mix_Pause(-1);
    // Marks sounds still without a channel too, or beginThoseReady() would start them during the
    // pause.
    for (Sounding& one : sounding_) one.paused = true;
}

void SdlAudio::resume(int id) {
    if (isMusic(id)) return pauseMusic(false);
    Sounding* const one = find(id);
    if (!one) return;
    one->paused = false;
    if (one->channel != nothing) Mix_Resume(one->channel);
}

void SdlAudio::resumeAll() {
    pauseMusic(false);
    Mix_Resume(-1);
    for (Sounding& one : sounding_) one.paused = false;
}

void SdlAudio::forget(const std::string& file) { known_.erase(file); }

void SdlAudio::step(float) { beginThoseReady(); }

std::vector<Audio::Playing> SdlAudio::playing() const {
    std::vector<Playing> result;
    if (music_) result.push_back(*music_);
    result.insert(result.end(), sounding_.begin(), sounding_.end());
    return result;
}
