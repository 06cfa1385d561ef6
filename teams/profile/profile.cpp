/*
 * Sends the player's name, picture and frame, and tells whether the record holds them yet.
 * saveProfile() gives both steps to an awaited write, as the action and as the test of its
 * success.
 */
#include "teams/profile/profile.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "foundation/globals.h"

namespace {

// isSaved() compares by position, so the order must stay that of valuesOf().
const Texts fields{"AvtarPic", "AvtarFrame", "DisplayName"};

Texts valuesOf(const Profile& profile) {
    return {std::to_string(profile.avatar), std::to_string(profile.frame), profile.name};
}

void send(const Profile& profile) {
    DataSave::LBUpdateUser(UserID, fields, valuesOf(profile));
    const auto team = ownTeam();
    // isSaved() looks at the player's record alone, so this second write isn't waited for.
    if (team && team->hasMember(UserID)) DataSave::LBUpdateTeam(team->id, {UserID}, {profile.name});
}

}  // namespace

bool isSaved(const Profile& profile) {
    Texts stored;
    for (const auto& field : fields) stored.push_back(fieldOf(LBUserDetailsNew, UserID, field));
    return stored == valuesOf(profile);
}

void saveProfile(Node& window, const Profile& profile, Outcome ended) {
    const Write write{"UpdateProfile", [profile] { send(profile); }, [profile] { return isSaved(profile); }};
    AwaitedWrite::start(window, write, [name = profile.name, ended = std::move(ended)](bool done) {
        if (done && FBUserDetails.contains("name")) FBUserDetails["name"] = name;
        ended(done);
    });
}
