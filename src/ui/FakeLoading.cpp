#include "ui/FakeLoading.h"

#include "core/GameManager.h"
#include "core/SingletonBody.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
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
    if (_content) _content->SetActive(true);
    _additionalAction = std::move(additionalAction);
    Load();
}

Task<> FakeLoading::Load() {
    co_await Seconds(static_cast<double>(timeLoad));
    if (auto screen = GUIController::Instance()->CurrentScreen()) screen->Hide();
    if (auto popup = PopupController::Instance()->CurrentPopup()) popup->Hide();
    auto manager = GameManager::Instance();
    manager->loadSceneCompleteAction();
    co_await Seconds(0.3);
    _additionalAction();
    if (_content) _content->SetActive(false);
    manager->lockShowUISoundForFakeLoad = true;
}

} // namespace Quillmere
