#pragma once

#include <string>
#include <vector>

// All that the player hears. Names without a file are ignored.

// Both return an id to stop the sound by, or -1.
int playSound(const std::string& file, bool loop);
int playMusic(const std::string& file);  // over and over, in place of the music before it
void stopEffect(int id);

// Volumes go from 0 to 1 and are kept for the next launch, which reads them.
void setMusicVolume(float);
void setEffectVolume(float);
void readVolumes();
void setMusicVolumeZero();  // until the volume is set again

void pauseAllEffectss();  // the music goes on
void resumeAllEffectss();
void unloadSound(const std::vector<std::string>& files);  // frees their memory

void ButtonSound();
void Sound_TapSound();
void Sound_CommonTap();  // in the kitchens
void Sound_ItemPrepared();
void Sound_CoinAdd();
void Sound_FoodBurn();
void PopupOpenSound();
void PopupIn_SFX();
