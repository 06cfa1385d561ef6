#include "robot/stranger/visit.h"

#include "engine/random.h"
#include "engine/system.h"
#include "robot/stranger/books.h"
#include "robot/stranger/luck.h"
#include "robot/stranger/stranger.h"

#include <malloc.h>
#include <signal.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <atomic>
#include <filesystem>

namespace {
constexpr float minute = 60;
constexpr float hour = 60 * minute;
constexpr float splash = 2.4f;

// What outlasts a launch.
struct Diary {
    explicit Diary(unsigned seed) : calendar(1.8e9 + seed % 1000 * 100'000.0) {}

    double calendar;
    Career career{};
    std::atomic<int> acts = 0;
};

Size screenFor(unsigned seed) {
    constexpr Size screens[] = {{1136, 640}, {2340, 1080}, {1024, 768}};
    return screens[seed % std::size(screens)];
}

void arrive(Phone& phone, unsigned seed) {
    phone.pass(splash);
    if (seed % 2) comeFar(4 + seed / 2 % (TruckSequence.size() - 4));
}

void play(Stranger& stranger, Phone& phone, Diary& diary, float seconds) {
    for (const float end = stage().seconds() + seconds; stage().seconds() < end;) {
        stranger.act();
        const int acts = ++diary.acts;
        if (acts % 10 == 0) checkBalances();
        if (acts % 200 == 0) checkProgress(diary.career);
        if (acts % 5000 == 0) phone.draw();
    }
}

double megabytesInUse() {
    const auto heap = mallinfo2();
    return static_cast<double>(heap.uordblks + heap.hblkhd) / 1e6;
}

Verdict found(const Fault& fault) {
    return {false, formatted("%s, after %.0f s, at%s", fault.what(), stage().seconds(), describeScreen().c_str())};
}

[[noreturn]] void playUntilKilled(unsigned seed, int launch, const std::string& folder, Diary& diary) {
    const unsigned today = seed * 1000 + static_cast<unsigned>(launch);
    seedRandom(today);
    Phone phone(folder, screenFor(seed), diary.calendar);
    try {
        if (!settings().trouble().empty()) throw Fault(settings().trouble());
        checkProgress(diary.career);
        Stranger stranger(phone, today);
        ++diary.acts;
        if (launch == 0) arrive(phone, seed);
        stranger.goToMap();
        while (true) {
            play(stranger, phone, diary, 10);
            checkProgress(diary.career);
        }
    } catch (const Fault& fault) {
        logLine("%s", found(fault).words.c_str());
    }
    _exit(1);
}

// False when it has ended by itself.
bool killAfter(pid_t game, const Diary& diary, int acts, useconds_t longer) {
    int status = 0;
    while (diary.acts < acts) {
        if (waitpid(game, &status, WNOHANG) == game) return false;
        usleep(200);
    }
    usleep(longer);
    kill(game, SIGKILL);
    waitpid(game, &status, 0);
    return WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL;
}
}  // namespace

Verdict visit(unsigned seed, float hours) {
    constexpr float oneRound = 20 * minute;  // from the menu back to the menu
    // Fonts, customers' faces and the trucks' tables stay once they were needed: two thirds of this, after some hours.
    constexpr double mostMegabytes = 80;
    seedRandom(seed);
    Diary diary(seed);
    Phone phone("", screenFor(seed), diary.calendar);
    Stranger stranger(phone, seed);
    double peak = 0;
    try {
        arrive(phone, seed);
        while (stage().seconds() < hours * hour) {
            stranger.goToMap();
            play(stranger, phone, diary, std::min(oneRound, hours * hour));
            stranger.goToMenu();
            peak = std::max(peak, megabytesInUse());
            if (peak > mostMegabytes) throw Fault(formatted("%.0f MB are in use", peak));
        }
        checkProgress(diary.career);
    } catch (const Fault& fault) {
        return found(fault);
    }
    return {true, formatted("%.1f hours, %d acts, at most %.0f MB on the menu", stage().seconds() / hour,
                            diary.acts.load(), peak)};
}

Verdict visitWithKills(unsigned seed, int kills, const std::string& folder) {
    void* const shared = mmap(nullptr, sizeof(Diary), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    if (shared == MAP_FAILED) return {false, "no memory to share"};
    const auto unmap = [](Diary* gone) { munmap(gone, sizeof(Diary)); };
    const std::unique_ptr<Diary, decltype(unmap)> diary(new (shared) Diary(seed));

    std::mt19937 chance(seed);
    for (int launch = 0; launch < kills; ++launch) {
        // Every fourth dies while it starts; the first one lives to see the map.
        const int acts = diary->acts + (launch % 4 == 3 ? 1 : 2 + static_cast<int>(chance() % 600));
        const pid_t game = fork();
        if (game == 0) playUntilKilled(seed, launch, folder, *diary);
        if (game < 0 || !killAfter(game, *diary, acts, static_cast<useconds_t>(chance() % 20'000)))
            return {false, formatted("launch %d has failed", launch)};
        if (std::filesystem::exists(folder + "/settings.sqlite.damaged")) return {false, "the save was damaged"};
        diary->calendar += static_cast<double>(chance() % 24) * hour;
    }
    return {true, formatted("%d kills, %d acts", kills, diary->acts.load())};
}
