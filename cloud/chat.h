#pragma once

#include <map>
#include <optional>
#include <string>

// A team's chat. It carries what the members type, notices about them, and the hearts that they ask for and give.

struct ChatEntry {
    std::string poster;  // a player's id
    std::string text;

    bool operator==(const ChatEntry&) const = default;
};
// By key: the time of posting in seconds since 1970, perhaps with a fraction.
using Chat = std::map<std::string, ChatEntry>;

inline Chat LBTChatDetailsNew;  // all that has come since the last reload
// What the chat box hasn't shown yet. It waits as long as the flag is set, which the box clears.
inline Chat LBTChatTemp;
inline bool IsChatUpdateInBox = false;
inline Chat LBTChatHeartRequest;      // the gifts for the player, from any team
inline bool IsLBChatListner = false;  // the app reports the chat of the team in the setting "TeamChatListner"

void forgetChat();  // but not the gifts

// Texts with a meaning of their own. The poster of a notice is the player that it is about.
namespace notice {
constexpr auto joined = "joined the team....";
constexpr auto left = "left the team....";
constexpr auto leaderLeft = "Leader has left the team....";
constexpr auto newLeader = "has become the new leader....";
}  // namespace notice
bool isNotice(const std::string& text);
constexpr auto heartRequest = "Requesting hearts....";

// A heart given in answer to a request: "Heart Sent(asker){request}[team]", with "Heart Accept" behind it once taken.
struct HeartGift {
    std::string asker;
    std::string request;  // its key in the chat
    std::string team;
    bool accepted = false;

    // Nothing unless the whole text has this form.
    static std::optional<HeartGift> read(const std::string& text);
    std::string text() const;
};
