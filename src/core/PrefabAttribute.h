#pragma once

#include <string_view>

namespace Quillmere {

// A singleton with a `static constexpr PrefabAttribute Prefab` is made from that template where its scene has
// none. No singleton has it yet.
struct PrefabAttribute {
    std::string_view Name; // empty when the template is called as the singleton is
};

} // namespace Quillmere
