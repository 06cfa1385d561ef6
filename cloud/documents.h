#pragma once

#include <limits>
#include <optional>
#include <string>
#include <vector>

using Texts = std::vector<std::string>;

// A part of the player's progress as the cloud keeps it: settings keys with the numbers that they hold right now.
struct Document {
    struct Entry {
        std::string key;
        int value = 0;
        int most = std::numeric_limits<int>::max();  // no merge raises it further
    };

    std::string name;
    std::vector<Entry> entries;

    Texts keys() const;
    std::vector<int> values() const;
};

constexpr auto globalDocumentName = "GlobalData";
constexpr auto inAppDocumentName = "InAppData";
constexpr auto shareDocumentName = "User_Share_Info";
constexpr auto userDocumentName = "UserData";  // the only one that holds texts
std::string truckDocumentName(int truck);
std::string scoreDocumentName(int truck);

// The documents: their keys, each with its value as it is now. A truck that doesn't exist has no entries.
Document GlobalDataEntry();
Document Truck_DataEntry(int truck);
Document getTruckScoresKey(int truck);
Document InAppDataEntry();  // how often each product was bought
Document shareDocument();   // how far the player has come, for friends to see
// Nothing for any other name: what the app reports can't invent a document.
std::optional<Document> documentNamed(const std::string& name);
// Scores and the shared progress. Only these are read of other players.
bool isSeenByFriends(const std::string& documentName);

std::vector<Document> allDocuments();  // but for the one that holds texts

// A best score is also kept under a second name, such as "UDTruckScoreNew_3_5_2".
std::string secondScoreKey(const std::string& scoreKey);

// Where another player's value is kept once it has been read.
std::string friendsKey(const std::string& user, const std::string& key);
int friendsScore(const std::string& user, int truck, int level, int subLevel);
