#pragma once

#include "engine/async/Clock.h"
#include "engine/async/Task.h"
#include "engine/base/App.h"
#include "engine/base/Event.h"
#include "engine/base/Ref.h"
#include "engine/data/Fields.h"
#include "engine/objects/Component.h"

// Every class of the game lives here and uses the engine's names as its own.
namespace Quillmere {
using namespace Engine;
}
