#pragma once

#include "engine/animation/Easing.h"

#include <string>
#include <vector>

namespace Engine {

// Course of one field while a state plays. The field is one of the object itself ("position.y", "scale",
// "rotation", "size.x", "active") or of a component ("CanvasGroup.alpha", "Image.color.a").
struct AnimatorTrack {
    std::string path; // of the object below the animator; empty for its own
    std::string field;
    bool relative = false;        // to the authored value, so that one track fits many objects
    std::vector<Curve::Key> keys; // before the first one it comes from where it was

    static void Describe(TypeBuilder& type);
};

// Calls a method of a component beside the animator.
struct AnimatorEvent {
    float time = 0;
    std::string call;

    static void Describe(TypeBuilder& type);
};

struct AnimatorState {
    std::string name;
    float length = 0; // 0 is as long as its tracks; it always lasts to its last event
    bool loop = false;
    std::string next; // follows at the end
    std::vector<AnimatorTrack> tracks;
    std::vector<AnimatorEvent> events; // in the order of their time

    static void Describe(TypeBuilder& type);
    float Length() const;
};

// Leads to a state when a trigger is set or a bool has the given value.
struct AnimatorTransition {
    std::string from; // empty for any
    std::string to;
    std::string trigger;
    std::string flag;
    bool is = true;

    static void Describe(TypeBuilder& type);
};

struct AnimatorLayer {
    std::string entry; // empty for the first state
    std::vector<AnimatorState> states;
    std::vector<AnimatorTransition> transitions;

    static void Describe(TypeBuilder& type);
    const AnimatorState* Find(std::string_view state) const;
};

// States and what leads from one to another; one controller serves any number of animators.
class AnimatorController : public Record {
public:
    std::vector<AnimatorLayer> layers;

    static void Describe(TypeBuilder& type);
    const AnimatorState* Find(std::string_view state) const; // in any layer
    void Check() const; // throws when it names states that it lacks, or times are out of order
};

} // namespace Engine
