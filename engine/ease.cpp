/*
 * Bends an even run of time from 0 to 1 into the part of a motion that is shown. easedPart splits
 * an Ease into its family and one of three forms; setOut knows a family only by its beginning, and
 * the other two forms come from mirroring that. The ends 0 and 1 are returned before any curve is
 * asked, so a curve needn't hit them exactly.
 */
#include "engine/running.h"

#include <cmath>
#include <numbers>

namespace {

constexpr float pi = std::numbers::pi_v<float>;

float bounce(float t) {
    // The arches describe a fall that comes to rest at the end, so time is counted backwards and
    // the height turned over.
    const float fromEnd = 1 - t;
    const auto arch = [](float x, float height) { return 7.5625f * x * x + height; };
    if (fromEnd < 1 / 2.75f) return 1 - arch(fromEnd, 0);
    if (fromEnd < 2 / 2.75f) return 1 - arch(fromEnd - 1.5f / 2.75f, 0.75f);
    if (fromEnd < 2.5f / 2.75f) return 1 - arch(fromEnd - 2.25f / 2.75f, 0.9375f);
    return 1 - arch(fromEnd - 2.625f / 2.75f, 0.984375f);
}

float back(float t, float overshoot) { return t * t * ((overshoot + 1) * t - overshoot); }

float elastic(float t, float period) {
    // At t = 1 the sine is that of -pi / 2, so both minus signs cancel and the swing ends at 1.
    return -std::pow(2.0f, 10 * (t - 1)) * std::sin((t - 1 - period / 4) * 2 * pi / period);
}

// How a curve sets out. Its other two forms are this one turned round, and both in a row (`half`).
float setOut(Ease in, float rate, float t, bool half) {
    switch (in) {
        case Ease::In:
            return std::pow(t, rate > 0 ? rate : 2);
        case Ease::SineIn:
            return 1 - std::cos(t * pi / 2);
        case Ease::QuadIn:
            return t * t;
        case Ease::CubicIn:
            return t * t * t;
        case Ease::ExpoIn:
            return std::pow(2.0f, 10 * (t - 1));
        case Ease::BackIn:
            return back(t, half ? 2.5949095f : 1.70158f);
        case Ease::BounceIn:
            return bounce(t);
        case Ease::ElasticIn:
            return elastic(t, (rate > 0 ? rate : 0.3f) * (half ? 1.5f : 1));
        default:
            return t;
    }
}

}  // namespace

float easedPart(Ease ease, float rate, float t) {
    if (ease == Ease::Linear || t <= 0 || t >= 1) return t;
    // After Linear the eases come in threes: in, out, both.
    const int form = (static_cast<int>(ease) - 1) % 3;
    // SineOut is 5: form is (5 - 1) % 3 = 1, and 5 - 1 = 4 is SineIn.
    const Ease in = static_cast<Ease>(static_cast<int>(ease) - form);
    if (form == 0) return setOut(in, rate, t, false);
    if (form == 1) return 1 - setOut(in, rate, 1 - t, false);
    // Each half runs the curve at double pace and half height. QuadInOut at t = 0.75 asks for 2 -
    // 1.5 = 0.5 and gives 1 - 0.25 / 2 = 0.875.
    return t < 0.5f ? setOut(in, rate, 2 * t, true) / 2 : 1 - setOut(in, rate, 2 - 2 * t, true) / 2;
}
