#pragma once

#include "engine/audio.h"

#include <SDL_mixer.h>

#include <map>
#include <memory>
#include <optional>

// Plays through the machine's sound card. Several copies of a sound may play at once.
class SdlAudio : public Audio {
public:
    // Null, with a line in the log, on a machine without a usable sound card.
    static std::unique_ptr<SdlAudio> open();
    ~SdlAudio() override;

    int play(const std::string& file, bool loop, float volume) override;
    int playMusic(const std::string& file, float volume) override;
    void stop(int id) override;
    void setVolume(int id, float volume) override;
    void pauseAll() override;
    void resume(int id) override;
    void resumeAll() override;
    void forget(const std::string& file) override;
    void step(float seconds) override;
    std::vector<Playing> playing() const override;

private:
    using Sound = std::shared_ptr<Mix_Chunk>;
    struct Sounding : Playing {
        Sound sound;  // outlives a forget()
    };
    using Stream = std::unique_ptr<Mix_Music, decltype(&Mix_FreeMusic)>;
    struct Music : Playing {
        Stream stream;  // falls silent when it is freed
    };

    SdlAudio() = default;
    Sound load(const std::string& file);
    int channelOf(int id) const;
    bool isMusic(int id) const { return music_ && music_->id == id; }
    void pauseMusic(bool paused);

    std::map<std::string, Sound> loaded_;
    std::map<int, Sounding> sounding_;  // by the mixer's channel
    std::optional<Music> music_;
    int lastId_ = 0;
};
