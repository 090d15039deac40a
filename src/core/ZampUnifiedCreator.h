#pragma once

#include "core/ZampUnifiedControl.h"

namespace Quillmere {

// Stands in the first scene and hands its settings over, once a process.
class ZampUnifiedCreator : public Component {
public:
    StartSettings settings;

    static void Describe(TypeBuilder& type);

protected:
    void OnStart() override;
};

} // namespace Quillmere
