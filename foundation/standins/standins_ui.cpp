/*
 * Lists a drawn substitute for each shared picture, grouped by where it is used, and registers the
 * groups with addStandIns. A row starts with the picture's name or a pattern for several names,
 * then its size, shape and colour, and may add an emoji or a caption. The helpers character, layer
 * and stack write the common kinds of row more briefly. Names must match those that the screens
 * ask for letter by letter, odd spellings included. Sizes matter as much as looks, since pictures
 * that lie on each other are sized to fit together.
 */
#include "foundation/standins/standins_ui.h"

#include "engine/standins.h"
#include "foundation/standins/figure_table.h"
#include "foundation/standins/paints.h"

namespace {

using enum StandIn::Shape;
using namespace paints;

// Used for frames and buttons across several tables here, which is why it isn't written out in the
// rows.
constexpr Colour orange{240, 120, 45, 255};
// The rows with the Coin shape all take this, so the coins of the top bar, the goals and the
// boosters change together.
constexpr Colour gold{255, 190, 40, 255};

// Larger than the stage on the widest and on the tallest screen, when it lies on the middle of the design space.
constexpr Size wholeScreen{1480, 1066};

// Splash.png names its fields because it sets ground, which the rows filled by position don't
// reach. A row with the shape Nothing and no emoji or caption, like EmptyDot.png, shows nothing
// but still has a size. The popup background is nearly black with an opacity of 200 out of 255, so
// the screen behind it shines through.
const StandIn screens[] = {
    {"EmptyDot.png", {2, 2}, Nothing},
    {.pattern = "Splash.png",
     .size = wholeScreen,
     .shape = Scene,
     .colour = {88, 176, 240, 255},
     .emoji = "🌳 🚚 🎈 🌳 🎪",
     .caption = "Tamber Louxin",
     .emojiPart = 0.12f,
     .ground = {128, 205, 96, 255}},
    {"Complete_PopupBg.png", wholeScreen, Box, {24, 12, 44, 200}},
};

// The order goes from narrow to wide, so that the first row that fits a name is also the closest.
// A name such as Sc9Pop_GreenBTN.png would fit Sc9Pop_Green*, Sc9Pop_*BTN* and Sc9Pop_*, and green
// comes first among them. Put a new Sc9Pop_ row above the wide ones, with Sc9Pop_* last. The three
// RE_PP_SoundPro rows make up a switch: two tracks of 100 by 44, and a disc of 42 that fits within
// their height.
const StandIn popups[] = {
    {"Sc9Pop_BG.png", {180, 180}, Frame, orange},
    {"Sc9Pop_Title.png", {340, 88}, Ribbon, {238, 88, 40, 255}},
    {"Sc9Pop_Common_BackIMG*", {120, 120}, Panel, {252, 222, 172, 255}},
    {"Sc9Pop_Green*", {108, 108}, Round, green},
    {"Sc9Pop_Gray*", {108, 108}, Round, grey},
    {"Sc9Pop_Red*", {108, 108}, Round, red},
    {"Sc9Pop_Blue*", {108, 108}, Round, blue},
    {"Sc9Pop_Yellow*", {108, 108}, Round, yellow},
    {"Sc9Pop_*BTN*", {108, 108}, Round, orange},
    {"Sc9Pop_*", {120, 120}, Panel, cream},
    {"NWRateClose.png", {64, 64}, Disc, red, "", "×", 0.85f},
    {"CommonUpgradeHintPopup.png", {190, 76}, Panel, white},
    {"RE_PP_SoundProUp.png", {100, 44}, Panel, green},
    {"RE_PP_SoundProBack.png", {100, 44}, Panel, grey},
    {"RE_PP_SoundProRound.png", {42, 42}, Disc, cream},
    {"FBProfileBTNBack.png", {60, 60}, Panel, blue, "👤"},
    {"*_Photo_Mask#.png", {60, 60}, Nothing},
};

// Coins are a drawn shape in gold, while diamonds, hearts and energy are emoji. The heart for
// unlimited hearts has the shape Nothing but carries both an emoji and a caption, so it is written
// out in full: character takes no caption. Spellings such as UIlDiamondEffect and Inifinity belong
// to the names and must stay.
const StandIn money[] = {
    {"UITopPanelBG.png", {132, 46}, Panel, cream},
    {"UITopPanelCoin.png", {46, 46}, Coin, gold},
    {"Common_MoveCoinAnim#.png", {64, 64}, Coin, gold},
    {"CommonBigCoin.png", {110, 110}, Coin, gold},
    character("UIlDiamondEffect.png", {46, 46}, "💎", 0.95f),
    character("NWUTPDiamond.png", {46, 46}, "💎", 0.95f),
    character("CommonBigDiamond#.png", {110, 110}, "💎", 0.95f),
    character("UITopPanelEnergy.png", {46, 46}, "⚡", 0.95f),
    character("NWUTPHeart.png", {46, 46}, "❤️", 0.95f),
    {"UITopPanelInifinityHeart.png", {64, 64}, Nothing, {}, "❤️", "∞", 0.95f},
    character("NWGiftIcon1.png", {84, 84}, "💰", 0.9f),
    character("NWGiftIcon2.png", {84, 84}, "💎", 0.9f),
    character("PT_CommonGlitter.png", {40, 40}, "✨", 0.95f),
};

// The three pictures of the box and their layers share this size, so that fractions in one mean
// the same place in another.
constexpr Size present{220, 190};

// A stack names its layers in one string, separated by spaces, and those layers are rows of this
// same table. Places are fractions of the picture, with a corner first and then a size, and
// heights count from the bottom. The paper ends at 0.61 and the lid begins at 0.53, so on a height
// of 190 they overlap by about 15 and no gap shows. The lid's band runs from 0.54 to 0.75, just
// inside the lid's 0.53 to 0.76, and both bands start at 0.43 with a width of 0.14, so they line
// up in the middle.
const StandIn giftBox[] = {
    layer("Gift_Box1.png", present, {150, 30, 60, 255}, {{0.11f, 0.1f}, {0.78f, 0.58f}}, Box),
    stack("Gift_Box2.png", present, "GiftPaper GiftBand"),
    layer("GiftPaper", present, red, {{0.09f, 0}, {0.82f, 0.61f}}, Panel),
    layer("GiftBand", present, yellow, {{0.43f, 0.01f}, {0.14f, 0.59f}}, Box),
    stack("Gift_Box3.png", present, "GiftLid GiftLidBand GiftBow"),
    layer("GiftLid", present, red, {{0.04f, 0.53f}, {0.92f, 0.23f}}, Panel),
    layer("GiftLidBand", present, yellow, {{0.43f, 0.54f}, {0.14f, 0.21f}}, Box),
    character("GiftBow", present, "🎀", 0.4f, {0.5f, 0.8f}),
    {"Gift_IconRays.png", {170, 170}, Disc, {255, 214, 90, 190}},
};

// The goals come in two sets, GoalIcon_ and the smaller PT_NSS_ of 58 by 58. Both use the same
// emoji for the same goal, so a change to one should go to the other as well; only the first has a
// combo. A pattern with a star in front also fits names with something before GoalIcon_.
// TargetPanel.png is 1480 wide, as wholeScreen is, so that it reaches both edges of the widest
// screen.
const StandIn goals[] = {
    {"GoalIcon_Coin.png", {64, 64}, Coin, gold},
    character("GoalIcon_Like.png", {48, 48}, "👍", 0.95f),
    character("GoalIcon_Dish.png", {64, 64}, "🍽️", 0.95f),
    character("GoalIcon_Timer.png", {64, 64}, "⏰", 0.95f),
    character("GoalIcon_Customer.png", {64, 64}, "👥", 0.95f),
    character("GoalIcon_Combo.png", {64, 64}, "🌟", 0.95f),
    character("*GoalIcon_NoBurnFood.png", {64, 64}, "🔥 ❌", 0.95f),
    character("*GoalIcon_DontLooseCustomer.png", {64, 64}, "😡 ❌", 0.95f),
    character("*GoalIcon_DontUseDustbin.png", {64, 64}, "🗑️ ❌", 0.95f),
    {"PT_NSS_CoinGoal.png", {58, 58}, Coin, gold},
    character("PT_NSS_Like.png", {58, 58}, "👍", 0.95f),
    character("PT_NSS_Dish.png", {58, 58}, "🍽️", 0.95f),
    character("PT_NSS_Time.png", {58, 58}, "⏰", 0.95f),
    character("PT_NSS_CustGoal.png", {58, 58}, "👥", 0.95f),
    character("PT_NSS_NBurnGoal.png", {58, 58}, "🔥 ❌", 0.95f),
    character("PT_NSS_DLooseGoal.png", {58, 58}, "😡 ❌", 0.95f),
    character("PT_NSS_DbinGoal.png", {58, 58}, "🗑️ ❌", 0.95f),
    {"TargetPanel.png", {1480, 220}, Frame, orange},
    {"TargetTitleImg.png", {230, 70}, Ribbon, purple},
};

// The star and the disc behind it have the same size, so the star fills its empty place when both
// lie on the same middle.
const StandIn results[] = {
    {"LevelStarBack.png", {104, 104}, Disc, {226, 168, 104, 255}},
    character("LevelStar.png", {104, 104}, "⭐", 0.95f),
    character("LevelKey.png", {70, 70}, "🔑", 0.95f),
    character("HeartBroken.png", {46, 46}, "💔", 0.95f),
    character("NW2SCPWatchAd.png", {54, 54}, "🎬", 0.95f),
};

// The fills are smaller than their backs: 250 by 36 in 260 by 46 leaves a rim of 5 all round.
// Overlays such as PAProgressFront.png are Nothing, so they don't hide the fill beneath.
// PABooasterBg.png and its lock use the same area, 70.4 of the 88 in width from 8.8 on, so the
// lock covers the background exactly. The rows for Target2 to Target4 stand before the one with #
// that would also fit them. JX2_ServeCombo_# and JX2ServeCombo_# differ by one underscore, yet are
// a bare caption and a ribbon.
const StandIn levelPanel[] = {
    {"PATopPanelBG.png", {390, 58}, Round, blue},
    {"PAProgressBack.png", {260, 46}, Panel, deepBlue},
    {"PAProgressFill.png", {250, 36}, Panel, yellow},
    {"PAProgressFront.png", {260, 46}, Nothing},
    {"PAComboBack.png", {58, 58}, Disc, deepBlue},
    {"PAComboTimer.png", {56, 56}, Ring, yellow},
    {"PAComboBack2.png", {50, 50}, Nothing},
    {"PAComboFill.png", {50, 50}, Ring, green},
    {"PAComboTop.png", {46, 46}, Nothing},
    {"PACustomerPanelBack.png", {130, 58}, Round, blue},
    {"PATarget3Panel.png", {66, 58}, Round, blue},
    {"PATopPauseBTN.png", {66, 66}, Round, orange, "", "II", 0.52f},
    // These hang from the screen's edge, and leave room for the count of the one before.
    layer("PABooasterBg.png", {88, 84}, purple, {{0.1f, 0}, {0.8f, 1}}, Round),
    {"Boost_PALock.png", {88, 84}, Round, grey, "🔒", "", 0.5f, {0.5f, 0.5f}, {{0.1f, 0}, {0.8f, 1}}},
    {"PABooasterNumBG.png", {30, 30}, Disc, {226, 70, 190, 255}},
    {"AllEventPAIconBack.png", {94, 94}, Disc, blue},
    {"TRMStartPopup_TargetIconCounter.png", {62, 42}, Panel, cream},
    character("TRMStartPopup_Target2Icon.png", {84, 84}, "🍽️ 🏆", 0.56f, {0.46f, 0.52f}),
    character("TRMStartPopup_Target3Icon.png", {84, 84}, "🔥 🏆", 0.56f, {0.46f, 0.52f}),
    character("TRMStartPopup_Target4Icon.png", {84, 84}, "💰 🏆", 0.56f, {0.46f, 0.52f}),
    character("TRMStartPopup_Target#Icon.png", {84, 84}, "😋 🏆", 0.56f, {0.46f, 0.52f}),
    character("BPE_FlowerScore.png", {84, 84}, "🌸", 0.8f),
    character("MEvent_LevelPAIcon.png", {84, 84}, "🐠", 0.8f),
    character("MEventOrderIcon0.png", {64, 64}, "🐠", 0.9f),
    character("MEventOrderIcon1.png", {64, 64}, "🐡", 0.9f),
    character("MEventOrderIcon2.png", {64, 64}, "🐢", 0.9f),
    character("MEventOrderIcon3.png", {64, 64}, "🐟", 0.9f),
    character("MEventOrderIcon4.png", {64, 64}, "🐙", 0.9f),
    layer("JX2_ResCloseBoard.png", {140, 126}, red, {{0, 0}, {1, 0.33f}}, Round),
    {"JX2_ServeCombo_#.png", {170, 66}, Nothing, {}, "", "Combo #", 0.7f},
    {"JX2ServeCombo_#.png", {330, 112}, Ribbon, orange, "", "Combo #!", 0.52f},
    {"JX2_CMNServeComboLighting#.png", {170, 66}, Nothing},
};

// The number in a name isn't the same booster from set to set: the pan with the flash is
// BoosterIconBig2, LS_Booster4 and PT_NSSLSBoost2. Go by the emoji when you add one. Single frames
// stand before the pattern that also fits them: LS_Booster4_2.png is a ring, and the other frames
// of LS_Booster4_# show the pan. In the same way PT_NSSLSBoost3_# leaves empty whatever the four
// rows above it don't draw. The ring in PT_NSSLSBoost2_2.png takes 0.8 of 80, so a rim of 8 of the
// blue button stays visible around it.
const StandIn boosters[] = {
    character("NWBoost_InstaServe.png", {62, 62}, "🛎️"),
    character("PABooaster_PatienceRefuelled.png", {62, 62}, "⏳"),
    character("PABooaster_NoBurn.png", {62, 62}, "🧯"),
    character("NWBoost_InstaCook.png", {62, 62}, "🍳 ⚡"),
    character("PT_LollipopProgressLollipop.png", {62, 62}, "🍭"),
    character("CandyUse.png", {72, 72}, "🍭", 0.95f),
    {"NWBoost_DoubleCoin.png", {62, 62}, Coin, gold, "", "×2", 0.5f},
    character("NWBoost_MagicDish.png", {62, 62}, "🍽️ ✨"),
    character("NWBoosPur_Magic.png", {120, 120}, "🍽️ ✨"),
    character("NWBoosPur_InstaServe.png", {120, 120}, "🛎️"),
    character("NWBoosPur_Candy.png", {120, 120}, "🍭"),
    {"BoosterIconBig1.png", {110, 110}, Coin, gold, "", "×2", 0.5f},
    character("BoosterIconBig2.png", {110, 110}, "🍳 ⚡"),
    character("BoosterIconBig3.png", {110, 110}, "🧯"),
    character("BoosterIconBig4.png", {110, 110}, "🛎️"),
    character("BoosterIconBig5.png", {110, 110}, "🍽️ ✨"),
    character("BoosterIconBig6.png", {110, 110}, "🎁"),
    character("BoosterIconBig7.png", {110, 110}, "⏰ ✨"),
    character("BoosterIconBig8.png", {110, 110}, "👥 ✨"),
    character("BoosterIconBig9.png", {110, 110}, "🍭"),
    character("LS_Booster3_Frame#.png", {62, 62}, "🧯"),
    {"LS_Booster4_2.png", {62, 62}, Ring, yellow},
    character("LS_Booster4_#.png", {62, 62}, "🍳 ⚡", 0.62f),
    character("LS_Booster5_#.png", {62, 62}, "⏰ ✨"),
    character("LS_Booster6_#.png", {62, 62}, "👥 ✨"),
    character("LS_Booster7_#.png", {62, 62}, "🎁"),
    character("LS_BoosterTik.png", {64, 64}, "✅", 0.95f),
    {"PT_NSSLSBoost1_1.png", {80, 80}, Round, blue},
    character("PT_NSSLSBoost1_2.png", {80, 80}, "🧯", 0.62f),
    character("PT_NSS_BoostFireFrm#.png", {80, 80}, "🔥", 0.28f, {0.78f, 0.76f}),
    {"PT_NSSLSBoost2_1.png", {80, 80}, Round, blue},
    {"PT_NSSLSBoost2_2.png", {80, 80}, Ring, yellow, "", "", 0, {}, {{0.1f, 0.1f}, {0.8f, 0.8f}}},
    character("PT_NSSLSBoost2_3.png", {80, 80}, "🍳 ⚡", 0.55f),
    {"PT_NSSLSBoost3_1.png", {80, 80}, Round, blue},
    character("PT_NSSLSBoost3_3.png", {80, 80}, "💰", 0.62f),
    {"PT_NSSLSBoost3_4.png", {26, 26}, Coin, gold},
    character("PT_NSSLSBoost3_5.png", {26, 26}, "✨", 0.95f),
    {"PT_NSSLSBoost3_#.png", {80, 80}, Nothing},
    {"PT_NSSLSBoostLock.png", {80, 80}, Round, grey, "🔒", "", 0.56f},
    {"PT_NSSLSBoostCountBG.png", {36, 36}, Disc, {226, 70, 190, 255}},
    {"PT_NSSLSBoostCountBGPlus.png", {36, 36}, Disc, green, "", "+", 0.8f},
    character("PT_NSSLSBoostTick.png", {44, 24}, "✅", 0.95f, {0.73f, 0.5f}),
    {"JX2BoosterActivatedBack.png", {300, 300}, Ring, {255, 240, 150, 200}},
    {"JX2BoosterActivatedTextIMG.png", {560, 96}, Nothing, {}, "", "Boosters activated!", 0.7f},
};

// The three fills have one size and differ only in colour, green, yellow and red, so that one can
// replace another without moving. At 18 by 142 in a back of 26 by 150 they leave a rim of 4 on
// each side.
const StandIn customers[] = {
    {"CustItemPopup1.png", {104, 226}, Bubble, {232, 240, 252, 255}},
    {"CustItemProgressBack11.png", {26, 150}, Panel, {84, 72, 110, 255}},
    {"CustItemProgressFill11.png", {18, 142}, Panel, {96, 214, 84, 255}},
    {"CustItemProgressFill22.png", {18, 142}, Panel, {255, 196, 50, 255}},
    {"CustItemProgressFill33.png", {18, 142}, Panel, {244, 74, 62, 255}},
};

// The ring that shows how far the cooking is: green while it cooks, red while it may burn.
const StandIn cooking[] = {
    {"CommonProgressBack#.png", {58, 58}, Disc, {70, 62, 96, 255}},
    {"CommonProgressFillNew1.png", {50, 50}, Ring, {110, 226, 90, 255}},
    {"CommonProgressFillNew2.png", {50, 50}, Ring, {255, 92, 60, 255}},
    character("CommonProgressTop1.png", {58, 58}, "⏲️", 0.48f),
    character("CommonProgressTop2.png", {58, 58}, "⚠️", 0.44f, {0.5f, 0.53f}),
    character("CommonProgressFire2.png", {60, 78}, "🔥", 1.1f),
    character("CommonProgressFire5.png", {60, 78}, "🔥", 1.2f),
    character("CommonProgressFire8.png", {60, 78}, "🔥", 1.1f),
    character("CommonProgressFire#.png", {60, 78}, "🔥", 1.15f),
    {"JX2_BurnEffectBack.png", {150, 150}, Ring, {255, 80, 30, 130}},
};

// The exact names come before HintCircle*.png, which would fit them too. Its ring is 226 wide
// against the disc's 220, so it shows as a rim of 3 around the hole. The second hand is smaller
// than the first, 74 instead of 84 on a picture of 100, and sits 5 further left and 5 higher.
// Their whole area is spelled out only because the last number comes after it.
const StandIn coachMarks[] = {
    {"HintCircleForClipping.png", {220, 220}, Disc, white},
    // This and the panel are no higher, or the chef's words would cover a tray under the order.
    {"HintCircleClip.png", {220, 200}, Disc, white},
    {"HintCircle*.png", {226, 226}, Ring, yellow},
    {"CommonHIntPanel.png", {400, 108}, Round, blue},
    {"HintHand1.png", {100, 100}, Nothing, {}, "👆", "", 0.84f, {0.47f, 0.52f}, {{0, 0}, {1, 1}}, -40},
    {"HintHand2.png", {100, 100}, Nothing, {}, "👆", "", 0.74f, {0.42f, 0.57f}, {{0, 0}, {1, 1}}, -40},
};

}  // namespace

// The tables live as long as the program, unlike a list built inside this function.
void addSharedStandIns() {
    addStandIns(screens);
    addStandIns(popups);
    addStandIns(money);
    addStandIns(giftBox);
    addStandIns(goals);
    addStandIns(results);
    addStandIns(levelPanel);
    addStandIns(boosters);
    addStandIns(customers);
    addStandIns(cooking);
    addStandIns(coachMarks);
    // The customers and the chef come along with the pictures, so a caller of this function must
    // not call addGameFigures as well.
    addGameFigures();
}
