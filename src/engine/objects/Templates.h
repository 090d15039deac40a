#pragma once

#include "engine/objects/Object.h"

#include <functional>
#include <map>

namespace Engine {

// Objects authored as files. One is read once and kept as a subtree that is never active;
// Object::Copy makes what the scene shows of it. What is wrong in a file is logged with its place
// and left out, and the rest serves.
class Templates {
public:
    // Absent when there is no such file.
    static Ref<Object> Load(std::string_view path);
    static Ref<Object> Create(std::string_view path, Ref<Object> parent = {});

    // Of the template that an object or component belongs to; empty for one of a scene.
    static std::string PathOf(const AnyRef& part);

    // Looks over every template that was read; what it throws is logged.
    static void AddCheck(std::function<void(Object& root)> check);

private:
    std::map<std::string, Ref<Object>, std::less<>> _loaded;
    int _mounts = 0; // at the last load; more content may hold what was missing
    std::vector<std::function<void(Object&)>> _checks;
};

} // namespace Engine
