/*
 * Registers the fields that all graphics share, on top of those of Component.
 */
#include "engine/ui/Graphic.h"

namespace Engine {

void Graphic::Describe(TypeBuilder& type) {
    type.Base<Component>().Field("color", &Graphic::color).Field("touchable", &Graphic::touchable);
}

} // namespace Engine
