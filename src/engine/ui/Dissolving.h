#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// An object that goes at once, without a clip, dissolves into what follows.
class Dissolving : public Component {
public:
    float seconds = 0.25f;

    static void Describe(TypeBuilder& type);
    // The same for one that stays but changes its look, in its own place only.
    static void Begin(const Object& object, float seconds = 0.2f);

protected:
    void OnDisable() override;
};

} // namespace Engine
