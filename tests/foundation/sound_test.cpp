/*
 * Checks the functions for music and effects against what the engine's audio says it is playing.
 * Starting a sound returns an id, and the fixture finds the sound by that id to read its volume,
 * loop and pause. Volumes are also compared with the globals and the settings that keep them. One
 * test puts its own audio into the engine to hear which files are forgotten.
 */
#include "foundation/effects/sound.h"

#include "engine/silent_audio.h"
#include "engine/trace.h"
#include "foundation/effects/level_sounds.h"
#include "foundation/globals.h"
#include "tests/support/game.h"

#include <algorithm>

namespace {

class Sound : public GameTest {
protected:
    const Audio::Playing* playing(int id) {
        // The returned pointer leads into this copy, and the next call replaces the copy, so a
        // result has to be used before playing is called again.
        heard = engine.audio->playing();
        const auto found = std::find_if(heard.begin(), heard.end(), [id](const auto& sound) { return sound.id == id; });
        return found == heard.end() ? nullptr : &*found;
    }
    std::vector<Audio::Playing> heard;
};

TEST_F(Sound, NamesWithoutAFileAreSilentToldOnceAndLeaveTheMusicAlone) {
    showTraces(true);
    testing::internal::CaptureStderr();
    const int before = playMusic("map music.mp3");
    ASSERT_NE(before, Audio::nothing);
    for (const char* name : {"", ".mp3", "nothing.txt"}) EXPECT_EQ(playSound(name, false), Audio::nothing) << name;
    // An empty name returns the id of the music that is running. An unknown one returns nothing,
    // but doesn't stop the music either.
    EXPECT_EQ(playMusic(""), before);
    EXPECT_EQ(playMusic("nothing.txt"), Audio::nothing);
    EXPECT_TRUE(playing(before));
    const std::string told = testing::internal::GetCapturedStderr();
    EXPECT_NE(told.find("nothing.txt"), std::string::npos);
    // The first and the last place are the same, so the name was told once, although an effect and
    // a piece of music both asked for it.
    EXPECT_EQ(told.find("nothing.txt"), told.rfind("nothing.txt"));
}

TEST_F(Sound, ALevelsOwnSoundsAreForgottenWithItHoweverTheyCame) {
    // Stays silent like its base and notes which files it is told to forget, in order.
    struct Listener : SilentAudio {
        void forget(const std::string& file) override { forgotten.push_back(file); }
        std::vector<std::string> forgotten;
    };
    auto listener = std::make_unique<Listener>();
    // Taken before the move below. The engine owns the listener from then on, and the reference
    // stays good while it does.
    const Listener& ear = *listener;
    engine.audio = std::move(listener);
    preloadSound({"mixer run_truck 1.mp3", "common tap.mp3", "food burn.mp3"});
    // Preloading must not be heard.
    EXPECT_TRUE(engine.audio->playing().empty());
    // This one was never preloaded, just played, and is still forgotten with the level. The tap
    // and the burning food are not a level's own, so they stay.
    playSound("soup boil_coconut truck.mp3", false);
    playSound("food burn.mp3", false);
    unloadLevelSounds();
    EXPECT_EQ(ear.forgotten, (std::vector<std::string>{"mixer run_truck 1.mp3", "soup boil_coconut truck.mp3"}));
}

TEST_F(Sound, NewMusicTakesTheOldOnesPlace) {
    const int first = playMusic("map music.mp3");
    // The same song starts afresh under a new id and the old one ends, so two never overlap.
    const int second = playMusic("map music.mp3");
    EXPECT_NE(first, second);
    EXPECT_FALSE(playing(first));
    ASSERT_TRUE(playing(second));
    EXPECT_TRUE(playing(second)->loop);
}

TEST_F(Sound, VolumesStayInRangeAndAreKept) {
    // Pairs of the volume asked for and the volume set. Too much becomes 1 and a negative one
    // becomes 0.0001, while a plain 0 stays 0. The last pair leaves 0.5 behind for the check at
    // the end.
    const std::pair<float, float> cases[] = {{1.7f, 1}, {-1, 0.0001f}, {0, 0}, {0.5f, 0.5f}};
    const int song = playMusic("map music.mp3");
    const int frying = playSound("food burn.mp3", true);
    for (const auto& [asked, set] : cases) {
        setMusicVolume(asked);
        setEffectVolume(asked);
        EXPECT_EQ(playing(song)->volume, set);
        EXPECT_EQ(playing(frying)->volume, set);
        EXPECT_EQ(EffectVolume, set);
        EXPECT_EQ(engine.settings.getFloat("MusicUserPref"), set);
        EXPECT_EQ(engine.settings.getFloat("SoundUserPref"), set);
    }
    // Silences the song but leaves the remembered volume, so it can be brought back.
    setMusicVolumeZero();
    EXPECT_EQ(playing(song)->volume, 0);
    EXPECT_EQ(MusicVolume, 0.5f);
}

TEST_F(Sound, APauseStopsEffectsButNotTheMusic) {
    const int song = playMusic("map music.mp3");
    const int frying = playSound("food burn.mp3", true);
    pauseAllEffectss();
    EXPECT_FALSE(playing(song)->paused);
    EXPECT_TRUE(playing(frying)->paused);
    resumeAllEffectss();
    EXPECT_FALSE(playing(frying)->paused);
    stopEffect(frying);
    EXPECT_FALSE(playing(frying));
}

}  // namespace
