#pragma once

#include "events/widgets/gift_popup.h"

// Shows the hour of unlimited hearts with which the day has begun. It pays nothing: the hour already runs.
class WelcomeReward : public SignatureDish_GiftPopup {
public:
    WelcomeReward() : SignatureDish_GiftPopup({{gift::unlimitedHearts, 60}}, "REWARDS!") {}
};
