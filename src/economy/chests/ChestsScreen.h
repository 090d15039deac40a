/*
 * Ties the life cycle of a GUIScreen, the interface for hidden UI and pointer presses to one
 * ChestViewer. HideUI and ShowUI take the buttons away and bring them back, the two info tasks
 * swap the slots for the info panel and back, and a Routine brings the hint when nobody presses.
 */
#pragma once

#include "economy/chests/ChestInfoScreen.h"
#include "economy/chests/ChestViewer.h"
#include "engine/ui/PointerEvents.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class TutorialContainer;

// Where the player unpacks, opens and buys chests.
class ChestsScreen : public GUIScreen, public IScreenWithHiddenUI, public IPointerDown {
public:
    static void Describe(TypeBuilder& type);

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override {}
    void PlayShowUISound() override {}
    void PlayHideUISound() override {}
    void OnPointerDown(const PointerEvent& event) override;

    Task<> ShowChestInfo(ChestType type);
    Task<> HideChestInfo();
    void DisableChestInfo();
    Task<> Close();
    // Lifts the bar above the opening, so that rewards can land on it.
    void AddCanvasInTopBar();
    // The counterpart of AddCanvasInTopBar, for when the bar need no longer lie on top.
    void RemoveCanvasFromTopBar();
    void StartCheckInactivity();

    Ref<Button> GetCloseButton() const { return closeButton; }
    Ref<TutorialContainer> GetTutorialContainer() const { return _tutorialContainer; }
    bool ChestInfoShowed() const { return _chestInfoShowed; }

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;
    void OnPause(bool isPaused) override;
    void AnimateHide() override;

private:
    // Used both to play a clip and to ask for its length, so the wait fits the clip.
    static constexpr const char *_SHOW_CHESTS = "ShowChests", *_HIDE_CHESTS = "HideChests";

    Routine WaitForInactivity();

    Ref<Object> _grayback;
    Ref<Button> closeButton;
    Ref<ChestViewer> chestViewer;
    Ref<ChestInfoScreen> _chestInfo;
    Ref<Animator> _anim;
    Ref<TutorialContainer> _tutorialContainer;
    // Kept so that StartCheckInactivity can stop the running wait.
    Routine _inactivity;
    // Set before the slots move away and cleared before they return.
    bool _chestInfoShowed = false;
};

} // namespace Quillmere
