#include "engine/sdl/sdl_audio.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "engine/tones.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace {

int loudness(float volume) { return static_cast<int>(std::lround(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME)); }

// The mixer takes two channels.
Mix_Chunk* chunkOf(const Tone& tone) {
    const auto one = samples(tone);
    const auto bytes = static_cast<Uint32>(one.size() * 2 * sizeof(Sint16));
    auto* both = static_cast<Sint16*>(SDL_malloc(bytes));
    for (std::size_t i = 0; i < one.size(); ++i) both[2 * i] = both[2 * i + 1] = one[i];
    Mix_Chunk* chunk = Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(both), bytes);
    chunk->allocated = 1;  // freed with the chunk
    return chunk;
}

}  // namespace

std::unique_ptr<SdlAudio> SdlAudio::open() {
    if (Mix_OpenAudio(samplesPerSecond, AUDIO_S16SYS, 2, 1024) != 0) {
        logLine("No sound: %s.", Mix_GetError());
        return nullptr;
    }
    return std::unique_ptr<SdlAudio>(new SdlAudio);
}

SdlAudio::~SdlAudio() {
    Mix_HaltChannel(-1);
    music_.reset();
    sounding_.clear();
    loaded_.clear();
    Mix_CloseAudio();
}

SdlAudio::Sound SdlAudio::load(const std::string& file) {
    if (const auto known = loaded_.find(file); known != loaded_.end()) return known->second;
    Mix_Chunk* chunk = nullptr;
    if (const std::string path = files().resolve(file); !path.empty()) {
        chunk = Mix_LoadWAV(path.c_str());
        if (!chunk) logLine("Can't play %s: %s.", path.c_str(), Mix_GetError());
    }
    if (!chunk) {
        const Tone* tone = toneFor(file);
        if (!tone) return nullptr;
        chunk = chunkOf(*tone);
    }
    return loaded_[file] = Sound(chunk, Mix_FreeChunk);
}

int SdlAudio::play(const std::string& file, bool loop, float volume) {
    const Sound sound = load(file);
    if (!sound) return nothing;
    int channel = Mix_GroupAvailable(-1);
    if (channel < 0) {
        channel = Mix_AllocateChannels(-1);
        Mix_AllocateChannels(2 * channel);
    }
    Mix_Volume(channel, loudness(volume));
    if (Mix_PlayChannel(channel, sound.get(), loop ? -1 : 0) < 0) return nothing;
    sounding_[channel] = {{++lastId_, file, loop, volume, false}, sound};
    return lastId_;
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

int SdlAudio::channelOf(int id) const {
    const auto found = std::ranges::find_if(sounding_, [&](const auto& s) { return s.second.id == id; });
    return found == sounding_.end() ? nothing : found->first;
}

void SdlAudio::stop(int id) {
    if (isMusic(id)) return music_.reset();
    const int channel = channelOf(id);
    if (channel == nothing) return;
    Mix_HaltChannel(channel);
    sounding_.erase(channel);
}

void SdlAudio::setVolume(int id, float volume) {
    if (isMusic(id)) {
        Mix_VolumeMusic(loudness(volume));
        music_->volume = volume;
        return;
    }
    const int channel = channelOf(id);
    if (channel == nothing) return;
    Mix_Volume(channel, loudness(volume));
    sounding_[channel].volume = volume;
}

void SdlAudio::pauseAll() {
    pauseMusic(true);
    Mix_Pause(-1);
    for (auto& [channel, sounding] : sounding_) sounding.paused = true;
}

void SdlAudio::resume(int id) {
    if (isMusic(id)) return pauseMusic(false);
    const int channel = channelOf(id);
    if (channel == nothing) return;
    Mix_Resume(channel);
    sounding_[channel].paused = false;
}

void SdlAudio::resumeAll() {
    pauseMusic(false);
    Mix_Resume(-1);
    for (auto& [channel, sounding] : sounding_) sounding.paused = false;
}

void SdlAudio::forget(const std::string& file) { loaded_.erase(file); }

void SdlAudio::step(float) {
    std::erase_if(sounding_, [](const auto& s) { return !Mix_Playing(s.first); });
}

std::vector<Audio::Playing> SdlAudio::playing() const {
    std::vector<Playing> result;
    if (music_) result.push_back(*music_);
    for (const auto& [channel, sounding] : sounding_) result.push_back(sounding);
    return result;
}
