#pragma once

#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/plan.h"

#include <vector>

class Particles;
class StationClock;

// One station of a kitchen as the player sees it: a pan, a plate, a bowl of salad. It shows the food that is on it; the
// kitchen decides what happens.
class Station : public MSSprite {
public:
    Station(const Row&, int index, bool usable);

    const Row& row() const { return row_; }
    const Place& home() const { return row_.places[static_cast<std::size_t>(getIndex())]; }
    bool usable() const { return usable_; }
    // May take part in something new: usable, and neither working nor on its way to the bin.
    bool free() const { return usable_ && !getIsBusy(); }
    StationClock& clock() const { return *clock_; }
    void setClock(StationClock* clock) { clock_ = clock; }

    // Food on a cooker.
    void showCooking(float seconds);
    void showBurning(float seconds);
    void showBurnt();
    Node* burntFood();  // what flies to the bin
    void showWork(bool working);
    void showDoor(bool shut);

    // Layers on a holder, and the dish that they make.
    Layers layers() const { return layers_; }
    void addLayers(Layers, float delay = 0);
    // The first of these foods that fits; null when none does.
    const Food* fitting(const std::vector<Food>&) const;

    // Portions in a stocked topping.
    int portions() const { return portions_; }
    void setPortions(int portions);

    // Empty and at its place again. What lasts (a fire, a glow) goes on.
    void clear();

private:
    struct Shown {
        Node* node;
        const Part* part;
        int number;  // among the pictures of its part, from 0
    };

    void build(const Part&);
    void buildPicture(const Part&, int number);
    std::string named(std::string picture) const;
    Vec2 spot(const Part&) const;
    // At its place, as it was drawn.
    void settle(const Shown&, bool visible);
    void show(Seen, bool visible);
    // Food or a portion lies there now, or doesn't any more.
    void lay(const Shown&, bool lies, float delay);
    void updateRecipe();

    const Row& row_;
    bool usable_;
    StationClock* clock_ = nullptr;
    std::vector<Shown> parts_;
    Particles* steam_ = nullptr;
    Particles* smoke_ = nullptr;
    Layers layers_ = 0;
    int portions_ = 0;
};
