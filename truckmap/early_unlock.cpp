/*
 * Offers one truck for diamonds and opens it once they are paid. The truck's number is kept from
 * the constructor, while pay() reads its status and price again at the tap.
 */
#include "truckmap/early_unlock.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/truck_table.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"

EarlyUnlock::EarlyUnlock(int truck) : truck_(truck) {
    frame("Sc9Pop_BG.png", {560, 440});
    title(getTruckName(truck));
    picture(formatted("MapTruck%d.png", truck), {568, 405})->setScale(0.75f);
    text("Win the missing keys in your levels, or open this truck now!", {568, 287}, {.size = 32, .box = {440, 80}});
    payButton_ =
        button("Sc9Pop_GreenBTN.png", {568, 190}, std::to_string(getEarlyUnlockDaimond(truck)), [this] { pay(); });
    addIcon(captionOf(payButton_), "NWUTPDiamond.png", 46);
    closeButton({830, 510});
    counters({478, 600}, {658, 600});
}

void EarlyUnlock::pay() {
    if (getTruckStatus(truck_) == 1) return close();  // the player's other device has opened it
    // Lives until pay() returns, so the payment and the truck's new status fall under the same
    // flush.
    const OneFlush together;
    // A payment that fails leaves the window open and the truck's status unchanged.
    if (!payDiamonds(getEarlyUnlockDaimond(truck_), payButton_)) return;
    setTruckStatus(truck_, 1);
    close();
}
