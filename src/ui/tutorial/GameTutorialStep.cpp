/*
 * Shows and hides single tutorial steps and picks out those of a screen that may show now.
 * CheckTutorialsForShow only returns candidates; Show and Hide do the switching, and AnimateHide
 * also reports the end of the step to TutorialManager.
 */
#include "ui/tutorial/GameTutorialStep.h"

#include "core/ZampUnifiedControl.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "ui/GUIScreen.h"
#include "ui/tutorial/TutorialDescription.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void GameTutorialStep::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameTutorialStep, stepType, stepIndex, _needDeactivateDarkObject,
           _needHideDarkImage, _needLockClickActionForDarkImage, _description);
}

void GameTutorialStep::Show(const Shared<Tutorial>& tutorial) {
    // Without a tutorial the description is left as it was and only the step itself comes up.
    if (tutorial && _description) {
        _description->Host().SetActive(tutorial->_useDescriptionPanel);
        _description->SetText(tutorial->_descriptionKey, stepType, stepIndex);
    }
    Host().SetActive(true);
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    isShow = true;
}

void GameTutorialStep::Hide() {
    Host().SetActive(false);
    isShow = false;
}

bool GameTutorialStep::IsInFront() const {
    // A step that has no GUIScreen above it doesn't count as in front, so its container won't
    // offer it.
    auto screen = GetUp<GUIScreen>();
    return screen && screen->IsInFront();
}

Task<> GameTutorialStep::AnimateHide() {
    if (_description) _description->AnimateHide();
    co_await Seconds(0.25);
    // Hidden before the manager is told, so IsShow is already false when CompleteShownStep runs.
    Hide();
    TutorialManager::CompleteShownStep();
}

void TutorialContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TutorialContainer, _steps);
}

// Some ask a while after what they teach has happened: another lesson or a window may have come meanwhile.
std::vector<Ref<GameTutorialStep>> TutorialContainer::CheckTutorialsForShow() const {
    std::vector<Ref<GameTutorialStep>> open;
    auto tutorials = TutorialManager::Instance();
    if (ZampUnifiedControl::Instance()->IsDisableTutorial() || tutorials->IsShowTutorial()) return open;
    std::ranges::copy_if(_steps, std::back_inserter(open), [&](auto& step) {
        // The cheaper look at the screen comes first, and conditions are checked just for steps in
        // front. The result keeps the order of _steps.
        return step->IsInFront() && tutorials->CheckConditionsForTutorial(step);
    });
    return open;
}

} // namespace Quillmere
