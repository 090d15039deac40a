/*
 * Fills the level into the translated sentence and writes it to the text that shares an object
 * with the localized text found below.
 */
#include "level/screens/BoosterLockPanel.h"

#include "engine/platform/Localization.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/Text.h"

namespace Quillmere {

void BoosterLockPanel::SetLevel(int level) {
    auto words = GetDown<LocalizedText>();
    words->SetKey("");
    words->Get<Text>()->text =
        FillIn(Localization::Translate("unlock_booster.level"), {std::to_string(level)});
}

} // namespace Quillmere
