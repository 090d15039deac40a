#include "story/dialogs/CutSceneContainer.h"

#include "core/services/GlobalServiceBase.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/render/Renderer.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void CutSceneContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CutSceneContainer, _container);
}

// Active before the scene begins, as one without length ends at once.
void CutSceneContainer::Show(const Ref<CutScene>& cutScene, Action exitAction) {
    _exitAction = std::move(exitAction);
    Renderer::Dissolve(0.25f);
    auto scene = Object::Copy(cutScene, _container);
    _currentCutScene = scene;
    scene->Host().SetActive(true);
    Host().SetActive(true);
    scene->Init({this, [this, scene] { OnCutSceneEnded(scene); }});
}

void CutSceneContainer::OnCutSceneEnded(const Ref<CutScene>& ended) {
    Service<AnalyticsService>()
        ->CreateEvent(Events::CutsceneEnded)
        .SetStoryProgress()
        .AddParameter(Parameters::State, "completed")
        .SendEvent();
    ended->Host().SetActive(false); // or it would begin anew behind the next one
    Host().SetActive(false);
    Remove(ended);
    std::exchange(_exitAction, {})(); // which may show the next one
}

// A little later, so that whatever its end has started may still look at it.
Task<> CutSceneContainer::Remove(Ref<CutScene> ended) {
    co_await Seconds(1);
    if (!ended) co_return;
    Log::Info("Destroy cut scene");
    if (_currentCutScene == ended) _currentCutScene = {};
    ended->Host().Destroy();
}

} // namespace Quillmere
