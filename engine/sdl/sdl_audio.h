#pragma once

#include "engine/audio.h"
#include "engine/sdl/sound_loader.h"

#include <SDL_mixer.h>

#include <atomic>
#include <map>
#include <memory>
#include <optional>

// Plays through the machine's sound card. Several copies of a sound may play at once. The first time it is asked for, a
// sound is read while the game goes on, and begins a little later.
class SdlAudio : public Audio {
public:
    // Null, with a line in the log, on a machine without a usable sound card.
    static std::unique_ptr<SdlAudio> open();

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
    struct Sounding : Playing {
        std::shared_ptr<Sound> sound;  // outlives a forget()
        int channel = nothing;         // of the mixer, once it has begun
    };
    struct Fading {  // stopped a moment ago
        std::shared_ptr<Sound> sound;
        int channel;
        std::shared_ptr<std::atomic<int>> left;
    };
    using Stream = std::unique_ptr<Mix_Music, decltype(&Mix_FreeMusic)>;
    struct Music : Playing {
        Stream stream;  // falls silent when it is freed
    };
    struct Mixer {
        ~Mixer() { Mix_CloseAudio(); }
    };

    SdlAudio() = default;
    std::shared_ptr<Sound> find(const std::string& file);
    Sounding* find(int id);
    void beginThoseReady();
    bool isMusic(int id) const { return music_ && music_->id == id; }
    void pauseMusic(bool paused);

    Mixer mixer_;  // closed when all below is silent
    SoundLoader loader_;
    std::map<std::string, std::shared_ptr<Sound>> known_;
    std::vector<Sounding> sounding_;
    std::vector<Fading> fading_;
    std::optional<Music> music_;
    int lastId_ = 0;
};
