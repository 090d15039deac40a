/*
 * Fills the two texts of a board's heading; the form with one argument builds the title from the
 * current level, then hands over to the form that writes both texts as given.
 */
#include "daily/GameHintPanel.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Letters.h"
#include "engine/platform/Localization.h"
#include "level/MainConfig.h"

#include <fmt/format.h>

namespace Quillmere {

void GameHintPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameHintPanel, _levelNumberText, _levelHintText);
}

void GameHintPanel::Init(const std::string& levelHintText) {
    // The language matters for capitals: in Turkish, i becomes a dotted İ.
    Init(fmt::format("{} {}", Localization::Translate("countlevel.level"),
                     DataController::Instance()->GetGameData()->CurrentLevel),
         Letters::Upper(levelHintText, LanguageTag(GameManager::Instance()->CurrentLanguageType)));
}

void GameHintPanel::Init(const std::string& title, const std::string& description) {
    // Either text may be unset, and its part is then left out.
    if (_levelNumberText) _levelNumberText->text = title;
    if (_levelHintText) _levelHintText->text = description;
}

} // namespace Quillmere
