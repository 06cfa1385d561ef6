/*
 * Lays out the Kite party's kitchen as data: four lines of stations, gathered at the end in one
 * plan. Within a line, a source feeds a pan or a machine works by itself or by tap, the result
 * lands on a holder as a layer, toppings add more layers, and the holder's recipes turn the set of
 * layers into a dish id from the menu. The helpers before the lines build shared parts and
 * motions. A motion gets its cue when it is played and mostly scales with the cue's seconds, so
 * its steps keep their proportions when an upgrade shortens the cooking.
 */
#include "trucks/t09_kite/stations.h"

#include "trucks/kitchen/lessons.h"
#include "trucks/kitchen/rows.h"

namespace kite {
namespace {
namespace item {
// These are the item ids of the menu in config.cpp, and they must stay equal to them. The menu
// calls item 1 Kadai, but here that is laddooPan, while kadai is 8, the one for pongal. They have
// a namespace of their own because dal, undhiyu and firki are also names of food layers: curry
// takes both, as item::dal and dal.
constexpr ItemId tawa{0}, laddooPan{1}, juiceMaker{2}, puranpoliPlate{3}, laddooPlate{4}, dal{7}, kadai{8}, kite{10},
    undhiyu{12}, firki{13};
}

// In these names %d is replaced by the picture number given to part, food or frames.
constexpr const char* press = "T9N_SCMachine%d.png";
// Spelled out without %d because the stream, juice and foam name this very picture as the one they
// sit on. A change here moves them all along.
constexpr const char* pourGlass = "T9N_SCGlass1.png";
constexpr const char* inPourGlass = "T9N_SCGlass%d.png";
// The glasses that stand ready to be served, a separate set from the one under the spout.
constexpr const char* glass = "T9N_SCGlassN%d.png";
// Picture 1 is the raw roti, 2 the cooked and 3 the burnt one.
constexpr const char* onTawa = "T9N_PPTawaRoti%d.png";
// Picture 2 is the open roti, 3 the folded one, and 4 and 5 the dal and the undhiyu beside it.
constexpr const char* rotiPlate = "T9N_PPPlate%d.png";
constexpr const char* pongalPlate = "T9N_PNPlate%d.png";
// Picture 1 is the stand and 2 the plate itself. The laddoo is split into 4 and 6, so that the
// firki, 5, is listed between its halves, with the kite, 3, before both.
constexpr const char* laddooPlate = "T9N_LDPlate%d.png";
// All 26 frames play while the pan works; frame 17 alone shows the spoon at rest in a filled pan.
constexpr const char* spoon = "T9N_LDLaddooSpoon%d.png";
// Played for all four toppings: dal, undhiyu, kites and firkis.
constexpr const char* added = "extra item add_ZQD.mp3";
// The heap is two pictures at one spot, at depths 3 and 4, with the juice machine at 3 between
// them. Both must use this point or the halves come apart.
constexpr Vec2 caneHeap{214, 321};
// The dough row and its pictures of the raw dough share this origin, so the pieces line up with
// their base.
constexpr Vec2 doughBoard{830, 58};

// For the kites and firkis; the bowls made by curry don't pass a hop of their own.
const Hop trayHop{0, 0.2f, 10, {}, true, 20};

// One round of the fire takes 16 × 0.05 = 0.8 seconds. The depth is left to the caller because it
// differs: -1 puts the fire behind the tawa's other parts, while 6 puts it in front of the laddoo
// pan's.
Part flame(Vec2 at, int z) { return frames("CommonFlameAnim%d.png", 16, 0.05f, Seen::Filled).movedBy(at).atZ(z); }

// The cane takes the whole cue to go in, so it is still moving until the juice is done.
Motion caneGoesIn(const Cue& c) { return moveTo({59, 105}, c.seconds); }

// Full names, since 7_2 can't be made from the numbered pattern. The idle machine shows the plain
// 7 instead.
const Act spoutSpurts = alternate("T9N_SCMachine7.png", "T9N_SCMachine7_2.png");

// The shares 0.1, 0.85 and 0.05 add up to the whole cue: in 7 seconds the stream grows for 0.7,
// runs for 5.95 and ends in 0.35. It grows from its upper left corner, where the part is anchored;
// the pivot then moves to the lower right one, so that the stream runs out downwards rather than
// shrinking back up to the spout.
Motion streamRuns(const Cue& c) {
    return seq(sized(0, 0), scaleTo(1, 0.1f * c.seconds), wait(0.85f * c.seconds), pivot({1, 0}),
               scaleTo(0, 0.05f * c.seconds));
}

// Waits the same 0.1 that the stream needs to reach the glass, then rises until the cue ends. It
// begins at 0.7 by 0.3 so that the first juice is already a wide, shallow pool.
Motion juiceRises(const Cue& c) {
    return seq(sized(0, 0), wait(0.1f * c.seconds), sized(0.7f, 0.3f), scaleTo(1, 0.9f * c.seconds));
}

// The foam comes at 0.95, just as the stream starts to run out, and is complete when the cue ends.
// pop only makes a motion once it has a cue, hence the second call.
Motion foamPops(const Cue& c) { return seq(sized(0, 0), wait(0.95f * c.seconds), pop(0.05f * c.seconds)(c)); }

// The two sequences run side by side. Butter slides for two beats and fades in the third; its
// picture changes after the first beat and is full size after the second, just as the slide ends.
// With 7 seconds of cooking a beat is 0.35, so the butter is gone after 1.05, before the spatula
// shows at 2.1.
Motion butterMelts(const Cue& c) {
    const float beat = 0.05f * c.seconds;
    return both(seq(bezierTo(c.at, {108, 31}, {87, 42}, 2 * beat), fadeOut(beat)),
                seq(showing("T9KP_PPTawaBUtter1.png"), wait(beat), showing("T9KP_PPTawaBUtter2.png"), sized(0.5f, 0.5f),
                    scaleTo(1, beat)));
}

// The spatula slips under the roti, tosses it, and pats it from above.
Motion spatulaTosses(const Cue& c) {
    // Seven beats and 0.15 seconds in all: about 5.05 of a 7 second cooking, 2.25 of a 3 second
    // one.
    const float beat = 0.1f * c.seconds;
    const auto swing = [beat](Vec2 to, float degrees) { return swingTo(to, degrees, beat); };
    // The roti lies at depth 2, so depth 1 takes the spatula under it and depth 10 brings it back
    // over it. The toss starts after four beats and 0.1 seconds, which is when rotiFlips begins;
    // change the waits in both or the roti flies without being pushed.
    return seq(hide(), atDepth(1), rotateTo(-25, 0), wait(3 * beat), show(), swing({135, 18}, 0), wait(0.1f),
               swing({126, 81}, 25), atDepth(10), swing({147, 35}, -5), jumpTo({117, 23}, 20, beat, 3), fadeOut(0.05f));
}

// Used for both the raw and the cooked roti, so the two stay on top of each other while the cooked
// one fades in over the raw one.
Motion rotiFlips(const Cue& c) {
    const float beat = 0.1f * c.seconds;
    // The wait matches the spatula's toss: 2.1 seconds into a cooking of 5. Squash, turn and jump
    // each last exactly one beat, and the turn is a full circle, so the roti ends as it lay.
    return seq(wait(0.1f + 4 * beat),
               both(seq(scaleTo(0.9f, 0.7f, beat / 2), scaleTo(1, beat / 2)), rotateBy(-360, beat), jump(30, beat)));
}

// Its length is a fixed 0.3 seconds because it plays on the plate, where nothing is being cooked.
Motion ladledOut(const Cue& c) { return both(pop(0.3f)(c), jump(20, 0.3f).eased(Ease::BackOut)); }

// The picture number is separate from the place because the first stove has a picture of its own
// and the other two share one. Depths 5, 4 and 3 let a nearer stove cover the next, yet all stay
// below the pans at 8, 7 and 6. The scale should follow that of the pan in the same place.
Part stove(int number, int place, Vec2 at, float scale) {
    return part("T9N_PPStove%d.png", number).only(place).inKitchen(at, 5 - place).scaled(scale);
}

// Each stand ends up one step below its own plate: 5, 4 and 3 under 6, 5 and 4. A row's parts go
// to all of its places, so only keeps a stand to the one it belongs to.
Part plateStand(int place, Vec2 at) { return part(laddooPlate, 1).only(place).inKitchen(at, 5 - place); }

// A bowl on its stand, both placed by their feet.
Row curry(Place place, const std::string& name, int standZ, ItemId item, Layers layer) {
    // The middle of the lower edge. Bowl and stand are both anchored here and given the same
    // point, so they stay aligned whatever the sizes of their pictures.
    constexpr Vec2 foot{0.5f, 0};
    // Needing roti keeps the topping off an empty plate. Nothing is excluded, so dal and undhiyu
    // can go on in either order.
    Row bowl = topping(place, name, 4, item, PuranpoliPlates, {.adds = layer, .needs = roti}, added);
    bowl.anchor = foot;
    // Placed in the kitchen rather than in the bowl, with a depth of its own below the bowl's: 2
    // under 3 for dal, 3 under 5 for undhiyu. The picture must be named after the bowl's with Base
    // added.
    bowl.parts.push_back(part(name + "Base.png").inKitchen(place.at, standZ).around(foot));
    return bowl;
}

// The spoon stirs between the two halves of the murmura.
Part inPan(const char* picture, int half, Seen seen) {
    // Twice the number of the half gives depths 2 and 4, which leaves 3 free for the spoon. The
    // pan's front at 5 and the fire at 6 come above them.
    return part(picture, half, seen).movedBy({18, 10}).atZ(2 * half);
}

// There is no picture for raw murmura. The pan's fades bring the cooked one in with no delay, so
// it shows from the start, and it throbs only while the pan works.
Part murmura(int half) { return inPan("T9N_LDPanMamra%d.png", half, Seen::Cooked).atWork(throb(1.1f, 1, 0.5f)); }

// Lies in the same places as the cooked halves, so burning changes the picture without a shift. It
// doesn't throb.
Part burntMurmura(int half) { return inPan("T9N_LDPanMamraBurn%d.png", half, Seen::Burnt); }

std::vector<Step> firstLesson() {
    // The steps follow the orders 1 and 4+7 that the menu gives for the lesson at level 1: a
    // puranpoli, then a laddoo and a juice. The juice needs a single step at the glasses because
    // its machine starts without a tap.
    std::vector<Step> steps =
        lesson(DoughBoard, Tawas, PuranpoliPlates, 3, "Customer wants a Puranpoli. Let's get cooking!", 0.8f) +
        lesson(Murmura, LaddooPans, LaddooPlates, 0, "Customer wants a murmura. Let's get cooking!", 0.9f) +
        Step{.station = Glasses, .bubble = 0, .circle = 0.8f};
    // The first step circles the dough board, which is wider than it is high. There is always a
    // first step, since one is added above in any case.
    steps.front().circleWidth = 1.2f;
    // Corrects where the pointer and circle go for these three stations; steps for the others keep
    // their defaults. It comes last because it works on the finished list.
    return focused(steps, {{.station = Tawas, .away = {-25, -4}, .circle = 0.9f, .fromMiddle = true},
                           {Murmura, {0, 50}}, {LaddooPans, {0, 5}, 0.8f}});
}
}  // namespace

// The machine reaches every glass, so one round fills them all. The glasses name the juice maker
// as their item, not the menu's glass, so it is the machine's upgrades that bring the second and
// third place. Juice can't burn and can't be thrown away, and an empty glass is hidden until it is
// filled. In the machine's parts the glass under the spout comes before the stream, juice and foam
// that are put on it.
const Line juice = {.dish = 507, .rows = {
    Row{.kind = Kind::Machine, .picture = "T9N_SCMachine1.png", .places = {{JuiceMaker, {118, 256}, 1, 3, {115, 369}}},
     .parts = {part(press, 2, 3), part(press, 4, Seen::Working).movedBy({115, 90}).doing(caneGoesIn), part(press, 5, 6),
               part(press, 7, Seen::Idle), part(press, 7, Seen::Working).doing(spoutSpurts),
               part(pourGlass, Seen::Working).movedBy({98, 17}),
               part(inPourGlass, 2, Seen::Working).on(pourGlass).movedBy({29, 25}).around({0, 1}).doing(streamRuns),
               part(inPourGlass, 3, Seen::Working).on(pourGlass).around({0.9f, 0.1f}).doing(juiceRises),
               part(inPourGlass, 4, Seen::Working).on(pourGlass),
               part(inPourGlass, 5, Seen::Working).on(pourGlass).around({0.5f, 0.4f}).doing(foamPops),
               part("KPJuiceParticle.plist", Seen::Working).pinnedAt({136, 147})},
     .anchor = {0.5f, 0}, .item = item::juiceMaker, .onto = Glasses, .food = {{.adds = caneJuice}},
     .reach = Reach::Every,
     .landing = {pop(0.2f)}, .apart = 0.02f, .shakes = {throb(1, 1.02f, 0.1f)}, .working = "juice pour_vizi vevav.mp3"},
    Row{.kind = Kind::Holder, .picture = "T9N_SCGlassN1.png",
     .places = {{Glasses, {32, 117}, 1, 7}, {Glasses + 1, {114, 150}, 1, 6}, {Glasses + 2, {194, 180}, 1, 5}},
     .parts = {food(glass, 2, 4, caneJuice)}, .anchor = {0.5f, 0}, .byCorner = true, .item = item::juiceMaker,
     .recipes = {{caneJuice, 507}}, .throwable = false, .hiddenWhenEmpty = true,
     .emptied = "juice glass pick_vizi vevav.mp3"},
}, .under = {decor("T9N_SCSugurcan1.png", caneHeap, 3)}, .over = {decor("T9N_SCSugurcan2.png", caneHeap, 4)}};

// Undhiyu may come before the dal, but makes no dish without it. The roti is folded to make room for either.
const Line puranpoli = {501, {
    Row{.kind = Kind::Cooker, .picture = "T9N_PPTawa.png",
     .places = {{Tawas, {948, 126}, 1, 8, {1102, 219}}, {Tawas + 1, {892, 213}, 0.9f, 7, {1049, 305}},
                {Tawas + 2, {845, 290}, 0.8f, 6, {993, 381}}},
     .parts = {stove(2, 0, {1036, 156}, 1), stove(1, 1, {985, 244}, 0.9f), stove(1, 2, {938, 321}, 0.8f),
               flame({-6, -6}, -1),
               part("T9KP_PPTawaBUtter1.png", Seen::Working).pinnedAt({132, 37}).doing(butterMelts),
               part("T9N_PPTawaSpoon.png", Seen::Working).pinnedAt({202, 31}).doing(spatulaTosses),
               part(onTawa, 1, Seen::Raw).movedBy({16, 15}).atZ(2).doing(rotiFlips),
               part(onTawa, 2, Seen::Cooked).movedBy({16, 15}).atZ(2).doing(rotiFlips),
               part(onTawa, 3, Seen::Burnt).movedBy({16, 15}).atZ(2),
               steam("NYBROvenSteam.plist", {}).centred({-12, -10}).atZ(5),
               smoke("NYBROvenSteamBurn.plist", {}).centred({-12, -10}).atZ(5)},
     .byCorner = true, .item = item::tawa, .onto = PuranpoliPlates, .food = {{.adds = roti}}, .burns = true,
     .thrownWhole = true,
     .fades = {.rawOut = Fades::never, .cookedIn = {0, 0.6f}, .cookedOut = Fades::never, .burntIn = {0, 1}},
     .starting = "butter on pan_vizi vevav.mp3"},
    Row{.kind = Kind::Holder, .picture = "T9N_PPPlate1.png",
     .places = {{PuranpoliPlates, {752, 156}, 1, 8}, {PuranpoliPlates + 1, {728, 250}, 0.9f, 7},
                {PuranpoliPlates + 2, {710, 330}, 0.8f, 6}},
     .parts = {food(rotiPlate, 2, roti).unless(dal | undhiyu).doing(pop(0.1f)),
               food(rotiPlate, 3, roti | dal), food(rotiPlate, 3, roti | undhiyu).unless(dal),
               food(rotiPlate, 4, dal).around({0.5f, 0.7f}).doing(ladledOut),
               food(rotiPlate, 5, undhiyu).around({0.8f, 0.5f}).doing(ladledOut)},
     .item = item::puranpoliPlate, .recipes = {{roti, 501}, {roti | dal, 502}, {roti | dal | undhiyu, 503}},
     .emptied = "roti pick_vizi vevav.mp3"},
    curry({Dal, {823, 240}, 1, 3}, "T9N_PPDal", 2, item::dal, dal),
    curry({Undhiyu, {857, 111}, 1, 5}, "T9N_PPSAbji", 3, item::undhiyu, undhiyu),
    Row{.kind = Kind::Source, .picture = "T9N_PPRotiRawBase.png", .places = {{DoughBoard, doughBoard, 1, 1}},
     .parts = {part("T9N_PPRotiRaw1.png").inKitchen(doughBoard, 1), part(board::restingPin).inKitchen({742, 76}, 1),
               part(board::flatDough).inKitchen({762, 51}, 1), part(board::lump, Seen::OnCue).inKitchen({770, 52}, 2),
               part(board::rollingPin, Seen::OnCue).inKitchen({751, 43}, 3),
               part("T9N_PPRotiRaw%d.png", 6, 8).inKitchen(doughBoard, 1),
               part(board::flour, Seen::OnCue).inKitchen({770, 53}, 1)},
     .feeds = Tawas},
}};

// The kadai cooks whether there is room or not.
const Line pongal = {.dish = 508, .rows = {
    Row{.kind = Kind::Machine, .picture = "T9N_PNKadai1.png", .places = {{Kadai, {614, 17}, 1, 11, {682, 85}}},
     .parts = {frames("T9N_PNKadaiAnim%d.png", 18, 0.1f, Seen::Filled).movedBy({25, 84}),
               steam("KPUndhyuSteam.plist", {91, 135}), part("T9N_PNKadai5.png"), flame({13, 66}, 2)},
     .item = item::kadai, .onto = PongalPlates, .food = {{.adds = sweetRice}}, .reach = Reach::Every,
     .start = Start::ByTap, .needsRoom = false, .working = "pongle_vizi vevav.mp3"},
    Row{.kind = Kind::Holder, .picture = "T9N_PNPlate1.png",
     .places = {{PongalPlates, {607, 103}, 1, 7}, {PongalPlates + 1, {605, 192}, 0.9f, 6},
                {PongalPlates + 2, {602, 273}, 0.8f, 5}},
     .parts = {part(pongalPlate, 2), food(pongalPlate, 3, 4, sweetRice).late(0, 0.05f).doing(pop(0.1f)),
               part(pongalPlate, 5)},
     .anchor = {0.5f, 0}, .item = item::kadai, .recipes = {{sweetRice, 508}}, .throwable = false,
     .emptied = "pongle pick_vizi vevav.mp3"},
}, .under = {decor("T9N_PNStove.png", {614, 17}, 10)}};

// A laddoo gets a kite or a firki, never both.
const Line laddu = {.dish = 504, .rows = {
    source({Murmura, {199, 7}, 1, 10}, "T9N_LDMamraRaw", 4, LaddooPans),
    topping({Kites, {489, 21}, 1, 10}, "T9N_LDKite", 6, item::kite, LaddooPlates,
            {.adds = paperKite, .needs = laddoo, .without = firki}, added, trayHop),
    topping({Firkis, {362, 24}, 1, 11}, "T9N_LDFirki", 5, item::firki, LaddooPlates,
            {.adds = firki, .needs = laddoo, .without = paperKite}, added, trayHop),
    Row{.kind = Kind::Holder, .picture = "T9N_LDPlate2.png",
     .places = {{LaddooPlates, {489, 191}, 1, 6}, {LaddooPlates + 1, {498, 270}, 0.9f, 5},
                {LaddooPlates + 2, {506, 341}, 0.8f, 4}},
     .parts = {plateStand(0, {488, 149}), plateStand(1, {497, 232}), plateStand(2, {506, 306}),
               food(laddooPlate, 3, paperKite).doing(pop(0.1f), jump(15, 0.2f)),
               food(laddooPlate, 4, laddoo).doing(pop(0.1f)),
               food(laddooPlate, 5, firki).doing(pop(0.1f), jump(15, 0.2f)),
               food(laddooPlate, 6, laddoo).late(0.05f).doing(pop(0.1f)), part(laddooPlate, 7)},
     .item = item::laddooPlate, .recipes = {{laddoo, 504}, {laddoo | paperKite, 505}, {laddoo | firki, 506}}},
    Row{.kind = Kind::Cooker, .picture = "T9N_LDPan1.png",
     .places = {{LaddooPans, {346, 170}, 1, 7, {287, 142}}, {LaddooPans + 1, {371, 257}, 0.9f, 6, {313, 248, 0.88f}},
                {LaddooPans + 2, {392, 336}, 0.82f, 5, {337, 334, 0.79f}}},
     .parts = {murmura(1), burntMurmura(1), frames(spoon, 26, 0.05f, Seen::Working).movedBy({-15, 31}).atZ(3),
               part(spoon, 17, Seen::Filled).movedBy({-15, 31}).atZ(3).atWork(hide()), murmura(2), burntMurmura(2),
               part("T9N_LDPan3.png").atZ(5), flame({-17, -5}, 6),
               part("T9N_KadaiLock.png", Seen::Locked).only(1).inKitchen({374, 239}, 4).scaled(0.9f),
               part("T9N_KadaiLock.png", Seen::Locked).only(2).inKitchen({392, 312}, 4).scaled(0.8f)},
     .item = item::laddooPan, .onto = LaddooPlates, .food = {{.adds = laddoo}}, .burns = true, .thrownWhole = true,
     .fades = {.cookedIn = {0, 0}, .cookedOut = Fades::never}, .working = "ladu_vizi vevav.mp3"},
}, .under = {decor("T9N_KadaiStove.png", {366, 226}, 4)}};

// Holds pointers to the lines, which live as long as the program. The juice machine is the one row
// missing from the taps, as it works by itself. The highlights are stations whose items unlock
// after level 1: dal at 3, kites at 5, undhiyu at 7, firkis at 9 and the kadai at 15. The pongal
// lesson names the kadai twice because it is both what the player taps to start and what does the
// cooking. A new line has to be added to the lines and its stations to the taps.
const Plan plan = {
    .music = "christmas playarea music_qv.mp3",
    .lines = {&juice, &puranpoli, &pongal, &laddu},
    .taps = {{{Kadai, PongalPlates}},
             {{Glasses}, Taps::Takes::HitOrReady},
             {{LaddooPlates, LaddooPans, Murmura, Kites, Firkis}},
             {{PuranpoliPlates, Undhiyu, Dal, Tawas, DoughBoard}}},
    .highlights = {Dal, Kites, Firkis, Undhiyu, Kadai},
    .tutorials = {
        {.dish = 504, .steps = firstLesson()},
        {.dish = 508, .steps = focused(machineLesson(Kadai, Kadai, PongalPlates, 1,
                                                     "Customer wants a Pongal. Let's get cooking!", 0.9f),
                                       {{Kadai, {5, 21}, 1}})},
    },
};
}  // namespace kite
