#pragma once

// How the reading and writing of the player's cloud copy went. The screen that waits for a result clears its flag.

// The belongings were read since the player signed in or came back to the game, or the account has none yet. Until then
// they aren't written.
inline bool getGlobalDataOnce = false;
inline bool isDataSyncFirstTime = false;  // they have just come, and the full sync that follows a sign-in is due

inline bool isDataRecover = false;           // another document was merged
inline bool isDataRecoverFail = false;       // any read failed
inline bool isDataRecoverFailNoDoc = false;  // the account has no "GlobalData"
inline bool isDataReadAllDone = false;
inline bool isDataOutdated = false;   // the player has come back since, and another device may have been in use
inline bool isWriteDataDone = false;  // these two answer writeAllData only
inline bool isWriteDataFail = false;
