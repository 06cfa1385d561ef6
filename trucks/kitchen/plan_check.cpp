/*
 * Holds a truck's plan against its tables and gathers a line of text for each rule that is broken.
 * All lines of the plan are entered first, which files every row under the identities of its
 * places; the checks after that find rows by these identities, so none may run earlier. No fault
 * stops the run, so a later check copes with what an earlier one has already reported, such as a
 * missing row, item or dish. Each message begins with the place last written to where_, which
 * every check or its caller sets before it expects something.
 */
#include "trucks/kitchen/plan_check.h"

#include "engine/system.h"

#include <algorithm>
#include <map>
#include <set>

namespace {

// Needs a row with at least one place, since front() of an empty vector is undefined. Rows without
// places never get into rows_ or stations_, so whatever is found there can be asked.
int idOf(const Row& row) { return row.places.front().id; }

bool cooks(const Row& row) { return row.kind == Kind::Cooker || row.kind == Kind::Machine; }

bool isStock(const Row& row) { return row.kind == Kind::Topping && row.stock != Stock::Endless; }

// The rows that spend time on their food, and so need an item with a time to cook. A brewed stock
// is one of them although its kind is Topping.
bool works(const Row& row) { return cooks(row) || row.stock == Stock::Brewed; }

// A machine that starts by itself or by a source may be missing from the tap lists; any other row
// must be in one.
bool takesTaps(const Row& row) { return row.kind != Kind::Machine || row.start == Start::ByTap; }

bool has(const Row& row, Seen seen) { return std::ranges::count(row.parts, seen, &Part::seen) > 0; }

class PlanCheck {
public:
    PlanCheck(const Plan& plan, const TruckTables& tables) : plan_(plan), tables_(tables) {}

    // Meant for one call on each object: rows_, stations_ and faults_ only grow, and a second run
    // would report every identity as taken.
    std::vector<std::string> faults() {
        for (const Line* const line : plan_.lines) enter(*line);
        for (const Row* const row : rows_) {
            where_ = formatted("station %d", idOf(*row));
            checkFields(*row);
            checkItem(*row);
            checkWays(*row);
            checkRings(*row);
            checkParts(*row);
            if (row->kind == Kind::Topping) checkIngredient(*row);
        }
        checkMenu();
        checkTaps();
        for (const Tutorial& tutorial : plan_.tutorials) checkTutorial(tutorial);
        where_ = "highlights";
        for (const int id : plan_.highlights) expect(stations_.contains(id), formatted("there is no station %d", id));
        return faults_;
    }

private:
    // Notes the fault and goes on. The message is built even when the rule holds, so its arguments
    // must not reach through a pointer that may be null.
    void expect(bool holds, const std::string& otherwise) {
        if (!holds) faults_.push_back(where_ + ": " + otherwise);
    }

    // Finds a row by the identity of its first place only. With places 10, 11 and 12, 10 gives the
    // row and 11 gives null, though stations_ knows all three.
    const Row* rowAt(int id) const {
        const auto found = stations_.find(id);
        return found != stations_.end() && idOf(*found->second) == id ? found->second : nullptr;
    }

    // Null for ItemId::None as well as for an item that the table lacks; checkItem tells the two
    // apart.
    const Item* itemOf(const Row& row) const {
        const auto found = std::ranges::find(tables_.items, static_cast<int>(row.item), &Item::id);
        return found == tables_.items.end() ? nullptr : &*found;
    }

    const Dish* dishAt(int id) const {
        const auto found = std::ranges::find(tables_.dishes, id, &Dish::id);
        return found == tables_.dishes.end() ? nullptr : &*found;
    }

    // A level that is set wins over the one in which the dish unlocks. With neither a level nor a
    // known dish the result is 0.
    int levelOf(const Tutorial& tutorial) const {
        const Dish* const dish = dishAt(tutorial.dish);
        return tutorial.level || !dish ? tutorial.level : dish->unlockLevel;
    }

    template <class Fits>
    bool anyRow(Fits fits) const {
        return std::ranges::any_of(rows_, [&](const Row* row) { return fits(*row); });
    }

    // Where a row's food goes; that of a source goes where its cookers put it.
    int target(const Row& row) const {
        // A source may name an onto of its own, and that one wins. If it has none and feeds row
        // 20, whose onto is 30, the answer is 30. Only one step is followed.
        const Row* const fed = rowAt(row.feeds);
        return row.onto || !fed ? row.onto : fed->onto;
    }

    void enter(const Line& line) {
        where_ = formatted("line %d", line.dish);
        expect(line.dish == Line::always || dishAt(line.dish), "there is no such dish");
        for (const Row& row : line.rows) {
            expect(!row.places.empty(), "a row has no place");
            if (!row.places.empty()) rows_.push_back(&row);
            // emplace keeps the first row that claimed an identity, so a second claim is reported
            // and later lookups still lead to the first.
            for (const Place& place : row.places)
                expect(stations_.emplace(place.id, &row).second, formatted("identity %d is taken", place.id));
        }
    }

    void checkFields(const Row& row) {
        // A field that is set must also count for this kind of row: `burns` on a holder is a
        // fault, while a field left at its default passes everywhere.
        const auto only = [this](bool set, bool counts, const std::string& field) {
            expect(!set || counts, field + " means nothing here");
        };
        const bool source = row.kind == Kind::Source;
        const bool holder = row.kind == Kind::Holder;
        // Cookers, machines and toppings: the kinds that put food somewhere themselves.
        const bool gives = !source && !holder;
        only(row.feeds || row.feedsAll, source, "feeds");
        only(row.onto || !row.food.empty(), !holder, "onto or food");
        // Each is for machines alone, as every holder then has a clock of its own; the other ways
        // to reach holders suit every row that gives.
        only(row.reach != Reach::First, gives && (row.reach != Reach::Each || row.kind == Kind::Machine), "reach");
        only(!row.landing.empty() || row.apart > 0 || !row.adding.empty(), gives, "landing, apart or adding");
        only(row.start != Start::ByItself, cooks(row), "start");
        only(row.burns, row.kind == Kind::Cooker, "burns");
        only(!row.needsRoom, row.kind == Kind::Machine, "needsRoom");
        only(row.halfTimeToLearn || !row.starting.empty(), works(row), "halfTimeToLearn or starting");
        only(!row.ending.empty(), works(row) && row.reach != Reach::Each, "ending");
        // A row that doesn't work may shake too if it has a ring, as a holder does that a machine
        // fills on its own clock. The first place answers for the row.
        only(!row.shakes.empty(), works(row) || row.places.front().ring, "shakes");
        only(!row.working.empty(), works(row) || source, "working");
        // Compared with the default span from 0 to 1, so writing out that whole span is the same
        // as leaving it away.
        only(row.heard != Fades::Span{}, works(row), "heard");
        only(row.stock != Stock::Endless, row.kind == Kind::Topping, "stock");
        only(row.holds, isStock(row), "holds");
        only(row.hop.seconds > 0 || row.hop.wobbles > 0, source || row.kind == Kind::Topping, "hop");
        only(!row.recipes.empty() || !row.throwable, holder, "recipes or throwable");
        only(row.hiddenWhenEmpty, holder || row.stock == Stock::Delivered || row.kind == Kind::Cooker,
             "hiddenWhenEmpty");
        only(!row.emptied.empty(), holder || isStock(row), "emptied");
        only(!row.served.empty(), holder, "served");
    }

    void checkItem(const Row& row) {
        const Item* const item = itemOf(row);
        expect(item || row.item == ItemId::None, "there is no such item");
        if (works(row)) expect(item && !item->cookTime.empty(), "its item has no time to cook");
        if (row.burns) expect(item && Item::entry(item->burnTime, 1) > 0, "its item has no time to burn");
        // The item's count is needed where a stock doesn't say how many portions it holds, and
        // where the reach is limited by that count.
        const bool counts = (isStock(row) && !row.holds) || row.reach == Reach::AsManyAsPlaces;
        if (counts) expect(item && !item->count.empty(), "its item counts nothing");
    }

    void checkWays(const Row& row) {
        const int id = idOf(row);
        if (row.kind == Kind::Source) {
            const Row* const fed = rowAt(row.feeds);
            // A cooker will do whatever its start is, but a machine must be one that waits for a
            // source.
            const bool waitsForIt = fed && (fed->kind == Kind::Cooker || fed->start == Start::BySource);
            expect(waitsForIt, "it feeds no cooker, and no machine that a source starts");
            if (fed && !fed->onto) expect(row.onto, "neither it nor what it feeds has an onto");
        }
        const bool hasSource = anyRow([id](const Row& other) { return other.feeds == id; });
        // A cooker left at ByItself still needs a source, since only ByTap lets it do without one.
        const bool needsSource =
            row.start == Start::BySource || (row.kind == Kind::Cooker && row.start != Start::ByTap);
        expect(hasSource || !needsSource, "nothing starts it");
        if (row.kind == Kind::Holder || row.stock == Stock::Delivered)
            expect(anyRow([id](const Row& other) { return other.onto == id; }), "nothing fills it");
        // What follows is about where food goes. Holders only receive it, and a source, or a row
        // that has sources, may leave onto to the other side; the check of the source has made
        // sure that one of them names it.
        if (row.kind == Kind::Holder || (!row.onto && (row.kind == Kind::Source || hasSource))) return;

        const Row* const onto = rowAt(row.onto);
        // A delivery to a stock is a portion and needs no food with layers. Toppings can't
        // deliver, so their onto must be a row of holders.
        const bool toStock = onto && onto->stock == Stock::Delivered && row.kind != Kind::Topping;
        expect(toStock || (onto && onto->kind == Kind::Holder), "onto names no row of holders or stocks");
        // True only if every source of this row brings its own food. One source without food falls
        // back on the row's, which then must not be empty.
        const bool foodFromSources =
            hasSource && !anyRow([id](const Row& other) { return other.feeds == id && other.food.empty(); });
        expect(toStock || foodFromSources || !row.food.empty(), "it has no food");
        // For three holders there may be one machine or three; with two, a holder would have no
        // machine of its own place.
        if (row.reach == Reach::Each && onto)
            expect(row.places.size() == 1 || row.places.size() == onto->places.size(),
                   "one machine, or one for each holder");
    }

    void checkRings(const Row& row) {
        // With Reach::Each the time runs on the holder, so the ring belongs to the row that is
        // filled and not to the machine.
        const bool filledOnItsClock =
            anyRow([&](const Row& other) { return other.reach == Reach::Each && other.onto == idOf(row); });
        const bool timed = filledOnItsClock || (works(row) && row.reach != Reach::Each);
        // Checked both ways: a timed place without a ring is a fault, and so is a ring on a place
        // that is never timed. A ring at 0, 0 counts as none.
        for (const Place& place : row.places)
            expect(timed == static_cast<bool>(place.ring), timed ? "a place has no ring" : "its ring is never shown");
    }

    void checkParts(const Row& row) {
        expect(row.burns == has(row, Seen::Burnt),
               row.burns ? "it burns without a burnt look" : "it has a burnt look and never burns");
        // Filled in the order of the parts, so a carrier must stand before what it carries, and is
        // named with its number already put in.
        std::set<std::string> pictures;
        std::set<int> numbers;
        for (const Part& part : row.parts) {
            expect(part.isNumbered() || part.last == 0, part.picture + " has no %d for its numbers");
            expect(part.carrier.empty() || pictures.contains(part.carrier), part.carrier + " isn't there to carry");
            expect(part.seen != Seen::Food || (row.kind == Kind::Holder && part.layers),
                   part.picture + " is no holder's food");
            expect(part.seen != Seen::Portion || isStock(row), part.picture + " is no stock's portion");
            for (int number = part.first; number <= part.last; ++number) {
                pictures.insert(withNumber(part.picture, number));
                numbers.insert(number);
            }
        }
        for (const int number : row.hop.stay)
            expect(numbers.contains(number), formatted("no picture %d to stay down", number));
        expect(row.hop.seconds <= 0 || row.hop.bowl > 0 || std::ranges::any_of(row.parts, &Part::isNumbered),
               "no numbered picture to hop");
    }

    // A topping is ruled by what the customer pays for, or by the machine that makes it.
    void checkIngredient(const Row& row) {
        const Row* const holders = rowAt(row.onto);
        const Item* const item = itemOf(row);
        // Such a topping is exempt: it brews its own portions, or the row that fills it is ruled
        // by the same item.
        const bool ofItsMaker = row.stock == Stock::Brewed || anyRow([&](const Row& other) {
                                    return other.onto == idOf(row) && other.item == row.item;
                                });
        if (!holders || !item || row.food.empty() || ofItsMaker) return;
        const auto isIn = [&](const Dish& dish) { return std::ranges::count(dish.ingredients, item->id) > 0; };
        // Each dish whose recipe uses a layer of the topping's first food must list the item. If
        // the food adds 0b0010, a recipe of 0b0110 is concerned and one of 0b0100 is not. A dish
        // missing from the table passes here, as checkMenu reports it.
        const bool paidFor = std::ranges::all_of(holders->recipes, [&](const Recipe& recipe) {
            return !(recipe.layers & row.food.front().adds) || !dishAt(recipe.dish) || isIn(*dishAt(recipe.dish));
        });
        // An item with coins that no dish lists at all is accepted too.
        const bool inNoPrice = !item->coins.empty() && std::ranges::none_of(tables_.dishes, isIn);
        expect(paidFor || inNoPrice, item->name + " is no ingredient of the dishes that it makes");
    }

    void checkMenu() {
        std::map<int, int> recipes;
        for (const Row* const holders : rows_) {
            // The union of all layers that any row can bring to these holders, with a source's
            // food counted where its cookers put it.
            Layers brought = 0;
            for (const Row* const row : rows_) {
                for (const Food& food : row->food) brought |= target(*row) == idOf(*holders) ? food.adds : 0;
            }
            for (const Recipe& recipe : holders->recipes) {
                where_ = formatted("dish %d", recipe.dish);
                ++recipes[recipe.dish];
                expect(dishAt(recipe.dish), "it isn't on the menu");
                // With 0b011 brought, a recipe of 0b101 leaves 0b100, a layer that no food adds,
                // so the dish could never be finished.
                expect(!(recipe.layers & ~brought), "nothing brings one of its layers");
                // The count includes the recipe itself, so 1 means unique. Both of a pair with
                // equal layers are reported.
                expect(std::ranges::count(holders->recipes, recipe.layers, &Recipe::layers) == 1,
                       "another has the same layers");
            }
        }
        where_ = "menu";
        // Asking the map for a dish without a recipe creates an entry of 0, which is the fault. A
        // dish may have several recipes, even in different rows.
        for (const Dish& dish : tables_.dishes) expect(recipes[dish.id], formatted("dish %d has no recipe", dish.id));
    }

    void checkTaps() {
        where_ = "taps";
        std::set<int> listed;
        for (const Taps& list : plan_.taps) {
            for (const int id : list.rows) {
                expect(rowAt(id), formatted("no row begins with %d", id));
                listed.insert(id);
            }
        }
        // Rows are listed by the identity of their first place, so that one entry covers all their
        // places.
        for (const Row* const row : rows_)
            expect(!takesTaps(*row) || listed.contains(idOf(*row)), formatted("row %d is in no list", idOf(*row)));
    }

    void checkTutorial(const Tutorial& tutorial) {
        where_ = formatted("tutorial %d", tutorial.dish);
        expect(tutorial.level || dishAt(tutorial.dish), "there is no such dish");
        expect(!tutorial.alsoTeaches || dishAt(tutorial.alsoTeaches), "there is no such second dish");
        // A game that is closed in the first would start with the second, and with the wrong customer.
        const auto sameLevel = [&](const Tutorial& other) { return levelOf(other) == levelOf(tutorial); };
        // The tutorial counts itself, so exactly one may match.
        expect(std::ranges::count_if(plan_.tutorials, sameLevel) == 1, "another falls due in the same level");
        for (const Step& step : tutorial.steps) {
            const auto found = stations_.find(step.station);
            expect(found != stations_.end(), formatted("there is no station %d", step.station));
            // The checks below need the row of the station; the other steps are still looked at.
            if (found == stations_.end()) continue;
            const Row& row = *found->second;
            if (step.form == Step::Form::Wish || step.form == Step::Form::Tap)
                expect(takesTaps(row), formatted("station %d takes no tap", step.station));
            if (step.form == Step::Form::Wait || step.form == Step::Form::Unseen)
                expect(works(row) || row.places.front().ring, formatted("nothing cooks on station %d", step.station));
            // Both sides must differ: a wish with words gives false and true, a tap without words
            // true and false. A silent wish or a talking tap makes them equal.
            expect(step.says.empty() != (step.form == Step::Form::Wish), "a wish has words, and no other step has");
        }
    }

    const Plan& plan_;
    const TruckTables& tables_;
    // These point into the lines of the plan, which must stay unchanged while the check runs.
    std::vector<const Row*> rows_;
    std::map<int, const Row*> stations_;
    std::string where_;
    std::vector<std::string> faults_;
};

}  // namespace

std::vector<std::string> planFaults(const Plan& plan, const TruckTables& tables) {
    return PlanCheck(plan, tables).faults();
}
