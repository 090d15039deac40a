/*
 * Holds tutorial steps as records and finds them by a plain search from the front. TutorialConfigs
 * picks a step by type and number, and a step about a word then picks its text by language. Both
 * return the first match, so a later duplicate is never reached, and an empty result when nothing
 * matches.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// One step of a tutorial: when it may show and what it says.
class Tutorial : public Record {
public:
    TutorialType _tutorialType{};
    int _step = 0;
    std::string _descriptionKey;
    bool _useDescriptionPanel = true, _isHard = false, _isLock = false, _ignoreTutorialWasShown = false;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, Tutorial, _tutorialType, _step, _descriptionKey, _useDescriptionPanel, _isHard, _isLock,
               _ignoreTutorialWasShown);
    }
};

// A step that leads the finger over a word of the level.
class TutorialGameLevel : public Tutorial {
public:
    struct LanguageWord {
        LanguageTypeEnum _language{};
        std::string _word;
        static void Describe(TypeBuilder& type) { FIELDS(type, LanguageWord, _language, _word); }
    };
    std::vector<LanguageWord> _words;

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Tutorial>(), TutorialGameLevel, _words); }
    std::string GetTutorialWord(LanguageTypeEnum language) const {
        for (const auto& one : _words)
            if (one._language == language) return one._word;
        // A language without an entry gives an empty string, which a caller can't tell from an
        // entry whose word is empty.
        return {};
    }
};

struct TutorialConfigs : Record {
    // Held by pointer so that a TutorialGameLevel keeps its words among plain steps. Entries must
    // not be null, because GetTutorial reads through each one it passes.
    std::vector<Shared<Tutorial>> _tutorials;
    static void Describe(TypeBuilder& type) { FIELDS(type, TutorialConfigs, _tutorials); }
    Shared<Tutorial> GetTutorial(TutorialType tutorialType, int step) const {
        for (const auto& one : _tutorials)
            if (one->_tutorialType == tutorialType && one->_step == step) return one;
        return {};
    }
};

} // namespace Quillmere
