#include "foundation/app/host_inbox.h"

#include "engine/engine.h"

#include <mutex>
#include <utility>
#include <vector>

namespace {

std::mutex door;  // guards what follows
std::vector<std::function<void()>> reports;
Files filesForHost;

}  // namespace

void fromHost(std::function<void()> report) {
    const std::lock_guard lock(door);
    reports.push_back(std::move(report));
}

bool hostFindsFile(const std::string& path) {
    std::unique_lock lock(door);
    const Files known = filesForHost;
    lock.unlock();
    return known.exists(path);
}

void hearHost() {
    std::unique_lock lock(door);
    const auto heard = std::exchange(reports, {});
    lock.unlock();
    for (const auto& report : heard) {
        const OneFlush together;
        report();
    }

    lock.lock();
    if (filesForHost != files()) filesForHost = files();
}
