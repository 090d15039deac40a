/*
 * Writes the note of a gift bubble, either a ready text or a translated one with a number in it.
 * Panels without a text field ignore these calls.
 */
#include "ui/InfoPanelWithDescription.h"

#include "engine/platform/Localization.h"

namespace Quillmere {

void InfoPanelWithDescription::Describe(TypeBuilder& type) {
    FIELDS(type.Base<InfoPanel>(), InfoPanelWithDescription, _descriptionText);
}

void InfoPanelWithDescription::SetDescription(int value, bool isDailyBonus) {
    // The number fills the daily bonus note when isDailyBonus is true, otherwise the note for
    // tasks.
    SetDescription(Localization::Format(isDailyBonus ? KEY_DESCRIPTION : KEY_DESCRIPTION_TASKS, value));
}

void InfoPanelWithDescription::SetDescription(const std::string& description) {
    if (_descriptionText) _descriptionText->text = description;
}

void InfoPanelWithDescription::SetDescriptionState(bool isActive) {
    if (_descriptionText) _descriptionText->Host().SetActive(isActive);
}

} // namespace Quillmere
