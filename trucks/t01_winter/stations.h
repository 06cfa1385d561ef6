/*
 * Names the stations and food layers of the Winter kitchen and declares the plan and lines built
 * from them.
 */
#pragma once

#include "trucks/kitchen/plan.h"

namespace winter {
// A row's places take consecutive ids, so the gaps are in use: Pans fills 9 to 12 and Glasses 5 to
// 7. Another pan would collide with Salad at 13.
enum Id { Machine = 4, Glasses = 5, Tray = 8, Pans = 9, Salad = 13, Beans = 14, Spinach = 15, Sausages = 16, Plates = 17 };
// One bit each, so that a plate's content is a sum without ambiguity: egg and beans are 1 | 4 = 5.
enum Layer : Layers { egg = 1, salad = 2, beans = 4, sausage = 8, spinach = 16, drink = 32 };

// The extern matters for the definitions too: a const object at namespace level is otherwise
// private to its own source file, and the truck could not refer to it.
extern const Plan plan;
extern const Line eggs;
extern const Line juice;
}  // namespace winter
