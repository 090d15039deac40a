#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// An object that goes at once, without a clip, dissolves into what follows.
class Dissolving : public Component {
public:
    float seconds = 0.25f;

    static void Describe(TypeBuilder& type);

protected:
    void OnDisable() override;
};

} // namespace Engine
