/*
 * Asks once, while being built, how the map shows the carnival, and stays an empty hidden node
 * when it is absent. Otherwise it draws the button with a running countdown, and may open the
 * start popup.
 */
#include "minigame/carnival_button.h"

#include "foundation/globals.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/window.h"
#include "minigame/carnival_progress.h"

CarnivalButton::CarnivalButton() {
    const CarnivalOnMap shown = putCarnivalOnMap();
    setVisible(shown != CarnivalOnMap::Absent);
    if (!visible()) return;

    setTexture("MiniGame_Button.png");
    setPosition(IPAD_WIDTH - NotchPixel - 56, 62);
    const TextLook look{.size = 19, .box = {100, 22}, .colour = {}, .outline = {90, 50, 20}, .outlineWidth = 2};
    writeText(this, "Food Carnival", {size().width / 2, size().height}, look);
    writeCountdown(this, {size().width / 2, -4}, look, carnivalButtonTimeLeft, hoursMinutesAndSeconds);
    // Looks again each second, so the button vanishes when its time runs out while the map is
    // open.
    every(1, [this] { setVisible(carnivalButtonTimeLeft() > 0); });
    if (shown == CarnivalOnMap::ButtonAndPopup) openWhenFree();
}

void CarnivalButton::openWhenFree() {
    // Tries again every 0.1 seconds while another window is in front.
    after(0.1f, [this] { Window::frontmost() ? openWhenFree() : Hub::around(*this)->OpenPopup(popup::carnival); });
}
