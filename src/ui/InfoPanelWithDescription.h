#pragma once

#include "ui/InfoPanel.h"

namespace Quillmere {

// Also says what must be done for the gift.
class InfoPanelWithDescription : public InfoPanel {
public:
    static void Describe(TypeBuilder& type);
    void SetDescription(int value, bool isDailyBonus); // how many claims or tasks are left
    void SetDescription(const std::string& description);
    void SetDescriptionState(bool isActive);

private:
    static constexpr const char *KEY_DESCRIPTION = "dailybonus.note", *KEY_DESCRIPTION_TASKS = "task.note";

    Ref<Text> _descriptionText;
};

} // namespace Quillmere
