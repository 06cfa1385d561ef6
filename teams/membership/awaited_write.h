#pragma once

#include "teams/widgets/fb_loading.h"

// A change of the back end's records.
struct Write {
    std::string step;  // the counter that its reports raise
    std::function<void()> send;
    std::function<bool()> shows;  // in the snapshots
    int reports = 1;
};
using Outcome = std::function<void(bool done)>;

// The wheel that turns over a window while a change is on its way. A report doesn't say which write it is for, so the
// change is only done when the snapshots show it too. It has failed when the app says so, or stays silent for too long.
class AwaitedWrite : public FB_Loading {
public:
    static void start(Node& window, Write, Outcome);

    AwaitedWrite(Write, Outcome);
    void update(float seconds) override;

private:
    void end();

    Write write_;
    Outcome ended_;
};
