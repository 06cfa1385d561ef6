/*
 * Flips a volume between 0 and 1 and saves it before setVolume(), whose flush then writes both
 * settings.
 */
#include "foundation/effects/sound_switch.h"

#include "engine/engine.h"

void SoundSwitch::turn() const {
    volume = isOn() ? 0 : 1;
    settings().setFloat(key, volume);
    setVolume(volume);  // flushes
}
