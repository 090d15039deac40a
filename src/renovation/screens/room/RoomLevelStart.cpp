/*
 * Takes a press on the play button through the payment of energy to the start of the level.
 * PlayGame locks the controls and raises IsStartingGame before it pays. From there the path ends
 * either in StartedLevel, which hides the room and starts the level, or in OnEnergyShort, which
 * takes back both and offers help. UpdatePlayButton keeps the button in step with the player's
 * progress.
 */
#include "renovation/screens/room/RoomLevelStart.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/energy/EnergyManager.h"
#include "level/GeneralCoreInfo.h"
#include "level/SessionGameBoardInfo.h"
#include "renovation/screens/RoomScreen.h"
#include "services/ads/AdsEntryPointService.h"
#include "story/locations/LocationSpawner.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/StartFlyCounter.h"
#include "ui/TopBar.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void RoomLevelStart::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomLevelStart, _playGameButton);
}

void RoomLevelStart::OnCreate() {
    // Finds _screen, which the click handler uses.
    RoomScreenPart::OnCreate();
    PlayButton()->clicked.Add(this, &RoomLevelStart::OnPlayButtonClicked);
}

void RoomLevelStart::UpdatePlayButton() {
    auto manager = GameManager::Instance();
    // With all levels complete the button goes away; when a level merely cannot start now, it
    // stays but does not react.
    _playGameButton->Host().SetActive(!manager->IsAllGameLevelsComplete());
    PlayButton()->interactable = manager->IsCanStartGame();
    _playGameButton->UpdateUI(DataController::Instance()->GetGameData()->CurrentLevel,
                              GameLevelDifficultyType::Normal);
}

void RoomLevelStart::OnPlayButtonClicked() {
    if (_screen->CanUseButton()) PlayGame();
}

void RoomLevelStart::PlayGame() {
    auto manager = GameManager::Instance();
    // A second call during a start is dropped, so that one level is not paid twice.
    if (manager->IsStartingGame) return;
    // Nothing has begun yet, so the controls are given back in case the caller had locked them.
    if (!manager->IsCanStartGame()) return _screen->SetCanUseButton(true);
    TutorialManager::BreakShownStep();
    _screen->SetCanUseButton(false);
    manager->IsStartingGame = true;
    // A level that is already paid skips the charge and the flying energy, but still passes the
    // same ad entry point.
    if (RepositoryBase::CoreRepository().GeneralCoreInfo->IsLevelPaid(GameTypeEnum::None)) {
        Service<AdsEntryPointService>()->HandleInterstitialPoint(
            InterstitialEntryPoint::RenovationPlayButton);
        return StartedLevel();
    }
    if (Service<CurrencyService>()->PayLevel())
        OnLevelPaid();
    else
        OnEnergyShort();
}

void RoomLevelStart::OnLevelPaid() {
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::RenovationPlayButton);
    RepositoryBase::CoreRepository().GeneralCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    RepositoryBase::CoreRepository().WordConnectGameBoard->Setup();
    // When energy is not active there is nothing to fly, and the level starts at once. Otherwise
    // StartedLevel is the end action of the flight, so the room stays until the energy reaches the
    // button.
    if (!EnergyManager::Instance().IsEnergyActive()) return StartedLevel();
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(
        _screen->GetTopBar()->GetCurrencyTransform(RewardTypeEnum::Energy),
        {.material = TypeMaterialReward::ENERGY,
         .endMovingPos = {},
         .endFlyPos = &_playGameButton->Host(),
         .value = EnergyManager::LevelCost(),
         .endFlyAction = {this, &RoomLevelStart::StartedLevel},
         .isReward = false});
}

void RoomLevelStart::OnEnergyShort() {
    // Both are reset before the tutorials are tried, because that path returns early and the
    // player must be able to press play again. A tutorial, if one shows, replaces the energy hint.
    GameManager::Instance()->IsStartingGame = false;
    _screen->SetCanUseButton(true);
    if (_screen->TryShowTutorials()) return;
    _screen->HideUI(true);
    Service<EnergyHintService>()->ShowEnergyHint(false);
}

void RoomLevelStart::StartedLevel() {
    LocationSpawner::Instance()->HideMap(); // it would show between the room and the level
    // The level starts only after the room has hidden, and the controls stay locked until then, so
    // no other button can be used on the way.
    _screen->Hide({this, [this] {
                       _screen->SendButtonPressed("play");
                       GameManager::Instance()->ChangeGameType(GameTypeEnum::None);
                       GameManager::Instance()->StartLevel(false, GameTypeEnum::None);
                       _screen->SetCanUseButton(true);
                   }});
}

} // namespace Quillmere
