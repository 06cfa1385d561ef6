/*
 * Forks a child for each number, with no more at a time than there are cores, and gathers their
 * exit codes into one answer.
 */
#include "robot/side_by_side.h"

#include "engine/system.h"

#include <sched.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstdio>
#include <cstdlib>
#include <map>

namespace {
// Counts the cores that this process is allowed, which may be fewer than the machine has.
int cores() {
    cpu_set_t allowed;
    return sched_getaffinity(0, sizeof allowed, &allowed) == 0 ? CPU_COUNT(&allowed) : 1;
}
}  // namespace

bool sideBySide(const char* kind, const std::vector<int>& numbers, const std::function<bool(int number)>& play) {
    std::map<pid_t, int> playing;
    bool fine = true;
    const auto awaitOne = [&] {
        int status = 0;
        const pid_t ended = ::wait(&status);
        if (WIFSIGNALED(status)) logLine("%s %d: crashed", kind, playing[ended]);
        // Zero means a normal exit with code 0; a lost game and a crash both differ from it.
        fine = fine && status == 0;
        playing.erase(ended);
    };
    std::fflush(stdout);  // or each of them would print it again
    for (const int number : numbers) {
        if (std::ssize(playing) >= cores()) awaitOne();
        const pid_t child = fork();
        // The child must end here, or it would go on with the loop and fork games itself.
        if (child == 0) std::exit(play(number) ? 0 : 1);
        if (child < 0) fine = false;
        if (child > 0) playing[child] = number;
    }
    while (!playing.empty()) awaitOne();
    return fine;
}
