/*
 * Holds an animation of a single UI property as a component whose settings are public fields, so
 * that they can be set before it runs. The static makers give back the component, Play sets it
 * going and Stop is the counterpart. Progress and state stay in private members, and other code
 * can ask for them just through IsPlaying. Calls that take an object reach its animations by
 * property, by id or all together.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Easing.h"
#include "engine/async/Scheduler.h"
#include "engine/base/Callback.h"
#include "engine/objects/Object.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"

namespace Quillmere {

// Each type but Color has makers that take plain floats for start and end. Color needs whole
// colours there, which is why the class has a second pair of from and to fields.
ENUM(UIAnimationType, PositionX, PositionY, ScaleX, ScaleY, RotationZ, Width, Height, Color, Alpha)
ENUM(UIAnimationLoop, None, Repeat, Reverse)
ENUM(UIAnimationStyle, Linear, EaseIn, EaseOut, Custom)

// Animates one property of an object and removes itself at the end. An object has at most one for each
// property: asking for another takes the one that runs. The makers return it unplayed:
//     UIAnimation::PositionX(tile, 40, 0.35f)->Play();
class UIAnimation : public Component {
public:
    std::string id;
    UIAnimationType type{};
    UIAnimationLoop loopType{};
    UIAnimationStyle style{};
    float duration = 0, startDelay = 0;
    bool startOnFirstFrame = false, useCurrentFrom = false, playOnStart = false;
    Curve animationCurve;
    float fromValue = 0, toValue = 0;
    // Color is also the name of a static maker, and inside the class that name hides the type, so
    // the type needs Engine:: in front.
    Engine::Color fromColor, toColor;
    bool destroyOnFinish = false;
    Callback<Ref<Object>> OnAnimationFinished;

    static void Describe(TypeBuilder& type);

    static Ref<UIAnimation> PositionX(const Ref<Object>& rect, float to, float seconds);
    // The number of arguments picks the form: in PositionX(tile, 0, 40, 0.35f) the 0 is the start,
    // while PositionX(tile, 40, 0.35f) names only the goal.
    static Ref<UIAnimation> PositionX(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> PositionY(const Ref<Object>& rect, float to, float seconds);
    static Ref<UIAnimation> PositionY(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> ScaleX(const Ref<Object>& rect, float to, float seconds);
    static Ref<UIAnimation> ScaleX(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> ScaleY(const Ref<Object>& rect, float to, float seconds);
    static Ref<UIAnimation> ScaleY(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> RotationZ(const Ref<Object>& rect, float to, float seconds);
    static Ref<UIAnimation> RotationZ(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> Height(const Ref<Object>& rect, float to, float seconds);
    static Ref<UIAnimation> Height(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> Width(const Ref<Object>& rect, float to, float seconds);
    static Ref<UIAnimation> Width(const Ref<Object>& rect, float from, float to, float seconds);
    static Ref<UIAnimation> Alpha(const Ref<Object>& object, float to, float seconds);
    static Ref<UIAnimation> Alpha(const Ref<Object>& object, float from, float to, float seconds);
    static Ref<UIAnimation> Color(const Ref<Graphic>& graphic, Engine::Color to, float seconds);
    static Ref<UIAnimation> Color(const Ref<Graphic>& graphic, Engine::Color from, Engine::Color to,
                                  float seconds);
    // Start and end are floats, so a colour does not fit through this call.
    static Ref<UIAnimation> CreateAnimation(UIAnimationType type, const Ref<Object>& object,
                                            bool useCurrentFrom, float from, float to, float seconds);
    // One result is enough for a property, but several animations of an object may share an id, so
    // the search by id gives a list.
    static Ref<UIAnimation> GetAnimation(const Ref<Object>& object, UIAnimationType type);
    static std::vector<Ref<UIAnimation>> GetAnimationsById(const Ref<Object>& object, const std::string& id);
    static void DestroyAllAnimations(const Ref<Object>& object);
    static void PlayAllById(const Ref<Object>& object, const std::string& id);
    static void StopAllById(const Ref<Object>& object, const std::string& id);

    void Play(bool destroyGameObjectOnFinish = false);
    void Stop();
    bool IsPlaying() const { return _isPlaying; }

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    bool SetUp();
    void Begin();
    // Unlike Begin it gives back a Routine, so it can wait over several frames.
    Routine BeginLater();
    void Finish();
    void Remove();
    float Current() const;
    void Apply(float time);
    float Eased(float time) const;

    bool _isPlaying = false, _isDestroyed = false, _destroyGameObjectOnFinish = false,
         _canvasGroupAdded = false;
    float _elapsedTime = 0;
    Routine _delay;
    Ref<Graphic> _graphic;
    Ref<CanvasGroup> _canvasGroup;
};

} // namespace Quillmere
