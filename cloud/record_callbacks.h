#pragma once

#include "cloud/documents.h"

// Records or chat entries as the app lists them: `keys[i]` and `values[i]` belong to `ids[i]`, which in a chat is the
// poster.
struct Delivery {
    Texts ids;
    std::vector<Texts> keys;
    std::vector<Texts> values;
};

// What the app reports about players, teams and chat; from any thread, like those of foundation/app/host_callbacks.h.
namespace callbacks {

// Whole snapshots. One without the player's own record has it made.
void LBUserDetails(const Delivery&);
void LBTeamDetails(const Delivery&);
// Changes since. A player's fields are merged into the record, a team's replace it.
void LBUserUpdateDetails(const Delivery&);
void LBTeamUpdateDetails(const Delivery&);
void LBTeamRemoveDetails(const Texts& ids);

// An entry that is known already keeps its text.
void LBChatDetails(const Delivery&);
void LBChatUpdateDetails(const Delivery&);
void LBChatReadAllHeartReqest(const Delivery&);

// One of these for every write to a record.
void LBDataUpdateSuccessCB();
void LBDataUpdateFailCB();

}  // namespace callbacks
