#pragma once

#include "core/data/GameEnums.h"
#include "daily/BoardSettings.h"
#include "engine/data/ValueType.h"
#include "level/LevelData.h"

#include <vector>

namespace Quillmere {

class ExtraWordSet;

// The levels of one language, in the order of play, and its extra words.
class LevelsContainer : public Record {
public:
    LanguageTypeEnum _language{};
    std::vector<std::string> _levelsNames;
    std::string _extraWordsFile; // resource path

    static void Describe(TypeBuilder& type);
    int LevelsCount() const { return static_cast<int>(_levelsNames.size()); }
    Shared<LevelData> GetLevel(int numberLevel) const; // from 0; none when there is no such file
};

// Levels, extra words, the colour of the swipe line and the defaults of daily boards.
class MainConfig : public Record {
public:
    std::vector<Shared<LevelsContainer>> _levelContainerList;
    Color _wordConnectColor;
    Shared<BoardSettings> DefaultBoardSettings = MakeShared<BoardSettings>(); // of daily puzzles

    static void Describe(TypeBuilder& type);
    Shared<LevelData> GetWordConnectLevelFile(LanguageTypeEnum language, int numberLevel) const;
    int GetWordConnectLevelsCount(LanguageTypeEnum language) const;
    std::vector<std::string> GetWordConnectLevelFileNames(LanguageTypeEnum language) const;
    Shared<ExtraWordSet> GetExtraWordsCollection(LanguageTypeEnum language) const;

private:
    Shared<LevelsContainer> Find(LanguageTypeEnum language, const char* what) const;
};

// The tag of a language for rules of letters, such as "tr".
std::string LanguageTag(LanguageTypeEnum language);

} // namespace Quillmere
