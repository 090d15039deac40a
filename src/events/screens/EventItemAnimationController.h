#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"

#include <optional>

namespace Quillmere {

// A copy of a collected item that pops up and flies into a picture: a balloon.
class EventItemAnimationController : public Component {
public:
    static void Describe(TypeBuilder& type);

    virtual void Initialize();
    virtual void Dispose();
    void SetIcon(const Shared<Sprite>& sprite) { _iconImage->sprite = sprite; }
    Task<> ShowAsync(float delay);
    Task<> HideAsync(Vector2 endPoint); // in world units
    void ForceStop();
    void ResetView();

    float ShowDuration() const { return _showDuration; }
    float HideDuration() const { return _hideDuration; }
    float TotalDuration() const { return _showDuration + _hideDuration; }

private:
    Ref<Image> _iconImage;
    float _height = 0; // how far its way bends upwards
    Ref<Animator> _animator;
    Tween _moveTween;
    std::optional<Vector2> _startPosition;
    float _showDuration = 0, _hideDuration = 0;
    int _shows = 0;
};

} // namespace Quillmere
