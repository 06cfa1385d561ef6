#include "foundation/translation.h"

#include "engine/engine.h"
#include "foundation/globals.h"

std::string MultiLanguage(const std::string& text) {
    if (LanguageID < 0) return text;
    const std::string translated = Multi2[text][static_cast<std::size_t>(LanguageID)].asString();
    return translated.empty() ? text : translated;
}

void SetMultilanguage(int id) {
    settings().setInt("LanguageID", id);
    settings().flush();
    IsUpdateGDataBase = true;
}
