/*
 * Moves fields of objects along keyed curves and calls component methods at set times. Animators
 * steps whatever is switched on; in Step, a layer first takes an open transition (Follow), then
 * StepLayer advances its clip, applies the tracks and fires due events. Bind resolves tracks to
 * objects and fields once for a controller, and Enter picks the new state's share of these
 * bindings. Setters and events can run code that begins another state, so the loops over tracks
 * and events compare playing.entries before they go on.
 */
#include "engine/animation/Animator.h"

#include "engine/async/Clock.h"
#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/data/Log.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace Engine {

// Steps all animators, in the order in which they were switched on.
class Animators {
public:
    Animators() {
        Part<FrameLoop>().Add(Phase::Clips, [this] {
            // The count is taken before the loop, so an animator switched on during this pass is
            // appended and waits for the next frame. Going by index keeps the loop valid when that
            // append moves the vector's memory.
            std::size_t present = running.size();
            for (std::size_t i = 0; i < present; ++i)
                if (auto* one = running[i].Find())
                    one->Step((one->real ? Clock::RealDelta() : Clock::Delta()) * one->speed);
            // Empty places can go now that no index is in use. They come from OnDisable, which
            // blanks an entry instead of removing it.
            std::erase(running, nullptr);
        });
    }
    std::vector<Ref<Animator>> running;
};

// What a clip can move of an object itself.
struct OwnField {
    std::string_view name;
    float (*get)(const Object& object);
    void (*set)(Object& object, float value);
    ValueKind kind = ValueKind::Float;
};

namespace {

constexpr float Rounding = 1e-4f; // frames do not add up to an authored time exactly

// Setters for one axis read the other back, so that two tracks can move x and y apart. "scale"
// reads x but sets both axes. BindTrack compares the whole field text with these names before it
// looks at components.
const OwnField OwnFields[] = {
    {"position.x", [](const Object& one) { return one.AnchoredPosition().x; },
     [](Object& one, float value) { one.SetAnchoredPosition({value, one.AnchoredPosition().y}); }},
    {"position.y", [](const Object& one) { return one.AnchoredPosition().y; },
     [](Object& one, float value) { one.SetAnchoredPosition({one.AnchoredPosition().x, value}); }},
    {"scale", [](const Object& one) { return one.Scale().x; },
     [](Object& one, float value) { one.SetScale(value); }},
    {"scale.x", [](const Object& one) { return one.Scale().x; },
     [](Object& one, float value) { one.SetScale({value, one.Scale().y}); }},
    {"scale.y", [](const Object& one) { return one.Scale().y; },
     [](Object& one, float value) { one.SetScale({one.Scale().x, value}); }},
    {"rotation", [](const Object& one) { return one.Rotation(); },
     [](Object& one, float value) { one.SetRotation(value); }},
    {"size.x", [](const Object& one) { return one.SizeDelta().x; },
     [](Object& one, float value) { one.SetSizeDelta({value, one.SizeDelta().y}); }},
    {"size.y", [](const Object& one) { return one.SizeDelta().y; },
     [](Object& one, float value) { one.SetSizeDelta({one.SizeDelta().x, value}); }},
    {"active", [](const Object& one) { return one.IsSwitchedOn() ? 1.0f : 0.0f; },
     [](Object& one, float value) { one.SetActive(value > 0); }, ValueKind::Bool},
};

// Absent when a clip cannot move the value, or not as a whole, or when it has no such part.
std::optional<int> ChannelOf(ValueKind kind, std::string_view part) {
    switch (kind) {
    case ValueKind::Bool:
    case ValueKind::Int:
    case ValueKind::Enum:
    // A single value has no parts, so "x" after it is refused and the channel is 0.
    case ValueKind::Float: return part.empty() ? std::optional(0) : std::nullopt;
    case ValueKind::Vector:
        if (part.empty()) return -1;
        [[fallthrough]];
    case ValueKind::Colour: {
        std::string_view parts = kind == ValueKind::Colour ? "rgba" : "xy";
        // The size test matters because find would accept an empty part at place 0 and also "xy"
        // as a whole. With it, "b" of a colour gives channel 2, and a colour without a part is
        // refused.
        auto place = part.size() == 1 ? parts.find(part) : parts.npos;
        return place == parts.npos ? std::nullopt : std::optional(static_cast<int>(place));
    }
    default: return std::nullopt;
    }
}

} // namespace

void Animator::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("controller", &Animator::controller)
        .Field("speed", &Animator::speed)
        .Field("real", &Animator::real);
}

void Animator::CheckAwaitedEvents(Object& root) {
    if (auto animator = root.Get<Animator>(); animator && animator->controller) animator->controller->Check();
    for (const auto& component : root.Components()) {
        // Walks up the base types too, so an event awaited by a base class is also required of
        // objects with a derived component.
        for (auto* type = &TypeRegistry::Instance().Of(*component); type; type = type->base)
            for (const AwaitedEvent& awaited : type->awaits) {
                auto animator = root.Get<Animator>();
                // The animator must sit on the same object as the waiting component. When several
                // layers have a state of this name, the first one found is the one examined.
                auto* state =
                    animator && animator->controller ? animator->controller->Find(awaited.state) : nullptr;
                if (!state || std::ranges::find(state->events, awaited.method, &AnimatorEvent::call) ==
                                  state->events.end())
                    throw DataError(fmt::format("{}: {} waits for {}, which no clip calls in state \"{}\"",
                                                root.Path(), type->name, awaited.method, awaited.state));
            }
    }
    for (int i = 0; i < root.ChildCount(); ++i) CheckAwaitedEvents(*root.Child(i));
}

void Animator::OnEnable() {
    Part<Animators>().running.push_back(this);
    // Triggers set while the animator was off are dropped here. Flags are cleared in OnDisable
    // instead, so a SetBool made before switching on still counts.
    _triggers.clear();
    Begin();
}

void Animator::OnDisable() {
    auto& running = Part<Animators>().running; // perhaps just being stepped, so that nothing may move up
    std::replace(running.begin(), running.end(), Ref<Animator>(this), Ref<Animator>());
    _flags.clear();
}

void Animator::Begin() {
    // Binding rebuilds _layers and _bindings, to which a running Step still holds references. A
    // controller changed in the middle of a step is therefore bound at the start of the next one.
    if (controller != _bound && !_stepping) Bind();
    for (Playing& playing : _layers) {
        playing.tracks.clear(); // what it did before it was switched off is over
        playing.leftovers.clear();
        // An entry name that is empty or unknown falls back to the first state, and a layer
        // without states stays idle.
        auto* entry = playing.layer->Find(playing.layer->entry);
        Enter(playing, entry ? entry : playing.layer->states.empty() ? nullptr : &playing.layer->states[0]);
    }
}

void Animator::Bind() {
    _layers.clear();
    _bindings.clear();
    _bound = controller;
    if (!_bound) return;
    std::size_t tracks = 0;
    for (const auto& layer : controller->layers)
        for (const auto& state : layer.states) tracks += state.tracks.size();
    // Playing::tracks and leftovers keep pointers to these elements, so the vector must not grow
    // past this reserve. The count covers the tracks of all states, and failed ones only leave
    // room unused.
    _bindings.reserve(tracks); // others point at them
    for (const auto& layer : controller->layers) {
        _layers.push_back({&layer});
        for (const auto& state : layer.states)
            for (const auto& track : state.tracks) {
                try {
                    _bindings.push_back(BindTrack(track));
                } catch (const DataError& error) {
                    // A track that cannot be bound is logged and left out, while the others still
                    // play.
                    Log::Error("{}: state \"{}\": {}", Host().Path(), state.name, error.what());
                }
            }
    }
}

// Splits a field such as "Type.value.x" into a component type, a field of it and a part. An empty
// path means the animator's own object. Throws DataError when the object, the field or the part
// cannot be found or moved.
Animator::Binding Animator::BindTrack(const AnimatorTrack& track) const {
    Binding binding{&track, track.path.empty() ? Ref<Object>(&Host()) : Host().Find(track.path)};
    if (!binding.object) throw DataError("there is no object \"" + track.path + "\"");
    std::string_view field = track.field;
    if (auto own = std::ranges::find(OwnFields, field, &OwnField::name); own != std::end(OwnFields)) {
        binding.own = own;
        binding.kind = own->kind;
        // The value at binding time is what relative tracks add to their keys. It is not read
        // again when states change, so repeated relative clips do not drift.
        binding.rest = Get(binding);
        return binding;
    }
    auto dot = field.find('.');
    std::string_view typeName = field.substr(0, dot);
    field = dot == field.npos ? "" : field.substr(dot + 1);
    for (const auto& component : binding.object->Components()) {
        const TypeInfo& type = TypeRegistry::Instance().Of(*component);
        const TypeInfo* named = TypeRegistry::Instance().Find(typeName);
        // Is also accepts a component derived from the named type.
        if (!named || !type.Is(*named)) continue;
        auto* info = type.FindField(field.substr(0, field.find('.')));
        // The first component of the type decides; a second one is not tried when the field is
        // missing.
        if (!info) break;
        auto part = field.find('.');
        binding.component = component.get();
        // This is a bare address inside the component, so Present has to confirm that the
        // component is still there before it is used.
        binding.value = info->In(component.get());
        binding.kind = info->type->kind;
        auto channel = ChannelOf(binding.kind, part == field.npos ? "" : field.substr(part + 1));
        if (!channel) throw DataError("a clip cannot move \"" + track.field + "\"");
        binding.channel = *channel;
        binding.rest = Get(binding);
        return binding;
    }
    throw DataError("there is no field \"" + track.field + "\" on \"" + binding.object->Name() + "\"");
}

float Animator::Get(const Binding& binding) {
    if (binding.own) return binding.own->get(*binding.object);
    switch (binding.kind) {
    case ValueKind::Bool: return *static_cast<bool*>(binding.value);
    case ValueKind::Int:
    case ValueKind::Enum: return static_cast<float>(*static_cast<std::int32_t*>(binding.value));
    case ValueKind::Float: return *static_cast<float*>(binding.value);
    case ValueKind::Vector:
    // A vector moved as a whole has channel -1 and is read by its x.
    case ValueKind::Colour: return static_cast<float*>(binding.value)[std::max(binding.channel, 0)];
    default: return 0;
    }
}

// Writes a curve's value in the field's own kind: a Bool is on above 0.5, and whole numbers are
// rounded, so 2.5 becomes 3. Fields of a component are written directly in memory, so OnFieldsSet
// has to tell it afterwards; an object's own fields go through their setters.
void Animator::Set(const Binding& binding, float value) {
    if (binding.own) return binding.own->set(*binding.object, value);
    switch (binding.kind) {
    case ValueKind::Bool: *static_cast<bool*>(binding.value) = value > 0.5f; break;
    case ValueKind::Int:
    case ValueKind::Enum:
        *static_cast<std::int32_t*>(binding.value) = static_cast<int>(std::lround(value));
        break;
    case ValueKind::Float: *static_cast<float*>(binding.value) = value; break;
    case ValueKind::Vector:
        if (binding.channel < 0)
            *static_cast<Vector2*>(binding.value) = {value, value};
        else
            static_cast<float*>(binding.value)[binding.channel] = value;
        break;
    case ValueKind::Colour: static_cast<float*>(binding.value)[binding.channel] = value; break;
    default: break;
    }
    binding.component->OnFieldsSet();
}

// What a clip is still moving when another one cuts it off, and leaves alone, goes on to its end.
void Animator::KeepLeftovers(Playing& playing, const AnimatorState& next) {
    for (Binding* binding : playing.tracks) playing.leftovers.push_back({binding, playing.time});
    // Drops what has no keys, has reached its last key or is moved by the next state as well, so
    // that two clips do not fight over a field. A track with its last key at 1, cut off at 0.4,
    // goes on for another 0.6. Fields are compared as text, so "scale" and "scale.x" count as
    // different.
    std::erase_if(playing.leftovers, [&](const Leftover& one) {
        const AnimatorTrack& track = *one.binding->track;
        return track.keys.empty() || one.time + Rounding >= track.keys.back().time ||
               std::ranges::any_of(next.tracks, [&](const AnimatorTrack& other) {
                   return other.path == track.path && other.field == track.field;
               });
    });
}

void Animator::Enter(Playing& playing, const AnimatorState* state) {
    // Must come before the resets below, as it reads the old tracks and the time they had reached.
    if (state) KeepLeftovers(playing, *state);
    // Tells loops further up the call stack that their state and tracks are out of date, even when
    // the same state begins again.
    ++playing.entries;
    playing.state = state;
    playing.time = 0;
    playing.events = 0;
    playing.tracks.clear();
    if (!state) return;
    for (Binding& binding : _bindings) {
        // A binding belongs to the state when its track lies inside the state's own array. This
        // holds because _bound keeps the controller alive that both point into.
        bool own = binding.track >= state->tracks.data() &&
                   binding.track < state->tracks.data() + state->tracks.size();
        if (!own || !binding.Present()) continue;
        // The value at this moment is where the way to the first key begins, so a clip takes over
        // without a jump.
        binding.start = Get(binding);
        playing.tracks.push_back(&binding);
    }
    ApplyTracks(playing); // its events wait for the next step, outside the call that led here
}

// Begins the state in the first layer that has it and leaves the other layers as they are. Playing
// the current state starts it over.
void Animator::Play(std::string_view state) {
    if (!IsRunning()) return; // its activation begins with the entry states
    if (controller != _bound) Begin();
    for (Playing& playing : _layers)
        if (auto* found = playing.layer->Find(state)) return Enter(playing, found);
    Log::Error("{}: there is no state \"{}\"", Host().Path(), state);
}

void Animator::SetTrigger(std::string_view trigger) { _triggers.emplace_back(trigger); }
void Animator::SetBool(const std::string& flag, bool value) { _flags[flag] = value; }

// A state that has run to its end without a next one still counts.
bool Animator::IsIn(std::string_view state) const {
    return std::ranges::any_of(_layers,
                               [&](const Playing& one) { return one.state && one.state->name == state; });
}

// Gives the length as played: a clip of 2 seconds at speed 2 takes 1.
float Animator::ClipLength(std::string_view state) const {
    auto* found = controller ? controller->Find(state) : nullptr;
    return found ? found->Length() / speed : 0;
}

void Animator::Step(float seconds) {
    if (controller != _bound) Begin();
    // A trigger lasts for one step. The layers see the same due triggers, and one that opened no
    // transition is gone afterwards.
    _dueTriggers.clear();
    std::swap(_dueTriggers, _triggers); // those that its own events set count in the next step
    _stepping = true;
    Guarded("animator", [&] {
        // An event or a setter may switch the object off, and then the remaining layers are not
        // stepped.
        for (std::size_t i = 0; i < _layers.size() && IsRunning(); ++i) {
            Follow(_layers[i]);
            StepLayer(_layers[i], seconds);
        }
    });
    _stepping = false;
}

// Takes the first open transition in list order, at most one in a step. An empty "from" fits any
// state, and a trigger and a flag must both agree when both are given. It runs before time
// advances, so the old state's events that would fall due in this step do not fire.
void Animator::Follow(Playing& playing) {
    for (const AnimatorTransition& way : playing.layer->transitions) {
        if (!playing.state || (!way.from.empty() && way.from != playing.state->name)) continue;
        // Without a trigger, a transition to the current state would begin it anew in each step.
        if (way.to == playing.state->name && way.trigger.empty()) continue;
        if (!way.trigger.empty() && std::ranges::find(_dueTriggers, way.trigger) == _dueTriggers.end())
            continue;
        // A flag that was not set reads as false, so a transition that wants it false is open from
        // the start.
        if (!way.flag.empty() && _flags[way.flag] != way.is) continue;
        return Enter(playing, playing.layer->Find(way.to));
    }
}

void Animator::Apply(const Binding& binding, float time) {
    const auto& keys = binding.track->keys;
    if (!binding.Present() || keys.empty()) return;
    if (binding.kind == ValueKind::Bool) { // there is nothing between on and off
        // Takes the last key at or before this time, and the value from before the clip until the
        // first key is reached. With keys at 0 and 0.5, a time of 0.5 already gives the second.
        auto next = std::ranges::upper_bound(keys, time + Rounding, {}, &Curve::Key::time);
        return Set(binding, next == keys.begin() ? binding.start : std::prev(next)->value);
    }
    float rest = binding.track->relative ? binding.rest : 0;
    // With a start of 10 and a first key of 30 at 0.5, a time of 0.25 is half of the way and gives
    // 20 if the easing is even. Relative keys add the rest value to the target but not to the
    // start.
    bool before = time < keys.front().time; // on the way from where it was
    float progress = before ? Ease(keys.front().easing, time / keys.front().time) : 1;
    Set(binding,
        before ? Lerp(binding.start, keys.front().value + rest, progress) : Curve::At(keys, time) + rest);
}

// Needs a state. A time at or beyond the end is held at the length: for a length of 1, a step to
// 1.02 shows the clip at 1, and so does 0.99995, which is within Rounding.
void Animator::ApplyTracks(const Playing& playing) {
    float length = playing.state->Length();
    float at = playing.time + Rounding < length ? playing.time : length; // its last events find it whole
    int entry = playing.entries;
    for (std::size_t i = 0; playing.entries == entry && i < playing.tracks.size(); ++i)
        Apply(*playing.tracks[i], at);
}

void Animator::StepLeftovers(Playing& playing, float seconds) {
    int entry = playing.entries;
    // A setter may lead to Enter, which changes this list, so the loop stops when the entries have
    // moved on.
    for (std::size_t i = 0; playing.entries == entry && i < playing.leftovers.size(); ++i) {
        Leftover& one = playing.leftovers[i];
        Apply(*one.binding, one.time += seconds);
    }
    // Taking the last key is possible because KeepLeftovers lets no track without keys in.
    std::erase_if(playing.leftovers,
                  [](const Leftover& one) { return one.time >= one.binding->track->keys.back().time; });
}

// Leftovers go first and may themselves lead to a new state, so the state and its entry count are
// read after them. A state with neither loop nor next stays at its end, where ApplyTracks goes on
// setting the final values.
void Animator::StepLayer(Playing& playing, float seconds) {
    StepLeftovers(playing, seconds);
    const AnimatorState* state = playing.state;
    if (!state) return;
    float length = state->Length();
    int entry = playing.entries;
    playing.time += seconds;
    bool over = playing.time >= length - Rounding;
    ApplyTracks(playing);
    // Events follow the tracks, so the methods they call find the objects as the clip has them at
    // this time.
    if (playing.entries == entry) FireEvents(playing);
    // When a setter or an event has begun another state, the end of the old one no longer matters.
    if (playing.entries != entry || !over) return;
    if (state->loop && length > 0) {
        playing.time = std::fmod(playing.time, length);
        playing.events = 0;
    } else if (!state->next.empty()) {
        Enter(playing, playing.layer->Find(state->next));
    }
}

// Calls the due events in their listed order and stops at the first that lies ahead, which relies
// on the sorted times that Check demands.
void Animator::FireEvents(Playing& playing) {
    const AnimatorState* state = playing.state;
    int entry = playing.entries;
    while (playing.entries == entry && playing.events < state->events.size() &&
           state->events[playing.events].time <= playing.time + Rounding) {
        // Counted before the call, because Enter sets the count to 0 and a later increment would
        // skip the new state's first event.
        const AnimatorEvent& event = state->events[playing.events++];
        bool called = false;
        for (std::size_t i = 0; i < Host().Components().size() && !called; ++i) {
            Component& component = *Host().Components()[i];
            auto* method = TypeRegistry::Instance().Of(component).FindMethod(event.call);
            if (!method) continue;
            // Set before the call, so the first component with the method is the one that gets the
            // event, however the call ends.
            called = true;
            Guarded("clip event " + event.call, [&] { method->call(component); });
        }
        if (!called) Log::Error("{}: no component has a method \"{}\"", Host().Path(), event.call);
    }
}

} // namespace Engine
