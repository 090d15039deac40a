/*
 * Passes the host's local rectangle to the context as a clip.
 */
#include "engine/ui/RectMask.h"

namespace Engine {

void RectMask::Describe(TypeBuilder& type) { type.Base<Component>(); }

void RectMask::Shape(DrawContext& context) { context.Clip(Host().LocalRect()); }

} // namespace Engine
