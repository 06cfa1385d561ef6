#include "foundation/app/host_inbox.h"

#include "engine/engine.h"

#include <mutex>
#include <utility>
#include <vector>

namespace {

std::mutex door;  // guards what follows
std::vector<std::function<void()>> reports;
Files filesForHost;
std::string mountedByHost;  // the game may not have heard of it yet

}  // namespace

void fromHost(std::function<void()> report) {
    const std::lock_guard lock(door);
    reports.push_back(std::move(report));
}

void hostMounts(const std::string& folder) {
    const std::lock_guard lock(door);
    mountedByHost = folder;
    reports.push_back([folder] { files().mount(folder); });
}

bool hostFindsFile(const std::string& path) {
    std::unique_lock lock(door);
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
    std::unique_lock lock(door);
    const auto heard = std::exchange(reports, {});
    lock.unlock();
    for (const auto& report : heard) {
        const OneFlush together;
        report();
    }
}
