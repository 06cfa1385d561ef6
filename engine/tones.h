#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// How a sound whose file is missing is played: one row of the table in tones.cpp.
struct Tone {
    enum class Voice {
        Wood,
        Bell,
        Music,  // play the notes; music goes on without a gap when it is looped
        Thump,
        Pop,
        Clock,
        Sizzle,
        Bubbles,
        Motor,
        Pour,  // as long as a dish may cook, and quiet, since several stations cook at once
    };

    std::string_view word;  // somewhere in the sound's name
    Voice voice;
    float loudness;  // 0 to 1
    // One a beat, - is a rest. After a | the next instrument begins at the first beat, and again whenever it is
    // through.
    std::string_view notes;
    float beat = 0.08f;  // seconds
};

// The first row that fits the sound's name, or null: then the sound is missing.
const Tone* toneFor(const std::string& soundName);
float seconds(const Tone&);

constexpr int samplesPerSecond = 44100;
// One channel. Made anew at each call.
std::vector<std::int16_t> samples(const Tone&);
