#include "shop/connect_shop.h"

#include "foundation/upward.h"
#include "shop/shop_screen.h"
#include "shop/standins.h"

void connectShop() {
    addShopStandIns();
    upward().openShop = [](Node* parent, int z, int tag, int tab) {
        parent->add(std::make_unique<ShopScreen>(tab), z, tag);
    };
    upward().ShowShop = [](Node* node, int page) {
        if (auto* const store = dynamic_cast<ShopScreen*>(node)) store->ShowShop(page);
    };
}
