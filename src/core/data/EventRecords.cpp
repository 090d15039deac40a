#include "core/data/EventRecords.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void GoalProgress::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Managers.DataManager.Story.GoalProgress"), GoalProgress, GUID,
           DescriptionUpdated);
}

void SerializableGoalData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Managers.DataManager.Story.SerializableGoalData"), SerializableGoalData,
           ActiveChapterGoalProgress, LastAchievedChapterGoalGUID);
}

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

void SerializableRewardVideoPointInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Ads.SerializableRewardVideoPointInfo"),
           SerializableRewardVideoPointInfo, _entryPoint, _lastShowTimeBinaryFormat, _showCount);
}

void SerializableRewardVideoInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Ads.SerializableRewardVideoInfo"), SerializableRewardVideoInfo,
           _points, _lastShowTimeBinaryFormat, _firstShowTimeBinaryFormat, _showCount);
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

Shared<ButterflyData::ButterflyInfo> ButterflyData::GetButterflyInfo(GameTypeEnum type) {
    for (const auto& one : butterflyInfos)
        if (one->GameType == type) return one;
    auto added = butterflyInfos.emplace_back(MakeShared<ButterflyInfo>());
    added->GameType = type;
    return added;
}

void ButterflyData::Clear(GameTypeEnum type, bool isClearItems) {
    auto info = GetButterflyInfo(type);
    info->CellInfos.clear();
    info->SelectedWord.clear();
    if (isClearItems) info->ItemCollectedCount = 0;
}

void ButterflyData::ClearAll(bool isClearItems) {
    for (const auto& one : std::vector(butterflyInfos)) Clear(one->GameType, isClearItems);
}

} // namespace Quillmere
