/*
 * Defines the data that a tutorial step's condition is made of and the functions that test it.
 * _useStandartCondition chooses which fields count: conditionType and its companions when true,
 * _additionalContition alone when false.
 */
#pragma once

#include "core/data/TutorialData.h"

namespace Quillmere {

// A new entry needs a case in GameValue, or it is compared as 0.
ENUM(TutorialConditionType, GameLevel, EnergyCount, CurrentChapter, CurrentEpisode, CompletedStoryLevelsCount,
     CoinsCount, GemsCount, WordsInGameBoardCount, OtherTutorialComplete, OtherTutorialDontComplete,
     StarsCount, LettersCount, ItemsCount, ChestsCount, DailyLevel, CompletedHousesCount)
ENUM(ProgramValueType, MaxEnergyCount, FirstHomeItemCost, OpenRenovationsLevel)
ENUM(AdditionalContition, CanCompleteChapter, IsEnergyInfinity, IsEnergyNotInfinity, CompleteShowComics,
     FirstDailyLevel, PlayerReceivedFirstChest, IsRenovationAvailable, IsRenovationLocked,
     IsRenovationLockedLevelComplete, IsCalendarUnlock, IsEnoughCurrencyStory, IsEnoughCurrencyLevel,
     IsEnoughCurrencyDailyLevel, IsEnoughCurrencyBuyChest, IsOldUser, IsNewUser)

// What must hold for a tutorial step to show: a value of the game compared with a number, or one named check.
struct TutorialCondition {
    bool _useStandartCondition = true;
    TutorialConditionType conditionType{};
    std::string _operator;
    // The right side of the comparison, unless useProgramValues takes it from the configs.
    int value = 0;
    bool useProgramValues = false;
    ProgramValueType programValueType{};
    // This type and the step below it affect the result only for the two OtherTutorial condition
    // types.
    TutorialType neededTutorialType{};
    int neededTutorialStep = 0;
    AdditionalContition _additionalContition{};

    static void Describe(TypeBuilder& type);
    bool IsCompleted() const;
    static bool AllCompleted(const std::vector<TutorialCondition>& conditions);

private:
    bool IsCheckPassed() const;
    int NeededValue() const;
    int GameValue() const;
};

} // namespace Quillmere
