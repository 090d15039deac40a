/*
 * Finds words by comparing letters in sorted order, so that the order in which they are given has
 * no effect on a match. Words no longer than the letters are looked up by letter combination;
 * longer ones are compared one by one by how many letters they share. A letter that occurs twice
 * counts twice throughout.
 */
#include "constructor/ConstructorWordFinder.h"

#include <algorithm>
#include <iterator>

namespace Quillmere {

std::u16string ConstructorWordFinder::SortAlphabetically(std::u16string word) {
    std::ranges::sort(word);
    return word;
}

// Each call adds one letter and passes on only those behind it, so none is used twice and their
// order stays. From abc come ab, abc, ac and bc; the set drops the repeats that equal letters
// cause.
static void AddCombinations(const std::u16string& soFar, std::u16string_view letters,
                            std::set<std::u16string>& found) {
    for (std::size_t i = 0; i < letters.size(); ++i) {
        std::u16string longer = soFar + letters[i];
        if (longer.size() > 1) found.insert(longer);
        AddCombinations(longer, letters.substr(i + 1), found);
    }
}

std::set<std::u16string> ConstructorWordFinder::GetLetterCombinations(const std::u16string& letters) {
    std::set<std::u16string> found;
    AddCombinations({}, letters, found);
    return found;
}

// Both sorted.
static std::size_t CountShared(const std::u16string& a, const std::u16string& b) {
    std::u16string shared;
    std::ranges::set_intersection(a, b, std::back_inserter(shared));
    return shared.size();
}

ConstructorWordFinder::Words
ConstructorWordFinder::GetWordsThatFit(const std::u16string& letters, int length,
                                       const std::map<std::u16string, Words>& wordDictionary,
                                       const std::map<int, Words>& wordsByLength) {
    Words fitting;
    std::u16string sorted = SortAlphabetically(letters);
    for (const auto& combination : GetLetterCombinations(sorted))
        if (auto found = wordDictionary.find(combination); found != wordDictionary.end())
            std::ranges::copy(found->second, std::back_inserter(fitting));
    int present = static_cast<int>(letters.size());
    for (int wordLength = present + 1; wordLength <= length; ++wordLength) {
        auto found = wordsByLength.find(wordLength);
        if (found == wordsByLength.end()) continue;
        // A word may take at most length - present letters from elsewhere. With 3 letters and
        // length 5, a word of 4 must share 3 + 4 - 5 = 2, and a word of 5 all 3.
        int minSharedLetters = present + wordLength - length;
        std::ranges::copy_if(found->second, std::back_inserter(fitting), [&](const RankedWord& one) {
            return static_cast<int>(CountShared(sorted, SortAlphabetically(one.word))) >= minSharedLetters;
        });
    }
    return fitting;
}

std::u16string ConstructorWordFinder::GetLetters(const std::vector<std::u16string>& words) {
    std::u16string letters;
    for (const auto& word : words) {
        std::u16string joined;
        // The union keeps the larger count of each letter, so aab and abb give aabb. Its result is
        // sorted, as the next round requires.
        std::ranges::set_union(letters, SortAlphabetically(word), std::back_inserter(joined));
        letters = std::move(joined);
    }
    return letters;
}

} // namespace Quillmere
