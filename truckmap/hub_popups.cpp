#include "truckmap/hub_popups.h"

#include "foundation/windows/hub.h"
#include "truckmap/update_prompt.h"

#include <functional>
#include <map>

namespace {

using Maker = std::function<std::unique_ptr<Window>(int argument)>;

template <class Popup>
std::unique_ptr<Window> plain(int) {
    return std::make_unique<Popup>();
}

const std::map<int, Maker> popups = {
    {popup::update, plain<UpdatePrompt>},
};

}  // namespace

bool isHubPopup(int id) { return popups.contains(id); }

std::unique_ptr<Window> createHubPopup(int id, int argument) { return popups.at(id)(argument); }
