#pragma once

#include "engine/standins.h"

// The colours that the stand-ins of all screens share.
namespace paints {
inline constexpr Colour red{232, 72, 66};
inline constexpr Colour yellow{252, 200, 60};
inline constexpr Colour green{86, 190, 74};
inline constexpr Colour blue{60, 140, 225};
inline constexpr Colour deepBlue{36, 84, 160};
inline constexpr Colour purple{150, 84, 205};
inline constexpr Colour grey{150, 158, 172};
inline constexpr Colour sand{252, 222, 172};
inline constexpr Colour cream{255, 240, 210};
inline constexpr Colour paper{255, 250, 238};
inline constexpr Colour white{255, 255, 255};
}  // namespace paints
