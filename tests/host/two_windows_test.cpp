/*
 * Plays one story in two processes, each with a window, a game and a player of its own. playBoth()
 * forks, and a socket pair passes the turn: a process plays, sends one byte and blocks until the
 * other answers. The two scripts therefore have to switch in step, and what one player does
 * reaches the other through the cloud file.
 */
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/window.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "tests/host/desktop_input.h"
#include "tests/support/game.h"

#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {

// Anna and Bert share a desktop: two processes with a window each, and one cloud. Only the window in front plays.
class TwoWindows : public GameTest {
protected:
    static constexpr Size pixels{568, 320};

    void playBoth(const std::function<void()>& anna, const std::function<void()>& bert) {
        int ends[2];
        ASSERT_EQ(socketpair(AF_UNIX, SOCK_STREAM, 0, ends), 0);
        const pid_t child = fork();
        const bool isBert = child == 0;
        // Anna keeps the first end and Bert the second. Each closes the end it doesn't use, or it
        // would hold the line open and not notice that the other has gone.
        other = ends[isBert];
        close(ends[!isBert]);
        // Bert launches when Anna first hands over, so her team exists by then.
        if (isBert) awaitTurn();
        launch(isBert ? "Bert" : "Anna");
        (isBert ? bert : anna)();
        connectHost(nullptr);
        // Closing also ends a wait on the other side, where recv() then returns 0. Anna's last
        // switch relies on it, since Bert's script ends without one.
        close(other);
        // _exit() doesn't flush, so Bert's failures would be lost without this.
        fflush(stdout);
        if (isBert) _exit(HasFailure());
        int status = 1;
        waitpid(child, &status, 0);
        EXPECT_EQ(status, 0);
    }

    void switchWindows() {
        front(false);
        // No time passes here; what is waiting is heard before the turn goes over.
        play(0);
        // Without MSG_NOSIGNAL, a line whose other end is closed would kill this process with
        // SIGPIPE.
        send(other, "!", 1, MSG_NOSIGNAL);
        awaitTurn();
        front(true);
        play(0.5f);
    }
    void click(const std::string& what, float waiting = 1) {
        // With a popup in front, the search is limited to it, so a label behind it isn't clicked.
        const Node* const popup = Window::frontmost();
        const Node* const target = find(popup ? popup : stage().scene(), what);
        ASSERT_TRUE(target) << UserID << " doesn't see " << what;
        const Vec2 at = target->toWorld().box(target->size()).centre();
        for (const Uint32 type : {SDL_MOUSEBUTTONDOWN, SDL_MOUSEBUTTONUP}) {
            // The game counts two units to a pixel and y from below, the mouse counts y from
            // above: (300, 100) is clicked at (150, 320 - 50 = 270).
            mouse(type, static_cast<int>(at.x / 2), static_cast<int>(pixels.height - at.y / 2));
        }
        play(waiting);
    }
    static bool sees(const std::string& what) { return find(stage().scene(), what) != nullptr; }
    void play(float seconds) {
        hearAll(*window, device);
        for (float passed = 0; passed < seconds; passed += 0.05f) device.pass(0.05);
    }

private:
    // Up to the hub of teams, for a player who has come far enough to get gifts.
    void launch(const std::string& player) {
        setenv("SDL_VIDEODRIVER", "dummy", 1);
        window = std::make_unique<DesktopWindow>(pixels);
        SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);
        connectHost(std::make_unique<LocalHost>([] {}, BackEnd::Setup{cloud.path() + "/cloud.db", player}));
        connectGame();
        application.applicationDidFinishLaunching(pixels);
        play(8);
        setReachLevel(35, 10);
        setTruckStatus(3, 1);
        setReachLevel(3, 2);
        for (int id = 5000; id <= 5009; ++id) settings().setBool(formatted("HubHintSeen_Booster%d", id), true);
        click("Login To Save Progress");
        click("Login", 3);
        click("MainPlayBTN1.png", 6);
        while (Window* const uninvited = Window::frontmost()) uninvited->remove();
        click("FB_TeamBadge500.png", 2);
    }
    void awaitTurn() {
        char turn = 0;
        recv(other, &turn, 1, 0);
    }

    TemporaryFolder cloud;
    int other = -1;  // the line to the other process
    std::unique_ptr<DesktopWindow> window;
    GameApplication application;
    Device device{engine, application, pixels};
};

TEST_F(TwoWindows, OneFoundsATeamAndTheOtherJoinsChatsAndGivesAHeart) {
    const auto anna = [this] {
        click("Enter Name...");
        // Backspace takes the x away, which leaves Soup, the name that Bert looks for.
        letters("Soupx");
        key(SDLK_BACKSPACE);
        key(SDLK_RETURN);
        click("Create");
        click("Chat");
        click("Ask For Heart");
        // A heart is spent so that the accepted one shows in the count.
        DECHearts(1, true);
        switchWindows();

        EXPECT_TRUE(sees("Bert joined the team") && sees("Hello Anna") && sees("1/5"));
        click("FB_ChatHeartReqInfo.png", 2.5f);
        click("Accept");
        EXPECT_EQ(getHearts(), 5);
        key(SDLK_ESCAPE);
        play(2);
        click("FB_Chat_CHIcon.png");
        letters("Thank you!");
        click("Send");
        switchWindows();
    };
    const auto bert = [this] {
        click("Teams");
        click("Soup");
        click("Join");
        click("Chat");
        click("Send");
        EXPECT_EQ(getHearts(), 4);
        click("FB_Chat_CHIcon.png");
        letters("Hello Anna");
        click("Send");
        switchWindows();

        EXPECT_TRUE(sees("Thank you!"));
    };
    playBoth(anna, bert);
}

}  // namespace
