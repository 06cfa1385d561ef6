#pragma once

#include "foundation/windows/hub.h"

#include <memory>
#include <string>

class TruckRoad;
class UI_TopPanel;

// The map: a road along which the party trucks stand in the order in which they open. From here the player goes to a
// truck's levels, and every side activity opens as a popup over it. This is the first page; the second one only has
// other trucks.
class TruckSelection : public Hub {
public:
    static std::unique_ptr<Scene> createScene();
    explicit TruckSelection(int page = 1);

    void OpenPopup(int id, int argument = 0) override;
    void CheckForOpenLevelScreen(bool force) override;
    void tell(const std::string& text) override;
    void goHome();
    void visit(int truck);  // its levels open, if it stands open on this page

private:
    void buildTopPanel();
    void openUrgentPopup(bool backToLevels);
    void autoOpenChecks(bool backToLevels);
    void addRoad(int page);
    void answer(int truck);
    bool hasPopup(int except = noTag) const;
    void openTruck(int truck);
    void openLevels();
    void offerEarlyUnlock(int truck);
    void celebrate(int truck);
    void closePopups();

    TruckRoad* road_ = nullptr;
    UI_TopPanel* topPanel_ = nullptr;
    bool levelsWereOpen_ = false;
    // A truck that has just opened. What opens by itself waits for its celebration, and doesn't lead away from it.
    enum class NewTruck { None, Celebrating, Seen } newTruck_ = NewTruck::None;
    Timer endOfParty_ = 0;      // of the truck that has opened last
    bool awaitsParty_ = false;  // or is in it; a new page would bring none, whatever the player has opened meanwhile
};

// From truck 21 on.
class TruckSelection2 : public TruckSelection {
public:
    static std::unique_ptr<Scene> createScene();
    TruckSelection2() : TruckSelection(2) {}
};

// The page with this truck, or with one that the player's keys are about to open.
std::unique_ptr<Scene> createTruckMap(int truck);
