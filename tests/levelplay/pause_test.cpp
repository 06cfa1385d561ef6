/*
 * Opens the pause screen in the middle of a level and checks that the level beneath it stands
 * still and goes on unchanged. For this, diary() plays one seeded level with and without breaks
 * and writes down its state at fixed frames of LevelClock, so that both runs can be compared entry
 * by entry. The other tests cover what the screen offers, boosters and the switches for sounds and
 * music, and pauses that collide with the end or the change of a level.
 */
#include "engine/random.h"
#include "engine/system.h"
#include "events/achievements/achievements.h"
#include "foundation/effects/sound.h"
#include "foundation/progress/boosters.h"
#include "leveldata/kitchen_effects.h"
#include "levelplay/pause_screen.h"
#include "tests/levelplay/level_game.h"

namespace {

using namespace booster;

// Counts the frames that the level has lived, without its pauses.
class LevelClock : public Node {
public:
    LevelClock() { updateEveryFrame(); }
    void update(float) override { ++frames; }
    int frames = 0;
};

class Pauses : public LevelGame {
protected:
    Node* pauseScreen() const { return strip().child(PauseScreen::ownTag); }

    void pause() {
        stage().backKey();
        pass(2);
        ASSERT_TRUE(pauseScreen());
    }
    // A place of the pause screen's layout, and time for the answer.
    void tapLayout(Vec2 at) {
        tap(at);
        pass(0.3f);
    }

    // Puts all that the comparison looks at into one text. Patience is rounded to a tenth of a
    // percent, so smaller differences go unnoticed.
    std::string whatIsThere() const {
        std::string all = formatted("%d coins, %d reached", panel().score().earnCoin(), panel().score().reached());
        for (const PTCustPopup* const one : panel().counter().places()) {
            all += formatted(" | %s", one->isFree() ? "free" : one->isWaiting() ? "waits" : "walks");
            for (const int dish : one->getActivityList()) all += formatted(" %d", dish);
            all += formatted(" %.1f%% mood %d", one->getCustPercentage(), one->getCustomerMood());
        }
        return all;
    }

    // The same player plays the same level. What is there after every quarter of a second.
    std::vector<std::string> diary(const std::vector<int>& pauseFrames) {
        // Has to come before the level is built, so that each run draws the same random numbers.
        seedRandom(7);
        play({.goals = {Goal::Coins, Goal::Seconds},
              .values = {1, 60},
              .orders = {{egg, salad}, {salad}, {egg, egg, salad}, {egg}},
              .patience = 9});
        // A child of the level, so it stops when the level does. A step that doesn't raise its
        // count is how the loop below notices a pause.
        const auto* clock = level().add(std::make_unique<LevelClock>());
        std::vector<std::string> days;
        while (end == End::None) {
            const int before = clock->frames;
            engine.step(1.0f / 60);
            if (clock->frames == before) {  // a break: the player goes on after a while
                pass(1);
                stage().backKey();
                passUntil([&] { return clock->frames > before; }, 1);
            }
            // Everything below hangs on the frames that the level has lived and not on the steps
            // of the engine, so a break doesn't shift an entry or a tap.
            const int seen = clock->frames;
            if (seen % 15 == 0) days.push_back(whatIsThere());
            // 97 is odd, so the taps alternate: an egg at frame 97, a salad at 194, an egg at 291.
            if (seen % 97 == 0) serve(seen % 2 ? egg : salad);
            if (std::find(pauseFrames.begin(), pauseFrames.end(), seen) != pauseFrames.end()) stage().backKey();
        }
        return days;
    }
};

TEST_F(Pauses, ChangeNothingButTheTimeOfDay) {
    const auto undisturbed = diary({});
    // Sixty seconds with four entries each come to about 240, so a level that ended early is
    // noticed here.
    EXPECT_GT(undisturbed.size(), 200u);
    std::vector<int> often;
    for (int frame = 50; frame < 3600; frame += 61) {
        // Reckons with 19 more frames of the level after the back key. Frame 50 leads to 69, which
        // is 28 before the tap at 97, and is kept; frame 172 leads to 191, only 3 before the tap
        // at 194, and is left out.
        const int untilServing = 97 - (frame + 19) % 97;
        if (untilServing > 6 && untilServing < 96) often.push_back(frame);  // no tap is lost to the pause screen
    }
    const auto disturbed = diary(often);
    ASSERT_EQ(undisturbed.size(), disturbed.size());
    for (std::size_t i = 0; i < undisturbed.size(); ++i) ASSERT_EQ(undisturbed[i], disturbed[i]) << i;
}

TEST_F(Pauses, LetThePlayerTakeBoostersForTheRestOfTheLevel) {
    setReachLevel(3, 16);  // 19 levels: no burning and instant cooking are unlocked, double coins isn't
    for (const int booster : {noBurn, instaCook, doubleCoins}) addBooster(booster, 1);
    play({});
    pause();
    tapLayout({464, 253});  // no burning: on
    tapLayout({567, 253});  // instant cooking: on and off again
    tapLayout({567, 253});
    tapLayout({674, 253});  // tells when it will be unlocked
    EXPECT_EQ(getBooster(noBurn), 1) << "not before the player goes on";
    // Goes on with the level; only now is the chosen booster paid for and switched on.
    tapLayout({678, 130});
    pass(1);
    EXPECT_FALSE(pauseScreen());
    EXPECT_EQ(PTGLV::instance().getEnableBoosters(), std::vector{noBurn});
    EXPECT_EQ(getBooster(noBurn), 0);
    EXPECT_EQ(getBooster(instaCook), 1);
    constexpr int fiveTimes = 6;
    // One booster was used. The one that was switched on and off again doesn't count.
    EXPECT_EQ(getAchievementPercentage(fiveTimes), 20);

    // Whoever looks in again doesn't pay again.
    pause();
    EXPECT_EQ(find(pauseScreen(), "PT_NSSLSBoostTick.png")->opacity(), 255) << "none is left, but this one runs";
    tapLayout({464, 253});
    tapLayout({678, 130});
    EXPECT_EQ(PTGLV::instance().getEnableBoosters(), std::vector{noBurn});
}

TEST_F(Pauses, HideTheKitchensSparks) {
    play({});
    HintForItems(&level(), level().plate(egg));
    pause();
    EXPECT_EQ(level().children().back().get(), &strip()) << "what is drawn last lies in front";
}

TEST_F(Pauses, TurnSoundsAndMusicOffAndOn) {
    play({});
    pause();
    for (const bool on : {false, true}) {
        tap({627, 484});
        // Looks while the click can still be playing, which is why the line above uses tap() and
        // not tapLayout() with its 0.3 seconds.
        pass(0.05f);
        const auto isClick = [](const auto& sound) {
            return sound.file == "ui ui sub common tap.mp3" && sound.volume > 0 && !sound.paused;
        };
        EXPECT_EQ(std::ranges::any_of(audio().playing(), isClick), on) << "the switch is heard when it turns sounds on";
        pass(1);
        tapLayout({627, 426});
        EXPECT_EQ(effects > 0, on);
        EXPECT_EQ(settings().getFloat("Setting_music"), on ? 1 : 0);
    }
}

TEST_F(Pauses, OneThatTheLevelsEndOvertookDoesNotHoldTheLeavingWindow) {
    play({});
    stage().backKey();
    // That is 15 frames, fewer than the 19 that diary's pauses reckon with, so the level fails
    // while the pause is still on its way.
    pass(0.25f);
    panel().SpecialTargetFail({});
    panel().ResumeAfterExtraChance();
    level().child(PlayScene::resultTag)->run(seq(wait(0.1f), ::remove()));
    pass(1);
    EXPECT_FALSE(panel().levelIsOver());
    EXPECT_FALSE(pauseScreen());
}

TEST_F(Pauses, WhatTheyHoldIsNotHeardInTheNextLevel) {
    play({});
    Sound_FoodBurn();
    pause();
    // Replaces the level while its pause is still open and holds the burning sound.
    play({});
    pause();
    // Closing this pause lets held sounds go on, and the one from the level before must not be
    // among them.
    stage().backKey();
    pass(0.3f);
    EXPECT_EQ(std::ranges::count(audio().playing(), "food burn.mp3", &Audio::Playing::file), 0);
}

// The sanitizers tell if anything is left behind.
TEST_F(Pauses, ALevelCanBeLeftAtAnyMoment) {
    upward().ExitScreen = [] { return std::make_unique<Node>(); };
    for (const int booster : {instaServe, lollipop, magicServe, noBurn}) addBooster(booster, 100);
    setReachLevel(3, 20);
    for (int visit = 0; visit < 40; ++visit) {
        // A visit that fails can be repeated with the same taps.
        seedRandom(static_cast<std::uint32_t>(visit));
        show({.goals = {Goal::Likes, Goal::Seconds, Goal::NoLostCustomer},
              .values = {3, 25},
              .orders = {{egg, salad}, {salad}},
              .patience = 6});
        if (visit % 4 == 0) PTGLV::instance().enableBooster(noBurn);
        for (int taps = randomInt(0, 60); taps > 0; --taps) {
            pass(randomBetween(0.1f, 1));
            tap({randomBetween(0, 1136), randomBetween(0, 640)});
            tap(strip().slotPosition(visit % 2 ? instaServe : lollipop));
            serve(taps % 2 ? egg : salad);
            if (taps % 9 == 0) stage().backKey();
        }
    }
    // The visits replace each other's scenes; the last one has to be taken down here, and the
    // frames after it give anything that outlived it a chance to run.
    emptyScene();
    pass(0.1f);
}

}  // namespace
