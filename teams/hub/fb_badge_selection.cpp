/*
 * Shows the badges in a grid with the current one chosen, and passes the choice to a callback on
 * Ok. Until then the choice lives in the grid alone.
 */
#include "teams/hub/fb_badge_selection.h"

#include "foundation/windows/ms_sprite.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/picker_grid.h"

FB_BadgeSelection::FB_BadgeSelection(int badge, std::function<void(int)> picked)
    : TeamWindow("Team Badge", {640, 545}, {568, 25}, {864, 562}) {
    constexpr float scale = 0.55f, gap = 18;
    // The frame of badge 0 sets the pitch for all: a width of 100 would give 18 + 0.55 * 100 = 73.
    const Size each = getSpriteFrame(badgePicture(0)).size;
    const PickerGrid::Look look{.size = {577, 377},
                                .length = 693,
                                .columns = 6,
                                .first = {50, 51},
                                .pitch = {gap + scale * each.width, gap + scale * each.height},
                                .tick = "FB_BS_RightMark.png",
                                .tickAt = {10, -25},
                                .scale = scale};
    panel("Sc9Pop_Common_BackIMG.png", {569, 330}, {576, 380});
    PickerGrid* const grid = root()->add(std::make_unique<PickerGrid>(look, badgeCount, badgePicture));
    grid->setPosition(282, 143);
    grid->choose(badge);
    // The callback moves into the closure because it is needed after the constructor has returned.
    // It runs before close(), while the grid is still there to be asked.
    const auto accept = [this, grid, picked = std::move(picked)] {
        picked(grid->choice());
        close();
    };
    button("Sc9Pop_GreenBTN.png", {568, 96}, "Ok", accept, teamButton(190, 45));
}
