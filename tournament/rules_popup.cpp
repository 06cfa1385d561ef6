#include "tournament/rules_popup.h"

#include "engine/system.h"
#include "events/widgets/event_title.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "tournament/parts.h"

struct RulesPopup::Page {
    struct Rule {
        float y;
        const char* text;
    };

    const char* title;
    const char* pictures;  // how their names begin
    Vec2 foot;             // of the frame
    float height;
    Vec2 ok;
    std::vector<Rule> rules;
};

namespace {

const RulesPopup::Page tournamentRules{.title = "Chef's Tournament",
                                       .pictures = "TRMChefInfo",
                                       .foot = {553, 5},
                                       .height = 580,
                                       .ok = {556, 75},
                                       .rules = {{491, "Play any level except bonus level!"},
                                                 {403, "Serve dishes to improve score!"},
                                                 {315, "Compete with other players!"},
                                                 {229, "Make your ways to top of the leaderboard!"},
                                                 {153, "Top 6 players get prize!"}}};

const RulesPopup::Page leagueRules{.title = "Chef's League",
                                   .pictures = "TRMLeagueInfo",
                                   .foot = {554, 5},
                                   .height = 570,
                                   .ok = {555, 93},
                                   .rules = {{435, "Earn top spot in the leaderboard!"},
                                             {304, "Move up to higher leagues!"},
                                             {190, "Receive bigger prizes!"}}};

}  // namespace

RulesPopup::RulesPopup(const Page& page) {
    addEventTitle(frame("Sc9Pop_BG.png", {455, page.height}, page.foot + Vec2{0, page.height / 2}), page.title);
    backKeyPresses(button(
        "Sc9Pop_GreenBTN.png", page.ok, "OK", [this] { close(); }, tournamentButton(190, 50)));

    const TextLook look{.size = 30, .box = {290, 50}, .colour = {171, 60, 0}, .across = Across::Left};
    for (int index = 0; const auto& rule : page.rules) {
        const bool last = &rule == &page.rules.back();  // the other boxes end in an arrow to the next
        Node* const box = picture(formatted("%s_PopupBox%d.png", page.pictures, last ? 2 : 1), {554, rule.y});
        const Vec2 line = middleOf(box, {30, last ? 0.0f : 10.0f});
        createTPSprite(box, formatted("%s_PopupIcon%d.png", page.pictures, index++), {40, line.y});
        writeText(box, rule.text, line, look);
    }
}

TRM_InfoPopup::TRM_InfoPopup() : RulesPopup(tournamentRules) {}
TRM_InfoPopup2::TRM_InfoPopup2() : RulesPopup(leagueRules) {}
