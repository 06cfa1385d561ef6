/*
 * Fills two country pages of a leaderboard from one ranking. The constructor makes both pages and
 * opens the world one, and the choice of teams or players made there later picks the ranking, the
 * records and the kind of row. rebuild() empties each list before filling it, so it can run again
 * whenever the records change. A tap on a thumb only shows one page and hides the other, without
 * building rows.
 */
#include "teams/hub/ranking_tab.h"

#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "teams/membership/fb_ot_info.h"
#include "teams/membership/joining.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/ranked_rows.h"

namespace {

// The position here is also the page's index in pages_. A name after the first is compared with
// the "Country" field as it stands, so it has to match the records letter for letter.
constexpr std::array countries{"Global", "India"};
constexpr std::size_t world = 0;

}  // namespace

RankingTab::RankingTab(Window& hub, Of of) : HubTab(hub), of_(of) {
    for (std::size_t country = 0; country < countries.size(); ++country) addPage(country);
    if (of == Of::Teams) addSearchButton();
    EnableTTCountry(world);
}

void RankingTab::addPage(std::size_t country) {
    Page& page = pages_[country];
    // The thumbs stand 175 apart: the first at x 510, the second at 685.
    page.thumb = createTPSprite(this, "FB_TP_TTUpThumbDisable.png", {510 + 175 * static_cast<float>(country), 603});
    const auto [width, height] = page.thumb->size();
    writeLine(page.thumb, countries[country], {width / 2, height / 2}, 35, 115)->setBold(true);
    hub().onTap(
        page.thumb, [this, country] { EnableTTCountry(country); }, atOnce);
    page.content = add(std::make_unique<Node>());
    page.list = of_ == Of::Teams ? addList(page.content)
                                 : LongList::createOnBacking(page.content, {691, 310}, {600, 531}, {585, 527});
}

void RankingTab::EnableTTCountry(std::size_t country) {
    for (const Page& page : pages_) {
        const bool open = &page == &pages_[country];
        page.thumb->setTexture(open ? "FB_TP_TTUpThumbEnable.png" : "FB_TP_TTUpThumbDisable.png");
        captionOf(page.thumb)->setColour(open ? ink::wine : ink::navy);
        page.content->setVisible(open);
    }
}

void RankingTab::rebuild() {
    const Ranking ranking = of_ == Of::Teams ? TopTeamList() : TopUserList();
    const Records& records = of_ == Of::Teams ? LBTeamDetailsNew : LBUserDetailsNew;
    const auto addRow = of_ == Of::Teams ? &RankingTab::addTeam : &RankingTab::addPlayer;
    for (std::size_t country = 0; country < countries.size(); ++country) {
        LongList& list = *pages_[country].list;
        list.clear();
        // The place counts the rows shown and not the position in the whole ranking: a team that
        // is seventh in the world but the first from India gets place 0 on the Indian page.
        for (int place = 0; const Ranked& entry : ranking) {
            if (country != world && fieldOf(records, entry.id, "Country") != countries[country]) continue;
            (this->*addRow)(list, place, entry);
            if (++place == mostRankedRows) break;
        }
        list.scrollToTop();
    }
}

void RankingTab::addTeam(LongList& list, int place, const Ranked& team) {
    Node* const row = addTeamRow(list, place, team.id);
    addLevelBox(row, 510, team.score);
    TapPace pace = atOnce;
    pace.clicks = team.id != ownTeamId();  // that one opens nothing
    // The id is copied, since the ranking that holds the entry is gone by the time of a tap.
    const auto open = [this, id = team.id] { FB_OTInfo::openOther(hub(), id); };
    list.onTap(row, open, pace);
}

void RankingTab::addPlayer(LongList& list, int place, const Ranked& entry) {
    const PlayerRecord player = *findPlayer(entry.id);
    const TeamRecord team = findTeam(player.team).value_or(TeamRecord{});
    const bool isOwn = player.id == UserID;
    Node* const row = addPlayerRow(list, {place, player.id, player.name, isOwn, team.name, badgePicture(team.icon)});
    addLevelBox(row, 504, entry.score);
    if (isOwn || player.team.empty()) return;
    const auto openTeam = [this, id = player.id] {
        // Looked up again at the tap, because the player may have changed teams since the row was
        // built. Without a team now, nothing opens.
        const std::string now = findPlayer(id).value_or(PlayerRecord{}).team;
        if (!now.empty()) hub().add(std::make_unique<FB_OTInfo>(now), TeamWindow::layer);
    };
    list.onTap(row, openTeam, atOnce);
}
