#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Chooses one language, and tells whether it is the present one; it shows only when there are texts in it.
class LanguageButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Callback<LanguageTypeEnum> clickAction);

private:
    void MarkChosen();

    LanguageTypeEnum _languageType{};
    Ref<Button> _button;
    Ref<Object> _chosenMark;
};

} // namespace Quillmere
