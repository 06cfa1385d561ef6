/*
 * Describes drawn replacements for the pictures of the map, the side panel and the trucks, and
 * registers them by file name. Scenery and the shared parts of the car are fixed tables, while the
 * trucks' rows are generated from a table of parties with two colours and an emoji each. A truck's
 * picture names the shared parts and its own body as layers, so the names in the tables and in
 * trucks() have to agree.
 */
#include "truckmap/standins.h"

#include "engine/standins.h"
#include "engine/system.h"
#include "foundation/globals.h"

#include <vector>

namespace {

using enum StandIn::Shape;

// All parts of a truck have this full size and fill only their own area of it, given as fractions.
// So they fit together without offsets when laid over each other.
constexpr Size truck{300, 225};
// With the side panel's steps of 84 across and 88 down, this leaves gaps of 20 and 24 between the
// buttons.
constexpr Size side{64, 64};

// The names must be those that the map's code asks for: the road, for example, forms
// TruckMapFlower1.png to TruckMapFlower4.png from a number.
const StandIn scenery[] = {
    {.pattern = "TruckMapBG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {84, 190, 250, 255},
     .emoji = "🌳 🎪 🎈 🌳 🎡 🌲",
     .ground = {126, 208, 92, 255}},
    {"TruckMapRoad.png", {120, 100}, Panel, {104, 106, 132, 255}},
    {"TruckMapRoadLine.png", {90, 12}, Panel, {255, 250, 225, 255}},
    character("TruckMapFlower1.png", {44, 44}, "🌷"),
    character("TruckMapFlower2.png", {44, 44}, "🌼"),
    character("TruckMapFlower3.png", {60, 60}, "🌻"),
    character("TruckMapFlower4.png", {44, 44}, "🍄"),
    {"TruckMapSignpost.png", {130, 120}, Round, {250, 150, 50, 255}, "👉", "", 0.66f},
    character("MapLock.png", {80, 80}, "🔒", 0.95f),
    character("MapKey.png", {46, 46}, "🔑", 0.95f),
    {"MapHome.png", {66, 66}, Round, {240, 120, 45, 255}, "🏠", "", 0.6f},
    {"SideBoosters.png", side, Round, {60, 140, 225, 255}, "🚀", "", 0.62f},
    {"SideOffer.png", side, Round, {226, 66, 60, 255}, "🏷️", "", 0.62f},
    {"SideFreeDiamonds.png", side, Round, {150, 96, 220, 255}, "💎 🎬", "", 0.6f},
    {"SideSpin.png", side, Round, {250, 190, 50, 255}, "🎡", "", 0.66f},
    {"SideTasks.png", side, Round, {86, 190, 74, 255}, "📋", "", 0.62f},
    {"SideHappiness.png", side, Round, {240, 92, 170, 255}, "😊", "", 0.62f},
    {"SideAchievements.png", side, Round, {40, 180, 190, 255}, "🏅", "", 0.62f},
    {"SideLollipop.png", side, Round, {250, 150, 50, 255}, "🍭", "", 0.62f},
};

// Every truck is the same car: wheels, a cab with a window, and a body in the party's colour with a hatch, out of which
// the party looks, below an awning.
const StandIn car[] = {
    {.pattern = "MapTruckWheel1.png",
     .size = truck,
     .shape = Disc,
     .colour = {62, 60, 82, 255},
     .area = {{0.12f, 0}, {0.21f, 0.28f}}},
    {.pattern = "MapTruckWheel2.png",
     .size = truck,
     .shape = Disc,
     .colour = {62, 60, 82, 255},
     .area = {{0.69f, 0}, {0.21f, 0.28f}}},
    {.pattern = "MapTruckCab.png",
     .size = truck,
     .shape = Round,
     .colour = {255, 244, 222, 255},
     .area = {{0.64f, 0.10f}, {0.35f, 0.56f}}},
    {.pattern = "MapTruckPane.png",
     .size = truck,
     .shape = Panel,
     .colour = {150, 216, 250, 255},
     .area = {{0.77f, 0.36f}, {0.18f, 0.23f}}},
    {.pattern = "MapTruckHatch.png",
     .size = truck,
     .shape = Panel,
     .colour = {255, 246, 214, 255},
     .area = {{0.10f, 0.28f}, {0.56f, 0.44f}}},
};

// What sets one truck apart from the others. The number goes into the names of its two pictures.
struct Party {
    int truck;
    Colour body;
    Colour awning;
    const char* emoji;
};

constexpr Colour red{236, 74, 74, 255}, orange{250, 146, 50, 255}, yellow{252, 206, 60, 255}, green{92, 196, 88, 255},
    teal{56, 190, 186, 255}, sky{88, 180, 250, 255}, blue{74, 112, 226, 255}, purple{150, 92, 216, 255},
    pink{250, 122, 178, 255}, brown{172, 112, 70, 255}, white{248, 246, 250, 255}, night{62, 58, 120, 255};

constexpr Party parties[] = {
    {35, sky, white, "⛄"},      {3, pink, white, "🫖"}, {4, red, green, "🎄"},     {2, purple, yellow, "🎂"},
    {5, night, yellow, "🌙"},    {6, pink, red, "💘"},      {7, blue, yellow, "🎆"},   {8, yellow, teal, "🏖️"},
    {9, orange, sky, "🪁"},   {10, teal, white, "🏊"},   {11, purple, green, "🎨"}, {12, green, orange, "☘️"},
    {13, night, red, "🎬"},      {14, pink, green, "💐"},   {15, blue, teal, "🐙"},    {16, white, pink, "🦄"},
    {17, orange, red, "🍗"},     {18, blue, white, "👔"},   {19, night, purple, "🚀"}, {20, red, yellow, "🎡"},
    {21, brown, green, "🥥"}, {22, teal, pink, "🍹"},    {23, orange, night, "🎃"}, {24, yellow, pink, "🤝"},
    {25, red, pink, "💞"},       {26, sky, orange, "🌈"},   {27, sky, pink, "🍼"},     {28, green, yellow, "🐰"},
    {29, teal, yellow, "🕌"}, {30, pink, purple, "🌷"},  {31, brown, sky, "🏆"},    {32, yellow, red, "🍉"},
    {33, red, brown, "🍖"},      {34, blue, orange, "🎓"},  {36, green, pink, "🌺"},
};
// Checks the count alone. A number that is listed twice while another is left out would still
// compile.
static_assert(std::size(parties) == trucksInPlay);

// Two rows for a party: the body as a picture of its own, then the whole truck, which refers to
// that body by name. The 35 parties give 70 rows.
std::vector<StandIn> trucks() {
    std::vector<StandIn> rows;
    for (const Party& party : parties) {
        const std::string body = formatted("MapTruckBody%d.png", party.truck);
        rows.push_back({.pattern = body,
                        .size = truck,
                        .shape = Round,
                        .colour = party.body,
                        .area = {{0.02f, 0.10f}, {0.72f, 0.84f}}});
        // The row itself draws the awning and the emoji. The emoji stands at 0.38 across, the
        // middle of the hatch (0.10 + 0.56 / 2). The layers are named in one string with spaces
        // between them, so a file name can't contain one. The body comes after the cab, which it
        // overlaps from 0.64 to 0.74, and before the hatch, which it would otherwise hide.
        rows.push_back({.pattern = formatted("MapTruck%d.png", party.truck),
                        .size = truck,
                        .shape = Ribbon,
                        .colour = party.awning,
                        .emoji = party.emoji,
                        .emojiPart = 0.46f,
                        .emojiAt = {0.38f, 0.47f},
                        .area = {{0.01f, 0.66f}, {0.74f, 0.22f}},
                        .layers = "MapTruckWheel1.png MapTruckWheel2.png MapTruckCab.png MapTruckPane.png " + body +
                                  " MapTruckHatch.png"});
    }
    return rows;
}

}  // namespace

void addMapStandIns() {
    addStandIns(scenery);
    addStandIns(car);
    addStandIns(trucks());
}
