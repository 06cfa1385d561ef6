#include "truckmap/hub_popups.h"

#include <functional>
#include <map>

namespace {

using Maker = std::function<std::unique_ptr<Window>(int argument)>;

const std::map<int, Maker> popups = {};

}  // namespace

bool isHubPopup(int id) { return popups.contains(id); }

std::unique_ptr<Window> createHubPopup(int id, int argument) { return popups.at(id)(argument); }
