#pragma once

#include "engine/node.h"

class MSSprite;
class Text;

// The account on the main menu. Signed out, a panel asks the player to sign in; signed in, it leads to the game's
// social page, and the player's name and a button for inviting friends show beside it.
class SignInPanel : public Node {
public:
    SignInPanel();

    Node* panel() const { return panel_; }
    Node* friendButton() const { return friendButton_; }
    void pressPanel(Node& menu);
    void pressFriendButton(Node& menu);

private:
    void addPanel();
    void addProfile();
    void update(float seconds) override;
    void checkIsLogin();
    void checkForProfilePic();
    void ResetLoginBTN();
    void LoginCallBack(bool signedIn);

    Node* panel_ = nullptr;
    MSSprite* icon_ = nullptr;
    Text* caption_ = nullptr;
    Node* profile_ = nullptr;
    Text* userName_ = nullptr;
    Node* friendButton_ = nullptr;
    bool showsSignedIn_ = false;
};
