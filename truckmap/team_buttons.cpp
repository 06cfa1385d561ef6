#include "truckmap/team_buttons.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "cloud/sync_progress.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/truck_packs.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/progress/cloud_flags.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/walk_through_hint.h"
#include "teams/fb_connect_popup.h"
#include "teams/fb_helper_static.h"
#include "teams/login_reward.h"
#include "teams/membership/founding.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"
#include "truckmap/ui_top_panel.h"

namespace {

constexpr float iconSize = 50;  // low enough for the trucks' buttons to pass above

// The popup for which the player signs in. It outlives the page, which is made anew once the cloud's progress is there.
std::optional<int> awaited;

bool isSyncing() { return dynamic_cast<const SyncProgress*>(Window::frontmost()); }

// The invitation pays for the sign-in, so who isn't paid has closed it. Any other window is something that the player
// has turned to.
bool hasOtherPlans() {
    const Window* const front = Window::frontmost();
    if (!front) return !isLoginRewardPaid() || WalkThroughHint::running();
    return !isSyncing() && !dynamic_cast<const FBConnectPopup*>(front);
}

bool isOwnRecordThere() { return areRecordsKnown() && ownRecord(); }

}  // namespace

TeamButtons::TeamButtons(UI_TopPanel& panel)
    : panel_(panel),
      avatar_(add(std::make_unique<Node>())),
      badge_(createTPSprite(this, badgePicture(noTeamBadge), {242, 26})) {
    setPosition(NotchPixel, 0);
    avatar_->setSize({iconSize, iconSize});
    avatar_->setAnchor({0.5f, 0.5f});
    avatar_->setPosition(180, 26);
    Node* const envelope = createTPSprite(this, "MapMailBox.png", {304, 26});
    AdjustScale1(envelope, iconSize);
    AdjustScale1(badge_, iconSize);
    panel.onTap(avatar_, [this] { open(popup::profile); });
    panel.onTap(badge_, [this] { open(popup::teams); });
    panel.onTap(envelope, [this] { open(popup::mailbox); });
    refresh();
    if (!isSyncing()) awaited.reset();
    every(0.1f, [this] {
        refresh();
        openAwaited();
    });
}

void TeamButtons::refresh() {
    if (const Hub* const map = Hub::around(*this); map && !map->child(popup::teams) && areRecordsKnown()) {
        settleFounding();
    }
    if (std::exchange(edition_, recordsEdition) == recordsEdition) return;
    const auto team = ownTeam();
    UI_ChangeTeamICON(team ? team->icon : noTeamBadge);
    CheckUserActarIcon();
}

void TeamButtons::UI_ChangeTeamICON(int badge) { badge_->setTexture(badgePicture(badge)); }

void TeamButtons::CheckUserActarIcon() {
    avatar_->removeChildren();
    createAvatar(avatar_, UserID, {iconSize / 2, iconSize / 2}, iconSize);
}

void TeamButtons::open(int popupId) {
    Hub* const map = Hub::around(*this);
    if (!FBHelperStatic::isLoggedIn()) {
        awaited = popupId;
        return FBConnectPopup::requestSignIn(*map);
    }
    awaited.reset();
    if (!checkOnline(map)) return;
    loadLeaderBoardTexturePack();
    if (isOwnRecordThere()) return map->OpenPopup(popupId);

    DataSave::LBSetBothListener();  // the first call may have met no connection
    Node* const overlay = FB_Loading::cover(panel_, FB_Loading::building, FB_Loading::patience,
                                            [map] { demoClass::ShowInternetMsg(map); });
    overlay->setPosition(WidthAdjust, HeightAdjust / 2);
    overlay->every(0.1f, [overlay, map, popupId] {
        if (!isOwnRecordThere()) return;
        overlay->remove();
        map->OpenPopup(popupId);
    });
}

// The app signs in when it likes, if at all. The first sync would close what is open by then.
void TeamButtons::openAwaited() {
    if (!awaited) return;
    if (hasOtherPlans()) return awaited.reset();
    if (Window::frontmost() || !FBHelperStatic::isLoggedIn() || !getGlobalDataOnce || isDataSyncFirstTime) return;
    open(*awaited);
}
