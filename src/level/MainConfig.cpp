/*
 * Finds the levels and extra words of a language in the configured containers and loads their
 * files. The look-ups of MainConfig go through Find, and a language without a container gives an
 * empty or zero result and a line in the log. A level is handed over as unparsed text; LevelData
 * reads it later, so faulty JSON does not show here.
 */
#include "level/MainConfig.h"

#include "engine/data/DataError.h"
#include "engine/data/Fields.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "level/ExtraWordSet.h"

namespace Quillmere {

void LevelsContainer::Describe(TypeBuilder& type) {
    FIELDS(type, LevelsContainer, _language, _levelsNames, _extraWordsFile);
}

void MainConfig::Describe(TypeBuilder& type) {
    FIELDS(type, MainConfig, _levelContainerList, _wordConnectColor, DefaultBoardSettings);
}

std::string LanguageTag(LanguageTypeEnum language) {
    // Indexed by the value of the enum, so the order must match LanguageTypeEnum and a new
    // language needs its tag here.
    constexpr const char* tags[] = {"en", "ru", "tr", "fr", "pt", "de", "es"};
    return tags[static_cast<int>(language)];
}

Shared<LevelData> LevelsContainer::GetLevel(int numberLevel) const {
    // With 3 levels the valid numbers are 0 to 2.
    if (numberLevel < 0 || numberLevel >= LevelsCount()) return {};
    std::string path =
        "LevelFiles/" + NameOf(_language) + "/" + _levelsNames[static_cast<std::size_t>(numberLevel)];
    Log::Info("Load file: {}", path);
    std::string file = Files::Find(path, {".json"});
    return file.empty() ? Shared<LevelData>()
                        : MakeShared<LevelData>(Files::Read(file), LanguageTag(_language));
}

Shared<LevelsContainer> MainConfig::Find(LanguageTypeEnum language, const char* what) const {
    for (const auto& one : _levelContainerList)
        if (one->_language == language) return one;
    Log::Error("NOT FOUND {} {}", NameOf(language), what);
    return {};
}

Shared<LevelData> MainConfig::GetWordConnectLevelFile(LanguageTypeEnum language, int numberLevel) const {
    auto levels = Find(language, "LEVELS");
    return levels ? levels->GetLevel(numberLevel) : Shared<LevelData>();
}

int MainConfig::GetWordConnectLevelsCount(LanguageTypeEnum language) const {
    auto levels = Find(language, "LEVELS");
    return levels ? levels->LevelsCount() : 0;
}

std::vector<std::string> MainConfig::GetWordConnectLevelFileNames(LanguageTypeEnum language) const {
    auto levels = Find(language, "LEVELS");
    return levels ? levels->_levelsNames : std::vector<std::string>();
}

Shared<ExtraWordSet> MainConfig::GetExtraWordsCollection(LanguageTypeEnum language) const {
    auto levels = Find(language, "EXTRA WORDS");
    if (!levels) return {};
    try {
        // A DataError from reading the file or from building the set ends as a log line and an
        // empty result; other exceptions pass through.
        return MakeShared<ExtraWordSet>(Files::Read(Files::Find(levels->_extraWordsFile, {".txt"})),
                                        LanguageTag(language));
    } catch (const DataError& error) {
        Log::Error("{}", error.what());
        return {};
    }
}

} // namespace Quillmere
