/*
 * Changes the player's progress, money and event counters directly through the game's own
 * functions, with no taps. comeFar() is for the start of a game, while the other two may be called
 * at any later time to make the player poor or the events full.
 */
#include "robot/stranger/luck.h"

#include "engine/engine.h"
#include "events/aquarium/orders.h"
#include "events/delivery_box/pots.h"
#include "events/dice_board/dice_board.h"
#include "events/ice_cream/flowers.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/trucks.h"

void comeFar(std::size_t finishedTrucks) {
    const OneFlush together;
    // One place more than finishedTrucks, so that must be less than the length of TruckSequence,
    // or at() throws. With 4, places 0 to 3 get all their levels, and place 4 gets half: 20 of 40,
    // or 20 of 41.
    for (std::size_t place = 0; place <= finishedTrucks; ++place) {
        const int truck = TruckSequence.at(place);
        const int reach = getTruckLevels(truck) / (place == finishedTrucks ? 2 : 1);
        setTruckStatus(truck, 1);
        setReachLevel(truck, reach);
        // Key index 0 gives one star, 1 gives two, and from 2 on it is three.
        for (int level = 1; level <= reach; ++level)
            setNumberOfStar(truck, level, std::min(getLevelKeyIndex(truck, level) + 1, 3));
    }
    INCCoin(500'000);
    INCDiamond(5000);
    for (const int booster : allBoosters) addBooster(booster, 20);
    demoClass::signIn();
}

void loseAllMoney() {
    DECCoin(getCoin());
    DECDiamond(getDiamond());
    for (const int booster : allBoosters) decBooster(booster, getBooster(booster));
}

void gainForEvents(int amount) {
    RD_SetEarnToken(3 * amount);
    BPEventSetScore(amount);
    for (int pot = 1; pot <= deliveryPots; ++pot) DeliveryBoxScoreINC(pot, amount);
    for (int kind = 1; kind <= dishIngredients; ++kind) setSDEIngredientValue(kind, amount);
    // Whole tens count: 99 gives 9 of each kind, and less than 10 gives nothing.
    for (int kind = 1; kind <= aquariumKinds; ++kind) MEventINCItemValue(kind, amount / 10);
}
