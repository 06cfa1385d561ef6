#include "trucks/standins/plan_standins.h"

#include "leveldata/truck_tables.h"
#include "trucks/standins/row_standins.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace {

using Form = FoodLook::Form;
using Rows = std::vector<DrawnRow>;

constexpr float underTheOrders = 374;  // the bubbles reach down to here

int idOf(const Row& row) { return row.places.front().id; }

// What a row brings to its holders, directly or through the rows that it feeds or is fed by. An oven that other lines
// use too stands for the food of its own.
Layers foodOf(const DrawnRow& drawn, const Rows& rows) {
    const Row& row = *drawn.row;
    if (!row.food.empty()) return row.food.front().adds;
    // Without food of its own, a row takes that of a row in its line that feeds it.
    for (const DrawnRow& other : rows) {
        const Row& source = *other.row;
        if (other.line == drawn.line && source.feeds == idOf(row) && !source.food.empty())
            return source.food.front().adds;
    }
    // Next it follows the food onwards: a source without onto asks the row that it feeds, any
    // other row the one named by its onto.
    for (const DrawnRow& other : rows) {
        const int next = row.kind == Kind::Source && !row.onto ? row.feeds : row.onto;
        if (idOf(*other.row) == next) return foodOf(other, rows);
    }
    for (const DrawnRow& other : rows) {
        if (other.row->feeds == idOf(row) && other.row->onto) return foodOf(other, rows);
    }
    return 0;
}

// The foods in the holder's recipes that need nothing under them: with a bun 1 that needs nothing,
// a sausage 2 that needs 1 and a recipe of 3, the result is 1.
Layers basesOf(const Row& holder, const Rows& rows) {
    Layers onIt = 0, bases = 0;
    for (const Recipe& recipe : holder.recipes) onIt |= recipe.layers;
    for (const DrawnRow& other : rows) {
        for (const Food& food : other.row->food) bases |= food.needs ? 0 : food.adds;
    }
    return bases & onIt;
}

Rect boxAt(const DrawnRow& drawn, const Place& place) {
    const Vec2 own{drawn.size.width * drawn.row->anchor.x, drawn.size.height * drawn.row->anchor.y};
    const Rect body = drawn.body();
    // Scaling goes about the anchor, even where place.at is the corner. A body 100 wide from 0,
    // anchored at 0.5 and scaled by 0.8, covers 210 to 290 if its corner is at 200, and 160 to 240
    // if its anchor is.
    const Vec2 held = drawn.row->byCorner ? place.at + own : place.at;
    return {held + (body.origin - own) * place.scale, {body.size.width * place.scale, body.size.height * place.scale}};
}

// How much of its size a row can have without covering its neighbours.
float roomFor(const DrawnRow& drawn, const Rows& rows) {
    constexpr float least = 0.74f;
    float room = 1;
    for (const Place& place : drawn.row->places) {
        const Rect own = boxAt(drawn, place);
        for (const DrawnRow& other : rows) {
            for (const Place& beside : other.row->places) {
                // This skips the place itself, too.
                if (beside.at == place.at) continue;
                const Rect box = boxAt(other, beside);
                const Vec2 way = box.centre() - own.centre();
                // The factor at which the two boxes would just touch. The larger of the two axes
                // counts, since being apart on one is enough. Boxes 100 wide whose centres are 90
                // apart on one level give 2 * 90 / 200 = 0.9.
                room = std::min(room, 2 * std::max(std::abs(way.x) / (own.size.width + box.size.width),
                                                   std::abs(way.y) / (own.size.height + box.size.height)));
            }
        }
    }
    return std::max(room, least);
}

// A row is drawn a little lower where it would reach into the orders, and higher where it would leave the stage.
float liftFor(const DrawnRow& drawn) {
    float lift = 0;
    for (const Place& place : drawn.row->places) {
        const Rect box = boxAt(drawn, place);
        // Division by the scale gives the row's own points: a top at 394 and a scale of 0.5 make
        // (374 - 394) / 0.5 = -40. Lowering wins over raising, whichever place comes first.
        if (box.maxY() > underTheOrders) lift = std::min(lift, (underTheOrders - box.maxY()) / place.scale);
        if (box.origin.y < 0 && lift >= 0) lift = std::max(lift, -box.origin.y / place.scale);
    }
    return std::clamp(lift, -drawn.size.height / 4, drawn.size.height / 4);
}

// Every line's plates have a colour of their own. Where a truck names none, they get the one least like those in use.
void tintPlates(Rows& rows) {
    constexpr Colour tints[] = {{160, 204, 246}, {252, 226, 130}, {170, 222, 156}, {250, 180, 204}};
    const auto arePlates = [](const DrawnRow& drawn) {
        return drawn.row->kind == Kind::Holder && drawn.look.shape == Shape::Plate;
    };
    const auto unlikeness = [&](Colour tint) {
        int least = std::numeric_limits<int>::max();
        for (const DrawnRow& drawn : rows) {
            if (!arePlates(drawn) || !drawn.look.colour) continue;
            const Colour used = *drawn.look.colour;
            least = std::min(least, std::abs(tint.r - used.r) + std::abs(tint.g - used.g) + std::abs(tint.b - used.b));
        }
        return least;
    };
    for (DrawnRow& drawn : rows) {
        if (!arePlates(drawn) || drawn.look.colour) continue;
        // A colour picked here counts as used for the next row. With none named, the first gets
        // china and the second {170, 222, 156}, whose distance from china is 76 + 24 + 96 = 196,
        // against 148 or less for the others.
        drawn.look.colour = unlikeness(paint::china) > 0 ? paint::china : std::ranges::max(tints, {}, unlikeness);
    }
}

Rows rowsOf(const Plan& plan, const Looks& looks) {
    Rows rows;
    for (const Line* const line : plan.lines) {
        for (const Row& row : line->rows) {
            const auto told = std::ranges::find(looks.rows, idOf(row), &RowLook::row);
            if (told == looks.rows.end()) continue;
            const RowLook& look = *told;
            const Size usual = wareOf(look.shape).size;
            const float scale = row.places.front().scale;
            // Divided by the scale of its first place, so that the row has its usual size on the
            // stage once it is scaled.
            rows.push_back(
                {line, &row, look, look.size.value_or(Size{usual.width / scale, usual.height / scale}), nullptr});
        }
    }
    tintPlates(rows);
    // All rows are measured against this copy, or the shrinking of one would change the room found
    // for the next.
    const Rows unfitted = rows;
    for (DrawnRow& drawn : rows) {
        if (drawn.row->kind == Kind::Holder) drawn.bases = basesOf(*drawn.row, unfitted);
        drawn.food = lookOf(drawn.row->kind == Kind::Holder ? drawn.bases : foodOf(drawn, unfitted), looks);
        const float room = drawn.look.size ? 1 : roomFor(drawn, unfitted);
        drawn.size = {std::round(drawn.size.width * room), std::round(drawn.size.height * room)};
        if (drawn.look.areas.empty()) drawn.lift = liftFor(drawn);
    }
    return rows;
}

// A picture of its own, filled by the marks.
StandIn icon(const std::string& picture, const Marks& marks) {
    constexpr float side = 104;
    const Rect bounds = boundsOf(marks);
    if (bounds.empty()) return drawing(picture, {side, side}, {});
    // Makes the longer side 104: marks of 52 by 26 are doubled to 104 by 52.
    const float scale = side / std::max(bounds.size.width, bounds.size.height);
    const Size size{bounds.size.width * scale, bounds.size.height * scale};
    return drawing(picture, size, moved(marks, Vec2{size.width / 2, size.height / 2} - bounds.centre() * scale, scale));
}

// The food that lies on just those dishes that the item is an ingredient of.
const FoodLook* foodSoldAs(const Item& item, const TruckTables& menu, const Rows& rows, const Looks& looks) {
    const auto told = std::ranges::find(looks.foods, item.picture, &FoodLook::upgradePicture);
    if (told != looks.foods.end()) return &*told;
    Layers candidates = ~Layers{0}, ruled = 0;
    bool eaten = false;
    for (const DrawnRow& drawn : rows) {
        if (drawn.row->item == ItemId{item.id} && drawn.food) ruled |= drawn.food->layer;
        for (const Recipe& recipe : drawn.row->recipes) {
            const auto dish = std::ranges::find(menu.dishes, recipe.dish, &Dish::id);
            const bool hasIt = dish != menu.dishes.end() && std::ranges::count(dish->ingredients, item.id) > 0;
            // Keeps the layers that are in every dish with the item and in none without it. Dishes
            // of 3 and 7 with it and one of 5 without it leave 3 & 7 & ~5 = 2.
            candidates &= hasIt ? recipe.layers : ~recipe.layers;
            eaten = eaten || hasIt;
        }
    }
    for (const FoodLook& food : looks.foods) candidates &= food.upgradePicture.empty() ? candidates : ~food.layer;
    // The food of the item's own rows decides where it is among the candidates. An item that is in
    // no dish gives null, and upgrade then looks for its rows.
    return eaten ? lookOf(candidates & ruled ? candidates & ruled : candidates, looks) : nullptr;
}

Marks foodForSale(const FoodLook& food, const Rows& rows, const Looks& looks) {
    const auto rowOf = [&](Kind kind) {
        return std::ranges::find_if(
            rows, [&](const DrawnRow& drawn) { return drawn.food == &food && drawn.row->kind == kind; });
    };
    const auto source = rowOf(Kind::Source), topping = rowOf(Kind::Topping), holder = rowOf(Kind::Holder);
    const bool solid = food.form == Form::Piece || food.form == Form::Bits || food.form == Form::Slice;
    const bool raw = source != rows.end();
    // The first case that fits wins, so the order matters: browns has to be asked before the plain
    // character, which would show the meat raw.
    if (raw && food.rawColour && food.form != Form::Slice) return source->showpiece();
    if (raw && !food.rawCharacter.empty()) return {characterIn({{}, {100, 100}}, food.rawCharacter)};
    if (!solid && topping != rows.end()) return topping->showpiece();
    if (!raw && holder != rows.end() && topping == rows.end()) return holder->dish(food.layer, looks);
    if (food.browns) return serving(food, {{}, {100, 100}});
    if (solid && !food.character.empty()) return {characterIn({{}, {100, 100}}, food.character)};
    return serving(food, {{}, {100, 80}});
}

Marks upgrade(const Item& item, const TruckTables& menu, const Rows& rows, const Looks& looks) {
    if (const FoodLook* const food = foodSoldAs(item, menu, rows, looks)) return foodForSale(*food, rows, looks);
    // If an item has rows of several kinds, the first kind in this list is shown.
    for (const Kind kind : {Kind::Cooker, Kind::Machine, Kind::Topping, Kind::Source, Kind::Holder}) {
        for (const DrawnRow& drawn : rows) {
            if (drawn.row->kind != kind || drawn.row->item != ItemId{item.id}) continue;
            if (kind != Kind::Holder || !drawn.food) return drawn.showpiece();
            Marks marks = drawn.ware();
            append(marks, serving(*drawn.food, partOf(drawn.body(), centred({0.8f, 0.82f}, {0.36f, 0.5f}))));
            return marks;
        }
    }
    return {};
}

}  // namespace

PlanStandIns::PlanStandIns(const Plan& plan, const TruckTables& menu, Looks looks) : looks_(std::move(looks)) {
    // Takes the member, not the parameter that was moved from: foodForSale compares foods by
    // address, so all must come from one object.
    const Rows rows = rowsOf(plan, looks_);
    for (const DrawnRow& drawn : rows) {
        drawRow(drawn, looks_, known_);
        for (const Recipe& recipe : drawn.row->recipes) {
            const auto dish = std::ranges::find(menu.dishes, recipe.dish, &Dish::id);
            if (dish != menu.dishes.end())
                known_[dish->picture] = icon(dish->picture, drawn.dish(recipe.layers, looks_));
        }
    }
    // A picture that a row or a dish has already given keeps its look.
    for (const Item& item : menu.items)
        known_.try_emplace(item.picture, icon(item.picture, upgrade(item, menu, rows, looks_)));
    for (auto& [picture, look] : known_) {
        if (const StandIn* const better = drawnByHand(picture, looks_)) look = *better;
    }
}

const StandIn* PlanStandIns::find(const std::string& picture) {
    if (const auto found = known_.find(picture); found != known_.end()) return &found->second;
    if (const StandIn* const byHand = drawnByHand(picture, looks_)) return byHand;
    const bool unseen =
        std::ranges::any_of(looks_.unseen, [&](const std::string& pattern) { return patternFits(pattern, picture); });
    // Kept in known_, whose elements stay where they are when it grows, so pointers given out
    // earlier remain valid.
    return unseen ? &(known_[picture] = drawing(picture, {10, 10}, {})) : nullptr;
}
