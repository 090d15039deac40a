/*
 * Walks right and down from each filled cell and narrows two candidate lists, words read forwards
 * and words read backwards, one letter at a time. The constructor indexes the words by first and
 * last letter, and Run collects at most one word per cell and direction. Run uses up the index and
 * moves the result out, so an object serves one search. The board is held by reference and must
 * outlive it.
 */
#include "daily/SelectableWordSearch.h"

#include "engine/data/Letters.h"

#include <algorithm>

namespace Quillmere {

SelectableWordSearch::SelectableWordSearch(const BoardData& boardData, const std::vector<std::string>& words)
    : _boardData(boardData) {
    for (const auto& word : words)
        if (!word.empty()) _words.push_back({word, Letters::ToUtf16(word)});
    // A second loop, because the indexes keep pointers into _words, which growing the vector would
    // invalidate.
    for (const auto& word : _words) {
        _forward[word.letters.front()].push_back(&word);
        _backward[word.letters.back()].push_back(&word);
    }
}

SelectableWords SelectableWordSearch::Run() {
    for (int row = 0; row < _boardData.rows; ++row)
        for (int col = 0; col < _boardData.cols; ++col)
            for (bool isVertical : {false, true}) CheckForWords(row, col, isVertical);
    return std::move(_found);
}

char16_t SelectableWordSearch::LetterAt(int row, int col) const {
    // Rows may be missing or short: a cell beyond the stored letters reads as 0, which ends a run.
    if (row >= static_cast<int>(_boardData.board.size())) return 0;
    const auto& letters = _boardData.board[static_cast<std::size_t>(row)].boardChars;
    return col < static_cast<int>(letters.size()) ? letters[static_cast<std::size_t>(col)] : 0;
}

void SelectableWordSearch::CheckForWords(int row, int col, bool isVertical) {
    char16_t start = LetterAt(row, col);
    if (!start) return;
    // Copies, since the narrowing below must not touch the index that later cells use.
    Words forward = _forward[start], backward = _backward[start];
    // Starts at the second letter, so a word of one letter is never found.
    for (int i = 1; !forward.empty() || !backward.empty(); ++i) {
        char16_t letter = isVertical ? LetterAt(row + i, col) : LetterAt(row, col + i);
        if (!letter) return;
        const Word* ahead = CheckWords(forward, letter, static_cast<std::size_t>(i), false);
        const Word* word = ahead ? ahead : CheckWords(backward, letter, static_cast<std::size_t>(i), true);
        if (!word) continue;
        _found.push_back(MakeShared<SelectableWord>(word->text, row, col, isVertical, !ahead));
        std::erase(_forward[start], word);
        std::erase(_backward[start], word);
        return;
    }
}

// Keeps the words that go on with that letter; gives the one that ends with it.
const SelectableWordSearch::Word* SelectableWordSearch::CheckWords(Words& words, char16_t letter,
                                                                   std::size_t index, bool isReversed) {
    // For PEAR backwards, index 1 compares letters[4 - 1 - 1], the A.
    std::erase_if(words, [&](const Word* word) {
        return index >= word->letters.size() || word->LetterAt(index, isReversed) != letter;
    });
    auto ended =
        std::ranges::find_if(words, [&](const Word* word) { return word->letters.size() == index + 1; });
    return ended != words.end() ? *ended : nullptr;
}

} // namespace Quillmere
