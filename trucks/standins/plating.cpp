/*
 * Decides where each food lies on a holder and draws it there. plate leaves out foods that no
 * recipe of the holder uses, then goes through the others in their given order and asks
 * Arrangement for spots. Two foods may get the same spot if no recipe has both, which together
 * finds out. Spots are in parts of the holder's body, with y upwards.
 */
#include "trucks/standins/plating.h"

#include <algorithm>

namespace {

using Form = FoodLook::Form;

struct Spots {
    Rect middle;
    std::vector<Rect> around;  // the first is on top
};

Spots spotsOn(Shape shape, bool sharedByEquals) {
    const auto spots = [](Rect middle, Size size, std::initializer_list<Vec2> points) {
        Spots all{middle};
        for (const Vec2 point : points) all.around.push_back(centred(point, size));
        return all;
    };
    if (shape == Shape::Cup || wareOf(shape).holds == Ware::Holds::Liquid) {
        return spots(centred({0.5f, 0.5f}, {0.9f, 0.8f}), {0.7f, 0.46f},
                     {{0.48f, 0.92f}, {0.92f, 0.68f}, {0.08f, 0.68f}, {0.5f, 0.24f}});
    }
    // The empty middle makes takeMiddle fail, so that none of the equals gets a bigger spot than
    // the others.
    if (sharedByEquals) {
        return spots({}, {0.46f, 0.62f},
                     {{0.5f, 0.84f}, {0.78f, 0.58f}, {0.22f, 0.58f}, {0.5f, 0.36f}, {0.84f, 0.9f}, {0.16f, 0.9f}});
    }
    const float lift = wareOf(shape).holds == Ware::Holds::Heap ? 0.18f : 0;
    // On a heap the middle spans 0.44 to 1.08 of the height instead of 0.17 to 0.99.
    return spots(centred({0.5f, 0.58f + lift}, {0.72f, 0.82f - lift}), {0.4f, 0.56f},
                 {{0.5f, 0.8f + lift / 2},
                  {0.81f, 0.44f + lift},
                  {0.19f, 0.44f + lift},
                  {0.8f, 0.86f},
                  {0.2f, 0.86f},
                  {0.5f, 0.26f}});
}

bool together(const Row& holder, Layers one, Layers other) {
    return std::ranges::any_of(holder.recipes,
                               [&](const Recipe& recipe) { return recipe.layers & one && recipe.layers & other; });
}

// Deals out the spots of one holder.
class Arrangement {
public:
    // around_ gets its length from spots_, which must stay declared before it.
    Arrangement(const Row& holder, Spots spots)
        : holder_(holder), spots_(std::move(spots)), around_(spots_.around.size()) {}

    bool takeMiddle(Layers layer) { return !spots_.middle.empty() && take(middle_, layer); }
    Rect middle() const { return spots_.middle; }

    // Sauce likes the top; other food leaves that free while it can.
    Rect takeAround(const FoodLook& food) {
        constexpr std::size_t forSauce[] = {0, 1, 2, 3, 4, 5}, forOthers[] = {1, 2, 0, 3, 4, 5};
        for (const std::size_t i : food.form == Form::Sauce || food.form == Form::Drink ? forSauce : forOthers) {
            if (i < around_.size() && take(around_[i], food.layer)) return spots_.around[i];
        }
        // When all are taken, the last one is shared and foods overlap.
        return spots_.around.back();
    }

    // Over the slices that can lie under it.
    Rect stack(Layers layer) {
        const auto below =
            std::ranges::count_if(slices_, [&](Layers other) { return together(holder_, layer, other); });
        slices_.push_back(layer);
        // Taken without asking, so that a later base that meets this slice doesn't get the middle.
        middle_ |= layer;
        // A slice with two others below it is centred at 0.42 + 0.28 = 0.70.
        return centred({0.5f, 0.42f + 0.14f * static_cast<float>(below)}, {0.64f, 0.26f});
    }

private:
    bool take(Layers& spot, Layers layer) {
        // A free spot is 0, which meets nothing in any recipe, so the first to ask gets it.
        if (together(holder_, spot, layer)) return false;
        spot |= layer;
        return true;
    }

    const Row& holder_;
    Spots spots_;
    Layers middle_ = 0;  // who has it
    std::vector<Layers> around_;
    std::vector<Layers> slices_;
};

}  // namespace

std::vector<Plated> plate(const Row& holder, Layers bases, std::span<const FoodLook> foods, Shape shape, Rect body) {
    std::vector<Plated> plated;
    Layers pieces = 0;  // bases that lie side by side
    bool equals = false;
    for (const FoodLook& food : foods) {
        // Asked with the same layer twice, this tells whether any recipe has the food at all.
        if (!together(holder, food.layer, food.layer)) continue;
        plated.push_back({&food});
        if (!(food.layer & bases) || (food.form != Form::Piece && food.form != Form::Bits)) continue;
        // Asked before the layer joins pieces, or a piece would be found together with itself.
        equals = equals || together(holder, pieces, food.layer);
        pieces |= food.layer;
    }

    Arrangement spots(holder, spotsOn(shape, equals));
    for (auto& [food, marks] : plated) {
        // Asked even for a base with a spot of its own, which then keeps those that meet it out of
        // the middle.
        const bool main = food->form != Form::Slice && food->layer & bases && spots.takeMiddle(food->layer);
        if (food->spot) {
            marks = serving(*food, partOf(body, *food->spot));
        } else if (main && food->form == Form::Drink) {
            marks = contents(*food, shape, body, Done::Cooked);
        } else {
            const Rect spot = main                        ? spots.middle()
                              : food->form == Form::Slice ? spots.stack(food->layer)
                                                          : spots.takeAround(*food);
            marks = serving(*food, partOf(body, spot));
        }
    }
    return plated;
}
