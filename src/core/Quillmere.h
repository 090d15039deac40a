#pragma once

namespace Engine {}

// Every class of the game lives here and uses the engine's names as its own.
namespace Quillmere {
using namespace Engine;
}
