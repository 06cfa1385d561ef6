/*
 * Describes drawn replacements for the pictures of teams, chat, profile and map, each under the
 * name of the picture it replaces, with a size, a shape and a colour. Pictures with fixed names
 * stand in constant tables. The avatars, frames, badges and turns of the loading wheel come in
 * numbered series, which numbered() builds in loops. addTeamStandIns passes the tables and that
 * list on to addStandIns.
 */
#include "teams/widgets/team_standins.h"

#include "engine/standins.h"
#include "engine/system.h"
#include "foundation/standins/paints.h"
#include "teams/widgets/avatar.h"

#include <cmath>
#include <numbers>

namespace {

using enum StandIn::Shape;
using namespace paints;

constexpr Colour sky{176, 216, 250, 255};
constexpr Colour mint{206, 242, 186, 255};
constexpr Colour rose{255, 214, 220, 255};
constexpr Colour rainbow[] = {blue, red, green, purple, yellow, {240, 110, 180, 255}, {40, 190, 190, 255}};

const StandIn hub[] = {
    {"FB_T_CloseButton.png", {64, 64}, Disc, red, "", "×", 0.85f},
    {"FB_T_BenefitExlamation.png", {44, 44}, Disc, blue, "", "!", 0.75f},
    {"FB_T_InfoBOX.png", {820, 90}, Frame, red},
    {"FB_T_LeftThumbEnable.png", {256, 74}, Panel, yellow},
    {"FB_T_LeftThumbDisable.png", {256, 74}, Panel, sky},
    character("FB_T_LeftThumbIcon0.png", {52, 52}, "💬"),
    character("FB_T_LeftThumbIcon1.png", {52, 52}, "👥"),
    character("FB_T_LeftThumbIcon2.png", {52, 52}, "🏆"),
    character("FB_T_LeftThumbIcon3.png", {52, 52}, "🏅"),
    character("FB_T_LeftThumbIcon4.png", {52, 52}, "🚩"),
    character("FB_T_LeftThumbIcon5.png", {52, 52}, "🤝"),
    character("FB_Benefit_Icon0.png", {62, 62}, "❤️"),
    character("FB_Benefit_Icon1.png", {62, 62}, "💰"),
    character("FB_Benefit_Icon2.png", {62, 62}, "💬"),
    {"FB_Benefit_Line.png", {380, 2}, Box, paper},
    {"FB_CT_TNameBG.png", {310, 52}, Panel, white},
    {"FB_CT_TDescBG.png", {310, 130}, Panel, white},
    {"FB_CT_LArrow.png", {42, 46}, Round, blue, "", "<", 0.7f},
    {"FB_CT_TypeBOX.png", {132, 46}, Panel, paper},
    {"FB_CT_BadgeBG.png", {156, 170}, Panel, paper},
    character("FB_CT_TCreateDiam.png", {42, 42}, "💎", 0.95f),
    character("FB_BS_RightMark.png", {40, 40}, "✅", 0.95f),
    character("FB_CHT_Arrow.png", {60, 60}, "➡️"),
    {"FB_MTI_MtmBOX.png", {104, 40}, Panel, sand},
    {"FB_MTI_DLine.png", {150, 2}, Box, paper},
    {"FB_TeamBadge500.png", {140, 147}, Round, paper, "👥", "", 0.6f},
};

const StandIn lists[] = {
    {"FB_TP_TTUpThumbEnable.png", {170, 54}, Panel, yellow},
    {"FB_TP_TTUpThumbDisable.png", {170, 54}, Panel, sky},
    {"FB_TP_MTPanel.png", {566, 82}, Panel, paper},
    {"FB_TP_UserPanel.png", {566, 82}, Panel, mint},
    character("FB_TP_MTRankBack0.png", {56, 56}, "🥇", 0.95f),
    character("FB_TP_MTRankBack1.png", {56, 56}, "🥈", 0.95f),
    character("FB_TP_MTRankBack2.png", {56, 56}, "🥉", 0.95f),
    {"FB_TP_MTRankBack3.png", {52, 52}, Panel, sand},
    {"FB_TP_MTSmallBox.png", {88, 38}, Panel, sand},
    character("FB_CM_LeaderBadge.png", {140, 147}, "👑", 0.95f),
    {"FB_FT_Panel.png", {556, 82}, Panel, paper},
    {"FB_FT_JoinBTN.png", {116, 56}, Round, green},
    {"FB_FT_TNameBG.png", {208, 52}, Panel, white},
};

// The heart request is put together from two parts with names of their own: a body of 400 by 100,
// and a head that covers the share from 0.74 to 1 of the height, 26 of the 100. The stack names
// both parts in one string, so a part must be renamed there too.
const StandIn chat[] = {
    {"FB_Chat_TNameBG.png", {392, 62}, Panel, white},
    character("FB_Chat_CHIcon.png", {44, 44}, "💬"),
    character("FB_Chat_HeartIcon.png", {36, 36}, "❤️"),
    {"FB_TMChatBoxL1.png", {400, 66}, Panel, white},
    {"FB_TMChatBoxR1.png", {400, 66}, Panel, mint},
    {"FB_TMChatJoinBox1.png", {340, 36}, Panel, {232, 252, 222, 255}},
    {"FB_TMChatJoinBox2.png", {340, 36}, Panel, {255, 234, 230, 255}},
    layer("HeartRequestHead", {400, 100}, {84, 196, 150, 255}, {{0, 0.74f}, {1, 0.26f}}, Panel),
    {"HeartRequestBody", {400, 100}, Panel, rose},
    stack("FB_ChatHeartReqBack*", {400, 100}, "HeartRequestBody HeartRequestHead"),
    {"FB_ChatHeartReqPrgBack.png", {220, 28}, Panel, {110, 70, 100, 255}},
    {"FB_ChatHeartReqPrg.png", {214, 22}, Panel, {240, 90, 130, 255}},
    character("FB_ChatHeartReqHeart.png", {40, 40}, "❤️", 0.95f),
    {"FB_ChatHeartReqSend.png", {88, 50}, Round, green},
    {"FB_ChatHeartReqSendDisable.png", {88, 50}, Round, grey},
    {"FB_ChatHeartReqInfo.png", {88, 50}, Round, blue, "✉️"},
    {"FB_PrivateTeamJoinReqBox.png", {400, 96}, Panel, {255, 244, 170, 255}},
    {"FB_PrivateTeamJoinReqBox_Yes.png", {124, 42}, Round, green},
    {"FB_PrivateTeamJoinReqBox_No.png", {124, 42}, Round, red},
    {"FB_MS_Panel.png", {556, 84}, Panel, paper},
    character("FB_MS_HeartIMG.png", {56, 56}, "💝", 0.95f),
    {"FB_MS_AcceptBTN.png", {112, 50}, Round, green},
    {"FB_MS_ScrollLowerShadow.png", {576, 20}, Nothing},
};

// The marks in numbered() are measured for this size: the ring of a frame takes 8 + 220 + 8 = 236.
// Another size needs other numbers there.
constexpr Size portrait{236, 236};
constexpr Rect tabArea{{0.1f, 0}, {0.8f, 1}};  // the grid reaches over the rest

const StandIn profile[] = {
    layer("FB_AV_TabSelected.png", {56, 172}, yellow, tabArea, Panel),
    layer("FB_AV_TabNormal.png", {56, 172}, sky, tabArea, Panel),
    {"FB_AV_NNameBG.png", {296, 46}, Panel, white},
    layer("FB_AV_FrmSel.png", portrait, yellow, {{0.03f, 0.03f}, {0.94f, 0.94f}}, Disc),
    character("FB_AV_FrmRightM.png", {48, 48}, "✅", 0.95f),
    {"FB_AV_WhiteLine.png", {4, 350}, Box, white},
};

const StandIn onTheMap[] = {
    {"MapMailBox.png", {66, 66}, Round, blue, "✉️", "", 0.66f},
    {"MapFriends.png", {120, 56}, Panel, white},
    {"FriendsStrip.png", {120, 120}, Panel, paper},
    {"FriendsOwnPlace.png", {120, 120}, Panel, mint},
    {"FriendsChef.png", {50, 50}, Disc, sky, "🧑‍🍳"},
};

// This array and the two below take their lengths from the counts. Too many entries don't compile,
// but too few leave null pointers at the end, and numbered() reads every entry.
constexpr const char* faces[avatarCount] = {"🙂", "👩‍🍳", "👨‍🍳", "🐱",    "🐶", "🐼",
                                            "🦊", "🐸",           "🐵",           "🦄", "🐯", "🐧"};
constexpr const char* ornaments[avatarFrameCount] = {"",  "⭐", "🌸", "🍀", "💎", "🔥", "🎀", "❄️",
                                                     "👑", "🍓", "🌈", "🎈", "🌙", "⚡", "🎵"};
constexpr const char* emblems[badgeCount] = {
    "🍕", "🍔", "🌮", "🍩",    "🍦",       "🧁", "🍣", "🍜",    "🥐", "🌭", "🍟", "🥨", "🍪", "🎂",
    "🍭", "🍉", "🍍",    "🥑", "🌶️", "🥕", "🍄", "🧀", "🍳",    "☕",    "🍹", "🦁", "🐉", "🦅",
    "🐺", "🐙", "🦀", "🐝",    "🦋",    "🚀",    "⚓", "🎸",    "⚽",    "🎯",    "🌞", "🌵",    "🚚", "🎩"};

// The colours repeat after seven: number 9 gets 9 % 7 = 2, green. A negative number would reach
// before the array.
Colour colourNumber(int number) { return rainbow[number % std::ssize(rainbow)]; }

Colour paler(Colour colour) {
    // One third of the colour and two thirds of white, despite the name: 0 becomes 170, and 240
    // becomes 250. What starts between 0 and 255 ends between 170 and 255, so the cast loses
    // nothing.
    const auto halfway = [](int part) { return static_cast<std::uint8_t>((part + 2 * 255) / 3); };
    return {halfway(colour.r), halfway(colour.g), halfway(colour.b), 255};
}

// A ring of dots, of which one after the other is large.
StandIn spinner(int turn) {
    // As many as the turns that numbered() asks for, 0 to 12, so that each dot is the largest
    // once. Change both together.
    constexpr int dots = 13;
    StandIn wheel{formatted("FB_LB_RoundLoad%d.png", turn), {110, 110}, Nothing};
    for (int dot = 0; dot < dots; ++dot) {
        const float angle = 2 * std::numbers::pi_v<float> * static_cast<float>(dot) / dots;
        // The remainder tells how many steps a dot lies behind the largest one. At turn 2, dot 2
        // has radius 10, dot 1 has 9.45, and dot 3, which is 12 steps behind, has 3.4. Adding
        // `dots` keeps the remainder from going negative when the dot's number is above the turn.
        const float radius = 10 - 0.55f * static_cast<float>((turn - dot + dots) % dots);
        // A mark is placed by its corner, hence the radius taken off the centre. The largest dot
        // reaches 55 + 43 + 10 = 108 and so stays within the 110 of the picture.
        const Vec2 corner{55 + 43 * std::sin(angle) - radius, 55 + 43 * std::cos(angle) - radius};
        wheel.marks.push_back({Disc, {corner, {2 * radius, 2 * radius}}, yellow});
    }
    return wheel;
}

std::vector<StandIn> numbered() {
    std::vector<StandIn> rows;
    for (int i = 0; i < avatarCount; ++i) {
        rows.push_back({avatarPicture(i), portrait, Disc, paler(colourNumber(i)), faces[i], "", 0.54f});
        // Leaves a tenth free on each side, 23.6 of 236, so the disc lies inside the ring of a
        // frame.
        rows.back().area = {{0.1f, 0.1f}, {0.8f, 0.8f}};
    }
    for (int i = 0; i < avatarFrameCount; ++i) {
        rows.push_back({avatarFramePicture(i), portrait, Nothing});
        rows.back().marks.push_back({Ring, {{8, 8}, {220, 220}}, colourNumber(i)});
        // The ornament sits in a corner of the ring's square: it starts at 8 like the ring, and
        // 152 + 76 = 228 is where the ring ends. An empty ornament adds no mark and leaves the
        // plain ring.
        if (*ornaments[i]) rows.back().marks.push_back({Nothing, {{8, 152}, {76, 76}}, {}, ornaments[i]});
    }
    for (int i = 0; i < badgeCount; ++i) {
        rows.push_back({badgePicture(i), {140, 147}, Round, colourNumber(i), emblems[i], "", 0.64f});
    }
    for (int turn = 0; turn <= 12; ++turn) rows.push_back(spinner(turn));
    return rows;
}

}  // namespace

// A new table needs its own call here, while a new numbered series goes into numbered().
void addTeamStandIns() {
    addStandIns(hub);
    addStandIns(lists);
    addStandIns(chat);
    addStandIns(profile);
    addStandIns(onTheMap);
    addStandIns(numbered());
}
