#pragma once

#include <set>
#include <string>

namespace Quillmere {

// The covered letters of a word that were uncovered so far.
struct FoundHideLetters {
    std::string word;
    std::set<int> letterIndexes;
};

} // namespace Quillmere
