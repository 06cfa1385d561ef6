/*
 * Lays the kitchen's items out as cards, five to a row, inside an upright scroll view that starts
 * at its top. Taps reach the owner through tapped_ with the item and its card.
 */
#include "levelscreen/upgrade_list.h"

#include "engine/widgets.h"
#include "foundation/globals.h"
#include "leveldata/trucks.h"
#include "levelscreen/upgrade_card.h"

#include <algorithm>

namespace {
constexpr int inRow = 5;
constexpr float rowHeight = UpgradeCard::cardSize.height + 10;
}  // namespace

UpgradeList::UpgradeList(Size size, Tapped tapped) : tapped_(std::move(tapped)) {
    setSize(size);
    // The item range includes both ends, so this rounds up: 16 items give (15 + 5) / 5 = 4 rows,
    // and 15 give 3.
    const int rows = (ItemEnd - ItemStart + inRow) / inRow;
    const Size all{size.width, std::max(size.height, static_cast<float>(rows) * rowHeight)};
    view_ = add(std::make_unique<ScrollView>(size, all, ScrollView::Direction::Upright));
    view_->scrollTo({0, all.height});
    refresh();
}

void UpgradeList::refresh() {
    Node* const content = view_->content();
    // The cards belong to the content node, so cards_ must be emptied along with it or it would
    // keep dangling pointers.
    content->removeChildren();
    cards_.clear();
    for (int item = ItemStart; item <= ItemEnd; ++item) {
        auto made = std::make_unique<UpgradeCard>(CMNGetItemDetails(item), [this, item] { tapped_(item, card(item)); });
        Node* const card = cards_.emplace_back(content->add(std::move(made)));
        const int place = item - ItemStart;
        // Rows fill from the top down: place 7 is column 2 of row 1, centred 2.5 column widths
        // from the left and 1.5 rows below the top.
        card->setPosition(size().width / inRow * (static_cast<float>(place % inRow) + 0.5f),
                          content->size().height - rowHeight * (static_cast<float>(place / inRow) + 0.5f));
    }
}
