/*
 * Changes values over time, one step a frame. The static makers put a State into the list in
 * Tweens, and the handle they return shares that State, so the setters still shape it before its
 * first step. Step advances each tween, and Finish then makes the end call and releases whoever
 * awaits it. Kill and Complete only mark a tween as over and leave the finishing to Step, so an
 * end call comes from the frame loop and not from inside them.
 */
#include "engine/animation/Tween.h"

#include "engine/async/Clock.h"
#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/async/Scheduler.h"
#include "engine/base/App.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"

#include <algorithm>
#include <cmath>

namespace Engine {

struct Tween::State {
    LifeRef target;
    std::function<void()> begin;      // reads where it starts from
    std::function<void(float)> apply; // progress, already eased
    float seconds = 0, delay = 0;
    double elapsed = 0; // endless ones run for days
    Easing easing = Easing::OutQuad;
    Curve curve;
    int loops = 1;
    // over stops the advance, while killed also holds back the end call. A tween that is over
    // stays in the list until done is finished too.
    bool backAndForth = false, real = false, begun = false, over = false, killed = false;
    std::string id;
    Action end;
    std::shared_ptr<TaskResult<void>> done = std::make_shared<TaskResult<void>>();

    void Apply(float progress) {
        // A curve with keys takes the place of the easing.
        apply(curve.keys.empty() ? Engine::Ease(easing, progress) : curve.At(progress));
    }
};

namespace {

using StatePtr = std::shared_ptr<Tween::State>;

class Tweens {
public:
    Tweens() {
        Part<FrameLoop>().Add(Phase::Tweens, [this] { Step(); });
    }
    // Dropped by name, as a tween and the task that awaits it hold each other.
    ~Tweens() {
        // The list is emptied first, so that whatever runs during the drop finds no tweens in it.
        for (const StatePtr& tween : std::exchange(running, {})) tween->done->Drop();
    }
    std::vector<StatePtr> running;

private:
    void Step() {
        // Tweens started during this step lie beyond this count and wait for the next one. The
        // loop goes by index because adding them may move the vector's storage.
        std::size_t present = running.size();
        for (std::size_t i = 0; i < present; ++i) {
            StatePtr tween = running[i]; // calls may start others
            if (!tween->over) {
                // Stays true if Advance throws, so a tween whose calls fail is ended rather than
                // tried again every frame.
                bool failed = true;
                Guarded("tween", [&] {
                    Advance(*tween);
                    failed = false;
                });
                tween->over |= failed;
            }
            if (tween->over) Finish(*tween);
        }
        // A tween that was killed after its turn in this step is over but not finished. It stays
        // for the next step, where Finish releases its awaiter.
        std::erase_if(running, [](const StatePtr& tween) { return tween->over && tween->done->Finished(); });
    }

    static void Advance(Tween::State& tween) {
        // The target is checked before any call, as begin and apply dereference it.
        if (!tween.target.Get()) {
            tween.over = tween.killed = true;
            return;
        }
        tween.elapsed += tween.real ? Clock::RealDelta() : Clock::Delta();
        double time = tween.elapsed - tween.delay;
        if (time < 0) return;
        // The start value is read only once the delay has passed, so changes made to the target in
        // the meantime count.
        if (!std::exchange(tween.begun, true) && tween.begin) tween.begin();

        // Without a length all loops count as done at once, so the tween ends in its first step
        // after the delay.
        double passes = tween.seconds > 0 ? time / tween.seconds : std::max(tween.loops, 1);
        constexpr double rounding = 1e-4; // of summed frames
        // With a negative count this is never true, and the tween runs until it is killed or its
        // target goes.
        bool over = tween.loops >= 0 && passes >= tween.loops - rounding;
        // The last pass is named outright, as passes may have run beyond it after a long frame.
        double pass = over ? tween.loops - 1 : std::floor(passes);
        float progress = over ? 1 : static_cast<float>(passes - pass);
        // Odd passes run backwards. With 0.5 s a pass and 0.6 s elapsed, passes is 1.2, so pass 1
        // is at 0.2 and 0.8 is applied.
        tween.Apply(tween.backAndForth && std::fmod(pass, 2) == 1 ? 1 - progress : progress);
        tween.over |= over; // the call may have ended it itself
    }

    static void Finish(Tween::State& tween) {
        // The end call comes before done is finished, so an awaiting task goes on after it. A
        // killed tween skips the call but still finishes, or its awaiter would wait for ever.
        if (tween.done->Finished()) return;
        if (!tween.killed) Guarded("end of a tween", tween.end);
        tween.done->Finish();
    }
};

template <class T, class Get, class Set>
Tween Start(Ref<T> target, float seconds, auto to, Get get, Set set) {
    auto state = std::make_shared<Tween::State>();
    state->target = target.Lifetime();
    state->seconds = seconds;
    // Shared by the two lambdas: begin writes the start value and apply reads it, so begin has to
    // run first.
    auto from = std::make_shared<decltype(to)>();
    state->begin = [=] { *from = get(*target); };
    state->apply = [=](float t) { set(*target, Lerp(*from, to, t)); };
    // The list holds the state, which is why the tween runs on when the handle is thrown away.
    Part<Tweens>().running.push_back(state);
    return Tween(state);
}

} // namespace

Tween Tween::Move(Ref<Object> object, Vector2 world, float seconds) {
    return Start(
        object, seconds, world, [](Object& one) { return one.WorldPosition(); },
        [](Object& one, Vector2 value) { one.SetWorldPosition(value); });
}
Tween Tween::MoveLocal(Ref<Object> object, Vector2 position, float seconds) {
    return Start(
        object, seconds, position, [](Object& one) { return one.LocalPosition(); },
        [](Object& one, Vector2 value) { one.SetLocalPosition(value); });
}
Tween Tween::Anchor(Ref<Object> object, Vector2 position, float seconds) {
    return Start(
        object, seconds, position, [](Object& one) { return one.AnchoredPosition(); },
        [](Object& one, Vector2 value) { one.SetAnchoredPosition(value); });
}
Tween Tween::AnchorX(Ref<Object> object, float x, float seconds) {
    return Start(
        object, seconds, x, [](Object& one) { return one.AnchoredPosition().x; },
        [](Object& one, float value) { one.SetAnchoredPosition({value, one.AnchoredPosition().y}); });
}
Tween Tween::AnchorY(Ref<Object> object, float y, float seconds) {
    return Start(
        object, seconds, y, [](Object& one) { return one.AnchoredPosition().y; },
        [](Object& one, float value) { one.SetAnchoredPosition({one.AnchoredPosition().x, value}); });
}
Tween Tween::Scale(Ref<Object> object, Vector2 scale, float seconds) {
    return Start(
        object, seconds, scale, [](Object& one) { return one.Object::Scale(); },
        [](Object& one, Vector2 value) { one.SetScale(value); });
}
Tween Tween::Rotate(Ref<Object> object, float degrees, float seconds) {
    return Start(
        object, seconds, degrees, [](Object& one) { return one.Rotation(); },
        [](Object& one, float value) { one.SetRotation(value); });
}
Tween Tween::Size(Ref<Object> object, Vector2 size, float seconds) {
    return Start(
        object, seconds, size, [](Object& one) { return one.Object::Size(); },
        [](Object& one, Vector2 value) { one.SetSize(value); });
}
Tween Tween::Tint(Ref<Graphic> graphic, Color color, float seconds) {
    return Start(
        graphic, seconds, color, [](Graphic& one) { return one.color; },
        [](Graphic& one, Color value) { one.color = value; });
}
Tween Tween::Fade(Ref<Graphic> graphic, float alpha, float seconds) {
    return Start(
        graphic, seconds, alpha, [](Graphic& one) { return one.color.a; },
        [](Graphic& one, float value) { one.color.a = value; });
}
Tween Tween::Fade(Ref<CanvasGroup> group, float alpha, float seconds) {
    return Start(
        group, seconds, alpha, [](CanvasGroup& one) { return one.alpha; },
        [](CanvasGroup& one, float value) { one.alpha = value; });
}

// The start is given, so there is no begin to run, and the course is linear unless Ease or With
// changes it. The owner must not be null, as its lifetime is read at once.
Tween Tween::Value(const Entity* owner, float from, float to, float seconds, std::function<void(float)> set) {
    auto state = std::make_shared<State>();
    state->target = owner->Lifetime();
    state->seconds = seconds;
    state->easing = Easing::Linear;
    state->apply = [=](float t) { set(Lerp(from, to, t)); };
    Part<Tweens>().running.push_back(state);
    return Tween(state);
}

Tween Tween::Wait(const Entity* owner, float seconds, std::function<void()> call) {
    // An empty setter leaves only the timing, so Delay, Real and Kill work here as on other
    // tweens.
    Tween tween = Value(owner, 0, 1, seconds, [](float) {});
    if (call) tween.OnEnd(Action(owner, std::move(call)));
    return tween;
}

// This and the setters below write to the shared state without a check, so they need a handle that
// came from one of the makers.
Tween& Tween::Ease(Easing easing) {
    _state->easing = easing;
    return *this;
}
Tween& Tween::With(Curve curve) {
    _state->curve = std::move(curve);
    return *this;
}
Tween& Tween::Delay(float seconds) {
    _state->delay = seconds;
    return *this;
}
Tween& Tween::Loops(int count, bool backAndForth) {
    _state->loops = count;
    _state->backAndForth = backAndForth;
    return *this;
}
Tween& Tween::Real() {
    _state->real = true;
    return *this;
}
Tween& Tween::Id(std::string id) {
    _state->id = std::move(id);
    return *this;
}
Tween& Tween::OnEnd(Action call) {
    // Replaces an earlier call; for Wait that is the call it was given.
    _state->end = std::move(call);
    return *this;
}

bool Tween::IsActive() const { return _state && !_state->over; }

void Tween::Kill() const {
    if (IsActive()) _state->over = _state->killed = true;
}

void Tween::Complete() const {
    // When the target is gone there is nothing to apply to, so it ends as killed and without its
    // end call.
    if (!IsActive() || !_state->target.Get()) return Kill();
    // A tween that has not had its first step still needs its start value, as apply blends from
    // it.
    if (!std::exchange(_state->begun, true) && _state->begin) _state->begin();
    // Set before the value is applied, so that a setter which calls Kill or Complete on this tween
    // changes nothing more.
    _state->over = true;
    // An even number of passes back and forth ends where it began, as in the last step of Advance:
    // two loops end at 0, three at 1.
    _state->Apply(_state->backAndForth && _state->loops % 2 == 0 ? 0 : 1);
}

void Tween::KillAll(const std::string& id) {
    // Kill only sets flags, so the list does not change under the loop.
    for (const StatePtr& tween : Part<Tweens>().running)
        if (tween->id == id) Tween(tween).Kill();
}

void Tween::KillAll(const Ref<Object>& target) {
    for (const StatePtr& tween : Part<Tweens>().running) {
        auto* component = dynamic_cast<Component*>(tween->target.Get());
        // A tween of a graphic or a canvas group has the component as its target, so it is matched
        // through the object that hosts it.
        if (tween->target == target.Lifetime() || (component && &component->Host() == target.Find()))
            Tween(tween).Kill();
    }
}

// The awaiter takes the shared result and not the handle, so a temporary handle can be awaited.
Task<>::Awaiter Tween::operator co_await() const { return Task<>::Awaiter(_state ? _state->done : nullptr); }

} // namespace Engine
