#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A letter of a code, hidden in the picture of a place.
class CodeLetterInLocation : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CodeLetterInLocation, _symbolText);
    }
    void Init(const std::string& symbol, Color color) {
        _symbolText->text = symbol;
        _symbolText->color = color;
    }

private:
    Ref<Text> _symbolText;
};

} // namespace Quillmere
