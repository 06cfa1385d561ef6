/*
 * Compares saving one number through Settings with a bare SQLite commit of the same row, and also
 * measures a flush with nothing new and a plain read. The benchmarks that write each begin with a
 * database of their own from freshFile.
 */
#include "engine/settings.h"

#include <benchmark/benchmark.h>
#include <sqlite3.h>

#include <filesystem>

namespace {

// Deletes what an earlier run has left, so no database in this folder may still be open when it is
// called.
std::string freshFile() {
    const auto folder = std::filesystem::temp_directory_path() / "food-trucks-bench";
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
    return folder / "settings.db";
}

// What SQLite itself takes to commit one row: a flush may cost half as much again.
void bareCommit(benchmark::State& state) {
    sqlite3* database = nullptr;
    sqlite3_open(freshFile().c_str(), &database);
    sqlite3_exec(database,
                 "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;"
                 "CREATE TABLE settings (key TEXT PRIMARY KEY, value) WITHOUT ROWID;",
                 nullptr, nullptr, nullptr);
    sqlite3_stmt* write = nullptr;
    sqlite3_prepare_v2(database, "INSERT OR REPLACE INTO settings VALUES ('GameCoin', ?)", -1, &write, nullptr);
    int coins = 0;
    for (auto _ : state) {
        sqlite3_bind_int(write, 1, ++coins);
        sqlite3_step(write);
        // A statement that has been stepped takes no new value until it is reset.
        sqlite3_reset(write);
    }
    sqlite3_finalize(write);
    sqlite3_close(database);
}
BENCHMARK(bareCommit);

void flushOneChange(benchmark::State& state) {
    Settings settings(freshFile());
    int coins = 0;
    for (auto _ : state) {
        settings.setInt("GameCoin", ++coins);
        settings.flush();
    }
}
BENCHMARK(flushOneChange);

void flushWithoutChange(benchmark::State& state) {
    Settings settings(freshFile());
    for (auto _ : state) {
        // Only the first round changes the value; from then on it is 50 already.
        settings.setInt("GameCoin", 50);
        settings.flush();
    }
}
BENCHMARK(flushWithoutChange);

void read(benchmark::State& state) {
    Settings settings;
    settings.setInt("GameCoin", 50);
    for (auto _ : state) benchmark::DoNotOptimize(settings.getInt("GameCoin"));
}
BENCHMARK(read);

}  // namespace
