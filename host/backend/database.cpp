/*
 * Runs SQL on a file that other programs share, and opens it when the first statement needs it.
 * Statements are prepared once and belong to the connection, so they go when it goes. Failures are
 * thrown as Busy or Trouble. After damage the connection is dropped first, which makes the next
 * run() go through open() and its repair again.
 */
#include "host/backend/database.h"

#include "engine/put_aside.h"
#include "engine/system.h"

#include <sqlite3.h>

#include <cstring>
#include <filesystem>
#include <map>
#include <utility>

struct Database::Connection {
    sqlite3* handle = nullptr;
    std::map<const char*, sqlite3_stmt*> prepared;

    ~Connection() { close(); }

    void close() {
        // Statements go before the handle that they belong to. SQLite takes a null statement or
        // handle without complaint, so closing twice, or after a failed prepare, does nothing
        // more.
        for (const auto& [text, statement] : prepared) sqlite3_finalize(statement);
        prepared.clear();
        sqlite3_close_v2(std::exchange(handle, nullptr));
    }

    // Answers with an SQLite result code.
    int open(const std::string& path, int patience, const char* setUp) {
        close();
        if (const int result = sqlite3_open(path.c_str(), &handle); result != SQLITE_OK) return result;
        // Set before the set-up, which may itself meet a lock.
        sqlite3_busy_timeout(handle, patience);
        const int result = sqlite3_exec(handle, setUp, nullptr, nullptr, nullptr);
        return result == SQLITE_OK ? check() : result;
    }

    int check() const {
        // A whole file gives the single row "ok". Any other text makes this function answer
        // non-zero, on which sqlite3_exec stops with SQLITE_ABORT; that is then read as damage.
        const auto isWhole = [](void*, int, char** columns, char**) { return std::strcmp(columns[0], "ok"); };
        const int result = sqlite3_exec(handle, "PRAGMA quick_check(1)", isWhole, nullptr, nullptr);
        return result == SQLITE_ABORT ? SQLITE_CORRUPT : result;
    }
};

namespace {

bool isDamage(int result) { return result == SQLITE_CORRUPT || result == SQLITE_NOTADB; }

void expectDone(int result) {
    if (result == SQLITE_BUSY) throw Database::Busy(sqlite3_errstr(result));
    if (result != SQLITE_OK) throw Database::Trouble(sqlite3_errstr(result));
}

Texts rowOf(sqlite3_stmt* statement) {
    Texts row;
    for (int column = 0; column < sqlite3_column_count(statement); ++column) {
        const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, column));
        // The size is asked for after the text, since fetching the text may convert the value and
        // change its size. NULL becomes an empty text.
        row.emplace_back(text ? text : "", static_cast<std::size_t>(sqlite3_column_bytes(statement, column)));
    }
    return row;
}

}  // namespace

Database::Database(std::string path, const char* setUp) : path_(std::move(path)), setUp_(setUp) {}

Database::~Database() = default;

void Database::open() {
    std::error_code ignored;
    if (!path_.empty()) std::filesystem::create_directories(std::filesystem::path(path_).parent_path(), ignored);
    const std::string file = path_.empty() ? ":memory:" : path_;
    // Becomes connection_ only when everything has worked, so after a failure the next statement
    // tries to open again.
    auto opened = std::make_unique<Connection>();
    int result = opened->open(file, patience_, setUp_);
    // Another game may have put it aside just now.
    if (isDamage(result)) result = opened->open(file, patience_, setUp_);
    if (isDamage(result)) {
        // Lets go of the file before it is put aside.
        opened->close();
        const std::string aside = putAside(path_);
        showMessageBox(
            "The cloud is damaged",
            "The file of the cloud is damaged, so a new one was begun.\nThe old one was put aside as " + aside + ".");
        result = opened->open(file, patience_, setUp_);
    }
    expectDone(result);
    connection_ = std::move(opened);
}

std::vector<Texts> Database::run(const char* statement, const Texts& values) {
    if (!connection_) open();
    sqlite3_stmt*& prepared = connection_->prepared[statement];
    if (!prepared) expect(sqlite3_prepare_v2(connection_->handle, statement, -1, &prepared, nullptr));
    for (int at = 1; const auto& value : values) {
        // Question marks count from 1. SQLITE_STATIC makes no copy, which is enough because
        // `values` outlives the stepping below.
        sqlite3_bind_text64(prepared, at++, value.data(), value.size(), SQLITE_STATIC, SQLITE_UTF8);
    }
    std::vector<Texts> rows;
    while (sqlite3_step(prepared) == SQLITE_ROW) rows.push_back(rowOf(prepared));
    // Answers with the error of a step that failed, so the loop above needn't tell an error from
    // the end of the rows.
    expect(sqlite3_reset(prepared));
    return rows;
}

// A file that got damaged since is opened, and so put aside, by the next statement.
void Database::expect(int result) {
    if (isDamage(result)) connection_.reset();
    expectDone(result);
}

void Database::rollBack() {
    // The result is ignored, because SQLite reports an error when no transaction is open.
    if (connection_) sqlite3_exec(connection_->handle, "ROLLBACK", nullptr, nullptr, nullptr);
}

void Database::waitForOthers(int milliseconds) {
    patience_ = milliseconds;
    if (connection_) sqlite3_busy_timeout(connection_->handle, patience_);
}
