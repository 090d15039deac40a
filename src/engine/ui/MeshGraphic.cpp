/*
 * Draws a mesh that is kept between frames and rebuilt only when marked as changed.
 */
#include "engine/ui/MeshGraphic.h"

namespace Engine {

void MeshGraphic::Describe(TypeBuilder& type) { type.Base<Graphic>(); }

void MeshGraphic::Draw(Painter& painter) {
    // The mark falls before building, so a change reported during BuildMesh leads to a rebuild at
    // the next draw.
    if (std::exchange(_changed, false)) {
        _mesh.Clear();
        BuildMesh(_mesh);
    }
    painter.Triangles(_mesh);
}

} // namespace Engine
