/*
 * Reduces a goal to one of three states and builds its row accordingly, with the state choosing
 * which end is drawn, if any.
 */
#include "events/widgets/claim_row.h"

#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"

Claim claimState(bool reached, bool claimed) {
    // Claimed is tested first, so a goal that was paid stays Done even if it no longer counts as
    // reached.
    if (claimed) return Claim::Done;
    return reached ? Claim::Ready : Claim::NotYet;
}

ClaimRow createClaimRow(Node* parent, Vec2 at, const std::string& panel, const std::string& icon, Claim state,
                        const ClaimRowLook& look) {
    ClaimRow row{createTPSprite(parent, panel, at)};
    createTPSprite(row.panel, icon, look.iconAt);
    if (state == Claim::NotYet) return row;

    // A copy, so that filling in a missing size from the picture doesn't change the caller's look,
    // which may serve further rows.
    ClaimRowLook::End end = state == Claim::Ready ? look.button : look.mark;
    if (end.look.size == Size{}) end.look.size = getSpriteFrame(end.picture).size;
    row.end = createButton(row.panel, end.picture, end.at, end.caption, end.look);
    row.end->setOpacity(end.opacity);
    return row;
}
