#pragma once

#include "trucks/kitchen/plan.h"

#include <vector>

class Kitchen;
class Station;

// Plays any truck as a person would: it looks at the counter and the stations, and taps. It knows the recipes from the
// kitchen's tables.
class Chef {
public:
    explicit Chef(Kitchen&);

    // Thinks, and taps at most once (twice for the bin). Call it a few times a second.
    void act();
    // In a tutorial: taps what its hand points at. False when it points at nothing.
    bool followHand();
    // Works on these dishes only, whatever the customers want, and serves nothing.
    bool prepare(const std::vector<int>& dishes);

private:
    // How one kind of food gets to a row of holders or stocks.
    struct Way {
        const std::vector<Station*>* stations;  // where it comes from
        const Station* source;                  // what starts them, if anything does
        int onto;
        const std::vector<Food>* food;

        const Row& row() const;
    };

    std::vector<int> wanted() const;
    bool serveRow(const std::vector<int>& orders);
    const Station* finished(int dish);
    const Station* nearestTo(int dish);
    bool bringNext(int dish);
    bool bring(const Way&);
    bool bringCooked(const Way&);
    bool speakFor(const Way&);
    bool fill(int stockedRow);
    bool stockUp();
    bool start(const Way&);
    bool clearUp();
    bool hasRoom(const Way&) const;
    bool canBecome(int holders, Layers now, Layers wanted) const;
    bool isTaken(const Station*) const;
    bool isFinished(const Station* holder) const;
    bool wouldSpoil(const Station& holder, const Food&) const;

    Kitchen& kitchen_;
    std::vector<Way> ways_;
    float lastServed_ = -100;
    // Holders and cookers that are spoken for in this thought, and what shall lie on a holder in the end.
    struct Taken {
        const Station* station;
        Layers wanted = 0;
    };
    std::vector<Taken> taken_;
    const Station* inTheWay_ = nullptr;  // a ready dish that the next topping would land on, or food that blocks a fire
};
