/*
 * Builds the strip of leagues: a panel with an info button, and an upright list of icons with a
 * pulsing glow at the player's own league. All of it happens in the constructor, which first shows
 * the top of the list and then glides down if the player's league lies low enough.
 */
#include "tournament/trm_league_scroll.h"

#include "engine/system.h"
#include "engine/widgets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "tournament/leagues.h"
#include "tournament/rules_popup.h"

namespace {

constexpr Vec2 middle{1078, 316};
constexpr Size view{150, 585};
constexpr float pitch = 146;
constexpr float nameWidth = 110;  // the narrowest screen ends there

// League 1 lies at y 92, league 2 at 238 and league 5 at 676.
Vec2 placeOf(int league) { return {view.width / 2, 92 + pitch * static_cast<float>(league - 1)}; }

}  // namespace

TRM_LeagueScroll::TRM_LeagueScroll(Window& window, int ownLeague) {
    Node* const panel = createTPSprite(this, "TRMLeagueListPanel.png", middle);
    const auto explain = [this] { add(std::make_unique<TRM_InfoPopup2>(), RulesPopup::overAll); };
    window.onTap(createTPSprite(panel, "TRMLeagueListInfoBTN.png", {-10, panel->size().height - 10}), explain, atOnce);

    const Size all{view.width, pitch * leagueCount};
    ScrollView* const list = add(std::make_unique<ScrollView>(view, all, ScrollView::Direction::Upright));
    list->setPosition(middle - Vec2{view.width / 2, view.height / 2});

    Node* const glow = createTPSprite(list->content(), "TRMLeagueListGlow.png", placeOf(ownLeague));
    glow->run(forever(seq(fadeTo(150, 0.5f), fadeTo(255, 0.5f))));
    createTPSprite(glow, "TRMLeagueListRays.png", middleOf(glow));
    for (int league = 1; league <= leagueCount; ++league) {
        // The 1 puts the icons above the glow, which was added without an order of its own.
        Node* const icon =
            createTPSprite(list->content(), formatted("TRMLeagueList_Icon%d.png", league - 1), placeOf(league), 1);
        writeText(icon, leagueName(league), {icon->size().width / 2, -13},
                  {fonts::text, 30, {nameWidth, 30}, {255, 255, 255}});
    }
    list->scrollTo({0, all.height - view.height});
    // With five leagues the content is 730 high and the view 585, so the list starts at 145.
    // Leagues 1 to 4 lie below 585 and make it glide to the bottom; league 5, at 676, leaves it at
    // the top.
    if (placeOf(ownLeague).y < view.height) list->scrollTo({}, 0.5f);
}
