/*
 * Describes three cooking lines as data: a fryer of ghughras, a pan of kachoris and pans of vadas,
 * each with its toppings and plates. The food on a plate is a set of bits. A fryer or pan adds the
 * base bit, and a topping row adds its own bit under the needs and exclusions given for it. The
 * plate row then lists which sums are dishes, so a new topping needs a layer, a row, a food
 * picture and recipes that agree. Small helpers build the rows that differ in little but name and
 * layer, and the plan at the end joins the lines to taps, highlights and the lesson.
 */
#include "trucks/t11_dhuleti/stations.h"

#include "engine/engine.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace dhuleti {
namespace {
namespace item {
// These numbers tie a row to its item, and two of them serve two rows: ghughraFryer and
// kachoriFryer stand on both the machine and its plates. The vadas differ, with vadaMaker on the
// pans and vadaPlate on the plates.
constexpr ItemId ghughraFryer{1}, vadaPlate{2}, vadaMaker{3}, kachoriFryer{4}, coriander{5}, sauce{6}, tamarind{7},
    greenSauce{8}, tomatoDip{9}, dahi{10}, pomegranate{11};
}

// The %d takes the picture number. Picture 1 is the bare fryer, named in full by the row itself,
// so the parts begin at 2: 3 and 4 are the raw food, 5 and 6 the cooked, and 7 comes last.
constexpr const char* fryer = "T11N_Ghughra_Fryer%d.png";
// A whole file name without a number. Both bubble effects of the fryer are put within this
// picture, and kachoriOil does the same for the pan.
constexpr const char* fryerOil = "T11N_Ghughra_FryerForClipping.png";
// Pictures 2, 3 and 5 belong to the pastry and 4 to the sauce. Number 5 is listed after the sauce,
// so keep the order of the parts when changing this plate.
constexpr const char* ghughraPlate = "T11N_Ghughra_Plate%d.png";
constexpr const char* kachoriPan = "T11N_Kachori_Pan%d.png";
constexpr const char* kachoriOil = "T11N_Kachori_PanForClipping.png";
constexpr const char* kachoriPlate = "T11N_Kachori_Plate%d.png";
// Thirteen pictures share this pattern: 3 to 5 are raw, 6 to 8 cooked and 9 to 11 burnt, while 13
// is the ladle moved by ladleDips. The ranges follow on from each other, so one more raw picture
// would shift all the later numbers.
constexpr const char* vadaPan = "T11N_DV_Pan%d.png";
// The picture numbers don't follow the order of the layer bits: 3 is green sauce, 4 coriander, 5
// tamarind and 6 pomegranate.
constexpr const char* vadaPlate = "T11N_DV_Plate%d.png";
// Played for solid food such as vadas, kachoris, pomegranate and coriander; the sauces, chutneys
// and dips use the pouring sound below.
constexpr const char* added = "extra item add_holi truck.mp3";
constexpr const char* poured = "cream add_holi truck.mp3";
// Each pair is what the other pair's toppings must not meet. The bits give fresh = 64 + 128 = 192
// and tangy = 256 + 512 = 768. A vada (32) with both fresh toppings is 224, dish 504, and with
// both tangy ones 800, dish 507. No recipe mixes the pairs, so a plate holding both would match no
// dish.
constexpr Layers fresh = greenSauce | pomegranate, tangy = tamarind | coriander;
// Shared by the frames() parts and the stirred pots, so changing it alters the pace of them all.
constexpr float frame = 0.075f;

// Used by both chutney pots and the coriander; the other bowls give their own numbers. It must
// stay above dahiVada, because globals in one source file are initialised in the order they are
// defined and that line reads it while being built.
const Hop bowlHop{0.01f, 0.18f, 30};

Motion ladleDips(const Cue& c) {
    constexpr Vec2 raised{15, 50};
    const auto swing = [turn = 0.05f * c.seconds](Vec2 to, float degrees) { return swingTo(to, degrees, turn); };
    return seq(hide(), place(raised), rotateTo(45, 0), wait(0.1f), show(), swing(c.at, 0), wait(0.9f * c.seconds),
               swing(raised, 45), hide());
}

// Builds one of the two kachori dips, each of which names the other as the layer it can't join.
// Tomato on a bare puff gives 4 + 8 = 12, the recipe for 508, and dahi is then ruled out by its
// own without. The anchor is set afterwards because topping() isn't given one here.
Row dip(Place place, const std::string& name, ItemId item, Layers layer, Layers other) {
    Row bowl = topping(place, name, 3, item, KachoriPlates, {.adds = layer, .needs = puff, .without = other}, poured);
    bowl.anchor = {0.5f, 0.2f};
    return bowl;
}

// A pot that is stirred for ever, beginning after these seconds.
Row chutney(Place place, const std::string& name, ItemId item, Layers layer, Layers rivals, float seconds) {
    // The three layers are filled in by position, as adds, needs and without. They all have the
    // same type, so swapping two would still compile and quietly change the rule. Needing vada
    // keeps chutney off an empty plate.
    Row pot = topping(place, name, 2, item, VadaPlates, {layer, vada, rivals}, poured, bowlHop);
    pot.anchor = {0.5f, 0.25f};
    const auto stirred = [=](const Cue&) {
        return seq(wait(seconds), forever(play(pictures().animation(name + "2_%d.png", 1, 31, frame))));
    };
    // The stirring is a function that copies the name and delay, since name is only a reference
    // and may be gone once this call returns. The wait stands outside the endless loop, so it
    // happens once: green sauce starts at 0 and tamarind at 0.5 seconds, which keeps the two pots
    // out of step.
    pot.parts.push_back(part(name + "2_1.png").on(name + "2.png").movedBy({-20, 28}).doing(stirred));
    return pot;
}

// Leads through a plain vada and then a kachori. The kachori part taps the tomato before the plate
// because a bare puff is in no recipe. The steps name stations by id, so they must change along
// with the rows they point to.
std::vector<Step> firstLesson() {
    using enum Step::Form;
    std::vector<Step> steps = {
        {Wish, RawVadas, "Customer wants a Dahi vada. Let's get cooking!", 0, 0},
        {Wait, VadaPans}, {Tap, VadaPans}, {Tap, VadaPlates},
        {Wish, KachoriPan, "Customer wants a Kachori. Let's get cooking!", 2, 2},
        {Wait, KachoriPan}, {Tap, TomatoDip}, {Tap, KachoriPlates},
    };
    // The reference matters here: a loop over copies would leave the steps in the list unchanged.
    for (Step& step : steps) step.circle = 0.8f;
    // Comes after the loop, so the steps handed on already have their circle size. Only the vada
    // pans and the tomato dip are given an offset.
    return focused(steps, {{VadaPans, {0, 50}}, {TomatoDip, {0, 50}}});
}
}  // namespace

// The fryer puts pastry on the plates and the sauce row needs that bit, so a plate goes from 1,
// dish 510, to 1 + 2 = 3, dish 511. Sauce alone would match nothing. Unlike the kachori pan, this
// machine isn't marked Start::ByTap, and unlike the other two plate rows, its plates are marked as
// not throwable.
const Line ghughra = {.dish = 510, .rows = {
    Row{.kind = Kind::Machine, .picture = "T11N_Ghughra_Fryer1.png",
     .places = {{GhughraFryer, {1043, 55}, 1, 10, {1001, 32}}},
     .parts = {part(fryer, 2), frames("T11N_Ghughra_Fryer2_%d.png", 11, frame).movedBy({10, 33}),
               part("CMNBubbleMin.plist").within(fryerOil, {0, 10}),
               part(fryer, 3, 4, Seen::Raw).late(0, 0.03f).doing(deepFried(20, 0.7f)),
               part(fryer, 5, 6, Seen::Cooked).late(0.06f).doing(deepFried(20, 0.7f)),
               part("CMNBubbleMax.plist", Seen::Working).within(fryerOil, {0, 10}),
               steam("T10_Steam.plist", {71, 71}), part(fryer, 7)},
     .item = item::ghughraFryer, .onto = GhughraPlates, .food = {{.adds = pastry}}, .reach = Reach::Every,
     .apart = 0.12f, .working = "ghughra fry_holi truck.mp3"},
    topping({Sauce, {794, 326}, 1, 8}, "T11N_Ghughra_Sauce", 4, item::sauce, GhughraPlates,
            {.adds = sauce, .needs = pastry}, poured, {0.04f, 0.2f, 35}),
    Row{.kind = Kind::Holder, .picture = "T11N_Ghughra_Plate1.png",
     .places = {{GhughraPlates, {1009, 162}, 1, 9}, {GhughraPlates + 1, {961, 249}, 1, 8},
                {GhughraPlates + 2, {922, 332}, 1, 7}},
     .parts = {food(ghughraPlate, 2, pastry).doing(seq(faded(0), wait(0.2f), fadeIn(0.6f))),
               food(ghughraPlate, 3, pastry).doing(drop(40, 0.14f)),
               food(ghughraPlate, 4, sauce).around({0.25f, 0.5f}).doing(rock(35)),
               food(ghughraPlate, 5, pastry).late(0.06f).doing(drop(40, 0.14f))},
     .item = item::ghughraFryer, .recipes = {{pastry, 510}, {pastry | sauce, 511}}, .throwable = false,
     .emptied = "ghughra plate put_holi truck.mp3"},
}, .under = {decor("T11N_Ghughra_FryerStove.png", {1028, 13}, 4),
             decor("T11N_Ghughra_FryerGasBottle.png", {1142, 12}, 4)}};

// A kachori is no dish until it has one of the two dips. The pan fries whether there is room or not.
const Line kachori = {508, {
    Row{.kind = Kind::Machine, .picture = "T11N_Kachori_Pan1.png",
     .places = {{KachoriPan, {688, 47}, 1, 14, {747, 31}}},
     .parts = {part(kachoriPan, 2), frames("T11N_Kachori_Pan2_%d.png", 11, frame).movedBy({17, 22}),
               part("CMNBubbleMin.plist").within(kachoriOil, {0, 10}),
               part(kachoriPan, 3, Seen::Raw).doing(deepFried(25, 0.7f)),
               part(kachoriPan, 4, Seen::Cooked).late(0.03f).doing(deepFried(25, 0.7f)),
               part("CMNBubbleMax.plist", Seen::Working).within(kachoriOil, {0, 10}),
               steam("T10_Steam.plist", {74, 57}), part(kachoriPan, 5)},
     .item = item::kachoriFryer, .onto = KachoriPlates, .food = {{.adds = puff}}, .reach = Reach::Every,
     .start = Start::ByTap, .needsRoom = false, .working = "kachori fry_holi truck.mp3", .adding = added},
    dip({TomatoDip, {849, 31}, 1, 14}, "T11N_Kachori_Tomato", item::tomatoDip, tomatoDip, dahi),
    dip({Dahi, {819, 165}, 1, 10}, "T11N_Kachori_Dahi", item::dahi, dahi, tomatoDip),
    Row{.kind = Kind::Holder, .picture = "T11N_Kachori_Plate1.png",
     .places = {{KachoriPlates, {683, 158}, 1, 9}, {KachoriPlates + 1, {666, 249}, 0.98f, 8},
                {KachoriPlates + 2, {655, 336}, 0.92f, 7}},
     .parts = {food(kachoriPlate, 2, puff).doing(grow(0.07f), jump(20, 0.25f)),
               food(kachoriPlate, 3, dahi).doing(grow(0.08f), jump(20, 0.2f)),
               food(kachoriPlate, 4, tomatoDip).doing(grow(0.08f), jump(20, 0.2f))},
     .item = item::kachoriFryer, .recipes = {{puff | tomatoDip, 508}, {puff | dahi, 509}},
     .emptied = "kachori plate_holi truck.mp3"},
}};

// The fresh toppings and the tangy ones never meet on a plate.
const Line dahiVada = {.dish = 501, .rows = {
    Row{.kind = Kind::Cooker, .picture = "T11N_DV_Pan1.png",
     .places = {{VadaPans, {170, 150}, 1, 9, {104, 227}}, {VadaPans + 1, {205, 233}, 0.94f, 8, {148, 305}},
                {VadaPans + 2, {241, 314}, 0.82f, 7, {186, 379}}},
     .parts = {part(vadaPan, 2), frames("T11N_DV_Pan2_%d.png", 11, frame).movedBy({12, 40}),
               part(vadaPan, 3, 5, Seen::Raw).doing(grow(0.1f), jiggle(1, 0.3f)),
               part(vadaPan, 6, 8, Seen::Cooked).doing(grow(0.1f), jiggle(1, 0.3f)), part(vadaPan, 9, 11, Seen::Burnt),
               part(vadaPan, 12), steam("T10_Steam.plist", {53, 71}, 0.7f),
               smoke("DHCommonSteamBurn.plist", {53, 71}, 0.7f), part(vadaPan, 13, Seen::Filled).doing(ladleDips)},
     .anchor = {0.5f, 0.2f}, .item = item::vadaMaker, .onto = VadaPlates, .food = {{.adds = vada}}, .burns = true,
     .halfTimeToLearn = true,
     .shakes = {forever(squash({{1.02f, 0.98f, 0.12f}, {0.98f, 1.02f, 0.12f}, {1, 1, 0.12f}}))},
     .starting = "wada add in water_holi truck.mp3", .working = "noodles boil_7_new year party.mp3", .adding = added},
    source({RawVadas, {185, 58}, 1, 12}, "T11N_DV_Raw", 4, VadaPans, {0.05f, 0.2f, 35}),
    chutney({GreenSauce, {360, 160}, 1, 9}, "T11N_DV_GreenSauce", item::greenSauce, greenSauce, tangy, 0),
    topping({Pomegranate, {391, 313}, 1, 8}, "T11N_DV_Pomegranate", 5, item::pomegranate, VadaPlates,
            {.adds = pomegranate, .needs = vada, .without = tangy}, added, {0.025f, 0.2f, 35}),
    chutney({Tamarind, {364, 20}, 1, 12}, "T11N_DV_Tamaride", item::tamarind, tamarind, fresh, 0.5f),
    topping({Coriander, {513, 52}, 1, 12}, "T11N_DV_Coriander", 2, item::coriander, VadaPlates,
            {.adds = coriander, .needs = vada, .without = fresh}, added, bowlHop),
    Row{.kind = Kind::Holder, .picture = "T11N_DV_Plate1.png",
     .places = {{VadaPlates, {519, 152}, 1, 9}, {VadaPlates + 1, {523, 244}, 0.91f, 8},
                {VadaPlates + 2, {526, 328}, 0.83f, 7}},
     .parts = {food(vadaPlate, 2, vada).around({0.5f, 0.75f}).doing(pop(0.15f)),
               food(vadaPlate, 3, greenSauce).around({0.3f, 0.35f}).doing(grow(0.15f)),
               food(vadaPlate, 4, coriander).around({0.74f, 0.28f}).doing(grow(0.09f), jump(24, 0.25f)),
               food(vadaPlate, 5, tamarind).around({0.3f, 0.35f}).doing(grow(0.15f)),
               food(vadaPlate, 6, pomegranate).around({0.72f, 0.28f}).doing(grow(0.09f), jump(28, 0.25f))},
     .item = item::vadaPlate,
     .recipes = {{vada, 501}, {vada | greenSauce, 502}, {vada | pomegranate, 503}, {vada | fresh, 504},
                 {vada | tamarind, 505}, {vada | coriander, 506}, {vada | tangy, 507}},
     .emptied = "wada plate put_holi truck.mp3"},
}, .under = {decor("T11N_DV_Stove.png", {220, 240}, 5)}};

// Holds the addresses of the lines, which are globals and so outlive any scene that uses them. The
// groups in taps are not in the order of lines: the vada stations come second there and the
// kachori ones third. GhughraFryer is in no group, whereas KachoriPan, which is started by a tap,
// is. A renamed or added station has to be followed up in taps, highlights and the lesson as well
// as in its row.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .thrown = "dustbin throw.mp3",
    .lines = {&ghughra, &kachori, &dahiVada},
    .taps = {{{GhughraPlates, Sauce}},
             {{VadaPlates, GreenSauce, Pomegranate, Tamarind, Coriander, RawVadas, VadaPans}},
             {{KachoriPan, KachoriPlates, TomatoDip, Dahi}}},
    .highlights = {Tamarind, Pomegranate, Coriander, Dahi, Sauce},
    .tutorials = {{.dish = 501, .steps = firstLesson()}},
};
}  // namespace dhuleti
