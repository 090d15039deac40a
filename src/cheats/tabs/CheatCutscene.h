/*
 * Pairs a button with the config of its cutscene but attaches no handler itself. CheatCutscenes
 * reads both and gives the button its task, unless the config is missing.
 */
#pragma once

#include "core/Quillmere.h"
#include "core/configs/CutSceneConfig.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The cheat tool's button that plays one cutscene.
class CheatCutscene : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CheatCutscene, _cutsceneButton, _config);
    }
    const Ref<Button>& CutsceneButton() const { return _cutsceneButton; }
    const Shared<CutSceneConfig>& Config() const { return _config; }

private:
    Ref<Button> _cutsceneButton;
    Shared<CutSceneConfig> _config;
};

} // namespace Quillmere
