#pragma once

#include "cloud/documents.h"

#include <memory>
#include <stdexcept>

// An SQLite file that other programs use at the same time. It never waits for them unless it is told to.
class Database {
public:
    struct Trouble : std::runtime_error {
        using std::runtime_error::runtime_error;
    };
    struct Busy : Trouble {  // somebody else is writing: try again later
        using Trouble::Trouble;
    };

    // An empty path keeps everything in memory. The file is opened by the first statement, and `setUp` run on it. A
    // damaged one is put aside, a new one begun, and the player told.
    Database(std::string path, const char* setUp);
    ~Database();

    // Runs one statement with `values` in place of its question marks, and answers its rows. Throws Trouble.
    // The statement is a literal: it is prepared once, and known again by its address.
    std::vector<Texts> run(const char* statement, const Texts& values = {});
    void rollBack();  // if a transaction is open
    void waitForOthers(int milliseconds);

private:
    struct Connection;
    void open();
    void expect(int result);

    std::string path_;
    const char* setUp_;
    int patience_ = 0;
    std::unique_ptr<Connection> connection_;
};
