/*
 * Writes the translated level label and the number into the panel's text, so that a label "Level"
 * and 12 give "Level 12", or does nothing without a text.
 */
#include "level/WordConnectGameHintPanel.h"

#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void WordConnectGameHintPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), WordConnectGameHintPanel, _levelNumberText);
}

void WordConnectGameHintPanel::Init(int levelNumber) {
    if (_levelNumberText)
        _levelNumberText->text =
            fmt::format("{} {}", Localization::Translate("countlevel.level"), levelNumber);
}

} // namespace Quillmere
