#pragma once

#include "events/achievements/achievements.h"
