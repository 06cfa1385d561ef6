#pragma once

#include <sqlite3.h>

#include <filesystem>
#include <map>
#include <string>

// The disk under SQLite, which a test lets fail, or finds as a power cut would leave it. One test has it at a time.
class TestDisk {
public:
    TestDisk() {
        ours_ = *real_;
        ours_.zName = "test disk";
        ours_.xOpen = open;
        sqlite3_vfs_register(&ours_, true);
    }
    ~TestDisk() {
        sqlite3_vfs_register(real_, true);
        sqlite3_vfs_unregister(&ours_);
        files_.clear();
    }
    TestDisk(const TestDisk&) = delete;
    TestDisk& operator=(const TestDisk&) = delete;

    // The n-th read from now on fails, and those after it are well.
    void failRead(int n) { readsToFailure_ = n; }
    bool hasFailed() const { return readsToFailure_ <= 0; }

    // Leaves in the file, and in its journal, only what was synced.
    static void cutPower(const std::string& file) {
        for (const std::string& part : {file, file + "-wal"}) {
            std::filesystem::remove(part);
            if (std::filesystem::exists(part + synced)) std::filesystem::rename(part + synced, part);
        }
    }

private:
    struct File {
        std::string name;
        const sqlite3_io_methods* real;
        sqlite3_io_methods ours;
    };

    static int open(sqlite3_vfs*, const char* name, sqlite3_file* file, int flags, int* opened) {
        const int result = real_->xOpen(real_, name, file, flags, opened);
        if (result != SQLITE_OK || !name) return result;
        File& known = files_[file];
        known = {name, file->pMethods, *file->pMethods};
        known.ours.xRead = read;
        known.ours.xSync = sync;
        file->pMethods = &known.ours;
        return result;
    }

    static int read(sqlite3_file* file, void* to, int size, sqlite3_int64 from) {
        if (--readsToFailure_ == 0) return SQLITE_IOERR_READ;
        return files_.at(file).real->xRead(file, to, size, from);
    }

    static int sync(sqlite3_file* file, int flags) {
        const File& known = files_.at(file);
        std::filesystem::copy_file(known.name, known.name + synced, std::filesystem::copy_options::overwrite_existing);
        return known.real->xSync(file, flags);
    }

    static constexpr auto synced = ".synced";
    static inline sqlite3_vfs* const real_ = sqlite3_vfs_find(nullptr);
    static inline std::map<sqlite3_file*, File> files_;
    static inline int readsToFailure_ = 0;
    sqlite3_vfs ours_{};
};
