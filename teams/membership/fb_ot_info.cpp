/*
 * Shows a team's facts and members, and a button chosen by how the player stands to it. The
 * constructor goes by the records of that moment, so join() checks them afresh at the tap. From
 * there a player with a team gets the window for changing, one without joins an open team at once,
 * and a closed team is sent a request.
 */
#include "teams/membership/fb_ot_info.h"

#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/membership/fb_change_team.h"
#include "teams/membership/joining.h"
#include "teams/membership/team_facts.h"
#include "teams/rankings/ranking.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/ranked_rows.h"

namespace {

constexpr Vec2 joinAt{568, 98};

}  // namespace

FB_OTInfo::FB_OTInfo(std::string team)
    : TeamWindow("About", {645, 525}, {570, 35}, {867, 547}), team_(std::move(team)) {
    addFacts();
    addMembers();
    addJoinButton();
}

void FB_OTInfo::openOther(Node& window, const std::string& team) {
    // Goes by the team's own list of members. A team without a record has none here, so its window
    // still opens.
    if (findTeam(team).value_or(TeamRecord{}).hasMember(UserID)) return showTeamMSG(&window, "This is your team.");
    window.add(std::make_unique<FB_OTInfo>(team), layer);
}

void FB_OTInfo::addFacts() {
    const TeamFacts facts(team_);
    createTPSprite(sheet(), facts.badge, {98, 462})->setScale(0.4f);
    writeName(sheet(), facts.name, {145, 472}, 25, 300)->setBold(true);
    writeName(sheet(), facts.description, {145, 447}, 23, 300, ink::plum, Across::Left, longestDescription);
    addValueBox(sheet(), {524, 452}, "Members", facts.members, "FB_MTI_MtmBOX.png");
    const auto addFact = [this](const std::string& caption, const std::string& value, Vec2 at) {
        // The value starts 8 past the drawn end of its caption: a caption at x 77 that is 100 wide
        // puts it at 185.
        const float width = writeLine(sheet(), caption, at, 27, 140, ink::plum, Across::Left)->inkSize().width;
        writeName(sheet(), value, at + Vec2{width + 8, 0}, 27, 70)->setBold(true);
    };
    addFact("Team Type:", facts.type, {77, 416});
    addFact("Team Score:", facts.score, {77, 390});
    addFact("Required Level:", facts.requiredLevel, {397, 416});
    addFact("Weekly Helps:", facts.helps, {397, 390});
}

void FB_OTInfo::addMembers() {
    LongList* const list = LongList::createOnBacking(root(), {570, 271}, {580, 270}, {577, 262}, 1);
    for (int place = 0; const auto& [id, level] : rankedByLevel(findTeam(team_).value_or(TeamRecord{}).members)) {
        PlayerRow row{.place = place++, .id = id, .name = nameOf(id)};
        // A team has its leader's id, so the member with the same id is the leader.
        if (id == team_) markAsLeader(row);
        addLevelBox(addPlayerRow(*list, row), 504, level);
    }
}

void FB_OTInfo::addJoinButton() {
    // Membership is asked first, so a member whose old request is still listed sees "Joined".
    if (ownTeamId() == team_) return addGreyButton("Joined");
    if (hasAskedToJoin(team_)) return addGreyButton("Requesting");
    joinButton_ = button(
        "Sc9Pop_GreenBTN.png", joinAt, "Join", [this] { join(); }, teamButton(190));
}

void FB_OTInfo::addGreyButton(const std::string& caption) {
    ButtonLook look = teamButton(190);
    look.outline = Colour{78, 83, 96};
    createButton(root(), "Sc9Pop_GrayBTN.png", joinAt, caption, look);
}

void FB_OTInfo::join() {
    if (!checkOnline(this)) return;
    const auto record = LBTeamDetailsNew.find(team_);
    // A record that lacks this field is taken as incomplete and the tap does nothing. A team with
    // no record at all goes on, and refusalOf() turns it down with a message.
    if (record != LBTeamDetailsNew.end() && !record->second.contains("RequiredLevel")) return;
    if (ownTeamId() == team_) return returnToHub();  // an earlier try has come through after all
    if (const std::string refusal = refusalOf(team_); !refusal.empty()) {
        showTeamMSG(this, refusal);
        return ignoreTaps(2);
    }
    // Without their own record the player would look like one without a team, and could be sent to
    // join a second.
    if (!ownRecord()) return;

    if (isUserMemberOfTeam(UserID)) {
        add(std::make_unique<FB_ChangeTeam>(team_), layer);
    } else if (takesAnybody(team_)) {
        joinTeam(*this, team_, "JoinTeam", [this](bool done) {
            if (done) return returnToHub();
            demoClass::ShowInternetMsg(this);
        });
    } else {
        // The request isn't awaited, so the button turns grey at once, whatever becomes of the
        // write.
        askToJoin(team_);
        joinButton_->setVisible(false);
        addGreyButton("Requesting");
    }
}
