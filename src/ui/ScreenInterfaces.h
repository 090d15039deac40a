#pragma once

#include "core/Quillmere.h"
#include "engine/async/Callback.h"

namespace Quillmere {

// A screen that stays behind others and only hides its own controls.
struct IScreenWithHiddenUI {
    virtual ~IScreenWithHiddenUI() = default;
    virtual void HideUI(bool isHideTopBar) = 0;
    virtual void ShowUI(bool isShowTopBar, Action endShowAction) = 0;
    virtual void EndShowUI() = 0;
    virtual void PlayShowUISound() = 0;
    virtual void PlayHideUISound() = 0;
};

// Told by whoever covers the screen, and when that goes again.
struct IGUIScreenFocus {
    virtual ~IGUIScreenFocus() = default;
    virtual void OnSetFocus() = 0;
    virtual void OnLostFocus() = 0;
};

// A screen from which a level can be started.
struct IScreenWithPlayGame {
    virtual ~IScreenWithPlayGame() = default;
    virtual void PlayGame() = 0;
};

// A screen whose hints show while the player rests.
struct ISmartHintsContainer {
    virtual ~ISmartHintsContainer() = default;
    virtual void StartWaitForHints() = 0;
    virtual void StopWaitForHints() = 0;
};

// A screen that shows what a gift holds in a bubble.
struct IInfoPanelCreator {
    virtual ~IInfoPanelCreator() = default;
    virtual void HideGiftInfoPanel(bool isFast) = 0;
};

} // namespace Quillmere
