#pragma once

#include "engine/tones.h"

#include <SDL_mixer.h>

#include <atomic>
#include <condition_variable>
#include <memory>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A sound that is played from memory.
struct Sound {
    std::string path;               // of its file, if it has one
    const Tone* standIn = nullptr;  // played where the file can't be
    std::atomic<bool> ready = false;
    // Null if there is nothing to play. Not to be touched before it is ready.
    std::unique_ptr<Mix_Chunk, decltype(&Mix_FreeChunk)> samples{nullptr, Mix_FreeChunk};
};

// Makes sounds ready on a thread of its own: a long one takes as long as several frames. The last one asked for comes
// first, and one that nobody holds any more is left out.
class SoundLoader {
public:
    SoundLoader();
    ~SoundLoader();

    void load(const std::shared_ptr<Sound>&);

private:
    void work();

    std::mutex door_;  // guards what follows
    std::condition_variable called_;
    std::vector<std::weak_ptr<Sound>> waiting_;
    bool over_ = false;
    std::thread thread_;
};
