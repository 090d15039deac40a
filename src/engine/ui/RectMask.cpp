#include "engine/ui/RectMask.h"

namespace Engine {

void RectMask::Describe(TypeBuilder& type) { type.Base<Component>(); }

} // namespace Engine
