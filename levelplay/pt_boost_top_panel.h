#pragma once

#include "engine/node.h"
#include "foundation/progress/boosters.h"
#include "levelplay/booster_tutorial.h"

#include <array>

class MSSprite;
class PTPATopPanel;
class Text;

// The strip above the kitchen: the pause button, the boosters that help during a level, and what the running events
// have brought. It also lets the level begin: the chosen boosters fly in, then the target is shown.
class PTBoostTopPanel : public Layer {
public:
    // In the order of their slots.
    static constexpr std::array inLevelBoosters{booster::lollipop, booster::instaServe, booster::magicServe};
    static constexpr int firstSlotIdentity = 2010;  // the next two follow; tutorials point at them

    static std::unique_ptr<PTBoostTopPanel> create();
    PTPATopPanel& levelPanel() const;  // of the same level

    void refreshLbl();
    Vec2 slotPosition(int booster) const;  // on the stage

    // The target popup has closed.
    void callStartView();
    // Teaches a booster that has just been unlocked, or lets the customers come.
    void CheckForBoostHint() { tutorial_.CheckForBoostHint(); }
    // A popup over the held level has closed. Boosters may have been switched on meanwhile.
    void ResumeAll();

    void setTRMTargetScore();
    void setBPETargetScore();
    void setMEventItemScore(int item);

    // The board that tells that nobody will come any more.
    void RestaurantCloseEffect();
    void RestaurantCloseEffectReset();

private:
    PTBoostTopPanel();

    void addSlots();
    void createBoosterPanel();
    Text* addBadge(const std::string& picture, float x, bool shown, int score);
    void StartingHint();
    void BoosterEntry();
    void flyIn(int booster, int index, int count);
    void showTarget();
    void showMarker(int booster);

    void tapped(Vec2 at);
    void openPause();
    void useSlot(MSSprite& slot);
    void sell(int booster);

    Node* content_;
    MSSprite* pauseButton_;
    std::array<MSSprite*, 3> slots_{};
    std::array<Text*, 3> counts_{};
    std::array<MSSprite*, 3> markers_{};
    MSSprite* closedBoard_;
    Text* tournamentScore_;
    Text* flowerScore_;
    Text* aquariumScore_;
    BoosterTutorial tutorial_;
};
