/*
 * Holds the active level, the language and whether words are shown, and raises an event at each
 * change. The setters store first and raise afterwards, so a listener that reads the getters finds
 * the new value. Equal values are not filtered out: setting the same one again raises the event
 * again.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "level/ActiveLevel.h"

namespace Quillmere {

// What the constructor shows, shared by its service and its panels.
class WCConstructorInfo : public Entity {
public:
    Event<> ActiveLevelChanged;
    Event<bool> ShownBoardStatusChanged;
    Event<LanguageTypeEnum> LanguageTypeChanged;

    const Shared<Quillmere::ActiveLevel>& ActiveLevel() const { return _activeLevel; }
    LanguageTypeEnum ActiveLanguage() const { return _activeLanguage; }
    int LevelNumber() const { return _levelNumber; } // 0 before the first
    bool ShownBoardStatus() const { return _shownBoardStatus; }

    void SetActiveLevel(Shared<Quillmere::ActiveLevel> activeLevel) {
        _activeLevel = std::move(activeLevel);
        // The number is copied from the level's data, so GameLevelNumber has to be set before the
        // level is passed in, and neither the level nor its data may be null.
        _levelNumber = _activeLevel->levelData->GameLevelNumber;
        ActiveLevelChanged.Raise();
    }
    void SetShownBoardStatus(bool shown) {
        _shownBoardStatus = shown;
        ShownBoardStatusChanged.Raise(shown);
    }
    void ChangeLanguage(LanguageTypeEnum language) {
        _activeLanguage = language;
        LanguageTypeChanged.Raise(language);
    }

private:
    Shared<Quillmere::ActiveLevel> _activeLevel;
    LanguageTypeEnum _activeLanguage = LanguageTypeEnum::English;
    int _levelNumber = 0;
    bool _shownBoardStatus = false;
};

} // namespace Quillmere
