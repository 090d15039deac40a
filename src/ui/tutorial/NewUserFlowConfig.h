#pragma once

#include "ui/tutorial/TutorialCondition.h"

namespace Quillmere {

ENUM(GameFlowPositionType, Level, Story, Renovation, Journal, Hub, Chests)

// Leads a new player on from a finished level or story task.
struct NewUserFlowConfig : Record {
    struct UserFlow {
        bool _isLock = false;
        std::string _stepDescription; // for the log
        GameFlowPositionType _startFlowPosition{}, _nextFlowPosition{};
        std::vector<TutorialCondition> conditions;
        static void Describe(TypeBuilder& type);
        bool IsAvailable(GameFlowPositionType start) const;
        void Run() const;
    };
    Array<UserFlow> _userFlows; // the first that is available counts

    static void Describe(TypeBuilder& type);
    bool IsAvailableUserFlow(GameFlowPositionType start) const;
    void NextFlow(GameFlowPositionType start) const;
};

} // namespace Quillmere
