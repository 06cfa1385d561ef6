/*
 * Describes the people of the game as rows of colours, hair and slots, and hands them to
 * addFigures. A customer starts as a Look; customer() adds the scale, feet and animations that
 * they share, and appends the party wear to the row's own slots. The chef is a complete Figure of
 * his own and takes no part in that. The tables are filled during static initialisation, before
 * addGameFigures can read them.
 */
#include "foundation/standins/figure_table.h"

#include "engine/figures.h"

#include <sstream>
#include <string>

namespace {

using Hair = Figure::Hair;
using Slots = std::vector<Figure::Slot>;

// The first three are skins, the next four hair: brown is a skin, and brownHair goes on a head.
constexpr Colour fair{255, 214, 184, 255};
constexpr Colour tan{238, 184, 140, 255};
constexpr Colour brown{176, 116, 78, 255};
constexpr Colour blackHair{62, 46, 60, 255};
constexpr Colour brownHair{134, 82, 50, 255};
constexpr Colour redHair{226, 112, 56, 255};
constexpr Colour silver{222, 224, 234, 255};

// Wear for the parties: Christmas, colours, under water, space, Hollywood and St Patrick's.
const Slots forEveryParty{{"CHR_Muffler", "🧣", {0.1f, -1.3f}, 1.25f},
                          {"Holi_Normal", "🎨", {0.92f, -1.3f}, 0.7f},
                          {"UO_Mask", "🥽", {0, 0.05f}, 1.35f},
                          {"GLX_Cap", "🪐", {0.1f, 1.05f}, 1.2f}};
// Both are copied into rows of customers during static initialisation, which runs from top to
// bottom in a file, so they must stay above that table.
const Figure::Slot sunglasses{"HW_Spec", "🕶️", {0, 0}, 1.35f};
const Figure::Slot shamrock{"STP_Cap", "☘️", {0.5f, 0.85f}, 0.85f};

// Parts of the figure itself, which some parties replace. They always show here.
Slots parts(const std::string& names) {
    // Splits at commas only, so spaces and slashes stay part of a name, as in "New folder
    // (3)/B_H". A list that goes on in a second string literal needs its comma at the break, or
    // two names would run together.
    Slots slots;
    std::istringstream stream(names);
    for (std::string name; std::getline(stream, name, ',');) slots.push_back({.name = name});
    return slots;
}

// Takes the left side by value, so that it can grow without touching the original; the right
// side's slots come after it.
Slots operator+(Slots slots, const Slots& more) {
    slots.insert(slots.end(), more.begin(), more.end());
    return slots;
}

// Rows are filled by position: after the slots comes glasses, then moustache, so a moustache alone
// needs "false, true".
struct Look {
    const char* file;
    Colour skin;
    Colour hair;
    Colour clothes;
    Hair cut;
    Slots slots;
    bool glasses = false;
    bool moustache = false;
};

const Look customers[] = {
    {"shally.skel",
     fair,
     redHair,
     {92, 190, 226, 255},
     Hair::Pigtails,
     parts("hand_l_1,normal,body,CHR_body,CHR_HairBand") + Slots{sunglasses, shamrock}},
    {"Twisha.skel", tan, blackHair, {236, 92, 150, 255}, Hair::Long, parts("dress,necklace,normal,Hair")},
    {"Grandmother.skel", fair, silver, {158, 116, 206, 255}, Hair::Bun, {}, true},
    {"Lilly.skel", brown, blackHair, {252, 190, 66, 255}, Hair::Curly, {}},
    {"Grandfather.skel",
     fair,
     silver,
     {96, 150, 110, 255},
     Hair::Bald,
     parts("New folder (3)/B_H,HeadHadnd/HeadHand2,BeltHand1,BeltHand2,BeltHand3,BeltHand4,Angry Hand1,Angry Hand2,"
           "Normal,Body,Body2,Up_Hand,Up_Hand2,Up_Leg,Back_Leg,Back_Hand,Back_Hand2,CHR_Cap") +
         Slots{shamrock},
     true,
     true},
    {"john.skel",
     tan,
     brownHair,
     {236, 112, 62, 255},
     Hair::Short,
     parts("spec,normal,left_sleeve,right_sleeve,body,CHR_body") + Slots{sunglasses, shamrock}},
    {"Al Habibi(Lazzy).skel", tan, {246, 246, 250, 255}, {240, 240, 246, 255}, Hair::Long, {}, false, true},
};

// Customers have their eyes near the skeleton's origin, and stand behind the counter from the chest down.
Figure customer(const Look& look) {
    // The first row ends up with 11 slots: five parts, sunglasses and shamrock, then the four of
    // forEveryParty. A row with empty slots still gets those four.
    return {.file = look.file,
            .skin = look.skin,
            .hair = look.hair,
            .clothes = look.clothes,
            .cut = look.cut,
            .glasses = look.glasses,
            .moustache = look.moustache,
            .scale = 1.08f,
            .feet = 186,
            .animations = {{"Idle", 2}, {"Walk", 0.8f}, {"SadAngry", 1.6f}, {"GLX_Idle", 2}},
            .slots = look.slots + forEveryParty};
}

const Figure chef{.file = "Main Character.skel",
                  .skin = fair,
                  .hair = brownHair,
                  .clothes = {250, 250, 252, 255},
                  .chefsHat = true,
                  .scale = 0.95f,
                  .animations = {{"Idle", 2}, {"Idle_EB", 2}, {"Random2", 1.8f}, {"Clap", 1.8f}},
                  .slots = {{.name = "Ch-back"}, {"Holi_Body", "🎨", {0.92f, -1.3f}, 0.7f}}};

}  // namespace

void addGameFigures() {
    for (const Look& look : customers) {
        // The figure lives for one turn of the loop only, and is passed as a span of one.
        const Figure figure = customer(look);
        addFigures({&figure, 1});
    }
    addFigures({&chef, 1});
}
