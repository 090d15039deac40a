/*
 * Tracks payment and completion of the level in play and carries both across restarts.
 * LevelPaidSuccess opens a level, LevelComplete closes it, and IsLevelPaid answers from the state
 * those two leave. Serialize copies that state into the mirror; Restore copies it back and
 * corrects it by the game data.
 */
#include "level/GeneralCoreInfo.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"

namespace Quillmere {

void SerializableGeneralCoreInfo::KeyPair::Describe(TypeBuilder& type) { FIELDS(type, KeyPair, Key, Value); }

void SerializableGeneralCoreInfo::Describe(TypeBuilder& type) {
    FIELDS(type, SerializableGeneralCoreInfo, _paidStatus, LevelNumber, LevelCompleted, ReplayedLevel,
           ComboPaidLevel);
}

void GeneralCoreInfo::LevelPaidSuccess(GameTypeEnum type) {
    _levelCompleted = false;
    _levelNumber = DataController::Instance()->GetGameData()->CurrentLevel;
    // A replay mark holds for one level: with ReplayedLevel 12 and CurrentLevel 13 it drops to 0,
    // with 12 and 12 it stays.
    if (ReplayedLevel != _levelNumber) ReplayedLevel = 0;
    _gameTypePaidStatus[type] = true;
    // Raised last, so listeners already see the new number and paid flag.
    LevelPaid.Raise();
}

void GeneralCoreInfo::LevelComplete(GameTypeEnum type) {
    _levelCompleted = true;
    _gameTypePaidStatus[type] = false;
    ++SessionCompletedLevelCount;
}

bool GeneralCoreInfo::IsLevelPaid(GameTypeEnum type) const {
    auto found = _gameTypePaidStatus.find(type);
    return !_levelCompleted && found != _gameTypePaidStatus.end() && found->second;
}

void GeneralCoreInfo::Restore() {
    _levelNumber = _serializableGeneralCoreInfo->LevelNumber;
    ReplayedLevel = _serializableGeneralCoreInfo->ReplayedLevel;
    ComboPaidLevel = _serializableGeneralCoreInfo->ComboPaidLevel;
    // The save may tell more: the game can be closed before this record hears of a won level.
    _levelCompleted = _serializableGeneralCoreInfo->LevelCompleted ||
                      _levelNumber < DataController::Instance()->GetGameData()->CurrentLevel;
    for (const auto& pair : _serializableGeneralCoreInfo->_paidStatus) {
        // Types are stored by name; one that the enum does not know lands under None instead of
        // failing.
        auto* known = EnumOf<GameTypeEnum>().Find(pair.Key);
        _gameTypePaidStatus[known ? static_cast<GameTypeEnum>(known->value) : GameTypeEnum::None] =
            pair.Value;
    }
}

Shared<Record> GeneralCoreInfo::Serialize() {
    auto& mirror = *_serializableGeneralCoreInfo;
    mirror.LevelNumber = _levelNumber;
    mirror.LevelCompleted = _levelCompleted;
    mirror.ReplayedLevel = ReplayedLevel;
    mirror.ComboPaidLevel = ComboPaidLevel;
    // The mirror is reused, so without this each save would append the pairs again.
    mirror._paidStatus.clear();
    for (const auto& [type, paid] : _gameTypePaidStatus) mirror._paidStatus.push_back({NameOf(type), paid});
    return _serializableGeneralCoreInfo;
}

} // namespace Quillmere
