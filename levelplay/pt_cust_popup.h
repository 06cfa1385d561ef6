#pragma once

#include "engine/node.h"

#include <array>
#include <functional>
#include <vector>

class MSSprite;
class Progress;

// The bubble over one place at the counter: what the customer wants, and how long they will still wait.
class PTCustPopup : public Layer {
public:
    static std::unique_ptr<PTCustPopup> createWithScene(int place);

    // What a bubble may come to show in this level.
    static std::vector<std::string> laterPictures();

    // What the bubble tells the panel.
    std::function<void(int mood)> moodChanged;
    std::function<void()> patienceOver;

    // A customer comes; the order shows when they have walked here.
    void activatePopup(std::vector<int> order, float walkSeconds, int customerIndex);
    void hidePopup();
    void resetPopup();    // the place is free again
    void ProgressOver();  // the customer has waited long enough, and goes

    bool isFree() const { return !active_ && !leaving_ && !orderShown_; }
    bool occupied() const { return active_ && !leaving_; }  // somebody waits, or is on the way
    bool isWaiting() const { return active_ && orderShown_ && !leaving_; }
    void startLeaving() { leaving_ = true; }
    int getPopupIndex() const { return tag(); }              // its place
    int getCustomerindex() const { return customerIndex_; }  // in CustOrder
    int getCustomerMood() const { return mood_; }

    // The order.
    const std::vector<int>& getActivityList() const { return dishes_; }  // still wanted
    bool wants(int dish) const;
    Vec2 getServeItemPosition(int dish) const;  // on the stage
    void DeleteActivity(int dish);

    // Patience, in percent.
    float getCustPercentage() const;
    float getCutomerRemainingTime() const { return getCustPercentage(); }  // who is served first goes by this
    void startProgress();
    void resetProgress();  // full again
    void INCProgressBy(float percent);
    void waitAtLeast(float seconds);
    void PauseProgress();
    void candyAction();  // a lollipop fills it
    bool candyRunning() const { return candyRunning_; }

    // What this customer will pay.
    void IncEarnCoin(int dishCoins);
    void IncEarnTips(int tips);
    int getEarnCoin() const { return coins_; }
    int getEarnTips() const { return tips_; }

    // On levels that count likes: it leaves the bubble. Where it hung, on the stage.
    Vec2 takeLike();

    // The marks of customers who bring something for a running event.
    MSSprite* flowerMark() const { return flowerMark_; }
    MSSprite* orderEventIcon() const { return eventIcon_; }

    void update(float seconds) override;

private:
    explicit PTCustPopup(int place);
    void showItem();
    void layOut(const std::vector<MSSprite*>& dishes);
    void tickOff(MSSprite* dish);
    void ArrangeItem();
    MSSprite* pictureOf(int dish) const;
    void count();  // lets the patience run down from where it is
    const char* getProgressTexture() const;
    void changeProgressTexture();
    void updateLikeIcon();

    MSSprite* bubble_;
    MSSprite* flowerMark_;
    MSSprite* eventIcon_;
    std::array<MSSprite*, 3> dishPictures_{};
    MSSprite* progressBack_;
    Progress* progress_;
    MSSprite* likeIcon_;
    MSSprite* candyIcon_;

    std::vector<int> dishes_;
    int mood_ = 1;
    int coins_ = 0;
    int tips_ = 0;
    int customerIndex_ = 0;
    bool active_ = false;
    bool leaving_ = false;
    bool orderShown_ = false;
    bool candyRunning_ = false;
    bool likeHangs_ = false;
    Timer arriving_ = 0;
    Timer freeing_ = 0;
};
