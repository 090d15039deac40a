/*
 * Keeps numbers and texts by key in memory and mirrors them to one JSON file. The file is read
 * when the part is made; setters only change the map and raise a flag, and the end of the frame
 * writes everything once however many changes there were. Flush does the same at once and shares
 * the flag, so a change it has taken is not written again by the frame.
 */
#include "engine/platform/Preferences.h"

#include "engine/async/FrameLoop.h"
#include "engine/base/App.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "engine/platform/UserFiles.h"

#include <nlohmann/json.hpp>

namespace Engine {

static constexpr const char* FileName = "preferences.json";

Preferences::Preferences() {
    Read();
    Part<FrameLoop>().Add(Phase::EndOfFrame, [this] {
        if (std::exchange(_changed, false)) UserFiles::ReplaceSoon(FileName, Write());
    });
}

void Preferences::Read() {
    auto content = UserFiles::Read(FileName);
    // No file is the normal state of a first start and leaves the map empty.
    if (!content) return;
    try {
        Json json = ParseJson(*content, FileName);
        if (!json.is_object()) throw DataError("not an object");
        for (const auto& [key, value] : json.items()) {
            if (value.is_string())
                _values[key] = value.get<std::string>();
            else if (value.is_number_integer())
                _values[key] = value.get<int>();
            else
                throw DataError(key + " is neither a number nor a text");
        }
    } catch (const DataError& error) {
        // Entries read before the error are dropped, so that the settings are not a mixture of
        // stored ones and fallbacks. The file is set aside because the next change writes a new
        // one under the same name.
        _values.clear();
        Log::Error("The preferences were damaged ({}) and are kept as {}", error.what(),
                   UserFiles::SetAside(FileName));
    }
}

std::string Preferences::Write() const {
    std::string out = "{";
    for (const auto& [key, value] : _values) {
        // Only the opening brace is there before the first entry, so a length above 1 means that a
        // comma is needed.
        out += out.size() > 1 ? ",\n" : "\n";
        AppendJsonText(out, key);
        out += ": ";
        if (auto* text = std::get_if<std::string>(&value))
            AppendJsonText(out, *text);
        else
            out += std::to_string(std::get<int>(value));
    }
    return out + "\n}\n";
}

int Preferences::Int(std::string_view key, int fallback) {
    const auto& values = Part<Preferences>()._values;
    auto found = values.find(key);
    // A value of the other type counts as missing: a stored text "3" gives the fallback and is not
    // converted. Text treats numbers likewise.
    auto* number = found == values.end() ? nullptr : std::get_if<int>(&found->second);
    return number ? *number : fallback;
}

std::string Preferences::Text(std::string_view key, std::string_view fallback) {
    const auto& values = Part<Preferences>()._values;
    auto found = values.find(key);
    auto* text = found == values.end() ? nullptr : std::get_if<std::string>(&found->second);
    return text ? *text : std::string(fallback);
}

void Preferences::Set(std::string_view key, int value) {
    Part<Preferences>()._values[std::string(key)] = value;
    Part<Preferences>()._changed = true;
}

void Preferences::Set(std::string_view key, std::string_view value) {
    Part<Preferences>()._values[std::string(key)] = std::string(value);
    Part<Preferences>()._changed = true;
}

bool Preferences::Has(std::string_view key) { return Part<Preferences>()._values.contains(key); }

void Preferences::Delete(std::string_view key) {
    auto& preferences = Part<Preferences>();
    // Deleting a key that is not there causes no write, and a change noted earlier stays noted.
    preferences._changed |= preferences._values.erase(std::string(key)) > 0;
}

void Preferences::DeleteAll() {
    Part<Preferences>()._values.clear();
    Part<Preferences>()._changed = true;
}

void Preferences::KeepLanguage(std::string_view systemLanguage) {
    static constexpr const char* key = "language";
    // With nothing stored, "de" becomes "German", and if the game lacks that language its default
    // is taken. The callback is set only afterwards, so on the first call this guess is not stored
    // as if the player had chosen it.
    Localization::SetLanguage(Text(key, Localization::NameOf(systemLanguage)));
    Localization::TellChoices([](const std::string& language) { Set(key, language); });
}

void Preferences::Flush() {
    auto& preferences = Part<Preferences>();
    // The flag is lowered before writing, and without changes the file is not touched.
    if (!std::exchange(preferences._changed, false)) return;
    try {
        UserFiles::Replace(FileName, preferences.Write());
    } catch (const DataError& error) {
        Log::Error("The preferences were not written: {}", error.what());
    }
}

} // namespace Engine
