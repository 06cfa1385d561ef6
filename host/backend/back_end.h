#pragma once

#include "host/backend/call.h"
#include "host/backend/cloud_file.h"
#include "host/backend/listeners.h"

// Whether somebody may play under this name: 4 to 20 letters or digits, a letter first, and no field of a team's
// record.
bool isPlayerName(const std::string&);

// The desktop's stand-in for the app's sign-in and its cloud. Games that are given the same file are devices of one
// player, or team mates. A call only waits in line; each step answers those that wait, in one transaction, and looks
// for what others have changed.
class BackEnd : public HostApp {
public:
    struct Setup {
        std::string file;        // empty: in memory
        std::string player;      // empty: whoever was signed in last time, or else the test player
        std::string saveFolder;  // remembers who is signed in; empty: nothing does
    };

    explicit BackEnd(const Setup&);
    ~BackEnd() override;  // what waits is still written

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments&) override;
    void step() override;

    bool wasSignedIn() const;  // this player, when the game last ended
    // Offline, reads and writes fail, and the changes of others wait.
    void setOnline(bool online) { online_ = online; }
    // While the line is jammed, calls wait and nothing is heard.
    void setJammed(bool jammed) { jammed_ = jammed; }
    CloudFile& file() { return file_; }

private:
    using Calls = std::vector<Call>;

    // Nothing when the file is busy and the calls must wait.
    std::optional<Reports> answer(const Calls&);
    Reports work(const Calls&);
    Reports fail(const Calls&);
    void writeAhead(const Call&);
    Calls nextCalls() const;

    std::string remembered() const;
    std::string signedInAs() const { return isSignedIn_ ? player_ : ""; }
    void signIn();
    void signOut();

    CloudFile file_;
    std::string memo_;  // the file with the name of who is signed in
    std::string player_;
    bool isSignedIn_ = false;
    bool online_ = true;
    bool jammed_ = false;
    bool isUnusable_ = false;  // the file; it is tried again with the next call
    Calls waiting_;
    Listeners listeners_;
};
