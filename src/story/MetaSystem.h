#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Decides where a player lands who comes back from the story or from a level.
class MetaSystem : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void OpenHub(); // or the calendar, for those who came from there

protected:
    void OnCreate() override;
};

} // namespace Quillmere
