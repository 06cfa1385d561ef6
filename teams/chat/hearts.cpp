#include "teams/chat/hearts.h"

#include "cloud/data_save.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "teams/membership/joining.h"
#include "teams/widgets/looks.h"

namespace {

std::optional<HeartGift> waitingIn(const ChatEntry& entry) {
    const auto gift = HeartGift::read(entry.text);
    const bool isOwn = gift && gift->asker == UserID && entry.poster != UserID;
    return isOwn && !gift->accepted && LBTeamDetailsNew.contains(gift->team) ? gift : std::nullopt;
}

}  // namespace

bool checkCanPost(Node* window) {
    if (!checkOnline(window)) return false;
    if (isUserMemberOfTeam(UserID)) return true;
    showTeamMSG(window, "Please refresh data, you are not a member!");
    return false;
}

double secondsUntilNextRequest() {
    constexpr double day = 86400;
    return timeLeft(askForHeartSlot, day);
}

void askForHearts() {
    SaveTimeCommon(askForHeartSlot);
    DataSave::LBChatSendMsg(ownTeamId(), heartRequest, UserID);
}

void giveHeart(const std::string& asker, const std::string& request, Node* button, Node* window) {
    const OneFlush together;
    DECHearts(1, true);
    INCCoin(coinsForHelp);
    CoinAddEffect(button, window);
    DataSave::LBChatSendMsg(ownTeamId(), HeartGift{asker, request, ownTeamId()}.text(), UserID);
}

void fetchGifts() {
    // A gift whose team has a new leader by now comes again, under the same key but with the team's new id.
    std::erase_if(LBTChatHeartRequest, [](const auto& entry) {
        const auto gift = HeartGift::read(entry.second.text);
        return gift && !gift->accepted && !LBTeamDetailsNew.contains(gift->team);
    });
    DataSave::LBChatReadAllHeartReqest();
}

Texts waitingGifts() {
    Texts keys;
    for (const auto& [key, entry] : LBTChatHeartRequest) {
        if (waitingIn(entry)) keys.push_back(key);
    }
    return keys;
}

bool hasRoomForHeart() { return getHearts() < mostHearts && !hasUnlimitedHearts(); }

void acceptGift(const std::string& key, Node* button, Node* window) {
    const auto found = LBTChatHeartRequest.find(key);
    auto gift = found == LBTChatHeartRequest.end() ? std::nullopt : waitingIn(found->second);
    if (!gift) return;
    ChatEntry& entry = found->second;
    gift->accepted = true;
    entry.text = gift->text();
    DataSave::LBChatUpdateKey(gift->team, entry.poster, {key}, {entry.text});
    INCHearts(1);
    HeartAddEffect(button, window);
}
