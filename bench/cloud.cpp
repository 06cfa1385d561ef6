/*
 * Times one step of the cloud back end after a player has signed in and begun to listen to teams
 * and chat. The database is filled and each call gets its own step before the timed loop, so that
 * work stays outside the measurement.
 */
#include "engine/engine.h"
#include "engine/system.h"
#include "host/backend/back_end.h"

#include <benchmark/benchmark.h>

#include <filesystem>

namespace {

void fill(CloudFile& file) {
    // One transaction for 2,000 writes; otherwise each would be a commit of its own.
    file.database().run("BEGIN");
    for (int i = 0; i < 1000; ++i) {
        // Player 234 goes into team cook34, so each team gets ten players.
        const std::string id = formatted("cook%d", i), team = formatted("cook%d", i % 100);
        Record player{{"ID", id}, {"TeamID", team}};
        for (const auto* field : enum_LBUserDetail) player.emplace(field, "1");
        file.writeRecord(CloudFile::Kind::User, id, player);
        file.writeRecord(CloudFile::Kind::Team, team, {{"TeamID", team}, {id, id}});
    }
    file.database().run("COMMIT");
}

// With 1,000 players in 100 teams, a frame in which nothing has changed may spend 0.05 ms on the cloud.
void listenToAQuietCloud(benchmark::State& state) {
    const auto folder = std::filesystem::temp_directory_path() / "food-trucks-bench-cloud";
    std::filesystem::remove_all(folder);
    Engine engine;
    BackEnd cloud({folder / "cloud.db", "cook1"});
    fill(cloud.file());
    for (const auto* method : {"FBSignIn", "LBSetBothListner", "LBStartTeamChatListner"}) {
        cloud.call(hostActivity, method, "", {"cook1"});
        cloud.step();
    }
    for (auto _ : state) cloud.step();
}
BENCHMARK(listenToAQuietCloud);

}  // namespace
