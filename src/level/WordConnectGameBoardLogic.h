/*
 * Declares the component that stands between the controller and the parts that react to a word.
 * Its short inline methods hand a question or a failed word straight to the tutorial or the
 * reward, while those in the source file set up the board or wait for animations. The inline ones
 * use their part without a check, so these references must be set before the first call.
 */
#pragma once

#include "level/GameBoardReward.h"
#include "level/WordConnectGameBoardAnimations.h"
#include "level/WordConnectGameBoardTutorial.h"
#include "level/WordConnectGameHintPanel.h"

namespace Quillmere {

class CoreEventsData;
class GameController;
class ModifierViewer;

// What follows from a judged word.
class WordConnectGameBoardLogic : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<GameControllerConnectWord> gameControllerConnectWord);
    // Needs Initialize before it, because it asks the game controller stored there for the combo
    // limits.
    void SetupGame(int currentLevelWords, Action extraWordPulse); // shows the game screen

    // Active means that the tutorial holds a word to ask for.
    bool IsTutorialWordActive() const { return _gameBoardTutorial->IsTutorialActive(); }
    // Upper and lower case count as equal, since the tutorial raises the word before comparing.
    bool IsCurrentTutorialWord(const std::string& word) const {
        return _gameBoardTutorial->IsCurrentTutorialWord(word);
    }
    bool IsExtraWordAlreadyFound(const std::string& word) const;

    Task<> HandleExtraWordSelected(std::string word, Ref<SelectedLetters> selectedLetters);
    Task<> AnimateLettersToWordList(std::vector<Ref<WordBoardCell>> cells);
    Task<> OnWordFoundedAsync(std::vector<Ref<WordBoardCell>> cells);
    Task<> AnimateAwardGems(std::vector<Ref<WordBoardCell>> cells);
    void OnWordFounded(const std::vector<Ref<WordBoardCell>>& cells); // the same without waiting
    void OnWordFail(const std::string& word) { _gameBoardReward->CollectionFail(word); }

    // The return type is qualified because the method's own name hides the class name in here.
    Ref<Quillmere::GameBoardReward> GameBoardReward() const { return _gameBoardReward; }
    Ref<WordConnectGameBoardTutorial> GameBoardTutorial() const { return _gameBoardTutorial; }
    Ref<ModifierViewer> GetModifierViewer() const { return _modifierViewer; }

private:
    void OnBoardCreatedSetup();

    Ref<Quillmere::GameBoardReward> _gameBoardReward;
    Ref<WordConnectGameBoardAnimations> _gameBoardAnimations;
    Ref<WordConnectGameHintPanel> _gameHintPanel;
    Ref<WordConnectGameBoardTutorial> _gameBoardTutorial;
    Ref<ModifierViewer> _modifierViewer;
    // Unlike the five references above, which Describe lists, the fields from here on are filled
    // by Initialize and SetupGame.
    Shared<GameData> _gameData;
    Ref<GameScreen> _gameScreen;
    Ref<GameController> _gameController;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<GameControllerConnectWord> _gameControllerConnectWord;
    Ref<CoreEventsData> _coreEventsData;
    int _currentLevelWords = 0;
    Action _extraWordPulse;
};

} // namespace Quillmere
