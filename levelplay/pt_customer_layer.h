#pragma once

#include "engine/node.h"

#include <vector>

class PTCharacter;

// The customers on their way: six figures that take turns walking in to the four places at the counter and out again.
class PTCustomerLayer : public Layer {
public:
    PTCustomerLayer();

    int getNextCharacter();  // a figure that is free, or -1
    // Everybody walks at the same speed; 0 puts the figure at its place at once.
    void createCustomer(int figure, int place, float walkSeconds);
    static float walkSeconds(int place);
    void CustomerOut(int place);
    void changeCustMood(int place, int mood);

private:
    PTCharacter* at(int place) const;

    std::vector<PTCharacter*> figures_;
    std::vector<int> order_;  // in which the figures are offered
    std::size_t next_ = 0;
};
