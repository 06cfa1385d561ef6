/*
 * Cuts the line or ends the app partway through a change to a team or a gift, then visits again
 * and checks that records, chat and diamonds agree. BreakingHost holds back writes and sends one
 * per step, so a test can say after how many the trouble comes; pressAndCut() arms it and presses
 * the button, and launchInto() brings each visit to its window. The cloud's file is read at the
 * end, after the second visit has had its chance to put things in order.
 */
#include "cloud/data_save.h"
#include "engine/typing.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "host/backend/record_writes.h"
#include "teams/chat/fb_mail_box.h"
#include "teams/hub/fb_team_popup.h"
#include "teams/membership/joining.h"
#include "tests/game/launches.h"

#include <deque>
#include <span>

namespace {

using Kind = CloudFile::Kind;

// Kill ends the app, LostLine stays offline until the launch is over, and LateAnswer jams the back
// end and frees it later.
enum class Cut { Kill, LostLine, LateAnswer };

// An app that sends the writes to records and chat one by one, over a line that breaks after some of them.
class BreakingHost : public LocalHost {
public:
    explicit BreakingHost(const BackEnd::Setup& setup) : LocalHost([] {}, setup) {}

    void breakAfter(int writes, std::function<void()> trouble) {
        left_ = writes;
        trouble_ = std::move(trouble);
    }
    bool hasBroken() const { return !trouble_; }

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        // Other calls go straight on; writes wait in the queue in the order they were made.
        if (!RecordWrites::isWrite({method, arguments}))
            return LocalHost::call(classPath, method, signature, arguments);
        writes_.push_back({method, arguments});
        return false;
    }
    void step() override {
        if (writes_.empty()) return LocalHost::step();
        // Checked before the write goes out and again after it, so that 0 breaks ahead of the
        // first write and 2 right after the second.
        breakWhenDue();
        LocalHost::call("", writes_.front().method, "", writes_.front().arguments);
        writes_.pop_front();
        LocalHost::step();
        --left_;
        breakWhenDue();
    }

private:
    void breakWhenDue() {
        // Emptied before it runs, so the trouble comes once, even if it doesn't return.
        if (trouble_ && left_ == 0) std::exchange(trouble_, {})();
    }

    std::deque<Call> writes_;
    int left_ = 0;
    std::function<void()> trouble_;
};

// Anna has reached the mailbox's level, has signed in before, and has 15 diamonds here and in the cloud.
class TeamCuts : public Launches {
protected:
    TeamCuts() {
        launch(phone, [] {
            signInOnTheMenu();
            watch(2);
            for (const int truck : {35, 3}) {
                setTruckStatus(truck, 1);
                setReachLevel(truck, 10);
            }
            DataSave::SaveGlobalData();
            DataSave::LBSetBothListener();
            watch(1);
            EXPECT_EQ(getDiamond(), 15);
        });
    }

    // pressAndCut() casts the host to BreakingHost without a check, so every launch of this
    // fixture has to get one.
    std::unique_ptr<LocalHost> makeHost(const BackEnd::Setup& setup) override {
        return std::make_unique<BreakingHost>(setup);
    }

    // The first member leads it.
    void addTeam(const Texts& members) const {
        CloudFile stored(file());
        const std::string& id = members.front();
        Record team{{"TeamID", id}, {"TeamName", "Soup"}, {"TeamType", "Public"}, {"RequiredLevel", "1"}};
        for (const auto& member : members) {
            stored.writeRecord(Kind::User, member, {{"ID", member}, {"DisplayName", member}, {"TeamID", id}});
            // Membership is kept twice: as TeamID in the member's own record and as a field under
            // the member's id here. A cut can leave the two at odds.
            team[member] = member;
        }
        stored.writeRecord(Kind::Team, id, team);
        stored.post(id, {id, "Hello"});
    }

    // A launch that opens this window as soon as the records are there.
    template <class Popup>
    void launchInto(const std::function<void()>& play) {
        launch(phone, [&] {
            watch(3);  // the sync
            DataSave::LBSetBothListener();
            watch(0.2f);
            stage().show(std::make_unique<Scene>());
            watch(0.1f);
            stage().scene()->add(std::make_unique<Popup>());
            watch(2.2f);
            play();
        });
    }

    // The line breaks after so many of the writes that this button sets off.
    void pressAndCut(const std::string& button, int writes, Cut cut) {
        auto& app = static_cast<BreakingHost&>(*host);
        app.breakAfter(writes, [&] {
            if (cut == Cut::Kill) die();
            app.backEnd().setOnline(cut != Cut::LostLine);
            app.backEnd().setJammed(cut == Cut::LateAnswer);
        });
        press(button, 1);
        EXPECT_TRUE(app.hasBroken());
        // The line isn't mended, so putting things in order is left to the next launch.
        if (cut == Cut::LostLine) return;
        // Fourteen seconds without an answer, then the jam ends and what was held up comes in
        // after all.
        watch(14);
        app.backEnd().setJammed(false);
        watch(0.5f);
    }

    TemporaryFolder phone;
};

struct Deed {
    const char* name;
    Texts team;  // that is there before
    Texts taps;  // the last one sets it off
    int writes;  // that get through
    Cut cut;

    friend void PrintTo(const Deed& deed, std::ostream* out) { *out << deed.name; }
};

const Texts founding{"Enter Name...", "Create"};
const Texts leaving{"My Team", "About", "Leave", "Yes"};
const Deed deeds[] = {
    {"FoundingKilledHalfway", {"Bert"}, founding, 1, Cut::Kill},
    {"FoundingKilledAtItsEnd", {"Bert"}, founding, 2, Cut::Kill},
    {"FoundingAnsweredLate", {"Bert"}, founding, 0, Cut::LateAnswer},
    {"JoinOnlyListed", {"Bert"}, {"Teams", "Soup", "Join"}, 2, Cut::LostLine},
    {"LastLeaveKilled", {"Anna"}, leaving, 3, Cut::Kill},
    {"LeadersLeaveAnsweredLate", {"Anna", "Bert", "Cleo"}, leaving, 0, Cut::LateAnswer},
    {"LeadersLeaveWithOneMemberMoved", {"Anna", "Bert", "Cleo"}, leaving, 4, Cut::LostLine},
};

class CutDeed : public TeamCuts, public testing::WithParamInterface<Deed> {};

TEST_P(CutDeed, IsInOrderAfterTheNextVisit) {
    const Deed& deed = GetParam();
    addTeam(deed.team);
    launchInto<FB_TeamPopup>([&] {
        for (const auto& what : std::span(deed.taps).first(deed.taps.size() - 1)) {
            press(what, 1);
            if (what == "Enter Name...") typeLetters("Abc");
        }
        pressAndCut(deed.taps.back(), deed.writes, deed.cut);
    });
    launchInto<FB_TeamPopup>([] {
        watch(5);
        // Founding costs 5, so 10 is right only for the owner of the new team; a founding that
        // came to nothing has to leave 15.
        EXPECT_EQ(getDiamond(), ownTeamId() == "Anna" ? 10 : 15);
    });

    CloudFile stored(file());
    Texts others, othersBefore = deed.team;
    for (const auto& [id, team] : stored.records(Kind::Team)) {
        // A team's id is the id of its leader, so a leaderless team shows by the lack of that
        // field.
        EXPECT_TRUE(team.contains(id)) << id << " lacks its leader";
        EXPECT_EQ(stored.usersInTeam(id), getTeamMember(team)) << id;
        if (team.at("TeamName") == "Abc") continue;
        EXPECT_TRUE(!stored.chat(id).empty() && stored.chat(id).begin()->second.text == "Hello");
        others = getTeamMember(team);
    }
    // Whatever the deed was, Anna has to be out of the old team and the others still together in
    // it. When she was its last member, both lists are empty.
    std::erase(othersBefore, "Anna");
    EXPECT_EQ(others, othersBefore);
}

INSTANTIATE_TEST_SUITE_P(Teams, CutDeed, testing::ValuesIn(deeds));

TEST_F(TeamCuts, AGiftPaysOnceThoughItsAcceptanceIsLost) {
    addTeam({"Bert", "Anna"});
    CloudFile(file()).post("Bert", {"Bert", HeartGift{"Anna", "1", "Bert"}.text()});
    launchInto<FB_MailBox>([this] {
        DECHearts(3, true);
        // Killed before the acceptance goes out, so the cloud still holds the gift as open. The
        // next visit has to pass the acceptance on without paying a second heart.
        pressAndCut("Accept", 0, Cut::Kill);
    });
    launchInto<FB_MailBox>([] {
        watch(0.5f);
        EXPECT_TRUE(seeText("Your Mail Box is empty"));
        EXPECT_EQ(getHearts(), 3);
    });
    EXPECT_TRUE(HeartGift::read(CloudFile(file()).giftsFor("Anna").begin()->second.text)->accepted);
}

}  // namespace
