#pragma once

#include "foundation/window.h"

#include <vector>

class BoosterTile;
class GoalCard;
class LevelList;
class UpgradeList;

// A truck's own screen, over the map. The player picks a level, sees what it asks for, takes boosters along and plays;
// on the second page coins make the kitchen better.
class PTStartScreen : public Window {
public:
    static constexpr int ownTag = 12317;

    // Opens with WhichLevel of the running truck.
    PTStartScreen();

    void RefreshBooster();  // after a purchase

private:
    void addLevels(Node* page);
    void addBoosters(Node* page);
    void choose(int level, float scrolling = 0);
    void tapBooster(BoosterTile*);
    void showUpgradeMark();
    void UpgradeBTNAction(int item);

    void play();
    void spendBoosters();
    void redirectView();  // into the kitchen

    LevelList* levels_ = nullptr;
    GoalCard* goals_ = nullptr;
    std::vector<BoosterTile*> boosters_;
    std::vector<int> chosen_;  // of the boosters, in the order chosen
    UpgradeList* upgrades_ = nullptr;
    Node* upgradeMark_ = nullptr;
};
