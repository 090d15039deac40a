#pragma once

#include "core/data/GameData.h"
#include "core/data/RewardItemInfo.h"
#include "level/screens/LevelCompleteRewardInfoPanel.h"
#include "ui/GUIController.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

class CurrencyService;
class CoreEventsData;
class GeneralCoreInfo;
class LevelCompletedCoreEventButton;
class SessionGameBoardInfo;

// Celebrates a won level, pays its rewards, and leads to the next level or the hub.
class ScreenLevelCompleted : public GUIScreen, public IScreenWithHiddenUI {
public:
    Event<> ContentShow, ContentHide;

    static void Describe(TypeBuilder& type);
    void Init(GameTypeEnum gameType);
    bool ContentShowed() const { return _contentShowed; }
    Ref<LevelCompletedCoreEventButton> CoreEventButton() const { return _levelCompletedCoreEventButton; }

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override;
    void PlayShowUISound() override;
    void PlayHideUISound() override;
    virtual void UpdateUI();
    virtual void ActivateCompleteButton();
    virtual void DeactivateCompleteButton();

    void OnPlayButtonClicked();
    Task<> TryStartNextLevel();
    Task<> TryGoToMain(bool fastBuyTask);

protected:
    void OnScreenCreated() override;
    void OnStart() override;
    void OnShow() override;
    void OnHide() override;
    void AnimateHide() override;

private:
    static constexpr float _TIME_FLY_STAR = 0.52f, _TIME_WAIT_FOR_EXIT = 0.4f, _TIME_WAIT_FOR_CLAP = 0.5f;
    static constexpr float _TIME_WAIT_FOR_FIRST_CLAP = 0.3f;

    void OnGoToMainClicked();
    void SetRewardsLevelComplete();
    void SetStateButtons();
    Routine Clap();
    Task<> ShowNora();
    Task<> HideNora(Action endHideAction);
    void ActivateUI();
    Task<> TryShowCoreEventContent();
    Task<> StartFlyRewards();
    Task<> ExitFromLevelComplete(float delay, bool fastBuyTask);

    Ref<Button> goToMainButton, _skipNoraButton;
    Ref<PlayGameButton> openNextLevelButton;
    Ref<Animator> anim, continueButtonsAnim, _rewardAnimation;
    Ref<Object> startFlyPosStar, StarIcon, _noraRectTransform;
    Ref<LevelCompleteRewardInfoPanel> _rewardInfoPanel;
    Ref<LevelCompletedCoreEventButton> _levelCompletedCoreEventButton;

    Shared<GameData> _gameData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<CurrencyService> _currencyService;
    Ref<CoreEventsData> _coreEventsData;
    GameTypeEnum _currentGameType{};
    Shared<RewardItemInfo> _comboReward;
    int _rewardAccruedLevel = 0;
    bool _isLastLevel = false, _isClapsOn = false, _wasNoraHidden = false, _contentShowed = false;
    bool _hideWasAnimated = false;
    Action endShowMainButtonsAction;
    Routine _claps;
    Vector2 _starPlace;
};

} // namespace Quillmere
