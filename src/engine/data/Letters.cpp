/*
 * Changes case, compares, converts and splits text with ICU. Everything passes through UTF-16: the
 * UTF-8 overloads convert, call the UTF-16 ones and convert back.
 */
#include "engine/data/Letters.h"

#include <unicode/coll.h>
#include <unicode/unistr.h>

#include <map>
#include <memory>

namespace Engine::Letters {

namespace {

icu::Locale LocaleOf(std::string_view language) {
    // An empty tag means the root locale, so results do not depend on the language of the device.
    // The copy gives ICU the terminating zero that a view may lack.
    return language.empty() ? icu::Locale::getRoot() : icu::Locale(std::string(language).c_str());
}

icu::UnicodeString Wrap(std::u16string_view text) {
    return icu::UnicodeString(text.data(), static_cast<std::int32_t>(text.size()));
}

std::u16string Unwrap(const icu::UnicodeString& text) {
    // The buffer need not end in a zero, so the length goes with it.
    return {text.getBuffer(), static_cast<std::size_t>(text.length())};
}

// One collator for each language is made at first use and kept, as making one is slow. The map has
// no lock, so callers must not overlap.
const icu::Collator& Order(std::string_view language) {
    static std::map<std::string, std::unique_ptr<icu::Collator>, std::less<>> orders;
    auto found = orders.find(language);
    if (found != orders.end()) return *found->second;
    UErrorCode status = U_ZERO_ERROR;
    std::unique_ptr<icu::Collator> made(icu::Collator::createInstance(LocaleOf(language), status));
    return *orders.emplace(language, std::move(made)).first->second;
}

} // namespace

// The language matters: with "tr" an i becomes a dotted İ. The length may change too, as ß becomes
// SS.
std::u16string Upper(std::u16string_view text, std::string_view language) {
    return Unwrap(Wrap(text).toUpper(LocaleOf(language)));
}
std::u16string Lower(std::u16string_view text, std::string_view language) {
    return Unwrap(Wrap(text).toLower(LocaleOf(language)));
}
std::string Upper(std::string_view text, std::string_view language) {
    return ToUtf8(Upper(ToUtf16(text), language));
}
std::string Lower(std::string_view text, std::string_view language) {
    return ToUtf8(Lower(ToUtf16(text), language));
}

int Compare(std::u16string_view a, std::u16string_view b, std::string_view language) {
    UErrorCode status = U_ZERO_ERROR;
    return Order(language).compare(Wrap(a), Wrap(b), status);
}

bool EqualIgnoringCase(std::u16string_view a, std::u16string_view b) {
    // Full case folding, the same for all languages, so "Straße" equals "STRASSE".
    return Wrap(a).caseCompare(Wrap(b), U_FOLD_CASE_DEFAULT) == 0;
}

std::u16string ToUtf16(std::string_view text) {
    return Unwrap(icu::UnicodeString::fromUTF8({text.data(), static_cast<std::int32_t>(text.size())}));
}

std::string ToUtf8(std::u16string_view text) {
    std::string result;
    Wrap(text).toUTF8String(result);
    return result;
}

std::vector<std::string> Split(std::string_view text) {
    std::vector<std::string> letters;
    icu::UnicodeString whole = Wrap(ToUtf16(text));
    for (std::int32_t at = 0, next; at < whole.length(); at = next) {
        // Steps by code point, so a surrogate pair stays whole: a letter followed by an emoji is 3
        // units but gives 2 entries. A combining accent becomes an entry of its own.
        next = whole.moveIndex32(at, 1);
        letters.push_back(ToUtf8(Unwrap(whole.tempSubStringBetween(at, next))));
    }
    return letters;
}

} // namespace Engine::Letters
