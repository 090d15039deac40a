#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// Keeps a code's task clear of the left edge of the screen.
class CrackCodeHelper : public Component {
public:
    static constexpr float MIN_DISTANCE_X = 1.2f; // world units

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), CrackCodeHelper, _leftPos); }
    // How far it stands from where it should, at least; nothing when it is far enough.
    float CheckDistance(const Ref<Object>& checkedTran) const {
        float distance = checkedTran->WorldPosition().x - _leftPos->WorldPosition().x;
        return std::min(distance - MIN_DISTANCE_X, 0.0f);
    }

private:
    Ref<Object> _leftPos;
};

} // namespace Quillmere
