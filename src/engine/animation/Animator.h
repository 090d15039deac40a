#pragma once

#include "engine/animation/AnimatorController.h"
#include "engine/objects/Object.h"

#include <map>

namespace Engine {

struct OwnField;

// Plays the states of a controller on the objects below it. Its events drive the game's flow, so they
// fire once each, also on long frames and without a screen. Each activation begins with the entry states.
class Animator : public Component {
public:
    Shared<AnimatorController> controller;
    float speed = 1;
    bool real = false; // not scaled with game time

    static void Describe(TypeBuilder& type);
    // Throws when code on an object awaits an event that no clip of it fires, or when its controller
    // does not hold together.
    static void CheckAwaitedEvents(Object& root);

    void Play(std::string_view state); // from its beginning, in whichever layer has it
    void SetTrigger(std::string_view trigger);
    void SetBool(const std::string& flag, bool value);
    bool IsIn(std::string_view state) const;
    float ClipLength(std::string_view state) const; // 0 when there is none

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Animators;

    struct Binding {
        const AnimatorTrack* track;
        Ref<Object> object;
        const OwnField* own = nullptr; // of the object itself, else:
        Ref<Component> component = {};
        void* value = nullptr; // in the component
        ValueKind kind = ValueKind::Float;
        int channel = 0; // of a vector or a colour; -1 is all of them
        float rest = 0, start = 0;
        bool Present() const { return object && (!value || component); }
    };
    struct Leftover {
        Binding* binding;
        float time; // in its clip
    };
    struct Playing {
        const AnimatorLayer* layer;
        const AnimatorState* state = nullptr;
        float time = 0;
        std::size_t events = 0; // that have fired
        int entries = 0;        // hooks and events may begin a state anew, even the same
        std::vector<Binding*> tracks = {};
        std::vector<Leftover> leftovers = {}; // of clips that were cut off
    };

    void Begin();
    void Bind();
    Binding BindTrack(const AnimatorTrack& track) const;
    static void KeepLeftovers(Playing& playing, const AnimatorState& next);
    void Enter(Playing& playing, const AnimatorState* state);
    void Step(float seconds);
    void StepLayer(Playing& playing, float seconds);
    void Follow(Playing& playing); // a transition, when one is open
    static void Apply(const Binding& binding, float time);
    static void ApplyTracks(const Playing& playing);
    static void StepLeftovers(Playing& playing, float seconds);
    void FireEvents(Playing& playing);
    static float Get(const Binding& binding);
    static void Set(const Binding& binding, float value);

    std::vector<Binding> _bindings;
    std::vector<Playing> _layers;
    std::map<std::string, bool, std::less<>> _flags;
    std::vector<std::string> _triggers, _dueTriggers; // set since the last step; those of this step
    Shared<AnimatorController> _bound;                // the bindings and layers point into it
    bool _stepping = false;
};

} // namespace Engine
