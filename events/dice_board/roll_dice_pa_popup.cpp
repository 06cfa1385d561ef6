/*
 * Shows the dice board and plays back rolls that are already settled. A tap on Roll has settleRoll
 * take the tokens and pay the gift; then the dice fly, the marker walks and the reward leaves its
 * square, each step started by the one before. The fourth key leads on to the merging of the keys
 * and to the chest. Since the saved state is ahead of the picture during all this, closing the
 * window early loses no gift of a roll.
 */
#include "events/dice_board/roll_dice_pa_popup.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "events/dice_board/dice_chest.h"
#include "events/dice_board/key_box.h"
#include "events/widgets/count_bar.h"
#include "events/widgets/how_to.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"

#include <algorithm>

namespace {

constexpr int aboveBoard = 10;
constexpr int dimmed = 150;
// DiceEffect waits for the sum of both, 3 seconds, before the marker sets off, so the dice are
// gone by then.
constexpr float diceFly = 2, diceLie = 1;  // seconds

struct Tree {
    Vec2 at;
    bool mirrored = false;
    float turn = 0;
};
constexpr Tree trees[] = {{{1139, 57}}, {{-16, 27}, true, 8}, {{888, -112}, true, -17}, {{292, -148}}};

const HowToPage rules{.steps = {{"RDE_HintPic0.png", {221, 187}, "Complete Any Level"},
                                {"RDE_HintPic1.png", {403, 510}, "Earn Whisker"},
                                {"RDE_HintPic2.png", {867, 494}, "Roll The Dice"},
                                {"RDE_HintPic3.png", {897, 157}, "Win Amazing Rewards"}},
                      .arrows = {{"RDE_HintArraw0.png", {207, 370}, -20, 1},
                                 {"RDE_HintArraw0.png", {595, 521}, 30, 0.95f},
                                 {"RDE_HintArraw0.png", {898, 296}, 120, 0.85f}},
                      .promptOutlineWidth = 2};

void plant(Node* board, const Tree& tree) {
    constexpr float sway = 0.4f;
    Node* const trunk = createTPSprite(board, "RDE_PA_Tree1.png", tree.at, 9);
    trunk->setScale(tree.mirrored ? -1 : 1, 1);
    trunk->setRotation(tree.turn);
    for (int part = 2; part <= 9; ++part) {
        // The parts are children of the trunk, so they take on its mirroring and its turn.
        Node* const leaf = createTPSprite(trunk, formatted("RDE_PA_Tree%d.png", part), middleOf(trunk));
        // A new angle is drawn every 0.4 seconds and reached in the same time, so the leaf doesn't
        // pause between two turns.
        leaf->every(sway, [leaf] { leaf->run(rotateTo(randomBetween(-2, 2), sway)); });
    }
}

// It tumbles in from the side, lies still for a moment, and is gone.
void throwDie(Node* board, int face, Vec2 from, Vec2 to) {
    constexpr auto faces = "RDE_DiceAnim%d.png";
    const bool fromLeft = from.x < to.x;
    Animation tumbling = pictures().animation(faces, 1, 6, 0.05f);
    // A die from the right turns the other way, so its pictures run backwards too.
    if (!fromLeft) std::ranges::reverse(tumbling.pictures);

    MSSprite* const die = createTPSprite(board, formatted(faces, 1), from, aboveBoard);
    die->setScale(0.6f);
    die->run(forever(both(rotateBy(fromLeft ? -360 : 360, 0.5f), play(tumbling))));
    die->run(jumpTo(to, 100, diceFly).eased(Ease::BackInOut));
    die->after(diceFly, [die, face, to] {
        // The tumbling is endless and has to be stopped here, or it would go on turning the die
        // and changing its face.
        die->stopMotions();
        die->setPosition(to);
        die->setRotation(0);
        die->setTexture(formatted(faces, face));
        die->run(seq(wait(diceLie), remove()));
    });
}

}  // namespace

RollDicePAPopup::RollDicePAPopup() {
    // This must come before the chest is drawn, because drawChestGifts copies the amounts out of
    // the list, and they are 0 until the first draw. It also deals the squares that are still at
    // -1.
    RD_SETRandomRewards();
    chest_ = drawChestGifts();
    picture("RDE_PABG.png", middle);
    for (const Tree& tree : trees) plant(root(), tree);
    keyBox_ = root()->add(std::make_unique<KeyBox>(), 2);
    board_.emplace(root());
    addButtons();
    countersInCorner();
}

void RollDicePAPopup::addButtons() {
    closeButton({80, 59}, "RDE_BackBTN.png")->setZ(aboveBoard);
    onTap(
        picture("RDE_InfoBTN.png", {240, 582 + HeightAdjust / 2}, aboveBoard), [this] { showHint(); }, atOnce);
    roll_ = button("Sc9Pop_GreenBTN.png", {990, 59}, "Roll", [this] { roll(); },
                   {.size = {220, 90}, .letters = 50, .outline = Colour{13, 94, 16}, .pace = atOnce});
    roll_->setZ(aboveBoard);
    roll_->setIdentity(hint::diceRoll);
    // Dimming is only a sign for the player. What a tap does is decided in roll(), which shows the
    // hint when tokens are short.
    roll_->setOpacity(canRollDice() ? 255 : dimmed);

    // The purse is placed by the top edge of the Roll button, so the button has to exist first.
    Node* const purse = picture("RDE_TokenInfo.png", {990, roll_->box().maxY() + 10}, aboveBoard);
    purse->setAnchor({0.5f, 0});
    createTPSprite(purse, "RDE_TokenIcon.png", {10, purse->size().height / 2});
    tokens_ = writeText(purse, "", middleOf(purse, {12, 0}), {fonts::button, 40, {125, 40}, {0, 98, 159}});
    showTokens();
}

// The board is there at once.
void RollDicePAPopup::enter() {
    if (WalkThroughHint::running()) showHint();
    // The keys stay saved until the chest is claimed, so a player who left before that gets the
    // chest again here.
    checkRDKeysCollected();
}

void RollDicePAPopup::showHint() { HowTo::showHint(*this, rules); }

void RollDicePAPopup::showTokens() { tokens_->setText(countText(RD_GetEarnToken(), tokensPerRoll)); }

void RollDicePAPopup::roll() {
    if (!canRollDice()) return showHint();
    const int firstDie = randomInt(1, 6);
    // The tokens are already taken when this returns, so showTokens below writes the lower number
    // while the dice still fly.
    DiceEffect(settleRoll(firstDie, randomInt(1, 6)));
    showTokens();
    roll_->setOpacity(dimmed);
}

void RollDicePAPopup::DiceEffect(const DiceRoll& thrown) {
    throwDie(root(), thrown.dice[0], {-WidthAdjust - 100, 600}, {455, 240});
    throwDie(root(), thrown.dice[1], {IPAD_WIDTH + WidthAdjust + 100, 600}, {697, 244});
    after(1, [] { playSound("OFFER POPUP SPARKLE.mp3", false); });
    // The roll is captured by value: the reference points to a temporary of roll(), which is gone
    // long before the marker walks.
    const auto walk = [this, thrown] {
        const float walking = board_->moveMarker(thrown.from, thrown.to);
        root()->run(seq(wait(walking), call([this, thrown] { RewardCollectEffect(thrown); }), wait(0.8f)));
    };
    root()->run(seq(wait(diceFly + diceLie), call(walk), wait(2)));
}

void RollDicePAPopup::RewardCollectEffect(const DiceRoll& thrown) {
    // Without tokens for another roll the button stays dimmed.
    if (canRollDice()) roll_->run(seq(wait(0.5f), fadeTo(255, 0.02f)));
    if (thrown.found == SquareHolds::Nothing) return;
    playSound("COIN ADD SPARKLE.mp3", false);
    MSSprite* const reward = board_->rewardOn(thrown.to);
    if (thrown.found == SquareHolds::Key) {
        reward->setVisible(false);
        ItemAddEffect2(reward, this, "RDEReward_Key.png", keyBox_->keyIcon(), false);
        // settleRoll has marked the square as collected, so the count already includes this key.
        keyBox_->showKeys();
        return checkRDKeysCollected();
    }
    const bool surprise = thrown.found == SquareHolds::Surprise;
    if (surprise) board_->unwrapSurprise(thrown.to, thrown.gift);
    // This is only the flight of the gift; settleRoll has granted it.
    const auto fly = [this, gift = thrown.gift](Node& from) { DBAddGifts(gift.code, &from, this); };
    // An unwrapped surprise stays in view for half a second before it flies; a plain reward goes
    // at once.
    reward->run(seq(wait(surprise ? 0.5f : 0), hide(), callWith(fly)));
}

void RollDicePAPopup::checkRDKeysCollected() {
    if (GetMiddleKeyCollected() < chestKeys) return;
    root()->run(seq(keyBox_->merging(), call([this] { completeRewardAction(); })));
}

void RollDicePAPopup::completeRewardAction() {
    // Event gifts are put in just before the chest is shown, and DiceChest gets the same list to
    // show and to pay.
    addEventGiftsTo(chest_);
    add(std::make_unique<DiceChest>(chest_), 100)->onClosed([this] {
        // By the time Collect closes the chest, claimChest has dealt a new board, so both the
        // squares and the key count have to be read again.
        board_->SetupRewards(true);
        keyBox_->showKeys();
    });
}
