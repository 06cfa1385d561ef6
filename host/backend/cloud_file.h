#pragma once

#include "cloud/chat.h"
#include "cloud/records.h"
#include "host/backend/database.h"

// What the desktop's cloud holds, in one file for all games on this machine: accounts, documents, records and chat.
// It only stores; who may write what is in record_writes.h. Everything here can throw Database::Trouble.
class CloudFile {
public:
    enum class Kind { User, Team };
    // Every change to a record or a chat takes the next number.
    using Seq = long long;

    explicit CloudFile(const std::string& path);  // empty: in memory
    Database& database() { return database_; }    // for transactions

    void addAccount(const std::string& id);
    Texts accounts();

    Record document(const std::string& user, const std::string& name);  // empty: there is none
    Records documentsOf(const std::string& user);
    // Leaves other keys alone. Progress only rises; balances and what the player chooses are replaced.
    void writeDocument(const std::string& user, const std::string& name, const Record& values);

    Seq lastChange();
    Record record(Kind, const std::string& id);  // empty: there is none
    Records records(Kind);
    Records changedSince(Kind, Seq);             // an empty record was removed
    Texts usersInTeam(const std::string& team);  // by their own records
    void writeRecord(Kind, const std::string& id, const Record& fields);
    void removeField(Kind, const std::string& id, const std::string& field);
    void removeTeam(const std::string& id);  // with its chat

    Chat chat(const std::string& team, Seq since = 0);
    Chat giftsFor(const std::string& user);  // in any team
    // Under a new key, which is unique over all teams and sorts behind all before it.
    void post(const std::string& team, const ChatEntry&);
    void putChatEntry(const std::string& team, const std::string& key, const ChatEntry&);
    void changeChatText(const std::string& key, const std::string& text);  // in every team that has the entry

private:
    // A counter's next value, and no less than `least`.
    long long count(const std::string& counter, long long least = 1);
    void noteChange(Kind, const std::string& id);

    Database database_;
};
