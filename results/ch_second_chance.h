#pragma once

#include "foundation/windows/window.h"

class PlayScene;
struct ChanceOffer;

// The level is lost, unless the player takes a second chance: more time, more customers or a broken rule forgiven, for
// a booster, diamonds or a video. Who declines has failed.
class CHSecondChance : public Window {
public:
    explicit CHSecondChance(PlayScene&);

private:
    void addPayButton(Vec2 at);
    void uncovered() override;
    void pay();
    float leave() override;
    void earnByVideo();
    void goOn(int more);

    PlayScene& scene_;
    bool goesOn_ = false;
    const ChanceOffer& offer_;
    Node* payButton_;
};
