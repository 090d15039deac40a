#pragma once

#include "level/screens/ComboRewardVideo.h"
#include "level/screens/LevelCompletedTaskView.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

class GameTutorialStep;
class TopBar;
class TutorialContainer;

// Tutorials of the level-completed screen: most say which of its buttons to tap next.
class LevelCompletedTutorials : public Component {
public:
    bool IsSkipInterstitial = false; // the step that shows leads on without one

    static void Describe(TypeBuilder& type);
    bool TryShowTutorials(); // whether one shows
    bool TryShowTutorialBuyEnergy(const TopBar& topBar);
    static void EndStep(); // the player leaves

private:
    bool TryShow(const Ref<GameTutorialStep>& step);

    Ref<TutorialContainer> _tutorialContainer;
    Ref<Button> goToMainButton;
    Ref<PlayGameButton> openNextLevelButton;
    Ref<ComboRewardVideo> _rewardVideo;
    Ref<LevelCompletedTaskView> _taskView;
};

} // namespace Quillmere
