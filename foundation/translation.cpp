#include "foundation/translation.h"

#include "engine/engine.h"
#include "foundation/globals.h"

namespace {

// The app's table calls the christmas truck's pizza by another name. That stays the key to the translations.
std::string inEnglish(const std::string& text) {
    if (text == "Customer wants a Ribs. Let's get cooking!") return "Customer wants a Pizza. Let's get cooking!";
    return text;
}

}  // namespace

std::string MultiLanguage(const std::string& text) {
    if (LanguageID < 0) return inEnglish(text);
    const std::string translated = Multi2[text][static_cast<std::size_t>(LanguageID)].asString();
    return translated.empty() || translated == text ? inEnglish(text) : translated;
}

void SetMultilanguage(int id) {
    settings().setInt("LanguageID", id);
    settings().setBool(isLanguageChosen, true);
    settings().flush();
    IsUpdateGDataBase = true;
}
