/*
 * Holds reports from any thread in one queue, which hearHost empties on the game's thread. The
 * mutex guards the queue and what hostFindsFile needs to answer without the game's thread;
 * cloudWaits stays outside it, as it belongs to the game's thread alone.
 */
#include "foundation/app/host_inbox.h"

#include "engine/engine.h"
#include "foundation/app/startup.h"

#include <mutex>
#include <utility>
#include <vector>

namespace {

struct Report {
    std::function<void()> hear;
    bool isFromCloud = false;
};

int cloudWaits = 0;  // how many CloudWaits live

std::mutex door;  // guards what follows
std::vector<Report> reports;
Files filesForHost;
std::string mountedByHost;  // the game may not have heard of it yet

}  // namespace

void fromHost(std::function<void()> report) {
    const std::lock_guard lock(door);
    reports.push_back({std::move(report)});
}

void fromCloud(std::function<void()> report) {
    const std::lock_guard lock(door);
    reports.push_back({std::move(report), true});
}

CloudWaits::CloudWaits() { ++cloudWaits; }

CloudWaits::~CloudWaits() { --cloudWaits; }

void hostMounts(const std::string& folder) {
    const std::lock_guard lock(door);
    mountedByHost = folder;
    reports.push_back({[folder] { mountPackage(folder); }});
}

bool hostFindsFile(const std::string& path) {
    std::unique_lock lock(door);
    // Searching a copy leaves the shared list as the game set it, and lets the lock go before the
    // files are looked up.
    Files known = filesForHost;
    known.mount(mountedByHost);
    lock.unlock();
    return !known.resolve(path).empty();
}

void showFilesToHost() {
    const std::lock_guard lock(door);
    filesForHost = files();
}

void hearHost() {
    std::vector<Report> heard;
    std::unique_lock lock(door);
    // Cloud reports that must wait go back into the emptied queue in their old order, ahead of
    // whatever arrives later.
    for (Report& report : std::exchange(reports, {})) {
        const bool waits = report.isFromCloud && cloudWaits > 0;
        (waits ? reports : heard).push_back(std::move(report));
    }
    // The lock must be open before the reports run: one that calls fromHost itself, as a purchase
    // word does to show its box, would otherwise lock the same mutex twice. What it adds is heard
    // in the next step.
    lock.unlock();
    for (const auto& report : heard) {
        const OneFlush together;
        report.hear();
    }
}
