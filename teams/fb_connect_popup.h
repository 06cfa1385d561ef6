#pragma once

#include "foundation/windows/window.h"

// Invites the player to sign in, and pays for the tap whatever becomes of the sign-in.
class FBConnectPopup : public Window {
public:
    // What every sign-in button does: the invitation over `screen` while its reward is to be had, else the sign-in.
    static void requestSignIn(Node& screen);

    FBConnectPopup();

private:
    void addReward();
    void addLoginButton();
    void login();
    void enter() override;
    float leave() override;

    Node* titleBar_;
    Node* closeButton_;
};
