/*
 * Describes the Chicken party in shapes, colours and emoji: a few scene pieces by hand, then one
 * look for each food layer and one for each row of stations. Nothing is drawn here; the function
 * only builds a value and returns it. Foods go by the Layer names and rows by the Id names of
 * stations.h, so a food or row added there wants an entry here too.
 */
#include "trucks/kitchen/scenery.h"
#include "trucks/standins/looks.h"
#include "trucks/t17_chicken/truck.h"

Looks chicken::looks() {
    Looks looks;
    looks.byHand = {
        hungAt({568, 674},
               withBunting(backdrop("T17N_CKPBGSky.png", Shape::Scene, {160, 216, 250}, {150, 204, 104}, "🐓 🌻 🏡 🐥 🚜 🐔"),
                           paint::red)),
        workTop("T17N_Base1.png", middle, Shape::Checks, {226, 120, 104}),
        prop("T17N_CKPBGCloud1.png", "☁️", 64, {0, -30}),
        prop("T17N_CKPLBallon1.png", "🎈", 50, {-190, -70}),
        character("Hen.skel", {110, 110}, "🐔"),
        character("T17N_FryerRawItem.png", {40, 40}, "🌽"),
        character("T17N_FryerReadyItem.png", {40, 40}, "🍿"),
    };
    looks.foods = {
        asPiece(roast, "🍗"),      asPiece(lemon, "🍋"),
        asPiece(potato, "🥔"),  asPiece(celery, "🥬"),
        asPiece(onion, "🧅"),   asPiece(meat, "🍖").raw("🥩"),
        asPiece(rice, "🍚"),       asPiece(broccoli, "🥦"),
        asPiece(popcorn, "🍿"), asDrink(soup, {244, 170, 60}, "🥕"),
    };
    // A row with several places is named once, by its first Id. Fryer and Grills write out RowLook
    // because within is called on the value, and a bare brace list has no methods. The inner area
    // is given in shares of the size: on the grill, 150 wide, it starts at 0.15, which is 22.5,
    // and is 0.7 wide, which is 105.
    looks.rows = {
        {SoupMaker, Shape::Pot, paint::steel},
        {SoupCups, Shape::Bowl, paint::china, Size{88, 68}},
        RowLook{Fryer, Shape::Fryer, {}, Size{156, 156}}.within({{{0.1f, 0.17f}, {0.8f, 0.66f}}}),
        {PopcornPlates, Shape::Plate, paint::yellow},
        {RawChicken, Shape::Tray},
        {Potato, Shape::Basket},
        {Lemon, Shape::Bowl, paint::green},
        {Celery, Shape::Bowl, paint::dough},
        {Onion, Shape::Bowl, paint::violet},
        RowLook{Grills, Shape::Grill, {}, Size{150, 86}}.within({{{0.15f, 0.05f}, {0.7f, 0.9f}}}),
        {ChickenPlates, Shape::Plate},
        {MeatPan, Shape::Pan, {}, Size{146, 96}},
        {MeatStorages, Shape::Tray, paint::china, Size{88, 54}},
        {Rice, Shape::Bowl},
        {Broccoli, Shape::Bowl, paint::china},
        {MeatPlates, Shape::Plate, Colour{210, 230, 250}},
    };
    // The star makes this a pattern for the whole prefix, so it also matches the T17N_ names set
    // by hand above.
    looks.unseen = {"T17N_*"};
    return looks;
}
