/*
 * Fills the hooks through which lower code reaches the shop, so that it can deliver purchases and
 * open or turn the store without including it.
 */
#include "shop/connect_shop.h"

#include "foundation/upward.h"
#include "foundation/windows/awaited_money.h"
#include "shop/offer.h"
#include "shop/shop_screen.h"
#include "shop/standins.h"
#include "shop/till.h"

void connectShop() {
    addShopStandIns();
    upward().deliverPurchases = [] {
        deliverOffers();  // it also notes that today's was bought
        deliverAll();
        awaitedCoins = awaitedDiamonds = {};  // no window shows them
    };
    upward().openShop = [](Node* parent, int z, int tag, int tab) {
        parent->add(std::make_unique<ShopScreen>(tab), z, tag);
    };
    upward().ShowShop = [](Node* node, int page) {
        // A null node, or one that isn't a ShopScreen, is passed over.
        if (auto* const store = dynamic_cast<ShopScreen*>(node)) store->ShowShop(page);
    };
}
