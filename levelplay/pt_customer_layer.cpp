/*
 * Keeps six figures parked far off the stage, walks them in from the left and out to the right.
 * getNextCharacter offers a free one, createCustomer sends it to a place, and CustomerOut and
 * changeCustMood find it again by that place. The constructor sets CustomerPOS, from which the
 * targets and walking times are taken.
 */
#include "levelplay/pt_customer_layer.h"

#include "engine/random.h"
#include "foundation/globals.h"
#include "levelplay/pt_character.h"

#include <algorithm>

namespace {
constexpr float outsideLeft = -500;
constexpr float outsideRight = 1300;
constexpr Vec2 away{100000, 100000};
constexpr int steadyPlace = 2;  // the walks to the others are timed by the one to this place

// Who stands at the counter hides who walks in, and they who walks out.
enum Depth { Leaving = 1, Coming = 3, Waiting = 5 };
}  // namespace

PTCustomerLayer::PTCustomerLayer() {
    CustomerPOS = {{208, 538}, {417, 538}, {626, 538}, {839, 538}};
    for (int figure = 0; figure < 6; ++figure) {
        figures_.push_back(add(PTCharacter::createWithScene(figure), Coming));
        figures_.back()->setPosition(away);
    }
    static const std::vector<int> orders[] = {{0, 1, 2, 3, 4, 5}, {1, 0, 3, 2, 5, 4}, {3, 5, 4, 2, 0, 1}};
    order_ = orders[randomInt(0, 2)];
}

// Looks only from next_ to the end of order_, so -1 doesn't mean that all six are busy. next_
// stays on the figure just offered, which is offered again if it wasn't used. With {1, 0, 3, 2, 5,
// 4}, offering figure 5 leaves next_ at 4, while offering figure 4, the last, sets it to 0.
int PTCustomerLayer::getNextCharacter() {
    for (std::size_t i = next_; i < order_.size(); ++i) {
        const PTCharacter* const figure = figures_[static_cast<std::size_t>(order_[i])];
        if (figure->active() || figure->walking()) continue;
        next_ = (i + 1) % order_.size() == 0 ? 0 : i;
        return order_[i];
    }
    if (next_ + 1 == order_.size()) next_ = 0;
    return -1;
}

float PTCustomerLayer::walkSeconds(int place) {
    const auto way = [](int to) { return CustomerPOS[static_cast<std::size_t>(to)].x - outsideLeft; };
    // Place 0 is 708 from the start and place 2 is 1126, so their walks take about 1.9 and 3
    // seconds.
    return 3 * way(place) / way(steadyPlace);
}

void PTCustomerLayer::createCustomer(int figure, int place, float seconds) {
    PTCharacter* const customer = figures_[static_cast<std::size_t>(figure)];
    const Vec2 target = CustomerPOS[static_cast<std::size_t>(place)];
    customer->stopMotions();
    customer->ActivateChar(place);
    customer->setZ(Coming);
    customer->setPosition(outsideLeft, target.y);
    customer->WalkAnimation();
    customer->run(seq(moveTo(target, seconds), wait(0.1f), call([customer] {
                          customer->setZ(Waiting);
                          customer->RandomAnimation();
                      })));
}

PTCharacter* PTCustomerLayer::at(int place) const {
    const auto here = [place](const PTCharacter* c) { return c->active() && c->getCharacterPlace() == place; };
    const auto found = std::find_if(figures_.begin(), figures_.end(), here);
    return found == figures_.end() ? nullptr : *found;
}

void PTCustomerLayer::CustomerOut(int place) {
    PTCharacter* const customer = at(place);
    if (!customer) return;
    const float way = outsideRight - CustomerPOS[static_cast<std::size_t>(place)].x;
    const float steadyWay = outsideRight - CustomerPOS[steadyPlace].x;
    customer->leaveCounter();
    // Somebody sent off while still walking in would otherwise arrive and go back to the Waiting
    // depth.
    customer->stopMotions();
    customer->setZ(Leaving);
    customer->WalkAnimation();
    customer->run(
        seq(wait(0.3f), moveBy({outsideRight, 0}, 2 * way / steadyWay), call([customer] { customer->stopWalking(); })));
}

void PTCustomerLayer::changeCustMood(int place, int mood) {
    if (PTCharacter* const customer = at(place)) customer->ChangeMood(mood);
}
