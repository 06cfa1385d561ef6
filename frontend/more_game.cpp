/*
 * Builds a small panel with an icon and a caption that opens the page with more games.
 */
#include "frontend/more_game.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/window.h"
#include "frontend/links.h"

moreGame::moreGame(Window& pauseScreen) {
    constexpr Size size{210, 150};
    SC9Sprite* const panel = createSC9Sprite(this, "Sc9Pop_BG.png", {});
    panel->setScale9PrefSize(size);
    createTPSprite(panel, "NWSTP_MoreAppIcon.png", {size.width / 2, 94})->setScale(1.3f);
    writeText(panel, "More  App  Ad", {size.width / 2, 46},
              {.size = 30, .box = {size.width - 60, 32}, .colour = {127, 62, 50}});
    // The pause screen is the window that handles taps, so the panel is registered there and not
    // on this node.
    pauseScreen.onTap(
        panel, [] { openLink(links::moreGames); }, brisk);
}
