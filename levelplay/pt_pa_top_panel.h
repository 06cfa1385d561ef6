#pragma once

#include "engine/node.h"

#include <vector>

class Counter;
class GoalBar;
class LevelScore;
class MSSprite;
class PlayScene;
class PTBoostTopPanel;
class PTCustPopup;

// Runs a level: brings customers, keeps the clock, takes the dishes that the kitchen serves, pays, and decides how it
// ends.
class PTPATopPanel : public Layer {
public:
    static std::unique_ptr<PTPATopPanel> create();

    // The level begins in these steps: the target popup has closed; no recipe tutorial is left; no booster tutorial is
    // left.
    void StartView();
    void PAHintOverCallback();
    void StartCustEntry();

    // Serving. True when somebody took the dish.
    bool ServeCustomer(MSSprite* dish);
    // Taps on the boosters of the top strip; `button` is where the effect starts.
    void useBooster(int id, Node* button);

    // For tutorials: the next customer stands at this place at once.
    void callGenerateCustDirect(int place);
    void DecCustPogressBy(int place, float percent);
    void PauseCustPogress(int place);
    void startCustProgressAftrerHint();

    Vec2 getPopupPOS(int place) const;  // of an order bubble, in the panel
    Vec2 getTargetPosition() const;     // of the goal's icon, on the stage
    Vec2 getTarget3Position() const;    // of the rule's icon, on the stage

    // A rule of the level was broken here (a point on the stage).
    void SpecialTargetFail(Vec2 spot);
    // A continue was paid: the limit in LevelGoalValue has been raised.
    void ResumeAfterExtraChance();

    // Popups hold the whole scene while they are open.
    void PauseAllActivity();
    void ResumeAllActivity();
    void HideServeDish();

    // For boosters: hands a dish over as if it had come from the kitchen.
    void giveDish(PTCustPopup&, int dish);
    const Counter& counter() const { return *counter_; }
    const LevelScore& score() const { return *score_; }
    bool levelIsOver() const;
    int customersServed() const { return served_; }

private:
    PTPATopPanel();
    void createOrder();  // the places at the counter, with their bubbles
    PlayScene& scene() const;
    PTBoostTopPanel& boostPanel() const;

    bool timed() const;
    bool limitedByCustomers() const;
    int restriction() const;
    int left() const;  // seconds, or customers
    bool allCustomersServed() const;

    void callGenerateCust();
    bool noMoreCustomers() const;
    void handOutFlowers();
    void markForEvents(PTCustPopup&);
    void ActivateTimer();
    void Timer();

    void customerServed(PTCustPopup&);
    void removeCustomer(int place);  // out of patience
    void customerGone(int place);
    void IncreaseCustomerCount();

    void checkLevelDoneIn(float seconds);
    void checkLevelDone();
    void LevelDone();
    void keepResults(int failReason) const;
    void showWhatBroke(Vec2 spot, float iconAbove, std::function<void()> then);
    void offerSecondChance();
    void forgiveLostCustomers();

    std::vector<int> kinds_;  // the goals of this level
    GoalBar* bar_;
    Counter* counter_;
    LevelScore* score_;

    int limit_ = 0;          // of seconds, or of customers
    int seconds_ = 0;        // played
    int served_ = 0;         // customers who got all they wanted
    int finished_ = 0;       // customers, served or gone
    std::vector<int> lost_;  // those whose loss broke the rule, by their places in CustOrder
    bool timeOver_ = false;

    Node::Timer arrivals_ = 0;
    Node::Timer firstReady_ = 0;
    Node::Timer nextReady_ = 0;
    Node::Timer clock_ = 0;
    Node::Timer clockStart_ = 0;
    Node::Timer endCheck_ = 0;
    Node::Timer failure_ = 0;
    int tickSound_ = -1;
    int serveSound_ = -1;
};
