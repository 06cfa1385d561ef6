/*
 * Makes the window that belongs to a popup's id. createHubPopup() finds the id's maker in a
 * constant map and calls it with the argument, and the caller owns the window that comes back.
 * Most makers are instances of plain(), which ignores the argument; the others serve windows whose
 * constructors need values. A new popup that is to open by its id needs an entry in this map.
 */
#include "truckmap/hub_popups.h"

#include "events/achievements/achievement.h"
#include "events/aquarium/mevent_pa_popup.h"
#include "events/aquarium/mevent_start_popup.h"
#include "events/daily_tasks/ch_daily_challange.h"
#include "events/delivery_box/delivery_box_main_popup.h"
#include "events/dice_board/roll_dice_pa_popup.h"
#include "events/dice_board/roll_dice_start_popup.h"
#include "events/happiness/ch_happiness_goal.h"
#include "events/ice_cream/bpe_pa_popup.h"
#include "events/ice_cream/bpe_start_popup.h"
#include "events/lollipops/lollipop_popup.h"
#include "events/lucky_spin/spin_wheel.h"
#include "events/mystery_box/mystery_box.h"
#include "events/pick_a_plate/pick_plate_pa_popup.h"
#include "events/pick_a_plate/pick_plate_start_popup.h"
#include "events/signature_dish/signature_dish_popup.h"
#include "events/welcome_reward/welcome_reward.h"
#include "foundation/windows/hub.h"
#include "frontend/language_selection.h"
#include "frontend/rate_us.h"
#include "frontend/setting.h"
#include "frontend/support_screen.h"
#include "minigame/mini_game_start_popup.h"
#include "shop/diamond_reward_popup.h"
#include "shop/heart_shop.h"
#include "shop/looks.h"
#include "shop/offer_popup.h"
#include "shop/shop_screen.h"
#include "shop/short_on_auto_watch_ad.h"
#include "shop/short_on_diamond.h"
#include "teams/chat/fb_mail_box.h"
#include "teams/fb_login_gift.h"
#include "teams/hub/fb_team_popup.h"
#include "teams/profile/fb_avtar.h"
#include "tournament/trm_champion_popup.h"
#include "tournament/trm_leaderboard.h"
#include "tournament/trm_start_popup.h"
#include "truckmap/side_panel.h"
#include "truckmap/update_prompt.h"

#include <functional>
#include <map>

namespace {

using Maker = std::function<std::unique_ptr<Window>(int argument)>;

// Popup needs a constructor without arguments and must derive from Window, or its pointer won't
// convert to the one returned. The unnamed int is there to fit the signature of Maker.
template <class Popup>
std::unique_ptr<Window> plain(int) {
    return std::make_unique<Popup>();
}

// The amount is drawn when the window is made, not when the map is filled, so each opening draws
// anew.
std::unique_ptr<Window> rewardForAppsOwnVideo(int) {
    return std::make_unique<DiamondRewardPopup>(diamondsItem, DiamondRewardPopup::drawAmount(),
                                                DiamondRewardPopup::appsOwnVideo);
}

// The map holds only makers, so filling it at the start of the program builds no window. Only the
// store uses its argument, as the tab to show. Values such as the lollipops' place or the amount
// for a player short of diamonds are worked out inside the lambda, at the moment of opening. Each
// id must stand here once: of two entries with the same id std::map would keep just one, without a
// word.
const std::map<int, Maker> popups = {
    {popup::update, plain<UpdatePrompt>},
    {popup::settings, plain<Setting>},
    {popup::language, plain<LanguageSelection>},
    {popup::support, plain<SupportScreen>},
    {popup::rating, plain<RateUS>},
    {popup::loginGift, plain<FBLoginGift>},
    {popup::teams, plain<FB_TeamPopup>},
    {popup::profile, plain<FB_Avtar>},
    {popup::mailbox, plain<FB_MailBox>},
    {popup::carnival, plain<MiniGame_StartPopup>},
    {popup::tournamentStart, plain<TRM_StartPopup>},
    {popup::tournamentTable, plain<TRM_Leaderboard>},
    {popup::champion, plain<TRM_ChampionPopup>},
    {popup::signatureDish, plain<SignatureDish_Popup>},
    {popup::deliveryBox, plain<DeliveryBox_MainPopup>},
    {popup::iceCreamStart, plain<BPE_StartPopup>},
    {popup::iceCream, plain<BPE_PAPopup>},
    {popup::aquariumStart, plain<MEvent_StartPopup>},
    {popup::aquarium, plain<MEvent_PAPopup>},
    {popup::diceStart, plain<RollDiceStartPopup>},
    {popup::diceBoard, plain<RollDicePAPopup>},
    {popup::platesStart, plain<PickPlate_StartPopup>},
    {popup::plates, plain<PickPlate_PAPopup>},
    {popup::luckySpin, plain<SpinWheel>},
    {popup::mysteryBox, plain<MysteryBox>},
    {popup::achievements, plain<Achievement>},
    {popup::dailyTasks, plain<CHDailyChallange>},
    {popup::happiness, plain<CHHappinessGoal>},
    {popup::welcomeReward, plain<WelcomeReward>},
    {popup::lollipops, [](int) { return std::make_unique<LollipopPopup>(SidePanel::placeOf(popup::lollipops)); }},
    {popup::store, [](int tab) { return std::make_unique<ShopScreen>(tab); }},
    {popup::heartShop, plain<HeartShop>},
    {popup::offer, plain<OfferPopup>},
    {popup::shortOfDiamonds, [](int) { return std::make_unique<ShortOnDiamond>(DiamondRewardPopup::drawAmount()); }},
    {popup::freeReward, rewardForAppsOwnVideo},
    {popup::freePack, [](int) { return std::make_unique<ShortOnAutoWatchAd>(diamondsItem); }},
};

}  // namespace

// at() throws std::out_of_range for an id without an entry, so it never returns an empty pointer
// for an unknown popup. For the store, an argument of 2 makes ShopScreen(2); for the login gift
// the same 2 has no effect.
std::unique_ptr<Window> createHubPopup(int id, int argument) { return popups.at(id)(argument); }
