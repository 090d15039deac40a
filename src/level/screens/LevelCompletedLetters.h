#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

// The title of the level-completed screen: Russian has a lettering of its own.
class LevelCompletedLetters : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), LevelCompletedLetters, russian, english);
    }

protected:
    void OnEnable() override {
        bool isRussian = Localization::Language() == "Russian";
        russian->SetActive(isRussian);
        english->SetActive(!isRussian);
    }

private:
    Ref<Object> russian, english;
};

} // namespace Quillmere
