#pragma once

#include <functional>
#include <string>

// What the app around the game reports comes on threads of its own. Its reports wait here, in order, until the game's
// thread hears them; only then do they change anything.

// From any thread. Everything that one report changes is written in one flush.
void fromHost(std::function<void()> report);
// The same for the sign-in and all that the cloud reports. These wait on while a CloudWaits lives.
void fromCloud(std::function<void()> report);

// On the game's thread, while the saved progress isn't ready to be merged with the cloud's.
class CloudWaits {
public:
    CloudWaits();
    ~CloudWaits();
    CloudWaits(const CloudWaits&) = delete;
    CloudWaits& operator=(const CloudWaits&) = delete;
};

// From any thread: files in this folder come before those of the app's package.
void hostMounts(const std::string& folder);
// From any thread, answered at once: whether there is a real file of this name.
bool hostFindsFile(const std::string& path);
// On the game's thread: hostFindsFile looks where the game looks now.
void showFilesToHost();

// On the game's thread, at the start of every step.
void hearHost();
