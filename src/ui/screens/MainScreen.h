#pragma once

#include "core/data/GameData.h"
#include "story/IStory.h"
#include "ui/GUIController.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

class CurrencyService;
class GeneralCoreInfo;

// The hub between levels.
class MainScreen : public GUIScreen, public IScreenWithHiddenUI, public IScreenWithPlayGame, public IStory {
public:
    Event<> ContentShown, ContentHidden;

    static void Describe(TypeBuilder& type);
    bool CanStartGame() const;
    void PlayGame() override;
    void ShowAnimationEnd();

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override;
    void PlayShowUISound() override;
    void PlayHideUISound() override;

protected:
    void OnScreenCreated() override;
    void OnEnable() override;
    void OnShow() override;
    void OnStart() override;
    void OnHide() override;
    void AnimateHide() override;

private:
    void Load();
    void UpdateInfo();
    void UpdatePlayButton();
    void PlayShowAnimate();
    void OnPlayButtonClicked();
    void StartedLevel();
    void SendPlayPressed();
    bool TryShowRateUs();
    bool IsScreenInteractable() const;

    Ref<Animator> anim;
    Ref<PlayGameButton> playGameButton;
    Ref<Button> cheatShowButton;
    Shared<GameData> _gameData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<CurrencyService> _currencyService;
    Action _endShowMainButtonsAction;
    bool _isDailyBonusDue = false;
};

} // namespace Quillmere
