#pragma once

#include "engine/node.h"

#include <array>
#include <functional>
#include <optional>
#include <vector>

class MSSprite;

// The carnival's guests: six people who rise in turn at four places behind the counter, think of two foods each, and
// stay until they have both.
class CarnivalCustomers : public Node {
public:
    // `lastLeft` is heard when one leaves and all `count` are served.
    CarnivalCustomers(int count, std::function<void()> lastLeft);

    int MiniGameServedCharacter() const { return served_; }
    // The next one comes if a place is free, and wishes for two of these foods.
    void whichCharacterCome(const std::vector<int>& foods);
    // Gives the food to the first who waits for it, and answers where on the stage it goes. Nothing when nobody does.
    std::optional<Vec2> ItemAvailableInCharacterThinking(int food);

private:
    struct Customer {
        Node* layer;
        Node* bubble;
        std::array<MSSprite*, 2> wishes;  // tagged with their food until it is served
        int place = 0;                    // 1 to 4; 0 while away
        bool ready = false;
    };

    void CreateCharacter(const char* name);
    std::vector<int> freePlaces() const;
    void characterComeEffect(Customer&, int place);
    static void generateCharacterThinkingItem(Customer&, const std::vector<int>& foods);
    void serve(Customer&, MSSprite* wish);
    void characterGoEffect(Customer&);

    int count_;
    std::function<void()> lastLeft_;
    std::vector<Customer> customers_;
    std::size_t turn_ = 0;
    int arrived_ = 0;
    int served_ = 0;
};
