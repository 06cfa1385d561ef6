#include "truckmap/hub_tutorials.h"

#include "engine/engine.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"

#include <functional>
#include <string>
#include <vector>

namespace {

struct Tutorial {
    std::string name;
    std::function<bool()> due;  // and all of its steps can be done
    std::vector<HintStep> steps;
    std::function<void(Hub&)> afterwards = {};
};

std::vector<Tutorial> tutorials() { return {}; }

}  // namespace

bool startHubTutorial(Hub& map) {
    if (WalkThroughHint::running()) return false;
    for (const Tutorial& one : tutorials()) {
        const std::string seen = "HubHintSeen_" + one.name;
        if (settings().getBool(seen) || !one.due()) continue;
        settings().setBool(seen, true);
        settings().flush();
        WalkThroughHint::CreateHintFor(one.steps, [&map, afterwards = one.afterwards] {
            if (afterwards) afterwards(map);
        });
        return true;
    }
    return false;
}
