#include "tournament/leagues.h"

#include "engine/system.h"
#include "events/event_registry.h"
#include "events/signature_dish/ingredients.h"
#include "events/substitution.h"

namespace {

struct League {
    const char* name;
    const char* objective;  // levelplay/level_score.cpp counts it
};

constexpr std::array<League, leagueCount> leagues{{
    {"Apprentice", "Serve customers"},
    {"Line Cook", "Serve dishes"},
    {"Prep Cook", "Make combos"},
    {"Sous Chef", "Collect tips"},
    {"Head Chef", "Serve customers"},
}};

const League& leagueOf(int number) { return leagues.at(static_cast<std::size_t>(number - 1)); }

Gift ingredient(int number) { return {gift::ingredient(number), getSDEIngredientEarnable(number)}; }

}  // namespace

std::string leagueName(int league) { return leagueOf(league).name; }
std::string leagueObjective(int league) { return leagueOf(league).objective; }
std::string leagueIcon(int league) { return formatted("TRMStartPopup_Target%dIcon.png", league); }

int leagueAfter(int league, int place, int members) {
    const int percent = static_cast<int>(static_cast<float>(place) / static_cast<float>(members) * 100);
    if (percent <= 20 && league < leagueCount) return league + 1;
    if (percent >= 80 && league > 1 && place > 1) return league - 1;
    return league;
}

Prizes drawPrizes() {
    using enum gift::Code;
    constexpr Gift hearts{unlimitedHearts, 30};
    Prizes prizes{{
        {{noBurn, 1}, {instaCook, 1}, {instaServe, 1}, {magicServe, 1}, {extraCustomers, 1}, {extraTime, 1}, hearts},
        {{candy, 1}, {noBurn, 1}, {instaCook, 1}, hearts},
        {{candy, 1}, {noBurn, 1}, hearts},
        {{candy, 1}},
        {{candy, 1}},
        {{candy, 1}},
    }};
    if (eventTimeLeft(event::signatureDish) > 0) {
        prizes[0][2] = ingredient(1);
        prizes[1][1] = ingredient(2);
        prizes[2][0] = ingredient(3);
    }
    if (isEventActive(event::deliveryBox, false) && oneInFour()) {
        prizes[0][1] = {gift::tickets(2), 3};
        prizes[1][1] = {gift::tickets(4), 2};
    }
    return prizes;
}
