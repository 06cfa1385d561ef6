/*
 * Lists the languages as buttons in a scrolling list and marks the one in LanguageID. A tap stores
 * the choice, redraws the marks and heading, and then replaces the whole scene with a new main
 * screen. The place of a button in buttons_ is its language number, on which markCurrent() relies.
 */
#include "frontend/language_selection.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/row_list.h"
#include "foundation/windows/scroll_bar.h"
#include "frontend/main_screen.h"

namespace {

constexpr int languages = 32;
constexpr int columns = 3;
constexpr int firstButtonTag = 5000;
constexpr auto heading = "Language Selection";
constexpr auto plainButton = "NWMultiPanelBG.png";

// The pictures of languages 2 and 3 were named before their order was settled.
std::string namePicture(int language, bool current) {
    const std::string number = language == 2 ? "2New" : language == 3 ? "2" : std::to_string(language);
    return formatted("MultiName%d_%s.png", current ? 2 : 1, number.c_str());
}

}  // namespace

LanguageSelection::LanguageSelection() {
    root()->setPosition(middle - Vec2{0, 10});
    frame("Sc9Pop_BG.png", {756, 569}, {561, 307});
    title_ = title(heading, {.font = fonts::title, .size = 45, .box = {226, 45}, .colour = {255, 255, 255}});
    createScrollNew();
    closeButton({910, 568}, "NWMultiClose.png");
}

void LanguageSelection::createScrollNew() {
    RowList* const list = root()->add(std::make_unique<RowList>(Size{735, 460}));
    // Turns the wanted centre (585, 295) into the list's lower left corner, (217.5, 65).
    list->setPosition(585 - 735 / 2.0f, 295 - 460 / 2.0f);
    const Size button = MSSprite::create(plainButton)->size();
    Node* row = nullptr;
    for (int language = 0; language < languages; ++language) {
        const int column = language % columns;
        // Language 0 starts the first row, so row is set before its first use. 32 languages in 3
        // columns make 11 rows, the last with two buttons.
        if (column == 0) row = list->addRow(button.height + 20);
        const Vec2 at{120 + (button.width + 30) * static_cast<float>(column), row->size().height / 2};
        buttons_.push_back(createTPSprite(row, plainButton, at));
        buttons_.back()->setTag(firstButtonTag + language);
        list->onTap(buttons_.back(), [this, language] { LangBTNPressed(language); }, {.before = 0.3f});
    }
    markCurrent();
    addScrollBar(*list, 44);
}

void LanguageSelection::markCurrent() {
    for (int language = 0; MSSprite* const button : buttons_) {
        const bool current = language == LanguageID;
        button->setTexture(current ? "NWMultiPanelBGSelected.png" : plainButton);
        // Without this, each choice would put another name picture over the old one. The texture
        // is set first because the name is centred by the button's new size.
        button->removeChildren();
        createTPSprite(button, namePicture(language++, current), {button->size().width / 2, button->size().height / 2});
    }
}

// LanguageID comes before markCurrent(), which compares with it, and SetMultilanguage() before the
// heading is translated. The short wait lets the new mark be seen before the scene changes.
void LanguageSelection::LangBTNPressed(int language) {
    LanguageID = language;
    SetMultilanguage(language);
    DataSave::SaveGlobalData();  // or the next merge would bring back a higher number
    markCurrent();
    title_->setText(MultiLanguage(heading));
    after(0.2f, [] { stage().show(MainScreen::createScene()); });
}
