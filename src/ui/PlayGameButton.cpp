/*
 * Fills the play button with a level number or a bonus title and switches the matching outline on.
 * It also fades the button in as a target and out again, and both do nothing when the object
 * already is in the state they lead to.
 */
#include "ui/PlayGameButton.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/animation/Tween.h"
#include "engine/objects/Object.h"
#include "engine/platform/Localization.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

void PlayGameButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), PlayGameButton, button, levelText, _bonusOutline, _easyDifficultyOutline,
           _hardDifficultyOutline, _superHardDifficultyOutline);
}

void PlayGameButton::UpdateUI(int level, GameLevelDifficultyType difficultyType) {
    levelText->text = std::to_string(level);
    // Must come before the next check, which returns early when a difficulty outline is not set.
    if (_bonusOutline) _bonusOutline->SetActive(false);
    if (!_easyDifficultyOutline || !_hardDifficultyOutline || !_superHardDifficultyOutline) return;
    // A Normal level matches none of the three, so all of them go off.
    _easyDifficultyOutline->SetActive(difficultyType == GameLevelDifficultyType::Easy);
    _hardDifficultyOutline->SetActive(difficultyType == GameLevelDifficultyType::Hard);
    _superHardDifficultyOutline->SetActive(difficultyType == GameLevelDifficultyType::SuperHard);
}

void PlayGameButton::UpdateTitleForBonus() {
    bool translated = Localization::Has(_BONUS_TITLE_KEY);
    levelText->text = translated ? Localization::Translate(_BONUS_TITLE_KEY) : "Bonus";
    if (_bonusOutline) _bonusOutline->SetActive(true);
}

void PlayGameButton::ShowAsTarget() {
    if (Host().IsSwitchedOn()) return; // for another booster
    UpdateUI(DataController::Instance()->GetGameData()->CurrentLevel, GameLevelDifficultyType::Normal);
    Host().SetActive(true);
    auto group = Host().GetOrAdd<CanvasGroup>();
    // While it is a target it takes no touches, and alpha starts at 0 so that the fade has
    // somewhere to begin.
    group->blocksTouches = false;
    group->alpha = 0;
    Tween::Fade(group, 1, 0.2f);
}

void PlayGameButton::HideTarget() {
    if (!Host().IsSwitchedOn()) return;
    // Switched off only when the fade has ended, or the fade would not be seen.
    Tween::Fade(Host().Get<CanvasGroup>(), 0, 0.2f).OnEnd({this, [this] { Host().SetActive(false); }});
}

} // namespace Quillmere
