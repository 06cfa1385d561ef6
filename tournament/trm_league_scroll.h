#pragma once

#include "engine/node.h"

class Window;

// The five leagues beside the leaderboard, the lowest at the bottom. The player's own glows.
class TRM_LeagueScroll : public Node {
public:
    static constexpr int ownTag = 2222;

    // The window makes its "i" answer.
    TRM_LeagueScroll(Window&, int ownLeague);
};
