#pragma once

#include "foundation/windows/window.h"

class LongList;

// What one tab of the team hub shows, in the hub's own coordinates.
class HubTab : public Node {
public:
    // From the records as they are now.
    virtual void rebuild() {}

protected:
    explicit HubTab(Window& hub) : hub_(hub) {}

    Window& hub() const { return hub_; }
    // A list that leaves room for buttons below it.
    static LongList* addList(Node* page, float gap = 0);
    Node* addButton(Vec2 at, float width, const std::string& caption, Window::Reaction);
    void addSearchButton();

    static constexpr Vec2 belowList{691, 85};

private:
    Window& hub_;
};
