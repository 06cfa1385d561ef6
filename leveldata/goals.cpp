/*
 * Turns a goal kind and its amount into what the player sees: the file name of an icon and a short
 * text. Both functions take a plain int, so each has its own answer for a kind that it doesn't
 * know.
 */
#include "leveldata/goals.h"

#include "engine/system.h"
#include "foundation/translation.h"

#include <array>

namespace {

std::string counted(int amount, const char* what) { return formatted("%d %s", amount, MultiLanguage(what).c_str()); }

}  // namespace

std::string getGoalIconImageName(int kind) {
    // The order follows the values of Goal::Kind: Likes is 5 and finds "Like". A new kind needs
    // its entry at the same position.
    static constexpr std::array icons = {
        "Customer", "Coin", "DontUseDustbin", "DontLooseCustomer", "NoBurnFood", "Like", "Dish", "Timer", "Combo"};
    // A kind such as -1 or 9 would read outside the array, so it gets the timer icon.
    const bool known = kind >= 0 && kind < static_cast<int>(icons.size());
    return std::string("GoalIcon_") + icons[static_cast<std::size_t>(known ? kind : Goal::Seconds)] + ".png";
}

std::string getGoalText(int kind, int amount) {
    switch (kind) {
        case Goal::Customers:
        case Goal::Seconds:  // the icon says the rest
            return std::to_string(amount);
        case Goal::Coins:
            return counted(amount, "Coins");
        case Goal::Likes:
            return counted(amount, "Likes");
        case Goal::Dishes:
            return counted(amount, "Dish");
        case Goal::NoDustbin:
            return MultiLanguage("Don’t use Dustbin");
        case Goal::NoLostCustomer:
            return MultiLanguage("Don’t lose customer");
        case Goal::NoBurning:
            return MultiLanguage("Don’t burn the food");
        // Combo ends here too: it has an icon but no text.
        default:
            return "";
    }
}
