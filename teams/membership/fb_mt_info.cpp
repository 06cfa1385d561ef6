/*
 * Lays out one team's facts as a badge, texts and a table, with a button that opens the question
 * about leaving. The values are read once in the constructor, so an open window doesn't follow
 * later changes of the records.
 */
#include "teams/membership/fb_mt_info.h"

#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/membership/fb_lt_cnfrm.h"
#include "teams/membership/team_facts.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/ranked_rows.h"

FB_MTInfo::FB_MTInfo(const std::string& team) : TeamWindow("About", {640, 505}, {568, 37}, {864, 528}) {
    const TeamFacts facts(team);
    createSC9Sprite(sheet(), "Sc9Pop_Common_BackIMG.png", {320, 241})->setScale9PrefSize({576, 240});
    createTPSprite(sheet(), facts.badge, {124, 419})->setScale(0.6f);
    writeName(sheet(), facts.name, {200, 433}, 28, 270)->setBold(true);
    writeName(sheet(), facts.description, {200, 395}, 23, 270, ink::rust, Across::Left, longestDescription);
    addValueBox(sheet(), {541, 406}, "Members", facts.members, "FB_MTI_MtmBOX.png");

    // One entry for each table row, whose y is shared by the caption, the line picture and the
    // value. The id is cut to its first six characters, so 1234567890 reads 123456, and a shorter
    // one is shown whole.
    const struct {
        const char* caption;
        std::string value;
        float y;
    } lines[] = {{"Team ID", team.substr(0, 6), 329},
                 {"Team Type", facts.type, 283},
                 {"Required Level", facts.requiredLevel, 241},
                 {"Team Score", facts.score, 199},
                 {"Weekly Helps", facts.helps, 154}};
    for (const auto& [caption, value, y] : lines) {
        writeLine(sheet(), caption, {68, y}, 27, 210, ink::rust, Across::Left)->setBold(true);
        createTPSprite(sheet(), "FB_MTI_DLine.png", {364, y});
        writeName(sheet(), value, {572, y}, 25, 125, ink::rust, Across::Right)->setBold(true);
    }
    // Nothing is left yet at this point: the window added here asks first and does the leaving
    // itself.
    const auto ask = [this] { add(std::make_unique<FB_LTCnfrm>(), layer); };
    button("Sc9Pop_RedBTN.png", {568, 117}, "Leave", ask, teamButton(190));
}
