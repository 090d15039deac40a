/*
 * Starts the control object with the scene's settings, unless one is already awake, as after a
 * return to the first scene.
 */
#include "core/ZampUnifiedCreator.h"

#include "engine/data/Fields.h"
#include "engine/data/Log.h"

namespace Quillmere {

void ZampUnifiedCreator::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ZampUnifiedCreator, settings);
}

void ZampUnifiedCreator::OnStart() {
    if (ZampUnifiedControl::IsAwake()) return;
    Log::Info("Start ZampUnifiedCreator");
    ZampUnifiedControl::Instance()->Init(settings);
}

} // namespace Quillmere
