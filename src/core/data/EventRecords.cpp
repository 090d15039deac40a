/*
 * Describes the records of live events and manages the butterfly state, which is kept once per
 * game type. SetNewLevelInfo is the entry for a level: it finds or makes the record of the game
 * type and restarts it if the level or the event run has changed. The Clear methods empty records
 * but leave them in the list, with their level and event link.
 */
#include "core/data/EventRecords.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void SerializableGeneralEventData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.CoreEvents.SerializableGeneralEventData"),
           SerializableGeneralEventData, _id, _rewardPoolIndex, _showedCount);
}

void SerializableActiveEventData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.CoreEvents.SerializableActiveEventData"), SerializableActiveEventData,
           _id, _uniqId, _endDateBinaryFormat, _startedDateBinaryFormat, _stage, _stageProgress,
           _stageProgressToAdd, _receivedRewardIndex, _lastReceivedRewardStage, _rewardReceived,
           _transitionToNextStage);
}

void SerializableCoreEventData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.CoreEvents.SerializableCoreEventData"), SerializableCoreEventData,
           _serializableGeneralEventsData, _eventsActivationOrder, _serializableActiveEventData,
           _lastEventEndDateBinaryFormat);
}

void ButterflyCellInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Modifier.Core.ButterflyModifier+CellInfo"), ButterflyCellInfo, Row,
           Col, IsSelected, IsAvailable);
}

void ButterflyData::ButterflyInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Modifier.Core.ButterflyData+ButterflyInfo"), ButterflyInfo,
           CellInfos, GameType, SelectedWord, LinkedEventUniqId, GameLevel, ItemCollectedCount);
}

void ButterflyData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Modifier.Core.ButterflyData"), ButterflyData, butterflyInfos);
}

void ModifierData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Modifier.Core.ModifierData"), ModifierData, butterflyData);
}

// The cells and the word always go; the collected count goes only on request, so a board can be
// laid out anew without losing what was gathered.
void ButterflyData::ButterflyInfo::Clear(bool isClearItems) {
    CellInfos.clear();
    SelectedWord.clear();
    if (isClearItems) ItemCollectedCount = 0;
}

// Starts the level with no cells, word or collected items. LinkedEventUniqId is left as it was, so
// SetNewLevelInfo sets it afterwards.
void ButterflyData::ButterflyInfo::SetLevel(GameTypeEnum type, int level) {
    Clear(true);
    GameType = type;
    GameLevel = level;
}

Shared<ButterflyData::ButterflyInfo> ButterflyData::GetButterflyInfo(GameTypeEnum type) {
    for (const auto& one : butterflyInfos)
        if (one->GameType == type) return one;
    // A record made by a mere lookup gets level 0.
    return AddButterFlyInfo(type, 0);
}

// Does not look for an existing record. A second one of the same type would stay hidden, since
// GetButterflyInfo returns the first.
Shared<ButterflyData::ButterflyInfo> ButterflyData::AddButterFlyInfo(GameTypeEnum type, int level) {
    auto added = butterflyInfos.emplace_back(MakeShared<ButterflyInfo>());
    added->SetLevel(type, level);
    return added;
}

void ButterflyData::SetNewLevelInfo(GameTypeEnum type, int level, const std::string& eventUniqId) {
    auto info = GetButterflyInfo(type);
    // With level 12 of run A stored, asking for level 12 of run A keeps cells and count, so a
    // level can be resumed. Level 13, or level 12 of run B, starts over.
    if (info->GameLevel == level && info->LinkedEventUniqId == eventUniqId) return;
    info->SetLevel(type, level);
    info->LinkEventUniqId(eventUniqId);
}

// Unlike GetButterflyInfo, this makes no record when the type has none.
void ButterflyData::Clear(GameTypeEnum type, bool isClearItems) {
    for (const auto& one : butterflyInfos)
        if (one->GameType == type) one->Clear(isClearItems);
}

void ButterflyData::ClearAll(bool isClearItems) {
    for (const auto& one : butterflyInfos) one->Clear(isClearItems);
}

} // namespace Quillmere
