/*
 * Declares the component that keeps the state of the idle hint: the time rested, the words and
 * whether a hint is running. The hint itself runs in Task methods, while OnFrame, StopHint and
 * StopConditionHandler belong to the same component and can reach the same state.
 */
#pragma once

#include "core/data/GameData.h"
#include "level/LevelData.h"

namespace Quillmere {

struct LetterWheelHintFeatureSettings;
class GameControllerConnectWord;
class GameScreen;
class LetterWheel;
class SessionGameBoardInfo;

// When the player rests, the letters of a word that is still hidden beckon one after the other.
class LetterWheelHintController : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void EnableHint();
    void StopHint();
    // Clears the flag and does not call StopHint, in contrast to OnDisable.
    void DisableHint() { _enabledForLevel = false; }
    bool StopConditionHandler() const;

protected:
    void OnFrame() override;
    void OnDisable() override { StopHint(); }

private:
    Task<> StartHint();
    Task<> ShowWordHintAsync();
    Task<> ShowLettersHintAsync();

    Ref<LetterWheel> _letterWheel;
    float _delayBeforeNextLetterShow = 0.28f;
    Shared<GameData> _gameData;
    Shared<LetterWheelHintFeatureSettings> _settings;
    Ref<GameScreen> _gameScreen;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<GameControllerConnectWord> _gameControllerConnectWord;
    std::vector<Shared<WordData>> _words;
    float _rested = 0; // seconds
    bool _hintActive = false, _levelInRange = false, _enabledForLevel = false;
};

} // namespace Quillmere
