/*
 * Works out one size from the parent's, reports it as needed and gives it to the object.
 */
#include "engine/ui/AspectFit.h"

namespace Engine {

void AspectFit::Describe(TypeBuilder& type) {
    type.Base<Layout>().Field("ratio", &AspectFit::ratio).Field("cover", &AspectFit::cover);
}

void AspectFit::Arrange() {
    auto parent = Host().Parent();
    if (!parent || ratio <= 0) return;
    Vector2 room = parent->Size();
    // Covering turns the choice round: in a room of 100 by 200, ratio 1 gives 100 by 100 to fit,
    // but 200 by 200 to cover.
    bool byWidth = (room.x / ratio < room.y) != cover;
    Vector2 size = byWidth ? Vector2{room.x, room.x / ratio} : Vector2{room.y * ratio, room.y};
    Need(size);
    Resize(Host(), size);
}

} // namespace Engine
