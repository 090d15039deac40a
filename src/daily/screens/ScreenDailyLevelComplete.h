#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"
#include "ui/NoraGreeting.h"
#include "ui/RewardItemView.h"

namespace Quillmere {

class GameController;

// Celebrates a won daily level, then leads back to the calendar. The coins it shows were paid word by word.
class ScreenDailyLevelComplete : public GUIScreen, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type);
    void ShowNora() { _nora->Show(); }
    void HideNora() { _nora->Hide(); }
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

    void PlaySounds();
    void InitRewards();
    void ClickContinue();
    void Close();

    Ref<Animator> _animator;
    Ref<Button> _tapContinueButton;
    Ref<NoraGreeting> _nora;
    std::vector<Ref<RewardItemView>> _rewardItems; // the first one shows the coins
    Ref<GameController> _gameController;
};

} // namespace Quillmere
