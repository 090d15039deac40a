/*
 * Holds the texts of one language at a time and looks them up by key. The language is chosen
 * lazily: Translate and Has first call Language, which sets the default if none was set. A change
 * loads the new file and then tells the listeners. The list of languages must not be empty, since
 * its first entry is the fallback.
 */
#include "engine/platform/Localization.h"

#include "engine/base/App.h"
#include "engine/data/Files.h"
#include "engine/data/JsonReader.h"
#include "engine/data/Log.h"

#include <charconv>
#include <nlohmann/json.hpp>
#include <unicode/locid.h>

#include <algorithm>

namespace Engine {

void Localization::SetLanguages(std::vector<std::string> languages) {
    Part<Localization>()._languages = std::move(languages);
}

const std::vector<std::string>& Localization::Languages() { return Part<Localization>()._languages; }

const std::string& Localization::Language() {
    auto& self = Part<Localization>();
    if (self._language.empty()) SetLanguage(self._languages.front());
    return self._language;
}

Event<>& Localization::Changed() { return Part<Localization>()._changed; }

void Localization::SetLanguage(std::string_view language) {
    auto& self = Part<Localization>();
    auto known = std::ranges::find(self._languages, language);
    const std::string& chosen = known == self._languages.end() ? self._languages.front() : *known;
    // Told even when the language stays the same, so a choice that equals the current one is still
    // kept.
    if (self._keep) self._keep(chosen);
    if (self._language == chosen) return;
    self._language = chosen;
    // The texts are replaced before the event is raised, so listeners that translate in their
    // handlers get the new language.
    self._texts = Read(chosen);
    self._changed.Raise();
}

// ICU gives the English name, which is the form the language list uses by default; a tag it has no
// name for comes back as it is.
std::string Localization::NameOf(std::string_view tag) {
    icu::UnicodeString name;
    std::string text;
    icu::Locale(std::string(tag).c_str()).getDisplayLanguage(icu::Locale::getEnglish(), name);
    return name.toUTF8String(text);
}

void Localization::TellChoices(std::function<void(const std::string&)> keep) {
    Part<Localization>()._keep = std::move(keep);
}

Localization::Texts Localization::Read(const std::string& language) {
    Texts texts;
    try {
        std::string file = "texts/" + language + ".json";
        Json json = ParseJson(Files::Read(file), file);
        for (const auto& [key, text] : json.items()) {
            if (!text.is_string()) throw DataError(file + ": " + key + ": expected a text");
            texts[key] = text.get<std::string>();
        }
    } catch (const DataError& error) {
        // A missing or damaged file is only logged. Texts read before the error are kept, and the
        // other keys then show as themselves.
        Log::Error("{}", error.what());
    }
    return texts;
}

std::string Localization::TranslateTo(const std::string& language, std::string_view key) {
    Texts texts = Read(language);
    auto found = texts.find(key);
    return found == texts.end() ? "" : found->second;
}

bool Localization::Has(std::string_view key) {
    Language();
    return Part<Localization>()._texts.contains(key);
}

std::string Localization::Translate(std::string_view key) {
    Language();
    auto& texts = Part<Localization>()._texts;
    auto found = texts.find(key);
    if (found != texts.end()) return found->second;
    if (!key.empty()) Log::Warning("There is no text \"{}\" in {}", key, Language());
    // Storing the key as its own text lets the next lookup find it, so the warning is not repeated
    // until another language is loaded.
    return texts.emplace(key, key).first->second;
}

std::string FillIn(std::string text, const std::vector<std::string>& values) {
    std::string filled;
    for (std::size_t i = 0; i < text.size(); ++i) {
        std::size_t index = 0;
        const char* end = text.data() + text.size();
        // A brace at the very end leaves an empty range, which fails to parse like "{}" or "{x}"
        // and is copied as plain text.
        auto number = std::from_chars(text.data() + i + 1, end, index);
        bool isPlace = text[i] == '{' && number.ec == std::errc() && number.ptr != end && *number.ptr == '}';
        if (!isPlace || index >= values.size()) {
            filled += text[i];
            continue;
        }
        filled += values[index];
        // Moves to the closing brace, and the loop steps past it: for "{0}" at 0 the index becomes
        // 2, then 3. Inserted values are not scanned, so a value containing "{1}" stays as it is.
        i = static_cast<std::size_t>(number.ptr - text.data());
    }
    return filled;
}

} // namespace Engine
