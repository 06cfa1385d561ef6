#pragma once

#include "cloud/documents.h"

// The player's social account: friends, teams and leaderboards need it. The app does the signing in;
// `isSignIn_OutCalled` tells when a sign-in, its profile or a sign-out has come through.
class FBHelperStatic {
public:
    static bool isLoggedIn();
    static void Login();  // without a connection, the app's message says so
    // Forgets the account, its friends, records and chat. The progress stays on the device.
    static void Logout();
};

// What the app reports about the account; from any thread, like those of foundation/app/host_callbacks.h.
namespace callbacks {

// The app may name another account at any time, as when the player changes it in the phone's settings.
void GetSignedInAccountName(const std::string& id);
void FBUserDetails(const Texts& keys, const Texts& values);
// For each friend: id, name, picture address and one more text.
void FBFriendUserDetails(const std::vector<Texts>& friends);

}  // namespace callbacks
