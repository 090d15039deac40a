#pragma once

#include "core/data/StoryData.h"
#include "core/save/ISerializable.h"
#include "engine/base/Event.h"
#include "story/configs/ChapterEvent.h"

namespace Quillmere {

// Goals of the current chapter, and how far the text of each has grown.
class GoalInfo : public Entity, public ISerializable {
public:
    Event<std::string> ChapterGoalAchieved;            // with its id
    Shared<ChapterEvent> NewChapterEvent;              // the goal achieved last in this run
    bool IsLastChapterGoalAchievedByMigration = false; // then no note tells of it

    explicit GoalInfo(Shared<SerializableGoalData> record);

    const std::string& LastAchievedChapterGoalGUID() const { return _lastAchievedChapterGoalGUID; }
    bool IsCurrentChapterGoalContainGoalGuid(const std::string& guid) const;
    void SetChapterGoal(const std::vector<Shared<ChapterEvent>>& goals);
    void SetAchievedGoal(const ChapterEvent& goal);
    void UpdateDescription(const std::string& guid);
    int GetCurrentGoalDescriptionProgress(const std::string& guid) const;
    void SetAfterMigrationState() { IsLastChapterGoalAchievedByMigration = true; }

    void Serialize() override;
    void ReadRecord() override;

private:
    Shared<SerializableGoalData> _serializableGoalData;
    std::string _lastAchievedChapterGoalGUID;
};

} // namespace Quillmere
