#pragma once

// What a daily task counts (`incDailyChallangeValue`). Saves know the kinds by their numbers, so a new one comes last.
namespace task {
enum Kind {
    customersServed,
    coinsEarned,
    lollipopsGiven,
    boostersUsed,
    dishesServed,
    comboCoins,
    kitchenCoins,  // spent on upgrades
    tips,
    kinds,
};
}  // namespace task
