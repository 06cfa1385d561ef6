/*
 * Lays out the player's progress as named documents, each a list of settings keys with the values
 * they have at the time of the call. Merging and putting progress aside walk through these lists,
 * so a key that isn't listed here takes no part in either. Every call builds the lists anew, and a
 * document doesn't follow later changes of the settings. The number of entries for a truck comes
 * from the truck table.
 */
#include "cloud/documents.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/truck_table.h"

#include <algorithm>

namespace {

constexpr int achievements = 25;
constexpr int keyAnimations = 50;

// Each name is itself the settings key of the product's count, so renaming one would lose what was
// counted.
constexpr const char* products[] = {
    "d250",         "d800",         "d1500",         "d15000",        "d5000",         "d40000",       "d500000",
    "bundleoffer1", "bundleoffer2", "bundleoffer3",  "bundleoffer4",  "bundleoffer5",  "bundleoffer6", "offer3",
    "offer4",       "offer5",       "secondchance1", "secondchance2", "secondchance3", "heartpopup1",
};

// Takes the number as it is stored and sets no upper limit for a merge.
void addStored(Document& document, const std::string& key) {
    document.entries.push_back({key, settings().getInt(key)});
}

// Truck 3, level 5, sub-level 2 gives "UDTruckScore_3_5_2". Changing this form would orphan the
// stored scores.
std::string scoreKey(int truck, int level, int subLevel) {
    return formatted("UDTruckScore_%d_%d_%d", truck, level, subLevel);
}

}  // namespace

// Keys and values come in the same order, so they can be sent as two lists matched by position.
Texts Document::keys() const {
    Texts keys;
    for (const Entry& entry : entries) keys.push_back(entry.key);
    return keys;
}

std::vector<int> Document::values() const {
    std::vector<int> values;
    for (const Entry& entry : entries) values.push_back(entry.value);
    return values;
}

std::string truckDocumentName(int truck) { return formatted("TruckDoc_%d", truck); }
std::string scoreDocumentName(int truck) { return formatted("Truck_%d_ScoreDoc", truck); }

// Where the progress store has a getter, the value comes from there: nonsense in one device's settings would win every
// merge on all others.
Document GlobalDataEntry() {
    Document global{globalDocumentName, {{"GameCoin", getCoin()}, {"GameDiamond", getDiamond()}}};
    for (const auto* key : {"GameTools", "LanguageID", "DifficultyMode", "UDFBLoginReward_", "HCandyStorage"}) {
        addStored(global, key);
    }
    for (const int id : allBoosters) global.entries.push_back({boosterBalance(id), getBooster(id)});
    for (int truck = 1; truck <= lastTruck; ++truck) {
        // No merge raises a status beyond 1: a 3 from the cloud against a 0 here is stored as 1.
        global.entries.push_back({formatted("setTruckStatus_%d", truck), getTruckStatus(truck), 1});
    }
    for (int truck = 1; truck <= lastTruck; ++truck) addStored(global, formatted("WatchAdCoin_%d", truck));
    addStored(global, "CandyLevelCommon");
    for (const int truck : getRedesignTruckList()) addStored(global, formatted("CheckKeyMismatch3_%d", truck));
    addStored(global, "UserForRedesign5");
    return global;
}

Document Truck_DataEntry(int truck) {
    Document document{truckDocumentName(truck), {}};
    const TruckRow& row = truckRow(truck);
    // The result still has its name, so documentNamed() treats it as known, only without entries.
    if (row.levels == 0) return document;

    // The number of levels is the limit: with 40 levels, a stored 55 is taken over as 40.
    document.entries.push_back({formatted("setReachLevel_%d", truck), getReachLevel(truck), row.levels});
    // Items count from 0 and dishes from 501, both up to and including the last. With lastItem 2
    // and lastDish 503 the ids are 0, 1, 2, 501, 502 and 503; a lastDish below 501 adds none.
    for (int id = 0; id <= row.lastItem; ++id) addStored(document, formatted("ItemLevel_%d_%d", truck, id));
    for (int id = 501; id <= row.lastDish; ++id) addStored(document, formatted("ItemLevel_%d_%d", truck, id));
    for (int level = 1; level <= row.levels; ++level) {
        document.entries.push_back({formatted("Truck_%d_Level_%d", truck, level), getNumberOfStar(truck, level)});
    }
    for (int n = 0; n < achievements; ++n) {
        // The two keys name truck and achievement in opposite order: for truck 2 and achievement 4
        // they are "4Achievement_Progress_2" and "FoodTruck2Achievement_4Claimed".
        addStored(document, formatted("%dAchievement_Progress_%d", n, truck));
        addStored(document, formatted("FoodTruck%dAchievement_%dClaimed", truck, n));
    }
    for (int level = 1; level <= keyAnimations; ++level) {
        addStored(document, formatted("LevelKeyAnimState%d_%d", truck, level));
    }
    addStored(document, formatted("Truck_%d_InitOnce", truck));
    return document;
}

Document getTruckScoresKey(int truck) {
    Document scores{scoreDocumentName(truck), {}};
    for (int level = 1; level <= getTruckLevels(truck); ++level) {
        // Three scores for each level, so a truck with 40 levels has 120 entries.
        for (int sub = 1; sub <= 3; ++sub) {
            scores.entries.push_back({scoreKey(truck, level, sub), getTruckLevelScore(truck, level, sub)});
        }
    }
    return scores;
}

Document InAppDataEntry() {
    Document purchases{inAppDocumentName, {}};
    for (const auto* product : products) addStored(purchases, product);
    return purchases;
}

Document shareDocument() {
    Document shared{shareDocumentName, {}};
    // The last two belong together, which is why keepBetter() sends this document to keepFurther()
    // instead of comparing key by key.
    for (const auto* key : {"UDTopLevelNew", "UDReachTruckNew", "UDReachTruckLevelNew"}) addStored(shared, key);
    return shared;
}

std::optional<Document> documentNamed(const std::string& name) {
    if (name == globalDocumentName) return GlobalDataEntry();
    if (name == inAppDocumentName) return InAppDataEntry();
    if (name == shareDocumentName) return shareDocument();
    // Whole names are compared instead of reading the number out of them, so "TruckDoc_02" isn't
    // taken for truck 2, and a truck beyond lastTruck isn't found.
    for (int truck = 1; truck <= lastTruck; ++truck) {
        if (name == truckDocumentName(truck)) return Truck_DataEntry(truck);
        if (name == scoreDocumentName(truck)) return getTruckScoresKey(truck);
    }
    return std::nullopt;
}

std::vector<Document> allDocuments() {
    std::vector<Document> documents{GlobalDataEntry(), InAppDataEntry(), shareDocument()};
    for (int truck = 1; truck <= lastTruck; ++truck) {
        documents.push_back(Truck_DataEntry(truck));
        documents.push_back(getTruckScoresKey(truck));
    }
    return documents;
}

std::string secondScoreKey(const std::string& scoreKey) {
    // Everything from the first underscore on is kept: "UDTruckScore_3_5_2" gives "_3_5_2" behind
    // the new beginning. The key must have an underscore, or substr() throws.
    return "UDTruckScoreNew" + scoreKey.substr(scoreKey.find('_'));
}

bool isSeenByFriends(const std::string& documentName) {
    return documentName == shareDocumentName || documentName.ends_with("_ScoreDoc");
}

// The score of a user "A7" is kept as "A7_UDTruckScore_3_5_2", apart from the player's own.
std::string friendsKey(const std::string& user, const std::string& key) { return user + "_" + key; }

int friendsScore(const std::string& user, int truck, int level, int subLevel) {
    // A negative stored value counts as 0.
    return std::max(settings().getInt(friendsKey(user, scoreKey(truck, level, subLevel))), 0);
}
