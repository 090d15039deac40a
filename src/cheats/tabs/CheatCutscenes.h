/*
 * Holds the panel, the cutscene buttons and the container they play in. The buttons are collected
 * by Init, and do nothing through this page before that.
 */
#pragma once

#include "cheats/tabs/CheatCutscene.h"

namespace Quillmere {

class CutSceneContainer;

// The cheat tool's page of all cutscenes.
class CheatCutscenes : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init();
    void PlayCutscene(const Shared<CutSceneConfig>& config);
    Ref<Object> GetPanel() const { return _cutscenesPanel; }

private:
    Ref<Object> _cutscenesPanel;
    std::vector<Ref<CheatCutscene>> _cutscenes;
    Ref<CutSceneContainer> _cutSceneContainer;
};

} // namespace Quillmere
