#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

// Base of short messages that grow, wait, and shrink again, at a touch at once.
class Bubble : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    virtual void Hide() = 0;

protected:
    Tween Grow(float seconds, float wait); // hides itself after the wait
    Tween Shrink(float seconds);
    void Stop(); // whatever runs
    void OnFrame() override;
    void OnDisable() override;

    Vector2 _startScale{1, 1}; // when it is grown

private:
    Tween _scale, _wait;
};

} // namespace Quillmere
