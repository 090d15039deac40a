#pragma once

namespace Engine {

// Makes the engine's components and assets known to templates, and their loaders to resources.
void RegisterEngineTypes();

} // namespace Engine
