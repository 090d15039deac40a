/*
 * Ends the links before the life, so tasks go before references read absent; deletion comes last
 * and may wait for the frame's end.
 */
#include "engine/base/Entity.h"

#include "engine/base/App.h"

namespace Engine {

void EndsLife::operator()(Entity* entity) const {
    entity->Lifetime().EndLinks();
    entity->EndLife();
    App::DeleteAfterFrame(entity);
}

} // namespace Engine
