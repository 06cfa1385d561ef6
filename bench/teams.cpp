/*
 * Measures how long the team hub takes to open and its tabs to rebuild when there is much to show.
 * BusyCloud writes players, teams and chat straight into the global snapshots, so no back end
 * takes part. One benchmark adds the popup to the current scene and steps the engine; the others
 * go through the rebuild template, which times a single tab in a bare window.
 */
#include "bench/game.h"
#include "cloud/chat.h"
#include "cloud/records.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "teams/chat/chat_tab.h"
#include "teams/hub/eligible_teams_tab.h"
#include "teams/hub/fb_team_popup.h"
#include "teams/hub/my_team_tab.h"
#include "teams/hub/ranking_tab.h"

#include <benchmark/benchmark.h>

namespace {

// 1,000 players in 100 teams. The player leads a full one, whose chat has 2,000 messages.
struct BusyCloud : LaunchedGame {
    BusyCloud() {
        UserID = "cook0";
        for (int i = 0; i < 1000; ++i) {
            // The first 100 players join the user's team cook0. The other 900 spread over cook100
            // to cook198, nine or ten each: player 250 goes to cook152.
            const std::string id = formatted("cook%d", i), team = i < 100 ? UserID : formatted("cook%d", 100 + i % 99);
            LBUserDetailsNew[id] = {{"ID", id},
                                    {"DisplayName", id},
                                    {"Country", "India"},
                                    {"TeamID", team},
                                    {"ReachLevel", std::to_string(i * 7 % 500)}};
            // Merging adds only keys that the team lacks, so each further player just adds its id.
            LBTeamDetailsNew[team].merge(Record{{"TeamID", team}, {"TeamName", team}, {"Country", "India"}, {id, id}});
        }
        for (int i = 0; i < 2000; ++i) {
            // Keys of ten digits, a second apart, so their order as text is their order in time.
            LBTChatDetailsNew[std::to_string(1'700'000'000 + i)] = {
                formatted("cook%d", i % 100), i % 10 == 0 ? heartRequest : formatted("This is message number %d", i)};
        }
    }
    // The records are global and would stay for the next benchmark. This runs before the engine
    // goes, since a base is destroyed last.
    ~BusyCloud() {
        UserID.clear();
        forgetRecords();
    }
};

// The hub and each of its tabs may take 50 ms. This includes the frames up to its first tab.
void openTheTeamHub(benchmark::State& state) {
    BusyCloud game;
    for (auto _ : state) {
        Node* const hub = stage().scene()->add(std::make_unique<FB_TeamPopup>());
        for (int frames = 0; frames < 30; ++frames) game.engine.step(game.frame);
        hub->remove();
    }
}
BENCHMARK(openTheTeamHub)->Unit(benchmark::kMillisecond);

template <class Tab, class... Arguments>
void rebuild(benchmark::State& state, Arguments... arguments) {
    // Declared before the window and the tab, so that it outlives both.
    const BusyCloud game;
    Window hub;
    Tab tab(hub, arguments...);
    for (auto _ : state) tab.rebuild();
}

void buildChat(benchmark::State& state) { rebuild<ChatTab>(state); }
void buildMyTeam(benchmark::State& state) { rebuild<MyTeamTab>(state, Window::Reaction()); }
void buildTopTeams(benchmark::State& state) { rebuild<RankingTab>(state, RankingTab::Of::Teams); }
void buildTopPlayers(benchmark::State& state) { rebuild<RankingTab>(state, RankingTab::Of::Players); }
void buildEligibleTeams(benchmark::State& state) { rebuild<EligibleTeamsTab>(state); }
BENCHMARK(buildChat)->Unit(benchmark::kMillisecond);
BENCHMARK(buildMyTeam)->Unit(benchmark::kMillisecond);
BENCHMARK(buildTopTeams)->Unit(benchmark::kMillisecond);
BENCHMARK(buildTopPlayers)->Unit(benchmark::kMillisecond);
BENCHMARK(buildEligibleTeams)->Unit(benchmark::kMillisecond);

}  // namespace
