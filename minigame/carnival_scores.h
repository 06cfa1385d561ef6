#pragma once

#include "engine/node.h"

class Progress;
class Text;

// Along the top of a carnival level: how many customers are served, and how much time is left.
class CarnivalScores : public Node {
public:
    explicit CarnivalScores(int customers);

    void showServed(int served);
    void showTime(int seconds);
    const Node& clock() const;

private:
    int customers_;
    Progress* bar_;
    Text* served_;
    Text* time_;
};
