#pragma once

#include "core/Quillmere.h"
#include "core/data/GameLevelDifficultyType.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Starts the next level, whose number it shows.
class PlayGameButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateUI(int level, GameLevelDifficultyType difficultyType);
    void UpdateTitleForBonus();
    void ShowAsTarget(); // boosters fly to the next level
    void HideTarget();   // they have arrived, if there were any
    Ref<Button> GetButton() const { return button; }

private:
    static constexpr const char* _BONUS_TITLE_KEY = "";

    Ref<Button> button;
    Ref<Text> levelText;
    Ref<Object> _bonusOutline, _easyDifficultyOutline, _hardDifficultyOutline, _superHardDifficultyOutline;
};

} // namespace Quillmere
