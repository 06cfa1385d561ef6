/*
 * Checks that settings survive restarts, kills, damaged files, failing reads, full disks and
 * folders without write permission. Most tests write through one Settings, let it go and read with
 * another on the same path; the first must be gone by then, because a second one on an open file
 * can't save. Sudden death is played by forked children that kill themselves or are killed, so no
 * destructor runs in them. Titles of message boxes are collected, to see how often the player is
 * told of trouble.
 */
#include "engine/settings.h"

#include "engine/system.h"
#include "tests/engine/test_disk.h"
#include "tests/support/game.h"

#include <csignal>
#include <filesystem>
#include <fstream>
#include <random>

#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

namespace fs = std::filesystem;
using namespace std::string_literals;

namespace {

bool holds(const std::string& text, const std::string& part) { return text.find(part) != std::string::npos; }

class SettingsTest : public testing::Test {
protected:
    SettingsTest() {
        setSystemHandlers(
            {.messageBox = [this](const std::string& title, const std::string&) { boxes.push_back(title); },
             .link = {}});
    }
    // The handler holds a pointer to this fixture, so it has to be removed before the fixture
    // goes.
    ~SettingsTest() override { setSystemHandlers({}); }

    std::vector<std::string> boxes;
    TemporaryFolder folder;
    // Made from folder, so it must be declared after it. The progress folder doesn't exist at
    // first; opening a Settings creates it.
    const std::string file = folder.path() + "/progress/settings.db";

    // Throws when the folder isn't there yet, so call it after a Settings has been opened on the
    // file.
    std::vector<std::string> filesNamed(const std::string& part) const {
        std::vector<std::string> found;
        for (const auto& entry : fs::directory_iterator(fs::path(file).parent_path())) {
            if (holds(entry.path().filename(), part)) found.push_back(entry.path());
        }
        return found;
    }
};

TEST_F(SettingsTest, KeepsEveryKindOfValueAcrossStarts) {
    // Serves as both key and value. The s suffix keeps the text beyond the zero byte, which a
    // plain C string would cut off; the quote and the four-byte character test that nothing is
    // pasted or converted on the way.
    const std::string odd = "Robert'); DROP TABLE settings;-- %s \0 \xF0\x9F\x8D\xB3"s;
    {
        Settings settings(file);
        settings.setBool("sound", true);
        settings.setInt("coins", -2147483647);
        settings.setFloat("volume", 0.1f);
        settings.setString(odd, odd);
        settings.setString("", "the empty key is a key");
        settings.setInt("gone", 1);
        settings.flush();
        // Flushed once before it is forgotten, so the removal has to reach a value that is already
        // in the file.
        settings.forget("gone");
        settings.flush();
    }
    const Settings settings(file);
    EXPECT_TRUE(settings.getBool("sound"));
    EXPECT_EQ(settings.getInt("coins"), -2147483647);
    EXPECT_EQ(settings.getFloat("volume"), 0.1f);
    EXPECT_EQ(settings.getString(odd), odd);
    EXPECT_EQ(settings.getString(""), "the empty key is a key");
    EXPECT_FALSE(settings.has("gone"));
    EXPECT_EQ(settings.trouble(), "");
}

TEST_F(SettingsTest, ReadsValuesOfAnotherKindWhereTheyMakeSense) {
    Settings settings;
    settings.setString("text", "12");
    settings.setString("word", "twelve");
    // 1e20 is far beyond the range of an int, so getInt below must give the fallback and not a
    // converted number.
    settings.setFloat("huge", 1e20f);
    settings.setInt("number", 7);
    EXPECT_EQ(settings.getInt("text"), 12);
    EXPECT_TRUE(settings.getBool("text"));
    EXPECT_EQ(settings.getInt("word", 5), 5);
    EXPECT_TRUE(settings.getBool("word", true));
    EXPECT_EQ(settings.getInt("huge", 5), 5);
    EXPECT_EQ(settings.getString("number"), "7");
    EXPECT_EQ(settings.getFloat("missing", 0.5f), 0.5f);
}

TEST_F(SettingsTest, WritesAPriceAndItsGoodsTogetherOrNotAtAll) {
    // Spends and rewards in a child that dies either inside the outer OneFlush or just after it,
    // then reads what reached the file. The inner OneFlush ends in both cases, and its end alone
    // must write nothing.
    const auto buyAndDie = [&](bool finished) {
        const pid_t child = fork();
        if (child == 0) {
            Settings settings(file);
            {
                const OneFlush purchase;
                settings.setInt("coins", 10);
                settings.flush();
                {
                    const OneFlush reward;
                    settings.setInt("boosters", 1);
                    settings.flush();
                }
                if (!finished) raise(SIGKILL);
            }
            // Dies before settings is destroyed, so what is found later was written at the end of
            // purchase.
            raise(SIGKILL);
        }
        waitpid(child, nullptr, 0);
        const Settings settings(file);
        return std::pair(settings.getInt("coins"), settings.getInt("boosters"));
    };
    // The unfinished purchase has to come first: the finished one leaves 10 and 1 in the file.
    EXPECT_EQ(buyAndDie(false), std::pair(0, 0));
    EXPECT_EQ(buyAndDie(true), std::pair(10, 1));
}

// Each child counts on from what the file holds, and tells every number once it is flushed. Were one lost when it is
// killed, the next child would tell a smaller one.
TEST_F(SettingsTest, LosesNothingFlushedWhenTheGameIsKilled) {
    std::mt19937 chance(1);
    int last = 0;
    for (int round = 0; round < 200; ++round) {
        int told[2];
        ASSERT_EQ(pipe(told), 0);
        const pid_t child = fork();
        if (child == 0) {
            Settings settings(file);
            int n = settings.getInt("first");
            // The two numbers are set on either side of the filler but flushed together. If they
            // differ, half a flush was kept; -1 then fails the parent's check, as last is never
            // below 0.
            if (n != settings.getInt("second")) n = -1;
            // Tells a number at the top of the loop, so after the first round it has been flushed
            // by then. Fillers of up to 2999 characters under 50 keys keep the file changing in
            // size and place.
            while (write(told[1], &n, sizeof n) == sizeof n) {
                settings.setInt("first", ++n);
                settings.setString("filler" + std::to_string(n % 50), std::string(n % 3000u, 'x'));
                settings.setInt("second", n);
                settings.flush();
            }
            _exit(1);
        }
        // While the parent holds this end too, its reads would wait forever instead of ending when
        // the child is dead.
        close(told[1]);
        const auto hear = [&](int& n) { return read(told[0], &n, sizeof n) == sizeof n; };
        int n = last;
        if (round % 2) hear(n);  // every other one may die while it still opens the file
        usleep(std::uniform_int_distribution(0, 4000)(chance));
        kill(child, SIGKILL);
        // Numbers written before the kill are still in the pipe and are read to the end. If
        // nothing was heard, n is still last and the first check passes.
        do {
            ASSERT_GE(n, last);
            last = n;
        } while (hear(n));
        close(told[0]);
        waitpid(child, nullptr, 0);
    }
    // May be greater than last, since the child can die after a flush and before telling it.
    EXPECT_GE(Settings(file).getInt("first"), last);
    EXPECT_GE(last, 100);
    EXPECT_TRUE(filesNamed("damaged").empty());
}

TEST_F(SettingsTest, PutsADamagedFileAsideAndStartsAnew) {
    // Opened for reading and writing, so the file isn't emptied and only the bytes from the given
    // place on are replaced.
    const auto damage = [&](std::streamoff from, const std::string& with) {
        std::fstream bytes(file, std::ios::in | std::ios::out | std::ios::binary);
        bytes.seekp(from);
        bytes << with;
    };
    const struct {
        std::streamoff from;
        std::string with;
    } damages[] = {
        {0, "This is no database at all."}, {4096, std::string(3000, 'x')}, {4096 * 2, std::string(4096, '\xff')}};
    std::size_t aside = 0;
    for (const auto& [from, with] : damages) {
        {
            Settings settings(file);
            // Keys and values come to about 13,900 bytes, so the file reaches past 12288, where
            // the last of the damages ends.
            for (int i = 0; i < 500; ++i) settings.setString("key" + std::to_string(i), "a value of some length");
            settings.flush();
        }
        damage(from, with);
        {
            Settings settings(file);
            EXPECT_FALSE(settings.has("key1"));
            EXPECT_EQ(settings.trouble(), "");
            settings.setInt("coins", 50);
            settings.flush();
        }
        EXPECT_EQ(Settings(file).getInt("coins"), 50);
        // The count grows by one in each round, so a file put aside earlier must not be
        // overwritten by the next.
        EXPECT_EQ(filesNamed("damaged").size(), ++aside);
        EXPECT_EQ(boxes.size(), aside);
    }
}

TEST_F(SettingsTest, OneFailedReadDamagesNothing) {
    {
        Settings settings(file);
        settings.setInt("coins", 5);
        settings.flush();
    }
    TestDisk disk;
    int failures = 0;
    // Fails the first read, then the second and so on, each with a new start. It ends when a start
    // gets by with fewer reads than the one chosen to fail.
    for (bool failed = true; failed; failures += failed) {
        disk.failRead(failures + 1);
        const Settings settings(file);
        failed = disk.hasFailed();
        EXPECT_EQ(settings.getInt("coins"), 5) << "read " << failures + 1;
        EXPECT_EQ(settings.trouble(), "");
    }
    EXPECT_GE(failures, 3);
    EXPECT_TRUE(filesNamed("damaged").empty());
}

TEST_F(SettingsTest, AKeptNoteOutlivesAPowerCut) {
    const std::string copies = folder.path() + "/copies", copy = copies + "/settings.db";
    {
        const TestDisk disk;
        Settings settings(file);
        settings.setInt("coins", 5);
        settings.flush();
        EXPECT_TRUE(settings.leaveNote("bought"));
        // Copied while settings is still open, so nothing that is written on closing can help the
        // copy.
        fs::copy(fs::path(file).parent_path(), copies);
    }
    TestDisk::cutPower(copy);
    Settings settings(copy);
    EXPECT_EQ(settings.takeNotes(), std::vector<std::string>{"bought"});
    EXPECT_EQ(settings.getInt("coins"), 5);
}

TEST_F(SettingsTest, ReadsASaveThatMayNotBeWritten) {
    const pid_t child = fork();
    if (child == 0) {
        Settings settings(file);
        settings.setInt("coins", 5);
        settings.flush();
        raise(SIGKILL);  // so that a journal is left
    }
    waitpid(child, nullptr, 0);
    const fs::path home = fs::path(file).parent_path();
    // Lets another user enter the temporary folder, which the change of user below needs.
    fs::permissions(folder.path(), fs::perms(0755));
    for (const auto& part : fs::directory_iterator(home)) fs::permissions(part, fs::perms(0444));
    fs::permissions(home, fs::perms(0555));
    const uid_t self = geteuid();
    ASSERT_EQ(seteuid(self == 0 ? 65534 : self), 0);  // root may write everywhere
    {
        Settings settings(file);
        EXPECT_EQ(settings.getInt("coins"), 5);
        EXPECT_TRUE(holds(settings.trouble(), "can't be saved")) << settings.trouble();
        EXPECT_FALSE(settings.leaveNote("bought"));
    }
    // Back to the first user, and then write permission for the folder, without which its files
    // couldn't be removed.
    ASSERT_EQ(seteuid(self), 0);
    fs::permissions(home, fs::perms(0755));
    EXPECT_EQ(boxes, std::vector<std::string>{"Your progress won't be kept"});
}

TEST_F(SettingsTest, SaysPlainlyWhenNothingCanBeKept) {
    std::ofstream(folder.path() + "/a file") << "no folder";
    Settings nowhere(folder.path() + "/a file/settings.db");
    EXPECT_TRUE(holds(nowhere.trouble(), "a file/settings.db")) << nowhere.trouble();
    nowhere.setInt("coins", 5);
    nowhere.flush();
    EXPECT_EQ(nowhere.getInt("coins"), 5);

    Settings first(file);
    first.setInt("coins", 5);
    first.flush();
    const Settings second(file);
    EXPECT_TRUE(holds(second.trouble(), "another game")) << second.trouble();
    EXPECT_TRUE(filesNamed("damaged").empty());
    EXPECT_EQ(boxes, std::vector<std::string>(2, "Your progress won't be kept"));
}

TEST_F(SettingsTest, SaysOnceThatTheDiskIsFullAndCatchesUpWhenThereIsRoom) {
    // Writing past the size limit would otherwise end the process by a signal; ignored, it makes
    // the write fail with an error.
    std::signal(SIGXFSZ, SIG_IGN);
    rlimit room{};
    getrlimit(RLIMIT_FSIZE, &room);
    // Only the soft limit drops to 0. The hard one stays, so the limit can be raised again.
    const rlimit full{0, room.rlim_max};
    {
        Settings settings(file);
        // The second round fails anew but must not bring a second box. The flush after each
        // failure has to save what was still waiting, while a refused note must not turn up later.
        for (int coins = 1; coins <= 2; ++coins) {
            setrlimit(RLIMIT_FSIZE, &full);
            settings.setInt("coins", coins);
            settings.flush();
            EXPECT_FALSE(settings.leaveNote("bought in vain"));
            setrlimit(RLIMIT_FSIZE, &room);
            EXPECT_EQ(boxes, std::vector<std::string>{"Your progress won't be kept"});
            settings.flush();
            EXPECT_EQ(settings.trouble(), "");
        }
    }
    Settings settings(file);
    EXPECT_EQ(settings.getInt("coins"), 2);
    EXPECT_TRUE(settings.takeNotes().empty());
}

}  // namespace
