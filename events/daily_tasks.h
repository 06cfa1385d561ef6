#pragma once

#include "events/daily_tasks/daily_tasks.h"
