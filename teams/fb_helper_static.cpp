/*
 * Keeps the globals of the signed-in account in step with what the host app reports about id,
 * profile and friends. The callbacks hand copies of their arguments to fromCloud, and ids go
 * through takeId, which clears the former account before the device passes to the new one. Logout
 * first saves what the account still holds, then clears the same globals and signs out.
 */
#include "teams/fb_helper_static.h"

#include "cloud/data_save.h"
#include "cloud/device_owner.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "foundation/app/host_app.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_inbox.h"
#include "foundation/globals.h"
#include "foundation/upward.h"
#include "teams/friend_data.h"

#include <algorithm>
#include <ranges>

namespace {

constexpr int mostFriends = 100;

void forgetAccount() {
    UserID = FirstName = LastName = UserEmail = "";
    FBUserDetails.clear();
    FriendDetails.clear();
    getGlobalDataOnce = isDataSyncFirstTime = isDataReadAllDone = false;
    isDataRecoverFail = isWriteDataFail = true;  // for who still waits for its documents
    WhichTournamentStarted = UserTRMScoreCount = 0;
    forgetRecords();
    settings().setBool("isReadAllOnc", false);
    DataSave::forgetWhatWasRead();
}

void takeId(const std::string& id) {
    // The same id reported again must not wipe the running account. From "A" to "B" the old data
    // go first; from no id to "A" nothing is wiped; from "A" to an empty id the data go and the
    // device is handed to nobody.
    if (id == UserID) return;
    if (!UserID.empty()) forgetAccount();
    UserID = id;
    if (!id.empty()) handDeviceTo(id);
}

void takeProfile(const Record& profile) {
    const auto take = [&](const char* key, std::string& global) {
        // An empty value leaves the global as it was.
        if (const std::string value = fieldOf(profile, key); !value.empty()) global = value;
    };
    // The id goes first, since a change of account clears the very globals that are filled below.
    if (const std::string id = fieldOf(profile, "id"); !id.empty()) takeId(id);
    FBUserDetails = profile;
    take("name", FirstName);
    take("name", LastName);
    take("email", UserEmail);
    take("country", UserCountry);
    isSignIn_OutCalled = true;
    callHost("fetchFreinds");
}

void GetFBUserFriendsDetails(const std::vector<Texts>& friends) {
    if (UserID.empty()) return;  // the player has signed out in the meantime
    traceLine("Facebook Login GetFBUserFriendsDetails ===%zu", friends.size());
    // The player and the Chef are put in before the friends, so the check for known ids also skips
    // a friend row that repeats one of them.
    FriendDetails = {{UserID, FirstName, LastName, FirstName, "", true}, {ChefID, "Chef", "", "Chef", "", true}};
    // The limit counts rows received, not rows kept: of 120 friends the first 100 are looked at,
    // and if 3 of those are skipped, 97 join the two fixed rows.
    for (const Texts& one : friends | std::views::take(mostFriends)) {
        // The length is tested first, so that one[0] exists when the id is compared.
        if (one.size() < 4 || std::ranges::count(FriendDetails, one[0], &FriendData::id) > 0) continue;
        FriendDetails.push_back({one[0], one[1], one[1], one[1], one[2]});
    }
    for (const FriendData& row : FriendDetails) DataSave::GetShareInfo(row.id);
}

}  // namespace

// A Game Center login doesn't count here, which also makes Logout do nothing for it.
bool FBHelperStatic::isLoggedIn() { return isAnyLogin() && !isGameCenterLogin; }

void FBHelperStatic::Login() {
    traceLine("internet Fb Login 1");
    if (!demoClass::CheckInternetConnection()) {
        traceLine("internet Fb Login 2");
        return demoClass::ShowInternetMsg();
    }
    traceLine("internet Fb Login 3");
    demoClass::signIn();
}

void FBHelperStatic::Logout() {
    if (!isLoggedIn()) return;
    traceLine("##FB LogOut");
    // Purchases are delivered before the save so that it includes them, and both come before
    // forgetAccount, which empties UserID and the records.
    upward().deliverPurchases();
    DataSave::SaveGlobalData();  // or what was spent since the last save point would come back

    isSignIn = false;
    isSignIn_OutCalled = true;
    leaveDeviceToNextAccount();
    forgetAccount();
    demoClass::signOut();
}

void callbacks::GetSignedInAccountName(const std::string& id) {
    // Captures the id by value, as the caller's string may be gone by the time this runs.
    fromCloud([=] {
        takeId(id);
        logLine("Signed in as %s", id.c_str());
    });
}

void callbacks::FBUserDetails(const Texts& keys, const Texts& values) {
    fromCloud([profile = recordOf(keys, values)] { takeProfile(profile); });
}

void callbacks::FBFriendUserDetails(const std::vector<Texts>& friends) {
    fromCloud([=] { GetFBUserFriendsDetails(friends); });
}
