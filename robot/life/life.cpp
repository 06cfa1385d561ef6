/*
 * Runs one sitting after another, with the diary as the counter. The number of "sat down" lines
 * gives the day, the hour and the random seed, so a sitting is set up from the folder alone.
 * sitDown() has launchAndPlay() run in a child process, whose memory is lost when it ends; what
 * remains is the folder and whether all went well.
 */
#include "robot/life/life.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/system.h"
#include "foundation/app/application.h"
#include "game/connect.h"
#include "host/local_host.h"
#include "robot/life/player.h"
#include "robot/side_by_side.h"

namespace {

constexpr auto sitting = "sat down";
constexpr int dayOfNewVersion = 2;

// mktime carries a day beyond the month's end into the next month, so a life may last longer than
// that. The -1 leaves it to mktime whether summer time applies.
std::time_t beginningOf(int day, bool evening) {
    std::tm time{.tm_hour = evening ? 18 : 9, .tm_mday = day, .tm_mon = 2, .tm_year = 125, .tm_isdst = -1};
    return std::mktime(&time);
}

// The desktop's app, on a day when the store has a newer one.
class OutdatedHost : public LocalHost {
public:
    using LocalHost::LocalHost;

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        // Answers this one question itself and leaves the others to the desktop's host.
        if (method == "CheckInstalledAppVersion") return true;
        return LocalHost::call(classPath, method, signature, arguments);
    }
};

// Nobody rises from a league without leaving four others behind.
void addRivals(CloudFile& cloud) {
    for (const char* const name : {"Anna", "Bert", "Cleo", "Dora"}) {
        cloud.writeRecord(CloudFile::Kind::User, name,
                          {{"ID", name},
                           {"DisplayName", name},
                           {"LeagueReach", "1"},
                           {"LeagueRunning", "1"},
                           {"LeagueGroup", "1"},
                           {"League1Score", "1000"}});
    }
}

std::unique_ptr<LocalHost> hostOn(int day, const std::string& folder) {
    const BackEnd::Setup cloud{.file = folder + "/cloud.db", .saveFolder = folder};
    if (day == dayOfNewVersion) return std::make_unique<OutdatedHost>([] {}, cloud);
    return std::make_unique<LocalHost>([] {}, cloud);
}

void takePicture(const std::string& file) {
    SdlCanvas canvas(static_cast<int>(stage().size().width), static_cast<int>(stage().size().height));
    canvas.show(stage());
    canvas.savePng(file);
}

}  // namespace

Life::Life(std::string folder, Size screen) : folder_(std::move(folder)), screen_(screen) {}

Diary Life::diary() const { return Diary(folder_ + "/diary.txt"); }

int Life::sittings() const { return diary().times(sitting); }

// Sittings 0 and 1 noted give day 1, and 2 and 3 give day 2.
int Life::day() const { return 1 + sittings() / sittingsPerDay; }

bool Life::sitDown(int levels) {
    return sideBySide("day", {day()}, [&](int) { return launchAndPlay(levels); });
}

bool Life::launchAndPlay(int levels) {
    const Engine engine({folder_, {}});
    seedRandom(static_cast<std::uint32_t>(sittings()));
    // An even number of sittings so far means morning, an odd one evening.
    const std::time_t begun = beginningOf(day(), sittings() % sittingsPerDay == 1);
    // The clock follows the game's time, not the computer's: 90 seconds of play after nine
    // o'clock, it is 9:01:30, however fast the game runs.
    setWallClock([begun] { return begun + static_cast<std::time_t>(stage().seconds()); });
    auto host = hostOn(day(), folder_);
    // Once in a life, since the cloud's file stays. It has to come before the host is moved away
    // in the next line.
    if (sittings() == 0) addRivals(host->backEnd().file());
    connectHost(std::move(host));
    connectGame();
    GameApplication().applicationDidFinishLaunching(screen_);

    Diary written = diary();
    // Seed, day and host must be settled before this, because sittings() reads the file afresh:
    // with one sitting noted it is still day 1, and after this line day() would say 2. Noted
    // before playing, a sitting that crashes counts too, and the next one goes on after it.
    written.note(sitting);
    const bool fine = Player(written, levels).play();
    if (!fine) takePicture(folder_ + "/stuck.png");
    connectHost(nullptr);
    return fine;
}
