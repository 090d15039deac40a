/*
 * Changes what is on the screen behind a cover. Show raises the cover and starts Load, which
 * waits, hides the current screen and popup, runs the manager's action and then the caller's, and
 * at last starts Uncover. Uncover lets touches through before it plays the closing clip.
 */
#include "ui/FakeLoading.h"

#include "core/GameManager.h"
#include "core/SingletonBody.h"
#include "engine/animation/Animator.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/ui/CanvasGroup.h"
#include "ui/PopupController.h"

namespace Quillmere {

template class Singleton<FakeLoading>;

void FakeLoading::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), FakeLoading, _content, timeLoad);
}

// The first one stays for the run; one that comes with a scene loaded again is not needed.
void FakeLoading::OnCreate() {
    if (IsAwake()) return Host().Destroy();
    SetInstance(this);
    Host().KeepOnSceneChange();
}

void FakeLoading::Show(Action additionalAction, bool) {
    // An uncovering left from an earlier call would switch the content off under the new cover.
    _uncovering.Drop();
    if (_content) {
        _content->SetActive(true);
        _content->Get<Animator>()->Play("Appearance");
        _content->Get<CanvasGroup>()->blocksTouches = true;
    }
    _additionalAction = std::move(additionalAction);
    Load();
}

Task<> FakeLoading::Load() {
    co_await Seconds(timeLoad);
    if (auto screen = GUIController::Instance()->CurrentScreen()) screen->Hide();
    if (auto popup = PopupController::Instance()->CurrentPopup()) popup->Hide();
    auto manager = GameManager::Instance();
    manager->loadSceneCompleteAction();
    co_await Seconds(0.3);
    _additionalAction();
    // The task is kept so that the next Show can drop it.
    _uncovering = Uncover();
    manager->lockShowUISoundForFakeLoad = true;
}

// What comes can be touched at once.
Task<> FakeLoading::Uncover() {
    if (!_content) co_return;
    auto animator = _content->Get<Animator>();
    _content->Get<CanvasGroup>()->blocksTouches = false;
    animator->Play("Disappearance");
    // Switching off sooner would cut the clip short.
    co_await Seconds(animator->ClipLength("Disappearance"));
    _content->SetActive(false);
}

} // namespace Quillmere
