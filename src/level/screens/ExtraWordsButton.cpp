#include "level/screens/ExtraWordsButton.h"

#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"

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
    _currentPercent = GetCurrentPercentage();
}

float ExtraWordsButton::GetCurrentPercentage() const {
    int needed = _extraWordsConfig->CounterAt(_sessionGameBoardInfo->RewardExtraWordsFoundCountIndex());
    return needed ? static_cast<float>(_sessionGameBoardInfo->RewardExtraWordCount()) /
                        static_cast<float>(needed)
                  : 0;
}

void ExtraWordsButton::ShowProgress() {
    SoundManager::PlayEffect(ClipType::ExtraWords);
    Animate();
}

void ExtraWordsButton::Animate() {
    _isAnimating = true;
    _timer = 0;
    _prevPercent = _currentPercent;
    _currentPercent = std::clamp(GetCurrentPercentage(), 0.f, 1.f);
}

void ExtraWordsButton::OnFrame() {
    if (!_isAnimating) return;
    _timer += Clock::Delta();
    float part = std::clamp(_timer / ringAnimDuration, 0.f, 1.f);
    progressRing->amount = Lerp(_prevPercent, _currentPercent, part);
    _isAnimating = part < 1;
}

} // namespace Quillmere
