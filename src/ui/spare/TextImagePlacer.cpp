/*
 * Switches each picture on or off by its own language, so several placements of one language show
 * together.
 */
#include "ui/spare/TextImagePlacer.h"

#include "core/GameManager.h"

namespace Quillmere {

void TextImagePlacer::OnEnable() { UpdateUI(GameManager::Instance()->CurrentLanguageType); }

void TextImagePlacer::UpdateUI(LanguageTypeEnum language) {
    for (const auto& kit : placements) kit._image->Host().SetActive(kit._languageType == language);
}

} // namespace Quillmere
