#pragma once

#include "core/Quillmere.h"
#include "engine/data/Record.h"

#include <string>
#include <string_view>
#include <unordered_set>

namespace Quillmere {

// All words of a language that count as extra words, in lower case.
class ExtraWordSet : public Record {
public:
    ExtraWordSet(std::string_view list, std::string_view language);
    bool Contains(std::string_view lowerCaseWord) const { return _words.contains(lowerCaseWord); }
    std::size_t Count() const { return _words.size(); }

private:
    std::string _text; // the words point into it
    std::unordered_set<std::string_view> _words;
};

} // namespace Quillmere
