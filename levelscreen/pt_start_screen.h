#pragma once

#include "foundation/windows/window.h"

#include <vector>

class BoosterTile;
class GoalCard;
class LevelList;
class UpgradeList;

// A truck's own screen, over the map. The player picks a level, sees what it asks for, takes boosters along and plays;
// on the second page coins make the kitchen better.
class PTStartScreen : public Window {
public:
    // Opens with WhichLevel of the running truck.
    PTStartScreen();

    void RefreshBooster();  // after a visit to the shop; the kitchen's prices too

private:
    void uncovered() override { RefreshBooster(); }
    SC9Sprite* addTab(const char* caption, float x);
    Node* addPage(const char* caption, float x);
    void addLevels(Node* page);
    void addKitchen(Node* page);
    void addBoosters(Node* page);
    void choose(int level, float scrolling = 0);
    void tapBooster(BoosterTile*);
    void tapLevel(int level);
    void showUpgradeMark();
    void UpgradeBTNAction(int item);
    void offerMoney();

    void play();
    void spendBoosters();
    void redirectView();  // into the kitchen

    NEW_CDPanel* money_;
    LevelList* levels_ = nullptr;
    GoalCard* goals_ = nullptr;
    std::vector<BoosterTile*> boosters_;
    std::vector<int> chosen_;  // of the boosters, in the order chosen
    UpgradeList* upgrades_ = nullptr;
    Node* upgradeMark_ = nullptr;
};
