/*
 * Signs Anna in on a test cloud with three trucks open, then lets tests open one window at a time,
 * press and type in it and read back what it shows. The constructor connects the game and sets the
 * clock first, then saves truck progress, and signs in last, on an empty scene. Presses, typing
 * and row lists go to Window::frontmost(), so they act on whichever window is on top at that
 * moment, while sees() searches the whole scene.
 */
#pragma once

#include "engine/system.h"
#include "engine/typing.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/row_list.h"
#include "leveldata/progress.h"
#include "teams/connect_teams.h"
#include "teams/hub/fb_team_popup.h"
#include "tests/cloud/cloud_test.h"

// Anna has reached level 23. She signs in and opens the windows about teams, while others play on the same cloud.
class TeamTest : public CloudTest {
protected:
    static constexpr auto noInternet = "No internet";

    TeamTest() {
        addSharedStandIns();
        connectTeams();
        upward().InternetError = [] { return std::make_unique<AleartMsgCommon>(noInternet); };
        setWallClock([this] { return now; });
        for (const int truck : {35, 3, 4}) setTruckStatus(truck, 1);
        setReachLevel(35, 10);
        setReachLevel(3, 12);
        setReachLevel(4, 1);
        emptyScene();
        signInAndListen();
    }
    // The clock's lambda holds a pointer to this fixture, so it has to be replaced before the
    // fixture is gone.
    ~TeamTest() override { setWallClock({}); }

    // In place of all that is open.
    template <class Popup, class... Arguments>
    Popup& open(Arguments... arguments) {
        // Pending cloud traffic is finished first, so that a late answer does not reach the new
        // window. The scene owns the popup; the reference returned is good only until the next
        // open().
        settle();
        Popup* const popup = emptyScene().add(std::make_unique<Popup>(arguments...));
        pass(2.1f);
        return *popup;
    }
    void openHub() { open<FB_TeamPopup>(); }

    static bool sees(const std::string& what) { return find(stage().scene(), what) != nullptr; }
    // With no window open this is false, as the null check comes before the child is looked up.
    static bool waits() { return Window::frontmost() && Window::frontmost()->child(582582); }
    static bool hubIsInFront() { return dynamic_cast<FB_TeamPopup*>(Window::frontmost()) != nullptr; }
    // In the window in front.
    void press(const std::string& what, float waiting = 1) { GameTest::press(Window::frontmost(), what, waiting); }
    // On the row that shows this text.
    void pressOnRow(const std::string& row, const std::string& what, float waiting = 1) {
        SCOPED_TRACE(row);
        GameTest::press(find(Window::frontmost(), row), what, waiting);
    }
    void write(const std::string& field, const std::string& letters) {
        press(field, 0.1f);
        typeLetters(letters);
    }

    // What each row of the list in sight says, its texts with | between them.
    static Texts rows() {
        // Needs a window in front with a visible list. textsOn puts a | before each text, so
        // "|Anna|23" loses its first letter and becomes "Anna|23". Rows without text are left out,
        // so an index here can differ from the one in the list.
        Texts said;
        for (const Node* const row : listIn(*Window::frontmost())->rows()) {
            if (const std::string texts = textsOn(*row); !texts.empty()) said.push_back(texts.substr(1));
        }
        return said;
    }
    // Searches depth first and skips a hidden part with all below it, so a list on a hidden page
    // is not mistaken for the one in sight.
    static RowList* listIn(const Node& below) {
        for (const auto& part : below.children()) {
            if (!part->visible()) continue;
            if (auto* const list = dynamic_cast<RowList*>(part.get())) return list;
            if (RowList* const list = listIn(*part)) return list;
        }
        return nullptr;
    }
    static std::string textsOn(const Node& node) {
        const auto* const text = dynamic_cast<const Text*>(&node);
        std::string all = text ? "|" + text->text() : "";
        for (const auto& part : node.children()) all += textsOn(*part);
        return all;
    }

    // A leader and as many more as it takes.
    static Texts crowd(const std::string& leader, int size) {
        // The size counts the leader: crowd("Cook", 3) gives Cook, Cook1 and Cook2, and a size of
        // 0 still gives Cook.
        Texts members{leader};
        while (std::ssize(members) < size) members.push_back(leader + std::to_string(members.size()));
        return members;
    }
    void addPlayerOfLevel(const std::string& id, int level) { addPlayer(id, {{"ReachLevel", std::to_string(level)}}); }
    static void setHearts(int hearts) {
        // Takes away all hearts held, so that the increase starts from none.
        DECHearts(getHearts(), true);
        INCHearts(hearts);
    }
    Call lastCall(const std::string& method) const {
        // Searches from the newest call back. A method that was not called gives an empty Call.
        const auto found = std::ranges::find(host->calls.rbegin(), host->calls.rend(), method, &Call::method);
        return found == host->calls.rend() ? Call{} : *found;
    }
    Texts chatOf(const std::string& team) {
        Texts texts;
        for (const auto& [key, entry] : cloud().chat(team)) texts.push_back(entry.poster + ": " + entry.text);
        return texts;
    }

    std::time_t now = 1'700'000'000;
};
