/*
 * Shared looks for the shop's windows: a lookup from item number to icon file, two text styles,
 * and the nodding mark on video buttons.
 */
#include "shop/looks.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"

#include <map>

std::string getBoostIMG(int item) {
    static const std::map<int, int> icons{
        {booster::doubleCoins, 1}, {booster::instaCook, 2},      {booster::noBurn, 3},
        {booster::instaServe, 4},  {booster::magicServe, 5},     {booster::extraChance, 6},
        {booster::extraTime, 7},   {booster::extraCustomers, 8}, {booster::lollipop, 9}};
    if (item == coinsItem) return "PT_Shop_BoosterCoin.png";
    if (item == diamondsItem) return "PT_Shop_BoosterDiamond.png";
    // An unknown item gives an empty name instead of an exception from at(), as contains() is
    // asked first; booster::noBurn gives PT_Shop_BoosterIcon3.png.
    return icons.contains(item) ? formatted("PT_Shop_BoosterIcon%d.png", icons.at(item)) : "";
}

TextLook buttonLetters(float size, Size box, Colour outline) { return {fonts::button, size, box, {}, outline, 2}; }

TextLook giftTitle() { return {fonts::title, 44, {240, 47}, {}, {177, 41, 15}, 2}; }

void addVideoMark(Node* button, Vec2 at, const std::string& picture) {
    const Motion nod = seq(both(scaleTo(1.1f, 0.1f), rotateTo(-10, 0.1f)), both(scaleTo(1, 0.1f), rotateTo(0, 0.1f)));
    // Two nods of 0.2 seconds and a pause of 2 make a round of 2.4 seconds.
    createTPSprite(button, picture, at)->run(forever(seq(repeat(2, nod), wait(2))));
}
