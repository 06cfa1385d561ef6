/*
 * Tables of drawn substitutes for the shop's pictures, listed by file name, and one function that
 * registers them. An entry gives a size together with a shape and colour, a character, a single
 * layer or a stack of other pictures. The sizes matter beyond looks, because windows place texts
 * and badges by the size of the picture beneath.
 */
#include "shop/standins.h"

#include "engine/standins.h"
#include "foundation/standins/paints.h"

namespace {

using enum StandIn::Shape;
using namespace paints;

constexpr Colour orange{240, 120, 45, 255};
constexpr Colour gold{255, 190, 40, 255};
constexpr Colour peach{252, 222, 172, 255};
constexpr Colour ice{214, 238, 255, 255};
constexpr Colour lilac{240, 222, 255, 255};

// Shared by the coin, the diamond and the nine boosters, so a name from getBoostIMG has one size
// whatever the item.
constexpr Size icon{58, 58};
// These two end below the diamond counter.
constexpr Size treat{96, 66};
constexpr Size boosterCard{236, 188};

// The icon numbers have to agree with the map in getBoostIMG, which formats the file names. In a
// layer the second pair is an extent, not a corner: the open tab's colour starts at 0.05 of the
// width and takes 0.95 of it, up to the right edge.
const StandIn store[] = {
    {"NWDCClose.png", {64, 64}, Disc, red, "", "×", 0.85f},
    {"PT2_ShopScreenBackBTN.png", {176, 56}, Panel, cream},
    layer("PT2_ShopScreenFrontBTN.png", {192, 70}, orange, {{0.05f, 0.1f}, {0.95f, 0.9f}}, Round),
    {"PT2_ShopScreenPurchaseBTN.png", {176, 56}, Round, green},
    {"PT2_ShopScreenPurchaseDisableBTN.png", {176, 56}, Round, {160, 160, 168, 255}},
    stack("PT_Shop_BoosterCoin.png", icon, "CommonBigCoin.png"),
    stack("PT_Shop_BoosterDiamond.png", icon, "CommonBigDiamond1.png"),
    stack("PT_Shop_BoosterIcon1.png", icon, "BoosterIconBig1.png"),
    stack("PT_Shop_BoosterIcon2.png", icon, "BoosterIconBig2.png"),
    stack("PT_Shop_BoosterIcon3.png", icon, "BoosterIconBig3.png"),
    stack("PT_Shop_BoosterIcon4.png", icon, "BoosterIconBig4.png"),
    stack("PT_Shop_BoosterIcon5.png", icon, "BoosterIconBig5.png"),
    stack("PT_Shop_BoosterIcon6.png", icon, "BoosterIconBig6.png"),
    stack("PT_Shop_BoosterIcon7.png", icon, "BoosterIconBig7.png"),
    stack("PT_Shop_BoosterIcon8.png", icon, "BoosterIconBig8.png"),
    stack("PT_Shop_BoosterIcon9.png", icon, "BoosterIconBig9.png"),
};

// The diamond pictures come in two sizes, 100 by 92 up to the fourth and 180 by 170 from the fifth
// on.
const StandIn shelf[] = {
    {"PT2_ShopOfferSmallPopup.png", {260, 340}, Panel, cream},
    {"PT2_ShopOfferJumboPopup.png", {370, 370}, Panel, {255, 226, 130, 255}},
    {"PT2_ShopOfferMediumPopup.png", {260, 400}, Panel, ice},
    {"PT2_Shop_Diamond_Panel1.png", {230, 236}, Panel, ice},
    {"PT2_ShopOfferName.png", {270, 54}, Round, purple},
    {"PT2_ShopOfferJumoName.png", {380, 54}, Round, red},
    character("PT2_ShopOfferIcon1.png", treat, "🧁", 0.95f),
    character("PT2_ShopOfferIcon2.png", treat, "🍿", 0.95f),
    character("PT2_ShopOfferIcon3.png", treat, "🍨", 0.95f),
    character("PT2_ShopOfferIcon4.png", treat, "🍔", 0.95f),
    character("PT2_ShopOfferIcon5.png", treat, "🎂", 0.95f),
    character("PT2_ShopOfferIconJumbo1.png", {100, 84}, "💰", 0.95f),
    character("PT2_ShopOfferIconJumbo2.png", {100, 84}, "💎", 0.95f),
    character("PT2_ShopOfferDiamond.png", {50, 50}, "💎", 0.95f),
    character("PT2_Shop_Diamond_Icon1.png", {100, 92}, "💎", 0.7f),
    character("PT2_Shop_Diamond_Icon2.png", {100, 92}, "💎 💎"),
    character("PT2_Shop_Diamond_Icon3.png", {100, 92}, "💎 💎 💎"),
    character("PT2_Shop_Diamond_Icon4.png", {100, 92}, "👛 💎 💎"),
    character("PT2_Shop_Diamond_Icon5.png", {180, 170}, "🧺 💎 💎"),
    character("PT2_Shop_Diamond_Icon6.png", {180, 170}, "🛒 💎 💎"),
    character("PT2_Shop_Diamond_Icon7.png", {180, 170}, "🚚 💎 💎"),
};

// The first entry only names its parts, separated by a space, and the next two define them.
// Renaming a part means changing the stack too.
const StandIn boosters[] = {
    stack("PT2_Shop_Booster_Penal.png", boosterCard, "ShopPanelBody.png ShopPanelHead.png"),
    {"ShopPanelBody.png", boosterCard, Panel, cream},
    layer("ShopPanelHead.png", boosterCard, orange, {{0, 0.755f}, {1, 0.245f}}, Round),
    {"PT2_Shop_Booster_Infoicon.png", {34, 34}, Disc, blue, "", "i", 0.75f},
    character("PT2_BoosterShopDiamond.png", {38, 38}, "💎", 0.95f),
    {"PT2_ShopScreenDescriptiveText.png", {210, 270}, Panel, cream},
};

// Exact names stand above the pattern that would fit them too: Panel3 gets its own colour before
// Panel# covers other panels. The three gift caps share one size and differ by 0.65, 0.8 and 0.95,
// so the gift grows. PT3_*_AdIcon.png also covers the default picture of addVideoMark.
const StandIn presents[] = {
    {"PT2_Shop_Free_Task_Box.png", {814, 240}, Panel, cream},
    {"PT2_Shop_Free_Task_Panel3.png", {104, 146}, Panel, {255, 214, 100, 255}},
    {"PT2_Shop_Free_Task_Panel#.png", {104, 146}, Panel, peach},
    character("PT2_Shop_Free_Task_Cap1.png", {76, 70}, "🎁", 0.65f),
    character("PT2_Shop_Free_Task_Cap2.png", {76, 70}, "🎁", 0.8f),
    character("PT2_Shop_Free_Task_Cap3.png", {76, 70}, "🎁", 0.95f),
    character("PT2_Shop_Free_Task_Cap4.png", {76, 70}, "👑", 0.95f),
    character("PT2_Shop_Free_Task_Tick.png", {56, 56}, "✅", 0.95f),
    {"PT2_Shop_Free_Task_Claim.png", {100, 44}, Round, green},
    {"PT2_Shop_Free_Task_Claim0.png", {400, 400}, Disc, {255, 214, 90, 90}},
    {"PT2_Shop_Free_Task_Claim1.png", {1480, 1066}, Box, {24, 12, 44, 190}},
    stack("PT2_Shop_Free_Task_Claim2.png", {330, 330}, "Gift_IconRays.png"),
    {"PT2_Shop_Free_Task_Claim#.png", {330, 330}, Ring, {255, 240, 150, 120}},
    character("PT2_Shop_Free_Task_ClaimDiamond.png", {160, 160}, "💎"),
    character("PT2_Shop_Free_Task_Claim_NoBurn.png", {160, 160}, "🧯"),
    character("PT2_Shop_Free_Task_ClaimIsntaCooking.png", {160, 160}, "🍳 ⚡"),
    character("PT2_Shop_Free_Task_ClaimInstaServe.png", {160, 160}, "🛎️"),
    {"PT2_RateUsYesBTN.png", {200, 66}, Round, green},
    {"PT2_RateUsNoBTN.png", {200, 66}, Round, blue},
    {"PT2_Shop_Free_video_*Box.png", {250, 256}, Panel, ice},
    {"PT2_Shop_Free_video_Button.png", {190, 64}, Round, green},
    character("PT2_Shop_Free_video_Booster.png", {130, 130}, "🧯"),
    character("PT2_Shop_Free_video_Diamond.png", {130, 130}, "💎"),
    character("PT2_Shop_Free_video_Coin.png", {130, 130}, "💰"),
    character("PT3_*_AdIcon.png", {40, 40}, "🎬", 0.95f),
};

// The back, the fill and the fill-up of the heart all measure 180 by 176, so they coincide when
// put at one place; the fill-up draws nothing but keeps that size.
const StandIn hearts[] = {
    {"NWHG_Close.png", {64, 64}, Disc, red, "", "×", 0.85f},
    {"NWHG_TiemrBG.png", {104, 38}, Panel, purple},
    character("NWHG_TiemrIcon.png", {34, 34}, "⏰", 0.95f),
    {"NWHPHeartPopupBG.png", {440, 266}, Panel, lilac},
    character("NWHPHeartBack.png", {180, 176}, "🤍", 0.98f),
    character("NWHPHeartFill.png", {180, 176}, "❤️", 0.98f),
    {"NWHPHeartFillUp.png", {180, 176}, Nothing},
    {"HP_HeartFillAnim#.png", {190, 176}, Box, {240, 60, 90, 255}},
    character("NW2HPWatchAd.png", {46, 46}, "🎬", 0.95f),
    character("HPDiamond.png", {46, 46}, "💎", 0.95f),
    {"NWHPInappPopupBG.png", {270, 440}, Panel, lilac},
    character("NWHPInfinityHeart.png", {90, 90}, "❤️ ♾️", 0.95f),
    character("NWHPDiamond.png", {52, 52}, "💎", 0.95f),
    stack("NWHPBurnProof.png", {66, 66}, "BoosterIconBig3.png"),
    stack("NWHPInstaServe.png", {66, 66}, "BoosterIconBig4.png"),
    stack("NWHPInstaCook.png", {66, 66}, "BoosterIconBig2.png"),
    stack("NWHPDoubleCoin.png", {66, 66}, "BoosterIconBig1.png"),
    {"NWHPOffer.png", {76, 76}, Disc, red},
};

// OfferPopup reads some of these sizes: Offer_Infinity is 60 wide, so its minutes begin at 65, and
// Offer_Timerback is 210, which leaves the countdown a box of 165. In a bauble the string starts
// at 60 of the 300 and the ball reaches up to 66, so no gap shows between them.
const StandIn offer[] = {
    {"MGS_Close.png", {64, 64}, Disc, red, "", "×", 0.85f},
    {"Offer_PopupIceBack.png", {860, 110}, Blob, ice},
    {"Offer_PopupIceUp.png", {620, 70}, Blob, {255, 255, 255, 255}},
    {"Offer_PopupGlow.png", {980, 700}, Disc, {255, 214, 90, 190}},
    {"Offer_Popup.png", {660, 430}, Frame, {40, 150, 90, 255}},
    stack("Offer_PopupDecor.png", {70, 300}, "BaubleString.png Bauble.png"),
    layer("BaubleString.png", {70, 300}, gold, {{0.48f, 0.2f}, {0.04f, 0.8f}}, Box),
    layer("Bauble.png", {70, 300}, red, {{0.03f, 0}, {0.94f, 0.22f}}, Disc),
    character("Offer_Character.png", {200, 240}, "🎅", 0.9f),
    character("Offer_Diamond.png", {120, 120}, "💎", 0.9f),
    character("Offer_Infinity.png", {60, 60}, "❤️ ♾️", 0.95f),
    {"Offer_Timerback.png", {210, 50}, Panel, peach},
    character("Offer_Timer.png", {54, 54}, "⏰", 0.95f),
    {"Offer_OfferLable.png", {92, 92}, Disc, red},
};

// Diamond and coin have the same size, so a layout made for one fits the other.
const StandIn freePacks[] = {
    {"PT_NSS_CloseBTN.png", {64, 64}, Disc, red, "", "×", 0.85f},
    {"PT3_SOD_RewardBack.png", {260, 180}, Panel, ice},
    {"PT2_SOD_Free.png", {84, 84}, Disc, red, "", "FREE", 0.32f},
    character("PT3_SOD_DiamondAds.png", {60, 60}, "🎬", 0.95f),
    character("PT#_SOD_Diamond.png", {150, 136}, "💎", 0.95f),
    character("PT#_SOD_Coin.png", {150, 136}, "💰", 0.95f),
};

}  // namespace

// A table takes effect only by being passed on here, so a new one needs its own call.
void addShopStandIns() {
    addStandIns(store);
    addStandIns(shelf);
    addStandIns(boosters);
    addStandIns(presents);
    addStandIns(hearts);
    addStandIns(offer);
    addStandIns(freePacks);
}
