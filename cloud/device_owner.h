#pragma once

#include <string>

// Whose progress is on this device: that of the account whose documents it was merged with. Once that account signs
// out it is nobody's, and the next one inherits it. What the cloud doesn't keep, such as hearts and events, always
// stays with the device.

void keepDeviceFor(const std::string& account);
void leaveDeviceToNextAccount();

// When an account signs in. Another one's progress gives way and waits here for its owner's return, and the game starts
// over with what this account has.
void handDeviceTo(const std::string& account);
