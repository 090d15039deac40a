/*
 * Runs the room screen: it loads the selected home's room, shows or hides the controls around it
 * and leads to other screens. The work on tasks, looks, rewards, hints and tutorials lies in
 * components that Construct fetches and the methods here call in turn. ShowRoom starts a visit,
 * HideUI and ShowUI frame whatever covers the room in between, and OnHide ends it. The button
 * handlers share one switch, CanUseButton, so that a press is ignored while another action is
 * under way.
 */
#include "renovation/screens/RoomScreen.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/UserData.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/energy/EnergyManager.h"
#include "renovation/HomeConfig.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/screens/NewRoomInfoScreen.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RoomInfoScreen.h"
#include "renovation/screens/room/HomeRooms.h"
#include "renovation/screens/room/HouseCompletion.h"
#include "renovation/screens/room/RoomHints.h"
#include "renovation/screens/room/RoomItemChoice.h"
#include "renovation/screens/room/RoomLevelStart.h"
#include "renovation/screens/room/RoomProgress.h"
#include "renovation/screens/room/RoomTask.h"
#include "renovation/screens/room/RoomTutorials.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/InterstitialInfo.h"
#include "shop/PiggyBankController.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/locations/LocationSpawner.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// The clip names given to Awaits must match those that AnimateHide and ShowUI play.
void RoomScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), RoomScreen, anim, _renovationPanel, piggyButton, backButton, infoButton,
           _chestButton)
        .Method("EndShowUI", &RoomScreen::EndShowUI)
        .Method("PlayShowUISound", &RoomScreen::PlayShowUISound)
        .Method("PlayHideUISound", &RoomScreen::PlayHideUISound)
        .Awaits("RoomScreenHide", "EndAnimationHide")
        .Awaits("ShowMainButtons", "EndShowUI");
}

void RoomScreen::OnScreenCreated() {
    // Goes first, because the lines after it use the components and the user data that it fetches.
    Construct();
    Subscribe();
    _choice->Initialize();
    // False only for an old user while energy is active; a new user has tickets in either case.
    ticketsEnable = !_userData->oldUser || !EnergyManager::Instance().IsEnergyActive();
    InitTopBar();
}

void RoomScreen::Construct() {
    _userData = DataController::Instance()->getUserData();
    _interstitialInfo = RepositoryBase::AdsRepository().InterstitialInfo.get();
    _rooms = Get<HomeRooms>();
    _task = Get<RoomTask>();
    _choice = Get<RoomItemChoice>();
    _completion = Get<HouseCompletion>();
    _progress = Get<RoomProgress>();
    _hints = Get<RoomHints>();
    _tutorials = Get<RoomTutorials>();
    _levelStart = Get<RoomLevelStart>();
}

void RoomScreen::Subscribe() {
    backButton->clicked.Add(this, &RoomScreen::OnBackButtonClicked);
    infoButton->clicked.Add(this, &RoomScreen::OnInfoButtonClicked);
    piggyButton->clicked.Add(this, &RoomScreen::OnPiggyButtonClicked);
    _chestButton->clicked.Add(this, &RoomScreen::OnChestButtonClicked);
}

bool RoomScreen::IsOldUser() const { return _userData->oldUser; }

// Loads the room before tutorials and progress are set up, as they work on what is shown. It ends
// in one of two ways: a pending reward is unlocked or paid, or a house that is still owed its
// completion gets it.
Task<> RoomScreen::ShowRoom() {
    _isShowedUI = true;
    topBar->ShowAnimation();
    Load();
    _choice->PutCopyAway();
    TryShowTutorials();
    // The balance is that of the current home, while Load takes the selected one. The two differ
    // when an earlier home is opened from its card.
    _houseBalance = RepositoryBase::ConfigRepository().RenovationBalance->GetHouseBalance(
        Renovation::Instance()->CurrentHomeIndex());
    _progress->Setup(Renovation::Instance()->SelectedHome()->IsComplete);
    _levelStart->UpdatePlayButton();
    TryEnableChestButton();
    UpdatePiggyBank();
    SoundManager::Instance()->Play(ClipType::RenovationTrack, true);
    MainStory::Instance()->CleaningNewTaskListAction();
    _interstitialInfo->ResetStoryTasksInRow();
    if (!_completion->IsHouseOwed()) co_return co_await _progress->UnlockOrPayReward();
    // Buttons are blocked before the wait, so nobody can leave or open another screen in the
    // second before the completion starts.
    SetCanUseButton(false);
    co_await Seconds(1);
    _completion->CompleteHouse();
}

void RoomScreen::TryEnableChestButton() {
    auto data = DataController::Instance();
    // Both conditions are needed: at level 1 the button stays hidden even if a chest has been
    // received, and from level 2 the chest alone decides.
    _chestButton->Host().SetActive(data->ChestDataHandler().IsPlayerReceivedFirstChest() &&
                                   data->GetGameData()->CurrentLevel > 1);
}

void RoomScreen::UpdatePiggyBank() {
    int level = DataController::Instance()->GetGameData()->CurrentLevel;
    piggyButton->Host().SetActive(PiggyBankController::Instance()->IsPiggyBankOpen(level));
}

// Goes from the home's configuration to its art and then to its content, and gives up where one is
// missing. The current room can therefore be empty afterwards, which is why HideUI, ShowUI and the
// way back test it.
void RoomScreen::Load() {
    int home = Renovation::Instance()->SelectHomeIndex;
    auto config = Renovation::Instance()->GetHomeConfig(home);
    auto art = config ? config->RoomArt(0) : Shared<RoomBaseArtConfig>();
    auto content = art ? art->GetRoomArtConfig() : Shared<RoomContentConfig>();
    if (!content) return;
    _currentRoom = _rooms->GetRoom(*art, home);
    if (!_currentRoom) return;
    // The room reports presses on its build buttons to RoomTask, but asks this screen to show the
    // confirmation. These links are set before LoadBuildButtons puts the buttons in.
    _currentRoom->Init({_task.Find(), &RoomTask::OnClickBuildButton},
                       {_task.Find(), &RoomTask::TryUseBuildButton}, {this, &RoomScreen::ShowTaskConfirm});
    // Earlier buttons go before the new art and home are loaded; the new ones follow once both are
    // there.
    _currentRoom->ClearBuildButtons();
    _renovationPanel->Init(config->TalkerIconSprite());
    _currentRoom->LoadArt(content->Items(), content->BackNormal(), content->BackMess());
    _currentRoom->Load(home, 0);
    _currentRoom->LoadBuildButtons();
    _currentRoom->Host().SetActive(true);
    _currentRoom->PlayFlyButtons();
    // A finished home has no progress left to show on the info screens.
    infoButton->Host().SetActive(!Renovation::Instance()->SelectedHome()->IsComplete);
    _hints->StartCheckInactivity();
}

// Needs a room that Load has found, since the current room is used here without a test.
void RoomScreen::ShowRoomContent() {
    GUIController::Instance()->ShowScreen<RoomScreen>(false);
    _currentRoom->LoadBuildButtons();
    _currentRoom->PlayFlyButtons();
}

void RoomScreen::Lock() {
    SetCanUseButton(false);
    // Drops what was waiting for the controls to appear, so that tutorials and rewards don't start
    // on a locked screen.
    _endShowMainButtonsAction = {};
}

// Leaves the buttons blocked when it returns; whoever brings the controls back must see that they
// are released.
void RoomScreen::HideUI(bool isHideTopBar) {
    SetCanUseButton(false);
    anim->Play("HideMainButtons");
    // The bar fades for exactly as long as the clip lasts, so it goes out together with the
    // buttons.
    _progress->Fade(false, anim->ClipLength("HideMainButtons"));
    if (isHideTopBar) topBar->HideAnimation();
    if (_currentRoom) _currentRoom->HideBuildButtons();
    TutorialManager::BreakShownStep();
    _hints->Rest();
    _isShowedUI = false;
}

// Whoever covered the screen while a look was being chosen gives way to that choice.
void RoomScreen::ShowUI(bool isShowTopBar, Action endShowAction) {
    // On this way out endShowAction is neither run nor kept.
    if (_choice->TryReturn()) return;
    anim->Play("ShowMainButtons");
    // The boxes are brought up to date before the bar fades in, so an old state is not seen.
    _progress->SetupBoxes();
    _progress->Fade(true, ControlsTime());
    if (isShowTopBar) topBar->ShowAnimation();
    _choice->PutCopyAway();
    if (_currentRoom) _currentRoom->ShowBuildButtons();
    TryEnableChestButton();
    // Waits for the end of the animation. The caller's action comes first, because it may start a
    // level, and then neither a tutorial nor a reward should get in its way.
    _endShowMainButtonsAction = Action(this, [this, endShowAction] {
        endShowAction();
        if (GameManager::Instance()->IsStartingGame) return; // that was its end
        TryShowTutorials();
        _progress->UnlockOrPayReward();
    });
    _isShowedUI = true;
    _hints->StartCheckInactivity();
}

void RoomScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void RoomScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }
void RoomScreen::PlayGame() { _levelStart->PlayGame(); }
bool RoomScreen::TryShowTutorials() { return _tutorials->TryShowTutorials(); }

void RoomScreen::ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) {
    _task->ShowTaskConfirm(std::move(data));
}

void RoomScreen::AcceptTask() { TutorialManager::BreakShownStep(); }

void RoomScreen::AbortTask() {
    TutorialManager::BreakShownStep();
    ShowUI(false, {});
    // ShowUI does not itself lift the block set by HideUI, so it is lifted here.
    SetCanUseButton(true);
}

void RoomScreen::OnBackButtonClicked() {
    if (!CanUseButton()) return;
    // Blocks the buttons at once, so a second press during the fade can't start another way out.
    SetCanUseButton(false);
    if (IsOldUser())
        LocationSpawner::Instance()->HideMap();
    else
        LocationSpawner::Instance()->ShowMap();
    Renovation::Instance()->UpdateSelectHome(); // the hub's room shows through, not this one
    SoundManager::Instance()->StopMusic();
    EventsHolder::OnBlockAutoOpeningJournal(true);
    // The art is cleared only when hiding is over, as the room is still visible while it fades.
    // The hub is announced after that.
    Hide({this, [this] {
              if (_currentRoom) _currentRoom->ClearArt();
              EventsHolder::OnOpenHubScreen();
          }});
}

void RoomScreen::AnimateHide() {
    LocationSpawner::Instance()->TryForceUpdateHomeBackground(); // it shows through while the room fades
    topBar->HideAnimation();
    anim->Play("RoomScreenHide");
}

void RoomScreen::OnHide() {
    // A choice of look that is still open must not outlast the visit.
    _choice->GiveUp();
    if (_currentRoom) _currentRoom->Host().SetActive(false);
    // The count of renovation tasks in a row ends with the visit, while ShowRoom resets the one
    // for story tasks.
    _interstitialInfo->ResetRenovationTasksInRow();
}

void RoomScreen::OnInfoButtonClicked() {
    if (!CanUseButton()) return;
    // Also blocks the buttons, so no separate call is needed before the info screen opens.
    HideUI(true);
    if (IsOldUser())
        GUIController::Instance()->ShowScreen<RoomInfoScreen>(false);
    else
        GUIController::Instance()->ShowScreen<NewRoomInfoScreen>(false);
}

void RoomScreen::OnPiggyButtonClicked() {
    if (CanUseButton()) GUIController::Instance()->ShowScreen<BuyPiggyBankScreen>(false);
}

void RoomScreen::OnChestButtonClicked() {
    if (!CanUseButton()) return;
    // Blocks further presses first, then closes the tutorial step and handles the interstitial
    // point, all before the chests are shown.
    SetCanUseButton(false);
    TutorialManager::CompleteShownStep();
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::RenovationChestButton);
    GUIController::Instance()->ShowScreen<ChestsScreen>(true);
}

} // namespace Quillmere
