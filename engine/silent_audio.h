#pragma once

#include "engine/audio.h"

// The sounds of a game without a sound card: heard by nobody, but they begin, go on and end in game time.
class SilentAudio : public Audio {
public:
    int play(const std::string& file, bool loop, float volume) override;
    void stop(int id) override;
    void setVolume(int id, float volume) override;
    void pauseAll() override;
    void resume(int id) override;
    void resumeAll() override;
    void forget(const std::string&) override {}
    void step(float seconds) override;
    std::vector<Playing> playing() const override;

private:
    struct Sound : Playing {
        float left;  // seconds
    };
    Sound* find(int id);

    std::vector<Sound> sounds_;
    int lastId_ = 0;
};
