#include "engine/sdl/sdl_audio.h"
#include "engine/silent_audio.h"
#include "engine/tones.h"
#include "tests/support/game.h"

#include <algorithm>
#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <thread>

namespace {

using AudioTest = GameTest;

using namespace std::string_view_literals;
// The sv suffix takes the length from the literal, so the zero bytes are kept; a plain pointer to
// characters would end at the first of them.
constexpr auto waveHeader =  // of 0x1000 bytes
    "RIFF\x24\x10\0\0WAVEfmt \x10\0\0\0\1\0\1\0\x44\xac\0\0\x88\x58\1\0\2\0\x10\0data\0\x10\0\0"sv;

// Sorting makes the result independent of the order of play, so the expected lists have to be
// sorted too; capitals come before small letters.
std::vector<std::string> heard() {
    std::vector<std::string> names;
    for (const auto& sound : audio().playing()) {
        if (!sound.paused) names.push_back(sound.file);
    }
    std::ranges::sort(names);
    return names;
}
using Names = std::vector<std::string>;

TEST_F(AudioTest, HasAStandInForTheGamesSounds) {
    for (const char* name : {
             "3 star add.mp3",
             "ALL CUSTOMER BOOSTER SPARKLE.mp3",
             "COIN ADD SPARKLE.mp3",
             "CREAM ADD_COMMON.mp3",
             "DUSTBIN THROW_COMMON.mp3",
             "HEART BREAK.mp3",
             "TickSingle2.mp3",
             "all popup open.mp3",
             "christmas playarea music_qv.mp3",
             "coin go effect_play area.mp3",
             "combo 1.mp3",
             "combo 2.mp3",
             "combo 3.mp3",
             "common tap new.mp3",
             "common tap.mp3",
             "common tap_tap.mp3",
             "donut plate pick_truck 1.mp3",
             "extra item add_ZQD.mp3",
             "food burn.mp3",
             "food give sparkle.mp3",
             "food progress finish bell.mp3",
             "instruction popup open.mp3",
             "level complete star add.mp3",
             "level fail.mp3",
             "levelCompleteSound.mp3",
             "mixer run_truck 1.mp3",
             "play button.mp3",
             "prawn steam_7_new year party.mp3",
             "purchase tap.mp3",
             "right tick.mp3",
             "soup boil_coconut truck.mp3",
             "start screen in.mp3",
             "thinking bubble.mp3",
             "timmer 15 sec.mp3",
             "ui popup blink.mp3",
             "ui ui sub common tap.mp3",
             "wheel spin.mp3",
             "wrong tap.mp3",
         }) {
        const Tone* tone = toneFor(name);
        ASSERT_TRUE(tone) << name;
        // The bounds ask for a tone that is neither next to silent nor close to 32767, the limit
        // of a 16-bit sample.
        const int loudest = std::ranges::max(samples(*tone));
        EXPECT_GT(loudest, 1000) << name;
        EXPECT_LT(loudest, 30000) << name;
    }
    for (const char* name : {"", ".mp3", "missing.mp3", "common tap.png", "music"}) {
        EXPECT_FALSE(files().exists(name)) << name;
        EXPECT_EQ(audio().play(name, false, 1), Audio::nothing) << name;
    }
}

TEST_F(AudioTest, EndsSoundsInGameTimeAndGoesOnWithLoops) {
    audio().play("PLAY AREA MUSIC.mp3", true, 1);
    audio().play("common tap.mp3", false, 1);
    const int clock = audio().play("timmer 15 sec.mp3", false, 1);
    pass(2);
    EXPECT_EQ(heard(), (Names{"PLAY AREA MUSIC.mp3", "timmer 15 sec.mp3"}));

    audio().pauseAll();
    // The minute of pause does not count for the clock. It has played 2 seconds before and 12
    // after, 14 in all, and is still heard; 2 more bring it to 16 and past its end. The music
    // stays paused until resumeAll.
    pass(60);
    audio().resume(clock);
    pass(12);
    EXPECT_EQ(heard(), Names{"timmer 15 sec.mp3"});
    pass(2);
    EXPECT_EQ(heard(), Names{});
    audio().resumeAll();
    EXPECT_EQ(heard(), Names{"PLAY AREA MUSIC.mp3"});
}

TEST_F(AudioTest, PlaysThroughTheSoundCard) {
    // SDL reads the driver's name when the device is opened, so it has to be set before that.
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    TemporaryFolder folder;
    std::ofstream(folder.path() + "/common tap.mp3") << "no sound at all";
    files().addSearchFolder(folder.path());
    engine.audio = SdlAudio::open();
    ASSERT_TRUE(engine.audio);

    const int music = audio().play("PLAY AREA MUSIC.mp3", true, 0.5f);
    EXPECT_EQ(audio().play("missing.mp3", false, 1), Audio::nothing);
    std::vector<int> taps;
    for (int i = 0; i < 20; ++i)
        taps.push_back(audio().play("common tap.mp3", true, 1));  // more than the mixer starts with
    EXPECT_EQ(heard().size(), 21u);

    audio().pauseAll();
    audio().resume(music);
    EXPECT_EQ(heard(), Names{"PLAY AREA MUSIC.mp3"});
    audio().resumeAll();
    // Forgetting a file must not cut off the sounds that are playing from it: the 20 taps and the
    // music are still there.
    audio().forget("common tap.mp3");
    audio().step(1);
    EXPECT_EQ(heard().size(), 21u);
    for (const int tap : taps) audio().stop(tap);
    audio().stop(Audio::nothing);
    audio().setVolume(music, 0);
    EXPECT_EQ(heard(), Names{"PLAY AREA MUSIC.mp3"});
    EXPECT_EQ(audio().playing().front().volume, 0);
}

// Reading a long sound takes as long as several frames, so it begins a little after it was asked for.
TEST_F(AudioTest, ReadsSoundsWhileTheGameGoesOn) {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    TemporaryFolder folder;
    files().addSearchFolder(folder.path());
    engine.audio = SdlAudio::open();
    ASSERT_TRUE(engine.audio);
    const auto sounding = [](int count) {
        // Tries for up to 2000 times 5 milliseconds, or 10 seconds. A step of 0 lets sounds that
        // have been read begin without moving game time on. Mix_Playing also counts paused
        // channels.
        for (int tries = 0; tries < 2000 && Mix_Playing(-1) != count; ++tries) {
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
            audio().step(0);
        }
        return Mix_Playing(-1) == count;
    };
    audio().play("common tap.mp3", true, 1);
    EXPECT_TRUE(sounding(1)) << "its stand-in";

    std::string silence;  // of 8 seconds
    // An MP3 frame of this kind holds 1152 samples, so 306 of them at 44100 a second last 7.99
    // seconds.
    for (int frame = 0; frame < 306; ++frame) silence += "\xff\xfb\x90" + std::string(414, '\0');
    for (const char* const name : {"/common tap.mp3", "/oven.mp3"}) std::ofstream(folder.path() + name) << silence;

    const int stopped = audio().play("common tap.mp3", false, 1);
    // This sound and the next are stopped right after they were asked for, and must not begin when
    // their files have been read.
    audio().stop(stopped);
    audio().stop(audio().play("oven.mp3", false, 1));
    audio().forget("oven.mp3");
    const int paused = audio().play("oven.mp3", false, 1);
    audio().pauseAll();
    audio().play("common tap.mp3", false, 1);
    EXPECT_TRUE(sounding(2));
    EXPECT_EQ(heard(), Names{"common tap.mp3"});
    // A sample on two channels of 16 bits takes 4 bytes, and the 44100 bytes of tolerance are a
    // quarter of a second.
    EXPECT_NEAR(Mix_GetChunk(1)->alen, 8 * 44100 * 4, 44100)
        << "the file has come, and is heard in place of its stand-in";
    audio().resume(paused);
    EXPECT_TRUE(sounding(3));
    EXPECT_EQ(heard(), (Names{"common tap.mp3", "oven.mp3"}));
}

TEST_F(AudioTest, HearsAWaveThatLooksLikeAnMp3Within) {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    TemporaryFolder folder;
    // The data consists of MP3 frames, cut to the length that the header states. Going by the
    // content would give another length than twice 0x1000 bytes.
    std::string samples;
    while (samples.size() < 0x1000) samples += "\xff\xfb\x90" + std::string(414, '\0');
    std::ofstream(folder.path() + "/hum.wav") << waveHeader << samples.substr(0, 0x1000);
    files().addSearchFolder(folder.path());
    engine.audio = SdlAudio::open();
    ASSERT_TRUE(engine.audio);
    audio().play("hum.wav", true, 1);
    while (!Mix_Playing(-1)) audio().step(0);
    EXPECT_EQ(Mix_GetChunk(0)->alen, 0x2000) << "as long as it was, on two channels";
}

TEST_F(AudioTest, ASoundThatIsCutOffDoesNotClick) {
    TemporaryFolder folder;
    const std::string record = folder.path() + "/record";
    // The disk driver writes what would be heard into a file, which the test reads back sample by
    // sample.
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", record.c_str(), 1);
    setenv("SDL_DISKAUDIODELAY", "1", 1);
    std::ofstream(folder.path() + "/hum.wav") << waveHeader << std::string(0x1000, '\x20');
    files().addSearchFolder(folder.path());
    engine.audio = SdlAudio::open();
    ASSERT_TRUE(engine.audio);
    const int hum = audio().play("hum.wav", true, 1);
    while (!Mix_Playing(-1)) audio().step(0);
    const auto begun = std::filesystem::file_size(record);
    while (std::filesystem::file_size(record) < begun + 0x10000) std::this_thread::yield();
    audio().stop(hum);
    // For the game the sound is over at once, while its channel goes on until it has faded out,
    // which the loop below waits for.
    EXPECT_TRUE(audio().playing().empty());
    while (Mix_Playing(-1)) audio().step(0);
    // Replacing the audio closes the SDL one, so nothing more is written while the record is read.
    engine.audio = std::make_unique<SilentAudio>();

    std::ifstream recorded(record, std::ios::binary);
    int loudest = 0, steepest = 0, before = 0;
    // Each read takes one sample for both channels, and the first channel is enough. Only falls
    // are measured, because the cut at the end is what matters and the sound may begin with a
    // jump.
    for (std::int16_t both[2]; recorded.read(reinterpret_cast<char*>(both), sizeof both); before = both[0]) {
        loudest = std::max<int>(loudest, both[0]);
        steepest = std::max(steepest, before - both[0]);
    }
    // Two bytes of 0x20 make a sample of 0x2020, or 8224. A hundredth of that is 82, so the way
    // down to silence has to take more than a hundred samples; a hard cut would fall by 8224 at
    // once.
    EXPECT_EQ(loudest, 0x2020);
    EXPECT_LT(steepest, loudest / 100);
}

TEST_F(AudioTest, StreamsMusicThatIsARealFile) {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    TemporaryFolder folder;
    std::ofstream(folder.path() + "/song.wav") << waveHeader << std::string(0x1000, '\0');
    std::ofstream(folder.path() + "/map music.mp3") << "no sound at all";
    files().addSearchFolder(folder.path());
    engine.audio = SdlAudio::open();
    ASSERT_TRUE(engine.audio);
    // Mix_PlayingMusic stays true during a pause, so the pause has to be asked for separately.
    const auto streams = [] { return Mix_PlayingMusic() && !Mix_PausedMusic(); };

    const int song = audio().playMusic("song.wav", 1);
    EXPECT_TRUE(streams());
    EXPECT_EQ(heard(), Names{"song.wav"});
    audio().setVolume(song, 0.5f);
    EXPECT_EQ(Mix_VolumeMusic(-1), MIX_MAX_VOLUME / 2);
    audio().pauseAll();
    EXPECT_FALSE(streams());
    audio().resume(song);
    EXPECT_TRUE(streams());
    audio().pauseAll();
    audio().resumeAll();
    EXPECT_TRUE(streams());

    audio().pauseAll();
    // The new music begins although everything was paused, and stopping the old id afterwards must
    // not touch it.
    const int next = audio().playMusic("song.wav", 1);
    audio().stop(song);
    EXPECT_TRUE(streams()) << "neither the pause nor the id of the last one counts for it";
    audio().stop(next);
    EXPECT_FALSE(streams());

    // The file holds no music, so nothing is streamed, yet the sound counts as playing.
    audio().playMusic("map music.mp3", 1);
    EXPECT_FALSE(streams());
    EXPECT_EQ(heard(), Names{"map music.mp3"}) << "by its stand-in";
}

}  // namespace
