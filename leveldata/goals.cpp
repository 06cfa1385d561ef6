#include "leveldata/goals.h"

#include <array>

std::string getGoalIconImageName(int kind) {
    static constexpr std::array icons = {
        "Customer", "Coin", "DontUseDustbin", "DontLooseCustomer", "NoBurnFood", "Like", "Dish", "Timer", "Combo"};
    const bool known = kind >= 0 && kind < static_cast<int>(icons.size());
    return std::string("GoalIcon_") + icons[static_cast<std::size_t>(known ? kind : Goal::Seconds)] + ".png";
}
