#pragma once

#include <string>

class Skeleton;

// Outfits and expressions: parts of a jointed figure that are shown or hidden by name.
void HideSlot(Skeleton*, const std::string& name);
void ShowSlot(Skeleton*, const std::string& name);
// Every slot whose name contains the text.
void HideSlotSubStr(Skeleton*, const std::string& text);
void ShowSlotSubStr(Skeleton*, const std::string& text);

// 0 for an animation that the figure doesn't have.
float GetAnimationDuration(const Skeleton*, const std::string& name);
