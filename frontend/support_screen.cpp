/*
 * Lays out a window with a message, the chat group's link as text and a button that leads there.
 * The message's box is 10 smaller than the panel behind it both ways, and both share one centre.
 */
#include "frontend/support_screen.h"

#include "engine/system.h"
#include "frontend/links.h"

SupportScreen::SupportScreen() {
    constexpr Vec2 message{568, 398};
    frame("Sc9Pop_BG.png", {550, 400}, {568, 350});
    panel("Sc9Pop_Common_BackIMG.png", message, {470, 150});
    text(
        "Hey! Now You Can Communicate With Us Directly By Joining Our Chat Group. Where You Can Give Your Ideas And "
        "Suggestions To Improve The Game. Let's Create The Best Game Together!",
        message, {.size = 35, .box = {460, 140}, .colour = {168, 80, 14}, .lineSpacing = -6});
    title("Support");
    text(links::chatGroup, {568, 292}, {.font = fonts::light, .size = 41, .box = {400, 41}, .colour = {37, 143, 0}});
    button("Sc9Pop_GreenBTN.png", {568, 226}, "Join", [this] { join(); },
           {.size = {229, 80}, .font = fonts::title, .outline = Colour{11, 99, 1}, .pace = {.before = 0}});
    closeButton({815, 525}, "NWDCClose.png");
}

void SupportScreen::join() {
    // Set before close(), so that the link opens once the window has closed. The function captures
    // nothing and so doesn't depend on this window.
    onClosed([] { openLink(links::chatGroup); });
    close();
}
