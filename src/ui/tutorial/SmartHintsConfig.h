#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"
#include "engine/data/Record.h"

namespace Quillmere {

// What an arrow points at.
ENUM(PriorityType, Tasks, GameLevels, Chests)

// Hints that show when the player rests, screen by screen. Times are seconds.
struct SmartHintsConfig : Record {
    struct SmartHints {
        bool isLock = false;
        int startLevel = 0; // none below it
        static void Describe(TypeBuilder& type);
    };
    struct SmartHintsWithArrow : SmartHints {
        float timeWaitForArrow = 15;     // before the first one
        float arrowAppiarancePeriod = 3; // how long an arrow shows, and rests after it
        float _waitArrowsTime = 3;       // between two arrows
        static void Describe(TypeBuilder& type);
    };
    struct SmartHintsHub : SmartHintsWithArrow {
        float timeWaitForJumpButtons = 5;
        PriorityType _priority{};
        static void Describe(TypeBuilder& type);
    };
    struct SmartHintsStoryAndRenovation : SmartHints {
        float timeWaitForJumpButtons = 5, arrowAppiarancePeriod = 3, _waitArrowsTime = 3;
        static void Describe(TypeBuilder& type);
    };

    SmartHintsHub hintsHub;
    SmartHintsWithArrow hintsLevelComplete, hintsGameScreen, hintsTasks;
    SmartHintsStoryAndRenovation hintsStory, hintsRenovations;

    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
