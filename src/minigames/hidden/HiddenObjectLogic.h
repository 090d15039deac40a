/*
 * Holds the state of one search and the calls by which its screen, its items and its animations
 * drive it. The hosting screen calls Init first, as that sets _targetMiniGame, which Win and
 * EndWin use without a check. Items ask IsCanTapItem before they report themselves through
 * FindItem.
 */
#pragma once

#include "engine/animation/Particles.h"
#include "minigames/MiniGameScreen.h"
#include "minigames/hidden/FlyHiddenItem.h"
#include "minigames/hidden/HiddenObjectBooster.h"
#include "minigames/hidden/HiddenObjectsPanel.h"
#include "ui/tutorial/SmartHintArrow.h"

namespace Quillmere {

// The player finds what a list names among many things.
class HiddenObjectLogic : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<MiniGameScreen> screen);
    void OnCompleteShowAnim();
    void FindItem(const Ref<VisualHiddenItem>& item);
    void OnSkip();
    void EndWin() { _targetMiniGame->ExitMiniGame(); }
    // False until the opening animation is over, and again during the pause after a find.
    bool IsCanTapItem() const { return _isCanTapItem; }

protected:
    void OnEnable() override { StartWaitForHints(); }

private:
    // Both in seconds: how long a click locks the booster, and how long it takes without a find or
    // a booster click until the arrow appears.
    static constexpr float LOCK_BOOSTER_TIME = 5, BOOSTER_HINT_WAIT = 5;

    void InitDust();
    void ShowDust(PointerEvent event);
    Task<> ClickItem();
    void OnItemLanded(int itemIndex, int count);
    Task<> Win();

    void BoosterClick();
    void PointAt(const Ref<VisualHiddenItem>& item);
    void StartWaitForHints();
    void StopWaitForHints();
    Routine WaitForHints();

    Ref<HiddenObjectsPanel> _hiddenObjectsPanel;
    std::vector<Ref<VisualHiddenItem>> _visualHiddenItems; // in the order of the list and of hints
    std::vector<Ref<FlyHiddenItem>> _flyContainers;        // one for each
    Ref<Particles> _dustEffect, _hintEffect;
    Ref<Pointer> _dustPointer; // what lies behind the things
    std::vector<Ref<Pointer>> _additionalDustPointers;
    Ref<HiddenObjectBooster> _booster;
    Ref<SmartHintArrow> _boosterHintArrow;
    bool _useTutorial = false;
    Ref<Object> _tutorialObject;

    Ref<MiniGameScreen> _targetMiniGame;
    int _flyItemIndex = 0; // things found so far
    bool _isCanTapItem = false, _completed = false;
    // Kept so that the wait under way can be stopped when a new one starts.
    Routine _hintWait;
};

} // namespace Quillmere
