#pragma once

#include <string>
#include <vector>

// What is sold for money. The app's store reports a purchase with a flag, whenever it likes; the next window that sells
// the product has the till hand it over.

struct Boosters {
    int id;
    int count;
};

struct Product {
    int index;  // by which the app is asked for it
    const char* defaultPrice;
    int diamonds = 0;
    int coins = 0;
    std::vector<Boosters> boosters;
    bool hearts = false;  // all five, and unlimited ones for half an hour from the purchase
};

namespace product {
constexpr int firstPack = 1, packs = 7;
constexpr int firstBundle = 9, bundles = 6;
constexpr int smallOffer = 18, largeOffer = 19;
constexpr int heartPack = 30;
}  // namespace product

const Product& productOf(int index);
// In the player's money, once the app has told its prices.
std::string priceOf(const Product&);

bool isBought(const Product&);
// If it was bought: its goods become the player's, as often as it was, and its flag is cleared, as one.
bool deliver(const Product&);
void deliverAll();  // whatever was bought
// An app may report the purchase of something that is no product.
void forgetEmptyPurchase();

// The save point of every window that sells.
void savePurchases();
