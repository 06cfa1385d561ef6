/*
 * Lists the gifts waiting for the player, with a button on each row to take its heart. The window
 * asks for the gifts when it is made, then a repeating task confirms those already taken and
 * remakes the rows whenever the waiting keys differ from shown_. Taking a gift therefore removes
 * no row itself; the next comparison does.
 */
#include "teams/chat/fb_mail_box.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"
#include "teams/chat/chat_lines.h"
#include "teams/chat/hearts.h"
#include "teams/widgets/fb_loading.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/ranked_rows.h"

FB_MailBox::FB_MailBox()
    : TeamWindow("Mail Box", {640, 505}, {568, 41}, {865, 535}),
      list_(LongList::createOnBacking(root(), {567, 290}, {576, 425}, {578, 418}, 2)),
      nothing_(writeLine(root(), "Your Mail Box is empty", {567, 290}, 35, 500)) {
    picture("FB_MS_ScrollLowerShadow.png", {567, 91});
    nothing_->setVisible(false);
    fetchGifts();
    // Gifts known from before are shown at once. With none, the loading cover comes first and the
    // watching starts from its callback.
    if (LBTChatHeartRequest.empty()) {
        FB_Loading::cover(*this, FB_Loading::fetching, 2, [this] { watchGifts(); });
    } else {
        watchGifts();
    }
}

void FB_MailBox::enter() { enterAtOnce(); }

// A row that was accepted stays while its heart takes off.
void FB_MailBox::watchGifts() {
    AddItemIntoScroll();
    every(0.1f, [this] {
        confirmTakenGifts();
        // Remaking the rows while the list moves would pull them away in mid-scroll; the
        // difference is still there on a later turn.
        if (!list_->moving() && waitingGifts() != shown_) AddItemIntoScroll();
    });
}

void FB_MailBox::AddItemIntoScroll() {
    shown_ = waitingGifts();
    list_->clear();
    for (const auto& key : shown_) addRow(key);
    nothing_->setVisible(shown_.empty());
}

void FB_MailBox::addRow(const std::string& key) {
    Node* const row = addPanelRow(*list_, "FB_MS_Panel.png");
    const float middleHeight = row->size().height / 2;
    createTPSprite(row, "FB_MS_HeartIMG.png", {39, 41});
    Text* const words =
        writeText(row, "", {90, middleHeight},
                  {.font = fonts::system, .size = 27, .box = {305, 60}, .bold = true, .across = Across::Left});
    words->setAnchor({0, 0.5f});
    // The key comes from waitingGifts, which has just read it from this same map, so at() finds
    // it.
    words->setText(formatted("Your Teammate %s sent you Heart.", nameOf(LBTChatHeartRequest.at(key).poster).c_str()));
    writeName(row, dayOfPost(key), {487, 15}, 15, 90, ink::rust, Across::Centre);
    Node* const button =
        addRowButton(row, {row->size().width / 2 + 207, middleHeight + 10}, "Accept", "FB_MS_AcceptBTN.png");
    // The key is copied into the tap, because shown_ is replaced each time the rows are remade.
    list_->onTap(button, [this, key, button] { AcceptPressed(key, button); },
                 {.before = 0, .after = 0, .clicks = false});
}

void FB_MailBox::AcceptPressed(const std::string& key, Node* button) {
    if (!checkOnline(this)) return;
    // A gift refused for lack of room isn't touched and goes on waiting in the list.
    if (!hasRoomForHeart()) return showTeamMSG(this, "Your heart is full");
    acceptGift(key, button, this);
    // Keeps the list busy for 0.6 seconds, during which watchGifts leaves the rows, and the button
    // that the heart flies from, in place.
    list_->run(wait(0.6f));
}
