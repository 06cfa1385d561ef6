#pragma once

// The player's social account: friends, teams and leaderboards need it.
class FBHelperStatic {
public:
    static bool isLoggedIn();
};
