/*
 * Fills a scrolling list with the chat and the join requests, and carries out the player's taps on
 * their rows. When the chat or the records signal a change, checkChatUpdate builds the wanted
 * lines and askers afresh, compares them with the ones last shown, and has sortChat remake the
 * rows if they differ. Taps are first noted in helped_, answered_ and admitted_, and the same
 * check lays these notes over the records, so a row changes without waiting for the back end.
 */
#include "teams/chat/chat_list.h"

#include "cloud/records.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/translation.h"
#include "teams/chat/chat_rows.h"
#include "teams/chat/fb_mail_box.h"
#include "teams/chat/hearts.h"
#include "teams/membership/joining.h"
#include "teams/widgets/looks.h"

#include <algorithm>
#include <span>

namespace {

constexpr std::size_t linesAtOnce = 40;

bool holds(const Texts& texts, const std::string& text) { return std::ranges::count(texts, text) > 0; }

}  // namespace

ChatList::ChatList(Window& hub, RowList& list) : hub_(hub), list_(list) {
    list_.stopDeadAtEnds();
    updateEveryFrame();
}

// Clearing answered_ empties admitted_ too, since the check drops admitted ids that are not among
// the answered. helped_ stays, so requests already helped still count as answered. Without lines
// and askers the check finds no difference and the list stays without rows.
void ChatList::ChatReset() {
    lines_.clear();
    askers_.clear();
    answered_.clear();
    mostShown_ = linesAtOnce;
    list_.clear();
    checkChatUpdate();
    list_.scrollToEnd();
}

void ChatList::update(float) {
    // IsChatUpdateInBox stays set while this waits, so a later frame still picks the update up.
    if (isUserMAPUpdating || isTeamMAPUpdating) return;
    if (IsChatUpdateInBox || edition_ != recordsEdition) checkChatUpdate();

    // The offset counts from the bottom end. With content 3000 high, a view of 500 and an offset
    // of 2100, 400 are left above, less than one view, so 40 more lines get their rows.
    const float aboveView = list_.content()->size().height - list_.size().height - list_.offset().y;
    if (mostShown_ >= lines_.size() || aboveView > list_.size().height) return;
    // Rows come in above the view, which this offset leaves out, so going back to it keeps the
    // same lines in sight.
    const Vec2 offset = list_.offset();
    mostShown_ += linesAtOnce;
    sortChat();
    list_.scrollTo(offset);
}

void ChatList::checkChatUpdate() {
    IsChatUpdateInBox = false;
    edition_ = recordsEdition;
    std::vector<ChatLine> lines = linesOf(LBTChatDetailsNew);
    for (ChatLine& line : lines) line.isAnswered |= holds(helped_, line.key);
    Texts askers = joinRequests();
    // An answer is forgotten once its request has left the records, so the same player can ask
    // again later. admitted_ is pruned after it because it depends on what is left in answered_.
    std::erase_if(answered_, [&](const std::string& asker) { return !holds(askers, asker); });
    std::erase_if(admitted_, [&](const std::string& id) { return !holds(answered_, id) || isUserMemberOfTeam(id); });
    for (const auto& asker : answered_) std::erase(askers, asker);
    if (lines == lines_ && askers == askers_) return;

    // Compares the keys alone: a request going from 2 to 3 hearts remakes the rows, but doesn't
    // scroll to the end or go back to the newest 40 lines.
    const bool hasNewRow = askers != askers_ || !std::ranges::equal(lines, lines_, {}, &ChatLine::key, &ChatLine::key);
    lines_ = std::move(lines);
    askers_ = std::move(askers);
    if (hasNewRow) mostShown_ = linesAtOnce;
    sortChat();
    if (hasNewRow) list_.scrollToEnd();
}

void ChatList::sortChat() {
    list_.clear();
    list_.addRow(1);  // the gap after it is the margin
    for (const ChatLine& line : std::span(lines_).last(std::min(mostShown_, lines_.size()))) addChat(line);
    for (const auto& asker : askers_) addTeamJoinRequest(asker);
    list_.addRow(1);
}

void ChatList::addChat(const ChatLine& line) {
    if (line.kind == ChatLine::Kind::Message) return addMessageRow(list_, line);
    if (line.kind == ChatLine::Kind::Notice) return addNoticeRow(list_, line);
    Node* const button = addHeartRequestRow(list_, line);
    if (!button) return;
    // The line is captured by copy, as lines_ is replaced by later checks while the row still
    // waits for its tap.
    const auto react = [this, line, button] {
        if (line.poster != UserID) return sendHeart(line, button);
        if (checkOnline(&hub_)) hub_.add(std::make_unique<FB_MailBox>(), 10000);
    };
    list_.onTap(button, react, atOnce);
}

void ChatList::sendHeart(const ChatLine& request, Node* button) {
    if (!checkCanPost(&hub_)) return;
    if (getHearts() < 1) return showTeamMSG(&hub_, "You don't have enough heart to send.");
    // Must come before checkChatUpdate, which clears the list and with it the button that the
    // effect starts from.
    giveHeart(request.poster, request.key, button, &hub_);
    showTeamMSG(&hub_, "Congratulation! you got 500 coins for help.");
    helped_.push_back(request.key);
    checkChatUpdate();
}

void ChatList::addTeamJoinRequest(const std::string& asker) {
    const auto [yes, no] = addJoinRequestRow(list_, asker);
    list_.onTap(
        yes, [this, asker] { ChatTeamJoinReqPressed(asker, true); }, atOnce);
    list_.onTap(
        no, [this, asker] { ChatTeamJoinReqPressed(asker, false); }, atOnce);
}

void ChatList::ChatTeamJoinReqPressed(const std::string& asker, bool yes) {
    if (!checkOnline(&hub_)) return;
    if (yes && isUserMemberOfTeam(asker)) {
        showTeamMSG(&hub_, nameOf(asker) + " " + MultiLanguage("has already joined another team."));
    } else if (yes) {
        // Counts in the yeses that the records don't show yet. A full team leaves the request
        // unanswered, so its row stays.
        if (isTeamFull(UserID, static_cast<int>(admitted_.size()))) return showTeamMSG(&hub_, "This Team is Full!");
        admit(asker);
        admitted_.push_back(asker);
    }
    // Reached by a no, by a yes, and by a yes to somebody who has joined elsewhere: in each case
    // the request is done with.
    answered_.push_back(asker);
    dropJoinRequests(answered_);
    checkChatUpdate();
}
