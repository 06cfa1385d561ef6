#pragma once

#include "foundation/effects/sound.h"
#include "foundation/globals.h"

// Music or effects, as the player turns them on and off in the settings and in the pause.
struct SoundSwitch {
    float& volume;
    const char* key;
    void (*setVolume)(float);

    bool isOn() const { return volume > 0; }
    void turn() const;
};

inline constexpr SoundSwitch musicSwitch{music, "Setting_music", setMusicVolume};
inline constexpr SoundSwitch effectsSwitch{effects, "Setting_effects", setEffectVolume};
