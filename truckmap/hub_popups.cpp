#include "truckmap/hub_popups.h"

#include "foundation/windows/hub.h"
#include "shop/diamond_reward_popup.h"
#include "shop/heart_shop.h"
#include "shop/looks.h"
#include "shop/offer_popup.h"
#include "shop/shop_screen.h"
#include "shop/short_on_auto_watch_ad.h"
#include "shop/short_on_diamond.h"
#include "truckmap/update_prompt.h"

#include <functional>
#include <map>

namespace {

using Maker = std::function<std::unique_ptr<Window>(int argument)>;

template <class Popup>
std::unique_ptr<Window> plain(int) {
    return std::make_unique<Popup>();
}

const std::map<int, Maker> popups = {
    {popup::update, plain<UpdatePrompt>},
    {popup::store, [](int tab) { return std::make_unique<ShopScreen>(tab); }},
    {popup::heartShop, plain<HeartShop>},
    {popup::offer, plain<OfferPopup>},
    {popup::shortOfDiamonds, [](int) { return std::make_unique<ShortOnDiamond>(DiamondRewardPopup::drawAmount()); }},
    {popup::freeReward,
     [](int) { return std::make_unique<DiamondRewardPopup>(diamondsItem, DiamondRewardPopup::drawAmount()); }},
    {popup::freePack, [](int) { return std::make_unique<ShortOnAutoWatchAd>(diamondsItem); }},
};

}  // namespace

bool isHubPopup(int id) { return popups.contains(id); }

std::unique_ptr<Window> createHubPopup(int id, int argument) { return popups.at(id)(argument); }
