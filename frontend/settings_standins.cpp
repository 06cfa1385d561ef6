/*
 * Gives the pictures of the account, the settings, the language choice and the rating box a drawn
 * look for when their artwork is missing. A row ties a picture's name, or a pattern of names, to a
 * size, a shape, a colour and perhaps an emoji or a text. The rows are grouped in four constant
 * tables, and the one public function hands these over to the engine's list.
 */
#include "frontend/settings_standins.h"

#include "engine/standins.h"
#include "foundation/standins/paints.h"

namespace {

using enum StandIn::Shape;
using namespace paints;

constexpr Colour amber{250, 170, 50, 255};

// Shared by the settings and the language window, so that both close buttons keep the same size.
constexpr Size closeButton{64, 64};
// Fits inside the 195 by 52 language panels further down, leaving 7.5 free at each side and 3
// above and below. Change the two sizes together.
constexpr Size languageName{180, 46};

// Areas and places are fractions of the picture's size, so they hold when a size changes. The back
// panel's area starts at 0.04 and is 0.92 wide: of 150 points, 6 stay free on the left, 138 are
// painted and 6 stay free on the right.
const StandIn account[] = {
    layer("FBLoginBTNBack.png", {150, 150}, blue, {{0.04f, 0.08f}, {0.92f, 0.84f}}, Round),
    character("FBLoginBTNF.png", {64, 64}, "☁️", 0.95f),
    character("FBLoginBTNLike.png", {64, 64}, "👍", 0.85f),
    character("FBLoginBTNRound.png", {170, 170}, "✨", 0.16f, {0.5f, 0.91f}),
    {"FBProfileBTNBorder.png", {60, 60}, Nothing},
    {"FbGameRequest.png", {142, 116}, Round, blue, "💌", "", 0.42f, {0.52f, 0.7f}},
    {"N1_PTMainSetting.png", {62, 62}, Disc, white, "⚙️", "", 0.66f},
    {"N1_PTMainSupport.png", {70, 70}, Disc, purple, "💬", "", 0.6f},
};

// The progress bar is 14 smaller than its button both ways, 286 against 300 and 70 against 84,
// which leaves a rim of 7 when it is centred. The social icons are painted from 0.1 of their
// height up to the top, so the lowest 13 of 130 points stay clear.
const StandIn settingsWindow[] = {
    {"NWSTClose.png", closeButton, Disc, red, "", "×", 0.85f},
    // The tabs are turned, so they are round.
    {"NWSTP_TabBTN.png", {210, 212}, Disc, amber},
    {"NWSTP_TabBTNUp#.png", {180, 152}, Nothing},
    character("RE_PP_SoundONICON.png", {52, 52}, "🔊"),
    character("RE_PP_SoundOFFICON.png", {52, 52}, "🔇"),
    character("RE_PP_MusicONICON.png", {52, 52}, "🎵"),
    character("RE_PP_MusicOFFICON.png", {52, 52}, "🎵 ❌"),
    {"NWSTP_CommonBTN.png", {190, 68}, Round, amber},
    character("NWSTP_MoreAppIcon.png", {46, 46}, "🎮"),
    character("NWSTP_LangIcon.png", {46, 46}, "🌐"),
    character("NWSTP_SyncIcon.png", {56, 56}, "🔄", 0.66f, {0.78f, 0.55f}),
    {"NWSTP_DowndBTN.png", {300, 84}, Round, {110, 185, 250, 255}},
    {"NWSTP_DowndProgress.png", {286, 70}, Panel, green},
    {"NWSTP_SocialIcon1.png", {120, 130}, Round, blue, "👍", "", 0.55f, {0.5f, 0.57f}, {{0, 0.1f}, {1, 0.9f}}},
    {"NWSTP_SocialIcon2.png", {120, 130}, Round, purple, "📷", "", 0.55f, {0.5f, 0.57f}, {{0, 0.1f}, {1, 0.9f}}},
    {"NWSTP_SocialIcon3.png", {120, 130}, Round, red, "📺", "", 0.55f, {0.5f, 0.57f}, {{0, 0.1f}, {1, 0.9f}}},
    {"NWSTP_SocialIcon4.png", {120, 130}, Round, green, "🐦", "", 0.55f, {0.5f, 0.57f}, {{0, 0.1f}, {1, 0.9f}}},
    character("NWSTP_SupportIcon1.png", {84, 84}, "⭐", 0.62f, {0.7f, 0.47f}),
    character("NWSTP_SupportIcon2.png", {84, 84}, "✉️", 0.62f, {0.7f, 0.47f}),
    character("NWSTP_SupportIcon3.png", {84, 84}, "💬", 0.62f, {0.7f, 0.47f}),
};

// Which language a number stands for is known only to the artwork and the translations.
const StandIn languages[] = {
    {"NWMultiClose.png", closeButton, Disc, red, "", "×", 0.85f},
    {"NWMultiPanelBG.png", {195, 52}, Round, blue},
    {"NWMultiPanelBGSelected.png", {195, 52}, Round, green},
    {"MultiName*_0.png", languageName, Nothing, {}, "", "English", 0.6f},
    {"MultiName*_2New.png", languageName, Nothing, {}, "", "Language 2", 0.6f},
    {"MultiName*_2.png", languageName, Nothing, {}, "", "Language 3", 0.6f},
    {"MultiName1_#.png", languageName, Nothing, {}, "", "Language #", 0.6f},
    {"MultiName2_#.png", languageName, Nothing, {}, "", "Language #", 0.6f},
};

// The tick is 36 wide and its box 28, so it reaches 4 beyond the box on each side when both share
// a centre.
const StandIn rating[] = {
    {"NWRateBox.png", {640, 236}, Panel, {252, 222, 172, 255}},
    character("NWRateChar.png", {190, 220}, "👩‍🍳", 0.95f),
    character("NWRateStar.png", {80, 80}, "⭐", 0.95f),
    character("NWRateFood1.png", {100, 100}, "🍔"),
    character("NWRateFood2.png", {100, 100}, "🍕"),
    character("NWRateFood3.png", {100, 100}, "🍩"),
    {"NWRateDntAskBG.png", {224, 44}, Panel, purple},
    {"NWRateRightBox.png", {28, 28}, Box, white},
    character("NWRateRight.png", {36, 36}, "✅", 0.95f),
};

}  // namespace

void addSettingsStandIns() {
    addStandIns(account);
    addStandIns(settingsWindow);
    addStandIns(languages);
    addStandIns(rating);
}
