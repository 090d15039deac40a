/*
 * Finds the cutscene buttons below its host and lets each one that has a config load its scene and
 * show it in the shared container.
 */
#include "cheats/tabs/CheatCutscenes.h"

#include "cheats/SetTask.h"
#include "engine/objects/Templates.h"
#include "story/dialogs/CutSceneContainer.h"

namespace Quillmere {

void CheatCutscenes::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatCutscenes, _cutscenesPanel, _cutSceneContainer);
}

void CheatCutscenes::Init() {
    _cutscenes = Host().GetAllDown<CheatCutscene>();
    for (const auto& scene : _cutscenes)
        if (auto config = scene->Config())
            SetTask(scene->CutsceneButton(), {this, [this, config] { PlayCutscene(config); }});
}

void CheatCutscenes::PlayCutscene(const Shared<CutSceneConfig>& config) {
    Ref<Object> container = &_cutSceneContainer->Host();
    auto scene = Templates::Load(config->_cutScenePrefab);
    if (!scene) return; // said by the templates
    // Switched on only after the scene has loaded. The action given to Show is what switches it
    // off, so a failed load would leave it on.
    container->SetActive(true);
    _cutSceneContainer->Show(scene->Get<CutScene>(),
                             Action(this, [container] { container->SetActive(false); }));
}

} // namespace Quillmere
