/*
 * Ties the running level to the panels around it. Combo news arrives through the IComboListener
 * overrides and goes on to _comboPanel, while booster positions come from _boosterContainer, a
 * member of a base class. Tutorials are split by subject into private methods that each take one
 * GameTutorialStep and answer with a bool. Work that may span frames is declared as Task or
 * Routine. The inline methods use their panels without a check, so those have to be set before the
 * first call.
 */
#pragma once

#include "core/data/GameData.h"
#include "level/IComboListener.h"
#include "level/screens/ComboPanel.h"
#include "level/screens/ComboRestoreOffer.h"
#include "level/screens/LevelScreen.h"
#include "ui/GUIScreen.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// A declaration is enough for these two, since only Refs to them appear here. ComboPanel needs its
// full header because inline methods below call into it.
class GameControllerConnectWord;
class GameTutorialStep;

// The screen around board and wheel.
class GameScreen : public LevelScreen, public IComboListener {
public:
    bool extraWordFound = false;

    static void Describe(TypeBuilder& type);
    void SetGameLevelInfo(int currentLevelWords, int comboWordsMax, bool isCanShowComboBonus) {
        _comboPanel->SetLevel(currentLevelWords, comboWordsMax, isCanShowComboBonus);
    }
    void SetStatePlayingLevel(bool isPlaying);
    bool IsAnimateFlyCombo() const { return _comboPanel->IsAnimateFlyCombo(); }
    Ref<Object> GetBoosterTransform(BoosterType type) const {
        return _boosterContainer->GetBoosterTransform(type);
    }
    bool TryShowTutorials();
    Task<> UntilWordEnds();                         // that a finger spells, and windows have closed
    void TryShowModifierTutorial(bool isCollected); // the item of a live event comes, or was taken
    Task<> TryShowTutorialBoosterHammer(float awaitSeconds);
    void Exit() override; // to the hub

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void OnFailCombo() override { _comboPanel->OnFailCombo(); }
    // The unnamed third number is part of the listener interface but is dropped here; the panel
    // gets only value, maximum and word position.
    void OnComboProgress(int comboValue, int comboMax, int, Vector2 wordPosition) override {
        _comboPanel->OnComboProgress(comboValue, comboMax, wordPosition);
    }
    void SetComboBonusText(int value) override { _comboPanel->SetComboBonusText(value); }
    // Both Refs come by value: a coroutine copies such parameters into its frame, so they stay
    // usable after a suspension.
    Task<> OnUiRewardChange(Ref<Object> startPosition, Ref<Object> endPosition, int rewardValue) override;

protected:
    void OnScreenCreated() override;
    void OnEnable() override { ShowControlsLater(); }
    void OnShow() override;
    void OnFrame() override;

private:
    Routine ShowControlsLater();
    Routine WaitForInactivity();
    bool IsRestoredLevelOver() const;
    Task<> TryShowTutorialsAfterWord();
    void PlaceMoneyEnd(const Object& start, const Object& end);
    bool TryShowTutorial(const Ref<GameTutorialStep>& step);
    bool ShowWordTutorial(const Ref<GameTutorialStep>& step);
    bool ShowComboRestoreTutorial(const Ref<GameTutorialStep>& step);
    bool ShowBoosterTutorial(const Ref<GameTutorialStep>& step);
    bool ShowModifierTutorial(const Ref<GameTutorialStep>& step);
    // followUp may be left out and is then an empty Action.
    bool ShowLiftedTutorial(const Ref<GameTutorialStep>& step, const TutorialManager::Targets& targets,
                            Action followUp = {});

    Ref<ComboPanel> _comboPanel;
    Ref<ComboRestoreOffer> _comboRestoreOffer;

    Ref<GameControllerConnectWord> _gameControllerConnectWord;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Shared<GameData> _gameData;
    // Kept as a member so that there is a handle on the routine later, unlike ShowControlsLater,
    // whose Routine OnEnable drops.
    Routine _inactivity;
    bool _isBoosterTaught = false; // one is enough for a level
    int _dueItemStep = -1;         // of those on a live event's item: it lies on the board, it was taken
};

} // namespace Quillmere
