/*
 * Plays the show around a daily reward that has already been paid and offers a second payment for
 * a video. The constructor builds the parts hidden; enter() brings in the rays, and comeAlive()
 * then starts the lights and reveals prize, amount and buttons. Both buttons end in ClaimReward(),
 * which hands the prize to the owner's callback and closes the card, whereupon leave() fades it
 * out.
 */
#include "shop/day_claim_card.h"

#include "engine/particles.h"
#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/ms_sprite.h"
#include "shop/daily_reward.h"
#include "shop/looks.h"
#include "shop/shop_screen.h"

namespace {
constexpr float arriving = 0.35f;
}

DayClaimCard::DayClaimCard(const DayReward& reward, std::function<void(Node*)> taken)
    : PrizeCard("PT2_Shop_Free_Task_Claim2.png", reward.picture, middle),
      taken_(std::move(taken)),
      amount_(writeText(prize(), std::to_string(reward.amount), {prize()->size().width, 10},
                        {.size = 90, .colour = {255, 255, 0}, .outline = {0, 0, 0}, .outlineWidth = 2})) {
    rays()->setZ(14);
    rays()->setOpacity(0);
    prize()->setZ(17);
    prize()->setOpacity(0);
    amount_->setScale(1.5f);
    amount_->setVisible(false);
    addButtons(reward);
}

// `reward` is kept by reference in the video's handler, so it must outlive the card; the free page
// passes an element of the global table.
void DayClaimCard::addButtons(const DayReward& reward) {
    const auto addButton = [this](const char* name, float x, Reaction reaction) {
        Node* const button = picture(name, {x, 99.34f}, 20);
        button->setScale(1.35f);
        button->setVisible(false);
        onTap(button, std::move(reaction), ShopScreen::silently);
        return buttons_.emplace_back(button);
    };
    Node* const once = addButton("PT2_RateUsYesBTN.png", 423.78f, [this] { ClaimReward(); });
    writeText(once, "Claim", middleOf(once), buttonLetters(40, {once->size().width - 30, 42}, {0, 40, 0}));
    backKeyPresses(once);

    // ClaimReward() pays nothing itself, so the second payment has to be made here before the card
    // closes.
    const Reaction payAgain = [this, &reward] {
        pay(reward);
        ClaimReward();
    };
    Node* const twice =
        addButton("PT2_RateUsNoBTN.png", 723.78f, [this, payAgain] { watchVideo("WatchAdFree2xReward", payAgain); });
    writeText(twice, "2X Reward", middleOf(twice) + Vec2{20, 0},
              buttonLetters(40, {twice->size().width - 70, 42}, {0, 85, 140}));
    addVideoMark(twice, {30, twice->size().height / 2});
}

void DayClaimCard::enter() {
    playSound("level complete sparkle.mp3", false);
    dimmer()->run(fadeTo(200, arriving));
    rays()->setPosition(middle.x, -380);
    // From below the middle at three times its size, it shrinks to 1.2 and then to 1, each in half
    // of `arriving`.
    rays()->setScale(3);
    rays()->run(both(rotateBy(60, arriving), jumpTo(middle, 300, arriving).eased(Ease::Out), fadeIn(0.1f),
                     seq(scaleTo(1.2f, arriving / 2), scaleTo(1, arriving / 2))));
    after(arriving, [this] { comeAlive(); });
}

Node* DayClaimCard::addLight(int number, int z) {
    Node* const light = picture(formatted("PT2_Shop_Free_Task_Claim%d.png", number), middle, z);
    light->setOpacity(0);
    return light;
}

void DayClaimCard::comeAlive() {
    const auto wave = [](float reach) { return both(scaleTo(reach, 2), fadeOut(2)); };
    burst_ = root()->add(std::make_unique<Particles>("PT_ShopRewardClaimParticle1.plist"), 12);
    burst_->setPosition(middle);
    rays()->run(seq(wait(0.1f), scaleTo(1.15f, arriving), scaleTo(1, arriving)));
    rays()->run(seq(wait(0.7f), forever(seq(rotateTo(-10, 4), rotateTo(10, 4)))));
    addLight(0, 11)->run(seq(wait(arriving), forever(seq(fadeIn(2), fadeTo(50, 2)))));
    addLight(1, 12)->run(fadeIn(0.1f));
    addLight(3, 15)->run(seq(scaleTo(1.2f, 0), fadeTo(80, 0), wave(6)));
    addLight(3, 16)->run(seq(wait(arriving / 1.5f), fadeIn(0), wave(1.8f)));
    // Each wave ends enlarged and transparent, so every round first resets scale and opacity.
    addLight(4, 13)->run(seq(wait(arriving), forever(seq(scaleTo(0.85f, 0), fadeIn(0), wave(1.3f)))));
    prize()->run(seq(wait(arriving), fadeIn(0.1f)));
    amount_->run(seq(wait(arriving), show()));
    for (Node* const button : buttons_) button->setVisible(true);
}

void DayClaimCard::ClaimReward() {
    // The callback uses the prize as the start of a flight, so it comes before close(); leave()
    // hides the prize.
    taken_(prize());
    close();
}

float DayClaimCard::leave() {
    constexpr float staying = 0.5f, fading = 0.2f;
    burst_->stop();
    prize()->setVisible(false);
    for (Node* const part : root()->childList()) {
        // The endless motions of the lights would otherwise keep changing the opacity during the
        // fade.
        part->stopMotions();
        part->run(seq(wait(staying), fadeOut(fading)));
    }
    for (Node* const button : buttons_) button->run(seq(wait(0.1f), hide()));
    dimmer()->run(seq(wait(staying), fadeOut(fading), call([this] { remove(); })));
    // 0.5 + 0.2 = 0.7 seconds, the moment at which the dimmer's sequence removes the card.
    return staying + fading;
}
