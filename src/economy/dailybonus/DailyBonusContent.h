#pragma once

#include "economy/dailybonus/DailyBonusScreen.h"

namespace Quillmere {

// Tells the screen that its panel has come.
class DailyBonusContent : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), DailyBonusContent, dialog)
            .Method("EndShow", &DailyBonusContent::EndShow)
            .Awaits("Dialog_Showing", "EndShow");
    }
    void EndShow() { dialog->OpenCurrentDay(); }

private:
    Ref<DailyBonusScreen> dialog;
};

} // namespace Quillmere
