#include "engine/sdl/sound_loader.h"

#include "engine/system.h"

#include <mpg123.h>

#include <array>
#include <fstream>

namespace {

// Takes the memory over, which came from SDL.
Mix_Chunk* chunkOf(void* samples, std::size_t bytes) {
    Mix_Chunk* chunk = Mix_QuickLoad_RAW(static_cast<Uint8*>(samples), static_cast<Uint32>(bytes));
    chunk->allocated = 1;  // freed with the chunk
    return chunk;
}

// The mixer takes two channels.
Mix_Chunk* chunkOf(const Tone& tone) {
    const auto one = samples(tone);
    const std::size_t bytes = one.size() * 2 * sizeof(Sint16);
    auto* both = static_cast<Sint16*>(SDL_malloc(bytes));
    for (std::size_t i = 0; i < one.size(); ++i) both[2 * i] = both[2 * i + 1] = one[i];
    return chunkOf(both, bytes);
}

// By its tags or its first frame. In loud sounds of any other kind, too, the reader finds what looks like frames.
bool isMp3(const std::string& path) {
    std::string start(3, ' ');
    std::ifstream(path, std::ios::binary).read(start.data(), 3);
    // A frame starts with eleven set bits, so 0xff 0xfb passes and 0xff 0x7b doesn't. A file that
    // can't be opened leaves the three spaces and fails both tests.
    return start == "ID3" || (start[0] == '\xff' && (start[1] & 0xe0) == 0xe0);
}

// The mixer could read these, too, but lets nothing be heard or started meanwhile. Null for other kinds of files.
Mix_Chunk* readMp3(const std::string& path) {
    if (!isMp3(path)) return nullptr;
    const std::unique_ptr<mpg123_handle, decltype(&mpg123_delete)> file(mpg123_new(nullptr, nullptr), mpg123_delete);
    mpg123_param(file.get(), MPG123_ADD_FLAGS, MPG123_QUIET, 0);
    long rate = 0;
    int channels = 0, encoding = 0;
    if (mpg123_open_fixed(file.get(), path.c_str(), MPG123_STEREO, MPG123_ENC_SIGNED_16) != MPG123_OK ||
        mpg123_getformat(file.get(), &rate, &channels, &encoding) != MPG123_OK) {
        return nullptr;
    }
    const std::unique_ptr<SDL_AudioStream, decltype(&SDL_FreeAudioStream)> stream(
        SDL_NewAudioStream(AUDIO_S16SYS, 2, static_cast<int>(rate), AUDIO_S16SYS, 2, samplesPerSecond),
        SDL_FreeAudioStream);
    std::array<Sint16, 16384> part;
    std::size_t bytes = 0;
    // The number of bytes ends the loop, not the result code, so last samples that arrive together
    // with an end code still count.
    do {
        mpg123_read(file.get(), part.data(), sizeof part, &bytes);
        SDL_AudioStreamPut(stream.get(), part.data(), static_cast<int>(bytes));
    } while (bytes > 0);
    // Resampling holds some samples back; without the flush the end of the sound would be missing.
    SDL_AudioStreamFlush(stream.get());
    const int length = SDL_AudioStreamAvailable(stream.get());
    if (length <= 0) return nullptr;
    void* const samples = SDL_malloc(static_cast<std::size_t>(length));
    SDL_AudioStreamGet(stream.get(), samples, length);
    return chunkOf(samples, static_cast<std::size_t>(length));
}

Mix_Chunk* read(const std::string& path) {
    if (Mix_Chunk* const chunk = readMp3(path)) return chunk;
    Mix_Chunk* const chunk = Mix_LoadWAV(path.c_str());
    if (!chunk) logLine("Can't play %s: %s.", path.c_str(), Mix_GetError());
    return chunk;
}

}  // namespace

SoundLoader::SoundLoader() : thread_([this] { work(); }) {}

SoundLoader::~SoundLoader() {
    {
        // Set under the lock, or the worker could miss the call between its test and its sleep.
        const std::lock_guard lock(door_);
        over_ = true;
    }
    called_.notify_one();
    thread_.join();
}

void SoundLoader::load(const std::shared_ptr<Sound>& sound) {
    const std::lock_guard lock(door_);
    waiting_.push_back(sound);
    called_.notify_one();
}

void SoundLoader::work() {
    std::unique_lock lock(door_);
    while (true) {
        called_.wait(lock, [this] { return over_ || !waiting_.empty(); });
        // Tested before the queue, so sounds still waiting are dropped and join waits for one
        // decoding at most.
        if (over_) return SDL_TLSCleanup();
        // Holding it keeps the sound alive while it is decoded.
        const std::shared_ptr<Sound> sound = waiting_.back().lock();
        waiting_.pop_back();
        if (!sound || sound->ready) continue;
        lock.unlock();
        if (!sound->path.empty()) sound->samples.reset(read(sound->path));
        if (!sound->samples && sound->standIn) sound->samples.reset(chunkOf(*sound->standIn));
        // Set last, and even without samples: whoever reads true here may touch them.
        sound->ready = true;
        lock.lock();
    }
}
