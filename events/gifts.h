#pragma once

#include <string>
#include <vector>

class Node;

// Every reward that an event or a reward popup hands out is a gift code and an amount.
namespace gift {
enum Code {
    extraCustomers = 1,
    extraTime,
    extraChance,
    instaCook,
    noBurn,
    doubleCoins,
    instaServe,
    magicServe,
    candy,
    unlimitedHearts,  // half an hour from now, whatever the amount
    diamonds,
    coins,
};
constexpr int ingredient(int number) { return 12 + number; }  // 1 to 4, of the signature dish
constexpr int tickets(int pot) { return 16 + pot; }           // 1 to 4, of the delivery box
}  // namespace gift

struct Gift {
    int code = 0;
    int amount = 0;

    bool operator==(const Gift&) const = default;
};

std::string DBGetGiftImage(int code);
// Stores, wheels and pictures know things by their item codes: these two, and the boosters' ids (5000 to 5009).
constexpr int coinsItem = 2626, diamondsItem = 2627;
// The gift code of such an item, or of unlimited hearts (323, 5010); else 0.
int giftCodeOf(int itemCode);

// Makes it the player's. What it is paid with belongs into the same OneFlush; a reveal then only shows it.
void grant(Gift);
void grantAll(const std::vector<Gift>&);  // in one flush
// The gift flies out of `from`, over the popup. With `apply` it is granted as well.
void DBAddGifts(int code, int amount, Node* from, Node* popup, bool apply);
