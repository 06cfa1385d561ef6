/*
 * Declares a leaderboard tab whose pages each pair a thumb with a content node that is shown or
 * hidden whole.
 */
#pragma once

#include "teams/hub/hub_tab.h"
#include "teams/rankings/ranking.h"

#include <array>

class MSSprite;

// The best hundred teams, or players: of the world, and of India.
class RankingTab : public HubTab {
public:
    enum class Of { Teams, Players };

    RankingTab(Window& hub, Of);
    void rebuild() override;

private:
    struct Page {
        MSSprite* thumb = nullptr;
        Node* content = nullptr;
        LongList* list = nullptr;
    };

    void addPage(std::size_t country);
    void EnableTTCountry(std::size_t country);
    void addTeam(LongList&, int place, const Ranked&);
    void addPlayer(LongList&, int place, const Ranked&);

    Of of_;
    // Two pages, so the list of countries in the source can't grow without this.
    std::array<Page, 2> pages_;
};
