/*
 * Moves hearts between team mates by way of chat entries: a request, a gift that names its asker,
 * and the same gift written back as accepted. Taking a gift first saves its key in the player's
 * settings and only then sends the acceptance. Should the gift turn up again unaccepted, the saved
 * key keeps it out of waitingGifts, and confirmTakenGifts sends the acceptance once more instead
 * of paying a second heart.
 */
#include "teams/chat/hearts.h"

#include "cloud/data_save.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/awaited_money.h"
#include "teams/membership/joining.h"
#include "teams/widgets/looks.h"

#include <algorithm>

namespace {

// The keys of the gifts whose heart the player has got, as long as the app hasn't shown them as accepted.
std::string takenKey() { return "GiftsTaken_" + UserID; }
Texts takenGifts() { return readRequests(settings().getString(takenKey())); }

void saveTakenGifts(const Texts& keys) {
    settings().setString(takenKey(), requestsText(keys));
    settings().flush();
}

// A gift waits when it is meant for this player, was posted by somebody else, isn't accepted yet
// and belongs to a team that the records know. It doesn't look at the taken keys; waitingGifts
// does that.
std::optional<HeartGift> waitingIn(const ChatEntry& entry) {
    const auto gift = HeartGift::read(entry.text);
    const bool isOwn = gift && gift->asker == UserID && entry.poster != UserID;
    return isOwn && !gift->accepted && LBTeamDetailsNew.contains(gift->team) ? gift : std::nullopt;
}

// The entry goes, so that whatever comes under its key is the app's own word on it.
void sendAcceptance(const std::string& key, HeartGift gift) {
    gift.accepted = true;
    // Reads the poster from the entry, so it must stay ahead of the erase.
    DataSave::LBChatUpdateKey(gift.team, LBTChatHeartRequest.at(key).poster, {key}, {gift.text()});
    LBTChatHeartRequest.erase(key);
}

}  // namespace

bool checkCanPost(Node* window) {
    if (!checkOnline(window)) return false;
    if (isUserMemberOfTeam(UserID)) return true;
    showTeamMSG(window, "Please refresh data, you are not a member!");
    return false;
}

// Asked 6 hours ago, 21600 of the 86400 seconds are gone and 64800 are left.
double secondsUntilNextRequest() {
    constexpr double day = 86400;
    return timeLeft(askForHeartSlot, day);
}

void askForHearts() {
    // The wait counts from the tap, not from the arrival of the message.
    SaveTimeCommon(askForHeartSlot);
    DataSave::LBChatSendMsg(ownTeamId(), heartRequest, UserID);
}

void giveHeart(const std::string& asker, const std::string& request, Node* button, Node* window) {
    const OneFlush together;
    DECHearts(1, true);
    INCCoin(coinsForHelp);
    awaitedCoins.add(coinsForHelp);
    CoinAddEffect(button, window);
    DataSave::LBChatSendMsg(ownTeamId(), HeartGift{asker, request, ownTeamId()}.text(), UserID);
}

void fetchGifts() {
    // A gift whose team has a new leader by now comes again, under the same key but with the team's new id.
    std::erase_if(LBTChatHeartRequest, [](const auto& entry) {
        const auto gift = HeartGift::read(entry.second.text);
        // Accepted gifts are kept, because confirmTakenGifts needs to see them before it can
        // forget their keys.
        return gift && !gift->accepted && !LBTeamDetailsNew.contains(gift->team);
    });
    DataSave::LBChatReadAllHeartReqest();
}

void confirmTakenGifts() {
    Texts taken = takenGifts();
    // Walks a copy of its own, as taken loses keys inside the loop.
    for (const auto& key : takenGifts()) {
        const auto entry = LBTChatHeartRequest.find(key);
        // No entry means no word from the app yet, so the key is kept for a later call.
        if (entry == LBTChatHeartRequest.end()) continue;
        if (const auto gift = HeartGift::read(entry->second.text); gift && !gift->accepted) {
            // Erases the entry from the map, so the iterator must not be used after this. The key
            // stays saved until the gift is seen as accepted.
            sendAcceptance(key, *gift);
        } else {
            std::erase(taken, key);
            saveTakenGifts(taken);
        }
    }
}

Texts waitingGifts() {
    const Texts taken = takenGifts();
    Texts keys;
    for (const auto& [key, entry] : LBTChatHeartRequest) {
        if (waitingIn(entry) && std::ranges::count(taken, key) == 0) keys.push_back(key);
    }
    return keys;
}

// With unlimited hearts a gift would add nothing, so that counts as having no room and the gift is
// kept for later.
bool hasRoomForHeart() { return getHearts() < mostHearts && !hasUnlimitedHearts(); }

void acceptGift(const std::string& key, Node* button, Node* window) {
    // Stops a second tap on the same row: after the first, the key is among the taken and no
    // longer waits. It also ensures that the entry read below exists.
    if (std::ranges::count(waitingGifts(), key) == 0) return;
    {
        // The key and the heart are saved under one OneFlush, whose block ends before the effect
        // and the message.
        const OneFlush together;
        Texts taken = takenGifts();
        taken.push_back(key);
        saveTakenGifts(taken);
        INCHearts(1);
    }
    HeartAddEffect(button, window);
    sendAcceptance(key, *waitingIn(LBTChatHeartRequest.at(key)));
    DataSave::LBChatReadAllHeartReqest();
}
