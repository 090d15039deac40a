#pragma once

#include <map>
#include <string>
#include <string_view>
#include <variant>

namespace Engine {

// Small settings of the device, kept apart from the save. Changes are written at the end of the frame.
class Preferences {
public:
    Preferences();

    static int Int(std::string_view key, int fallback = 0);
    static std::string Text(std::string_view key, std::string_view fallback = {});
    static void Set(std::string_view key, int value);
    static void Set(std::string_view key, std::string_view value);
    static bool Has(std::string_view key);
    static void Delete(std::string_view key);
    static void DeleteAll();
    static void Flush(); // now, as before leaving; that it failed is only logged

    // Goes on with the language chosen last, at first with the system's (such as "de"), and keeps later
    // choices.
    static void KeepLanguage(std::string_view systemLanguage);

private:
    using Value = std::variant<int, std::string>;
    void Read();
    std::string Write() const;

    std::map<std::string, Value, std::less<>> _values;
    bool _changed = false;
};

} // namespace Engine
