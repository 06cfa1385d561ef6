/*
 * Runs whole games of the stranger and turns each into a Verdict. visit() plays one long game in
 * this process and watches its memory, while the other two launch the game again and again on the
 * same folder, each time in a forked child. launchOften() runs in the parent and keeps the Diary
 * in shared memory, where the child leaves its progress and its number of acts. A Fault ends a
 * game: in visit() it becomes the verdict, and in a child the exit code 1.
 */
#include "robot/stranger/visit.h"

#include "engine/random.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/progress/cloud_flags.h"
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
    // Seed 5 starts at 1,800,500,000 seconds. Seeds that differ by 1000 share a start.
    explicit Diary(unsigned seed) : calendar(1.8e9 + seed % 1000 * 100'000.0) {}

    double calendar;
    Career career{};
    // Atomic, because the parent reads it while the child is counting.
    std::atomic<int> acts = 0;
    bool hasMerged = false;  // the last launch
};

Size screenFor(unsigned seed) {
    constexpr Size screens[] = {{1136, 640}, {2340, 1080}, {1024, 768}};
    return screens[seed % std::size(screens)];
}

void arrive(Phone& phone, unsigned seed) {
    phone.pass(splash);
    // Odd seeds start far on. Seed 7 makes it 4 + 3 % (size - 4), and the result stays below the
    // size, as comeFar() needs.
    if (seed % 2) comeFar(4 + seed / 2 % (TruckSequence.size() - 4));
}

void play(Stranger& stranger, Phone& phone, Diary& diary, float seconds) {
    // Measured in the game's seconds, which pass() makes go by faster or slower than real ones.
    for (const float end = stage().seconds() + seconds; stage().seconds() < end;) {
        stranger.act();
        diary.hasMerged |= getGlobalDataOnce;
        const int acts = ++diary.acts;
        // The acts go on counting over all launches, so these checks can come due early in a new
        // one.
        if (acts % 10 == 0) checkBalances();
        if (acts % 200 == 0) checkProgress(diary.career);
        if (acts % 5000 == 0) phone.draw();
    }
}

double megabytesInUse() {
    const auto heap = mallinfo2();
    // Blocks in use, in the heap and mapped on their own. Freed memory that the heap keeps isn't
    // counted.
    return static_cast<double>(heap.uordblks + heap.hblkhd) / 1e6;
}

Verdict found(const Fault& fault) {
    return {false, formatted("%s, after %.0f s, at%s", fault.what(), stage().seconds(), describeScreen().c_str())};
}

// From the splash to the map, and through what happens there by itself.
void comeBack(Stranger& stranger, Phone& phone, unsigned seed) {
    constexpr float firstFrame = 0.01f;
    constexpr float firstLook = 3;
    stranger.changePlace();
    // Less than a frame, so exactly one goes by before the balance is noted.
    phone.pass(firstFrame);
    const OpeningBalance opening;
    stranger.goToMap();
    if (seed % 2 && !phone.backEnd().wasSignedIn()) demoClass::signIn();
    phone.pass(firstLook);
    opening.check(phone.backEnd().file());
}

// One of many, in a process of its own, which ends in order when `stay` returns.
using Stay = std::function<void(Stranger&, Phone&)>;
pid_t startLaunch(unsigned seed, int launch, const std::string& folder, Diary& diary, const Stay& stay) {
    // The parent goes on from here with the child's id, or with -1 if there is no child. Below is
    // the child, which leaves through _exit() and so doesn't run the parent's code or its exit
    // handlers.
    if (const pid_t game = fork(); game != 0) return game;
    // Launch 12 of seed 3 plays with 3012, so launches of one seed differ and can still be
    // repeated.
    const unsigned today = seed * 1000 + static_cast<unsigned>(launch);
    seedRandom(today);
    {
        Phone phone(folder, screenFor(seed), diary.calendar);
        try {
            if (!settings().trouble().empty()) throw Fault(settings().trouble());
            checkProgress(diary.career);
            Stranger stranger(phone, today);
            // Tells the parent that the start is behind it, which killAfter() may be waiting for.
            ++diary.acts;
            launch == 0 ? arrive(phone, seed) : comeBack(stranger, phone, seed);
            stranger.goToMap();
            stay(stranger, phone);
        } catch (const Fault& fault) {
            // Still inside the block, as the description needs the phone's stage. Leaving this way
            // skips the phone's orderly end.
            logLine("%s", found(fault).words.c_str());
            _exit(1);
        }
    }
    // The block above has closed, so the phone is already destroyed.
    _exit(0);
}

bool wasKilled(int status) { return WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL; }

// False when it has ended by itself.
bool killAfter(pid_t game, const Diary& diary, int acts, useconds_t longer) {
    int status = 0;
    while (diary.acts < acts) {
        // Without this look, a child that has ended early would be waited for without end.
        if (waitpid(game, &status, WNOHANG) == game) return false;
        usleep(200);
    }
    // A little later than the act, so that the kill can fall in the middle of something, such as a
    // save.
    usleep(longer);
    kill(game, SIGKILL);
    waitpid(game, &status, 0);
    // It may have ended by itself just before the signal, and then the status says so.
    return wasKilled(status);
}

// `launch` plays the one with that number, and tells whether it has ended as it should.
Verdict launchOften(unsigned seed, int launches, const std::string& folder,
                    const std::function<bool(int number, Diary&, std::mt19937& chance)>& launch) {
    // Shared, so that what the child writes reaches the parent and remains when the child is
    // killed. It is mapped before the first fork, and the Diary must hold no pointers to memory of
    // its own.
    void* const shared = mmap(nullptr, sizeof(Diary), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    if (shared == MAP_FAILED) return {false, "no memory to share"};
    const auto unmap = [](Diary* gone) { munmap(gone, sizeof(Diary)); };
    const std::unique_ptr<Diary, decltype(unmap)> diary(new (shared) Diary(seed));

    std::mt19937 chance(seed);
    int merges = 0;
    for (int number = 0; number < launches; ++number) {
        if (!launch(number, *diary, chance)) return {false, formatted("launch %d has failed", number)};
        if (std::filesystem::exists(folder + "/settings.sqlite.damaged")) return {false, "the save was damaged"};
        // Reads the mark and clears it for the next launch.
        merges += std::exchange(diary->hasMerged, false);
        // Up to 23 hours go by between two launches.
        diary->calendar += static_cast<double>(chance() % 24) * hour;
    }
    return {true, formatted("%d launches, %d with a merge, %d acts", launches, merges, diary->acts.load())};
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
            // Measured on the menu after each round, so that rounds can be compared.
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
    return launchOften(seed, kills, folder, [&](int launch, Diary& diary, std::mt19937& chance) {
        // Every fourth dies while it starts; the first one lives to see the map.
        const int acts = diary.acts + (launch % 4 == 3 ? 1 : 2 + static_cast<int>(chance() % 600));
        const pid_t game = startLaunch(seed, launch, folder, diary, [&](Stranger& stranger, Phone& phone) {
            // Leaves it to the parent's kill, or to a Fault, to end the game.
            while (true) {
                play(stranger, phone, diary, 10);
                checkProgress(diary.career);
            }
        });
        // A failed fork gives -1, and kill() with that would signal every process it may reach, so
        // it is ruled out first.
        return game > 0 && killAfter(game, diary, acts, static_cast<useconds_t>(chance() % 20'000));
    });
}

Verdict visitBriefly(unsigned seed, int launches, const std::string& folder) {
    return launchOften(seed, launches, folder, [&](int launch, Diary& diary, std::mt19937& chance) {
        const auto seconds = static_cast<float>(chance() % 120);
        const bool killed = launch % 2 == 0;
        const pid_t game = startLaunch(seed, launch, folder, diary, [&](Stranger& stranger, Phone& phone) {
            play(stranger, phone, diary, seconds);
            checkProgress(diary.career);
            // Kills itself after its last check, without the phone's orderly end. The odd launches
            // return and end in order.
            if (killed) raise(SIGKILL);
        });
        int status = 0;
        // A status of 0 means that it exited by itself with code 0; a Fault or a signal gives
        // something else.
        return game > 0 && waitpid(game, &status, 0) == game && (killed ? wasKilled(status) : status == 0);
    });
}
