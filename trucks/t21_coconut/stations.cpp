/*
 * Holds the coconut truck's stations as data: three lines of rows, and the plan that ties them to
 * music, taps and a tutorial. In a row, .onto names the row that receives its food, .food tells
 * which layer is added and which must already be there, and a holder's .recipes turn the set of
 * layers into a dish. Fish and meat go from tray to griller to plate, shrimps from tray to pan to
 * plate, and coconut water straight from the machine to the glasses.
 */
#include "trucks/t21_coconut/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"
#include "trucks/kitchen/scenery.h"

namespace coconut {
namespace {
namespace item {
// Several names repeat those of layers or picture patterns, such as rice and shrimpPlate, so they
// have a namespace of their own. These are item ids, not station ids: the shrimp pan is item 8 but
// station 11.
constexpr ItemId rice{0}, fish{2}, mayo{3}, celery{4}, onion{5}, meat{6}, maker{7}, shrimpMaker{8}, griller{9},
    shrimpPlate{10}, fishMeatPlate{11};
}

constexpr const char* maker = "T21N_Coconut_Maker%d.png";
constexpr const char* glass = "T21N_Coconut_Water%d.png";
constexpr const char* cooker = "T21N_Shrimp_Maker%d.png";
constexpr const char* cookerBack = "T21N_Shrimp_MakerBack%d.png";
constexpr const char* shrimpPlate = "T21N_Shrimp_Plate%d.png";
constexpr const char* grilledFish = "T21N_FM_GrillFish%d.png";
constexpr const char* grilledMeat = "T21N_FM_GrillMeat%d.png";
constexpr const char* plate = "T21N_FM_Plate%d.png";
constexpr const char* added = "extra item add.mp3";

// The four fires of the griller; those of the back row are smaller.
constexpr Vec2 fires[] = {{688, 175}, {860, 175}, {678, 254}, {832, 254}};

// The picture depends on left or right only: fires 0 to 3 give 1, 2, 1, 2. Fires 2 and 3 are
// scaled to 0.9 like the last two places of the Grills row, so both must change together.
Part atFire(const std::string& name, int fire, Seen seen = Seen::Always) {
    return part(numbered(name, 1 + fire % 2), seen).inKitchen(fires[fire], 4).scaled(fire < 2 ? 1 : 0.9f);
}

// Gives three parts for each fire, twelve in all. The sparks refer to the embers by picture name
// and follow them in the list.
std::vector<Part> griller() {
    std::vector<Part> parts;
    for (const int fire : {0, 1, 2, 3}) {
        const Part embers = atFire("T21N_FM_Griller", fire).doing(smoulder());
        parts.push_back(embers);
        for (const char* const sparks : {"T13N_ParticleGrill1.plist", "T13N_ParticleGrill2.plist"})
            parts.push_back(part(sparks).on(embers.picture).within(embers.picture));
    }
    return parts;
}

// Every grill place gets this whole list, so with() ties a picture to fish or meat, and only()
// ties a grate or lock to one place. The Grills row names no food of its own; the trays bring
// their layer with them.
std::vector<Part> onGrill() {
    const Motion flop = turnFrom(-20, 0.2f);
    // The four steps add up to no movement, so the food is back where it began every two seconds
    // and does not drift.
    const Motion wander =
        forever(seq(moveBy({1, 0}, 0.5f), moveBy({0, 1}, 0.5f), moveBy({-1, 0}, 0.5f), moveBy({0, -1}, 0.5f)));
    const Act breathe = throb(1.01f, 0.995f, 0.2f);
    std::vector<Part> parts;
    // The part comes in as a copy, so its pivot can be changed here. Each one flops, and stir
    // joins in only where stirs is true.
    const auto lay = [&](Part food, bool stirs, const Act& stir) {
        food = food.around({0.1f, 0.1f});
        parts.push_back(stirs ? food.doing(flop, stir) : food.doing(flop));
    };
    // Pictures 1 to 4 are raw and 5 to 8 cooked. Odd k, which means pictures 2, 4, 6 and 8, wander
    // as well.
    for (int k = 0; k < 8; ++k)
        lay(part(grilledFish, 1 + k, k < 4 ? Seen::Raw : Seen::Cooked).with(fish), k % 2, wander);
    parts.push_back(part(grilledFish, 9, 12, Seen::Burnt).with(fish));
    // Six raw pictures, then six cooked ones. The first and last of each six keep still: k = 5
    // leaves 5, so picture 6 does not breathe, while k = 7 leaves 1 and picture 8 does.
    for (int k = 0; k < 12; ++k)
        lay(part(grilledMeat, 1 + k, k < 6 ? Seen::Raw : Seen::Cooked).with(meat), k % 6 > 0 && k % 6 < 5, breathe);
    parts.push_back(part(grilledMeat, 13, 18, Seen::Burnt).with(meat));
    parts.push_back(steam("T10_Steam.plist", {100, 68}));
    parts.push_back(smoke("DHCommonSteamBurn.plist", {100, 68}));
    for (const int fire : {0, 1, 2, 3}) {
        parts.push_back(atFire("T21N_FM_Grill", fire).only(fire));
        parts.push_back(atFire("T21N_FM_Lock", fire, Seen::Locked).only(fire));
    }
    return parts;
}

Part besideShrimp(int number, Layer layer) {
    return food(shrimpPlate, number, layer).doing(grow(0.3f), jump(10, 0.3f));
}

// Toppings fit on a plate that has fish, meat or both.
Row onFishOrMeat(Place place, const std::string& name, ItemId item, Layer layer, std::string sound, Hop hop) {
    // The rule is left empty in this call because there are two, set below: a plate with fish
    // alone meets the first, one with meat alone the second.
    Row bowl = topping(std::move(place), name, 9, item, FishMeatPlates, {}, std::move(sound), std::move(hop));
    // Both rules add the same layer, and T21_Coconut::foodLanded() relies on that when it reads
    // only the first.
    bowl.food = {{.adds = layer, .needs = fish}, {.adds = layer, .needs = meat}};
    return bowl;
}

std::vector<Step> cookingLesson(int tray, int fire, int holder, int place, const char* says) {
    return orderLit(ringed(lesson(tray, fire, holder, place, says)));
}
}  // namespace

// Parts 9 to 13 have heights of their own, 10 to 14, because the knife is moved between them while
// it cuts. The knife is shown on cue, by T21_Coconut::cut(). Machine and glasses share
// item::maker, so one item of the menu stands for both rows.
const Line coconutWater = {.dish = 517, .rows = {
    Row{.kind = Kind::Machine, .picture = "T21N_Coconut_Maker1.png", .places = {{Maker, {95, 40}, 1, 12, {60, 30}}},
     .parts = {part(maker, 2, 8), part(maker, 9).atZ(10), part(maker, 10).atZ(11), part(maker, 11).atZ(12),
               part(maker, 12).atZ(13), part(maker, 13).atZ(14), part(maker, knifePart, Seen::OnCue)},
     .item = item::maker, .onto = Glasses, .food = {{.adds = water}}, .reach = Reach::Every, .apart = 0.12f},
    Row{.kind = Kind::Holder, .picture = "T21N_Coconut_Water1.png",
     .places = {{Glasses, {70, 161}, 1, 9}, {Glasses + 1, {124, 247}, 0.9f, 8}, {Glasses + 2, {173, 325}, 0.8f, 7}},
     .parts = {food(glass, 2, 5, water).around({0.5f, 0.1f}).doing(grow(0.12f)),
               food(glass, 6, 7, water).late(0.1f, 0.06f).doing(drop(40, 0.12f))},
     .anchor = {0.53f, 0.27f}, .item = item::maker, .recipes = {{water, 517}}, .throwable = false},
}, .under = {decor("T21N_Coconut_MakerTable.png", {89, -39}, 6)}};

// Rice and celery both need shrimp, so the recipes are shrimp with neither, either or both. Layers
// are bits, so the order of adding does not matter: shrimp 2 and celery 8 make 10, dish 502, and
// rice 4 turns that into 14, dish 504.
const Line shrimps = {.dish = 501, .rows = {
    source({RawShrimp, {324, -21}, 1, 12}, "T21N_Shrimp_Raw", 12, ShrimpMakers, {0.023f, 0.18f, 35, {2, 3, 12}}),
    topping({Celery, {406, 306}, 1, 10}, "T21N_Shrimp_Celery", 3, item::celery, ShrimpPlates,
            {.adds = celery, .needs = shrimp}, added, {0.033f, 0.18f, 35, {2}}),
    topping({Rice, {373, 178}, 1, 10}, "T21N_Shrimp_Rice", 8, item::rice, ShrimpPlates, {.adds = rice, .needs = shrimp},
            added, {0.033f, 0.18f, 15, {2, 5, 8}}),
    Row{.kind = Kind::Cooker, .picture = "T21N_Shrimp_Maker1.png",
     .places = {{ShrimpMakers, {190, 170}, 1, 9, {231, 138}}, {ShrimpMakers + 1, {227, 253}, 0.9f, 8, {268, 229}},
                {ShrimpMakers + 2, {261, 330}, 0.8f, 7, {300, 315}}},
     .parts = {frames("T21N_Shrimp_Maker2_%d.png", 16, 0.075f, Seen::Raw).doing(grow(0.2f)),
               part(cooker, 3, 4, Seen::Raw).doing(grow(0.2f), jiggle(1, 0.3f)),
               frames("T21N_Shrimp_Maker5_%d.png", 16, 0.075f, Seen::Cooked).doing(grow(0.2f)),
               part(cooker, 6, 7, Seen::Cooked).doing(grow(0.2f), jiggle(1, 0.3f)), part(cooker, 8, Seen::Burnt),
               steam("T10_Steam.plist", {67, 28}, 0.9f), smoke("DHCommonSteamBurn.plist", {67, 28}, 0.9f),
               part(cookerBack, 1).only(2).inKitchen({237, 245}, 3),
               part(cookerBack, 2).only(1).inKitchen({237, 245}, 4)},
     .item = item::shrimpMaker, .onto = ShrimpPlates, .food = {{.adds = shrimp}}, .burns = true,
     .working = "impact fry_truck 7.mp3"},
    Row{.kind = Kind::Holder, .picture = "T21N_Shrimp_Plate1.png",
     .places = {{ShrimpPlates, {522, 155}, 1, 9}, {ShrimpPlates + 1, {526, 252}, 0.9f, 8},
                {ShrimpPlates + 2, {530, 339}, 0.8f, 7}},
     .parts = {besideShrimp(2, rice), food(shrimpPlate, 3, 8, shrimp).doing(rock(35)), besideShrimp(9, rice),
               besideShrimp(10, celery)},
     .item = item::shrimpPlate,
     .recipes = {{shrimp, 501}, {shrimp | celery, 502}, {shrimp | rice, 503}, {shrimp | celery | rice, 504}},
     .emptied = "noodles plate pick_truck 2.mp3"},
}, .over = {decor(cookerBack, 3, 5, {237, 245}, 4)}};

// The bowls of mayo and onions stand behind the griller.
const Line fishAndMeat = {.rows = {
    bringing({.adds = meat},
             source({Meat, {887, 58}, 1, 12}, "T21N_FM_Meat", 5, Grills, {0.033f, 0.18f, 35, {2}}, item::meat)),
    bringing({.adds = fish},
             source({Fish, {693, 53}, 1, 12}, "T21N_FM_Fish", 8, Grills, {0.033f, 0.18f, 35, {2, 7, 8}}, item::fish)),
    onFishOrMeat({Mayo, {664, 338}, 1, 3}, "T21N_FM_Mayo", item::mayo, mayo, "cream add.mp3",
                 {0.04f, 0.18f, 7, {2, 6, 9}}),
    onFishOrMeat({Onion, {803, 339}, 1, 3}, "T21N_FM_Onion", item::onion, onion, added, {0.025f, 0.18f, 30, {9}}),
    Row{.kind = Kind::Cooker, .picture = "T21N_FM_GrillItem.png",
     .places = {{Grills, {673, 160}, 1, 11, {736, 153}}, {Grills + 1, {845, 160}, 1, 10, {918, 154}},
                {Grills + 2, {663, 239}, 0.9f, 9, {722, 238}}, {Grills + 3, {817, 239}, 0.9f, 8, {891, 242}}},
     .parts = onGrill(), .item = item::griller, .onto = FishMeatPlates, .burns = true,
     .fades = {.rawOut = {0.5f, 1}, .cookedOut = {0.75f, 1}}, .working = "bbq fire_truck 13.mp3", .adding = added},
    Row{.kind = Kind::Holder, .picture = "T21N_FM_Plate1.png",
     .places = {{FishMeatPlates, {1030, 162}, 1, 9}, {FishMeatPlates + 1, {988, 254}, 0.9f, 8},
                {FishMeatPlates + 2, {947, 337}, 0.8f, 7}},
     .parts = {part(plate, 2), food(plate, 3, 5, mayo).around({0.22f, 0.7f}).doing(rock(35)),
               food(plate, 6, 12, onion).late(0, 0.02f).doing(grow(0.02f), jump(25, 0.3f)),
               food(plate, 13, fish).doing(rock(35, 15, 0.28f)),
               food(plate, 14, 18, meat).around({0.6f, 0.35f}).late(0, 0.03f).doing(rock(35, 15, 0.28f))},
     .item = item::fishMeatPlate,
     .recipes = {{fish, 506}, {fish | mayo, 507}, {fish | onion, 508}, {fish | onion | mayo, 505},
                 {meat, 513}, {meat | mayo, 510}, {meat | onion, 511}, {meat | onion | mayo, 512},
                 {fish | meat, 509}, {fish | meat | mayo, 515}, {fish | meat | onion, 516},
                 {fish | meat | onion | mayo, 514}},
     .emptied = "donut plate pick_truck 1.mp3"},
}, .under = griller()};

// Glasses have a tap group of their own that takes the first one ready. Maker is in neither group,
// since it is not worked by hand. The lines are kept by address, so they have to live as long as
// the plan. The tutorial joins three lists of steps: fish, shrimps, then serving a glass.
const Plan plan = {
    .music = "birthday playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&coconutWater, &shrimps, &fishAndMeat},
    .taps = {{{Glasses}, Taps::Takes::FirstReady},
             {{ShrimpPlates, Celery, Rice, RawShrimp, ShrimpMakers, FishMeatPlates, Meat, Onion, Fish, Mayo, Grills}}},
    .highlights = {Onion, Mayo, Celery, Rice, Meat},
    .tutorials = {{.dish = 506, .steps =
        cookingLesson(Fish, Grills, FishMeatPlates, 3, "Customer wants a Fish. Let's get cooking!") +
        focused(cookingLesson(RawShrimp, ShrimpMakers, ShrimpPlates, 0, "Customer wants a Shrimp. Let's get cooking!"),
                {{RawShrimp, {-25, 40}, 1.1f}}) +
        serving(Glasses, 1)}},
};
}  // namespace coconut
