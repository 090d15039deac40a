#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Starts what else comes from outside: links that open the game.
class PluginInitializer : public Entity {
public:
    static PluginInitializer& Instance() { return Part<PluginInitializer>(); }
    void Initialize();
};

} // namespace Quillmere
