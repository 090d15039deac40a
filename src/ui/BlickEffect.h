#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

// A shine that sweeps across its object.
class BlickEffect : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Blick(float duration) { BlickAsync(duration); }
    Task<> BlickAsync(float duration); // at once while another one sweeps

protected:
    void OnEnable() override;

private:
    Ref<Object> _start, _end, _blickTransform;
    Tween _move;
};

} // namespace Quillmere
