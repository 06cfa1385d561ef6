/*
 * Keeps the event's progress in the settings and caches none of it, so the checks read the saved
 * values. An ingredient goes from filling to full to opened; with all four opened, the dish can be
 * cooked once. Amounts only grow through setSDEIngredientValue, and the reset clears them together
 * with the marks.
 */
#include "events/signature_dish/ingredients.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/event_registry.h"
#include "events/gift_box_draw.h"
#include "foundation/progress/sums.h"

#include <algorithm>

namespace {

constexpr int totals[dishIngredients] = {400, 300, 200, 300};
constexpr int awards[dishIngredients] = {7, 5, 4, 5};
const std::vector<int> all{1, 2, 3, 4};
constexpr auto cookedKey = "ISSDishEventComplete";

// Guards the tables, since ingredients count from 1 and indexes from 0.
bool exists(int ingredient) { return ingredient >= 1 && ingredient <= dishIngredients; }
// These names are where progress is saved: under a changed name, the old progress would no longer
// be found.
std::string keyOf(int ingredient) { return formatted("SDEIngredientValue%d", ingredient); }
std::string openedKeyOf(int ingredient) { return formatted("SDEIngredientDone%d", ingredient); }

}  // namespace

int SDishTotalIngredient(int ingredient) { return exists(ingredient) ? totals[ingredient - 1] : 0; }

int getSDEIngredientEarnable(int ingredient) { return exists(ingredient) ? awards[ingredient - 1] : 0; }

int getSDEIngredientValue(int ingredient) {
    return std::clamp(settings().getInt(keyOf(ingredient)), 0, SDishTotalIngredient(ingredient));
}

// Ingredient 1 at 395 with an amount of 3 gets a level's 7 instead, and the sum of 402 is cut to
// 400. Zero or a negative amount brings the 7 as well.
void setSDEIngredientValue(int ingredient, int amount) {
    if (!exists(ingredient)) return;
    const int sum = sumOf(getSDEIngredientValue(ingredient), std::max(amount, getSDEIngredientEarnable(ingredient)));
    settings().setInt(keyOf(ingredient), std::min(sum, SDishTotalIngredient(ingredient)));
    settings().flush();
}

// Without the exists check an unknown number would count as full, as its value and total are both
// 0.
bool isIngredientFull(int ingredient) {
    return exists(ingredient) && getSDEIngredientValue(ingredient) == SDishTotalIngredient(ingredient);
}

bool isIngredientGiftOpened(int ingredient) { return settings().getInt(openedKeyOf(ingredient)) >= 1; }
bool isIngredientGiftReady(int ingredient) {
    return isIngredientFull(ingredient) && !isIngredientGiftOpened(ingredient);
}
bool isAnyIngredientGiftReady() { return std::ranges::any_of(all, isIngredientGiftReady); }
bool canCookDish() { return std::ranges::all_of(all, isIngredientGiftOpened) && !isDishCooked(); }
bool isDishCooked() { return settings().getBool(cookedKey); }

std::vector<Gift> openIngredientGift(int ingredient) {
    if (!isIngredientGiftReady(ingredient)) return {};
    const OneFlush together;
    // Once the mark is set, a second call finds no gift ready and returns an empty list.
    settings().setInt(openedKeyOf(ingredient), 1);
    settings().flush();
    return grantGiftBox(2, all);
}

std::vector<Gift> cookDish() {
    if (!canCookDish()) return {};
    const OneFlush together;
    settings().setBool(cookedKey, true);
    settings().flush();
    return grantGiftBox(3, all);
}

void SDEIngredientValueReset() {
    for (const int ingredient : all) {
        settings().setInt(keyOf(ingredient), 0);
        settings().setInt(openedKeyOf(ingredient), 0);
    }
    settings().setBool(cookedKey, false);
    settings().flush();
}

void activateSDishEvent() { startEventIfDue(event::signatureDish, SDEIngredientValueReset); }
