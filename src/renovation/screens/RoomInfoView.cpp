/*
 * Fills the card of a room and handles its two buttons. Init keeps the indexes and draws the state
 * that Renovation reports, while InitFakeRoom sets up a locked card by hand. One button opens a
 * bubble with the reward; the other enters the room, going through the loading screen first if a
 * bundle has to be downloaded. Entering passes the chosen home and room on before RoomScreen is
 * shown.
 */
#include "renovation/screens/RoomInfoView.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "renovation/Renovation.h"
#include "renovation/RoomBaseArtConfig.h"
#include "renovation/screens/RoomScreen.h"
#include "services/dlc/DLCManager.h"
#include "ui/GUIController.h"
#include "ui/InfoPanelWithDescription.h"
#include "ui/screens/LoadingScreen.h"
#include "ui/tutorial/TutorialManager.h"

#include <fmt/format.h>

#include <cmath>

namespace Quillmere {

void RoomInfoView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomInfoView, _roomImage, _roomNameText, _progressText, _roomInfoButton,
           _rewardInfoParent, _roomOpenButton, _progressSlider, _progressPanel, _completedPanel, _lockPanel,
           _giftInfoPanelPrefab, _tutorialContainer, critGiftInfoPanelDistance);
}

void RoomInfoView::OnStart() {
    if (_roomInfoButton) _roomInfoButton->clicked.Add(this, &RoomInfoView::InfoReward);
    if (_roomOpenButton) _roomOpenButton->clicked.Add(this, &RoomInfoView::OpenRoom);
}

void RoomInfoView::Init(int homeIndex, int roomIndex, Shared<RoomInfo> roomInfo, int roomNumber,
                        Shared<RewardBox> homeReward) {
    _homeIndex = homeIndex;
    _roomIndex = roomIndex;
    _roomInfo = std::move(roomInfo);
    _roomNumber = roomNumber;
    _homeReward = std::move(homeReward);
    _progressValue = 0;
    UpdateUI();
}

void RoomInfoView::UpdateUI() {
    auto renovation = Renovation::Instance();
    _progressValue = renovation->GetRoomProgress(_homeIndex, _roomIndex);
    isComplete = renovation->CheckRoomComplete(_homeIndex, _roomIndex);
    // Homes open in order: with the current index at 2, homes 0 to 2 are unlocked and home 3 is
    // locked.
    isUnlock = _homeIndex <= renovation->CurrentHomeIndex();
    _roomNameText->text = fmt::format(fmt::runtime(Localization::Translate(_ROOM_NUMBER_KEY)), _roomNumber);
    _progressSlider->SetValue(_progressValue);
    _progressText->text = Localization::Format("percent", std::lrint(_progressValue * 100));
    // An unlocked room shows its progress only until it is complete; then the completed panel
    // takes over.
    _progressPanel->SetActive(isUnlock && !isComplete);
    _completedPanel->SetActive(isComplete);
    _lockPanel->SetActive(!isUnlock);
    _roomOpenButton->interactable = isUnlock;
}

// Doesn't go through UpdateUI, since there are no indexes to ask Renovation about. The open button
// is switched off, so a press can't enter a room with the default indexes of 0.
void RoomInfoView::InitFakeRoom(Shared<Sprite> roomSprite, const std::string& localizationKey,
                                Shared<RewardBox> fakeReward) {
    _roomNameText->text = Localization::Translate(localizationKey);
    _progressPanel->SetActive(false);
    _completedPanel->SetActive(false);
    _lockPanel->SetActive(true);
    _roomImage->sprite = std::move(roomSprite);
    _fakeRewardBox = std::move(fakeReward);
    isUnlock = isComplete = false;
    _roomOpenButton->interactable = false;
}

void RoomInfoView::InfoReward() {
    SoundManager::PlayEffect(ClipType::Click);
    // This class overrides the method with an empty one, so the base version has to be named for
    // the reward to arrive. The reward of a fake room goes before that of the home.
    InfoPanelCreator::SetRewardInfoForGiftInfoPanel(_fakeRewardBox ? _fakeRewardBox : _homeReward);
    CreateGiftInfoPanel(_rewardInfoParent, 0);
}

void RoomInfoView::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int) {
    // Only a bubble with a description gets the text and the shift; another kind stays as it was
    // created.
    auto* described = dynamic_cast<InfoPanelWithDescription*>(&panel);
    if (!described) return;
    described->SetDescription(Localization::Translate(_ROOM_REWARD_TEXT_KEY));
    float x = target->WorldPosition().x;
    // With the limit at 0.9, a target at 0.5 gets no shift, one at 1.2 gets -150 and one at -1.2
    // gets 150. The limit itself still counts as the middle.
    panel.SetFieldOffset(std::abs(x) <= critGiftInfoPanelDistance ? 0 : x > 0 ? -150 : 150);
}

void RoomInfoView::OpenRoom() {
    SoundManager::PlayEffect(ClipType::Click);
    HideGiftInfoPanel(true);
    std::string bundle = DLCManager::Instance()->IsNeedDownloadRenovation(_homeIndex, _roomIndex);
    // An empty name means there is nothing to download. Otherwise the loading screen receives the
    // bundle and OpenNow as its action before it is shown.
    if (bundle.empty()) return OpenNow();
    GUIController::Instance()->FoundScreen<LoadingScreen>()->Init(bundle, {this, &RoomInfoView::OpenNow});
    GUIController::Instance()->ShowScreen<LoadingScreen>(true);
}

void RoomInfoView::OpenNow() {
    StopTutorial();
    TutorialManager::CompleteShownStep();
    // RoomScreen::Load reads this index to pick the home, so it must be set before the screen is
    // shown.
    Renovation::Instance()->SelectHomeIndex = _homeIndex;
    GUIController::Instance()->FoundScreen<RoomScreen>()->SetOpenRoomIndex(_roomIndex);
    GameManager::Instance()->ShowScreenAfterFakeLoading<RoomScreen>(true, {}, GameTypeEnum::None);
}

} // namespace Quillmere
