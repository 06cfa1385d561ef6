/*
 * Keeps settings and notes in memory and saves them in an SQLite file. Setters change the values
 * and record the keys; flush writes the recorded keys as one unit and forgets them only when that
 * worked. Notes go to the file at once and are erased by a flush after they were taken. One mutex
 * guards the values against readers on other threads, another the database and the notes. While a
 * OneFlush lives, calls to flush are gathered and carried out when the last one ends.
 */
#include "engine/settings.h"

#include "engine/put_aside.h"
#include "engine/system.h"
#include "engine/value.h"

#include <sqlite3.h>

#include <filesystem>
#include <mutex>
#include <set>
#include <unordered_map>
#include <utility>
#include <variant>

namespace fs = std::filesystem;

namespace {

int openFlushes = 0;  // how many OneFlush live
std::set<Settings*> waitingForFlush;

using Stored = std::variant<long long, double, std::string>;

struct CloseDatabase {
    // This form puts the closing off while statements are left, which happens when the constructor
    // gives a database up but keeps its state.
    void operator()(sqlite3* database) const { sqlite3_close_v2(database); }
};
struct FinalizeStatement {
    void operator()(sqlite3_stmt* statement) const { sqlite3_finalize(statement); }
};
using Database = std::unique_ptr<sqlite3, CloseDatabase>;
using Statement = std::unique_ptr<sqlite3_stmt, FinalizeStatement>;

Statement prepare(sqlite3* database, const char* sql) {
    sqlite3_stmt* statement = nullptr;
    sqlite3_prepare_v2(database, sql, -1, &statement, nullptr);
    return Statement(statement);
}

// An SQLite result code.
int run(sqlite3_stmt* statement) {
    // The result is read from the reset, which repeats the error of the step and also makes the
    // statement ready for its next use.
    sqlite3_step(statement);
    return sqlite3_reset(statement);
}

void bindText(sqlite3_stmt* statement, int at, const std::string& text) {
    // SQLite doesn't copy the text, so it must stay unchanged until the statement has run. The
    // length is passed along, so zero bytes within it survive.
    sqlite3_bind_text64(statement, at, text.data(), text.size(), SQLITE_STATIC, SQLITE_UTF8);
}

std::string textIn(sqlite3_stmt* row, int column) {
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(row, column));
    // The text is asked for before its length, as SQLite requires, for the first call may convert
    // the value. NULL becomes an empty string.
    return text ? std::string(text, static_cast<std::size_t>(sqlite3_column_bytes(row, column))) : std::string();
}

// The value column has no declared type, so numbers and texts come back as the kind they were
// bound as.
Stored valueIn(sqlite3_stmt* row, int column) {
    if (sqlite3_column_type(row, column) == SQLITE_INTEGER)
        return static_cast<long long>(sqlite3_column_int64(row, column));
    if (sqlite3_column_type(row, column) == SQLITE_FLOAT) return sqlite3_column_double(row, column);
    return textIn(row, column);
}

void bindValue(sqlite3_stmt* statement, int at, const Stored& value) {
    if (const auto* whole = std::get_if<long long>(&value)) sqlite3_bind_int64(statement, at, *whole);
    if (const auto* real = std::get_if<double>(&value)) sqlite3_bind_double(statement, at, *real);
    if (const auto* text = std::get_if<std::string>(&value)) bindText(statement, at, *text);
}

std::string whyNot(int result) {
    if (result == SQLITE_BUSY) return "another game is using it";
    if (result == SQLITE_CANTOPEN || result == SQLITE_READONLY) return "the game may not write there";
    return sqlite3_errstr(result);
}

}  // namespace

struct Settings::State {
    mutable std::mutex valuesDoor;  // for other threads, which only read
    std::unordered_map<std::string, Stored> values;
    // Keys only. One that is no longer among the values is to be erased from the file.
    std::set<std::string> changed;
    long long notesToErase = 0;  // up to this number; 0: none
    std::string trouble;
    bool isPlayerTold = false;

    std::mutex door;         // guards what follows
    Database database;       // none: everything stays in memory
    bool isShutOut = false;  // because the file can't be opened
    Statement begin, write, erase, writeNote, eraseNotes, commit, rollback;
    std::vector<std::string> notes;
    long long lastNote = 0;  // its number

    // These answer with an SQLite result code.
    int open(const std::string& path);
    void readCopyOf(const std::string& path);
    int load();
    int loadNotes();
    int writeChanges();
    int commitChanges();
    int keepNote(const std::string&);

    void flush();
    void complain(const std::string& what);

    Value get(const std::string& key) const {
        const std::lock_guard lock(valuesDoor);
        const auto found = values.find(key);
        return found == values.end() ? Value() : std::visit([](const auto& v) { return Value(v); }, found->second);
    }

    void set(const std::string& key, Stored value) {
        const std::lock_guard lock(valuesDoor);
        const auto [place, isNew] = values.try_emplace(key);
        // A new key holds a whole 0 at first. Without the test for isNew, setting it to 0 would
        // look like no change and never be saved.
        if (!isNew && place->second == value) return;
        place->second = std::move(value);
        changed.insert(key);
    }
};

int Settings::State::open(const std::string& path) {
    sqlite3* opened = nullptr;
    int result = sqlite3_open_v2(path.c_str(), &opened, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr);
    // Taken over before the result is checked, because SQLite can hand out a connection even when
    // opening fails, and that must be closed, too.
    database.reset(opened);
    if (result != SQLITE_OK) return result;

    // Exclusive: two games on one file would undo each other's progress.
    sqlite3_busy_timeout(opened, 1000);
    // The locking mode comes before the change to WAL, which lets SQLite do without a shared
    // memory file.
    result = sqlite3_exec(opened,
                          "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;"
                          "CREATE TABLE IF NOT EXISTS settings (key TEXT PRIMARY KEY, value) WITHOUT ROWID;"
                          "CREATE TABLE IF NOT EXISTS notes (number INTEGER PRIMARY KEY, note TEXT);",
                          nullptr, nullptr, nullptr);
    if (result != SQLITE_OK) return result;

    // Prepared only now, because SQLite looks the tables up while preparing.
    begin = prepare(opened, "BEGIN IMMEDIATE");
    write = prepare(opened, "INSERT INTO settings VALUES (?, ?) ON CONFLICT DO UPDATE SET value = excluded.value");
    erase = prepare(opened, "DELETE FROM settings WHERE key = ?");
    writeNote = prepare(opened, "INSERT INTO notes VALUES (?, ?)");
    eraseNotes = prepare(opened, "DELETE FROM notes WHERE number <= ?");
    commit = prepare(opened, "COMMIT");
    rollback = prepare(opened, "ROLLBACK");
    return load();
}

int Settings::State::load() {
    const Statement check = prepare(database.get(), "PRAGMA quick_check(1)");
    // The check gives a single row, either "ok" or the first fault. The constructor takes this
    // code as a reason to put the file aside.
    if (sqlite3_step(check.get()) != SQLITE_ROW || textIn(check.get(), 0) != "ok") return SQLITE_CORRUPT;

    const Statement rows = prepare(database.get(), "SELECT key, value FROM settings");
    int result = sqlite3_step(rows.get());
    for (; result == SQLITE_ROW; result = sqlite3_step(rows.get())) {
        values.insert_or_assign(textIn(rows.get(), 0), valueIn(rows.get(), 1));
    }
    return result == SQLITE_DONE ? loadNotes() : result;
}

int Settings::State::loadNotes() {
    const Statement rows = prepare(database.get(), "SELECT number, note FROM notes ORDER BY number");
    int result = sqlite3_step(rows.get());
    for (; result == SQLITE_ROW; result = sqlite3_step(rows.get())) {
        // The rows come in order, so this ends as the highest number, and new notes count on from
        // it.
        lastNote = sqlite3_column_int64(rows.get(), 0);
        notes.push_back(textIn(rows.get(), 1));
    }
    return result == SQLITE_DONE ? SQLITE_OK : result;
}

// For a file that may only be read. SQLite wants to write even then.
void Settings::State::readCopyOf(const std::string& path) {
    std::error_code ignored;
    std::string folder = fs::temp_directory_path(ignored) / "progressXXXXXX";
    // Replaces the six X in place with a name that isn't taken yet.
    if (!mkdtemp(folder.data())) return;
    // The second file holds changes that haven't reached the main one; without it the latest
    // progress could be missing. It need not exist.
    for (const char* part : {"", "-wal"}) {
        const std::string copied = folder + "/copy" + part;
        // The copy would otherwise be as read-only as its source.
        if (fs::copy_file(path + part, copied, ignored)) fs::permissions(copied, fs::perms(0600), ignored);
    }
    State copy;
    // Only the values are taken over; notes in the file are left out.
    if (copy.open(folder + "/copy") == SQLITE_OK) values = std::move(copy.values);
    fs::remove_all(folder, ignored);
}

int Settings::State::writeChanges() {
    for (const auto& key : changed) {
        const auto value = values.find(key);
        sqlite3_stmt* statement = value == values.end() ? erase.get() : write.get();
        bindText(statement, 1, key);
        if (value != values.end()) bindValue(statement, 2, value->second);
        // Stops at the first failure and leaves the rest to the caller, who rolls back.
        if (const int result = run(statement); result != SQLITE_OK) return result;
    }
    if (!notesToErase) return SQLITE_OK;
    // Notes left after the last taking have higher numbers and stay: with 5 taken and 6 left
    // since, only those up to 5 go.
    bindValue(eraseNotes.get(), 1, notesToErase);
    return run(eraseNotes.get());
}

int Settings::State::commitChanges() {
    // Notes may use the same connection from another thread. The lock keeps them out of the
    // transaction, where a rollback would undo them.
    const std::lock_guard lock(door);
    if (changed.size() == 1 && !notesToErase) return writeChanges();  // a single write is a unit by itself
    // Each step runs only if the one before it worked, so the file gets all the changes or none.
    int result = run(begin.get());
    if (result == SQLITE_OK) result = writeChanges();
    if (result == SQLITE_OK) result = run(commit.get());
    if (result != SQLITE_OK) run(rollback.get());
    return result;
}

// A power cut can undo the last flushes, but nothing that was written with a sync.
int Settings::State::keepNote(const std::string& note) {
    sqlite3_exec(database.get(), "PRAGMA synchronous = FULL", nullptr, nullptr, nullptr);
    // The number is used up even if writing fails.
    bindValue(writeNote.get(), 1, ++lastNote);
    bindText(writeNote.get(), 2, note);
    const int result = run(writeNote.get());
    sqlite3_exec(database.get(), "PRAGMA synchronous = NORMAL", nullptr, nullptr, nullptr);
    return result;
}

void Settings::State::flush() {
    if (!database || (changed.empty() && !notesToErase)) return;
    const int result = commitChanges();
    // The changes stay recorded, so the next flush tries them again.
    if (result != SQLITE_OK) return complain("Progress can't be saved at the moment: " + whyNot(result) + ".");
    changed.clear();
    notesToErase = 0;
    // If the same trouble comes back after a success, it is reported as new.
    trouble.clear();
}

void Settings::State::complain(const std::string& what) {
    // A trouble that lasts over many flushes is told once, not at each of them.
    if (std::exchange(trouble, what) == what) return;
    // Only the first trouble interrupts the player with a box; later ones go to the log.
    if (std::exchange(isPlayerTold, true)) return logLine("%s", what.c_str());
    showMessageBox("Your progress won't be kept", what);
}

Settings::Settings(const std::string& path) : state_(std::make_unique<State>()) {
    // Without a path everything stays in memory. That doesn't count as shut out, so notes are
    // accepted.
    if (path.empty()) return;
    std::error_code ignored;
    fs::create_directories(fs::path(path).parent_path(), ignored);

    int result = state_->open(path);
    // A busy file isn't tried again, as open has already waited for it. The state is replaced
    // because a failed open may have read some of the values.
    if (result != SQLITE_OK && result != SQLITE_BUSY) {  // a disk can fail once and be well again
        state_ = std::make_unique<State>();
        result = state_->open(path);
    }
    if (result == SQLITE_CORRUPT || result == SQLITE_NOTADB || result == SQLITE_ERROR) {
        // Dropping the old state closes the file before it is put aside.
        state_ = std::make_unique<State>();
        const std::string aside = putAside(path);
        showMessageBox(
            "Your progress is damaged",
            "The saved progress is damaged, so the game starts anew.\nThe old one was put aside as " + aside + ".");
        result = state_->open(path);
    }
    if (result == SQLITE_OK) return;
    if (result != SQLITE_BUSY) state_->readCopyOf(path);
    // Without a database flush does nothing, and with isShutOut leaveNote refuses, so nobody
    // relies on a note that would be lost.
    state_->database.reset();
    state_->isShutOut = true;
    state_->complain("Progress can't be saved in " + path + ": " + whyNot(result) + ".");
}

Settings::~Settings() {
    // Otherwise the last OneFlush would call an object that is gone. The changes are written right
    // here, even while a OneFlush lives.
    waitingForFlush.erase(this);
    state_->flush();
}

bool Settings::getBool(const std::string& key, bool otherwise) const { return state_->get(key).asBool(otherwise); }
int Settings::getInt(const std::string& key, int otherwise) const { return state_->get(key).asInt(otherwise); }
float Settings::getFloat(const std::string& key, float otherwise) const { return state_->get(key).asFloat(otherwise); }
std::string Settings::getString(const std::string& key, const std::string& otherwise) const {
    // Asks for the key first, so that a stored empty text isn't mistaken for a missing one.
    return has(key) ? state_->get(key).asString() : otherwise;
}
bool Settings::has(const std::string& key) const {
    const std::lock_guard lock(state_->valuesDoor);
    return state_->values.contains(key);
}

void Settings::setBool(const std::string& key, bool value) { state_->set(key, value ? 1LL : 0LL); }
void Settings::setInt(const std::string& key, int value) { state_->set(key, static_cast<long long>(value)); }
void Settings::setFloat(const std::string& key, float value) { state_->set(key, static_cast<double>(value)); }
void Settings::setString(const std::string& key, const std::string& value) { state_->set(key, value); }
void Settings::forget(const std::string& key) {
    const std::lock_guard lock(state_->valuesDoor);
    // The recorded key without a value makes the next flush delete its row. An unknown key leaves
    // nothing to do.
    if (state_->values.erase(key)) state_->changed.insert(key);
}

void Settings::flush() {
    if (openFlushes > 0) {
        waitingForFlush.insert(this);
    } else {
        state_->flush();
    }
}

const std::string& Settings::trouble() const { return state_->trouble; }

bool Settings::leaveNote(const std::string& note) {
    const std::lock_guard lock(state_->door);
    // With a database the note must have reached the file; without one it is kept in memory,
    // unless the file couldn't be opened.
    if (state_->database ? state_->keepNote(note) != SQLITE_OK : state_->isShutOut) return false;
    state_->notes.push_back(note);
    return true;
}

std::vector<std::string> Settings::takeNotes() {
    const std::lock_guard lock(state_->door);
    // The rows are only marked here. They go in the same transaction as the settings changed by
    // then, so if the game ends before that flush, the notes are there again at the next start.
    if (!state_->notes.empty()) state_->notesToErase = state_->lastNote;
    return std::exchange(state_->notes, {});
}

OneFlush::OneFlush() { ++openFlushes; }

OneFlush::~OneFlush() {
    // These can be nested; only the outermost one flushes.
    if (--openFlushes > 0) return;
    // The counter is 0 by now, so each flush writes at once and doesn't join the waiting set
    // again.
    for (Settings* settings : std::exchange(waitingForFlush, {})) settings->flush();
}
