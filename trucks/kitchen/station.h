#pragma once

#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/piece.h"
#include "trucks/kitchen/plan.h"

#include <string>
#include <vector>

class StationClock;
struct Item;

// The record of an item in the running truck.
const Item& itemDetails(ItemId);

// One station of a kitchen as the player sees it: a pan, a plate, a bowl of salad. It shows the food that is on it; the
// kitchen decides what happens.
class Station : public MSSprite {
public:
    enum class Phase { Empty, Cooking, Done, Burning, Burnt };

    Station(const Row&, int index);
    // Hangs up its parts and its ring, once it stands in the kitchen.
    void dress(Node& kitchen);

    const Row& row() const { return row_; }
    const Place& home() const { return row_.places[static_cast<std::size_t>(getIndex())]; }
    bool isOf(int rowId) const { return row_.places.front().id == rowId; }
    bool usable() const { return usable_; }
    // May take part in something new: usable, and neither working nor on its way to the bin.
    bool free() const { return usable_ && !getIsBusy(); }
    // Where a finger hits it, on the stage: at its place, also while it jumps or only just appears.
    Rect touchArea() const;
    StationClock* clock() const { return clock_; }  // null where nothing cooks
    // One of its parts, for a truck's own shows: by the name of its picture as it is on this place. Null if it has
    // none.
    Node* piece(const std::string& picture) const;

    // Food on a cooker or in a machine. `seconds` is how long the phase lasts.
    void enter(Phase, float seconds = 0);
    bool burning() const { return phase_ == Phase::Burning; }
    void burnAnew(float seconds);  // looks as if its burning had just begun
    // The source that started it: it may say what is cooked, and where that goes.
    void setSource(const Row* source) { source_ = source; }
    const std::vector<Food>& gives() const { return source_ && !source_->food.empty() ? source_->food : row_.food; }
    int onto() const { return source_ && source_->onto ? source_->onto : row_.onto; }
    const std::string& hum() const { return source_ && !source_->working.empty() ? source_->working : row_.working; }
    Node& burntFood();  // what flies to the bin

    // Layers on a holder, and the dish that they make.
    Layers layers() const { return layers_; }
    // The first of these foods that fits; null when none does.
    const Food* fitting(const std::vector<Food>&) const;
    // Portions in a stocked topping.
    int portions() const { return portions_; }
    int room() const;
    void setPortions(int portions, float delay = 0);

    // A holder that one of these foods fits, or a stock that isn't full.
    bool hasRoom(const std::vector<Food>&) const;
    // Gets food from another station, which is seen to land after the delay.
    void take(const Station& from, float delay);
    // Something was taken from it.
    void hop();

    // Empty and at its place again. What lasts (a fire, a glow) goes on.
    void clear();

    void trace(const char* what) const;  // has happened to it, for whoever looks for a fault

private:
    std::string look() const;
    bool shows(const Part&) const;
    void showParts(float seconds, float delay = 0);
    void fade(Piece&, float seconds) const;
    void shake(bool working, float seconds);
    void goHome();
    void updateRecipe();

    const Row& row_;
    bool usable_;
    Rect touchArea_;  // in the kitchen
    StationClock* clock_ = nullptr;
    std::vector<Piece> pieces_;
    Phase phase_ = Phase::Empty;
    bool used_ = false;
    const Row* source_ = nullptr;
    Layers layers_ = 0;
    int portions_ = 0;
};

// The first of these foods that fits on these layers; null when none does.
const Food* fittingFood(const std::vector<Food>&, Layers);
