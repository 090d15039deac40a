#pragma once

#include "minigames/findcode/CodeLetterInLocation.h"

namespace Quillmere {

// Lets another screen carry a hidden letter: widgets/FindCodeLetterInLocation. None does so yet.
class MiniGameFindCodeLetterInLocationScreen : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), MiniGameFindCodeLetterInLocationScreen, _hiddenCodeLetter, _testSymbol,
               _testColor);
    }
    void Init(const std::string& symbol, Color color) { _hiddenCodeLetter->Init(symbol, color); }
    void TestInit() { Init(_testSymbol, _testColor); }

private:
    Ref<CodeLetterInLocation> _hiddenCodeLetter;
    std::string _testSymbol;
    Color _testColor;
};

} // namespace Quillmere
