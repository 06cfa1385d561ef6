/*
 * Offers a way to go on with a level that is lost. The reason for the loss picks one of the
 * offers, and the player earns it by a booster, diamonds or a video. Each of these ends in goOn,
 * which raises the goal, notes the choice in goesOn_ and closes the window. What follows the
 * closing depends on that note.
 */
#include "results/ch_second_chance.h"

#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/ptglv.h"
#include "levelplay/play_scene.h"
#include "levelplay/pt_pa_top_panel.h"
#include "results/after_level.h"
#include "results/level_fail.h"

#include <array>

struct ChanceOffer {
    int booster;
    const char* title;
    const char* text;
    int more;         // seconds or customers
    int moreByVideo;  // for a video it is less
};

namespace {

constexpr int price = 50;  // diamonds
constexpr float icon = 46;
const ButtonLook look{.letters = 38};

// By the reason why the level is lost.
constexpr std::array<ChanceOffer, 3> offers{{
    {booster::extraTime, "Extra Time", "Give you 30 more seconds", 30, 10},
    {booster::extraCustomers, "More Customer", "Give you 3 more customer", 3, 1},
    {booster::extraChance, "Extra Chance", "Give you a second chance to make things right", 0, 0},
}};

}  // namespace

CHSecondChance::CHSecondChance(PlayScene& scene)
    : scene_(scene), offer_(offers.at(static_cast<std::size_t>(PTGLV::instance().getFailReason()))) {
    frame("Sc9Pop_BG.png", {560, 420});
    title(offer_.title);
    picture(getBoostBIGImageName(offer_.booster), {568, 410});
    text(offer_.text, {568, 305}, {.box = {460, 80}});

    // One video is allowed until goToLevel clears the flag. With it the buttons stand at 448 and
    // 688, evenly about 568.
    const bool withVideo = !isSecondChanceWatchAdDone && demoClass::isRewardVideoAvail();
    addPayButton({withVideo ? 448.0f : middle.x, 195});
    if (withVideo) {
        // Reads "+10" for time, "+1" for customers and "Free" for the extra chance, which adds
        // nothing.
        const std::string gift = offer_.moreByVideo > 0 ? formatted("+%d", offer_.moreByVideo) : "Free";
        Node* const watch = button(
            "Sc9Pop_BlueBTN.png", {688, 195}, gift, [this] { earnByVideo(); }, look);
        addVideoButtonEffect(addIcon(captionOf(watch), "NW2SCPWatchAd.png", icon));
    }
    closeButton({830, 500});
    counters({478, 600}, {658, 600});
    ignoreTaps(stillTapping);
}

void CHSecondChance::addPayButton(Vec2 at) {
    const bool held = getBooster(offer_.booster) > 0;
    payButton_ = button(
        "Sc9Pop_GreenBTN.png", at, held ? "Use" : std::to_string(price), [this] { pay(); }, look);
    addIcon(captionOf(payButton_), held ? getBoosterImage(offer_.booster) : "NWUTPDiamond.png", icon);
}

void CHSecondChance::uncovered() {
    const Vec2 at = payButton_->position();
    // The number of boosters may have changed under another window, so the button is made anew to
    // choose between "Use" and the price.
    payButton_->remove();
    addPayButton(at);
}

float CHSecondChance::leave() {
    // goesOn_ is copied when the window leaves, so goOn has to set it before close. The reaction
    // holds the scene and not this window.
    onClosed([&scene = scene_, goesOn = goesOn_] {
        if (goesOn) return scene.panel().ResumeAfterExtraChance();
        scene.add(std::make_unique<LevelFail>(), 10000, PlayScene::failedTag);
    });
    return Window::leave();
}

void CHSecondChance::pay() {
    // A booster in hand is used up before any diamonds are asked for.
    if (getBooster(offer_.booster) > 0) {
        decBooster(offer_.booster, 1);
    } else if (!payDiamonds(price, payButton_)) {
        return;
    }
    goOn(offer_.more);
}

void CHSecondChance::earnByVideo() {
    watchVideo("SecondChanceVideo", [this] {
        isSecondChanceWatchAdDone = true;
        goOn(offer_.moreByVideo);
    });
}

void CHSecondChance::goOn(int more) {
    // Thirty more seconds turn a goal of 60 into 90; the extra chance adds 0 and leaves it as it
    // was.
    LevelGoalValue.at(1) += more;
    goesOn_ = true;
    close();
}
