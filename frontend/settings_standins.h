#pragma once

// For the settings, the windows that open from them, and the account on the main menu.
void addSettingsStandIns();
