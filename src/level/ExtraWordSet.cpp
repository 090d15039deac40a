/*
 * Cuts a word list into trimmed, lower-case lines of three letters or more and keeps them sorted
 * for the binary search in Contains.
 */
#include "level/ExtraWordSet.h"

#include "engine/data/Letters.h"

#include <algorithm>

namespace Quillmere {

// Skips UTF-8 continuation bytes, so "né" counts as 2 letters although it has 3 bytes.
static std::size_t LetterCount(std::string_view word) {
    return static_cast<std::size_t>(std::ranges::count_if(word, [](char c) { return (c & 0xC0) != 0x80; }));
}

ExtraWordSet::ExtraWordSet(std::string_view list, std::string_view language)
    : _text(Letters::Lower(list, language)) {
    // Must come before the views are taken, because erasing shifts the text they point into.
    std::erase(_text, '\r');
    _words.reserve(_text.size() / 8);
    std::string_view rest = _text;
    while (!rest.empty()) {
        auto end = rest.find('\n');
        std::string_view word = rest.substr(0, end);
        rest = end == rest.npos ? "" : rest.substr(end + 1);
        constexpr std::string_view space = " \t";
        auto first = word.find_first_not_of(space);
        if (first == word.npos) continue;
        word = word.substr(first, word.find_last_not_of(space) - first + 1);
        if (word.size() > 2 && LetterCount(word) > 2) _words.push_back(word);
    }
    if (!std::ranges::is_sorted(_words)) std::ranges::sort(_words); // the shipped lists are
}

} // namespace Quillmere
