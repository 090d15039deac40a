#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

namespace Quillmere {

// Which words an author's letters spell, and which letters words need.
class ConstructorWordFinder {
public:
    struct RankedWord {
        std::u16string word;
        int rank = 0;
    };
    using Words = std::vector<RankedWord>;
    static std::u16string SortAlphabetically(std::u16string word);
    // Every choice of two or more letters, each once, in the order of the text.
    static std::set<std::u16string> GetLetterCombinations(const std::u16string& letters);
    // Words that the letters spell, and longer ones that need no more letters than the length allows.
    static Words GetWordsThatFit(const std::u16string& letters, int length,
                                 const std::map<std::u16string, Words>& wordDictionary, // by sorted letters
                                 const std::map<int, Words>& wordsByLength);
    // The fewest letters from which each of the words can be spelled by itself.
    static std::u16string GetLetters(const std::vector<std::u16string>& words);
};

} // namespace Quillmere
