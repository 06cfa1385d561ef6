/*
 * Holds a table of simple shapes and characters, each under the file name of a picture and with a
 * size, and hands it over to the engine in one call.
 */
#include "teams/sign_in_standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

// Shared by FBCP_fb.png and FBCP_LoginBNT.png, so a change here recolours both.
constexpr Colour blue{50, 120, 230, 255};

const StandIn signIn[] = {
    {"FBCP_fb.png", {440, 110}, Panel, blue},
    {"FBCP_Coin.png", {66, 66}, Coin, {255, 190, 40, 255}},
    {"FBCP_Plus.png", {50, 50}, Nothing, {}, "", "+", 0.95f},
    character("FBCP_Diamond.png", {70, 70}, "💎", 0.95f),
    {"FBCP_LoginBNT.png", {280, 88}, Round, blue},
    character("FBCP_F.png", {52, 52}, "☁️", 0.95f),
    {"UICommonCloseBTN.png", {64, 64}, Disc, {232, 72, 66, 255}, "", "×", 0.85f},
    character("FBLogoutAlertIcon.png", {60, 60}, "⚠️", 0.95f),
    {"Gift_TitleBG.png", {380, 92}, Ribbon, {150, 84, 205, 255}},
    {"Gift_CounterBG.png", {54, 32}, Panel, {226, 70, 190, 255}},
    {"STP_SignInBTN.png", {450, 62}, Panel, {244, 250, 255, 255}},
    character("STP_SignInBTNLogo.png", {44, 44}, "👤", 0.7f, {0.35f, 0.5f}),
};

}  // namespace

void addSignInStandIns() { addStandIns(signIn); }
