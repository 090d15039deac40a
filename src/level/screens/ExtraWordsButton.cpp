/*
 * Fills a ring as extra words are found and gives the gift when the jar is full. A found word or
 * the enabling of the button leads to ShowProgress, which pays if enough words are there and then
 * has Animate set up a run that OnFrame carries out. Only an ordinary level has a jar; elsewhere
 * the ring's target is 0. The word count and the index of the current jar are kept in the shared
 * board info.
 */
#include "level/screens/ExtraWordsButton.h"

#include "core/GameManager.h"
#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "level/ExtraWordsConfig.h"
#include "level/GameController.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/ScreenExtraWordReward.h"
#include "services/restore/RestoreService.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void ExtraWordsButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), ExtraWordsButton, _extraWordMarkRect, _extraWordButton, progressRing,
           ringAnimDuration, pulseAmount, pulseForce, pulseAnimDuration, originalScale);
}

void ExtraWordsButton::OnCreate() {
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _extraWordsConfig = RepositoryBase::ConfigRepository().ExtraWords;
    _sessionGameBoardInfo->ExtraWordFound.Add(this, &ExtraWordsButton::OnExtraWordFound);
    _extraWordButton->clicked.Add(this, &ExtraWordsButton::OnClick);
    GameManager::Instance()->GameTypeChanged.Add(this, &ExtraWordsButton::OnGameTypeChanged);
    // The event tells only of changes, so the present type is applied once by hand.
    OnGameTypeChanged(GameManager::Instance()->CurrentGameType);
}

void ExtraWordsButton::OnGameTypeChanged(GameTypeEnum type) {
    if (type != GameTypeEnum::None && type != GameTypeEnum::DailyLevel) return;
    // Set without a run. _currentPercent is kept equal to the ring, because the next Animate
    // starts from it.
    progressRing->amount = _currentPercent = GetCurrentPercentage();
}

void ExtraWordsButton::OnClick() {
    auto screen = GUIController::Instance()->CurrentScreen();
    if (!screen->CanUseButton()) return;
    auto tutorials = TutorialManager::Instance();
    // During a tutorial only the ExtraWords step may open the list. The action below is raised in
    // either case.
    if (!tutorials->IsShowTutorial() || tutorials->CurrentStepType() == TutorialType::ExtraWords)
        GameManager::Instance()->ShowExtraWords();
    GameManager::Instance()->GameController()->OnHideDropSettingAction.Raise();
}

// The jar pays at once, whatever becomes of the screen that shows it, and the next one needs more words.
void ExtraWordsButton::GiveReward() {
    auto reward = MakeShared<RewardItemInfo>(_extraWordsConfig->_currency, _extraWordsConfig->gemsReward)
                      ->ToRewardBox();
    auto screen = GUIController::Instance()->FoundScreen<ScreenExtraWordReward>();
    screen->Init(reward);
    GUIController::Instance()->ShowScreen(screen, false);
    // Raised before the save, so that the saved state already belongs to the next jar.
    _sessionGameBoardInfo->IncreaseRewardExtraWordCountIndex(
        _extraWordsConfig->GetRewardExtraWordsCountArrayMaxIndex());
    Service<RestoreService>()->SaveRestoredData();
}

int ExtraWordsButton::NeededWords() const {
    return _extraWordsConfig->GetRewardExtraWordsCount(
        _sessionGameBoardInfo->RewardExtraWordsFoundCountIndex());
}

// A daily level has words, but no jar.
static bool HasJar() { return GameManager::Instance()->CurrentGameType == GameTypeEnum::None; }

float ExtraWordsButton::GetCurrentPercentage() const {
    // A need of 0 stands for no jar and also keeps the division below from running on zero.
    // Otherwise 3 words of 12 give 0.25.
    int needed = HasJar() ? NeededWords() : 0;
    return needed ? static_cast<float>(_sessionGameBoardInfo->RewardExtraWordCount()) /
                        static_cast<float>(needed)
                  : 0;
}

// Runs on enabling too, so a jar that filled while the button was off is paid then.
void ExtraWordsButton::ShowProgress() {
    SoundManager::PlayEffect(ClipType::ExtraWords);
    // Payment comes before Animate, which measures the ring against the jar that is current at
    // that moment.
    if (HasJar() && _sessionGameBoardInfo->RewardExtraWordCount() >= NeededWords()) GiveReward();
    Animate();
}

// Starts from the last target, not from where the ring stands: a word found on the way from 0.2 to
// 0.4 begins the next run at 0.4.
void ExtraWordsButton::Animate() {
    _isAnimating = true;
    _timer = 0;
    _prevPercent = _currentPercent;
    _currentPercent = std::clamp(GetCurrentPercentage(), 0.f, 1.f);
}

void ExtraWordsButton::OnFrame() {
    if (!_isAnimating) return;
    _timer += Clock::Delta();
    // Clamped to exactly 1 in the last frame, so the ring lands on its target and the run ends.
    float part = std::clamp(_timer / ringAnimDuration, 0.f, 1.f);
    progressRing->amount = Lerp(_prevPercent, _currentPercent, part);
    _isAnimating = part < 1;
    // Comparing a float with 1 works here because Animate clamps a full jar to exactly 1.
    if (!_isAnimating && _currentPercent == 1) Animate(); // full: on to the next one
}

} // namespace Quillmere
