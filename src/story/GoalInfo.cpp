/*
 * Tracks the chapter's goals in a shared save record. Progress entries are changed in that record
 * directly, while the last achieved id lives in a member that ReadRecord loads and Serialize
 * writes back, so Serialize must run before the record is stored.
 */
#include "story/GoalInfo.h"

#include "core/Numbers.h"

namespace Quillmere {

static Shared<GoalProgress> Find(const SerializableGoalData& data, const std::string& guid) {
    for (const auto& one : data.ActiveChapterGoalProgress)
        if (one->GUID == guid) return one;
    return {};
}

GoalInfo::GoalInfo(Shared<SerializableGoalData> record) : _serializableGoalData(std::move(record)) {
    ReadRecord();
}

bool GoalInfo::IsCurrentChapterGoalContainGoalGuid(const std::string& guid) const {
    return !!Find(*_serializableGoalData, guid);
}

void GoalInfo::SetChapterGoal(const std::vector<Shared<ChapterEvent>>& goals) {
    auto& progress = _serializableGoalData->ActiveChapterGoalProgress;
    // Drops the old entries with their DescriptionUpdated, so a second call for the same chapter
    // would lose how far its texts had grown.
    progress.clear();
    for (const auto& goal : goals) progress.emplace_back(MakeShared<GoalProgress>())->GUID = goal->_guid;
}

void GoalInfo::SetAchievedGoal(const ChapterEvent& goal) {
    IsLastChapterGoalAchievedByMigration = false;
    // State is set before the event goes out, so listeners already see the new goal and its id.
    NewChapterEvent = MakeShared<ChapterEvent>(goal);
    _lastAchievedChapterGoalGUID = goal._guid;
    ChapterGoalAchieved.Raise(goal._guid);
}

void GoalInfo::UpdateDescription(const std::string& guid) {
    // A guid that is not among the current goals is ignored.
    if (auto progress = Find(*_serializableGoalData, guid)) Increase(progress->DescriptionUpdated);
}

int GoalInfo::GetCurrentGoalDescriptionProgress(const std::string& guid) const {
    auto progress = Find(*_serializableGoalData, guid);
    return progress ? progress->DescriptionUpdated : 0;
}

void GoalInfo::Serialize() {
    _serializableGoalData->LastAchievedChapterGoalGUID = _lastAchievedChapterGoalGUID;
}

void GoalInfo::ReadRecord() {
    _lastAchievedChapterGoalGUID = _serializableGoalData->LastAchievedChapterGoalGUID;
}

} // namespace Quillmere
