#pragma once

#include "events/lollipops/lollipop_storage.h"
