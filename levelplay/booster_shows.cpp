/*
 * Builds looping pictures for boosters out of layered sprites, in a large form for a tile and a
 * small one for a marker. Each function chooses by booster number, adds sprites to the given node
 * and starts endless motions on them. Nothing is returned or kept, so a caller that wants another
 * show has to clear the node itself. Motions that repeat end in the pose they started from, or
 * reset it, so that rounds join without a jump.
 */
#include "levelplay/booster_shows.h"

#include "engine/engine.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

#include <vector>

namespace {

MSSprite* inMiddle(Node* tile, const char* picture) { return createTPSprite(tile, picture, middleOf(tile), 1); }

void playForEver(MSSprite* sprite, const char* pattern, int frames) {
    sprite->run(forever(play(pictures().animation(pattern, 1, frames, 0.1f))));
}

// A pan that hops and shakes.
Motion panHop() {
    // The hop up and down cancel out and the last turn goes back to 0, so the pan doesn't drift
    // however often this repeats. One round takes 3.2 seconds.
    return seq(moveBy({0, 10}, 0.15f), repeat(3, seq(rotateTo(-5, 0.15f), rotateTo(5, 0.15f))),
               both(rotateTo(0, 0.1f), moveBy({0, -10}, 0.15f)), wait(2));
}

Motion purse() {
    return seq(repeat(2, seq(scaleTo(1.1f, 0.1f), scaleTo(1, 0.1f))), wait(0.5f), rotateTo(3, 0.1f), rotateTo(0, 0.1f),
               wait(0.5f));
}

// It rises out of the purse, and later leaps back in a high bow.
void coinOf(Node* tile) {
    // Both paths are in the tile's coordinates.
    const std::vector<Vec2> out{{35.17f, 7.20f},  {36.03f, 8.05f},  {38.59f, 10.61f}, {39.44f, 11.47f},
                                {40.29f, 11.47f}, {42.00f, 13.17f}, {45.42f, 15.73f}, {48.83f, 19.15f},
                                {50.54f, 23.41f}, {51.39f, 28.53f}, {52.24f, 31.95f}, {52.24f, 36.21f},
                                {52.24f, 37.07f}};
    const std::vector<Vec2> back{{64.59f, 35.05f}, {60.98f, 47.93f}, {54.80f, 61.33f}, {43.98f, 65.45f},
                                 {33.67f, 63.90f}, {26.97f, 61.84f}, {19.24f, 57.72f}, {11.51f, 50.51f},
                                 {9.97f, 32.99f},  {13.06f, 27.32f}, {15.64f, 17.01f}, {22.85f, 7.74f}};
    MSSprite* const coin = createTPSprite(tile, "PT_NSSLSBoost3_4.png", out.front(), 1);
    coin->setAnchor({0.6f, 0.45f});
    coin->setScale(0);
    coin->setRotation(90);
    // The way back ends at (22.85, 7.74), not where the way out begins, so place() puts the coin
    // at the start of each round while its scale is 0. The turns add up to a full circle: from 90
    // to 0 on the way out, then to -270, which looks the same as 90.
    coin->run(forever(seq(place(out.front()), both(splineTo(out, 0.8f, 1), rotateBy(-90, 0.8f), scaleTo(1, 0.8f)),
                          wait(2), both(splineTo(back, 0.4f, 1), rotateBy(-270, 0.4f), scaleTo(0, 0.4f)), wait(0.5f))));
}

Motion twinkle() {
    // It turns only in full circles and ends at scale 0, so the next round grows from nothing
    // after the pause.
    return seq(both(rotateBy(360, 1), scaleTo(1, 1)), both(rotateBy(360, 1), scaleTo(0, 1)), wait(1.5f));
}
}  // namespace

void addBoosterShow(Node* tile, int booster) {
    switch (booster) {
        case booster::noBurn:
            inMiddle(tile, "PT_NSSLSBoost1_2.png");
            playForEver(inMiddle(tile, "PT_NSS_BoostFireFrm1.png"), "PT_NSS_BoostFireFrm%d.png", 28);
            break;
        case booster::instaCook:
            inMiddle(tile, "PT_NSSLSBoost2_2.png")->run(forever(seq(rotateBy(360, 1.2f), wait(2))));
            inMiddle(tile, "PT_NSSLSBoost2_3.png")->run(forever(panHop()));
            break;
        case booster::doubleCoins: {
            inMiddle(tile, "PT_NSSLSBoost3_2.png");
            inMiddle(tile, "PT_NSSLSBoost3_3.png")->run(forever(purse()));
            coinOf(tile);
            MSSprite* const sparkle = createTPSprite(tile, "PT_NSSLSBoost3_5.png", {25, 69}, 1);
            sparkle->run(forever(twinkle()));
            break;
        }
        // Other boosters add nothing to the tile; the small show below gives them a still picture
        // instead.
        default:
            break;
    }
}

void addSmallBoosterShow(Node* marker, int booster) {
    switch (booster) {
        case booster::noBurn:
            playForEver(inMiddle(marker, "LS_Booster3_Frame1.png"), "LS_Booster3_Frame%d.png", 7);
            break;
        case booster::instaCook:
            inMiddle(marker, "LS_Booster4_2.png")->run(forever(rotateBy(360, 4)));
            // The wait of 2.6 and two shakes of 0.2 make a round of 3 seconds, while the sprite
            // below it keeps turning on its own rhythm of 4.
            inMiddle(marker, "LS_Booster4_3.png")
                ->run(forever(seq(wait(2.6f), repeat(2, seq(rotateTo(20, 0.1f), rotateTo(0, 0.1f))))));
            break;
        default:
            // This includes doubleCoins, which moves only in the large show.
            inMiddle(marker, getBoosterImage(booster).c_str());
    }
}
