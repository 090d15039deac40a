#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"
#include "engine/data/Fields.h"

namespace Quillmere {

ENUM(QuestGoalTypeEnum, CollectWords, CollectLetters, CollectSpecificLetters)

// What a quest asks for: so many words or letters, or certain letters. The game has no quests yet.
struct QuestGoal : Record {
    QuestGoalTypeEnum _questGoalType{};
    int _questTargetValue = 0;
    std::string _questTargetCharValue;

    QuestGoal() = default;
    QuestGoal(QuestGoalTypeEnum type, int count) : _questGoalType(type), _questTargetValue(count) {}
    QuestGoal(QuestGoalTypeEnum type, std::string letters)
        : _questGoalType(type), _questTargetCharValue(std::move(letters)) {}
    static void Describe(TypeBuilder& type) {
        FIELDS(type, QuestGoal, _questGoalType, _questTargetValue, _questTargetCharValue);
    }
};

struct Quest : Record {
    Shared<QuestGoal> _questGoal;
    static void Describe(TypeBuilder& type) { FIELDS(type, Quest, _questGoal); }
};

} // namespace Quillmere
