/*
 * Animates the score of a finished level: the number counts up and the slider fills while the
 * labels of the score's parts appear in turn. Setup stores the values and resets the visuals,
 * FillProgressbarAsync plays the run, and ForceStop puts everything into its final state. A full
 * run also ends in ForceStop, so the reward for reaching the maximum is given in one place whether
 * or not the player skips the animation.
 */
#include "level/screens/ScoreProgressbar.h"

#include "economy/rewards/ScreenAdditionalReward.h"
#include "engine/platform/Localization.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

using State = AnimationState;

void ScoreProgressbar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ScoreProgressbar, _giftInfoPanelPrefab, _scoreLabel, _maxLevelScoreLabel,
           _slider, _rewardBoxButton, _startProgress, _fillImage, _bubbleContainer);
}

void ScoreProgressbar::Initialize() {
    _parameterInfoLabels = Host().GetAllDown<ParameterInfoLabel>();
    for (const auto& label : _parameterInfoLabels) label->Initialize();
    _rewardBoxButton->Init(this);
    _countingTween = MakeOwned<SmoothIntTween>();
    _countingTween->ValueChanged.Add(this, &ScoreProgressbar::OnCounting);
}

void ScoreProgressbar::Setup(int maxScore, int playerScore, Parameters scoreParameters,
                             const Shared<RewardBox>& rewardBox) {
    _maxScore = maxScore;
    _playerScore = playerScore;
    _scoreParameters = std::move(scoreParameters);
    _rewardBox = rewardBox;
    // Arms the reward again for this run.
    _rewardAchieved = false;
    _slider->SetValue(_startProgress);
    OnCounting(0);
    _maxLevelScoreLabel->text = FillIn(_MAX_SCORE_TEMPLATE, {std::to_string(maxScore)});
    _rewardBoxButton->Host().SetActive(true);
    _rewardBoxButton->SetRewardBox(rewardBox);
    for (const auto& label : _parameterInfoLabels) label->Setup();
    _fillImage->SetActive(false);
    _animationState = State::Hide;
}

// Clamped to 0..1, so a score above the maximum just fills the bar. With a maximum of 0 and a
// start of 0.1, way is -0.1 and the result is 0 without a division.
float ScoreProgressbar::GetFillAmount(int score) const {
    float way = static_cast<float>(_maxScore) - _startProgress;
    return way > 0 ? std::clamp((static_cast<float>(score) - _startProgress) / way, 0.0f, 1.0f) : 0;
}

Task<> ScoreProgressbar::FillProgressbarAsync(float duration) {
    _animationState = State::Showing;
    _fillImage->SetActive(true);
    _countingTween->ChangeValue(0, _playerScore, duration);
    _sliderTween = Tween::Value(this, _slider->value, GetFillAmount(_playerScore), duration,
                                [this](float value) { _slider->SetValue(value); });
    // Spare parameters or spare labels are left out. The labels share the time evenly: three in 3
    // s take 1 s each, so the last one lands about when the slider is full.
    std::size_t count = std::min(_scoreParameters.size(), _parameterInfoLabels.size());
    // The state is checked before each label, so that a ForceStop during the wait keeps further
    // ones from starting.
    for (std::size_t i = 0; i < count && _animationState == State::Showing; ++i) {
        _activeParameterInfoLabel = _parameterInfoLabels[i];
        co_await _activeParameterInfoLabel->ShowAsync(_scoreParameters[i].name, _scoreParameters[i].score,
                                                      duration / static_cast<float>(count));
    }
    // ForceStop has already done the rest if the state changed.
    if (_animationState != State::Showing) co_return;
    co_await _sliderTween;
    ForceStop();
}

void ScoreProgressbar::ForceStop() {
    _animationState = State::Shown;
    _sliderTween.Kill();
    _countingTween->Stop();
    if (_activeParameterInfoLabel) _activeParameterInfoLabel->ForceStop();
    std::size_t count = std::min(_scoreParameters.size(), _parameterInfoLabels.size());
    // Covers the label cut off in mid-move as well as those not yet started, for neither reports
    // Shown.
    for (std::size_t i = 0; i < count; ++i)
        if (!_parameterInfoLabels[i]->Shown())
            _parameterInfoLabels[i]->ShowInstantly(_scoreParameters[i].name, _scoreParameters[i].score);
    OnCounting(_playerScore);
    _slider->SetValue(GetFillAmount(_playerScore));
    // The first check keeps a level with a maximum of 0 from granting the reward for a score of 0.
    if (_maxScore > 0 && _playerScore >= _maxScore) GetAdditionalReward();
}

Task<> ScoreProgressbar::GetAdditionalReward() {
    // The flag is set before the first wait, so a second call during the jump animation returns
    // here and the box opens once per Setup.
    if (std::exchange(_rewardAchieved, true)) co_return;
    auto screen = GUIController::Instance()->FoundScreen<ScreenAdditionalReward>();
    screen->Init(_rewardBox, &_rewardBoxButton->Host(), RewardBoxType::Red,
                 {screen.Find(), [] { GUIController::Instance()->ExitToPreviousScreen(); }}, "max_score",
                 RewardVideoEntryPoint::Score, "");
    screen->SetGranted(); // with the win
    co_await _rewardBoxButton->JumpAnimationAsync();
    GUIController::Instance()->ShowScreen<ScreenAdditionalReward>(false);
    _rewardBoxButton->Host().SetActive(false);
}

void ScoreProgressbar::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>&, int) {
    panel.Host().SetLocalPosition({});
    panel.Host().SetParent(_bubbleContainer);
    panel.SetFieldOffset(-13);
}

} // namespace Quillmere
