#pragma once

#include "engine/objects/Object.h"
#include "story/dialogs/CutScene.h"

namespace Quillmere {

// Plays one cutscene at a time, above all else of its screen.
class CutSceneContainer : public Component {
public:
    static void Describe(TypeBuilder& type);
    // From a template; the action runs once it has ended.
    void Show(const Ref<CutScene>& cutScene, Action exitAction);

private:
    void OnCutSceneEnded(const Ref<CutScene>& ended);
    Task<> Remove(Ref<CutScene> ended);

    Ref<Object> _container;
    Action _exitAction;
    Ref<CutScene> _currentCutScene;
};

} // namespace Quillmere
