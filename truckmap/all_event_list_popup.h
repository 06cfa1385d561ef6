#pragma once

#include "engine/node.h"

#include <vector>

class RowList;
struct EventRow;

// The strip of events at the left edge of the map. Each has an icon that opens it, tells how long it still runs, and
// calls out when something can be collected. Events start when the strip is built, and end by its clocks.
class AllEventListPopup : public Layer {
public:
    static constexpr int rowTag(int eventId) { return 500 + eventId; }

    AllEventListPopup();

    // What the last level brought for the aquarium has yet to arrive there.
    bool awaitsItems() const { return !items_.empty(); }

private:
    void awaitTournament();
    void addRow(const EventRow&);
    void EventThumbPressed(const EventRow&);
    void MEventItemCollectEffect();

    RowList* list_;
    Node* aquariumIcon_ = nullptr;
    std::vector<int> items_;  // of each kind; none once they have arrived
    Timer clearView_ = 0;
};
