/*
 * Turns a sound's name into computed samples. The name is matched to a row of a table, and the
 * row's voice decides both how many samples there are and what is written into them. Nearly all
 * voices are built from one block, a struck and fading sine that is added to a shared buffer of
 * floats; two of them lay filtered noise beneath it, and the motor uses steady sines instead.
 * Loudness is applied last, when the floats become 16 bit numbers. A voice's length and its
 * strikes are set in separate switches, which have to agree.
 */
#include "engine/tones.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <iterator>
#include <numbers>
#include <random>
#include <ranges>
#include <sstream>
#include <utility>

namespace {

using Voice = Tone::Voice;
using Samples = std::vector<float>;

// The second melody follows the first one. Then the others play alone for a while.
constexpr std::string_view cheerful =
    "E5 - G5 - A5 G5 E5 - D5 - E5 - C5 - - - F5 - A5 - C6 A5 F5 - E5 - D5 - G5 - - - "
    "E5 - G5 - A5 G5 E5 - A5 - B5 - C6 - A5 - F5 - E5 - D5 - F5 - E5 D5 - - C5 - - - "
    "E5 - - D5 C5 - G4 - A4 - - C5 E5 - - - F5 - - E5 D5 - C5 - B4 - D5 - G5 - - - "
    "E5 - - F5 G5 - E5 - C5 - - B4 A4 - - - A4 - C5 - F5 - E5 - D5 - B4 - C5 - - - "
    "- - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - "
    "- - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - |"
    "C3 - G3 - C3 - G3 - A2 - E3 - A2 - E3 - F2 - C3 - F2 - C3 - G2 - D3 - G2 - D3 - "
    "C3 - G3 - C3 - G3 - A2 - E3 - A2 - E3 - F2 - C3 - F2 - C3 - G2 - D3 - C3 - G3 - |"
    "- - E4 - - - E4 - - - C4 - - - C4 - - - A3 - - - A3 - - - B3 - - - B3 - "
    "- - E4 - - - E4 - - - C4 - - - C4 - - - A3 - - - A3 - - - B3 - - - E4 - ";
// The 64 beats behind the | start again while the longer melody goes on, so a change to the
// melody's length also moves the point where the accompaniment is cut off at the end.
constexpr std::string_view dreamy =
    "G4 - B4 - D5 - - - E5 - D5 - B4 - - - C5 - E5 - G5 - - - F#5 - E5 - D5 - - - "
    "B4 - D5 - G5 - - - E5 - D5 - B4 - - - C5 - E5 - D5 - B4 - A4 - B4 - G4 - - - "
    "D5 - - - B4 - - - G4 - A4 - B4 - - - C5 - - - E5 - D5 - A4 - - - F#4 - - - "
    "B4 - - - D5 - G5 - E5 - - - B4 - - - C5 - B4 - A4 - G4 - A4 - F#4 - G4 - - - "
    "- - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - - |"
    "G2 - - - D3 - - - E3 - - - B2 - - - C3 - - - G3 - - - D3 - - - A2 - - - "
    "G2 - - - D3 - - - E3 - - - B2 - - - C3 - - - G3 - - - D3 - - - G2 - - - ";

// The first row whose word occurs in the name wins, so a longer word has to stand before a shorter
// one that it contains: "mainscreen music" before "music", "star add" before " add". Words are in
// lower case, because the name is lowered before it is compared. The space in " add" keeps a name
// like "ladder.mp3" from fitting that row.
constexpr Tone tones[] = {
    {"mainscreen music", Voice::Music, 0.16f, dreamy, 0.2f},
    {"music", Voice::Music, 0.14f, cheerful, 0.15f},
    {"heart break", Voice::Wood, 0.25f, "A4 F4 D4"},
    {"fail", Voice::Wood, 0.25f, "G4 - F4 - E4 - C4"},
    {"wrong", Voice::Wood, 0.25f, "E4 D#4"},
    {"complete", Voice::Bell, 0.17f, "C5 E5 G5 C6 - G5 C6"},
    {"star add", Voice::Bell, 0.17f, "G5 C6"},
    {"combo 1", Voice::Bell, 0.17f, "C5 E5"},
    {"combo 2", Voice::Bell, 0.17f, "C5 E5 G5"},
    {"combo 3", Voice::Bell, 0.17f, "C5 E5 G5 C6"},
    {"coin", Voice::Bell, 0.15f, "B5 E6"},
    {"sparkle", Voice::Bell, 0.08f, "E5 G5 B5 E6", 0.05f},
    {"bell", Voice::Bell, 0.15f, "G5"},
    {"timmer", Voice::Clock, 0.15f},
    {"wheel spin", Voice::Wood, 0.15f, "C6 C6 C6 C6 C6 C6 C6 C6 C6 C6 - C6 - C6 - C6 - - C6 - - - C6"},
    {"tick", Voice::Wood, 0.17f, "G5 C6"},
    {"burn", Voice::Wood, 0.23f, "D4 C#4 D4 C#4", 0.06f},
    {"bubble", Voice::Pop, 0.2f},
    {"popup", Voice::Wood, 0.17f, "C5 G5", 0.05f},
    {"screen", Voice::Wood, 0.17f, "G4 C5 G5", 0.05f},
    {"open", Voice::Bell, 0.15f, "C5 G5 C6"},
    {"purchase", Voice::Bell, 0.17f, "G5 B5 D6"},
    {"play button", Voice::Wood, 0.25f, "C5 E5 G5", 0.06f},
    {"dustbin", Voice::Thump, 0.3f},
    {"door", Voice::Thump, 0.23f},
    {"tap", Voice::Wood, 0.23f, "C5"},
    {"pick", Voice::Wood, 0.2f, "E5"},
    {"plate", Voice::Wood, 0.2f, "G5"},
    {"cut", Voice::Wood, 0.17f, "C4 - C4 - C4 - C4"},
    {"rolling pin", Voice::Wood, 0.17f, "C4 - C4 - C4 - C4"},
    {"ladu", Voice::Pop, 0.2f},
    {"water", Voice::Pop, 0.2f},
    {"release", Voice::Pop, 0.2f},
    {"on pan", Voice::Pop, 0.2f},
    {"boil", Voice::Bubbles, 0.12f},
    {"steam", Voice::Bubbles, 0.12f},
    {"pongle", Voice::Bubbles, 0.12f},
    {"pour", Voice::Pour, 0.1f},
    {"fry", Voice::Sizzle, 0.05f},
    {"bbq", Voice::Sizzle, 0.05f},
    {"pan cake", Voice::Sizzle, 0.05f},
    {"run_", Voice::Motor, 0.06f},
    {"blender", Voice::Motor, 0.06f},
    {" add", Voice::Pop, 0.2f},
};

constexpr float longestCooking = 12;  // seconds
// Seconds that a bell note sounds, and also the tail behind the last beat of Wood and Bell. With a
// shorter tail the last bell note would run over into the beginning.
constexpr float ringing = 0.6f;

// A string, a bar or a bell, struck once and dying away. What reaches over the end goes on at the beginning.
void strike(Samples& out, float at, float hertz, float seconds, float loudness) {
    const float turn = 2 * std::numbers::pi_v<float> * hertz / samplesPerSecond;
    const auto length = static_cast<std::size_t>(seconds * samplesPerSecond);
    // After `length` steps a factor of e to the power of -7 is left, about a thousandth, so the
    // tone can stop there without a click.
    const float fading = std::exp(-7.0f / static_cast<float>(length));
    // Each sample follows from the two before it, which saves a sine per sample: sin((n+1)t) = 2
    // cos(t) sin(nt) - sin((n-1)t), with the fading multiplied in once for the last value and
    // twice for the one before.
    const float next = 2 * fading * std::cos(turn);
    float before = 0;
    float now = loudness * std::sin(turn);
    // `out` must not be empty. Wrapping round is what lets the last notes of looped music ring on
    // over its first ones.
    std::size_t place = static_cast<std::size_t>(at * samplesPerSecond) % out.size();
    for (std::size_t i = 0; i < length; ++i) {
        out[place] += now;
        if (++place == out.size()) place = 0;
        before = std::exchange(now, next * now - fading * fading * before);
    }
}

float hertz(const std::string& note) {
    // The place of a letter in this string is its distance from C in semitones, the blanks being
    // the black keys: C is 0, E is 4, F is 5, A is 9. A note needs a capital from A to G, perhaps
    // a #, and one digit.
    const auto key = std::string_view("C D EF G A B").find(note.front());
    const int octave = note.back() - '0';
    // A third character can only be the #, one semitone more. F#4 gives 5 + 1 - 9 + 0 = -3, about
    // 370 Hz; C5 gives 0 - 9 + 12 = 3, about 523 Hz.
    const int aboveA4 = static_cast<int>(key) + (note.size() == 3) - 9 + 12 * (octave - 4);
    return 440 * std::exp2(static_cast<float>(aboveA4) / 12);
}

std::vector<std::string> notesIn(std::string_view instrument) {
    std::istringstream notes{std::string(instrument)};
    return {std::istream_iterator<std::string>(notes), {}};
}

// The first instrument alone sets the length. Without a | the search finds nothing, and substr
// then takes all the notes.
std::size_t beats(const Tone& tone) { return notesIn(tone.notes.substr(0, tone.notes.find('|'))).size(); }

void playNotes(Samples& out, const Tone& tone) {
    const bool bell = tone.voice == Voice::Bell;
    const std::size_t length = beats(tone);
    for (const auto instrument : std::views::split(tone.notes, '|')) {
        const std::vector<std::string> notes = notesIn(std::string_view(instrument.begin(), instrument.end()));
        for (std::size_t beat = 0; beat < length; ++beat) {
            // A shorter instrument starts over, a longer one is cut at `length`. Each instrument
            // needs at least one note or rest, or this would divide by zero.
            const std::string& note = notes[beat % notes.size()];
            if (note == "-") continue;
            const float at = static_cast<float>(beat) * tone.beat;
            const float pitch = hertz(note);
            strike(out, at, pitch, bell ? ringing : ringing / 2, 0.8f);
            // A quieter overtone gives the material its character: for a bell 2.76 times the
            // pitch, out of tune with it and long; for wood two octaves higher and over after 0.06
            // seconds.
            strike(out, at, pitch * (bell ? 2.76f : 4), bell ? ringing / 2 : 0.06f, 0.2f);
        }
    }
}

// Starts from the same seed wherever one is made, so a sound is the same at each call of
// samples().
class Chance {
public:
    float between(float low, float high) { return std::uniform_real_distribution<float>(low, high)(source_); }

private:
    std::minstd_rand source_;  // always the same sound
};

void bubbles(Samples& out, float perSecond, float lowest, float highest, float loudness) {
    Chance chance;
    const float end = static_cast<float>(out.size()) / samplesPerSecond;
    // Gaps from 0 to twice the mean give `perSecond` bubbles on average: for 14 they last up to
    // 0.14 seconds, 0.07 in the middle. A bubble near the end wraps round, so the loop has no
    // hole.
    for (float at = 0; at < end; at += chance.between(0, 2 / perSecond)) {
        strike(out, at, chance.between(lowest, highest), 0.09f, loudness * chance.between(0.2f, 1));
    }
}

void sizzle(Samples& out) {
    Chance chance;
    float dull = 0;
    for (float& sample : out) {
        const float noise = chance.between(-1, 1);
        // `dull` trails behind the noise and so keeps its low part; taking it away below leaves
        // the hiss.
        dull += (noise - dull) * 0.4f;
        sample += noise - dull;
    }
    bubbles(out, 25, 2000, 5000, 0.5f);
}

void pour(Samples& out) {
    Chance chance;
    float dull = 0;
    // The inner += runs first, so the freshly smoothed value is added. The small factor 0.08 keeps
    // only the low rumble, the opposite of sizzle().
    for (float& sample : out) sample += dull += (chance.between(-1, 1) - dull) * 0.08f;
    bubbles(out, 30, 500, 1100, 1);
}

void motor(Samples& out) {
    const float turn = 2 * std::numbers::pi_v<float> / samplesPerSecond;
    for (std::size_t i = 0; i < out.size(); ++i) {
        const float at = static_cast<float>(i) * turn;
        // All the frequencies are whole numbers of turns per second, so a length of whole seconds
        // ends where it began and loops smoothly. 331 instead of 330 lets the third sine drift
        // against the others once a second, and the 7 Hz factor sways between 0.35 and 0.65.
        out[i] = (std::sin(110 * at) + 0.5f * std::sin(220 * at + 1) + 0.3f * std::sin(331 * at)) *
                 (0.5f + 0.15f * std::sin(7 * at));
    }
}

}  // namespace

const Tone* toneFor(const std::string& soundName) {
    std::string name = soundName;
    // The letter is taken as unsigned because tolower isn't defined for negative values, which the
    // bytes of UTF-8 letters may be.
    std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
    if (!name.ends_with(".mp3")) return nullptr;
    const auto fits = [&](const Tone& tone) { return name.find(tone.word) != std::string::npos; };
    const auto found = std::ranges::find_if(tones, fits);
    // Points into the table, so it stays valid and nobody has to free it.
    return found == std::end(tones) ? nullptr : found;
}

float seconds(const Tone& tone) {
    switch (tone.voice) {
        case Voice::Wood:
        case Voice::Bell:
            return static_cast<float>(beats(tone)) * tone.beat + ringing;
        case Voice::Music:
            // No tail here: what still rings at the end has already been wrapped to the beginning.
            // "wrong", a Wood tone, lasts 2 * 0.08 + 0.6 = 0.76 seconds instead.
            return static_cast<float>(beats(tone)) * tone.beat;
        case Voice::Thump:
        case Voice::Pop:
            return 0.25f;
        case Voice::Clock:
            // Matches the 30 ticks of half a second in samples().
            return 15;
        default:
            return longestCooking;
    }
}

std::vector<std::int16_t> samples(const Tone& tone) {
    Samples out(static_cast<std::size_t>(seconds(tone) * samplesPerSecond));
    switch (tone.voice) {
        case Voice::Wood:
        case Voice::Bell:
        case Voice::Music:
            playNotes(out, tone);
            break;
        case Voice::Thump:
            strike(out, 0, 95, 0.2f, 1);
            strike(out, 0, 160, 0.1f, 0.5f);
            break;
        case Voice::Pop:
            strike(out, 0, 500, 0.05f, 0.7f);
            strike(out, 0.03f, 800, 0.12f, 0.7f);
            break;
        case Voice::Clock:
            for (int tick = 0; tick < 30; ++tick) {
                strike(out, static_cast<float>(tick) * 0.5f, tick % 2 ? 880.0f : 1100.0f, 0.08f, 1);
            }
            break;
        case Voice::Sizzle:
            sizzle(out);
            break;
        case Voice::Bubbles:
            bubbles(out, 14, 180, 420, 1);
            break;
        case Voice::Motor:
            motor(out);
            break;
        case Voice::Pour:
            pour(out);
            break;
    }

    std::vector<std::int16_t> result(out.size());
    std::ranges::transform(out, result.begin(), [&](float sample) {
        // Overlapping strikes may add up to more than 1, and a float beyond the range of 16 bits
        // must not be cast, hence the clamp. A sample of 0.8 at loudness 0.25 becomes 6553.
        return static_cast<std::int16_t>(32767 * std::clamp(sample * tone.loudness, -1.0f, 1.0f));
    });
    return result;
}
