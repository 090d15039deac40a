/*
 * Presents a reward from the arrival of its box to the flight of its items into the top bar. Init
 * sets what is given and how it is booked, GrantNow can pay it ahead, and Show or ShowWithoutBox
 * starts the presentation with the action to run at its end. The open type decides which steps
 * wait for a press; the paths of a box meet in GiveReward, while a chest goes through its own
 * panel or screen. Once _isGranted is set, the later steps only animate. Exit clears the container
 * and calls the action.
 */
#include "economy/rewards/RewardBoxContainer.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "economy/RewardPackage.h"
#include "economy/chests/ChestRewardPanel.h"
#include "economy/chests/NewChestScreen.h"
#include "economy/chests/ReceiveChests.h"
#include "economy/rewards/UiRewardBox.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "services/outside/Store.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/PlayGameButton.h"
#include "ui/RewardItemView.h"
#include "ui/TopBar.h"

namespace Quillmere {

void RewardBoxContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RewardBoxContainer, _anim, _playButtonAnimator, _descriptionText,
           _titleText, _chestRewardPanel, _boxParent, _centerTran, _explosionEffectObject,
           _playButtonContainer, _boxPrefabStandart, _boxPrefabRed, _boxPrefabGreen, _boxPrefabBlue,
           _rewardGroups, _uiRewardItems, _playGameButton, _topBar, _startFlyButton)
        .Method("UpdateChestBadge", &RewardBoxContainer::UpdateChestBadge)
        .Method("PlayFlySoundForChest", &RewardBoxContainer::PlayFlySoundForChest)
        .Method("PlayAddChestSound", &RewardBoxContainer::PlayAddChestSound)
        .Method("Exit", &RewardBoxContainer::Exit)
        .Awaits("AddNewChest_Episode", "Exit");
}

void RewardBoxContainer::OnCreate() {
    _startFlyButton->clicked.Add(this, &RewardBoxContainer::CompleteButtonClick);
}

void RewardBoxContainer::Init(const Shared<RewardBox>& reward, const std::string& source,
                              const std::string& descriptionKey) {
    _source = source;
    _isGranted = false;
    // A chest counts as filled even if its list is empty. Without a chest, a missing or empty box
    // becomes one Money item of 0, so the later steps have a box to read.
    bool isEmpty = !reward || (!reward->IsUseChestReward() && reward->GetRewardList().empty());
    _currentRewardBox = isEmpty ? RewardItemInfo(RewardTypeEnum::Money, 0).Clone()->ToRewardBox() : reward;
    _economicOperation = EconomicOperation::Earned;
    if (_titleText) _titleText->Host().SetActive(!_currentRewardBox->IsUseChestReward());
    if (!_descriptionText)
        return Log::Info("<color=red>Attention:</color> NullReference object DescriptionText ");
    if (!descriptionKey.empty()) _descriptionText->text = Localization::Translate(descriptionKey);
    _descriptionText->Host().SetActive(!descriptionKey.empty());
}

void RewardBoxContainer::Init(const std::string& productId, const Shared<RewardBox>& reward,
                              const std::string& source) {
    // The other Init books the reward as Earned, so Bought has to be set after it.
    Init(reward, source, "");
    _productId = productId;
    _economicOperation = EconomicOperation::Bought;
}

// For a purchase shown without a list of rewards. The box is empty here, so GrantNow and
// MultiplyReward, which read it, don't go with this form.
void RewardBoxContainer::Init(const std::string& productId, const std::string& source) {
    _source = source;
    _isGranted = false;
    _productId = productId;
    _currentRewardBox = {};
    _economicOperation = EconomicOperation::Bought;
    if (_titleText) _titleText->Host().SetActive(true);
    if (_descriptionText) _descriptionText->Host().SetActive(false);
    HideRewards();
}

void RewardBoxContainer::Begin(Action exitAction, bool useStandartContinueButton) {
    _exitAction = std::move(exitAction);
    _useStandartContinueButton = useStandartContinueButton;
    _startFlyButton->Host().SetActive(false);
    Host().SetActive(true);
}

void RewardBoxContainer::PlayShowSounds() {
    SoundManager::Instance()->Play(ClipType::RewardGlow, true);
    SoundManager::PlayEffect(ClipType::BoxSet);
    // OnDisable stops the glow and raises the music again, so a way out has to switch the object
    // off.
    SoundManager::Instance()->ChangeMusicVolume(0.5f, 0.5f);
}

void RewardBoxContainer::Show(RewardBoxType boxType, Action exitAction, const Ref<Object>& startFlyBoxPos,
                              Vector2 startFlyBoxScale, TypeOpenBox typeOpenBox, bool useExplosionEffect,
                              bool useStandartContinueButton) {
    Begin(std::move(exitAction), useStandartContinueButton);
    _currentOpenBoxType = typeOpenBox;
    _useExplosionEffect = useExplosionEffect;
    bool isChest = _currentRewardBox && _currentRewardBox->IsUseChestReward();
    // A chest overrules the type the caller asked for. It then goes to the panel if this container
    // has one, else to NewChestScreen.
    _currentBoxType = isChest ? RewardBoxType::Chest : boxType;
    if (!isChest)
        ShowBox(startFlyBoxPos, startFlyBoxScale);
    else if (_chestRewardPanel)
        ShowChestPanel(_currentRewardBox->GetChestType());
    else
        ShowNewChestScreen();
    PlayShowSounds();
}

void RewardBoxContainer::ShowNewChestScreen() {
    auto screen = GUIController::Instance()->FoundScreen<NewChestScreen>();
    Action exit(this, &RewardBoxContainer::Exit);
    // After GrantNow the chest has already been received, so the screen gets only its type;
    // otherwise it also gets the source and a count of 1.
    if (_isGranted)
        screen->InitReceived(_currentRewardBox->GetChestType(), exit);
    else
        screen->Init(_currentRewardBox->GetChestType(), exit, _source, 1);
    GUIController::Instance()->ShowScreen(screen, false, {}, false, false);
}

// It is the player's from the moment it shows.
void RewardBoxContainer::ShowChestPanel(ChestType chestType) {
    // Opens the latch in UpdateChestBadge, so the action set below can run once for this chest.
    _isUpdatedChestBadge = false;
    _chestRewardPanel->Init(chestType);
    _updateChestBadgeAction = {_chestRewardPanel.Find(), &ChestRewardPanel::UpdateChestBadge};
    _startFlyButton->Host().SetActive(true);
    // With _isGranted set, GrantNow has already received this chest, and a second call would give
    // two.
    if (!_isGranted) ReceiveChests(chestType, 1, _source);
}

Ref<UiRewardBox> RewardBoxContainer::BoxTemplate() const {
    switch (_currentBoxType) {
    case RewardBoxType::Red: return _boxPrefabRed;
    case RewardBoxType::Green: return _boxPrefabGreen;
    case RewardBoxType::Blue: return _boxPrefabBlue;
    default: return _boxPrefabStandart;
    }
}

void RewardBoxContainer::ShowBox(const Ref<Object>& startFlyBoxPos, Vector2 startFlyBoxScale) {
    if (_chestRewardPanel) _chestRewardPanel->SetActive(false);
    // Copied only if no box is left. EndHideBox, ManualOpenBox and Clear destroy it, so the next
    // showing can pick its template anew.
    if (!_createdUiRewardBox) _createdUiRewardBox = Object::Copy(BoxTemplate(), _boxParent);
    _createdUiRewardBox->Host().SetActive(true);
    Vector2 centre = _centerTran->WorldPosition();
    _boxParent->SetWorldPosition(startFlyBoxPos ? startFlyBoxPos->WorldPosition() : centre);
    _boxParent->SetScale(startFlyBoxPos ? startFlyBoxScale : Vector2{1, 1});
    if (startFlyBoxPos) {
        // The box is told which side it comes from: a start at x = -2 gives false, one at x = 2
        // gives true.
        _createdUiRewardBox->FlyArc(startFlyBoxPos->WorldPosition().x > 0);
        // The end of the move leads on to AnimateHideBox. The scaling takes the same time and
        // needs no callback of its own.
        Tween::Move(_boxParent, centre, _TIME_FLY_BOX).OnEnd({this, [this] { AnimateHideBox(); }});
        Tween::Scale(_boxParent, {1, 1}, _TIME_FLY_BOX);
    } else {
        AnimateHideBox();
    }
    UpdateRewardUi(0.1f);
}

void RewardBoxContainer::DestroyBox() {
    // The member is emptied as the box is taken out, so a second call finds nothing to destroy.
    if (_createdUiRewardBox) std::exchange(_createdUiRewardBox, {})->Host().Destroy();
}

Task<> RewardBoxContainer::AnimateHideBox() {
    // This is also reached from the end of the flight, and Clear may have destroyed the box by
    // then.
    if (!_createdUiRewardBox) co_return;
    _createdUiRewardBox->PlayJumpSounds();
    // Only AutoOpenBox_TapFly opens by itself after a pause. For the other types the box jumps
    // until a press reaches CompleteButtonClick.
    if (_currentOpenBoxType != TypeOpenBox::AutoOpenBox_TapFly) {
        _createdUiRewardBox->StartJump();
        ShowContinueButton();
        co_return;
    }
    co_await Seconds(_TIME_WAIT_FOR_AUTO_HIDE_BOX);
    _createdUiRewardBox->Hide({this, &RewardBoxContainer::EndHideBox}, 500);
}

void RewardBoxContainer::EndHideBox() {
    _anim->Play("AppearanceReward");
    ShowContinueButton();
    ShowExplosion();
    DestroyBox();
}

void RewardBoxContainer::ShowWithoutBox(Action exitAction, bool useStandartContinueButton) {
    Begin(std::move(exitAction), useStandartContinueButton);
    _currentBoxType = RewardBoxType::Standart;
    _secondActivateFlyButton = true; // what is in it can be seen already
    EndHideBox();
    UpdateRewardUi(0.1f);
    PlayShowSounds();
}

// Handles a press in whatever state the container is. A chest plays its clip, which Describe pairs
// with Exit. If the contents are already visible they are given, and a box that is still closed is
// opened first. So TapOpenBox_TapFly takes two presses: the first goes to OpenByTap, the second
// finds _secondActivateFlyButton set and gives the reward. With AutoOpenBox_TapFly the box has
// opened itself, and one press is enough.
void RewardBoxContainer::CompleteButtonClick() {
    // Switched off before anything else, so the same button can't be pressed again during the
    // animation; ManualOpenBox brings it back where a second press is due.
    _startFlyButton->Host().SetActive(false);
    if (IsChest()) return _anim->Play("AddNewChest_Episode");
    SoundManager::PlayEffect(ClipType::BoxExplosionLow);
    if (_secondActivateFlyButton) return GiveReward();
    if (_currentOpenBoxType != TypeOpenBox::AutoOpenBox_TapFly) return OpenByTap();
    _anim->Play("Disappearance");
    GiveReward();
}

void RewardBoxContainer::OpenByTap() {
    Action open(this, [this] { ManualOpenBox(); });
    // The opening waits for the box to hide. Without a box it runs at once, so the press still
    // leads on.
    if (_createdUiRewardBox)
        _createdUiRewardBox->Hide(open, 500);
    else
        open();
    ShowExplosion();
}

// The open type decides what follows the tap. TapOpenBox_TapFly brings the fly button back,
// TapOpenBox leaves the next step to whoever listens to RewardBoxOpened, and the rest give the
// reward without another press.
Task<> RewardBoxContainer::ManualOpenBox() {
    Log::Info("ManualOpenBox");
    Log::Info("OpenBoxType {}", NameOf(_currentBoxType));
    _anim->Play("AppearanceReward");
    switch (_currentOpenBoxType) {
    case TypeOpenBox::TapOpenBox_TapFly:
        co_await Seconds(0.5);
        _startFlyButton->Host().SetActive(true);
        _secondActivateFlyButton = true;
        break;
    case TypeOpenBox::TapOpenBox:
        // Set before the wait, so a press within the 0.8 s gives the reward and doesn't open the
        // box again.
        _secondActivateFlyButton = true;
        co_await Seconds(0.8);
        RewardBoxOpened.Raise();
        break;
    default: co_await Seconds(_TIME_SHOW_REWARD_ITEMS_AFTER_MANUAL_OPEN); GiveReward();
    }
    DestroyBox();
}

// Callers don't wait for this. What it lays out is where GrantItems later looks for the places the
// items fly from.
Task<> RewardBoxContainer::UpdateRewardUi(float timeWait) {
    co_await Seconds(timeWait);
    LayOutRewards();
}

// Rows of three, in the order of the box. A kind that has no view is paid unseen.
void RewardBoxContainer::LayOutRewards() {
    // A purchase set up without a box has nothing to lay out.
    if (!_currentRewardBox) return;
    _activeUiRewardItems.clear();
    for (const auto& item : _currentRewardBox->GetRewardList()) {
        auto view = std::ranges::find(_uiRewardItems, item->rewardType, &UiRewardItem::RewardType);
        if (view == _uiRewardItems.end()) continue;
        // The views placed so far choose the row: 0 to 2 give row 0, 3 to 5 give row 1. Skipped
        // items don't count and leave no gap. There must be a row for every three views shown.
        const auto& row = _rewardGroups.at(_activeUiRewardItems.size() / _MAX_REWARD_ITEMS_IN_GROUP);
        row->SetActive(true);
        (*view)->Host().SetActive(true);
        (*view)->Host().SetParent(row, false);
        (*view)->Host().SetAsLastSibling();
        (*view)->UpdateUI(RewardItemView::TextOf(item->rewardType, item->rewardValue));
        _activeUiRewardItems.push_back(*view);
    }
    if (_playGameButton)
        _playGameButton->UpdateUI(DataController::Instance()->GetGameData()->CurrentLevel,
                                  GameLevelDifficultyType::Normal);
}

void RewardBoxContainer::HideRewards() {
    for (const auto& row : _rewardGroups) row->SetActive(false);
    for (const auto& view : _uiRewardItems) view->Host().SetActive(false);
    _activeUiRewardItems.clear();
}

void RewardBoxContainer::MultiplyReward(int multiplier) {
    // Pay reads the amounts in the box, so it has to come before they are multiplied. With 100
    // already granted and a multiplier of 3, it pays 200 now and the box then shows 300. In the
    // other order it would pay 600. If nothing is granted yet, the larger box is simply paid
    // later.
    if (_isGranted) Pay(multiplier - 1); // the rest of it
    _currentRewardBox->MultiplyReward(multiplier);
    LayOutRewards();
}

void RewardBoxContainer::GiveReward() {
    _topBar->ShowAnimation();
    // The items take their start places from the views, so they are sent off before the views
    // disappear. RewardClaimed follows at once and doesn't wait for the landing.
    if (_currentRewardBox) GrantItems();
    for (const auto& view : _activeUiRewardItems) view->Disappearance();
    RewardClaimed.Raise();
}

RewardPackage RewardBoxContainer::MakePackage() const {
    return _economicOperation == EconomicOperation::Bought ? RewardPackage::Bought(_productId, _source)
                                                           : RewardPackage::Earned(_source);
}

// Pays before anything is shown. It belongs after Init, which resets _isGranted: called earlier,
// the payment would be forgotten and GrantItems would pay again.
void RewardBoxContainer::GrantNow() {
    if (_currentRewardBox->IsUseChestReward()) ReceiveChests(_currentRewardBox->GetChestType(), 1, _source);
    Pay(1);
    _isGranted = true;
}

void RewardBoxContainer::Pay(int times) {
    // The clone is multiplied, so the amounts on show stay as they are. All items go into one
    // package, which is applied once.
    auto paid = _currentRewardBox->Clone();
    paid->MultiplyReward(times);
    auto package = MakePackage();
    for (const auto& item : paid->GetRewardList()) package.Add(*item);
    package.Apply();
}

void RewardBoxContainer::GrantItems() {
    std::vector<RewardFlight::Reward> rewards;
    for (const auto& item : _currentRewardBox->GetRewardList())
        rewards.push_back({item, PlaceOf(item->rewardType)});
    // The play button is passed as a function, so its container is switched on only if the flight
    // asks for it. AnimateHideTopBar later tells by that switch whether there is a button to hide.
    RewardFlight::Targets targets{_topBar, [this] { return ShowPlayButton(); }};
    Action landed(this, [this] { AnimateHideTopBar(); });
    // What GrantNow has paid only flies. Otherwise the flight also gets the package to grant.
    if (_isGranted)
        _flight.Fly(rewards, targets, landed);
    else
        _flight.Grant(MakePackage(), rewards, targets, landed);
}

Ref<Object> RewardBoxContainer::PlaceOf(RewardTypeEnum type) const {
    auto view = std::ranges::find(_activeUiRewardItems, type, &UiRewardItem::RewardType);
    // A kind without a view has no place to start from and gets an empty reference.
    return view == _activeUiRewardItems.end() ? Ref<Object>() : (*view)->StartFlyTran();
}

Ref<Object> RewardBoxContainer::ShowPlayButton() const {
    if (_playButtonContainer) _playButtonContainer->SetActive(true);
    return _playButtonContainer;
}

// Runs once the flight has landed. The two pauses put Exit 0.8 s after that, with the bar and the
// play button starting to leave halfway.
Task<> RewardBoxContainer::AnimateHideTopBar() {
    co_await Seconds(0.4);
    _topBar->HideAnimation();
    if (_playButtonContainer && _playButtonContainer->IsSwitchedOn())
        _playButtonAnimator->Play("Disappearance");
    co_await Seconds(0.4);
    Exit();
}

// Also when its screen is left for another one.
void RewardBoxContainer::OnDisable() {
    auto sounds = SoundManager::Instance();
    if (!sounds) return; // the game ends
    sounds->Stop(ClipType::RewardGlow);
    sounds->ChangeMusicVolume(1, 0.5f);
}

// The order matters because the action may call Show again. The container is cleared and switched
// off first, so nothing here undoes the new showing, and the old action is taken out before it
// runs, so the one stored by Begin is kept.
void RewardBoxContainer::Exit() {
    Clear();
    Host().SetActive(false);
    std::exchange(_exitAction, {})(); // it may show the next box
}

void RewardBoxContainer::Clear() {
    HideRewards();
    DestroyBox();
    if (_chestRewardPanel) _chestRewardPanel->SetActive(false);
    _explosionEffectObject->SetActive(false);
    if (_playButtonContainer) _playButtonContainer->SetActive(false);
    // Left set, it would make the first press on the next closed box give the reward without
    // opening it.
    _secondActivateFlyButton = false;
}

void RewardBoxContainer::UpdateChestBadge() {
    // Only the first call after ShowChestPanel runs the action; further ones for the same chest do
    // nothing.
    if (!std::exchange(_isUpdatedChestBadge, true)) _updateChestBadgeAction();
}

void RewardBoxContainer::PlayFlySoundForChest() { SoundManager::PlayEffect(ClipType::FlyDefault); }

void RewardBoxContainer::PlayAddChestSound() {
    Log::Info("PlayAddChestSound");
    SoundManager::PlayEffect(ClipType::DropToJournal);
}

} // namespace Quillmere
