#include "frontend/internet_error.h"

#include "foundation/globals.h"
#include "foundation/popup_effects.h"
#include "foundation/sc9_sprite.h"
#include "foundation/sound.h"

InternetError::InternetError() {
    constexpr Colour brown{174, 69, 13};
    Node* const board = frame("Sc9Pop_BG.png", {485, 347}, {568, 315});
    Node* const bar = title(LanguageID == 0 ? "ADS" : "Ads")->parent();
    Node* const message = text("Something went wrong, Please try again", {568, 380},
                               {.size = 40, .box = {380, 100}, .colour = brown, .bold = true});
    Node* const advice = text("or check internet", {568, 300}, {.size = 30, .box = {380, 100}, .colour = brown});
    Node* const ok = button("Sc9Pop_GreenBTN.png", {568, 210}, "Ok", [this] { close(); }, {.size = {190, 75}});
    backKeyPresses(ok);
    entry_ = {{board, 0.1f}, {bar, 0.2f}, {message, 0.4f}, {advice, 0.5f}, {ok, 0.6f}};
}

void InternetError::enter() {
    PopupIn_SFX();
    for (const auto& [part, delay] : entry_) PopupItemEffect(part, delay);
    ignoreTaps(0.6f);
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f)));
}

float InternetError::leave() { return PopupExit(dimmer(), this); }
