#pragma once

#include <string>

// Whose progress is on this device: that of the account that signed in last. Once it signs out this is nobody's, and
// the next one inherits it. Hearts and events always stay with the device.

void leaveDeviceToNextAccount();

// When an account signs in. Another one's progress gives way and waits here for its owner's return, and the game starts
// over with what this account has.
void handDeviceTo(const std::string& account);
