/*
 * Shows the goals on a panel and then sends them away by the clock alone, with touches and the
 * back key swallowed meanwhile. The constructor sets the whole course: createPopup fills rows_,
 * PopupEnter plays them in, flyIcons is called after one second and PopupExitEffect after two.
 * These steps share rows_, so the rows must exist before the others run. At the end the popup
 * removes itself and tells the booster strip, its parent, to begin the level.
 */
#include "levelplay/target_popup.h"

#include "engine/particles.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "leveldata/goals.h"
#include "levelplay/play_scene.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_pa_top_panel.h"

#include <array>

namespace {
constexpr const char* dimmer = "Complete_PopupBg.png";
constexpr const char* panelPicture = "TargetPanel.png";
constexpr const char* titlePicture = "TargetTitleImg.png";

// Goals that forbid something have their own icon in the top bar, so flyIcons sends them to
// another place and bends their path the other way.
bool isRestriction(int kind) {
    return kind == Goal::NoDustbin || kind == Goal::NoLostCustomer || kind == Goal::NoBurning;
}

std::string getGoalIMGSS(int kind) {
    switch (kind) {
        case Goal::Customers:
            return "PT_NSS_CustGoal.png";
        case Goal::Coins:
            return "PT_NSS_CoinGoal.png";
        case Goal::NoDustbin:
            return "PT_NSS_DbinGoal.png";
        case Goal::NoLostCustomer:
            return "PT_NSS_DLooseGoal.png";
        case Goal::NoBurning:
            return "PT_NSS_NBurnGoal.png";
        case Goal::Likes:
            return "PT_NSS_Like.png";
        case Goal::Dishes:
            return "PT_NSS_Dish.png";
        default:
            return "PT_NSS_Time.png";
    }
}
// What an icon sheds on its way to the top bar.
std::array<const char*, 2> sparksOf(int kind) {
    switch (kind) {
        case Goal::Likes:
        case Goal::Dishes:
            return {"JX2_TargetParticle.plist", "JX2_TargetTail.plist"};
        case Goal::NoDustbin:
            return {"JX2_TargetParticle_GreenStar.plist", "JX2_TargetTail_GreenRound.plist"};
        default:
            return {"JX2_TargetParticle_YellowStar.plist", "JX2_TargetTail_YellowCircle.plist"};
    }
}
}  // namespace

// Reads LevelGoalType, so the goals of the level must be set before this is called. The icons of
// the limits are listed too, though createPopup leaves them out.
std::vector<std::string> TargetPopup::laterPictures() {
    std::vector<std::string> names{dimmer, panelPicture, titlePicture};
    for (const int kind : LevelGoalType) names.push_back(getGoalIMGSS(kind));
    return names;
}

TargetPopup::TargetPopup() {
    createPopup();
    listen({.began = [](const Touch&) { return true; }, .swallows = true});
    onBackKey([] { return true; });
    PopupEnter();
    after(1, [this] { flyIcons(); });
    after(2, [this] { PopupExitEffect(); });
}

void TargetPopup::createPopup() {
    background_ = createBackdrop(this, dimmer);
    panel_ = createTPSprite(this, panelPicture, {568, 320});
    MSSprite* const title = createTPSprite(panel_, titlePicture, {panel_->size().width / 2, 214});
    writeText(title, "TARGET", middleOf(title),
              {.font = fonts::button,
               .size = 34,
               .box = {136, 34},
               .colour = {},
               .outline = {69, 0, 128},
               .outlineWidth = 2});

    std::vector<std::pair<int, int>> shown;  // kind and amount; the limit isn't told
    for (std::size_t i = 0; i < LevelGoalType.size(); ++i) {
        const int kind = LevelGoalType[i];
        // The two lists may differ in length; a goal without an amount counts as 0.
        const int amount = i < LevelGoalValue.size() ? LevelGoalValue[i] : 0;
        if (kind != Goal::Customers && kind != Goal::Seconds) shown.emplace_back(kind, amount);
    }
    // Keeps one or two rows centred on 110: a single row stands there, two stand at 141 and 141 -
    // 62 = 79.
    float y = shown.size() > 1 ? 141 : 110;
    for (const auto& [kind, amount] : shown) {
        MSSprite* const icon = createTPSprite(panel_, getGoalIMGSS(kind), {617, y});
        Text* const text = writeText(panel_, getGoalText(kind, amount), {672, y},
                                     {.size = 47, .box = {300, 47}, .colour = {120, 42, 0}, .across = Across::Left});
        // The text hangs by its left edge, so it starts at x = 672 whatever its length and grows
        // from there when PopupEnter scales it up.
        text->setAnchor({0, 0.5f});
        rows_.push_back({kind, icon, text});
        y -= 62;
    }
}

void TargetPopup::PopupEnter() {
    playSound("start screen in.mp3", false);
    panel_->setScale(1, 0.5f);
    panel_->setOpacity(100);
    panel_->run(both(scaleTo(1, 0.4f), fadeIn(0.4f)));
    // Rows follow each other by 0.1 s. The second icon starts at 0.4 s and is opaque at 0.8 s, in
    // time for flyIcons, which replaces it at 1 s.
    float delay = 0.3f;
    for (const Row& row : rows_) {
        row.icon->setOpacity(0);
        row.icon->run(seq(wait(delay), fadeIn(0.4f)));
        row.text->setScale(0);
        row.text->run(seq(wait(delay), scaleTo(1.2f, 0.4f), scaleTo(1, 0.4f)));
        delay += 0.1f;
    }
    background_->setOpacity(0);
    background_->run(seq(wait(0.1f), fadeIn(0.3f)));
}

// To the place in the top bar that shows this goal from now on.
void TargetPopup::flyIcons() {
    // Relies on the popup hanging in the booster strip and the strip directly in the PlayScene.
    // The cast isn't checked, so another parent would break it.
    const PTPATopPanel& panel = static_cast<PlayScene*>(parent()->parent())->panel();
    for (const Row& row : rows_) {
        const bool rule = isRestriction(row.kind);
        row.icon->setVisible(false);
        // A copy flies instead of the row's icon, because the icon is a child of the panel and
        // would shrink and fade with it. The copy belongs to the popup and starts at the same spot
        // on the stage.
        MSSprite* const copy = createTPSprite(this, getGoalIMGSS(row.kind), ownPoint(row.icon->worldPosition()), 1);
        for (const char* const file : sparksOf(row.kind)) {
            Particles* const sparks = copy->add(std::make_unique<Particles>(file), -1);
            sparks->setPosition(middleOf(copy));
            // Held back for the second that the copy rests, so that the sparks begin with the
            // flight.
            sparks->stop();
            sparks->run(seq(wait(1), call([sparks] { sparks->start(); })));
        }
        const Vec2 start = copy->position();
        const Vec2 end = ownPoint(rule ? panel.getTarget3Position() : panel.getTargetPosition());
        // The curve's control point lies above the end's x, at half the height between start and
        // end, shifted by 100. From y = 200 to y = 600 the halfway height is 400, so it is 500 for
        // a target and 300 for a rule.
        const Vec2 bow{end.x, start.y + (end.y - start.y) / 2 + (rule ? -100.0f : 100.0f)};
        copy->run(seq(wait(1),
                      both(KvSoundAction::create("COIN ADD SPARKLE.mp3", 0.7f),
                           bezierTo(start, bow, end, 0.7f).eased(Ease::SineOut), rotateTo(90, 0.5f)),
                      hide()));
    }
}

void TargetPopup::PopupExitEffect() {
    background_->run(fadeOut(0.35f));
    playSound("start screen out.mp3", false);
    for (const Row& row : rows_) row.text->run(seq(wait(0.3f), fadeOut(0.1f)));
    // The flights start together with this exit and take 0.7 s. The steps here last about 1.5 s,
    // so the copies, which are children of the popup, arrive before remove() takes them away. The
    // strip is fetched first, because the popup can't be asked for its parent once it is removed.
    panel_->run(seq(wait(0.3f), both(scaleTo(1, 0.5f, 0.2f), fadeOut(0.2f)), scaleTo(0, 0.005f), wait(1), call([this] {
                        auto* const strip = dynamic_cast<PTBoostTopPanel*>(parent());
                        remove();
                        if (strip) strip->callStartView();
                    })));
}
