/*
 * Describes the data that Animator plays and holds its look-ups, its length rule and its checks.
 * Find hands out pointers into the state lists, which Animator keeps while playing, so the lists
 * must not change meanwhile. Animator::CheckAwaitedEvents runs Check, which throws on names and
 * times that playing relies on.
 */
#include "engine/animation/AnimatorController.h"

#include "engine/data/DataError.h"
#include "engine/data/TypeRegistry.h"

#include <algorithm>

namespace Engine {

void AnimatorTrack::Describe(TypeBuilder& type) {
    type.Field("path", &AnimatorTrack::path)
        .Field("field", &AnimatorTrack::field)
        .Field("relative", &AnimatorTrack::relative)
        .Field("keys", &AnimatorTrack::keys);
}

void AnimatorEvent::Describe(TypeBuilder& type) {
    type.Field("time", &AnimatorEvent::time).Field("call", &AnimatorEvent::call);
}

void AnimatorState::Describe(TypeBuilder& type) {
    type.Field("name", &AnimatorState::name)
        .Field("length", &AnimatorState::length)
        .Field("loop", &AnimatorState::loop)
        .Field("next", &AnimatorState::next)
        .Field("tracks", &AnimatorState::tracks)
        .Field("events", &AnimatorState::events);
}

void AnimatorTransition::Describe(TypeBuilder& type) {
    type.Field("from", &AnimatorTransition::from)
        .Field("to", &AnimatorTransition::to)
        .Field("trigger", &AnimatorTransition::trigger)
        .Field("flag", &AnimatorTransition::flag)
        .Field("is", &AnimatorTransition::is);
}

void AnimatorLayer::Describe(TypeBuilder& type) {
    type.Field("entry", &AnimatorLayer::entry)
        .Field("states", &AnimatorLayer::states)
        .Field("transitions", &AnimatorLayer::transitions);
}

void AnimatorController::Describe(TypeBuilder& type) {
    type.Base<Record>().Field("layers", &AnimatorController::layers);
}

// A set length wins over the keys, but a later event stretches it so that it can still fire. With
// no length, a last key at 0.8 and an event at 1 give 1; with a length of 0.5 and no event, the
// same track is cut at 0.5.
float AnimatorState::Length() const {
    float end = length;
    for (const auto& track : tracks)
        if (length <= 0 && !track.keys.empty()) end = std::max(end, track.keys.back().time);
    for (const auto& event : events) end = std::max(end, event.time);
    return end;
}

const AnimatorState* AnimatorLayer::Find(std::string_view state) const {
    auto found = std::ranges::find(states, state, &AnimatorState::name);
    return found == states.end() ? nullptr : &*found;
}

// A name used in two layers gives the state of the earlier layer.
const AnimatorState* AnimatorController::Find(std::string_view state) const {
    for (const auto& layer : layers)
        if (auto* found = layer.Find(state)) return found;
    return nullptr;
}

void AnimatorController::Check() const {
    for (const AnimatorLayer& layer : layers) {
        auto known = [&](const std::string& state) {
            // An empty name is allowed, as it stands for no next state, any source or the default
            // entry. Names are sought in their own layer, since a transition cannot cross to
            // another.
            if (!state.empty() && !layer.Find(state))
                throw DataError("its animator leads to a state \"" + state + "\" that its layer lacks");
        };
        known(layer.entry);
        for (const AnimatorTransition& way : layer.transitions) known(way.from), known(way.to);
        for (const AnimatorState& state : layer.states) {
            known(state.next);
            // Animator looks for keys by binary search and stops at the first event not yet due,
            // so both need rising times. Equal times pass.
            bool inOrder = std::ranges::is_sorted(state.events, {}, &AnimatorEvent::time);
            for (const AnimatorTrack& track : state.tracks)
                inOrder = inOrder && std::ranges::is_sorted(track.keys, {}, &Curve::Key::time);
            if (!inOrder) throw DataError("times are out of order in its state \"" + state.name + "\"");
        }
    }
}

} // namespace Engine
