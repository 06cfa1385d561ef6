#pragma once

#include "foundation/progress/boosters.h"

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
// The gift code of an item code (boosters.h); else 0.
int giftCodeOf(int itemCode);

// Makes it the player's. What it is paid with belongs into the same OneFlush; a reveal then only shows it.
void grant(Gift);
void grantAll(const std::vector<Gift>&);  // in one flush
// The gift flies out of `from`, over the popup. That only shows it.
void DBAddGifts(int code, Node* from, Node* popup);
