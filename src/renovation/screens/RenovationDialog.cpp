/*
 * Plays the phrases of a conversation one at a time over the room and then runs an action. Show
 * hides the room's UI and puts up the first phrase, each press of the skip button moves on through
 * Continue, and a press on the last phrase ends in Hide, which clears everything for the next run.
 * Two flags guard this: one holds presses off while older phrases slide up, the other makes a
 * repeated Hide do nothing.
 */
#include "renovation/screens/RenovationDialog.h"

#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "renovation/screens/RoomScreen.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void RenovationDialog::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RenovationDialog, _skipButton, phrasesDistance, noraPhrase, personPhrase,
           currentPhraseContainer, oldPhrasesContainer);
}

void RenovationDialog::OnStart() {
    _analyticsService = Service<AnalyticsService>();
    if (_skipButton) _skipButton->clicked.Add(this, &RenovationDialog::Continue);
}

void RenovationDialog::Show(Action endAction, Shared<RenovationDialogInfo> info) {
    if (!info || !info->IsThere()) return;
    Log::Info("Show Renovation Dialog");
    Host().GetUp<RoomScreen>()->HideUI(true);
    _currentDialogInfo = std::move(info);
    _currentPhraseIndex = 0;
    const auto& first = *_currentDialogInfo->Phrases().front();
    CreatePhrase(first.talkerType, Localization::Translate(first.key), first.key == _PHRASE_WITH_ENERGY_KEY);
    Host().SetActive(true);
    // CreatePhrase has just set the lock, and the end of a slide is what lifts it. The first
    // phrase pushes nothing up, so it has to be lifted here or Continue would never react.
    _close = _lockContinue = false;
    _endAction = std::move(endAction);
}

void RenovationDialog::ShowThen(const Shared<RenovationDialogInfo>& info, Action next) {
    // Show returns without running its action when there are no phrases, so that case has to call
    // next directly.
    if (info && info->IsThere() && Host().GetUp<RoomScreen>()->IsOldUser())
        Show(std::move(next), info);
    else
        next();
}

void RenovationDialog::PushUp() {
    currentPhrase->Host().SetParent(oldPhrasesContainer);
    // Counted from where the container stands now, so one slide must end before the next begins.
    // With a distance of 320 it rises by 320, then by 640 in all.
    Vector2 place = oldPhrasesContainer->LocalPosition() + Vector2{0, phrasesDistance};
    Action moved(this, [this] { _lockContinue = false; });
    Tween::MoveLocal(oldPhrasesContainer, place, _TIME_MOVE_PHRASE).OnEnd(moved);
}

void RenovationDialog::CreatePhrase(RenovationDialogTalkerType talkerType, const std::string& text,
                                    bool isPhraseWithEnergy) {
    if (currentPhrase) PushUp();
    bool isNora = talkerType == RenovationDialogTalkerType::Nora;
    currentPhrase = Object::Copy(isNora ? noraPhrase : personPhrase, currentPhraseContainer);
    currentPhrase->Host().SetActive(true);
    currentPhrase->Init(text, isNora ? Shared<Sprite>() : _currentTalkerIcon, isPhraseWithEnergy);
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    allPhrases.push_back(currentPhrase);
    _lockContinue = true;
}

void RenovationDialog::Continue() {
    if (_lockContinue) return;
    int count = _currentDialogInfo ? static_cast<int>(_currentDialogInfo->Phrases().size()) : 0;
    // With three phrases a press at index 2 closes. Without a dialog the count is 0, and 0 >= -1
    // closes as well.
    if (_currentPhraseIndex >= count - 1) return Hide();
    // Sent before the index grows, so the number is that of the phrase being left.
    _analyticsService->CreateEvent(Events::RenovationDialog)
        .AddParameter(Parameters::Number, _currentPhraseIndex)
        .SetRenovationProgress()
        .SendEvent();
    const auto& next = *_currentDialogInfo->Phrases()[static_cast<std::size_t>(++_currentPhraseIndex)];
    CreatePhrase(next.talkerType, Localization::Translate(next.key), false);
}

void RenovationDialog::Hide() {
    _automaticHide.Stop();
    if (std::exchange(_close, true)) return;
    Clear();
    Host().SetActive(false);
    // The action leaves the member before it runs, so it may call Show again without losing the
    // new action.
    std::exchange(_endAction, {})();
}

Routine RenovationDialog::cr_Hide() {
    co_await Seconds(3);
    Hide();
}

void RenovationDialog::Clear() {
    _currentDialogInfo = {};
    _currentPhraseIndex = 0;
    for (const auto& phrase : std::exchange(allPhrases, {}))
        if (phrase) phrase->Host().Destroy();
    currentPhrase = {};
    // A slide still running would carry the container away from the place set next.
    Tween::KillAll(oldPhrasesContainer);
    oldPhrasesContainer->SetWorldPosition(currentPhraseContainer->WorldPosition());
}

} // namespace Quillmere
