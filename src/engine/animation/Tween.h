#pragma once

#include "engine/animation/Easing.h"
#include "engine/async/Task.h"
#include "engine/base/Callback.h"
#include "engine/objects/Object.h"

#include <functional>
#include <string>

namespace Engine {

class CanvasGroup;
class Graphic;

// A change over time, from the value that is there when it begins. This is a handle: the tween runs
// on without it. It begins in the next step, ends quietly when its target goes, and its end never
// runs inside the call that started it.
//     Tween::Scale(tile, {1, 1}, 0.2f).Ease(Easing::OutBack).OnEnd(Action(this, &Tile::Landed));
//     co_await Tween::Fade(panel, 0, 0.25f);
// A sequence is a task that awaits one after the other.
class Tween {
public:
    Tween() = default;

    static Tween Move(Ref<Object> object, Vector2 world, float seconds);
    static Tween MoveLocal(Ref<Object> object, Vector2 position, float seconds);
    static Tween Anchor(Ref<Object> object, Vector2 position, float seconds);
    static Tween AnchorX(Ref<Object> object, float x, float seconds);
    static Tween AnchorY(Ref<Object> object, float y, float seconds);
    static Tween Scale(Ref<Object> object, Vector2 scale, float seconds);
    static Tween Rotate(Ref<Object> object, float degrees, float seconds);
    static Tween Size(Ref<Object> object, Vector2 size, float seconds);
    static Tween Tint(Ref<Graphic> graphic, Color color, float seconds);
    static Tween Fade(Ref<Graphic> graphic, float alpha, float seconds);
    static Tween Fade(Ref<CanvasGroup> group, float alpha, float seconds);
    // Any value; it ends with its owner.
    static Tween Value(const Entity* owner, float from, float to, float seconds,
                       std::function<void(float)> set);
    // Nothing but time, and then a call.
    static Tween Wait(const Entity* owner, float seconds, std::function<void()> call = {});

    Tween& Ease(Easing easing);
    Tween& With(Curve curve);
    Tween& Delay(float seconds);
    Tween& Loops(int count, bool backAndForth = false); // -1 for ever
    Tween& Real();                                      // not scaled with game time
    Tween& Id(std::string id);
    Tween& OnEnd(Action call); // not when it is killed

    bool IsActive() const;
    void Kill() const;     // stays where it is; who awaits it goes on in the next step
    void Complete() const; // jumps to its end, which is told in the next step
    static void KillAll(const std::string& id);
    static void KillAll(const Ref<Object>& target);

    Task<>::Awaiter operator co_await() const;

    struct State;
    explicit Tween(std::shared_ptr<State> state) : _state(std::move(state)) {}

private:
    std::shared_ptr<State> _state;
};

} // namespace Engine
