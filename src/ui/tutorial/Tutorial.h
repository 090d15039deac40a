#pragma once

#include "ui/tutorial/TutorialCondition.h"

#include <algorithm>

namespace Quillmere {

// One step of a tutorial: when it may show, and what it says.
class Tutorial : public Record {
public:
    TutorialType tutorialType{};
    int stepIndex = 0;
    bool isLock = false, _ignoreTutorialWasShown = false, _isHard = false, _useDescriptionPanel = true;
    std::vector<TutorialCondition> conditions;
    std::string info, _descriptionKey;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, Tutorial, tutorialType, stepIndex, isLock, conditions, _ignoreTutorialWasShown, _isHard,
               info, _descriptionKey, _useDescriptionPanel);
    }
};

// A step that leads the finger over a word of the level.
class TutorialGameLevel : public Tutorial {
public:
    struct TutorialWords {
        LanguageTypeEnum _languageType{};
        std::string _word;
        static void Describe(TypeBuilder& type) { FIELDS(type, TutorialWords, _languageType, _word); }
    };
    Array<TutorialWords> _tutorialWords;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Tutorial>(), TutorialGameLevel, _tutorialWords);
    }
    std::string GetTutorialWord(LanguageTypeEnum language) const {
        for (const auto& one : _tutorialWords)
            if (one._languageType == language) return one._word;
        return {};
    }
};

// A step that leads the finger over a word of the daily puzzle.
class TutorialDailyLevel : public Tutorial {
public:
    struct TutorialWordCells {
        int _startColumnIndex = 0, _startRowIndex = 0, _endColumnIndex = 0, _endRowIndex = 0;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, TutorialWordCells, _startColumnIndex, _startRowIndex, _endColumnIndex, _endRowIndex);
        }
    };
    struct TutorialWords {
        LanguageTypeEnum _languageType{};
        std::string _word;
        bool _useWordCells = false; // else any word that can be swiped serves
        TutorialWordCells _wordCells;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, TutorialWords, _languageType, _word, _useWordCells, _wordCells);
        }
    };
    Array<TutorialWords> _tutorialWords;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Tutorial>(), TutorialDailyLevel, _tutorialWords);
    }
    const TutorialWords* GetTutorialWords(LanguageTypeEnum language) const {
        for (const auto& one : _tutorialWords)
            if (one._languageType == language) return &one;
        return nullptr;
    }
};

// A step that lets a booster be tried.
class TutorialBooster : public Tutorial {
public:
    std::vector<BoosterType> _boosterTypes;

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Tutorial>(), TutorialBooster, _boosterTypes); }
    BoosterType GetBoosterType(BoosterType type) const { // None when it is not for that one
        return std::ranges::find(_boosterTypes, type) == _boosterTypes.end() ? BoosterType::None : type;
    }
};

} // namespace Quillmere
