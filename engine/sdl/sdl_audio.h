#pragma once

#include "engine/audio.h"

#include <SDL_mixer.h>

#include <map>
#include <memory>

// Plays through the machine's sound card. Several copies of a sound may play at once.
class SdlAudio : public Audio {
public:
    // Null, with a line in the log, on a machine without a usable sound card.
    static std::unique_ptr<SdlAudio> open();
    ~SdlAudio() override;

    int play(const std::string& file, bool loop, float volume) override;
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

    SdlAudio() = default;
    Sound load(const std::string& file);
    int channelOf(int id) const;

    std::map<std::string, Sound> loaded_;
    std::map<int, Sounding> sounding_;  // by the mixer's channel
    int lastId_ = 0;
};
