/*
 * Numbers the stations and the food layers, names the loose pieces on the dough board, and
 * declares the plan and the four serving lines. The scene builds its kitchen from the plan and
 * sets up the lines one by one; its dough animation then finds the board by station id and the
 * pieces by picture name. The numbers and strings here are therefore the link between the
 * kitchen's layout and the code that moves things in it.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace kite {
// The values are written out and leave gaps, as from Tawas = 17 to PuranpoliPlates = 20, so adding
// or moving a name doesn't renumber the others. A new id must not reuse a number already given.
enum Id {
    Kadai = 4, PongalPlates = 5,
    JuiceMaker = 8, Glasses = 11,
    DoughBoard = 14, Dal = 15, Undhiyu = 16, Tawas = 17, PuranpoliPlates = 20,
    Murmura = 23, Kites = 24, Firkis = 25, LaddooPans = 26, LaddooPlates = 29,
};
// Each layer is a bit of its own, so several fit in one Layers value: roti, dal and undhiyu
// together are 4 + 8 + 16 = 28. A new layer needs the next unused power of two, 256, and a Layers
// type wide enough to hold it.
enum Layer : Layers {
    sweetRice = 1,
    caneJuice = 2,
    roti = 4, dal = 8, undhiyu = 16,
    laddoo = 32, paperKite = 64, firki = 128,
};

// What lies on the dough board.
namespace board {
// RotiRawBaseAction looks the pieces up by these strings, so each must equal the name its piece
// has on the board.
constexpr const char* restingPin = "T9N_PPRotiRaw2.png";
constexpr const char* flatDough = "T9N_PPRotiRaw3.png";
constexpr const char* lump = "T9KP_PPRotiRaw4_New.png";
constexpr const char* rollingPin = "T9N_PPRotiRaw5.png";
// Unlike the pictures above, this piece is cast to Particles by the animation, so the name must
// belong to a particle effect.
constexpr const char* flour = "KPRotiRawParticle.plist";
}  // namespace board

extern const Plan plan;
extern const Line juice;
extern const Line puranpoli;
extern const Line pongal;
extern const Line laddu;
}  // namespace kite
