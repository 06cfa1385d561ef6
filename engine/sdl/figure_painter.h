#pragma once

#include "engine/figures.h"
#include "engine/pictures.h"

#include <array>
#include <string>

enum class Mood { Calm, Blinking, Happy, Eating, Impatient, Angry };

// The pieces of a figure, from the back to the front, all of one size and painted when they are first drawn. The figure
// stands in the middle of their lower edge.
struct FigurePictures {
    static constexpr Size size{180, 244};
    static constexpr Vec2 head{90, 146};  // its middle
    static constexpr Vec2 neck{90, 100};
    static constexpr float headRadius = 46;

    Picture hairBehind;
    Picture body;
    Picture headInFront;
    std::array<Picture, 6> faces;  // by mood
};

const FigurePictures& picturesOf(const Figure&);
Picture pictureOfEmoji(const std::string& character);
