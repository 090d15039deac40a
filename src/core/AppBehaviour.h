#pragma once

#include "core/SceneName.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Stands in each scene: starts the main scene's set-up, and tells analytics of the focus.
class AppBehaviour : public Component {
public:
    SceneName _sceneName = SceneName::FirstScene;

    static void Describe(TypeBuilder& type);
    static void SendFocus(bool focused);

protected:
    void OnStart() override;
    void OnFocus(bool focused) override { SendFocus(focused); }
};

} // namespace Quillmere
