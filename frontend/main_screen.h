#pragma once

#include "engine/node.h"

#include <memory>

class MSSprite;

// The main menu: the chef at the stove in front of the truck, the game's name that falls into place, and the button
// that leads to the map.
class MainScreen : public Layer {
public:
    static std::unique_ptr<Scene> createScene();

    MainScreen();

private:
    void addScenery();
    void addVersion();
    void addPlayButton();
    void MainEntryEffect();
    void EnabledKeyBack();
    void onTouchesEnded(Vec2 onStage);
    void play();
    bool onKeyReleased();  // the back key

    MSSprite* background_;  // taps count only while it rests
    MSSprite* playButton_ = nullptr;
    Node* ring_ = nullptr;
    float askUntil_ = 0;  // a second press of the back key until then asks whether to leave
};
