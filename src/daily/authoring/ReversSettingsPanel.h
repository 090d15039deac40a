#pragma once

#include <string>
#include <utility>
#include <vector>

namespace Quillmere {

// Which words of a board run backwards, as an author sets it.
class ReversSettingsPanel {
public:
    void Init(const std::vector<std::string>& words, const std::vector<bool>& reverse);
    std::vector<std::string> Words() const;
    std::vector<bool> Reverse() const;

private:
    std::vector<std::pair<std::string, bool>> _words;
};

} // namespace Quillmere
