#pragma once

#include "foundation/windows/window.h"

#include <functional>
#include <memory>

// The card behind which the player waits while the device and the cloud are brought in line: everything is read and
// merged, then everything is written back. It says how that went, and leaves by itself.
class SyncProgress : public Window {
public:
    // The screen anew, with what the cloud has brought. Without one the screen stays.
    using Refresh = std::function<std::unique_ptr<Scene>()>;

    static void open(Node& screen, Refresh = {});
    // From now on the first sync after a sign-in opens over this screen as soon as it is due. Since it ends what
    // the player is doing there, it waits while a window answers a tap or awaits a video, and while the screen says
    // so. What couldn't be saved for want of a connection is saved here once there is one.
    static void watchFor(Node& screen, Refresh = {}, std::function<bool()> mustWait = {});

    explicit SyncProgress(Refresh);
    ~SyncProgress() override;

private:
    enum class Stage { Waiting, Reading, Writing, Over };

    void read();
    void enter() override;
    void update(float seconds) override;
    void awaitTurn();
    void awaitRead();
    void awaitWrite();
    bool givesUp() const;
    void finish(bool succeeded, float shownFor, Refresh);

    Refresh refresh_;
    Text* status_;
    Stage stage_ = Stage::Waiting;
    long trucksRead_ = 0;
    float waited_ = 0;  // in this stage
};
