#pragma once

#include "core/data/GameEnums.h"
#include "level/ActiveLevel.h"

namespace Quillmere {

class BoosterService;
class GameControllerConnectWord;
class SessionGameBoardInfo;

// Boosters and hints on the board. What they reveal counts and pays as if it had been swiped.
class BoardHints : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<GameControllerConnectWord> controller);

    void BoosterUse(BoosterType type);
    void ShowHint(const Shared<ActiveLevel>& level); // the letter that helps most
    void ShowMultiHint(const Shared<ActiveLevel>& level, int numberOfHints);
    bool ShowRandomWord(); // false when each one is known
    void ShowLetterForTargetHint(const Shared<WordData>& wordData, int letterIndex);
    void SetHintLetterWithoutWordShowAnimation(const ActiveLevel& level, const WordData& word,
                                               int letterIndex);
    void TogglePlayerSelectingHint();
    void EndPlayerSelectingHint();
    void OnWordGridCellClicked(int row, int col);

    int numToShowForMultiHint = 5;

private:
    void SetPlayerSelectingHint(bool isSelecting);
    int GetHintIndex(const ActiveLevel& level, const WordData& word) const;
    void ShowLetterForHint(const Shared<ActiveLevel>& level, const Shared<WordData>& word, int letterIndex);
    Task<> ShowFilledWords(Shared<WordData> word);
    Task<> ShowLetterByLetter(Shared<ActiveLevel> level, Shared<WordData> word);
    void OnBoosterUsed(BoosterType type);

    float _secondsBeforeShowLettersInWordBooster = 0.18f;
    Ref<GameControllerConnectWord> _controller;
    Ref<BoosterService> _boosterService;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
};

} // namespace Quillmere
