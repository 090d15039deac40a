#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// Objects authored as files. One is read once and kept as a subtree that is never active;
// Object::Copy makes what the scene shows of it.
class Templates {
public:
    // Absent when the file is missing or malformed, which is logged with its place.
    static Ref<Object> Load(std::string_view path);
    static Ref<Object> Create(std::string_view path, Ref<Object> parent = {});
};

} // namespace Engine
