/*
 * Keeps each word paired with its direction, so that Words and Reverse return lists of equal
 * length in the same order.
 */
#include "daily/authoring/ReversSettingsPanel.h"

namespace Quillmere {

// A word without a flag runs forwards.
void ReversSettingsPanel::Init(const std::vector<std::string>& words, const std::vector<bool>& reverse) {
    // Replaces the earlier state; three words with the single flag true give true, false, false,
    // and surplus flags are ignored.
    _words.clear();
    for (std::size_t i = 0; i < words.size(); ++i)
        _words.emplace_back(words[i], i < reverse.size() && reverse[i]);
}

std::vector<std::string> ReversSettingsPanel::Words() const {
    std::vector<std::string> words;
    for (const auto& [word, isReverse] : _words) words.push_back(word);
    return words;
}

std::vector<bool> ReversSettingsPanel::Reverse() const {
    std::vector<bool> reverse;
    for (const auto& [word, isReverse] : _words) reverse.push_back(isReverse);
    return reverse;
}

} // namespace Quillmere
