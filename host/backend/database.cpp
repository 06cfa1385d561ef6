#include "host/backend/database.h"

#include <sqlite3.h>

#include <filesystem>
#include <map>

struct Database::Connection {
    sqlite3* handle = nullptr;
    std::map<const char*, sqlite3_stmt*> prepared;

    ~Connection() {
        for (const auto& [text, statement] : prepared) sqlite3_finalize(statement);
        sqlite3_close_v2(handle);
    }
};

namespace {

void expectDone(int result) {
    if (result == SQLITE_BUSY) throw Database::Busy(sqlite3_errstr(result));
    if (result != SQLITE_OK) throw Database::Trouble(sqlite3_errstr(result));
}

Texts rowOf(sqlite3_stmt* statement) {
    Texts row;
    for (int column = 0; column < sqlite3_column_count(statement); ++column) {
        const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, column));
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
    auto opened = std::make_unique<Connection>();
    expectDone(sqlite3_open(path_.empty() ? ":memory:" : path_.c_str(), &opened->handle));
    sqlite3_busy_timeout(opened->handle, patience_);
    expectDone(sqlite3_exec(opened->handle, setUp_, nullptr, nullptr, nullptr));
    connection_ = std::move(opened);
}

std::vector<Texts> Database::run(const char* statement, const Texts& values) {
    if (!connection_) open();
    sqlite3_stmt*& prepared = connection_->prepared[statement];
    if (!prepared) expectDone(sqlite3_prepare_v2(connection_->handle, statement, -1, &prepared, nullptr));
    for (int at = 1; const auto& value : values) {
        sqlite3_bind_text64(prepared, at++, value.data(), value.size(), SQLITE_STATIC, SQLITE_UTF8);
    }
    std::vector<Texts> rows;
    while (sqlite3_step(prepared) == SQLITE_ROW) rows.push_back(rowOf(prepared));
    expectDone(sqlite3_reset(prepared));
    return rows;
}

void Database::rollBack() {
    if (connection_) sqlite3_exec(connection_->handle, "ROLLBACK", nullptr, nullptr, nullptr);
}

void Database::waitForOthers(int milliseconds) {
    patience_ = milliseconds;
    if (connection_) sqlite3_busy_timeout(connection_->handle, patience_);
}
