/*
 * Fills a small window with three benefits below each other, each an icon with its text beside it.
 */
#include "teams/hub/fb_team_benefit.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/widgets/looks.h"

FB_TeamBenefit::FB_TeamBenefit() : TeamWindow("Benefits of Team", {490, 430}, {575, 69}, {800, 489}) {
    constexpr float centre = 245;
    createSC9Sprite(sheet(), "Sc9Pop_Common_BackIMG.png", {centre, 195})->setScale9PrefSize({420, 305});
    writeLine(sheet(), "What are the benefits of team?", {centre, 372}, 30, 375);
    for (int i = 0; const char* benefit : {"Get free Heart", "Get free Coins", "Chat With Team Members"}) {
        // The rows stand at 285, 195 and 105. From the second on, a line is drawn 50 above the
        // row's centre. The index goes up only in the icon's name, after its other uses, so the
        // icons count from 0 to 2.
        const float y = 285 - 90 * static_cast<float>(i);
        if (i > 0) createTPSprite(sheet(), "FB_Benefit_Line.png", {centre, y + 50});
        Node* const icon = createTPSprite(sheet(), formatted("FB_Benefit_Icon%d.png", i++), {103, y});
        writeLine(icon, benefit, {icon->size().width + 35, icon->size().height / 2}, 30, 260, ink::rust, Across::Left);
    }
}
