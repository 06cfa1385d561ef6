/*
 * Keeps accounts, documents, records and chat as rows of text in SQLite tables and rebuilds them
 * as maps for the callers. Changes to records and new chat entries draw their numbers from one
 * counter, "seq", so a reader that remembers lastChange() can later ask for just what came after
 * it. Methods that run several statements begin no transaction themselves; a caller who needs them
 * to count as one opens it through database().
 */
#include "host/backend/cloud_file.h"

#include "engine/system.h"

#include <cstdlib>

namespace {

// This runs at each opening, so it has to accept a file that already has its tables. With WAL,
// readers can go on while another program writes. The changes table holds one row for each record
// with its latest number: a team changed at 5 and again at 9 is found once, under 9.
constexpr auto layout = R"(
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = NORMAL;
    CREATE TABLE IF NOT EXISTS accounts (id TEXT PRIMARY KEY) WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS documents (user TEXT, doc TEXT, key TEXT, value TEXT, PRIMARY KEY (user, doc, key))
        WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS records (kind TEXT, id TEXT, field TEXT, value TEXT, PRIMARY KEY (kind, id, field))
        WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS changes (kind TEXT, id TEXT, seq INTEGER, PRIMARY KEY (kind, id)) WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS chat (team TEXT, key TEXT, poster TEXT, text TEXT, seq INTEGER, PRIMARY KEY (team, key))
        WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS counters (name TEXT PRIMARY KEY, value INTEGER) WITHOUT ROWID;
)";

// usersInTeam and removeTeam spell these words out in their SQL, so both places must change
// together.
std::string nameOf(CloudFile::Kind kind) { return kind == CloudFile::Kind::User ? "user" : "team"; }

// Tells which values a write replaces outright. For the others writeDocument keeps the higher
// number.
bool mayFall(const std::string& document, const std::string& key) {
    if (document != globalDocumentName) return document == shareDocumentName || document == userDocumentName;
    return key == "GameCoin" || key == "GameDiamond" || key == "GameTools" || key.starts_with("Power_Counter_") ||
           key == "LanguageID" || key == "DifficultyMode";
}

// No rows count as 0, which lies below the first number that count() hands out. In a new file
// lastChange() is therefore 0.
long long numberOf(const std::vector<Texts>& rows) {
    return rows.empty() ? 0 : std::strtoll(rows[0][0].c_str(), {}, 10);
}

Texts listOf(const std::vector<Texts>& rows) {
    Texts list;
    for (const Texts& row : rows) list.push_back(row[0]);
    return list;
}

Record pairsOf(const std::vector<Texts>& rows) {
    Record record;
    for (const Texts& row : rows) record[row[0]] = row[1];
    return record;
}

Records groupsOf(const std::vector<Texts>& rows) {
    Records records;
    for (const Texts& row : rows) records[row[0]][row[1]] = row[2];
    return records;
}

Chat chatOf(const std::vector<Texts>& rows) {
    Chat chat;
    for (const Texts& row : rows) chat[row[0]] = {row[1], row[2]};
    return chat;
}

}  // namespace

CloudFile::CloudFile(const std::string& path) : database_(path, layout) {}

void CloudFile::addAccount(const std::string& id) { database_.run("INSERT OR IGNORE INTO accounts VALUES (?)", {id}); }

Texts CloudFile::accounts() { return listOf(database_.run("SELECT id FROM accounts ORDER BY id")); }

Record CloudFile::document(const std::string& user, const std::string& name) {
    return pairsOf(database_.run("SELECT key, value FROM documents WHERE user = ? AND doc = ?", {user, name}));
}

Records CloudFile::documentsOf(const std::string& user) {
    return groupsOf(database_.run("SELECT doc, key, value FROM documents WHERE user = ?", {user}));
}

void CloudFile::writeDocument(const std::string& user, const std::string& name, const Record& values) {
    const Record stored = document(user, name);
    for (const auto& [key, value] : values) {
        if (const auto old = stored.find(key); old != stored.end()) {
            // A rising key that stands at 7 ignores a 5, while "GameCoin" goes from 7 down to 5.
            // An equal value is skipped either way, and a key that isn't stored yet is written
            // whatever its value.
            const bool stays = mayFall(name, key) ? old->second == value : numberIn(old->second) >= numberIn(value);
            if (stays) continue;
        }
        database_.run("REPLACE INTO documents VALUES (?, ?, ?, ?)", {user, name, key, value});
    }
}

CloudFile::Seq CloudFile::lastChange() {
    return numberOf(database_.run("SELECT value FROM counters WHERE name = 'seq'"));
}

Record CloudFile::record(Kind kind, const std::string& id) {
    return pairsOf(database_.run("SELECT field, value FROM records WHERE kind = ? AND id = ?", {nameOf(kind), id}));
}

Records CloudFile::records(Kind kind) {
    return groupsOf(database_.run("SELECT id, field, value FROM records WHERE kind = ?", {nameOf(kind)}));
}

Records CloudFile::changedSince(Kind kind, Seq seq) {
    // The row in changes outlives the record, so a removed team turns up here with an empty
    // record. That is how others learn that it is gone.
    const auto ids =
        database_.run("SELECT id FROM changes WHERE kind = ? AND seq > ?", {nameOf(kind), std::to_string(seq)});
    Records changed;
    for (const auto& id : listOf(ids)) changed[id] = record(kind, id);
    return changed;
}

Texts CloudFile::usersInTeam(const std::string& team) {
    return listOf(
        database_.run("SELECT id FROM records WHERE kind = 'user' AND field = 'TeamID' AND value = ?", {team}));
}

void CloudFile::writeRecord(Kind kind, const std::string& id, const Record& fields) {
    for (const auto& [field, value] : fields) {
        database_.run("REPLACE INTO records VALUES (?, ?, ?, ?)", {nameOf(kind), id, field, value});
    }
    // One number covers all the fields of the call. It is taken even when `fields` is empty.
    noteChange(kind, id);
}

void CloudFile::removeField(Kind kind, const std::string& id, const std::string& field) {
    database_.run("DELETE FROM records WHERE kind = ? AND id = ? AND field = ?", {nameOf(kind), id, field});
    noteChange(kind, id);
}

void CloudFile::removeTeam(const std::string& id) {
    database_.run("DELETE FROM records WHERE kind = 'team' AND id = ?", {id});
    database_.run("DELETE FROM chat WHERE team = ?", {id});
    noteChange(Kind::Team, id);
}

Chat CloudFile::chat(const std::string& team, Seq since) {
    return chatOf(
        database_.run("SELECT key, poster, text FROM chat WHERE team = ? AND seq > ?", {team, std::to_string(since)}));
}

// While a team is founded again a gift lies in two chats; the copy comes last, and counts.
Chat CloudFile::giftsFor(const std::string& user) {
    // instr() = 1 asks that the text starts with these exact characters; with LIKE, an underscore
    // would match anything. chatOf lets a later row replace an earlier one with the same key, so
    // the order decides which copy is answered.
    return chatOf(database_.run("SELECT key, poster, text FROM chat WHERE instr(text, ?) = 1 ORDER BY seq",
                                {"Heart Sent(" + user + "){"}));
}

void CloudFile::post(const std::string& team, const ChatEntry& entry) {
    constexpr long long perSecond = 1'000'000;
    // The key is the clock in millionths, or one more than the last key if that is higher. With
    // the clock at 100, two posts get 100.000000 and 100.000001, and a clock that is set back
    // can't bring an old key again.
    const long long moment = count("chat key", wallClock() * perSecond);
    // The zeros in front keep the order of the texts the same as that of the numbers: without them
    // .10 would sort before .9.
    putChatEntry(team, formatted("%lld.%06lld", moment / perSecond, moment % perSecond), entry);
}

void CloudFile::putChatEntry(const std::string& team, const std::string& key, const ChatEntry& entry) {
    // The key comes from the caller, so that a copied entry bears the same one in both teams. The
    // number is new, so listeners of the receiving team hear of the copy.
    database_.run("REPLACE INTO chat VALUES (?, ?, ?, ?, ?)",
                  {team, key, entry.poster, entry.text, std::to_string(count("seq"))});
}

void CloudFile::changeChatText(const std::string& key, const std::string& text) {
    // The entry keeps its number and with it its place in the order that giftsFor relies on.
    database_.run("UPDATE chat SET text = ? WHERE key = ?", {text, key});
}

long long CloudFile::count(const std::string& counter, long long least) {
    // The first use stores `least` itself; later ones store the old value plus one, or `least` if
    // that is higher. A counter at 5 goes to 6 with a least of 1, and to 9 with a least of 9.
    // Raising and reading are one statement, so two games can't draw the same number.
    return numberOf(
        database_.run("INSERT INTO counters VALUES (?, ?) ON CONFLICT DO UPDATE SET value = max(value + 1, "
                      "excluded.value) RETURNING value",
                      {counter, std::to_string(least)}));
}

void CloudFile::noteChange(Kind kind, const std::string& id) {
    database_.run("REPLACE INTO changes VALUES (?, ?, ?)", {nameOf(kind), id, std::to_string(count("seq"))});
}
