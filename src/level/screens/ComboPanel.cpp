/*
 * Keeps the combo bar in step with the combo value of the session. OnComboProgress queues a step,
 * and a single task, FlyDrops, works the queue off in order, so a found word moves the bar once
 * its drop has landed. A filled queue is also the sign that flights are under way, both for
 * starting the task and for IsAnimateFlyCombo. Initialize and SetLevel have to come before the
 * combo calls.
 */
#include "level/screens/ComboPanel.h"

#include "core/GameManager.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/ComboDropContainer.h"
#include "level/screens/ComboFailEffect.h"
#include "level/screens/ComboRestoreOffer.h"

#include <fmt/format.h>

#include <algorithm>
#include <cmath>

namespace Quillmere {

void ComboPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComboPanel, comboProgressAnim, _comboProgress, _comboTitle,
           _comboTitleLocalizationKey, comboBonusText, _comboCompleteEffectObject, startFlyParticleTransform,
           comboFailEffect, dropContainer, _toneStep_2, _toneStep_3, _toneStep_4, _toneStep_5);
}

void ComboPanel::Initialize() {
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _restoreOffer = Host().Get<ComboRestoreOffer>();
    _restoreOffer->Initialize();
}

void ComboPanel::SetLevel(int words, int comboWordsMax, bool isCanShowComboBonus) {
    _currentWords = words;
    _comboWordsMax = comboWordsMax;
    _isCanShowComboBonus = isCanShowComboBonus;
}

void ComboPanel::ShowIfOpen() {
    Host().SetActive(_isCanShowComboBonus && GameManager::Instance()->CurrentGameType == GameTypeEnum::None);
}

void ComboPanel::ForgetFlights() {
    // The task and its queue go together: a FlyDrops still running would later pop from the queue
    // emptied below.
    _flight.Drop();
    _comboAnimationInfos.clear();
}

void ComboPanel::Clear() {
    // A slide still running would overwrite the zero set next.
    _comboSlide.Kill();
    _comboProgress->SetValue(0);
    _comboCompleteEffectObject->SetActive(false);
    _restoreOffer->Clear();
}

void ComboPanel::PlayState(std::string_view state) {
    if (Host().IsSwitchedOn()) comboProgressAnim->Play(state);
}

void ComboPanel::SetComboProgress() {
    // Without a maximum there is no share to show, and the division below would be by zero.
    if (_comboWordsMax <= 0) return;
    // A combo beyond the maximum reads as full: 7 of 5 shows 5/5.
    int value = std::clamp(_sessionGameBoardInfo->ComboValue(), 0, _comboWordsMax);
    auto most = static_cast<float>(_comboWordsMax);
    float part = static_cast<float>(value) / most;
    _comboTitle->text =
        fmt::format("{} {}/{}", Localization::Translate(_comboTitleLocalizationKey), value, _comboWordsMax);
    // An unchanged bar keeps its slide and gets only the new text.
    if (part == _comboProgress->value) return;
    _comboSlide.Kill();
    _comboSlide = Tween::Value(this, _comboProgress->value, part, std::abs(part - most) * 0.5f / most,
                               [this](float now) { _comboProgress->SetValue(now); });
    if (_sessionGameBoardInfo->IsComboCompleted()) ShowComboComplete();
}

void ComboPanel::OnComboProgress(int comboValue, int comboMax, Vector2 wordPosition) {
    if (!_isCanShowComboBonus) return;
    _comboSlide.Kill();
    // Drops nothing for a step past the maximum, or in a level too short to fill the bar, such as
    // 4 words with a maximum of 5.
    if (comboMax < comboValue || _currentWords < comboMax) return;
    _comboAnimationInfos.push_back({comboValue, comboMax, wordPosition});
    // Size 1 means the queue was empty, so no task is running. A second word found during the
    // flight makes it 2 and is picked up by the loop in FlyDrops.
    if (_comboAnimationInfos.size() == 1) _flight = FlyDrops();
}

// The level waits for these flights, so none may stay behind when the bar goes.
Task<> ComboPanel::FlyDrops() {
    while (!_comboAnimationInfos.empty() && Host().IsActiveInScene()) {
        auto info = _comboAnimationInfos.front();
        startFlyParticleTransform->SetWorldPosition(info.Position);
        if (info.Value > 1) SoundManager::PlayEffect(ClipType::AddCombo, Tone(info.Value));
        co_await dropContainer->FlyAsync(startFlyParticleTransform, &_comboProgress->Host());
        // Reads the session and not info.Value: if steps 2 and 3 are both queued, the first
        // landing already sends the bar to 3.
        SetComboProgress();
        _restoreOffer->HideWhenNotNeeded();
        if (info.Value == info.ValueMax) ShowComboComplete();
        // Popped only after the landing. Earlier, the level would stop waiting too soon, and the
        // next word could start a second task.
        _comboAnimationInfos.pop_front();
    }
    // If the bar went away in mid-queue, the remaining steps are dropped without a flight.
    _comboAnimationInfos.clear();
}

float ComboPanel::Tone(int comboValue) const {
    // A combo outside 2 to 5 gets the plain tone of 1.
    switch (comboValue) {
    case 2: return _toneStep_2;
    case 3: return _toneStep_3;
    case 4: return _toneStep_4;
    case 5: return _toneStep_5;
    default: return 1;
    }
}

void ComboPanel::OnFailCombo() {
    if (!Host().IsActiveInScene()) return;
    _comboSlide.Kill();
    comboProgressAnim->SetTrigger("Wrong");
    SoundManager::PlayEffect(ClipType::FailCombo);
    // Has to look at the bar before SetComboProgress starts to move it.
    if (_comboProgress->value > 0) comboFailEffect->Play(); // there was something to lose
    // The session must already hold the combo value after the failure, or the bar would not fall.
    SetComboProgress();
    _restoreOffer->Show();
    _comboCompleteEffectObject->SetActive(false);
}

void ComboPanel::SetComboBonusText(int value) { comboBonusText->text = fmt::format("x{}", value); }

} // namespace Quillmere
