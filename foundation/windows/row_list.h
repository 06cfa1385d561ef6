#pragma once

#include "engine/widgets.h"
#include "foundation/windows/window.h"

#include <memory>
#include <vector>

// Rows one below the other, to be scrolled with a finger: teams, tasks, messages. It starts at its top, and a few rows
// lie at the top. Its position is its lower left corner.
//
//     Node* const row = list->addRow(90);
//     list->onTap(createButton(row, "Sc9Pop_GreenBTN.png", {600, 45}, "Join"), [this, id] { join(id); });
class RowList : public ScrollView {
public:
    explicit RowList(Size, float gap = 0);

    // An empty row as wide as the list.
    Node* addRow(float height);
    // A row that has its size, in the middle of the list's width.
    template <class Row>
    Row* addRow(std::unique_ptr<Row> row) {
        Row* const added = top_->add(std::move(row));
        place(*added);
        return added;
    }
    // The list stays where it was scrolled to, as far as the rows that come next reach.
    void clear();
    std::vector<Node*> rows() const { return top_->childList(); }

    // Makes a button of a row or of something on it. A drag doesn't press it, and of several under the finger only the
    // frontmost answers. In a window it answers as the window's own buttons do.
    void onTap(Node*, Window::Reaction, TapPace = {});

    void scrollToTop() { scrollTo({0, content()->size().height}); }
    void scrollToEnd(float seconds = 0) { scrollTo({}, seconds); }

private:
    struct Tappable {
        NodeRef<> node;
        Window::Reaction reaction;
        TapPace pace;
    };

    void place(Node& row);
    void setLength(float);
    Node* buttonAt(Vec2 onStage) const;
    void press(Node& button);

    float gap_;
    float length_ = 0;
    Node* top_;  // the rows hang from it
    std::vector<Tappable> tappables_;
};
