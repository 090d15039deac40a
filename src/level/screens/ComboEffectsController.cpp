/*
 * Plays the banner at each valid combo step and returns it to rest when the clip ends or the
 * selected letters change, whichever comes first.
 */
#include "level/screens/ComboEffectsController.h"

#include "engine/data/Log.h"
#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void ComboEffectsController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComboEffectsController, _letterWheel, _animator, _comboText)
        .Method("AnimationEnd", &ComboEffectsController::AnimationEnd)
        .Awaits("ComboShow", "AnimationEnd");
}

// It stands where the next word is spelled, and makes room for its first letter.
void ComboEffectsController::OnStart() {
    _letterWheel->OnSelectedLettersUpdated.Add(this, [this](const std::string&) { AnimationEnd(); });
}

void ComboEffectsController::OnComboProgress(int comboValue, int comboMax, int, Vector2) {
    Log::Info("OnComboProgress");
    // Steps outside 1 to comboMax show nothing, such as 6 of 5. Nor does a step that arrives when
    // letters are already selected, as the banner would stand over them.
    if (comboValue <= 0 || comboValue > comboMax || _letterWheel->IsSelectedLetters()) return;
    _comboText->text = fmt::format("{} X{}", Localization::Translate("combo.title"), comboValue);
    _animator->Play("ComboShow");
}

// Also runs on letter changes with no banner up, where it just plays the resting state again.
void ComboEffectsController::AnimationEnd() { _animator->Play("ComboDefault"); }

} // namespace Quillmere
