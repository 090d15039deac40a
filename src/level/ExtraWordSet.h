#pragma once

#include "core/Quillmere.h"
#include "engine/data/Record.h"

#include <algorithm>
#include <string>
#include <string_view>
#include <vector>

namespace Quillmere {

// All words of a language that count as extra words, in lower case.
class ExtraWordSet : public Record {
public:
    ExtraWordSet(std::string_view list, std::string_view language);
    bool Contains(std::string_view lowerCaseWord) const {
        return std::ranges::binary_search(_words, lowerCaseWord);
    }
    std::size_t Count() const { return _words.size(); }

private:
    std::string _text;                    // the words point into it
    std::vector<std::string_view> _words; // in order
};

} // namespace Quillmere
