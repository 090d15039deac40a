#pragma once

#include "constructor/words/WCConstructorInfo.h"
#include "constructor/words/WordStatus.h"
#include "constructor/words/WordsBoardConstructor.h"

namespace Quillmere {

class MainConfig;

// Loads shipped levels for the preview, lays their words out anew, and exports the result.
class WCConstructorService : public Entity {
public:
    void Initialize(Ref<WCConstructorInfo> constructorInfo, Ref<WordsBoardConstructor> boardConstructor);
    void Unsubscribe();

    // Each of these ends a search that still goes on, as does a change of the language.
    void SetupLevel(int levelNumber); // one that is not there is ignored
    void SetupLevel(const Shared<ActiveLevel>& activeLevel);
    // The preferred size counts by its shape; 0 for any.
    void RegenerateCurrentLevel(const std::vector<Ref<WordStatus>>& words, int preferredBoardHeightRatio,
                                int preferredBoardWidthRatio);
    Task<> ExportLevelAsync();
    int LevelsCount() const { return _levelsCount; }                        // of the language
    const Shared<ActiveLevel>& LoadedLevel() const { return _loadedLevel; } // as it is shipped

    static std::string GetLevelFileName(int levelNumber);

private:
    struct Request;

    Task<> Regenerate(Request request);
    Shared<LevelData> LoadLevel(int levelNumber) const;
    void ForgetGenerated();
    void SetupBoard(const Shared<LevelData>& level);
    void SetupBoardWords(bool status);
    void OnLanguageChanged(LanguageTypeEnum newLanguage);
    void OnShownBoardStatusChanged(bool status) { SetupBoardWords(status); }

    Shared<MainConfig> _mainConfig;
    Ref<WCConstructorInfo> _constructorInfo;
    Ref<WordsBoardConstructor> _boardConstructor;
    std::string _generatedJsonLevel; // empty while a shipped level shows
    Shared<ActiveLevel> _loadedLevel;
    Task<> _search;
    int _levelsCount = 0, _cachedLevel = 0;
};

} // namespace Quillmere
