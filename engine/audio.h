#pragma once

#include <memory>
#include <string>
#include <vector>

// Plays sound files, or their stand-in tones. Without a sound card everything works but is silent: a sound that isn't
// looped then ends after its length in game time.
class Audio {
public:
    virtual ~Audio() = default;

    static constexpr int nothing = -1;

    // Returns the id of this playing, or `nothing` when there is neither a file nor a stand-in.
    virtual int play(const std::string& file, bool loop, float volume) = 0;
    // The same for a long piece, over and over. It is read while it plays; there is one at a time.
    virtual int playMusic(const std::string& file, float volume) { return play(file, true, volume); }
    virtual void stop(int id) = 0;
    virtual void setVolume(int id, float volume) = 0;
    virtual void pauseAll() = 0;
    virtual void resume(int id) = 0;
    virtual void resumeAll() = 0;
    virtual void forget(const std::string& file) = 0;  // drops the decoded sound
    virtual void step(float seconds) = 0;

    struct Playing {
        int id;
        std::string file;
        bool loop;
        float volume;
        bool paused;
    };
    virtual std::vector<Playing> playing() const = 0;
};
