#pragma once

#include "leveldata/item.h"
#include "leveldata/level_rows.h"
#include "leveldata/truck_tables.h"

#include <memory>
#include <string>
#include <utility>
#include <vector>

// A truck on paper: what its kitchen offers, what the player owns of it, and what every level asks for. All trucks
// answer in the same way, each from its own tables.
class TruckConfig {
public:
    static constexpr int firstDish = 501;

    TruckConfig(int truck, TruckTables tables);

    // These three, in this order, make the truck ready to be shown or played.
    void setCommonConfig();  // at the first visit nothing is owned yet
    void everyInit();        // gives the player what the reached level brings
    void setItemConfig();    // reads the upgrade levels

    void updateItemLevel();  // after an upgrade

    const Item& getItemDetails(int id) const;  // the first item for an unknown id
    std::string getItemName(int id) const;     // of an item or a dish, as is the picture
    std::string getImageName(int id) const;    // some trucks also answer under a name of their own
    std::vector<int> getIngredients(int dish, bool withPlate) const;

    // These fill the globals that a level is played from. For a level that isn't there goals and orders are empty.
    void setLevelTarget(int level, int subLevel);
    void generateOrders(int level, int subLevel);

    // What the level asks for in its last part, in coins; 10 for one that isn't there.
    int chefsGoal(int level);

    int getKeyIndex(int level) const;
    int ExtraShiftIndex(int level) const;
    int getHardLevelIndex(int level) const;
    std::vector<int> getKeyStations() const;  // global level numbers

    const TruckTables& tables() const { return tables_; }
    bool hasKitchen() const { return !tables_.items.empty(); }
    int lastItem() const;  // that can be owned
    int lastDish() const;

private:
    const Item* findItem(int id) const;
    const Dish* findDish(int id) const;
    const LevelRow* findRow(int level, int subLevel);
    std::vector<int> ownableIds() const;

    int truck_;
    TruckTables tables_;
    std::vector<LevelRow> rows_;  // read when the first level is asked for
};

// The one configuration of a truck, made by whoever needs it first.
template <class Config, int id>
class OneTruckConfig : public TruckConfig {
public:
    inline static std::unique_ptr<Config> m_pInstance;

    static TruckConfig& instance() {
        if (!m_pInstance) m_pInstance = std::make_unique<Config>();
        return *m_pInstance;
    }

protected:
    explicit OneTruckConfig(TruckTables tables) : TruckConfig(id, std::move(tables)) {}
};
