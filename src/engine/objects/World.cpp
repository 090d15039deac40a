/*
 * Owns the trees of the scene and of the templates and drives their components through the phases
 * of the frame loop. A component waits in _starting until StepStart moves it to _frames, which
 * StepFrame calls from then on. Destruction is only queued, and StepDestruction carries it out
 * before it changes the scene. Hooks may add, remove or destroy things in the middle of all this,
 * which is why the lists are walked by index and emptied slots are closed later.
 */
#include "engine/objects/World.h"

#include "engine/async/FrameLoop.h"
#include "engine/async/Scheduler.h"
#include "engine/objects/Copier.h"
#include "engine/objects/Templates.h"

#include <algorithm>

namespace Engine {

World::World() {
    auto& loop = Part<FrameLoop>();
    Part<Scheduler>(); // outlives the objects, whose tasks it may hold
    loop.Add(Phase::Start, [this] { StepStart(); });
    loop.Add(Phase::Frame, [this] { StepFrame(); });
    loop.Add(Phase::Destruction, [this] { StepDestruction(); });
}

World::~World() {
    // All tasks end while every tree is still whole, and only then is the first object freed.
    for (const auto& root : _roots) root->EndTasksDown();
    _roots.clear();
    _templates.clear();
}

const std::vector<std::unique_ptr<Object>>& World::Roots() { return Part<World>()._roots; }

const std::string& World::SceneName() { return Part<World>()._sceneName; }

bool World::IsRoot(const Object& object) const {
    return std::ranges::any_of(_roots, [&](const auto& one) { return one.get() == &object; });
}

std::vector<std::unique_ptr<Object>>& World::RootsWith(const Object& root) {
    // A topmost object that is not among the scene's roots is taken for a template.
    return IsRoot(root) ? _roots : _templates;
}

void World::Adopt(std::unique_ptr<Object> object, Object* parent, const std::function<void()>& placed) {
    // Without a parent it goes below the current scene, and becomes a root when there is none yet.
    if (!parent) parent = _scene.Find();
    Object& adopted = *object;
    adopted._parent = parent;
    adopted._parentTransform = parent;
    // Runs once the parent is known, so that a place can be worked out from it, and before
    // UpdateActive, so that hooks find the object where it belongs.
    if (placed) placed();
    (parent ? parent->_children : _roots).push_back(std::move(object));
    adopted.UpdateActive();
}

void World::Keep(Object& object) {
    if (!object._parent) return;
    auto& siblings = object._parent->_children;
    auto place = std::ranges::find(siblings, &object, [](const auto& one) { return one.get(); });
    // Taken out of its slot first, as erasing the slot would otherwise delete the object.
    auto self = std::move(*place);
    siblings.erase(place);
    object._parent = nullptr;
    object._parentTransform = nullptr;
    _roots.push_back(std::move(self));
    object.UpdateActive();
}

Ref<Object> World::AddTemplate(std::unique_ptr<Object> object) {
    auto& templates = Part<World>()._templates;
    templates.push_back(std::move(object));
    return templates.back().get();
}

Ref<Object> World::FindObject(std::string_view nameOrPath) {
    for (const auto& root : Roots()) {
        if (root->Name() == nameOrPath) return root.get();
        if (auto found = root->FindBelow(nameOrPath)) return found;
    }
    return {};
}

template <class Call> static void TellAll(Call call) {
    // One hook may destroy or stop a component further on, so each is checked right before its own
    // call.
    for (auto& component : World::FindAll<Component>())
        if (component && component->IsRunning()) call(*component);
}

bool World::HasFocus() { return Part<World>()._focused; }

void World::TellFocus(bool focused) {
    Part<World>()._focused = focused;
    TellAll([=](Component& one) { one.Call(&Component::OnFocus, focused); });
}
void World::TellPause(bool paused) {
    TellAll([=](Component& one) { one.Call(&Component::OnPause, paused); });
}
void World::TellQuit() {
    TellAll([](Component& one) { one.Call(&Component::OnQuit); });
}

void World::AddFrames(Component& component) {
    auto& list = component._started ? _frames : _starting;
    component._frameSlot = static_cast<int>(list.size());
    list.push_back(&component);
}

void World::RemoveFrames(Component& component) {
    if (component._frameSlot < 0) return;
    (component._started ? _frames : _starting)[static_cast<std::size_t>(component._frameSlot)] = nullptr;
    component._frameSlot = -1;
}

void World::StepStart() {
    // OnStart may append to this list and move its storage. What it appends is started in the same
    // pass.
    for (std::size_t i = 0; i < _starting.size(); ++i) {
        Component* component = _starting[i];
        if (!component) continue;
        // _started decides which list _frameSlot counts in, so the component must leave under the
        // old value and enter under the new one.
        RemoveFrames(*component);
        component->_started = true;
        AddFrames(*component);
        component->Call(&Component::OnStart);
    }
    _starting.clear();
}

void World::StepFrame() {
    // What joins during this pass is called from the next frame on.
    std::size_t present = _frames.size();
    for (std::size_t i = 0; i < present; ++i)
        if (Component* component = _frames[i]) component->Call(&Component::OnFrame);

    // Closes the gaps in order and renumbers: of a component, an empty slot and a component, the
    // last moves from slot 2 to 1.
    std::size_t kept = 0;
    for (Component* component : _frames) {
        if (!component) continue;
        component->_frameSlot = static_cast<int>(kept);
        _frames[kept++] = component;
    }
    _frames.resize(kept);
}

void World::Destroy(Ref<Entity> entity) { _destroyed.push_back(std::move(entity)); }

void World::StepDestruction() {
    for (std::size_t i = 0; i < _destroyed.size(); ++i) { // hooks may destroy more
        // Something queued twice, or gone with its parent earlier in the list, is absent by now;
        // both casts then give null and it is passed over.
        Entity* entity = _destroyed[i].Find();
        if (auto* object = dynamic_cast<Object*>(entity))
            DestroyNow(*object);
        else if (auto* component = dynamic_cast<Component*>(entity))
            DestroyNow(*component);
    }
    _destroyed.clear();
    _gone.clear();
    _goneComponents.clear();
    // Comes last because ChangeScene destroys the old scene at once and fills and clears _gone
    // itself.
    if (!_nextScene.empty()) ChangeScene();
}

// Hooks and the ends of tasks still find every object and component in its place. Only then is it taken
// out and reads absent; its memory goes after all hooks of the frame, as one of them may be its own.
void World::DestroyNow(Object& object) {
    // Set before the hooks run, so that none of them can wake the object again.
    object._destroyed = true;
    if (object._activeInScene) object.DisableDown();
    object.DestroyDown();
    object.EndTasksDown();
    auto& siblings = object.Siblings();
    // Looked up only after the hooks, which may have changed the list of siblings.
    auto place = std::ranges::find(siblings, &object, [](const auto& one) { return one.get(); });
    _gone.push_back(std::move(*place));
    siblings.erase(place);
    object.EndLivesDown();
}

void World::DestroyNow(Component& component) {
    component.Disable();
    // A component that was never created gets no OnDestroy.
    if (component._created) component.Call(&Component::OnDestroy);
    component.Lifetime().EndLinks();
    auto& siblings = component._host->_components;
    auto place = std::ranges::find(siblings, &component, [](const auto& one) { return one.get(); });
    _goneComponents.push_back(std::move(*place));
    siblings.erase(place);
    component.EndLife();
}

void World::LoadScene(std::string name) { Part<World>()._nextScene = std::move(name); }

std::shared_ptr<World::Loading> World::LoadSceneInBackground(std::string name) {
    auto loading = std::make_shared<Loading>();
    // State and name are parameters and not captures: a coroutine keeps its parameters in its
    // frame, while the lambda itself is gone after this statement.
    [](std::shared_ptr<Loading> state, std::string scene) -> Task<> {
        co_await NextFrame();
        // Read ahead, so that ChangeScene later finds the template in memory. The result is not
        // needed here.
        Templates::Load("scenes/" + scene);
        state->progress = 0.9f;
        co_await state->allow;
        // Set only after the permission came, so that a scene change before that does not finish
        // this loading.
        Part<World>()._loading = state;
        LoadScene(scene);
    }(loading, std::move(name));
    return loading;
}

void World::ChangeScene() {
    if (_scene) DestroyNow(*_scene);
    _gone.clear();
    _sceneName = std::exchange(_nextScene, {});
    Ref<Object> stored = Templates::Load("scenes/" + _sceneName);
    // When the template is absent, an empty object with the scene's name takes its place, so there
    // is a scene to adopt objects.
    auto scene = stored ? Copier().Copy(*stored) : std::unique_ptr<Object>(new Object(_sceneName));
    _scene = scene.get(); // before any hook, as what those create belongs to it
    // At the front, before objects kept from earlier scenes.
    _roots.insert(_roots.begin(), std::move(scene));
    _scene->UpdateActive();
    // Taken out before it is finished, so a later scene change cannot finish it a second time.
    auto loading = std::exchange(_loading, nullptr);
    if (!loading) return;
    loading->progress = 1;
    loading->done.Finish();
}

} // namespace Engine
