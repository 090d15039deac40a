#pragma once

#include "core/data/GameData.h"
#include "story/IStory.h"
#include "story/hub/StoryContainer.h"
#include "ui/GUIController.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

class CalendarPanel;
class CoreEventsData;
class CurrencyService;
class GameTutorialStep;
class GeneralCoreInfo;
class HubCoreEventButton;
class HubSmartHints;
class TutorialContainer;

// The hub between levels.
class MainScreen : public GUIScreen,
                   public IScreenWithHiddenUI,
                   public IScreenWithPlayGame,
                   public IStory,
                   public ISmartHintsContainer {
public:
    Event<> ContentShown, ContentHidden;

    static void Describe(TypeBuilder& type);
    bool CanStartGame() const;
    void PlayGame() override;
    void ShowAnimationEnd();
    void TryShowAdditionalScreens(bool exitFromSpecialOffer); // what the hub has to tell or to teach
    bool TryShowTutorials();
    void EndTimeInfinityOffer();

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override;
    void PlayShowUISound() override;
    void PlayHideUISound() override;
    void StartWaitForHints() override;
    void StopWaitForHints() override;
    Ref<Quillmere::StoryContainer> StoryContainer() override { return _storyContainer; }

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
    void ShowMeta();
    void PlayShowAnimate();
    Task<> ShowNextThings();
    void OnPlayButtonClicked();
    void ShowEnergyHint();
    void StartedLevel();
    void SendPlayPressed();
    bool TryShowRateUs();
    bool TryShowTutorial(const Ref<GameTutorialStep>& step);
    bool IsScreenInteractable() const;
    bool IsCoreEventDue() const;

    Ref<Quillmere::StoryContainer> _storyContainer;
    Ref<Object> _logo; // in place of the story
    Ref<Animator> anim;
    Ref<PlayGameButton> playGameButton;
    Ref<Button> cheatShowButton;
    Ref<CalendarPanel> _calendarPanel;
    Ref<HubSmartHints> _smartHints;
    Ref<TutorialContainer> _tutorialContainer;
    Ref<HubCoreEventButton> _hubCoreEventButton;
    Ref<Object> _infinityOfferPanel;
    Shared<GameData> _gameData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<CoreEventsData> _coreEventsData;
    Ref<CurrencyService> _currencyService;
    Action _endShowMainButtonsAction;
    bool _isDailyBonusDue = false;
};

} // namespace Quillmere
