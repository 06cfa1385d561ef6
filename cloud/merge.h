#pragma once

#include "cloud/data_save.h"

// Raises the player's own progress to what a copy of the document holds, where that is further.
void keepBetter(const Document& own, const DataSave::Numbers& copy);
