#pragma once

#include "engine/base/Event.h"

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace Engine {

// Texts by key, one file a language: "texts/English.json" holds { "start.play": "Play" }.
class Localization {
public:
    static void SetLanguages(std::vector<std::string> languages); // the first one is the default
    static const std::vector<std::string>& Languages();
    static const std::string& Language();
    static void SetLanguage(std::string_view language); // an unknown one gives the default
    static std::string NameOf(std::string_view tag);    // "German" of "de"
    static void TellChoices(std::function<void(const std::string& language)> keep);
    static Event<>& Changed();

    // A missing key gives itself and is logged once.
    static std::string Translate(std::string_view key);
    template <class... Args> static std::string Format(std::string_view key, const Args&... args);
    static bool Has(std::string_view key);
    // In any language, empty when it is missing. Reads its file, so it is for editors.
    static std::string TranslateTo(const std::string& language, std::string_view key);

private:
    using Texts = std::map<std::string, std::string, std::less<>>;
    static Texts Read(const std::string& language);

    std::vector<std::string> _languages{"English"};
    std::string _language;
    std::function<void(const std::string&)> _keep;
    Texts _texts;
    Event<> _changed;
};

// Fills "{0}", "{1}" and so on; what has no value stays.
std::string FillIn(std::string text, const std::vector<std::string>& values);

template <class... Args> std::string Localization::Format(std::string_view key, const Args&... args) {
    auto text = [](const auto& value) -> std::string {
        if constexpr (std::is_arithmetic_v<std::remove_cvref_t<decltype(value)>>)
            return std::to_string(value);
        else
            return std::string(value);
    };
    return FillIn(Translate(key), {text(args)...});
}

} // namespace Engine
