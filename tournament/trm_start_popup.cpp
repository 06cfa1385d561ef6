/*
 * Builds the invitation to the tournament and answers its Start button. The constructor reads the
 * player's league once and takes both the icon and the objective's text from it. start() closes
 * the window, tries to join, and has the map explain a refusal.
 */
#include "tournament/trm_start_popup.h"

#include "events/widgets/event_title.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "tournament/entrance.h"
#include "tournament/leagues.h"
#include "tournament/parts.h"
#include "tournament/standing.h"

TRM_StartPopup::TRM_StartPopup() {
    Node* const back = frame("Sc9Pop_BG.png", {465, 510}, {570, 297});
    addEventTitle(back, "Chef's Tournament");
    closeButton({783, 541});
    createTPSprite(back, "TRMStartPopup_Logo.png", {240, 334});
    addRulesButton(*this, back, {408, 428});

    const int league = GetUserTRMReach();
    Node* const objective = createTPSprite(back, "TRMStartPopup_TargetDesc.png", {242, 166});
    const float level = objective->size().height / 2;
    createTPSprite(objective, leagueIcon(league), {35, level});
    writeText(objective, leagueObjective(league) + " to win The Tournament and earn prizes!", {70, level},
              {fonts::text, 30, {270, 50}, {1, 90, 153}})
        ->setAnchor({0, 0.5f});
    createTournamentClock(back, {117, 431});

    SC9Sprite* const green = createButton(back, "Sc9Pop_GreenBTN.png", {242, 78}, "Start", tournamentButton(200, 45));
    // The identity is what a tutorial finds the button by.
    green->setIdentity(hint::tournamentStart);
    onTap(
        green, [this] { start(); }, atOnce);
}

void TRM_StartPopup::enter() { enterAtOnce(); }

void TRM_StartPopup::start() {
    close();
    // joinTournament() has to be tried first: the running tournament is only looked up after a
    // refusal, to tell a player who is already in from one who can't join.
    if (joinTournament() || GetUserTRMRunning() > 0) return;  // another device may have been faster
    // Without a hub around the window the refusal stays silent.
    if (Hub* const map = Hub::around(*this)) tellWhyNoJoin(*map);
}
