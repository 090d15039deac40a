/*
 * Moves the player to another word-connect level, by one step or to a number written in the field.
 * Each way goes through SetLevel, which stores the number, refreshes the label and resets the data
 * of the level in play. The step buttons stop there, while GoToLevel also starts the level and
 * saves.
 */
#include "cheats/tabs/CheatGameToLevel.h"

#include "cheats/SetTask.h"
#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "services/restore/RestoreService.h"

#include <algorithm>

namespace Quillmere {

void CheatGameToLevel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatGameToLevel, gamePanel, nextLevelButton, prevLevelButton,
           goToLevelButton, setLevelField, currentLevelText);
}

void CheatGameToLevel::Init() {
    auto& core = RepositoryBase::CoreRepository();
    _generalCoreInfo = core.GeneralCoreInfo.get();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _gameData = DataController::Instance()->GetGameData();
    _restoreService = Service<RestoreService>();
    _levelSaveData = _restoreService->GetRestoredObject<LevelSaveData>();
    // UpdateInfo reads _gameData, so this has to follow the lookups above.
    UpdateInfo();
    SetTask(nextLevelButton, {this, [this] { SetLevel(_gameData->CurrentLevel + 1); }});
    // Level 1 is the lowest: from level 1 the button sets level 1 again, which still resets its
    // data.
    SetTask(prevLevelButton, {this, [this] { SetLevel(std::max(_gameData->CurrentLevel - 1, 1)); }});
    SetTask(goToLevelButton, {this, &CheatGameToLevel::GoToLevel});
    // Without the digits-only setting no listener is added, as std::stoi throws on text such as
    // "abc".
    if (!setLevelField || !setLevelField->digitsOnly) return;
    setLevelField->ended.RemoveAll();
    setLevelField->ended.Add(this, &CheatGameToLevel::OnLevelWritten);
}

void CheatGameToLevel::UpdateInfo() {
    if (currentLevelText) currentLevelText->text = std::to_string(_gameData->CurrentLevel);
}

void CheatGameToLevel::SetLevel(int number) {
    _gameData->CurrentLevel = number;
    UpdateInfo();
    SetupNewLevelData();
}

void CheatGameToLevel::SetupNewLevelData() {
    _levelSaveData->Reset();
    _sessionGameBoardInfo->Setup();
    _generalCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
}

void CheatGameToLevel::OnLevelWritten(std::string text) {
    // An empty field counts as 0 and is ignored, so a number written earlier stays in force.
    int number = text.empty() ? 0 : std::stoi(text);
    if (number <= 0) return;
    goToLevelNumber = number;
    SetupNewLevelData();
}

void CheatGameToLevel::GoToLevel() {
    // Still -1 until a positive number was written.
    if (goToLevelNumber <= 0) return;
    // The level must be set before StartLevel, and saving comes last so that it takes in the new
    // state.
    SetLevel(goToLevelNumber);
    GameManager::Instance()->ChangeGameType(GameTypeEnum::None); // a mini-game may have left another one
    GameManager::Instance()->StartLevel(false, GameTypeEnum::None);
    _restoreService->SaveRestoredData();
    DataController::Instance()->Save();
}

} // namespace Quillmere
