#pragma once

#include "engine/node.h"

#include <string>

// The ids of what opens over the map. A popup's id is also its tag.
namespace popup {
// Hub::OpenPopup closes what has a tag in one of these two ranges: the events' windows, which lie on the top panel, and
// all others, which lie on the map itself. A new popup takes a free id from its range.
constexpr int firstEvent = 1212, lastEvent = 1244;
constexpr int firstOther = 12317, lastOther = 12362;

constexpr int storeOverWindow = 1217, alert = 1221;  // not on the panel, so they stay
constexpr int tournamentStart = 1231, tournamentTable = 1232, champion = 1233;
constexpr int signatureDish = 1234, deliveryBox = 1235, iceCreamStart = 1236, iceCream = 1237;
constexpr int diceStart = 1238, diceBoard = 1239, platesStart = 1240, plates = 1241;
constexpr int aquariumStart = 1242, aquarium = 1243;
constexpr int levels = 12317, earlyUnlock = 12318, update = 12319;
constexpr int achievements = 12321, settings = 12322, luckySpin = 12326, offer = 12327, dailyTasks = 12328;
constexpr int welcomeReward = 12329, gift = 12330, store = 12331, teams = 12339, lollipops = 12340;
constexpr int happiness = 12342, carnival = 12343, freeReward = 12346, freePack = 12354, shortOfDiamonds = 12355;
constexpr int heartShop = 12356, profile = 12358, mailbox = 12359, mysteryBox = 12361;
constexpr int language = 12323, support = 12341, loginGift = 12345, rating = 12347;
constexpr int syncCard = 12344, noConnection = 12360;
constexpr int tutorial = 12332, loading = 12353;  // these cover any scene, and are no part of the map
}  // namespace popup

// The map, as the popups over it know it.
class Hub : public Layer {
public:
    // The map that the node lies on; null on any other screen.
    static Hub* around(const Node&);

    // Opens a popup in place of those that are open, which go without a word: nothing may be owed at their close.
    virtual void OpenPopup(int id, int argument = 0) = 0;
    // The levels of the running truck come back when a popup took their place. With `force` they always do, except to a
    // player who has just been shown a new truck.
    virtual void CheckForOpenLevelScreen(bool force) = 0;
    // An alert.
    virtual void tell(const std::string& text) = 0;
};
