#include "events/signature_dish/ingredients.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/sums.h"

#include <algorithm>

namespace {

constexpr int totals[dishIngredients] = {400, 300, 200, 300};
constexpr int awards[dishIngredients] = {7, 5, 4, 5};

bool exists(int ingredient) { return ingredient >= 1 && ingredient <= dishIngredients; }
std::string keyOf(int ingredient) { return formatted("SDEIngredientValue%d", ingredient); }

}  // namespace

int SDishTotalIngredient(int ingredient) { return exists(ingredient) ? totals[ingredient - 1] : 0; }

int getSDEIngredientEarnable(int ingredient) { return exists(ingredient) ? awards[ingredient - 1] : 0; }

int getSDEIngredientValue(int ingredient) {
    return std::clamp(settings().getInt(keyOf(ingredient)), 0, SDishTotalIngredient(ingredient));
}

void setSDEIngredientValue(int ingredient, int amount) {
    if (!exists(ingredient)) return;
    const int sum = sumOf(getSDEIngredientValue(ingredient), std::max(amount, getSDEIngredientEarnable(ingredient)));
    settings().setInt(keyOf(ingredient), std::min(sum, SDishTotalIngredient(ingredient)));
    settings().flush();
}
