#pragma once

#include "engine/animation/Tween.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

// A piece of the daily puzzle that can glide to another place.
class BoardCell : public UIMonoBehaviour {
public:
    int StartColumnIndex = 0, StartRowIndex = 0; // where it stood when an authored board was laid out

    static void Describe(TypeBuilder& type) { type.Base<UIMonoBehaviour>(); }
    // One that does not show is there at once.
    void Move(Vector2 toPos, Callback<Ref<Object>> animFinished, float startDelay = 0);

protected:
    static float MoveDuration();

    Vector2 _position; // where it stands, or is on its way to

private:
    void Land();
};

} // namespace Quillmere
