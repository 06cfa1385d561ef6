#include "tournament/standins.h"

#include "engine/standins.h"
#include "foundation/standins/paints.h"

#include <utility>

namespace {

using enum StandIn::Shape;
using namespace paints;

constexpr Colour sky{190, 226, 252};
constexpr Colour shine{255, 238, 160};

constexpr Size medal{54, 54};
constexpr Size rule{58, 58};

StandIn league(int index, Colour colour, std::string emoji) {
    return {"TRMLeagueList_Icon" + std::to_string(index) + ".png", {84, 84}, Disc, colour, std::move(emoji), "", 0.62f};
}

// A box that points to the one below it.
StandIn boxWithArrow(std::string pattern, float height) {
    return {.pattern = std::move(pattern),
            .size = {390, height + 20},
            .shape = Nothing,
            .marks = {{Panel, {{0, 20}, {390, height}}, sand}, {Nothing, {{185, 0}, {20, 20}}, {}, "🔻"}}};
}

const StandIn start[] = {
    {"TRMStartPopup_Logo.png", {210, 210}, Disc, shine, "🏆", "", 0.72f},
    {"TRMStartPopup_Info.png", {52, 52}, Disc, blue, "", "i", 0.7f},
    {"TRMStartPopup_TargetDesc.png", {356, 80}, Panel, sky},
    {"TRMStartPopup_TimerBg.png", {136, 60}, Panel, sand},
    character("TRMStartPopup_TimerClock.png", {46, 46}, "⏰"),
};

const StandIn table[] = {
    {"TRMLB_Rays.png", {136, 136}, Disc, shine},
    {.pattern = "TRMLB_TopIcon.png",
     .size = {110, 124},
     .shape = Nothing,
     .marks = {{Nothing, {{7, 24}, {96, 96}}, {}, "🏆"}, {Panel, {{23, 3}, {64, 30}}, white}}},
    {"TRMLB_FinishTag.png", {140, 40}, Panel, {214, 255, 190}},
    {"TRMLB_Panel1_0.png", {512, 74}, Panel, sand},
    {"TRMLB_Panel2_0.png", {512, 74}, Panel, sky},
    {"TRMLB_Panel#_1.png", {76, 42}, Panel, paper},
    character("TRMLB_PanelMedal0.png", medal, "🥇"),
    character("TRMLB_PanelMedal1.png", medal, "🥈"),
    character("TRMLB_PanelMedal2.png", medal, "🥉"),
    {"TRMLB_PanelMedal3.png", {48, 48}, Disc, paper},
    character("TRMLB_PanelGiftbox0.png", {64, 64}, "🎁 ✨", 0.95f),
    character("TRMLB_PanelGiftbox1.png", {64, 64}, "🎁", 0.8f),
    character("TRMLB_PanelGiftbox2.png", {64, 64}, "🎁", 0.6f),
    {"TRMLB_GiftListPanel0.png", {120, 84}, Box, purple},
    {"TRMLB_GiftListPanel1.png", {84, 84}, Box, purple},
    {"TRMLB_CustTargetPop.png", {500, 62}, Panel, sand},
    {"TRMLB_CustTargetPrg1.png", {308, 20}, Panel, {130, 84, 60}},
    {"TRMLB_CustTargetPrg2.png", {302, 14}, Panel, {110, 220, 84}},
    character("TRMLB_CustTargetGiftbox#.png", {38, 38}, "🎁", 0.95f),
    {"TRMLB_CustTargetGiftListBack.png", {150, 76}, Panel, purple},
    {"TRMLB_CustTargetNum.png", {44, 24}, Panel, paper},
};

const StandIn leagues[] = {
    {"TRMLeagueListInfoBTN.png", {52, 52}, Disc, blue, "", "i", 0.7f},
    {"TRMLeagueListGlow.png", {112, 112}, Disc, {255, 236, 130}},
    {"TRMLeagueListRays.png", {112, 112}, Nothing},
    league(0, {86, 190, 74}, "🥄"),
    league(1, blue, "🍳"),
    league(2, {240, 150, 30}, "🔪"),
    league(3, {232, 72, 66}, "🍲"),
    league(4, purple, "👩‍🍳"),
};

const StandIn rules[] = {
    boxWithArrow("TRMChefInfo_PopupBox1.png", 66),
    {"TRMChefInfo_PopupBox2.png", {390, 66}, Panel, sand},
    character("TRMChefInfo_PopupIcon0.png", rule, "🚚"),
    character("TRMChefInfo_PopupIcon1.png", rule, "🍽️"),
    character("TRMChefInfo_PopupIcon2.png", rule, "👥"),
    character("TRMChefInfo_PopupIcon3.png", rule, "🥇"),
    character("TRMChefInfo_PopupIcon4.png", rule, "🎁"),
    boxWithArrow("TRMLeagueInfo_PopupBox1.png", 96),
    {"TRMLeagueInfo_PopupBox2.png", {390, 96}, Panel, sand},
    character("TRMLeagueInfo_PopupIcon0.png", rule, "🥇"),
    character("TRMLeagueInfo_PopupIcon1.png", rule, "⬆️"),
    character("TRMLeagueInfo_PopupIcon2.png", rule, "🎁"),
};

const StandIn champion[] = {
    {"TRMChampion_PopupGlow.png", {320, 320}, Disc, {255, 214, 90, 190}},
    {"TRMChampion_PopupStage.png", {380, 100}, Plate, purple},
    character("TRMChampion_PopupStageGift1.png", {140, 140}, "🎁", 0.95f),
    character("TRMChampion_PopupStageGift1_0.png", {140, 140}, "✨", 0.35f, {0.82f, 0.82f}),
    character("TRMChampion_PopupStageGift2.png", {70, 70}, "🎁", 0.95f),
};

}  // namespace

void addTournamentStandIns() {
    addStandIns(start);
    addStandIns(table);
    addStandIns(leagues);
    addStandIns(rules);
    addStandIns(champion);
}
