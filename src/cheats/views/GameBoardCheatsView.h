/*
 * Declares the view that wins a level, edits its record, lists its missing words and changes
 * booster counts. ScreenCheatsView drives it through IsDue, Show and Hide, and the button handlers
 * do the rest. The services and controllers are fetched in OnInitialized, and the handlers rely on
 * them being there. A win is a coroutine, so its task is kept as a member while it waits.
 */
#pragma once

#include "cheats/views/BoosterSwitch.h"
#include "cheats/views/ScreenCheatsView.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class BoosterService;
class CurrencyService;
class GameController;
class GameControllerConnectWord;
class LevelScreen;
class SessionGameBoardInfo;

// Over a level, a word-connect or a daily one: wins it, names its words, and fills boosters.
class GameBoardCheatsView : public ScreenCheatsView {
public:
    static void Describe(TypeBuilder& type);
    void Show() override;
    void Hide() override;

protected:
    void OnInitialized() override;
    void Subscribe() override;
    void Unsubscribe() override;
    bool IsDue() const override;

private:
    using Press = void (GameBoardCheatsView::*)();
    // A button with the method it calls, used both to attach and to detach.
    std::vector<std::pair<Ref<Button>, Press>> Buttons() const;

    Ref<LevelScreen> CurrentLevelScreen() const; // absent while another one shows
    bool IsDaily() const;
    bool CanPress() const;

    // Takes either of the two win coroutines and applies the same checks to both before starting
    // it.
    void BeginWin(Task<> (GameBoardCheatsView::*win)());
    void OnWinButtonClicked() { BeginWin(&GameBoardCheatsView::WinCurrentLevel); }
    void OnWinWithMaxScoreButtonClicked() { BeginWin(&GameBoardCheatsView::WinWithMaxScore); }
    Task<> WinWithMaxScore();
    Task<> WinCurrentLevel();
    void SetLevelReward();
    void SetComboReward();
    void OnClearMistakesClicked();
    void OnCompleteExtraWordsClicked() { CompleteExtraWords(); }
    void CompleteExtraWords();
    Task<> CompleteExtraWordsAsync(); // and what the full jar shows
    void CompleteComboDirty();

    void SetupBoosterPanel();
    void BoosterSwitchHandler(BoosterType type);
    void OnAddBoosterButtonClicked();
    void OnResetBoosterButtonClicked();

    void OnOpenBottomPanelClicked();
    void OnCloseBottomPanelClicked() { _contentPanel->SetActive(false); }
    void SetupWordsPanel();
    std::vector<std::string> WordsLeft() const;

    // These references down to _boosterCountLabel are named in Describe; the members after them
    // are filled by the code.
    Ref<Button> _win, _winWithMaxScore, _clearMistakes, _completeExtraWords, _openBottomPanel,
        _closeBottomPanel, _addBoosterButton, _resetBoosterButton;
    Ref<Object> _contentPanel, _boosterSwitchContainer, _wordsContainer;
    Ref<Object> _wordLabelPrefab; // with a text
    Ref<BoosterSwitch> _boosterSwitchPrefab;
    Ref<Text> _boosterCountLabel;

    // Labels made for the last opening of the panel; the next opening destroys them.
    std::vector<Ref<Object>> _activeWordLabels;
    std::vector<Ref<BoosterSwitch>> _boosterSwitchList;
    // What the add and reset buttons act on; it stays None until a switch reports a choice.
    BoosterType _activeBooster = BoosterType::None;
    Ref<GameController> _gameController;
    Ref<GameControllerConnectWord> _gameControllerWordConnect;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<BoosterService> _boosterService;
    Ref<CurrencyService> _currencyService;
    Task<> _winning;
};

} // namespace Quillmere
