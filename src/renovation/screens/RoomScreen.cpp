#include "renovation/screens/RoomScreen.h"

#include "core/ElementAt.h"
#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/UserData.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/energy/EnergyManager.h"
#include "engine/objects/Templates.h"
#include "level/GeneralCoreInfo.h"
#include "level/SessionGameBoardInfo.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/screens/ChooseVariantPanel.h"
#include "renovation/screens/NewRoomInfoScreen.h"
#include "renovation/screens/RenovationAdditionalRewardProgressBar.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RoomInfoScreen.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/RewardVideoSettings.h"
#include "services/analytics/AnalyticsService.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/locations/LocationSpawner.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/PlayGameButton.h"
#include "ui/StartFlyCounter.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintJumper.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void RoomScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), RoomScreen, anim, currentBuildItem, _renovationPanel, _progressBar,
           piggyButton, backButton, infoButton, _chestButton, _playGameButton, roomContainer,
           currentBuildItemContainer, _taskConfirmContainer, _chooseVariantPanel, _tutorialContainer,
           _chestHint, _chestHintJumper, _gameLevelsHint, _gameHintJumper)
        .Method("EndShowUI", &RoomScreen::EndShowUI)
        .Method("PlayShowUISound", &RoomScreen::PlayShowUISound)
        .Method("PlayHideUISound", &RoomScreen::PlayHideUISound)
        .Awaits("RoomScreenHide", "EndAnimationHide")
        .Awaits("ShowMainButtons", "EndShowUI");
}

void RoomScreen::OnScreenCreated() {
    Construct();
    Subscribe();
    _chooseVariantPanel->Initialize();
    ticketsEnable = !_userData->oldUser || !EnergyManager::Instance().IsEnergyActive();
    InitTopBar();
}

void RoomScreen::Construct() {
    _userData = DataController::Instance()->getUserData();
    _renovationData = DataController::Instance()->GetRenovationData();
    _generalCoreInfo = RepositoryBase::CoreRepository().GeneralCoreInfo.get();
    _interstitialInfo = RepositoryBase::AdsRepository().InterstitialInfo.get();
    _renovationBalanceConfig = RepositoryBase::ConfigRepository().RenovationBalance;
    _currencyService = Service<CurrencyService>();
    _adsEntryPointService = Service<AdsEntryPointService>();
    _energyHintService = Service<EnergyHintService>();
    _progressBar->Construct(_userData);
}

void RoomScreen::Subscribe() {
    backButton->clicked.Add(this, &RoomScreen::OnBackButtonClicked);
    infoButton->clicked.Add(this, &RoomScreen::OnInfoButtonClicked);
    piggyButton->clicked.Add(this, &RoomScreen::OnPiggyButtonClicked);
    _chestButton->clicked.Add(this, &RoomScreen::OnChestButtonClicked);
    _playGameButton->GetButton()->clicked.Add(this, &RoomScreen::OnPlayButtonClicked);
}

Task<> RoomScreen::ShowRoom() {
    _isShowedUI = true;
    topBar->ShowAnimation();
    Load();
    currentBuildItem->Deactivate();
    TryShowTutorials();
    _houseBalance = _renovationBalanceConfig->GetHouseBalance(Renovation::Instance()->CurrentHomeIndex());
    if (_progressBar->Host().IsSwitchedOn()) {
        _progressBar->Setup(_houseBalance);
        _progressBar->FadeInstantly(true);
    }
    UpdatePlayButton();
    TryEnableChestButton();
    SoundManager::Instance()->Play(ClipType::RenovationTrack, true);
    MainStory::Instance()->CleaningNewTaskListAction();
    _interstitialInfo->ResetStoryTasksInRow();
    if (!IsHouseOwed()) co_return co_await UnlockOrPayReward();
    SetCanUseButton(false);
    co_await Seconds(1);
    CompleteHouse();
}

// The game was closed between the last item and the end of its house.
bool RoomScreen::IsHouseOwed() const {
    auto renovation = Renovation::Instance();
    int home = renovation->SelectHomeIndex;
    return _currentRoom && home == renovation->CurrentHomeIndex() && !renovation->CurrentHome()->IsComplete &&
           renovation->CheckRoomComplete(home, 0);
}

// A reward that is still due comes first; its screen brings the controls back when it closes.
Task<> RoomScreen::UnlockOrPayReward() {
    bool isRewardDue = _progressBar->Host().IsSwitchedOn() && _progressBar->CanGetReward();
    SetCanUseButton(!isRewardDue);
    if (!isRewardDue || _isBarFilling) co_return;
    co_await Seconds(static_cast<double>(anim->ClipLength("ShowMainButtons")));
    _progressBar->TryGetReward();
}

void RoomScreen::UpdatePlayButton() {
    auto manager = GameManager::Instance();
    _playGameButton->Host().SetActive(!manager->IsAllGameLevelsComplete());
    _playGameButton->GetButton()->interactable = manager->IsCanStartGame();
    _playGameButton->UpdateUI(DataController::Instance()->GetGameData()->CurrentLevel,
                              GameLevelDifficultyType::Normal);
}

void RoomScreen::TryEnableChestButton() {
    auto data = DataController::Instance();
    _chestButton->Host().SetActive(data->ChestDataHandler().IsPlayerReceivedFirstChest() &&
                                   data->GetGameData()->CurrentLevel > 1);
}

void RoomScreen::Load() {
    int home = Renovation::Instance()->SelectHomeIndex;
    auto config = Renovation::Instance()->GetHomeConfig(home);
    auto art = config ? config->RoomArt(0) : Shared<RoomBaseArtConfig>();
    auto content = art ? art->GetRoomArtConfig() : Shared<RoomContentConfig>();
    if (!content) return;
    currentBuildItem->Host().SetParent(currentBuildItemContainer, false);
    _currentRoom = GetRoom(*art, home);
    if (!_currentRoom) return;
    _currentRoom->Init({this, &RoomScreen::OnClickBuildButton}, {this, &RoomScreen::TryUseBuildButton},
                       {this, &RoomScreen::ShowTaskConfirm});
    _currentRoom->ClearBuildButtons();
    _renovationPanel->Init(config->TalkerIconSprite());
    _currentRoom->LoadArt(content->Items(), content->BackNormal(), content->BackMess());
    _currentRoom->Load(home, 0, _currentItemCost);
    _currentRoom->LoadBuildButtons();
    _currentRoom->Host().SetActive(true);
    _currentRoom->PlayFlyButtons();
    bool isComplete = Renovation::Instance()->SelectedHome()->IsComplete;
    infoButton->Host().SetActive(!isComplete);
    _progressBar->Host().SetActive(!isComplete);
    StartCheckInactivity();
}

bool RoomScreen::IsRoomLoaded(int homeIndex, int roomIndex, Ref<Room>& loadedRoom) const {
    auto kit = std::ranges::find(_loadedRoomKits, homeIndex, &RoomsKit::homeIndex);
    if (kit != _loadedRoomKits.end()) loadedRoom = ElementAt(kit->rooms, roomIndex);
    return loadedRoom.Present();
}

// Each home keeps its room while the screen lives.
Ref<Room> RoomScreen::GetRoom(const RoomBaseArtConfig& roomBaseArtConfig, int homeIndex) {
    Ref<Room> room;
    if (IsRoomLoaded(homeIndex, 0, room)) return room;
    auto stored = roomBaseArtConfig.GetRoomPrefab();
    if (!stored) {
        std::string name = homeIndex == 0 ? _TUTORIAL_ROOM_NAME : fmt::format("Room_{}", homeIndex + 1);
        auto page = Templates::Load("Renovation/Home_1/" + name);
        if (page) stored = page->Get<Room>();
    }
    if (!stored) return {};
    room = Object::Copy(stored, roomContainer);
    auto kit = std::ranges::find(_loadedRoomKits, homeIndex, &RoomsKit::homeIndex);
    if (kit == _loadedRoomKits.end()) kit = _loadedRoomKits.insert(kit, RoomsKit(homeIndex));
    kit->rooms.front() = room;
    return room;
}

void RoomScreen::OnChooseItemVariant(Shared<Sprite> sprite, int variantIndex, bool skipAnim,
                                     Shared<Sprite> dopSprite, std::vector<Shared<Sprite>> moduleSprites) {
    currentBuildItem->UpdateVariant(sprite, variantIndex, skipAnim, dopSprite, moduleSprites);
}

void RoomScreen::HideUI(bool isHideTopBar) {
    SetCanUseButton(false);
    anim->Play("HideMainButtons");
    _progressBar->Fade(false, anim->ClipLength("HideMainButtons"));
    if (isHideTopBar) topBar->HideAnimation();
    if (_currentRoom) _currentRoom->HideBuildButtons();
    BreakTutorial();
    StopSmartHints();
    _inactivity.Stop();
    _isShowedUI = false;
}

// Whoever covered the screen while a look was being chosen gives way to that choice.
void RoomScreen::ShowUI(bool isShowTopBar, Action endShowAction) {
    if (_choiceState) return _chooseVariantPanel->RepeatShow();
    anim->Play("ShowMainButtons");
    _progressBar->SetupBoxes();
    _progressBar->Fade(true, anim->ClipLength("ShowMainButtons"));
    if (isShowTopBar) topBar->ShowAnimation();
    currentBuildItem->Deactivate();
    if (_currentRoom) _currentRoom->ShowBuildButtons();
    TryEnableChestButton();
    _endShowMainButtonsAction = Action(this, [this, endShowAction] {
        endShowAction();
        if (GameManager::Instance()->IsStartingGame) return; // that was its end
        TryShowTutorials();
        UnlockOrPayReward();
    });
    _isShowedUI = true;
    StartCheckInactivity();
}

void RoomScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void RoomScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

void RoomScreen::BreakTutorial() {
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->BreakCurrentStep();
}

void RoomScreen::OnBackButtonClicked() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    BreakTutorial();
    if (_userData->oldUser)
        LocationSpawner::Instance()->HideMap();
    else
        LocationSpawner::Instance()->ShowMap();
    SoundManager::Instance()->StopMusic();
    EventsHolder::OnBlockAutoOpeningJournal(true);
    Hide({this, [this] {
              if (_currentRoom) _currentRoom->ClearArt();
              EventsHolder::OnOpenHubScreen();
          }});
}

void RoomScreen::AnimateHide() {
    topBar->HideAnimation();
    anim->Play("RoomScreenHide");
}

void RoomScreen::OnHide() {
    if (_choiceState) { // whoever is led away while choosing has changed their mind
        AbortChoisePanel();
        _chooseVariantPanel->Host().SetActive(false);
    }
    if (_currentRoom) _currentRoom->Host().SetActive(false);
    LocationSpawner::Instance()->TryForceUpdateHomeBackground();
    _interstitialInfo->ResetRenovationTasksInRow();
}

void RoomScreen::OnInfoButtonClicked() {
    if (!CanUseButton()) return;
    HideUI(true);
    if (_userData->oldUser)
        GUIController::Instance()->ShowScreen<RoomInfoScreen>(false);
    else
        GUIController::Instance()->ShowScreen<NewRoomInfoScreen>(false);
}

void RoomScreen::OnPiggyButtonClicked() {
    if (CanUseButton()) GUIController::Instance()->ShowScreen<BuyPiggyBankScreen>(false);
}

void RoomScreen::OnChestButtonClicked() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->CompleteCurrentStep();
    _adsEntryPointService->HandleInterstitialPoint(InterstitialEntryPoint::RenovationChestButton);
    GUIController::Instance()->ShowScreen<ChestsScreen>(true);
}

void RoomScreen::OnPlayButtonClicked() {
    if (CanUseButton()) PlayGame();
}

void RoomScreen::PlayGame() {
    auto manager = GameManager::Instance();
    if (manager->IsStartingGame) return;
    if (!manager->IsCanStartGame()) return SetCanUseButton(true);
    BreakTutorial();
    SetCanUseButton(false);
    manager->IsStartingGame = true;
    if (_generalCoreInfo->IsLevelPaid(GameTypeEnum::None)) {
        _adsEntryPointService->HandleInterstitialPoint(InterstitialEntryPoint::RenovationPlayButton);
        return StartedLevel();
    }
    int cost = RepositoryBase::ConfigRepository().Balance->_startingGameCost;
    if (_currencyService->SpentCurrency(RewardTypeEnum::Energy, cost, SpentSource::Level))
        OnLevelPaid();
    else
        OnEnergyShort();
}

void RoomScreen::OnLevelPaid() {
    _adsEntryPointService->HandleInterstitialPoint(InterstitialEntryPoint::RenovationPlayButton);
    _generalCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    RepositoryBase::CoreRepository().WordConnectGameBoard->Setup();
    if (!EnergyManager::Instance().IsEnergyActive()) return StartedLevel();
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(
        topBar->GetCurrencyTransform(RewardTypeEnum::Energy),
        {.material = TypeMaterialReward::ENERGY,
         .endMovingPos = {},
         .endFlyPos = &_playGameButton->Host(),
         .value = RepositoryBase::ConfigRepository().Balance->_startingGameCost,
         .endFlyAction = {this, &RoomScreen::StartedLevel},
         .isReward = false});
}

void RoomScreen::OnEnergyShort() {
    GameManager::Instance()->IsStartingGame = false;
    SetCanUseButton(true);
    if (TryShowTutorials()) return;
    HideUI(true);
    _energyHintService->ShowEnergyHint(false);
}

void RoomScreen::StartedLevel() {
    Hide({this, [this] {
              _analyticsService->CreateEvent(Events::ButtonPressed)
                  .AddParameter(Parameters::ButtonName, std::string("play"))
                  .AddParameter(Parameters::ScreenName, ScreenName)
                  .SendEvent();
              GameManager::Instance()->ChangeGameType(GameTypeEnum::None);
              GameManager::Instance()->StartLevel(false, GameTypeEnum::None);
              SetCanUseButton(true);
          }});
}

} // namespace Quillmere
