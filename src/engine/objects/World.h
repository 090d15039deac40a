#pragma once

#include "engine/async/Task.h"
#include "engine/objects/Object.h"

namespace Engine {

// All objects of the run: the current scene, what outlives scenes, and the templates, which are
// never active. The roots are those of the scene first, then those that outlive it.
class World {
public:
    World();
    ~World();

    // A scene is a template under "scenes/"; its objects become roots. The old scene's objects go.
    static void LoadScene(std::string name);
    // Reads in the background; the scene changes when `allow` is finished. Progress runs from 0 to 1.
    class Loading {
    public:
        float progress = 0;
        Completion<> allow;
        Completion<> done;
    };
    static std::shared_ptr<Loading> LoadSceneInBackground(std::string name);
    static const std::string& SceneName();

    static std::vector<Ref<Object>> Roots();

    // The first of all loaded objects, in tree order, inactive ones included; templates are not.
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

    // Tells every component, inactive ones left out.
    static void TellFocus(bool focused);
    static void TellPause(bool paused);
    static void TellQuit();

private:
    friend class Object;
    friend class Component;
};

} // namespace Engine
