#pragma once

#include "host/backend/cloud_file.h"

#include <random>

// The other players in the stranger's cloud: friends with scores, teams of all kinds, and rivals in every league.
class Neighbours {
public:
    // They move in, unless they are there already.
    Neighbours(CloudFile&, unsigned seed);

    // One of them chats, asks for a heart or gives one, asks to join, leaves, throws somebody out, or scores.
    void act();

private:
    int below(std::size_t count) { return static_cast<int>(chance_() % count); }
    void addPlayer(int number);
    void addTeam(int leader, int size);
    void actIn(const std::string& team);
    void removeMember(const std::string& team, const std::string& member);

    CloudFile& cloud_;
    std::mt19937 chance_;
};
