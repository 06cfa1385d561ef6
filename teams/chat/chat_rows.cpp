/*
 * Builds the chat's rows, one call for one line or one join request, and keeps nothing between
 * calls. Messages and heart requests share addSpoken, which places the box and the avatar
 * according to who posted. Where a row has something to tap, its node goes back to the caller, who
 * connects the tap.
 */
#include "teams/chat/chat_rows.h"

#include "cloud/players_and_teams.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"

namespace {

constexpr Colour darkGreen{20, 106, 12};

bool isOwn(const ChatLine& line) { return line.poster == UserID; }

// Puts a box on a row of its own, on its poster's side and beside their avatar.
Node* addSpoken(RowList& list, const ChatLine& line, std::unique_ptr<Node> box) {
    // The strip at the row's edge that belongs to the avatar. A box 400 wide gets its middle at 62
    // + 200 = 262, so it begins at 62, while the avatar's middle is at 31.
    constexpr float margin = 62;
    const auto [width, height] = box->size();
    Node* const row = list.addRow(height);
    // Mirrors a distance from the left edge for the player's own lines: in a row 800 wide, 31
    // becomes 769.
    const auto fromSide = [&](float x) { return isOwn(line) ? row->size().width - x : x; };
    box->setPosition(fromSide(margin + width / 2), height / 2);
    createAvatar(row, line.poster, {fromSide(margin / 2), height / 2}, 56);
    // The box belongs to the row from here on, so callers that go on filling it must use the
    // pointer returned, not their own.
    return row->add(std::move(box));
}

Text* writeSmall(Node* parent, const std::string& text, Vec2 at, float width, Colour colour) {
    return writeLine(parent, text, at, 25, width, colour, Across::Centre, fonts::system);
}

Node* addSmallButton(Node* box, const std::string& picture, Vec2 at, const std::string& caption) {
    Node* const button = createTPSprite(box, picture, at);
    const auto [width, height] = button->size();
    writeSmall(button, caption, {width / 2, height / 2 + 3}, width - 14, ink::white)->setBold(true);
    return button;
}

void addHeartCount(Node* box, Vec2 at, int hearts) {
    Node* const back = createTPSprite(box, "FB_ChatHeartReqPrgBack.png", at);
    const Vec2 middle{back->size().width / 2, back->size().height / 2};
    // 3 hearts of 5 make 60 percent. The cast keeps the division from dropping its fraction.
    createBar(back, "FB_ChatHeartReqPrg.png", middle)->setPercent(100 * static_cast<float>(hearts) / heartsPerRequest);
    createTPSprite(back, "FB_ChatHeartReqHeart.png", {0, middle.y});
    writeSmall(back, formatted("%d/%d", hearts, heartsPerRequest), middle, 100, ink::white);
}

}  // namespace

// The width comes from the bubble's picture and the height from the text, so the text has to be
// written before the bubble can be sized.
void addMessageRow(RowList& list, const ChatLine& line) {
    constexpr Colour faint{170, 96, 122};
    constexpr float side = 18, heading = 30, foot = 10;
    auto bubble = SC9Sprite::create(isOwn(line) ? "FB_TMChatBoxR1.png" : "FB_TMChatBoxL1.png");
    const float width = bubble->picture().size.width;
    const TextLook look{
        .font = fonts::system, .size = 22, .box = {width - 2 * side, 0}, .colour = {0, 0, 0}, .across = Across::Left};
    Text* const words = writePlayerText(bubble.get(), line.text, {side, foot}, look);
    words->setAnchor({0, 0});
    // Text 52 high gives 10 + 52 + 30 = 92: the foot below it, the heading with name and time
    // above it.
    const float height = foot + words->inkSize().height + heading;
    bubble->setScale9PrefSize({width, height});
    writeName(bubble.get(), nameOf(line.poster), {side, height - 18}, 22, width / 2, faint);
    writeName(bubble.get(), timeOfPost(line.key), {width - side, height - 18}, 19, width / 4, faint, Across::Right);
    // Comes after the sizing, as addSpoken takes the row's height and the box's place from the
    // bubble's size.
    addSpoken(list, line, std::move(bubble));
}

void addNoticeRow(RowList& list, const ChatLine& line) {
    constexpr int wholeNotice = 60;  // letters
    constexpr float size = 35;
    // One notice text gets the first box and green letters; other notices share the second box and
    // the red.
    const bool isWelcome = line.text == notice::joined;
    Node* const box = list.addRow(MSSprite::create(isWelcome ? "FB_TMChatJoinBox1.png" : "FB_TMChatJoinBox2.png"));
    writeName(box, noticeText(line), {20, box->size().height - size / 2}, size, 300,
              isWelcome ? Colour{23, 157, 46} : Colour{186, 76, 86}, Across::Left, wholeNotice);
}

// Name and request text swap sides with the poster: on the player's own request the name stands
// right and the text left, on others' the reverse.
Node* addHeartRequestRow(RowList& list, const ChatLine& line) {
    const bool own = isOwn(line);
    Node* const box =
        addSpoken(list, line, MSSprite::create(own ? "FB_ChatHeartReqBackR.png" : "FB_ChatHeartReqBackL.png"));
    const auto [width, height] = box->size();
    const Vec2 left{16, height - 13}, right{width - 16, height - 13};
    writeName(box, nameOf(line.poster), own ? right : left, 20, width * 0.35f, ink::white,
              own ? Across::Right : Across::Left);
    // Shows the text up to its first full stop: "Help me.123" would read "Help me". Without a full
    // stop, find gives npos and substr takes the whole text.
    writeName(box, line.text.substr(0, line.text.find('.')), own ? left : right, 20, 180, darkGreen,
              own ? Across::Left : Across::Right);
    writeSmall(box, "Heart received.", {width / 2 - 25, height - 42}, 200, {175, 109, 131});
    addHeartCount(box, {width / 2 - 25, 25}, line.hearts);

    const Vec2 buttonAt{width - 54, 37};
    // An own request keeps its button whatever its hearts, so the mailbox can be opened from it
    // even at 5 of 5.
    if (own) return createTPSprite(box, "FB_ChatHeartReqInfo.png", buttonAt);
    if (!line.isAnswered && line.hearts < heartsPerRequest) {
        return addSmallButton(box, "FB_ChatHeartReqSend.png", buttonAt, "Send");
    }
    // A request that is both answered and full reads "Sent". The null tells the caller to connect
    // no tap, although a picture of a button is there.
    addSmallButton(box, "FB_ChatHeartReqSendDisable.png", buttonAt, line.isAnswered ? "Sent" : "Full");
    return nullptr;
}

YesAndNo addJoinRequestRow(RowList& list, const std::string& asker) {
    constexpr int nameAndLevel = 40;  // letters
    Node* const box = list.addRow(MSSprite::create("FB_PrivateTeamJoinReqBox.png"));
    const auto [width, height] = box->size();
    // An asker without a player record gets the level that a fresh PlayerRecord has.
    const int level = findPlayer(asker).value_or(PlayerRecord{}).level;
    writeName(box, formatted("%s(lv.%d)", nameOf(asker).c_str(), level), {width / 2, height - 15}, 22, width - 30,
              darkGreen, Across::Centre, nameAndLevel);
    writeLine(box, "want's to join the team, approve?", {width / 2, height - 36}, 22, width - 30, darkGreen,
              Across::Centre, fonts::system);
    // The order in the braces must follow YesAndNo, yes first, though on the box Yes stands to the
    // right of No.
    return {addSmallButton(box, "FB_PrivateTeamJoinReqBox_Yes.png", {width / 2 + 80, 24}, "Yes"),
            addSmallButton(box, "FB_PrivateTeamJoinReqBox_No.png", {width / 2 - 80, 24}, "No")};
}
