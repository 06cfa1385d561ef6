#pragma once

#include "engine/node.h"

#include <memory>

class MSSprite;
class SignInPanel;

// The main menu: the chef at the stove in front of the truck, the game's name that falls into place, the button that
// leads to the map, and at the edges the settings, the support and the player's account.
class MainScreen : public Layer {
public:
    static std::unique_ptr<Scene> createScene();

    MainScreen();

private:
    void addScenery();
    void addVersion();
    void addPlayButton();
    void addCornerButtons();
    void MainEntryEffect();
    void showWhatIsNew();  // artwork that the app has brought only now, or the language that came with a sign-in
    void EnabledKeyBack();
    Node* buttonAt(Vec2 onStage) const;
    void press(Node& button);
    void play();
    bool onKeyReleased();  // the back key

    const int language_;
    MSSprite* background_;  // taps count only while it rests
    MSSprite* playButton_ = nullptr;
    Node* ring_ = nullptr;
    Node* settingsButton_ = nullptr;
    Node* supportButton_ = nullptr;
    SignInPanel* account_ = nullptr;
    float askUntil_ = 0;  // a second press of the back key until then asks whether to leave
};
