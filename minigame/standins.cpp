/*
 * Describes the carnival's pictures as shapes, colours, emoji and lettering, and registers them by
 * file name with addStandIns. Three constant tables hold the start window, the play area and the
 * result windows. The rows for the foods are built at run time, because their names come from
 * foodPicture. A picture that the windows ask for by name has to keep the same spelling here.
 */
#include "minigame/standins.h"

#include "engine/standins.h"
#include "foundation/standins/paints.h"
#include "minigame/food_board.h"

#include <vector>

namespace {

using enum StandIn::Shape;
using namespace paints;

constexpr Size wholeScreen{1480, 1066};
constexpr Size present{220, 190};

// The place in this list is the food's number: the first emoji belongs to foodPicture(0), the next
// to foodPicture(1). The play area finds a food's picture by the same number, so moving an entry
// changes what a food looks like.
constexpr const char* foods[] = {
    "🍔",    "🍕",    "🌭", "🍟",    "🌮", "🌯", "🥪", "🦀", "🍗",    "🥩", "🥓", "🍳",       "🥞", "🧇",
    "🥐", "🥖", "🥨", "🍄",    "🧀", "🍝",    "🍜",    "🐟",    "🍛",    "🍣",    "🍱",    "🌶️", "🍤",    "🍙",
    "🥜", "🍡",    "🥗", "🍿", "🍦",    "🍧",    "🥒", "🍩",    "🍪",    "🎂",    "🍰",    "🧁",    "🥧", "🍫",
    "🍬",    "🍭",    "🍮",    "🍯",    "🥛", "☕",    "🧃", "🥤", "🍹",    "🍎",    "🍐",    "🍊",       "🍋",    "🍌",
    "🍉",    "🍇",    "🍓",    "🍒",    "🌰",    "🍍",    "🥥", "🥝", "🥑", "🍆",    "🥕", "🌽",       "🥦"};
// The loop in addCarnivalStandIns runs to carnivalFoods, so a shorter list would be read past its
// end and a longer one cut off. Two entries that changed places are not noticed here.
static_assert(std::size(foods) == carnivalFoods);

// The fill MGS_Progress2.png is 8 smaller each way than its track MGS_Progress1.png. The start
// window centres it there, which leaves a rim of 4 on every side.
const StandIn start[] = {
    {"MiniGame_Button.png", {84, 84}, Disc, purple, "🎪", "", 0.66f},
    {"MGS_Popup.png", {640, 484}, Frame, purple},
    {"MGS_Title.png", {440, 96}, Ribbon, red, "", "Food Carnival", 0.46f},
    {"MGS_Board.png", {390, 290}, Panel, {252, 214, 150, 255}},
    character("MGS_Character.png", {170, 230}, "👩‍🍳", 0.95f),
    character("MGS_PlaySmall.png", {44, 44}, "⚡", 0.95f),
    character("MGS_CustomerIcon.png", {72, 72}, "👥", 0.95f),
    character("MGS_PlayBtnDiamond.png", {36, 36}, "💎", 0.95f),
    character("MGS2_VideoBtn_Ad.png", {48, 48}, "🎬", 0.95f),
    {"MGS_VideoTimerPanel.png", {220, 64}, Panel, deepBlue},
    character("MGS_VideoTimerPanel_Lock.png", {40, 40}, "🔒", 0.95f),
    {"MGS_Progress1.png", {32, 290}, Panel, deepBlue},
    {"MGS_Progress2.png", {24, 282}, Panel, green},
    character("MGS_Progress_Star.png", {34, 34}, "⭐", 0.95f),
};

// The first row names its members because it also sets the ground colour and skips some in
// between. The counter takes 0.512 of the screen's height, about 546 of 1066. The lettering "-2 s"
// has to agree with what a wrong tap costs in MiniGame_PlayArea.
const StandIn playArea[] = {
    {.pattern = "MGP_BG.png",
     .size = wholeScreen,
     .shape = Scene,
     .colour = {120, 170, 245, 255},
     .emoji = "🎪 🎡 🎈 🎠 🎪 🎢",
     .emojiPart = 0.12f,
     .ground = {120, 196, 96, 255}},
    layer("MGP_Base.png", wholeScreen, {206, 140, 84, 255}, {{0, 0}, {1, 0.512f}}, Counter),
    {"MGP_Food_Plate.png", {130, 66}, Plate, white},
    {"MGP_Base_Clock.png", {126, 64}, Round, purple},
    character("MGP_Base_ClockIcon.png", {44, 44}, "🔀", 0.9f),
    layer("MGP_Character_Popup.png", {150, 204}, white, {{0.16f, 0}, {0.68f, 1}}, Panel),
    {"MGP_Score_Panle.png", {370, 46}, Round, blue},
    {"MGP_Score_ProgressBack.png", {236, 28}, Panel, deepBlue},
    {"MGP_Score_Progress.png", {230, 22}, Panel, yellow},
    {"MGP_Score_ProgressCover.png", {236, 28}, Nothing},
    character("MGP_Score_Customer.png", {36, 36}, "👥", 0.95f),
    {"MGP_Score_Clock_Penal.png", {132, 46}, Round, blue},
    character("MGP_Score_Clock.png", {36, 36}, "⏰", 0.95f),
    {"MGP_ScoreDec.png", {64, 40}, Round, red, "", "-2 s", 0.65f},
    character("HintCharImg.png", {120, 120}, "👩‍🍳", 0.8f),
};

// The three layers of the gift box share one size, so they line up when they are placed on the
// same point.
const StandIn results[] = {
    {"SupportPopupClose.png", {64, 64}, Disc, red, "", "×", 0.85f},
    character("MGF_Char.png", {200, 200}, "😢", 0.9f),
    {"MGC_HurryUp.png", {116, 116}, Disc, red},
    {"MGC_Progress1.png", {600, 32}, Panel, deepBlue},
    {"MGC_Progress2.png", {592, 24}, Panel, green},
    character("MGC_Progress_Gift_Disable.png", {48, 48}, "✅", 0.9f),
    character("MGC_Progress_Gift_#.png", {58, 58}, "🎁", 0.95f),
    {"MGC_Progress_NumberBubble.png", {80, 42}, Round, purple},
    stack("DC_GiftBox_0.png", present, "Gift_Box1.png"),
    stack("DC_GiftBox_1.png", present, "GiftPaper GiftBand"),
    stack("DC_GiftBox_2.png", present, "GiftLid GiftLidBand GiftBow"),
};

}  // namespace

void addCarnivalStandIns() {
    std::vector<StandIn> rows;
    for (int food = 0; food < carnivalFoods; ++food)
        rows.push_back(character(foodPicture(food), {104, 104}, foods[food], 0.92f));
    addStandIns(rows);
    addStandIns(start);
    addStandIns(playArea);
    addStandIns(results);
}
