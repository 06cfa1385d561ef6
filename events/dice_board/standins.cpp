/*
 * Describes simple drawn pictures for the dice board under the file names that its windows ask
 * for. Fixed descriptions stand in one table; the lawn, the dice faces and the rewards are
 * computed, because they follow the squares, the pips or the look of a gift. addDiceBoardStandIns
 * registers both groups.
 */
#include "events/dice_board/standins.h"

#include "engine/standins.h"
#include "engine/system.h"
#include "events/dice_board/board_view.h"

#include <vector>

namespace {

using enum StandIn::Shape;

constexpr Size onSquare{56, 56};
constexpr Size step{220, 170};
constexpr Colour cream{255, 244, 220};
constexpr Colour wood{170, 116, 70};

// A lawn with the loop of squares on it.
StandIn lawn() {
    StandIn board{"RDE_PABG.png", {1480, 1066}, Dots, {116, 196, 96}};
    // The lawn reaches beyond an area of 1136 by 640, by 172 at each side and 213 above and below,
    // which moves a square's position into the picture. The 42 is half a disc's width, as a mark
    // is placed by its corner. Together that gives 130 and 169.
    constexpr Vec2 toCorner{(1480 - 1136) / 2 - 42, (1066 - 640) / 2 - 44};
    board.marks.push_back({Pool, {{520, 390}, {456, 220}}, {150, 216, 120}});
    for (int square = 1; square <= boardSquares; ++square) {
        const Colour plain = square % 3 == 0 ? Colour{214, 170, 250} : cream;
        // Multiples of 6 are multiples of 3 as well, so gold is tested here last and wins: 6 is
        // gold, 3 and 9 are violet. These are the squares where whatSquareHolds finds keys and
        // surprises.
        board.marks.push_back(
            {Disc, {squareCentre(square) + toCorner, {84, 54}}, square % 6 == 0 ? Colour{255, 200, 60} : plain});
    }
    return board;
}

// The pips sit on a grid of three by three, counted row by row.
StandIn die(int face, const std::vector<int>& pips) {
    StandIn picture{formatted("RDE_DiceAnim%d.png", face), {130, 130}, Panel, {255, 255, 255}};
    for (const int pip : pips) {
        // Pip 4 is column 1 of row 1, so its corner is at 53, 53; with its size of 24 the centre
        // falls on 65, the middle of the face.
        const Vec2 corner{20 + 33 * static_cast<float>(pip % 3), 20 + 33 * static_cast<float>(pip / 3)};
        picture.marks.push_back({Disc, {corner, {24, 24}}, {200, 40, 50}});
    }
    return picture;
}

// The gift as it looks everywhere, with room below it for its amount.
StandIn reward(int code) {
    StandIn picture = *standInFor(DBGetGiftImage(code));
    picture.pattern = GetRewardImg(code);
    picture.size = {56, 76};
    picture.area = {{0, 0.26f}, {1, 0.74f}};
    // The height is the middle of the area above: 0.26 + 0.74 / 2 = 0.63.
    picture.emojiAt = {0.5f, 0.63f};
    return picture;
}

std::vector<StandIn> drawnPictures() {
    std::vector<StandIn> all{lawn(),
                             die(1, {4}),
                             die(2, {0, 8}),
                             die(3, {0, 4, 8}),
                             die(4, {0, 2, 6, 8}),
                             die(5, {0, 2, 4, 6, 8}),
                             die(6, {0, 2, 3, 5, 6, 8})};
    for (int code = 1; code <= gift::coins; ++code) all.push_back(reward(code));
    return all;
}

const StandIn pictures[] = {
    character("RDEReward_Key.png", onSquare, "🔑", 0.95f),
    character("RDEReward_KeyAfterMerge.png", {76, 76}, "🗝️ ✨", 0.95f),
    character("RDEReward_Surprize.png", onSquare, "❓"),
    character("RDE_PA_Tree1.png", {300, 420}, "🌴", 0.8f, {0.5f, 0.62f}),
    {"RDE_PA_Tree#.png", {2, 2}, Nothing},
    {"RDE_BackBTN.png", {90, 80}, Round, {232, 72, 66}, "", "Back", 0.36f},
    {"RDE_InfoBTN.png", {64, 64}, Disc, {60, 140, 225}, "", "i", 0.7f},
    {"RDE_TokenInfo.png", {180, 58}, Panel, cream},
    {"RDE_TokenIcon.png", {64, 64}, Disc, {60, 170, 230}, "🐾", "", 0.62f},
    character("RDE_MiddleKeyBox_Decor#.png", {46, 46}, "🌷"),
    character("RDE_MiddleKeyBox1_Close.png", {130, 130}, "🧰", 0.95f),
    {"RDE_MiddleKeyBoxPanel.png", {220, 78}, Panel, wood},
    {"RDE_MiddleKeyBoxPanelPrgBack.png", {132, 38}, Panel, {90, 56, 30}},
    {"RDE_MiddleKeyBoxPanelPrg.png", {126, 32}, Panel, {96, 214, 84}},
    {"RDE_PlayerTag.png", {66, 70}, Bubble, {232, 72, 66}},
    {"RDE_PlayerClip.png", {48, 48}, Disc},
    character("EventChest.skel:BoxOpen", {260, 400}, "🧰 ✨", 0.85f, {0.5f, 0.68f}),
    character("EventChest.skel", {260, 400}, "🧰 🔑", 0.85f, {0.5f, 0.68f}),
    {"RDE_HintPic0.png", step, Panel, cream, "🚚 ⭐"},
    {"RDE_HintPic1.png", step, Panel, cream, "🐾"},
    {"RDE_HintPic2.png", step, Panel, cream, "🎲"},
    {"RDE_HintPic3.png", step, Panel, cream, "🎁 💎 💰"},
    character("RDE_HintArraw0.png", {80, 80}, "↗️"),
};

}  // namespace

void addDiceBoardStandIns() {
    addStandIns(pictures);
    addStandIns(drawnPictures());
}
