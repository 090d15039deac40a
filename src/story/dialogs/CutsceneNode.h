#pragma once

#include "core/configs/CutSceneConfig.h"
#include "story/dialogs/NodeGraph.h"

namespace Quillmere {

// A cutscene in the middle of a dialog.
struct CutsceneNode : BaseNode {
    Shared<CutSceneConfig> _cutsceneConfig;

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<BaseNode>(), CutsceneNode, _cutsceneConfig); }
    const Shared<CutSceneConfig>& GetCutsceneConfig() const { return _cutsceneConfig; }
};

} // namespace Quillmere
