#pragma once

#include "foundation/windows/prize_card.h"

#include <vector>

class Particles;
struct DayReward;

// The day's reward, which is the player's already, in a burst of light. A video brings it a second time.
class DayClaimCard : public PrizeCard {
public:
    DayClaimCard(const DayReward&, std::function<void(Node* prize)> taken);

private:
    void addButtons(const DayReward&);
    void enter() override;
    void comeAlive();
    Node* addLight(int number, int z);
    void ClaimReward();
    float leave() override;

    std::function<void(Node*)> taken_;
    Text* amount_;
    std::vector<Node*> buttons_;
    Particles* burst_ = nullptr;
};
