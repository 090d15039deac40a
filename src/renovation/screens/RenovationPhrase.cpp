/*
 * Fills one speech bubble with its text and, if one is given, the talker's picture, and can switch
 * on an energy icon.
 */
#include "renovation/screens/RenovationPhrase.h"

#include "core/GameManager.h"

namespace Quillmere {

void RenovationPhrase::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RenovationPhrase, _text, _talkerImage, energyIcon_en, energyIcon_ru);
}

void RenovationPhrase::Init(const std::string& text, Shared<Sprite> talkerIcon, bool useEnergyIcon) {
    if (talkerIcon) _talkerImage->sprite = std::move(talkerIcon);
    _text->text = text;
    // Nothing here switches an icon off, so both must be inactive in the template.
    if (!useEnergyIcon) return;
    bool isEnglish = GameManager::Instance()->CurrentLanguageType == LanguageTypeEnum::English;
    (isEnglish ? energyIcon_en : energyIcon_ru)->SetActive(true);
}

} // namespace Quillmere
