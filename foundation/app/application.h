#pragma once

#include "engine/geometry.h"

// The game as the app around it sees it: started once, then sent to the background and back.
class GameApplication {
public:
    // Fits the game to the screen and shows the splash.
    void applicationDidFinishLaunching(Size frameInPixels);
    void applicationDidEnterBackground();
    void applicationWillEnterForeground();

    static bool isInBackground();
};
