/*
 * Declares the hub screen, which other screens reach through small interfaces and not by its own
 * type. A window that opens above it can take its focus through IGUIScreenFocus and clear its
 * controls through IScreenWithHiddenUI, and purchases and bonus changes come in through updater
 * interfaces. The screen keeps the buttons and panels itself and holds references to separate hub
 * objects for places, announcements, tutorials, hints and offer effects. Ways out of the hub share
 * LeaveFor, which is given the member function to run next.
 */
#pragma once

#include "ui/GUIScreen.h"
#include "ui/InfoPanelCreator.h"
#include "ui/PlayGameButton.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

// Declared and not included, because the class holds them just through Ref or Shared. A source
// file that calls into one of them has to include its header itself.
class Counter;
class CurrencyService;
class GameData;
class GeneralCoreInfo;
class HubAnnouncements;
class HubCoreEventButton;
class HubOfferEffects;
class HubPlaces;
class HubSmartHints;
class HubTutorials;

// The hub between levels: the next level, the story or the houses, and the way to everything else. What it
// announces, teaches and hints at is in ui/hub.
class MainScreen : public GUIScreen,
                   public IScreenWithHiddenUI,
                   public IScreenWithPlayGame,
                   public ISmartHintsContainer,
                   public IWelcomeBackBonusPanelUpdater,
                   public IOnBuyPiggyBankUpdater,
                   public IGUIScreenFocus,
                   public InfoPanelCreator,
                   public IStory {
public:
    Event<> ContentShown, ContentHidden;

    static void Describe(TypeBuilder& type);
    bool CanStartGame() const;
    void PlayGame() override;
    void ShowAnimationEnd();
    void TryShowAdditionalScreens(bool exitFromSpecialOffer); // what the hub has to tell or to teach
    bool TryShowTutorials();
    void UpdateChestButtonUI();
    void EndTimeInfinityOffer();
    void PlayJumpJournal();

    // ScreenSettings passes true when it opens above this screen, so the top bar is to go together
    // with the rest.
    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override;
    void PlayShowUISound() override;
    void PlayHideUISound() override;
    void StartWaitForHints() override;
    void StopWaitForHints() override;
    void UpdateWelcomeBackBonusPanel() override;
    void OnBuyPiggyBank() override { UpdatePiggyBank(); }
    void OnSetFocus() override;
    // Reached through an IGUIScreenFocus cast, by ScreenSettings and ScreenTutorialPiggyBank among
    // others, as they open.
    void OnLostFocus() override;
    Ref<Quillmere::StoryContainer> StoryContainer() override;

    // Goes through playGameButton, which therefore has to be set before the call. ChestButton
    // below just hands out its field, empty or not.
    Ref<Button> PlayButton() const { return playGameButton->GetButton(); }
    Ref<Button> ChestButton() const { return _chestButton; }
    Ref<Button> TasksButton() const;

protected:
    void OnScreenCreated() override;
    void OnEnable() override;
    void OnShow() override;
    void OnStart() override;
    void OnHide() override;
    void AnimateHide() override;
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _infoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    static constexpr const char* _MAIN_SCREEN_VIEW_ANIME = "MainScreenView";

    void Load();
    void UpdateInfo();
    void UpdatePlayButton();
    void UpdatePiggyBank();
    void UpdateNotificationCounter();
    void PlayShowAnimate();
    bool IsScreenInteractable() const;
    // Takes a member function without arguments, so a destination is passed as, for example,
    // &MainScreen::ShowChests.
    void LeaveFor(void (MainScreen::*next)()); // once the hub has hidden
    void OnTaskButtonClicked();
    void OnChestsButtonClicked();
    void OnPiggyBankButtonClicked();
    void OnPlayButtonClicked();
    void ShowJournal();
    void ShowChests();
    void OnEnergyMissing();
    void StartedLevel();

    Ref<Animator> anim;
    Ref<PlayGameButton> playGameButton;
    Ref<Button> _chestButton, piggyButton, cheatShowButton;
    Ref<Counter> _notificationCounter;
    Ref<Object> _noLevelsNote; // in place of the play button
    Ref<Object> _infinityOfferPanel, _welcomeBackBonusPanel, piggyFullBadj, _bubbleContainer;
    Ref<InfoPanel> _infoPanelPrefab;
    float _offsetInfoPanelEng = 100, _offsetInfoPanelRus = 220; // the latter for every other language
    Ref<HubCoreEventButton> _hubCoreEventButton;
    Ref<HubPlaces> _places;
    Ref<HubAnnouncements> _announcements;
    Ref<HubTutorials> _tutorials;
    Ref<HubSmartHints> _smartHints;
    Ref<HubOfferEffects> _offerEffects;

    Shared<GameData> _gameData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<CurrencyService> _currencyService;
    Action _endShowMainButtonsAction;
};

} // namespace Quillmere
