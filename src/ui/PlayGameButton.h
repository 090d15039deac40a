#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

ENUM(GameLevelDifficultyType, Easy, Normal, Hard, SuperHard, None)

// Starts the next level, whose number it shows.
class PlayGameButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateUI(int level, GameLevelDifficultyType difficultyType);
    Ref<Button> GetButton() const { return button; }

private:
    Ref<Button> button;
    Ref<Text> levelText;
    Ref<Object> _bonusOutline, _easyDifficultyOutline, _hardDifficultyOutline, _superHardDifficultyOutline;
};

} // namespace Quillmere
