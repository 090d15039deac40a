#pragma once

#include "engine/async/Task.h"
#include "engine/base/App.h"
#include "engine/objects/Object.h"

#include <functional>

namespace Engine {

// All objects of the run: the scene, what outlives scenes, and templates, which are never active.
class World {
public:
    World();
    ~World();

    // A scene is a template under "scenes/". It comes at the end of the frame, once the old one is gone.
    static void LoadScene(std::string name);

    // Reads the scene ahead; it comes when `allow` is finished. Progress runs from 0 to 1.
    struct Loading {
        float progress = 0;
        Completion<> allow;
        Completion<> done;
    };
    static std::shared_ptr<Loading> LoadSceneInBackground(std::string name);
    static const std::string& SceneName();

    // The scene, then what outlives it, in order of age.
    static const std::vector<std::unique_ptr<Object>>& Roots();

    // In tree order, inactive ones included; templates are not.
    template <class T> static Ref<T> Find() {
        for (const auto& root : Roots())
            if (auto found = root->template GetDown<T>()) return found;
        return {};
    }
    template <class T> static std::vector<Ref<T>> FindAll() {
        std::vector<Ref<T>> found;
        for (const auto& root : Roots()) root->template CollectDown<T>(found);
        return found;
    }
    static Ref<Object> FindObject(std::string_view nameOrPath);

    static bool HasFocus();
    static void TellFocus(bool focused);
    static void TellPause(bool paused);
    static void TellQuit();

    // Takes a template that a file was read into.
    static Ref<Object> AddTemplate(std::unique_ptr<Object> object);

private:
    friend class Object;
    friend class Component;

    void Adopt(std::unique_ptr<Object> object, Object* parent, const std::function<void()>& placed = {});
    void Keep(Object& object);
    void Destroy(Ref<Entity> entity);
    bool IsRoot(const Object& object) const; // of a scene or outliving it, no template
    std::vector<std::unique_ptr<Object>>& RootsWith(const Object& root);

    void AddFrames(Component& component);
    void RemoveFrames(Component& component);
    void StepStart();
    void StepFrame();
    void StepDestruction();
    void DestroyNow(Object& object);
    void DestroyNow(Component& component);
    void ChangeScene();

    std::vector<std::unique_ptr<Object>> _roots, _templates;
    Ref<Object> _scene;
    std::string _sceneName, _nextScene;
    bool _focused = true;
    std::shared_ptr<Loading> _loading;

    std::vector<Component*> _starting, _frames; // gaps are null
    std::vector<Ref<Entity>> _destroyed;
    std::vector<std::unique_ptr<Object>> _gone;
    std::vector<std::unique_ptr<Component>> _goneComponents;
};

} // namespace Engine
