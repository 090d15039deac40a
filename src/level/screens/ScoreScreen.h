/*
 * Declares a screen that shows a score with a progress bar and player percentages, and offers two
 * ways on: continue or a replay that has a cost. Showing, hiding and the steps after a button are
 * tasks, so they can wait for animations. The animator, labels and buttons are held as references,
 * while the score data, settings and currency service are kept beside them for those tasks.
 */
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/PointerEvents.h"
#include "level/ScoreSettingsConfig.h"
#include "level/screens/ScoreProgressbar.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// A forward declaration is enough here, since the class holds just a Ref to the service.
class CurrencyService;

// Shows the score of a won level before the level-completed screen, and sells a replay.
class ScoreScreen : public GUIScreen, public IPointerClick, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type);
    void OnPointerClick(const PointerEvent& event) override;
    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    // Required by the hidden-UI interface; this screen has nothing to add once its UI is back.
    void EndShowUI() override {}
    void PlayShowUISound() override;
    void PlayHideUISound() override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    // The cost takes the place of {0}: a cost of 20 reads as x20.
    static constexpr const char* _PLAY_COST_TEMPLATE = "x{0}";
    static constexpr const char *_APPEAR_ANIMATION_KEY = "appear", *_DISAPPEAR_ANIMATION_KEY = "disappear",
                                *_BUTTONS_APPEAR_ANIMATION_KEY = "buttons-appear",
                                *_APPEAR_AFTER_POPUP_ANIMATION_KEY = "appear-after-popup";

    void Setup();
    void SetGlobalInfo();
    Task<> PlayAsync(const char* state);
    Task<> ShowScore();
    Task<> ComeBack();
    Task<> HideAsync();
    void OnContinueClicked();
    void OnReplayClicked();
    Task<> ShowLevelCompleted();
    Task<> OnPaidSuccess();
    Task<> ReplayHide();

    Ref<Animator> _animator;
    Ref<ScoreProgressbar> _scoreProgressbar;
    Ref<Text> _worstPlayersPercentage, _betterPlayersPercentage, _replayCostLabel;
    Ref<Object> _veil, _replayEnergyIcon, _worstPlayersPercentageContainer, _betterPlayersPercentageContainer;
    Ref<Button> _replayButton, _continueButton;
    Ref<Object> _buttonsContainer, _playersInfoLabelsContainer, _tapToContinue;
    int _youDidBetterPercentageToView = 30; // from here on the player hears how many did worse
    float _scoreProgressbarFillDuration = 2;

    Ref<ScoreData> _scoreData;
    Shared<ScoreSettingsConfig> _scoreSettingsConfig;
    Ref<CurrencyService> _currencyService;
    int _replayCost = 0;
};

} // namespace Quillmere
