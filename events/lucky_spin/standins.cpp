/*
 * Builds the pictures of the spin window from discs, panels and emoji. The wheel and its two light
 * frames come from one helper that lays spots on a circle, and the finished table is registered in
 * one call.
 */
#include "events/lucky_spin/standins.h"

#include "engine/standins.h"

#include <cmath>
#include <numbers>
#include <utility>
#include <vector>

namespace {

using enum StandIn::Shape;

constexpr Colour gold{255, 200, 60};

// Round spots on a circle, clockwise from the top, in two colours by turns.
StandIn spotted(StandIn picture, int spots, float radius, float across, Colour even, Colour odd) {
    for (int spot = 0; spot < spots; ++spot) {
        const float angle = 2 * std::numbers::pi_v<float> * static_cast<float>(spot) / static_cast<float>(spots);
        // Marks are placed by their lower left corner, hence half the spot's width is taken off.
        // On the wheel the first spot gets the corner 136, 260, which is 124 above the middle.
        const Vec2 corner{(picture.size.width - across) / 2 + radius * std::sin(angle),
                          (picture.size.height - across) / 2 + radius * std::cos(angle)};
        // The colours alternate, so an even number of spots is needed for the last to differ from
        // the first.
        picture.marks.push_back({Disc, {corner, {across, across}}, spot % 2 == 0 ? even : odd});
    }
    return picture;
}

// The two frames pass the colours in opposite order, so playing them in turn makes the lights seem
// to jump by one spot.
StandIn lights(std::string name, Colour even, Colour odd) {
    return spotted({std::move(name), {420, 420}, Nothing}, 20, 190, 18, even, odd);
}

// The wheel's 10 spots at radius 124 match the number of prizes and the radius at which SpinWheel
// places their icons.
const StandIn pictures[] = {
    {.pattern = "Spin_BackPart.png",
     .size = {430, 470},
     .shape = Nothing,
     .marks = {{Round, {{92, 4}, {240, 70}}, {120, 60, 170}}, {Disc, {{2, 44}, {420, 420}}, {150, 84, 205}}}},
    spotted({"Spin_Wheel.png", {346, 346}, Disc, {255, 244, 220}}, 10, 124, 74, {255, 150, 170}, {120, 205, 250}),
    lights("NewSpin2_Light1.png", gold, {}),
    lights("NewSpin2_Light2.png", {}, gold),
    layer("Spin_Top.png", {64, 124}, gold, {{0, 0}, {1, 0.516f}}, Disc),
    character("Spin_Arrow.png", {64, 84}, "🔻", 0.95f, {0.5f, 0.58f}),
    character("N1_VideoICON.png", {58, 58}, "🎬", 0.95f),
    character("SpinTimerIcon.png", {54, 54}, "⏰", 0.95f),
};

}  // namespace

void addLuckySpinStandIns() { addStandIns(pictures); }
