/*
 * Gives the tabs of the team hub their common pieces: a list on its backing, a green button and a
 * search button. Taps and new windows go through the hub, because a tab is a plain node and not a
 * window.
 */
#include "teams/hub/hub_tab.h"

#include "foundation/windows/sc9_sprite.h"
#include "teams/rankings/fb_find_team.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"

LongList* HubTab::addList(Node* page, float gap) {
    return LongList::createOnBacking(page, {691, 351}, {600, 451}, {585, 445}, gap);
}

Node* HubTab::addButton(Vec2 at, float width, const std::string& caption, Window::Reaction reaction) {
    Node* const button = createButton(this, "Sc9Pop_GreenBTN.png", at, caption, teamButton(width));
    hub_.onTap(button, std::move(reaction), atOnce);
    return button;
}

void HubTab::addSearchButton() {
    addButton(belowList, 250, "Search", [this] { hub_.add(std::make_unique<FB_FindTeam>(), TeamWindow::layer); });
}
