#pragma once

#include "core/Quillmere.h"
#include "engine/base/Event.h"
#include "engine/objects/Object.h"

namespace Quillmere::Scenes {

// Tells when the main scene is there, and analytics of the focus.
class MainSceneBehaviour : public Component {
public:
    Event<> Launched, Started;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

protected:
    void OnCreate() override { Launched.Raise(); }
    void OnStart() override { Started.Raise(); }
    void OnFocus(bool focused) override;
};

} // namespace Quillmere::Scenes
