/*
 * Draws marks to serve as the pictures of a row of stations. For each place the row's parts become
 * sheets, the marks of the ware and its food are spread over them, and drawRow enters the results
 * by picture name in a map shared by all rows. Dresser does the spreading, all of it in its
 * constructor, and both drawRow and dish read what it leaves behind. Marks stay in the station's
 * points until drawRow converts them to those of each picture. A sheet that has marks counts as
 * taken, so the order of the steps decides what a picture shows.
 */
#include "trucks/kitchen/row_standins.h"

#include "trucks/kitchen/piece.h"
#include "trucks/kitchen/plating.h"

#include <algorithm>
#include <bit>

namespace {

using Form = FoodLook::Form;

// One picture on a station, or the frames of a moving one. All are as large as the station.
struct Sheet {
    const Part* part;
    // Several names only for a moving part; they all get the same marks.
    std::vector<std::string> names;
    Vec2 corner;  // in the station
    // Station points to one point of the picture. drawRow divides by it, so sheetsOf turns
    // anything not above zero into 1.
    float scale;
    Marks marks = {};  // in the station's points
};

// A place without a look of its own is called by its number counted from one: place 0 gives "1".
std::string lookAt(const Row& row, std::size_t place) {
    return row.places[place].look.empty() ? std::to_string(place + 1) : row.places[place].look;
}

// Finds where the picture's corner lies in the station, by stepping back from its anchor point by
// the scaled pivot. With a width of 100, an anchor of 0.5, a scale of 0.5 and the anchor point at
// 50, the left edge is 50 - 50 * 0.5 = 25. `before` must already hold the part's carrier.
Sheet placed(const Part& part, const DrawnRow& drawn, std::size_t place, const std::vector<Sheet>& before) {
    const auto times = [&](Vec2 anchor) { return Vec2{anchor.x * drawn.size.width, anchor.y * drawn.size.height}; };
    const Place& home = drawn.row->places[place];
    const Vec2 pivot = times(part.anchor);
    Vec2 at = part.at + part.stencil.at;
    if (part.from == Part::From::Corner) at += pivot;
    if (part.from == Part::From::Middle) at += times({0.5f, 0.5f});
    if (part.from == Part::From::Place) at += home.at;
    const Vec2 corner = at - pivot * part.scale;

    // These are given in the kitchen's points, so the station's own position and scale are undone.
    // With the station held at 300, its anchor 50 points in and a scale of 2, a corner at 260
    // becomes 50 + (260 - 300) / 2 = 30. The place's scale must not be zero.
    if (part.from == Part::From::Kitchen || part.from == Part::From::Place) {
        const Vec2 own = times(drawn.row->anchor);
        // Where the station's anchor point is in the kitchen: a station placed by its corner has
        // it further on by the anchor's offset.
        const Vec2 held = drawn.row->byCorner ? home.at + own : home.at;
        return {&part, {}, own + (corner - held) * (1 / home.scale), part.scale / home.scale};
    }
    const std::string carrier = withLook(part.carrier, lookAt(*drawn.row, place));
    // Only the first name is compared, so a moving carrier is found by its first frame.
    const auto under = std::ranges::find_if(before, [&](const Sheet& sheet) { return sheet.names.front() == carrier; });
    // With no such sheet, the part is taken to lie on the station itself.
    if (under == before.end()) return {&part, {}, corner, part.scale};
    // Offsets and scales carry over from the carrier: on one at 20 with scale 0.5, a corner of 10
    // lies at 20 + 10 * 0.5 = 25.
    return {&part, {}, under->corner + corner * under->scale, part.scale * under->scale};
}

// Keeps the order of the row's parts, which decides ties later on and lets placed() find a carrier
// among the sheets before it.
std::vector<Sheet> sheetsOf(const DrawnRow& drawn, std::size_t place) {
    std::vector<Sheet> sheets;
    for (const Part& part : drawn.row->parts) {
        if (part.isParticles() || (part.place != Part::everyPlace && part.place != static_cast<int>(place))) continue;
        Sheet sheet = placed(part, drawn, place, sheets);
        if (sheet.scale <= 0) sheet.scale = 1;
        const std::vector<std::string> names = picturesOf(part, lookAt(*drawn.row, place));
        // A still part gives one sheet for each picture, a moving one a single sheet with all its
        // frames, hence the break.
        for (const std::string& name : names) {
            sheet.names = part.frameSeconds > 0 ? names : std::vector{name};
            sheets.push_back(sheet);
            if (part.frameSeconds > 0) break;
        }
    }
    return sheets;
}

// A picture that has several places on its holder is drawn for the last of them.
Sheet& drawnFor(std::vector<Sheet>& sheets, const Sheet& sheet) {
    // The sheet has to be one of `sheets`, or a copy of one: the search then ends at itself at the
    // latest, and the result can be dereferenced.
    return *std::find_if(sheets.rbegin(), sheets.rend(), [&](const Sheet& other) {
        return other.names == sheet.names && other.part->seen == sheet.part->seen;
    });
}

// Finds pictures for a food, so that it is seen on every dish that has it. False where the holder has none.
bool putOnHolder(const Plated& plated, const Row& holder, std::vector<Sheet>& sheets) {
    const Layers layer = plated.food->layer;
    const auto lies = [](const Sheet& sheet, Layers state) {
        return sheet.part->seen == Seen::Food && sheet.part->liesWith(state);
    };
    // A picture that another part shows for layers without this food can't be used, because both
    // parts display the same drawing.
    const auto alwaysWithIt = [&](const Sheet& sheet) {
        return std::ranges::all_of(sheets, [&](const Sheet& other) {
            return other.names != sheet.names || other.part->seen != Seen::Food || other.part->layers & layer;
        });
    };
    // Every set of layers for which the food may have to be seen: those of the parts and those of
    // the recipes.
    std::vector<Layers> states;
    for (const Sheet& sheet : sheets) states.push_back(sheet.part->layers);
    for (const Recipe& recipe : holder.recipes) states.push_back(recipe.layers);

    std::vector<const Sheet*> showing;
    for (const Layers state : states) {
        Sheet* best = nullptr;
        // Lower is better: first a picture that already shows this food, then one for fewer
        // layers, then one still without marks. A picture for one layer beats one for three,
        // unless the latter shows the food already.
        const auto rank = [&](const Sheet& sheet) {
            const bool shows = std::ranges::count(showing, &drawnFor(sheets, sheet)) > 0;
            return std::tuple(!shows, std::popcount(sheet.part->layers), !drawnFor(sheets, sheet).marks.empty());
        };
        for (Sheet& sheet : sheets) {
            if (state & layer && lies(sheet, state) && alwaysWithIt(sheet) && (!best || rank(sheet) < rank(*best)))
                best = &sheet;
        }
        // This state is covered by an earlier choice, and appending again would double the marks.
        if (!best || std::ranges::count(showing, &drawnFor(sheets, *best))) continue;
        showing.push_back(&drawnFor(sheets, *best));
        append(drawnFor(sheets, *best).marks, plated.marks);
    }
    return !showing.empty();
}

// Draws the pictures of one place.
class Dresser {
public:
    // The order matters. free() passes over sheets that have marks, so a step gets only what the
    // earlier ones left, and shutAndLock comes last because a door copies own_ as cook() leaves
    // it.
    Dresser(const DrawnRow& drawn, const Looks& looks, std::size_t place)
        : drawn_(drawn),
          row_(*drawn.row),
          looks_(looks),
          shape_(drawn.look.shape),
          body_(drawn.body(place)),
          own_(drawn.ware(place)),
          sheets_(sheetsOf(drawn, place)) {
        if (row_.kind == Kind::Holder) layFood();
        if (drawn.food && (row_.kind == Kind::Source || row_.kind == Kind::Topping)) fill();
        if (drawn.food) cook();
        shutAndLock();
    }

    const Marks& own() const { return own_; }
    std::vector<Sheet>& sheets() { return sheets_; }

private:
    // Those in front of the station come first.
    std::vector<Sheet*> free(Seen seen) {
        std::vector<Sheet*> found;
        for (Sheet& sheet : sheets_) {
            // Sheets of the same names share one drawing, so marks on one of them take them all,
            // whatever state they are seen in.
            const bool taken = std::ranges::any_of(
                sheets_, [&](const Sheet& other) { return other.names == sheet.names && !other.marks.empty(); });
            const bool byHand = drawnByHand(sheet.names.front(), looks_) != nullptr;
            if (sheet.part->seen == seen && !taken && !byHand) found.push_back(&sheet);
        }
        // Stable, so parts keep their order on either side. The back of the list is therefore the
        // last part behind the station, if there is one.
        std::ranges::stable_partition(found, [](const Sheet* sheet) { return sheet->part->z >= 0; });
        return found;
    }

    void layFood() {
        // A food goes on the picture it names, else on pictures for its layers, and on the
        // station's own drawing only when no free picture of cooked food is left to show it.
        for (const Plated& plated : plate(row_, drawn_.bases, looks_.foods, shape_, body_)) {
            const auto named = std::ranges::find(sheets_, std::vector{plated.food->holderPicture}, &Sheet::names);
            if (named != sheets_.end())
                append(drawnFor(sheets_, *named).marks, plated.marks);
            else if (!putOnHolder(plated, row_, sheets_) && free(Seen::Cooked).empty())
                append(own_, plated.marks);  // it is only seen when it is full
        }
    }

    // The pieces in a tray are spread over its pictures, so that they hop.
    void fill() {
        const std::vector<Sheet*> stocked = free(Seen::Portion);
        if (!stocked.empty()) return stock(stocked);
        std::vector<Sheet*> lying = free(Seen::Always);
        // Pieces lie only on pictures that are not behind the station and not carried by another
        // part.
        std::erase_if(lying, [](const Sheet* sheet) { return sheet->part->z < 0 || !sheet->part->carrier.empty(); });
        const auto pieces = supply(*drawn_.food, shape_, body_, row_.kind == Kind::Source ? Done::Raw : Done::Cooked);
        // The sign already tells what the food is, so a single piece is left out, except in a ware
        // that holds a heap.
        if (!drawn_.look.signCharacter.empty() && pieces.size() <= 1 && wareOf(shape_).holds != Ware::Holds::Heap)
            return;
        // Six pieces on three pictures go to 0, 0, 1, 1, 2, 2; two pieces on five pictures go to 0
        // and 1, and the rest stay bare. A single piece goes on the station itself.
        for (std::size_t i = 0; i < pieces.size(); ++i)
            append(lying.empty() || pieces.size() == 1
                       ? own_
                       : lying[i * std::min(lying.size(), pieces.size()) / pieces.size()]->marks,
                   pieces[i]);
    }

    // An empty stock shows a shadow of what belongs there.
    void stock(const std::vector<Sheet*>& sheets) {
        int most = 1;
        for (const Sheet* sheet : sheets) most = std::max(most, sheet->part->portion);
        // Indexed below up to most - 1, so there must be a serving for each count.
        const auto pieces = servings(*drawn_.food, shape_, body_, most, Done::Cooked);
        for (int count = 1; count <= most; ++count) {
            const auto first =
                std::ranges::find(sheets, count, [](const Sheet* sheet) { return sheet->part->portion; });
            if (first == sheets.end()) continue;
            // Such a picture vanishes before the stock is full, so it can't rely on staying beside
            // the later ones.
            const bool alone = (*first)->part->lastPortion < most;  // each count has a picture of its own
            const bool afterOneAlone =
                std::ranges::any_of(sheets, [&](const Sheet* sheet) { return sheet->part->lastPortion < count; });
            // Pictures that stay pile up, so each adds one piece: the one for 2 gets only piece 1.
            // If pictures replace each other, or an earlier one is gone by this count, it has to
            // show pieces 0 and 1.
            for (int i = alone || afterOneAlone ? 0 : count - 1; i < count; ++i)
                append((*first)->marks, pieces[static_cast<std::size_t>(i)]);
        }
        for (const Marks& piece : pieces) {
            for (StandIn::Mark shadow : piece) {
                shadow.colour.a = 45;
                own_.push_back(shadow);
            }
        }
    }

    void cook() {
        const bool machine = row_.kind == Kind::Machine;
        const bool brews = machine && (drawn_.food->form == Form::Drink || wareOf(shape_).holds == Ware::Holds::Liquid);
        // showStages also runs for sources and holders, for the pictures it fills. Returning
        // before it would leave those blank.
        const bool shown = !brews && row_.kind != Kind::Topping && showStages();
        if (!machine && row_.kind != Kind::Cooker) return;
        if (!drawn_.look.signCharacter.empty()) return;
        if (!shown) {
            // Replaces own_ instead of adding to it, since a showpiece begins with the ware
            // itself.
            own_ = drawn_.showpiece();
        } else if (wareOf(shape_).holds == Ware::Holds::Inside) {
            append(own_, serving(*drawn_.food, partOf(body_, centred({0.15f, 0.85f}, {0.26f, 0.3f}))));
        }
    }

    bool showStages() {
        // Each food gets one picture in a stage; further pictures of the same food stay blank. A
        // part with layers shows the food of those layers, any other the row's food. True if
        // something was drawn.
        const auto stage = [&](Seen seen, Done done) {
            std::vector<const FoodLook*> foods;
            for (Sheet* const sheet : free(seen)) {
                const FoodLook* const food = sheet->part->layers ? lookOf(sheet->part->layers, looks_) : drawn_.food;
                if (!food || std::ranges::count(foods, food)) continue;
                foods.push_back(food);
                sheet->marks = contents(*food, shape_, body_, done);
            }
            return !foods.empty();
        };
        // Not part of the answer: a burnt picture alone doesn't show what is cooked here.
        stage(Seen::Burnt, Done::Burnt);
        // Drawn before the cooked stage is tried, so that raw pictures are filled even when that
        // one returns.
        const bool raw = stage(Seen::Raw, Done::Raw);
        if (stage(Seen::Cooked, Done::Cooked)) return true;
        // The chain stops at the first success, so Working pictures are filled only if neither
        // Filled nor raw ones were.
        return row_.kind != Kind::Holder &&
               (stage(Seen::Filled, Done::Cooked) || raw || stage(Seen::Working, Done::Cooked));
    }

    void shutAndLock() {
        constexpr Colour warmGlass{255, 200, 120, 36}, unlit{128, 128, 146};
        const std::vector<Sheet*> shut = free(Seen::Shut), open = free(Seen::Open);
        if (shape_ == Shape::Door && !open.empty()) open.back()->marks = own_;
        if (shape_ == Shape::Door && !shut.empty()) shut.back()->marks = own_;
        // Must follow the door's assignment above, which would wipe the glass out.
        if (wareOf(shape_).holds == Ware::Holds::Inside && !shut.empty())
            shut.back()->marks.push_back({Shape::Panel, partOf(body_, wareOf(shape_).bed), warmGlass});
        if (const std::vector<Sheet*> locks = free(Seen::Locked); !locks.empty()) {
            locks.back()->marks = {{shape_, body_, unlit},
                                   characterIn(centred(partOf(body_, wareOf(shape_).bed).centre(), {40, 36}), "🔒")};
        }
    }

    // Held by reference, as are the row and the looks: they must outlive the dresser.
    const DrawnRow& drawn_;
    const Row& row_;
    const Looks& looks_;
    Shape shape_;
    Rect body_;
    Marks own_;
    std::vector<Sheet> sheets_;
};

// A picture that is used twice keeps the first drawing that shows something.
void enter(StandInsByName& all, const std::string& name, Size size, const Marks& marks) {
    // A name without marks is entered too, and stays open for a later drawing that has some.
    if (StandIn& known = all[name]; known.marks.empty()) known = drawing(name, size, marks);
}

}  // namespace

Rect DrawnRow::body(std::size_t place) const {
    const Rect whole{{0, lift}, size};
    // Places beyond the last area share it: with two areas, place 3 uses area 1.
    return look.areas.empty() ? whole : partOf(whole, look.areas[std::min(place, look.areas.size() - 1)]);
}

Marks DrawnRow::ware(std::size_t place) const {
    const Ware& usual = wareOf(look.shape);
    // A liquid colours its ware, but not on holders and cookers, and not when the food comes as
    // pieces or bits. A colour given in the look goes before both.
    const bool full = usual.holds == Ware::Holds::Liquid && row->kind != Kind::Holder && row->kind != Kind::Cooker;
    const bool coloured = full && food && food->form != Form::Piece && food->form != Form::Bits;
    Marks marks;
    if (look.shape != Shape::Nothing)
        marks = {{look.shape, body(place), look.colour.value_or(coloured ? food->colour : usual.colour)}};
    if (look.signCharacter.empty()) return marks;
    marks.push_back(
        characterIn(look.shape == Shape::Nothing ? body(place) : partOf(body(place), usual.bed), look.signCharacter));
    return marks;
}

// Cookers, holders and flat machines show one filling, the others separate pieces, raw only for a
// source. Without food, or with a sign, it is just the ware.
Marks DrawnRow::showpiece() const {
    Marks marks = ware();
    if (!food || !look.signCharacter.empty()) return marks;
    if (row->kind == Kind::Cooker || row->kind == Kind::Holder ||
        (row->kind == Kind::Machine && wareOf(look.shape).holds == Ware::Holds::Flat)) {
        append(marks, contents(*food, look.shape, body(), Done::Cooked));
        return marks;
    }
    for (const Marks& piece : supply(*food, look.shape, body(), row->kind == Kind::Source ? Done::Raw : Done::Cooked))
        append(marks, piece);
    return marks;
}

Marks DrawnRow::dish(Layers layers, const Looks& looks) const {
    Dresser dresser(*this, looks, 0);
    std::vector<Sheet>& sheets = dresser.sheets();
    std::vector<const Sheet*> lying;
    for (const Sheet& sheet : sheets) {
        const Part& part = *sheet.part;
        // Cooked pictures count whatever the layers are.
        if (part.seen == Seen::Cooked || (part.seen == Seen::Food && part.liesWith(layers))) lying.push_back(&sheet);
    }
    // Back to front; equal depths keep the order of the parts.
    std::ranges::stable_sort(lying, {}, [](const Sheet* sheet) { return sheet->part->z; });
    Marks marks = dresser.own();
    for (const Sheet* const sheet : lying) {
        const Sheet& drawn = drawnFor(sheets, *sheet);
        // The marks were made for the last place of this picture, so they are shifted to this one:
        // drawn at 40 and lying at 10, they move by -30.
        append(marks, moved(drawn.marks, sheet->corner - drawn.corner));
    }
    return marks;
}

void drawRow(const DrawnRow& drawn, const Looks& looks, StandInsByName& all) {
    for (std::size_t place = 0; place < drawn.row->places.size(); ++place) {
        const std::string look = lookAt(*drawn.row, place);
        Dresser dresser(drawn, looks, place);
        // Entered before the parts, so a part that uses the station's own picture doesn't replace
        // it unless it was empty.
        enter(all, withLook(drawn.row->picture, look), drawn.size, dresser.own());
        for (const Sheet& sheet : dresser.sheets()) {
            // Undoes corner + point * scale. With a corner of 20 and a scale of 0.5, a mark at 30
            // goes to 30 * 2 - 40 = 20.
            const Marks marks = moved(sheet.marks, sheet.corner * (-1 / sheet.scale), 1 / sheet.scale);
            for (const std::string& name : sheet.names) enter(all, name, drawn.size, marks);
        }
        // A stencil lets everything through.
        for (const Part& part : drawn.row->parts) {
            const std::string stencil = withLook(part.stencil.picture, look);
            if (stencil.empty() || all.contains(stencil)) continue;
            // An inverted stencil lets through what it doesn't cover, so it is left empty; the
            // other kind covers three times the station's size each way.
            all[stencil] = {stencil,
                            {drawn.size.width * 3, drawn.size.height * 3},
                            part.stencil.inverted ? Shape::Nothing : Shape::Box};
        }
    }
}

// With several layers the order of looks.foods decides. The result points into that list and is
// null when no food has one of the layers.
const FoodLook* lookOf(Layers layers, const Looks& looks) {
    const auto found =
        std::ranges::find_if(looks.foods, [layers](const FoodLook& food) { return food.layer & layers; });
    return found == looks.foods.end() ? nullptr : &*found;
}

// The first rule that fits wins, so narrow patterns have to stand before wide ones.
const StandIn* drawnByHand(const std::string& picture, const Looks& looks) {
    const auto found =
        std::ranges::find_if(looks.byHand, [&](const StandIn& rule) { return patternFits(rule.pattern, picture); });
    return found == looks.byHand.end() ? nullptr : &*found;
}

// "Egg%d.png" from 2 to 4 gives Egg2.png, Egg3.png and Egg4.png. Without "%d" the same name comes
// once for each number, and the list is empty if first is above last.
std::vector<std::string> picturesOf(const Part& part, const std::string& look) {
    std::vector<std::string> names;
    for (int number = part.first; number <= part.last; ++number) {
        std::string& name = names.emplace_back(withLook(part.picture, look));
        if (const std::size_t at = name.find("%d"); at != std::string::npos)
            name.replace(at, 2, std::to_string(number));
    }
    return names;
}
