#pragma once

#include "engine/engine.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

class Window;

// How a lower folder reaches a higher one, which it can't include: the higher one enters its functions here when the
// program starts (`connectEvents()`, `connectFrontend()`, ...).
//
// An entry bears the name of the function or class behind it. The tests of a lower folder run without the higher ones:
// there an entry is its default, or empty.
struct Upward {
    // cloud
    std::function<void()> saveInCloud = [] {};
    std::function<void()> readCloudAgain = [] {};

    // events
    std::function<void(int kind, int amount)> incDailyChallangeValue = [](int, int) {};
    std::function<void()> addAchievementWatchAds = [] {};
    std::function<std::vector<std::string>()> achievementCounters = [] { return std::vector<std::string>(); };
    std::function<int()> getCandyStorage;  // without it lollipops aren't limited

    // frontend
    std::function<std::unique_ptr<Scene>()> MainScreen;    // the main menu
    std::function<std::unique_ptr<Node>()> InternetError;  // the popup that says that there is no connection
    // The loading overlay covers the running screen and keeps all taps; 3 s later the screen that `next` makes is
    // there. It is made, and its pictures painted, in the meantime.
    std::function<void(std::function<std::unique_ptr<Scene>()> next)> showLoading = [](const auto& next) {
        stage().show(next());
    };
    // The same from a level to the map page of the running truck. An advertisement may come instead of the overlay.
    std::function<void()> leaveLevel;
    std::function<std::unique_ptr<Node>(Window& pauseScreen)> moreGame;

    // shop
    std::function<void()> deliverPurchases = [] {};  // those that wait for a window that sells them
    std::function<void(Node* parent, int z, int tag, int tab)> openShop;
    // Only a node that is the shop turns to the page.
    std::function<void(Node*, int page)> ShowShop = [](Node*, int) {};

    // results: each adds its popup to the scene of the level, which is held
    std::function<void(Node& scene, int coins)> LevelComplete = [](Node&, int) {};
    std::function<void(Node& scene)> CHSecondChance = [](Node&) {};
    std::function<std::unique_ptr<Node>(int booster)> BoosterPurchaseSingle;
    std::function<std::unique_ptr<Node>()> ExitScreen;

    // truckmap
    std::function<std::unique_ptr<Scene>(int truck)> TruckMap;  // the page on which this truck stands

    // any folder: what it does at every launch of the game
    std::vector<std::function<void()>> atLaunch;
};

Upward& upward();
