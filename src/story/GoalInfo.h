#pragma once

#include "core/data/EventRecords.h"
#include "core/save/ISerializable.h"

namespace Quillmere {

// Goals of the current chapter.
class GoalInfo : public Entity, public ISerializable {
public:
    explicit GoalInfo(Shared<SerializableGoalData> record) : _record(std::move(record)) { ReadRecord(); }

    void Serialize() override { _record->LastAchievedChapterGoalGUID = _lastAchievedGoal; }
    void ReadRecord() override { _lastAchievedGoal = _record->LastAchievedChapterGoalGUID; }

private:
    Shared<SerializableGoalData> _record;
    std::string _lastAchievedGoal;
};

} // namespace Quillmere
