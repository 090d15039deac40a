/*
 * Switches on the kit of the current language at each enabling; for a third language both kits are
 * switched off.
 */
#include "ui/spare/IconsInLocText.h"

#include "core/GameManager.h"

namespace Quillmere {

void IconsInLocText::OnEnable() {
    auto language = GameManager::Instance()->CurrentLanguageType;
    _englishKit->SetActive(language == LanguageTypeEnum::English);
    _russianKit->SetActive(language == LanguageTypeEnum::Russian);
}

} // namespace Quillmere
