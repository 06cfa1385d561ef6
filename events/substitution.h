#pragma once

#include "events/gifts.h"

#include <optional>
#include <vector>

// While the signature dish or the delivery box is on, what they collect takes the place of an ordinary reward:
//
//     gifts[2] = drawIngredient({1, 2}).value_or(gifts[2]);
//     if (oneInFour()) gifts[1] = drawTickets().value_or(gifts[1]);

// Whether an ingredient or a pot that is already full is passed over.
enum class Room { needed, ignored };

// Of these ingredients, or pots, those that can be given now. None while their event isn't on.
std::vector<int> ingredientsToGive(std::vector<int> candidates = {1, 2, 3, 4}, Room = Room::needed);
std::vector<int> potsToFill(std::vector<int> candidates = {1, 2, 3, 4}, Room = Room::needed);

// One of them at random: of an ingredient as much as a won level brings.
std::optional<Gift> drawIngredient(std::vector<int> candidates = {1, 2, 3, 4}, Room = Room::needed);

struct TicketDraw {
    std::vector<int> pots{1, 2, 3, 4};
    Room room = Room::needed;
    int least = 2;
    int most = 4;
};
std::optional<Gift> drawTickets(const TicketDraw& = {});

bool oneInFour();
