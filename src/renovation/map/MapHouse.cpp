/*
 * Makes a house on the map show its state and answer taps. Initialize creates the pin and the hint
 * bubble, SetHouse then ties the house to a home, and ShowHouseStatus derives the status from
 * renovation progress, story and saved data. SetStatus passes that status to the pin and stores
 * it, and OnClicked later acts on the stored value. A tap therefore follows what was last shown,
 * not a fresh calculation. The chest methods run a separate daily timer whose start is kept in the
 * home's data.
 */
#include "renovation/map/MapHouse.h"

#include "core/ElementAt.h"
#include "core/GameManager.h"
#include "core/StringParser.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/chests/NewChestScreen.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "renovation/HomeConfig.h"
#include "renovation/Renovation.h"
#include "renovation/map/HousePin.h"
#include "services/analytics/AnalyticsService.h"
#include "story/MainStory.h"
#include "ui/CanvasLift.h"
#include "ui/GUIController.h"
#include "ui/tutorial/HintBubbleMessage.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void MapHouse::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), MapHouse, _housePinPrefab, _bubbleMessagePrefab, _newHouse, _houseImage,
           _cloud, _pinTarget, _pinContainer, _bubbleContainer);
}

void MapHouse::Initialize() {
    _renovationData = DataController::Instance()->GetRenovationData();
    _analyticsService = Service<AnalyticsService>();
    // The sprite the image starts with is the unrenovated look; it is kept because a completed
    // house replaces it.
    _oldHouse = _houseImage->sprite;
    _housePin = Object::Copy(_housePinPrefab, _pinContainer);
    _housePin->Host().SetName(Host().Name() + "Pin");
    _housePin->Host().SetActive(true);
    _housePin->Host().SetWorldPosition(_pinTarget->WorldPosition());
    // The pin has to stand in its place by now, since its Initialize records the local position
    // that each showing returns to.
    _housePin->Initialize();
    _bubbleMessage = Object::Copy(_bubbleMessagePrefab, _bubbleContainer);
    _bubbleMessage->Host().SetActive(true);
    _bubbleMessage->Initialize(_pinTarget->WorldPosition());
    _housePin->Clicked.Add(this, &MapHouse::OnClicked);
}

void MapHouse::SetHouse(int houseIndex, Shared<HomeConfig> homeConfig) {
    _houseIndex = houseIndex;
    _homeConfig = std::move(homeConfig);
    // Needs _renovationData, so Initialize has to come before SetHouse.
    _homeData = ElementAt(_renovationData->HomesData, houseIndex);
    _timer = MakeOwned<TimerModel>(static_cast<float>(StringParser::GetSeconds("24h")));
}

void MapHouse::OnDestroy() {
    // The timer exists only once SetHouse has run.
    if (_timer) _timer->Dispose();
}

void MapHouse::SetCloud(bool isActive) {
    if (_cloud) _cloud->SetActive(isActive);
}

void MapHouse::ShowCondition() {
    if (_homeData) _houseImage->sprite = _homeData->IsComplete ? _newHouse : _oldHouse;
}

void MapHouse::ShowHouseStatus() {
    auto renovation = Renovation::Instance();
    // While renovation is locked, -1 is below every index, so even house 0 is closed. Otherwise,
    // with home 2 current, house 3 is closed and houses 0 to 2 go on to the checks below.
    int current = renovation->IsRenovationLocked() ? -1 : renovation->CurrentHomeIndex();
    // House 0 never waits for the story; the others also need their own condition met.
    bool isLockedByStory = _houseIndex > 0 && !_homeConfig->GetHouseUnlockStoryCondition()->IsHouseUnlocked();
    if (isLockedByStory || current < _houseIndex) return SetStatus(HouseStatus::Close);
    if (!_homeData->IsComplete) {
        SetStatus(HouseStatus::Open);
        return _housePin->Host().SetAsLastSibling(); // above the others
    }
    // A house already marked as completed keeps its face and only needs its pin shown again.
    if (_status == HouseStatus::Completed) return _housePin->Show();
    SetStatus(HouseStatus::Completed);
}

void MapHouse::SetStatus(HouseStatus newStatus) {
    switch (newStatus) {
    case HouseStatus::Close: _housePin->ShowLocked(); break;
    case HouseStatus::Open: _housePin->ShowOpened(); break;
    // SetComplete only sets the face, so Show has to follow; ShowLocked and ShowOpened show the
    // pin themselves.
    case HouseStatus::Completed: _houseImage->sprite = _newHouse; _housePin->SetComplete()->Show();
    }
    _status = newStatus;
}

void MapHouse::HideHouseStatus() {
    _housePin->Hide();
    _bubbleMessage->Hide();
}

void MapHouse::OnClicked() {
    auto screen = GUIController::Instance()->CurrentScreen();
    if (GameManager::Instance()->IsStartingGame || !screen || !screen->CanUseButton()) return;
    switch (_status) {
    case HouseStatus::Completed: return OnCompletePinClicked();
    case HouseStatus::Open:
        // The tutorial step is finished and the house taken down from its raised canvas before the
        // renovation task opens.
        TutorialManager::CompleteShownStep();
        TutorialManager::Instance()->SetComplete(TutorialType::Open_City, 3); // it leads here
        SetVisibleForTutorial(false);
        return Renovation::Instance()->StartRenovationTask(_houseIndex);
    case HouseStatus::Close:
        // Placed anew at each tap, because the pin moves while it bobs.
        _bubbleMessage->SetPosition(_housePin->ButtonCenter());
        return _bubbleMessage->Show(GetBubbleHintText());
    }
}

void MapHouse::OnCompletePinClicked() {
    _analyticsService->CreateEvent(Events::HouseScreenOpened)
        .AddParameter(Parameters::HouseId, _houseIndex)
        .SendEvent();
    Renovation::Instance()->StartRenovationTask(_houseIndex);
}

std::string MapHouse::GetBubbleHintText() const {
    auto fill = [](const char* key, const auto& value) {
        // The pattern is a translated text known only at run time, so it has to be wrapped for
        // fmt, which otherwise checks patterns while compiling.
        return fmt::format(fmt::runtime(Localization::Translate(key)), value);
    };
    // The reasons are tried from the widest to the narrowest: the level that opens renovation,
    // then the story chapter. If neither holds the house back, the general hint is shown.
    if (Renovation::Instance()->IsRenovationLocked())
        return fill(_LOCKED_BY_LEVELS,
                    RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openRenovationsLevel);
    const auto& condition = *_homeConfig->GetHouseUnlockStoryCondition();
    if (condition.IsHouseUnlocked()) return Localization::Translate(_HOUSE_HINT);
    std::string chapter =
        "<color=#F78C00>" +
        MainStory::Instance()->GetChapterName(condition.EpisodeNumber(), condition.ChapterNumber()) +
        "</color>";
    std::string text = fill(_LOCKED_BY_STORY, chapter);
    if (!text.empty()) return text;
    Log::Error("Not found localization key hub.map.renovation.locked_story");
    return "NOT FOUND LOCALIZATION KEY";
}

void MapHouse::SetVisibleForTutorial(bool isTutorial) {
    // Repeating the same value does nothing, so each canvas that is created is matched by one
    // removal.
    if (std::exchange(_isVisibleForTutorial, isTutorial) == isTutorial) return;
    // The pin was copied into its own container, so it is raised along with the house.
    for (const auto& lifted : {Ref<Object>(&Host()), Ref<Object>(&_housePin->Host())})
        if (isTutorial)
            CreateCanvas(lifted, 6);
        else
            DestroyCanvas(lifted);
}

void MapHouse::SetChest() {
    // A start already stored is kept, so the countdown carries on from it instead of beginning
    // again.
    if (_homeData->ChestTimerStartTime.empty()) _homeData->ChestTimerStartTime = DateText(DateTime::Now());
    GameManager::Instance()->TimersManager.RegistrateTimer(_timer.get());
    auto started = DateFromText(_homeData->ChestTimerStartTime);
    auto elapsed = static_cast<float>(SecondsBetween(started, DateTime::Now()));
    auto chest = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(ChestType::middle);
    _housePin->SetChest(_timer.get(), chest->Icon())->Show();
    // With 86400 seconds in a day and a start 6 hours ago, 86400 - 21600 leaves 64800. After 30
    // hours the difference is negative and is raised to 0.
    _timer->SetLeftTime(std::max(_timer->StartSeconds() - elapsed, 0.0f));
}

void MapHouse::OnChestPinClicked() {
    if (!_timer->Complete()) return;
    // The next countdown is measured from this tap, while the running timer is reset only when the
    // chest screen closes.
    _homeData->ChestTimerStartTime = DateText(DateTime::Now());
    auto screens = GUIController::Instance();
    screens->FoundScreen<NewChestScreen>()->Init(ChestType::middle, {this, &MapHouse::OnNewChestScreenClosed},
                                                 "completed_house_timer", 1);
    screens->ShowScreen<NewChestScreen>(false);
}

void MapHouse::OnNewChestScreenClosed() { GameManager::Instance()->TimersManager.ResetTimer(_timer.get()); }

} // namespace Quillmere
