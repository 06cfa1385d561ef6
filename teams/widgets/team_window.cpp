/*
 * Builds the frame, title and close button that team windows share, and takes down a whole chain
 * of such windows at once.
 */
#include "teams/widgets/team_window.h"

#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "teams/widgets/fb_loading.h"

TeamWindow::TeamWindow(const std::string& heading, Size size, Vec2 foot, Vec2 closeAt)
    : sheet_(frame("Sc9Pop_BG.png", size, foot)) {
    sheet_->setAnchor({0.5f, 0});
    TextLook look = titleLook;
    look.font = fonts::button;
    look.size = 50;
    look.box = {250, 50};
    Text* const words = title(heading, look);
    StringConvertToUpperCase(words);
    words->parent()->setPosition(foot + Vec2{0, size.height + 5});
    closeButton(closeAt, "FB_T_CloseButton.png");
}

void TeamWindow::returnToHub() {
    if (auto* const opener = dynamic_cast<TeamWindow*>(parent())) {
        opener->returnToHub();
        return remove();
    }
    // Only the outermost window gets here. It takes all input for its last 0.2 seconds, so nothing
    // on it can be tapped meanwhile.
    takeAllInput(*add(std::make_unique<Node>(), FB_Loading::layer));
    after(0.2f, [this] { remove(); });
}
