#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Chooses one language; it shows only when there are texts in it.
class LanguageButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Callback<LanguageTypeEnum> clickAction);

private:
    LanguageTypeEnum _languageType{};
    Ref<Button> _button;
};

} // namespace Quillmere
