#include "trucks/t24_friendship/stations.h"

#include "trucks/kitchen/rows.h"

namespace friendship {
namespace {
namespace item {
constexpr ItemId waffleMachine{0}, wafflePlate{1}, tikkiPan{2}, juiceMachine{3}, tikkiPlate{4}, mayo{5},
    oven{8}, strawberry{11}, spinach{12}, iceCream{13};
}

}  // namespace

const Line tikki = {506, {
    {.kind = Kind::Cooker, .picture = "T24N_TikkiPan1.png",
     .places = {{TikkiPans, {97, 167}, 1, 7, {54, 233}}, {TikkiPans + 1, {146, 258}, 0.9f, 6, {102, 322}},
                {TikkiPans + 2, {193, 342}, 0.8f, 5, {150, 401}}},
     .parts = {frames("T24N_TikkiOil%d.png", 11, 0.1f).movedBy({1, 36}), part("T24N_TikkiPan%d.png", 3, 6, Seen::Raw),
               part("T24N_TikkiPan%d.png", 7, 10, Seen::Cooked), part("T24N_TikkiPan%d.png", 11, 14, Seen::Burnt),
               {.picture = "DHOilBubbleStart.plist", .at = {66, 85}, .from = Part::From::Point, .seen = Seen::Working},
               part("T24N_TikkiPan%d.png", 15), steam("DHCommonSteam.plist", {}).centred(), smoke("DHCommonSteamBurn.plist", {}).centred()},
     .item = item::tikkiPan, .onto = TikkiPlates, .food = {{.adds = patty}}, .burns = true, .working = "deep fry_ZQD.mp3",
     .adding = "extra item add_tamber louxin.mp3"},
    {.kind = Kind::Holder, .picture = "T24N_TikkiPlate1.png",
     .places = {{TikkiPlates, {450, 177}, 1, 9}, {TikkiPlates + 1, {418, 261}, 0.9f, 8}, {TikkiPlates + 2, {433, 342}, 0.8f, 7}},
     .parts = {food("T24N_TikkiPlate%d.png", 2, 8, spinach).doing(jump(20, 0.3f)), food("T24N_TikkiPlate%d.png", 9, 12, patty).doing(jump(20, 0.3f)),
               food("T24N_TikkiPlate%d.png", 13, mayo).doing(pop(0.1f))},
     .item = item::tikkiPlate, .recipes = {{patty, 506}, {patty | mayo, 507}, {patty | spinach, 508}, {patty | mayo | spinach, 509}},
     .emptied = "pick 1_tamber louxin.mp3"},
    topping({Spinach, {311, 323}, 1, 9}, "T24N_Spinach", 10, item::spinach, TikkiPlates, {.adds = spinach, .needs = patty},
            "extra item add_tamber louxin.mp3"),
    topping({Mayo, {264, 207}, 1, 9}, "T24N_Mayo", 4, item::mayo, TikkiPlates, {.adds = mayo, .needs = patty},
            "cream add_tamber louxin.mp3"),
    source({RawTikki, {177, 59}, 1, 1}, "T24N_TikkiRaw", 10, TikkiPans),
}};

const Line waffle = {501, {
    {.kind = Kind::Cooker, .picture = "T24N_WaffleMachine1.png",
     .places = {{WaffleIrons, {1064, 197}, 1, 9, {1083, 215}}, {WaffleIrons + 1, {1008, 283}, 0.9f, 8, {1021, 303}},
                {WaffleIrons + 2, {960, 361}, 0.8f, 7, {983, 386}}},
     .parts = {part("T24N_WaffleMachine%d.png", 2), part("T24N_WaffleMachine%d.png", 3, 4, Seen::Raw),
               part("T24N_WaffleMachine%d.png", 11, 12), part("T24N_WaffleMachine%d.png", 5, 6, Seen::Cooked),
               part("T24N_WaffleMachine%d.png", 7, 8, Seen::Burnt), part("T24N_WaffleMachine%d.png", 9, Seen::Working),
               part("T24N_WaffleMachine%d.png", 10, Seen::Idle), smoke("DHCommonSteamBurn.plist", {}).centred()},
     .item = item::waffleMachine, .onto = WafflePlates, .food = {{.adds = wafer}}, .burns = true, .shakes = {throb(0.98f, 1.03f, 0.1f)},
     .working = "toaster run_davozadar odudo_13.mp3", .adding = "extra item add_tamber louxin.mp3"},
    {.kind = Kind::Holder, .picture = "T24N_WafflePlate1.png",
     .places = {{WafflePlates, {675, 168}, 1, 9}, {WafflePlates + 1, {717, 256}, 0.9f, 8}, {WafflePlates + 2, {701, 340}, 0.8f, 7}},
     .parts = {food("T24N_WafflePlate%d.png", 2, 3, wafer).doing(jump(20, 0.3f)), food("T24N_WafflePlate%d.png", 4, strawberry).doing(jump(20, 0.3f)),
               food("T24N_WafflePlate%d.png", 5, iceCream).doing(jump(20, 0.3f)), food("T24N_WafflePlate%d.png", 6, strawberry).doing(jump(20, 0.3f))},
     .item = item::wafflePlate,
     .recipes = {{wafer, 501}, {wafer | strawberry, 502}, {wafer | iceCream, 503}, {wafer | strawberry | iceCream, 504}},
     .emptied = "pick 2_tamber louxin.mp3"},
    source({Dough, {821, 75}, 1, 1}, "T24N_WaffleRaw", 6, WaffleIrons),
    topping({Strawberries, {867, 229}, 1, 10}, "T24N_Strawberry", 10, item::strawberry, WafflePlates, {.adds = strawberry, .needs = wafer},
            "extra item add_tamber louxin.mp3"),
    topping({IceCream, {831, 336}, 1, 9}, "T24N_IceCream", 7, item::iceCream, WafflePlates, {.adds = iceCream, .needs = wafer},
            "cream add_tamber louxin.mp3"),
}};

// The plates stand so close together that they share one place.
const Line pancake = {510, {
    {.kind = Kind::Machine, .picture = "T24N_Oven#.png",
     .places = {{Ovens, {462, 47}, 1, 3, {421, 95}, "0"}, {Ovens + 1, {566, 47}, 1, 3, {532, 95}, "1"},
                {Ovens + 2, {671, 47}, 1, 3, {643, 95}, "2"}},
     .parts = {part("T24N_OvenItem%d.png", 0, Seen::Working), part("T24N_OvenItem%d.png", 1, Seen::Raw),
               part("T24N_OvenItem%d.png", 2, Seen::Cooked), part("T24N_OvenItem%d.png", 3, Seen::Working)},
     .item = item::oven, .onto = PancakePlates, .food = {{.adds = cake}}, .halfTimeToLearn = true,
     .working = "bbq fire_truck 13.mp3", .adding = "cream add_tamber louxin.mp3"},
    {.kind = Kind::Holder, .picture = "T24N_PanCakePlate#_1.png",
     .places = {{PancakePlates, {566, 294}, 1, 12, {}, "0"}, {PancakePlates + 1, {566, 294}, 1, 13, {}, "1"},
                {PancakePlates + 2, {566, 294}, 1, 14, {}, "2"}},
     .parts = {food("T24N_PanCakePlate#_%d.png", 2, cake).doing(jump(20, 0.3f))},
     .item = item::oven, .recipes = {{cake, 510}}, .throwable = false, .emptied = "pick 3_tamber louxin.mp3"},
}};

const Line drink = {505, {
    {.kind = Kind::Machine, .picture = "T24N_DMachine1.png",
     .places = {{JuiceTaps, {948, 88}, 1, 4}, {JuiceTaps + 1, {1004, 88}, 1, 3}, {JuiceTaps + 2, {1060, 88}, 1, 2}},
     .parts = {{.picture = "T24N_DMachine2.png", .at = {17, -15}}},
     .item = item::juiceMachine, .onto = Glasses, .food = {{.adds = juice}}, .reach = Reach::Each, .shakes = {throb(0.98f, 1.03f, 0.1f)},
     .working = "juice pour_vizi vevav.mp3"},
    {.kind = Kind::Holder, .picture = "T24N_DrinkGlass1.png",
     .places = {{Glasses, {942, 28}, 1, 3, {936, 113}}, {Glasses + 1, {998, 28}, 1, 2, {1006, 113}},
                {Glasses + 2, {1054, 28}, 1, 1, {1076, 113}}},
     .parts = {{.picture = "T24N_DrinkPourIMG.png", .at = {29, 23}, .seen = Seen::Working},
               {.picture = "T24N_DrinkGlass2.png", .at = {37, 46}, .from = Part::From::Point, .seen = Seen::Cooked},
               food("T24N_DrinkGlass%d.png", 3, 10, juice).doing(drop(20, 0.1f)), part("T24N_DrinkGlass%d.png", 11)},
     .anchor = {0.4f, 0.15f}, .item = item::juiceMachine, .recipes = {{juice, 505}}, .throwable = false,
     .emptied = "pick 4_tamber louxin.mp3"},
}};

const Plan plan = {
    .music = "tea party playarea music_qv.mp3",
    .lines = {&tikki, &waffle, &pancake, &drink},
    .taps = {{{TikkiPlates, RawTikki, Mayo, Spinach, TikkiPans}},
             {{WafflePlates, Dough, Strawberries, IceCream, WaffleIrons}},
             {{PancakePlates}, Taps::Takes::FirstReady},
             {{Glasses}, Taps::Takes::FirstReady}},
    .highlights = {Strawberries, IceCream, Mayo, Spinach},
    .tutorials = {
        {.dish = 501, .steps = lesson(Dough, WaffleIrons, WafflePlates, 3, "Customer wants a Waffle. Let's get cooking!") +
                               Step{.station = Glasses, .customer = 1, .bubble = 1}},
        {.dish = 506, .steps = lesson(RawTikki, TikkiPans, TikkiPlates, 0, "Customer wants a Tikki. Let's get cooking!")},
        {.dish = 510, .steps = {
            {.form = Step::Form::Wait, .station = Ovens, .customer = 1},
            {.station = PancakePlates, .bubble = 1},
        }},
    },
};
}  // namespace friendship
