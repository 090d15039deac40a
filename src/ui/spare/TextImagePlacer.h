/*
 * Holds the pictures with their languages. Enabling applies the current language, and UpdateUI can
 * apply another while the object is already on.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// Shows the pictures of the current language.
class TextImagePlacer : public Component {
public:
    struct PlacementKit {
        Ref<Image> _image;
        LanguageTypeEnum _languageType{};
        static void Describe(TypeBuilder& type) { FIELDS(type, PlacementKit, _image, _languageType); }
    };

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), TextImagePlacer, placements); }
    void UpdateUI(LanguageTypeEnum language);

protected:
    void OnEnable() override;

private:
    // Gone through in order, so an image listed twice ends up as its last entry sets it.
    std::vector<PlacementKit> placements;
};

} // namespace Quillmere
