/*
 * Prepares letters for the code games: Of turns a word into capitals that fit the current
 * language's alphabet, AnyBut draws a random other letter from that alphabet, and Hint colours the
 * letters already found.
 */
#include "minigames/code/CodeLetters.h"

#include "core/GameManager.h"
#include "engine/data/Letters.h"
#include "engine/platform/Random.h"

#include <algorithm>

namespace Quillmere {

using Pool = std::vector<std::string>;

static bool IsLatin() { return GameManager::Instance()->CurrentLanguageType != LanguageTypeEnum::Russian; }

static Pool Alphabet() {
    return Letters::Split(IsLatin() ? "ABCDEFGHIJKLMNOPQRSTUVWXYZ" : "АБВГДЕЁЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯ");
}

// Otherwise a decoy could look like the right letter.
static std::string InPool(const std::string& letter) {
    // The two pools pair up by position, so they need equal length and order: Cyrillic Н at index
    // 4 becomes Latin H at index 4, and the other way round for Russian.
    static const Pool latin = Letters::Split("ABCEHKMOPTXY"), cyrillic = Letters::Split("АВСЕНКМОРТХУ");
    const Pool &from = IsLatin() ? cyrillic : latin, &to = IsLatin() ? latin : cyrillic;
    auto found = std::ranges::find(from, letter);
    return found == from.end() ? letter : to[static_cast<std::size_t>(found - from.begin())];
}

std::vector<std::string> CodeLetters::Of(const std::string& word) {
    auto letters = Letters::Split(Letters::Upper(word));
    std::ranges::transform(letters, letters.begin(), InPool);
    return letters;
}

std::string CodeLetters::AnyBut(const std::vector<std::string>& used) {
    Pool free;
    std::ranges::copy_if(Alphabet(), std::back_inserter(free),
                         [&](const auto& letter) { return std::ranges::find(used, letter) == used.end(); });
    return Random::OneOf(free);
}

std::string CodeLetters::Hint(const std::vector<std::string>& word, const std::vector<bool>& done,
                              const std::string& colorStart) {
    std::string text;
    // The list done may be shorter than the word; letters past its end stay uncoloured.
    for (std::size_t i = 0; i < word.size(); ++i)
        text += i < done.size() && done[i] ? colorStart + word[i] + "</color>" : word[i];
    return text;
}

} // namespace Quillmere
