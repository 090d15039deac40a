/*
 * Declares the score bar with its reward box and the state its owner can poll. Call Initialize
 * once, then Setup before each fill, since the fill reads the score, parameters and box stored
 * there. AnimationState goes from Hide through Showing to Shown, and RewardAchieved turns true
 * when the maximum was reached.
 */
#pragma once

#include "engine/ui/Slider.h"
#include "level/ScoreData.h"
#include "level/screens/ParameterInfoLabel.h"
#include "ui/AnimationState.h"
#include "ui/InfoPanelCreator.h"
#include "ui/ProgressbarMiniBox.h"
#include "ui/SmoothIntTween.h"

namespace Quillmere {

// The player's score against the highest of the level, which opens a reward box. While it fills, the parts of
// the score show one after the other.
class ScoreProgressbar : public Component, public InfoPanelCreator {
public:
    using Parameters = std::vector<ScoreData::ParameterScore>;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Setup(int maxScore, int playerScore, Parameters scoreParameters, const Shared<RewardBox>& rewardBox);
    Task<> FillProgressbarAsync(float duration);
    void ForceStop(); // at its end
    Quillmere::AnimationState AnimationState() const { return _animationState; }
    // True as soon as granting begins, before the reward screen has opened.
    bool RewardAchieved() const { return _rewardAchieved; }

protected:
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    static constexpr const char* _MAX_SCORE_TEMPLATE = "/{0}";

    float GetFillAmount(int score) const;
    // Handler of the counting tween, also called directly to set the number at once.
    void OnCounting(int count) { _scoreLabel->text = std::to_string(count); }
    Task<> GetAdditionalReward();

    Ref<InfoPanel> _giftInfoPanelPrefab;
    Ref<Text> _scoreLabel, _maxLevelScoreLabel;
    Ref<Slider> _slider;
    Ref<ProgressbarMiniBox> _rewardBoxButton;
    float _startProgress = 0.1f;
    Ref<Object> _fillImage, _bubbleContainer;

    Parameters _scoreParameters;
    std::vector<Ref<ParameterInfoLabel>> _parameterInfoLabels;
    // The label ShowAsync was last called on, kept so that ForceStop can halt its tweens.
    Ref<ParameterInfoLabel> _activeParameterInfoLabel;
    Tween _sliderTween;
    Owned<SmoothIntTween> _countingTween;
    Shared<RewardBox> _rewardBox;
    int _maxScore = 0, _playerScore = 0;
    Quillmere::AnimationState _animationState{};
    bool _rewardAchieved = false;
};

} // namespace Quillmere
