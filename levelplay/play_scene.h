#pragma once

#include "engine/node.h"

class PTPATopPanel;

// The scene that a level runs in: a truck's kitchen. It brings what every level has, the
// customers' panel and the boosters' panel; the panels know it only through this class.
class PlayScene : public Layer {
public:
    static constexpr int panelTag = 12357;
    static constexpr int boostPanelTag = 1229;
    static constexpr int resultTag = 12319;  // the level is won, or may be continued
    static constexpr int failedTag = 12320;

    // What sounded when the level was held ends with it.
    ~PlayScene() override;

    // The level may start: runs a recipe tutorial, or tells the panel at once that there is none
    // (PTPATopPanel::PAHintOverCallback).
    virtual void checkForHint() = 0;
    // After a second chance on a level where nothing may burn: there are so many seconds to take the food off.
    virtual void spareFood(float /*seconds*/) {}

    PTPATopPanel& panel() const { return *panel_; }

protected:
    // The goals and orders are those that were set before; without any, those of the level that the player has reached.
    PlayScene();

private:
    PTPATopPanel* panel_ = nullptr;
};
