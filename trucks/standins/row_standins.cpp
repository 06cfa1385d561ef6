#include "trucks/standins/row_standins.h"

#include "trucks/kitchen/piece.h"
#include "trucks/standins/station_pictures.h"

#include <algorithm>

namespace {

using Form = FoodLook::Form;

// Draws the pictures of one place.
class Dresser {
public:
    Dresser(const DrawnRow& drawn, const Looks& looks, std::size_t place)
        : drawn_(drawn),
          row_(*drawn.row),
          looks_(looks),
          shape_(drawn.look.shape),
          body_(drawn.body(place)),
          own_(drawn.ware(place)),
          pictures_(picturesOn(drawn, place)) {
        // Each step builds on the marks of those before it. shutAndLock() comes last because a
        // door picture copies `own_`, to which the other steps may still add.
        if (row_.kind == Kind::Holder) layFood();
        if (drawn.food && (row_.kind == Kind::Source || row_.kind == Kind::Topping)) fill();
        if (drawn.food) cook();
        shutAndLock();
    }

    const Marks& own() const { return own_; }
    // Of a stock that has so many places.
    Marks own(int places) const {
        Marks marks = own_;
        for (std::size_t i = 0; i < hollows_.size() && static_cast<int>(i) < places; ++i) append(marks, hollows_[i]);
        return marks;
    }
    int mostPlaces() const { return static_cast<int>(hollows_.size()); }
    std::vector<StationPicture>& pictures() { return pictures_; }

private:
    // Those in front of the station come first.
    std::vector<StationPicture*> free(Seen seen) {
        std::vector<StationPicture*> found;
        for (StationPicture& picture : pictures_) {
            // Pictures of one name are one image, so marks on any use of it make all its uses
            // taken, this one included.
            const bool taken = std::ranges::any_of(pictures_, [&](const StationPicture& other) {
                return other.names == picture.names && !other.marks.empty();
            });
            const bool byHand = drawnByHand(picture.names.front(), looks_) != nullptr;
            if (picture.part->seen == seen && !taken && !byHand) found.push_back(&picture);
        }
        // Stable, so the row's order stays within each half: front() is the first in front, and
        // back() is the last one behind if there is any. shutAndLock() relies on back().
        std::ranges::stable_partition(found, [](const StationPicture* picture) { return picture->part->z >= 0; });
        return found;
    }

    void layFood() {
        // A food goes to the picture named for it, else to those that putOnHolder() finds. Failing
        // both it falls to the station itself, unless a cooked picture is still free for
        // showStages() to fill.
        for (const Plated& plated : plate(row_, drawn_.bases, looks_.foods, shape_, body_)) {
            const auto named =
                std::ranges::find(pictures_, std::vector{plated.food->holderPicture}, &StationPicture::names);
            // Where the name is used at several places of the holder, drawnFor() gives the last
            // use, which may not be the one found here. dish() looks the marks up in the same way.
            if (named != pictures_.end())
                append(drawnFor(pictures_, *named).marks, plated.marks);
            else if (!putOnHolder(plated, row_, pictures_) && free(Seen::Cooked).empty())
                append(own_, plated.marks);  // it is only seen when it is full
        }
    }

    // The pieces in a tray are spread over its pictures, so that they hop.
    void fill() {
        const std::vector<StationPicture*> stocked = free(Seen::Portion);
        if (!stocked.empty()) return stock(stocked);
        std::vector<StationPicture*> lying = free(Seen::Always);
        std::erase_if(lying, [](const StationPicture* picture) {
            return picture->part->z < 0 || !picture->part->carrier.empty();
        });
        const auto pieces = supply(*drawn_.food, shape_, body_, row_.kind == Kind::Source ? Done::Raw : Done::Cooked);
        // A single piece would lie over the sign that ware() put on the same bed.
        if (!drawn_.look.signCharacter.empty() && pieces.size() <= 1 && wareOf(shape_).holds != Ware::Holds::Heap)
            return;
        // One piece stays on the station, as do all where no picture is free. Otherwise neighbours
        // share a picture: of 5 pieces on 2 pictures, pieces 0 to 2 get i * 2 / 5 = 0, and pieces
        // 3 and 4 get 1.
        const std::size_t carriers = pieces.size() == 1 ? 0 : std::min(lying.size(), pieces.size());
        for (std::size_t i = 0; i < pieces.size(); ++i)
            append(carriers == 0 ? own_ : lying[i * carriers / pieces.size()]->marks, pieces[i]);
    }

    // An empty stock shows a shadow of what belongs there.
    void stock(const std::vector<StationPicture*>& pictures) {
        int most = 1;
        for (const StationPicture* picture : pictures) most = std::max(most, picture->part->portion);
        const auto pieces = servings(*drawn_.food, shape_, body_, most, Done::Cooked);
        for (int count = 1; count <= most; ++count) {
            const auto first = std::ranges::find(pictures, count,
                                                 [](const StationPicture* picture) { return picture->part->portion; });
            if (first == pictures.end()) continue;
            // A picture that stays while there are more needs only the portion that it adds. Where one gives way to the
            // next, each shows all.
            const bool givesWay = (*first)->part->lastPortion < most;
            // Say that portions 1, 2 and 3 each last for their own count alone. The third doesn't
            // give way, but the first two are gone by then, so it must show pieces 0 to 2. If all
            // three last until 3, each adds just its own piece.
            const bool anotherGaveWay = std::ranges::any_of(
                pictures, [&](const StationPicture* picture) { return picture->part->lastPortion < count; });
            for (int i = givesWay || anotherGaveWay ? 0 : count - 1; i < count; ++i)
                append((*first)->marks, pieces[static_cast<std::size_t>(i)]);
        }
        hollows_ = pieces;
        for (Marks& hollow : hollows_) {
            for (StandIn::Mark& shadow : hollow) shadow.colour.a = 45;
        }
    }

    void cook() {
        const bool machine = row_.kind == Kind::Machine;
        const bool brews = machine && (drawn_.food->form == Form::Drink || wareOf(shape_).holds == Ware::Holds::Liquid);
        // showStages() draws as it answers, so the tests before it must keep brewing machines and
        // toppings out. Sources and holders do get their stages drawn here, before the next line
        // sends them back without a sign.
        const bool shown = !brews && row_.kind != Kind::Topping && showStages();
        if (!machine && row_.kind != Kind::Cooker) return;
        if (!drawn_.look.signCharacter.empty()) return;
        // Food that lies in it would seem to be done, so a small sign tells what it is for.
        if (brews)
            own_ = drawn_.showpiece();
        else if (!shown || wareOf(shape_).holds == Ware::Holds::Inside || row_.start == Start::ByTap)
            append(own_, serving(*drawn_.food, partOf(body_, centred({0.15f, 0.85f}, {0.26f, 0.3f}))));
    }

    bool showStages() {
        const auto stage = [&](Seen seen, Done done) {
            std::vector<const FoodLook*> foods;
            for (StationPicture* const picture : free(seen)) {
                const FoodLook* const food =
                    picture->part->layers ? lookOf(picture->part->layers, looks_) : drawn_.food;
                // The first free picture of a food shows it. Others of the same food stay clear,
                // as do those whose layers match no look.
                if (!food || std::ranges::count(foods, food)) continue;
                foods.push_back(food);
                picture->marks = contents(*food, shape_, body_, done);
            }
            return !foods.empty();
        };
        stage(Seen::Burnt, Done::Burnt);
        const bool raw = stage(Seen::Raw, Done::Raw);
        if (stage(Seen::Cooked, Done::Cooked)) {
            // Without a raw picture, a batter is what the cooked one lies on.
            if (!raw && drawn_.food->rawColour) stage(Seen::Filled, Done::Raw);
            return true;
        }
        // The order of these calls matters, since each one draws: filled pictures are tried even
        // after raw ones were drawn, working ones only if neither gave anything.
        return row_.kind != Kind::Holder &&
               (stage(Seen::Filled, Done::Cooked) || raw || stage(Seen::Working, Done::Cooked));
    }

    void shutAndLock() {
        constexpr Colour warmGlass{255, 200, 120, 36}, unlit{128, 128, 146};
        const std::vector<StationPicture*> shut = free(Seen::Shut), open = free(Seen::Open);
        if (shape_ == Shape::Door && !open.empty()) open.back()->marks = own_;
        // This must come before the glass, which is pushed on top of the copy and would be wiped
        // out by a later assignment.
        if (shape_ == Shape::Door && !shut.empty()) shut.back()->marks = own_;
        if (wareOf(shape_).holds == Ware::Holds::Inside && !shut.empty())
            shut.back()->marks.push_back({Shape::Panel, partOf(body_, wareOf(shape_).bed), warmGlass});
        if (const std::vector<StationPicture*> locks = free(Seen::Locked); !locks.empty()) {
            locks.back()->marks = {{shape_, body_, unlit},
                                   characterIn(centred(partOf(body_, wareOf(shape_).bed).centre(), {40, 36}), "🔒")};
        }
    }

    const DrawnRow& drawn_;
    const Row& row_;
    const Looks& looks_;
    Shape shape_;
    Rect body_;
    Marks own_;
    std::vector<Marks> hollows_;
    std::vector<StationPicture> pictures_;
};

// A picture that is used twice keeps the first drawing that shows something.
void enter(StandInsByName& all, const std::string& name, Size size, const Marks& marks) {
    // The lookup makes an entry even when there are no marks to show, so the name is known, and a
    // later use that has marks can still replace it.
    if (StandIn& known = all[name]; known.marks.empty()) known = drawing(name, size, marks);
}

}  // namespace

Rect DrawnRow::body(std::size_t place) const {
    const Rect whole{{0, lift}, size};
    // Places beyond the last area share it: with two areas, places 1 and 2 both get area 1.
    return look.areas.empty() ? whole : partOf(whole, look.areas[std::min(place, look.areas.size() - 1)]);
}

Marks DrawnRow::ware(std::size_t place) const {
    const Ware& usual = wareOf(look.shape);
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
    std::vector<StationPicture>& pictures = dresser.pictures();
    std::vector<const StationPicture*> lying;
    for (const StationPicture& picture : pictures) {
        const Part& part = *picture.part;
        if (part.seen == Seen::Cooked || (part.seen == Seen::Food && part.liesWith(layers))) lying.push_back(&picture);
    }
    std::ranges::stable_sort(lying, {}, [](const StationPicture* picture) { return picture->part->z; });
    Marks marks = dresser.own();
    for (const StationPicture* const picture : lying) {
        // Only the last use of a repeated picture holds the food, drawn for that use's corner. If
        // that corner is at x 60 and this one at x 20, the marks move by -40.
        const StationPicture& drawn = drawnFor(pictures, *picture);
        append(marks, moved(drawn.marks, picture->corner - drawn.corner));
    }
    return marks;
}

void drawRow(const DrawnRow& drawn, const Looks& looks, StandInsByName& all) {
    for (std::size_t place = 0; place < drawn.row->places.size(); ++place) {
        const std::string look = lookAt(*drawn.row, place);
        Dresser dresser(drawn, looks, place);
        const std::string own = withLook(drawn.row->picture, look);
        enter(all, own, drawn.size, dresser.own(dresser.mostPlaces()));
        for (int places = 1; places <= dresser.mostPlaces(); ++places)
            enter(all, withPlaces(own, places), drawn.size, dresser.own(places));
        for (const StationPicture& picture : dresser.pictures()) {
            // This is (point - corner) / scale. With a corner at x 20 and a scale of 2, x 60 in
            // the station becomes 60 * 0.5 - 10 = 20. picturesOn() keeps the scale above zero.
            const Marks marks = moved(picture.marks, picture.corner * (-1 / picture.scale), 1 / picture.scale);
            for (const std::string& name : picture.names) enter(all, name, drawn.size, marks);
        }
        // A stencil lets everything through.
        for (const Part& part : drawn.row->parts) {
            const std::string stencil = withLook(part.stencil.picture, look);
            if (stencil.empty() || all.contains(stencil)) continue;
            all[stencil] = {stencil,
                            {drawn.size.width * 3, drawn.size.height * 3},
                            part.stencil.inverted ? Shape::Nothing : Shape::Box};
        }
    }
}

std::string withPlaces(const std::string& picture, int places) { return picture + ":" + std::to_string(places); }

const FoodLook* lookOf(Layers layers, const Looks& looks) {
    // Where `layers` holds several foods, the first in the list wins. The pointer goes into
    // `looks.foods` and is good only while that list stays unchanged.
    const auto found =
        std::ranges::find_if(looks.foods, [layers](const FoodLook& food) { return food.layer & layers; });
    return found == looks.foods.end() ? nullptr : &*found;
}

const StandIn* drawnByHand(const std::string& picture, const Looks& looks) {
    const auto found =
        std::ranges::find_if(looks.byHand, [&](const StandIn& rule) { return patternFits(rule.pattern, picture); });
    return found == looks.byHand.end() ? nullptr : &*found;
}
