#pragma once

#include "engine/node.h"
#include "foundation/app/host_inbox.h"

#include <memory>
#include <optional>

// The first thing the player sees: a picture, behind which the game gets ready. It makes room for the main menu.
class SplashScreen : public Layer {
public:
    static std::unique_ptr<Scene> createScene();

    SplashScreen();

private:
    void RunMyScene();

    // Or a new player's first belongings would be written over those that a sign-in has just brought back.
    std::optional<CloudWaits> cloudWaits_{std::in_place};
    std::unique_ptr<Scene> menu_;  // painted behind the picture
};
