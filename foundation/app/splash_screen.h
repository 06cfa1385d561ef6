#pragma once

#include "engine/node.h"

#include <memory>

// The first thing the player sees: a picture, behind which the game gets ready. It makes room for the main menu.
class SplashScreen : public Layer {
public:
    static std::unique_ptr<Scene> createScene();

    SplashScreen();

private:
    void RunMyScene();

    std::unique_ptr<Scene> menu_;  // painted behind the picture
};
