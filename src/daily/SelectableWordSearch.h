#pragma once

#include "daily/BoardData.h"
#include "daily/SelectableWord.h"

#include <map>

namespace Quillmere {

// Finds the words that lie on the grid as one straight run, along rows and columns and both ways.
// Of several that begin in a cell the shortest counts, then the first of the list.
class SelectableWordSearch {
public:
    SelectableWordSearch(const BoardData& boardData, const std::vector<std::string>& words);
    SelectableWords Run();

private:
    struct Word {
        std::string text;
        std::u16string letters;
        char16_t LetterAt(std::size_t index, bool isReversed) const {
            return letters[isReversed ? letters.size() - 1 - index : index];
        }
    };
    using Words = std::vector<const Word*>;
    using WordsByLetter = std::map<char16_t, Words>;

    char16_t LetterAt(int row, int col) const;
    void CheckForWords(int row, int col, bool isVertical);
    static const Word* CheckWords(Words& words, char16_t letter, std::size_t index, bool isReversed);

    const BoardData& _boardData;
    std::vector<Word> _words;
    WordsByLetter _forward, _backward; // by the first letter, and by the last
    SelectableWords _found;
};

} // namespace Quillmere
