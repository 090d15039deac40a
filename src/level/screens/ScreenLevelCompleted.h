/*
 * Declares the screen that follows a won level, with the parts it steers: rewards, video offer,
 * task panel, hints, tutorials, piggy bank and event button. The public methods let other screens
 * hide and restore its controls or start a departure, while the private ones are the steps
 * between. Its flags describe one showing and tie those steps together, because many of them are
 * tasks that overlap.
 */
#pragma once

#include "core/data/GameData.h"
#include "economy/rewards/IRewardScreen.h"
#include "level/screens/LevelCompletedAds.h"
#include "level/screens/LevelCompletedRewards.h"
#include "level/screens/LevelCompletedSmartHints.h"
#include "level/screens/LevelCompletedTutorials.h"
#include "ui/GUIScreen.h"
#include "ui/NoraGreeting.h"
#include "ui/PlayGameButton.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

// Named without their headers, since the class holds or returns them through Ref.
class CurrencyService;
class CoreEventsData;
class LevelCompletedCoreEventButton;
class PiggyBankContainer;
class SessionGameBoardInfo;

// Celebrates a won level, pays its rewards, and leads to the next level, the hub or a task.
class ScreenLevelCompleted : public GUIScreen,
                             public IScreenWithHiddenUI,
                             public IRewardScreen,
                             public IOnBuyPiggyBankUpdater {
public:
    // ContentHide is raised by each HideUI, but ContentShow is skipped in the newcomer flow and
    // during a departure, so listeners cannot count on pairs.
    Event<> ContentShow, ContentHide;

    static void Describe(TypeBuilder& type);
    void Init(GameTypeEnum gameType); // before it shows
    bool ContentShowed() const { return _contentShowed; }
    Ref<LevelCompletedCoreEventButton> CoreEventButton() const { return _levelCompletedCoreEventButton; }

    // True from the moment a hub, task or next-level departure is under way.
    bool IsLeaving() const; // nothing more opens over it
    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override;
    void PlayShowUISound() override;
    void PlayHideUISound() override;
    // Leaves without the usual 0.4 second delay, as no fade is being waited for.
    void OnExitFromRewardContainer() override { ExitFromLevelComplete(0, false); }
    void OnBuyPiggyBank() override;
    virtual void UpdateUI();
    virtual void ActivateCompleteButton();
    virtual void DeactivateCompleteButton();

    void OnPlayButtonClicked();
    // Does not check CanUseButton or a due event gift; OnPlayButtonClicked does both first.
    Task<> TryStartNextLevel();
    Task<> TryGoToMain(bool fastBuyTask);
    Task<> ShowInterstitialAsync(std::string placement, bool awaitContentShown);

protected:
    void OnScreenCreated() override;
    void OnStart() override;
    void OnShow() override;
    void OnHide() override;

private:
    // Seconds between the start of the exit and the change of screen; the veil handover uses the
    // same span.
    static constexpr float _TIME_WAIT_FOR_EXIT = 0.4f;
    static constexpr const char *_ADS_INTERSTITIAL_NEXT_LEVEL = "ads_interstitial_next_level",
                                *_ADS_INTERSTITIAL_EXIT_TO_HUB = "ads_interstitial_exit_to_hub";

    void ResetShowing();
    static void PlaySounds();
    void SetStateButtons();
    Task<> GreetPlayer();
    Routine ActivateUI();
    void ActivatePiggyBankAndCompleteButton();
    void ShowPiggyBank();
    void OpenPiggyBank();
    // With autoHide false the counter stays on screen after it appears.
    Task<> MoveGemsCounter(bool autoHide);
    Task<> TryShowCoreEventContent();
    void TryShowTutorials();

    bool TakeEventGift(); // before anything else, when one is due
    Task<> LeaveForHub(const char* buttonName, bool fastBuyTask);
    Task<> ShowOutOfEnergy();
    void PutOffersAway();
    void HideControls();
    void FadeOut();
    Task<> StartFlyEnergy();
    Task<> ExitFromLevelComplete(float delay, bool fastBuyTask);
    void StartLevel();

    Ref<Button> _continueButton, goToMainButton, piggyButton;
    Ref<PlayGameButton> openNextLevelButton;
    Ref<Animator> anim, continueButtonsAnim;
    Ref<Object> _coinsWonContainer;
    Ref<Text> _coinsWonText;
    Ref<NoraGreeting> _nora;
    Ref<LevelCompletedRewards> _rewards;
    Ref<ComboRewardVideo> _rewardVideo;
    Ref<LevelCompletedTaskView> _taskView;
    Ref<LevelCompletedSmartHints> _smartHints;
    Ref<PiggyBankContainer> piggyBankContainer;
    Ref<LevelCompletedCoreEventButton> _levelCompletedCoreEventButton;
    Ref<LevelCompletedTutorials> _tutorials;

    Shared<GameData> _gameData;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<CurrencyService> _currencyService;
    Ref<CoreEventsData> _coreEventsData;
    Owned<LevelCompletedAds> _ads;
    GameTypeEnum _currentGameType{};
    // The last two are settled anew at each showing, while _isLastLevel comes from Init.
    bool _isLastLevel = false, _needShowDailyBonus = false, _isAvailableUserFlow = false;
    // _contentShowed turns true in EndShowUI and false in HideUI. _isShowedPiggyBank says that the
    // piggy bank step has passed, even if no bank was open.
    bool _contentShowed = false, _isShowedPiggyBank = false, _hideWasAnimated = false;
    bool _offerShownAfterOutOfEnergy = false;
    bool _isLeaving = false; // for the hub or a task
    // Held from ShowUI until EndShowUI, which empties it and calls it.
    Action endShowMainButtonsAction;
};

} // namespace Quillmere
