#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"
#include "ui/RewardItemView.h"

namespace Quillmere {

class GameController;

// Celebrates a won daily level, then leads back to the calendar. The coins it shows were paid word by word.
class ScreenDailyLevelComplete : public GUIScreen, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type);
    void ShowNora();
    void HideNora();
    void PlayFlyRewards() { Close(); }

    void HideUI(bool) override {}
    void ShowUI(bool, Action) override {}
    void EndShowUI() override {}
    void PlayShowUISound() override {}
    void PlayHideUISound() override {}

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    static constexpr const char* _HIDE_ANIMATION_NAME = "HideAnimation";
    static constexpr float _TIME_WAIT_FOR_FIRST_CLAP = 0.3f, _TIME_WAIT_FOR_CLAP = 0.5f;

    void PlaySounds();
    void InitRewards();
    void ClickContinue();
    void Close();
    Routine Clap();

    Ref<Animator> _animator;
    Ref<Button> _tapContinueButton, _skipNoraButton;
    Ref<Object> _noraRectTransform;
    std::vector<Ref<RewardItemView>> _rewardItems; // the first one shows the coins
    Ref<GameController> _gameController;
    Routine _clapsSoundCoroutine;
    bool _isHideNora = false;
};

} // namespace Quillmere
