#pragma once

#include "level/IUiRewardListener.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/ExtraWordsButton.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class GameController;
class TutorialContainer;

// Base of the screens around a level, a word-connect or a daily one.
class LevelScreen : public GUIScreen, public IScreenWithHiddenUI, public IUiRewardListener {
public:
    static void Describe(TypeBuilder& type);
    Ref<BoostersContainer> BoosterContainer() const { return _boosterContainer; }
    Ref<ExtraWordsButton> GetExtraWordsButton() const { return _extraWordButton; }
    virtual void Exit() = 0; // leaves the unfinished level
    static void ExitCurrentLevel();

    void EndShowUI() override {}
    void PlayShowUISound() override;
    void PlayHideUISound() override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;
    void AnimateHide() override;

    Ref<Animator> anim;
    Ref<ExtraWordsButton> _extraWordButton;
    Ref<BoostersContainer> _boosterContainer;
    Ref<TutorialContainer> _tutorialContainer;
    Ref<Object> _endMoveMoney; // where the coins of a word stop before they fly to the bar
    Ref<GameController> _gameController;
};

} // namespace Quillmere
