#pragma once

#include "core/Quillmere.h"
#include "engine/base/Callback.h"
#include "engine/data/Record.h"
#include "engine/objects/Object.h"

namespace Quillmere {

class RewardBox;
class StoryContainer;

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

// Shows what a gift holds in a bubble, one at a time. InfoPanelCreator does all of it.
struct IInfoPanelCreator {
    virtual ~IInfoPanelCreator() = default;
    virtual void SetRewardInfoForGiftInfoPanel(const Shared<RewardBox>& reward) = 0; // for the next one
    virtual void CreateGiftInfoPanel(const Ref<Object>& target, int value) = 0;      // or closes the open one
    virtual void HideGiftInfoPanel(bool isFast) = 0;
    virtual void OnDestoryGiftInfoPanel() = 0; // told by the bubble
};

// A screen whose panel offers a gift to players who come back.
struct IWelcomeBackBonusPanelUpdater {
    virtual ~IWelcomeBackBonusPanelUpdater() = default;
    virtual void UpdateWelcomeBackBonusPanel() = 0;
};

// A screen that shows the piggy bank and is told when it was bought.
struct IOnBuyPiggyBankUpdater {
    virtual ~IOnBuyPiggyBankUpdater() = default;
    virtual void OnBuyPiggyBank() = 0;
};

// A screen with the story's tasks on it.
struct IStory {
    virtual ~IStory() = default;
    virtual Engine::Ref<Quillmere::StoryContainer> StoryContainer() { return {}; }
};

} // namespace Quillmere
