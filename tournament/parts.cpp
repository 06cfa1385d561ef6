#include "tournament/parts.h"

#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "tournament/rules_popup.h"
#include "tournament/standing.h"

namespace {

void putAway(Node* panel) {
    panel->stopMotions();
    panel->setVisible(false);
    panel->setScale(0);
}

}  // namespace

ButtonLook tournamentButton(float width, float letters, Colour outline) {
    return {.size = {width, 75}, .letters = letters, .outline = outline, .pace = atOnce};
}

Node* createTournamentClock(Node* parent, Vec2 at) {
    Node* const tag = createTPSprite(parent, "TRMStartPopup_TimerBg.png", at);
    createTPSprite(tag, "TRMStartPopup_TimerClock.png", {12, -5})->setAnchor({0.5f, 0});
    const TextLook look{fonts::text, 25, {95, 25}, tournamentBrown};
    Text* const time =
        writeCountdown(tag, {35, tag->size().height / 2 - 8}, look, tournamentTimeLeft, daysOrHours, "00:00");
    time->setAnchor({0, 0.5f});
    time->setRotation(-15);
    return tag;
}

void addRulesButton(Window& window, Node* parent, Vec2 at) {
    const auto open = [&window] { window.add(std::make_unique<TRM_InfoPopup>(), RulesPopup::overAll); };
    window.onTap(createTPSprite(parent, "TRMStartPopup_Info.png", at), open, atOnce);
}

Node* createPrizePicture(Node* parent, Gift shown, Vec2 at, Size size) {
    Node* const picture = createTPSprite(parent, DBGetGiftImage(shown.code), at);
    if (size.width > 0) picture->setScale(size.width / picture->size().width, size.height / picture->size().height);
    return picture;
}

Node* createBadge(Node* parent, const std::string& text, Vec2 at, Colour colour) {
    Node* const badge = createTPSprite(parent, "TRMLB_CustTargetNum.png", at, 1);
    writeText(badge, text, middleOf(badge), {fonts::text, 20, {38, 20}, colour});
    return badge;
}

std::string amountText(Gift shown) {
    return std::to_string(shown.amount) + (shown.code == gift::unlimitedHearts ? "m" : "");
}

void PeekPanels::add(Node* panel) {
    putAway(panel);
    panels_.push_back(panel);
}

Node* PeekPanels::popOut(int index, float seconds, std::function<void()> afterwards) {
    for (Node* const panel : panels_) putAway(panel);
    Node* const panel = panels_.at(static_cast<std::size_t>(index));
    panel->setVisible(true);
    panel->run(seq(scaleTo(1, 0.5f).eased(Ease::BackInOut), wait(seconds), hide(), call(std::move(afterwards))));
    return panel;
}
