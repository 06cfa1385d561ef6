/*
 * Holds the chat list and, below it, the controls for writing a message or asking for hearts. The
 * flag isWriting_ chooses between the text field with Send and the Chat button with the heart
 * button or its countdown. showButtons turns the flag and the time left into what is visible, and
 * runs after changes to the flag as well as ten times a second.
 */
#include "teams/chat/chat_tab.h"

#include "cloud/data_save.h"
#include "engine/edit_box.h"
#include "foundation/globals.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "teams/chat/chat_list.h"
#include "teams/chat/hearts.h"
#include "teams/membership/joining.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"

#include <cmath>

ChatTab::ChatTab(Window& hub)
    : HubTab(hub),
      list_(add(std::make_unique<ChatList>(hub, *addList(this, 12)))),
      field_(createTextField(this, "FB_Chat_TNameBG.png", {593, 85}, "Type Here...", 50, {145, 88, 78})) {
    // Has to run before the first showButtons, since the button pointers are null until then.
    addButtons();
    // A touch away from the field ends the writing, but the text typed so far stays in the field
    // for the next time.
    listen({.began = [this](const Touch& touch) {
        if (!isNearField(ownPoint(touch.at))) isWriting_ = false;
        showButtons();
        return false;
    }});
    showButtons();
    // The time runs on without a touch, so the countdown and its change back to the heart button
    // need a regular call.
    every(0.1f, [this] { showButtons(); });
}

void ChatTab::addButtons() {
    constexpr Vec2 askAt{555, 83};
    send_ = addButton({885, 81}, 185, "Send", [this] { send(); });

    chat_ = addButton({837, 83}, 240, "Chat", [this] { startWriting(); });
    createTPSprite(chat_, "FB_Chat_CHIcon.png", {47, 38});
    captionOf(chat_)->setBox({140, 40});
    captionOf(chat_)->setPosition(135, 39);

    ask_ = addButton(askAt, 240, "Ask For Heart", [this] { ask(); });
    createTPSprite(ask_, "FB_Chat_HeartIcon.png", {29, 40});
    captionOf(ask_)->setBox({180, 30});
    captionOf(ask_)->setPosition(138, 39);

    // Shares its place with the heart button; showButtons lets at most one of the two be seen.
    countdown_ = createButton(this, "Sc9Pop_GrayBTN.png", askAt, "00:00:00", teamButton(240));
}

void ChatTab::rebuild() { list_->ChatReset(); }

void ChatTab::showButtons() {
    const double left = secondsUntilNextRequest();
    field_->parent()->setVisible(isWriting_);
    send_->setVisible(isWriting_);
    chat_->setVisible(!isWriting_);
    ask_->setVisible(!isWriting_ && left <= 0);
    countdown_->setVisible(!isWriting_ && left > 0);
    captionOf(countdown_)->setText(hoursMinutesAndSeconds(left));
}

// Send counts as near, or touching it would end the writing and hide it under the finger. Around
// the field there is some slack: with a back 600 wide, a point may lie 360 to either side of its
// position.
bool ChatTab::isNearField(Vec2 point) const {
    const Node& back = *field_->parent();
    const Vec2 off = point - back.position();
    return isTapped(this, send_, point) ||
           (std::abs(off.x) <= 0.6f * back.size().width && std::abs(off.y) <= 0.8f * back.size().height);
}

void ChatTab::ask() {
    if (checkCanPost(&hub())) askForHearts();
    // Asking has just started the wait, so the countdown takes the button's place at once.
    showButtons();
}

void ChatTab::startWriting() {
    if (!checkCanPost(&hub())) return;
    isWriting_ = true;
    showButtons();
    field_->focus();
}

void ChatTab::send() {
    if (!checkCanPost(&hub())) return;
    // Focuses the field again before the text is judged, so the player can type on after a refusal
    // as well as after sending. A refused text stays in the field to be changed.
    field_->focus();
    if (!isPlainMessage(field_->text())) return showTeamMSG(&hub(), "Please type proper message to send!");
    DataSave::LBChatSendMsg(ownTeamId(), field_->text(), UserID);
    field_->setText("");
}
