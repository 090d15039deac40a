/*
 * Animates one property of an object through a component placed on it. The static makers only
 * configure such a component through CreateAnimation; nothing moves until Play is called. Play
 * finds what the type needs, settles the start value and begins, at once or after a delay. From
 * then on OnFrame advances the time and Apply writes the eased value, until Finish loops or ends
 * the run. Removed animations are flagged, so that lookups by type or id pass them over.
 */
#include "ui/UIAnimation.h"

#include "engine/async/Clock.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void UIAnimation::Describe(TypeBuilder& builder) {
    FIELDS(builder.Base<Component>(), UIAnimation, id, type, loopType, style, duration, startDelay,
           startOnFirstFrame, useCurrentFrom, playOnStart, animationCurve, fromValue, toValue, fromColor,
           toColor, destroyOnFinish);
}

// The result is a list of its own, so callers can remove animations while walking it without
// disturbing the object's components.
static std::vector<Ref<UIAnimation>> AnimationsOf(const Ref<Object>& object) {
    std::vector<Ref<UIAnimation>> found;
    for (const auto& component : object->Components())
        if (auto* one = dynamic_cast<UIAnimation*>(component.get())) found.push_back(one);
    return found;
}

Ref<UIAnimation> UIAnimation::GetAnimation(const Ref<Object>& object, UIAnimationType type) {
    for (const auto& one : AnimationsOf(object))
        if (one->type == type && !one->_isDestroyed) return one;
    return {};
}

std::vector<Ref<UIAnimation>> UIAnimation::GetAnimationsById(const Ref<Object>& object,
                                                             const std::string& id) {
    auto found = AnimationsOf(object);
    // One id may belong to several animations, which lets PlayAllById and StopAllById drive them
    // as a group.
    std::erase_if(found, [&](const auto& one) { return one->id != id || one->_isDestroyed; });
    return found;
}

Ref<UIAnimation> UIAnimation::CreateAnimation(UIAnimationType type, const Ref<Object>& object,
                                              bool useCurrentFrom, float from, float to, float seconds) {
    // An animation of the same type is taken over rather than joined by a second one, as two would
    // write the same property each frame. What isn't set below, such as loopType, style and
    // startDelay, keeps its earlier value.
    auto animation = GetAnimation(object, type);
    if (!animation) animation = object->Add<UIAnimation>();
    animation->type = type;
    animation->destroyOnFinish = true;
    animation->duration = seconds;
    animation->useCurrentFrom = useCurrentFrom;
    animation->toValue = to;
    // With useCurrentFrom the from argument is ignored, and Play reads the start value instead.
    // That is why the shorter makers can pass 0.
    if (!useCurrentFrom) animation->fromValue = from;
    return animation;
}

Ref<UIAnimation> UIAnimation::PositionX(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::PositionX, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::PositionX(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::PositionX, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::PositionY(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::PositionY, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::PositionY(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::PositionY, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::ScaleX(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::ScaleX, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::ScaleX(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::ScaleX, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::ScaleY(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::ScaleY, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::ScaleY(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::ScaleY, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::RotationZ(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::RotationZ, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::RotationZ(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::RotationZ, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::Height(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::Height, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::Height(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::Height, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::Width(const Ref<Object>& rect, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::Width, rect, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::Width(const Ref<Object>& rect, float to, float seconds) {
    return CreateAnimation(UIAnimationType::Width, rect, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::Alpha(const Ref<Object>& object, float to, float seconds) {
    return CreateAnimation(UIAnimationType::Alpha, object, true, 0, to, seconds);
}
Ref<UIAnimation> UIAnimation::Alpha(const Ref<Object>& object, float from, float to, float seconds) {
    return CreateAnimation(UIAnimationType::Alpha, object, false, from, to, seconds);
}
Ref<UIAnimation> UIAnimation::Color(const Ref<Graphic>& graphic, Engine::Color to, float seconds) {
    auto animation = Color(graphic, {}, to, seconds);
    // Set after the longer maker has switched it off. The empty start colour passed above is then
    // replaced by the graphic's own when Play runs.
    animation->useCurrentFrom = true;
    return animation;
}
Ref<UIAnimation> UIAnimation::Color(const Ref<Graphic>& graphic, Engine::Color from, Engine::Color to,
                                    float seconds) {
    // The 0 and 1 have no effect on a colour, since Apply blends fromColor and toColor instead.
    auto animation = CreateAnimation(UIAnimationType::Color, &graphic->Host(), false, 0, 1, seconds);
    animation->fromColor = from;
    animation->toColor = to;
    return animation;
}

void UIAnimation::DestroyAllAnimations(const Ref<Object>& object) {
    for (const auto& one : AnimationsOf(object)) one->Remove();
}

void UIAnimation::PlayAllById(const Ref<Object>& object, const std::string& id) {
    for (const auto& one : GetAnimationsById(object, id)) one->Play();
}

void UIAnimation::StopAllById(const Ref<Object>& object, const std::string& id) {
    for (const auto& one : GetAnimationsById(object, id)) one->Stop();
}

void UIAnimation::Remove() {
    // A second call ends here, so DestroyAllAnimations may meet an animation that is already
    // removed.
    if (std::exchange(_isDestroyed, true)) return;
    Stop();
    // Only a group that SetUp added is taken away; one that was there before stays.
    if (_canvasGroupAdded && _canvasGroup) Object::DestroyComponent(_canvasGroup);
    Object::DestroyComponent(this);
}

bool UIAnimation::SetUp() {
    if (type == UIAnimationType::Color) _graphic = Get<Graphic>();
    if (type == UIAnimationType::Alpha) {
        _canvasGroup = Get<CanvasGroup>();
        if (!_canvasGroup) {
            _canvasGroup = Host().Add<CanvasGroup>();
            // The group is there for its alpha alone and shouldn't change how touches are handled.
            _canvasGroup->blocksTouches = false;
            _canvasGroupAdded = true;
        }
    }
    // The comparison takes in each type declared up to PositionY, so the order of that enum
    // matters here. Scale, rotation and alpha work on objects without a rect.
    bool needsRect = type <= UIAnimationType::PositionY || type == UIAnimationType::Width ||
                     type == UIAnimationType::Height;
    return type == UIAnimationType::Color ? _graphic.Present() : !needsRect || Host().IsRect();
}

float UIAnimation::Current() const {
    switch (type) {
    case UIAnimationType::PositionX: return Host().AnchoredPosition().x;
    case UIAnimationType::PositionY: return Host().AnchoredPosition().y;
    case UIAnimationType::ScaleX: return Host().Scale().x;
    case UIAnimationType::ScaleY: return Host().Scale().y;
    case UIAnimationType::RotationZ: return Host().Rotation();
    case UIAnimationType::Width: return Host().Size().x;
    case UIAnimationType::Height: return Host().Size().y;
    // Relies on SetUp having found or added the group, so Play calls SetUp first.
    case UIAnimationType::Alpha: return _canvasGroup->alpha;
    case UIAnimationType::Color: break;
    }
    return 0;
}

void UIAnimation::Play(bool destroyGameObjectOnFinish) {
    _destroyGameObjectOnFinish = destroyGameObjectOnFinish;
    // Without the graphic or rect that the type needs, nothing starts and no finish is reported.
    if (!SetUp()) return;
    // Read at play time, not at creation: an animation made at x = 10 and played at x = 40 starts
    // from 40. This comes before the delay, so movement during the delay isn't taken into account.
    if (useCurrentFrom) {
        if (type == UIAnimationType::Color)
            fromColor = _graphic->color;
        else
            fromValue = Current();
    }
    // Shows the start value during the delay as well. With a duration of 0, time 0 already counts
    // as the end.
    if (startOnFirstFrame) Apply(0);
    // A delay still running from an earlier Play would otherwise begin this run a second time.
    _delay.Stop();
    if (startDelay > 0)
        _delay = BeginLater();
    else
        Begin();
}

// The property stays where it is and OnAnimationFinished isn't called. A later Play starts from
// time 0 and doesn't resume.
void UIAnimation::Stop() {
    _delay.Stop();
    _isPlaying = false;
}

void UIAnimation::Begin() {
    _isPlaying = true;
    _elapsedTime = 0;
}

Routine UIAnimation::BeginLater() {
    co_await Seconds(startDelay);
    Begin();
}

void UIAnimation::OnStart() {
    if (playOnStart) Play();
}

void UIAnimation::OnFrame() {
    if (!_isPlaying) return;
    // Time moves on before the value is written, so the exact start value appears only if Play
    // applied it.
    _elapsedTime += Clock::Delta();
    Apply(_elapsedTime);
    constexpr float rounding = 1e-4f;
    // Apply has run by now, so the end value is in place before Finish acts.
    if (_elapsedTime + rounding >= duration) Finish();
}

void UIAnimation::Finish() {
    _isPlaying = false;
    if (loopType == UIAnimationLoop::Repeat) return Play();
    if (loopType == UIAnimationLoop::Reverse) {
        // The swapped values are the start from now on and must not be overwritten by a fresh
        // reading. A run from 0 to 1 is followed by one from 1 to 0, then 0 to 1 again.
        useCurrentFrom = false;
        std::swap(fromValue, toValue);
        std::swap(fromColor, toColor);
        return Play();
    }
    if (destroyOnFinish) Remove();
    // Looping runs have returned above, so they never report a finish. The call comes before the
    // object is destroyed, so that listeners are handed it first.
    OnAnimationFinished(&Host());
    if (_destroyGameObjectOnFinish) Host().Destroy();
}

float UIAnimation::Eased(float time) const {
    float t = duration > 0 ? std::min(time / duration, 1.0f) : 1;
    // Uses the same margin as OnFrame, so the last frame lands on the end and not just short of
    // it. With a duration of 0.3, a time of 0.29995 gives t = 1.
    if (duration > 0 && time + 1e-4f >= duration) t = 1;
    switch (style) {
    case UIAnimationStyle::EaseIn: return Ease(Easing::InCubic, t);
    case UIAnimationStyle::EaseOut: return Ease(Easing::OutCubic, t);
    case UIAnimationStyle::Custom: return animationCurve.At(t);
    case UIAnimationStyle::Linear: break;
    }
    return t;
}

void UIAnimation::Apply(float time) {
    // Each type writes one axis and reads the other back from the object, so animations of x and y
    // can run side by side.
    float eased = Eased(time), value = Lerp(fromValue, toValue, eased);
    Object& object = Host();
    switch (type) {
    case UIAnimationType::PositionX: return object.SetAnchoredPosition({value, object.AnchoredPosition().y});
    case UIAnimationType::PositionY: return object.SetAnchoredPosition({object.AnchoredPosition().x, value});
    case UIAnimationType::ScaleX: return object.SetScale({value, object.Scale().y});
    case UIAnimationType::ScaleY: return object.SetScale({object.Scale().x, value});
    case UIAnimationType::RotationZ: return object.SetRotation(value);
    case UIAnimationType::Width: return object.SetSize({value, object.Size().y});
    case UIAnimationType::Height: return object.SetSize({object.Size().x, value});
    case UIAnimationType::Alpha: _canvasGroup->alpha = value; return;
    case UIAnimationType::Color:
        // A custom curve may leave the range from 0 to 1; the clamp keeps the colour between its
        // two ends.
        _graphic->color = Lerp(fromColor, toColor, std::clamp(eased, 0.0f, 1.0f));
        return;
    }
}

} // namespace Quillmere
