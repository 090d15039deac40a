#pragma once

#include "engine/render/Painter.h"
#include "engine/ui/Graphic.h"

namespace Engine {

// A graphic that builds its own coloured triangles; anew only after it was told that they changed.
class MeshGraphic : public Graphic {
public:
    static void Describe(TypeBuilder& type);
    void Draw(Painter& painter) override;
    void OnFieldsSet() override { SetChanged(); }

protected:
    virtual void BuildMesh(Mesh& mesh) = 0;
    void SetChanged() { _changed = true; }

private:
    Mesh _mesh;
    bool _changed = true;
};

} // namespace Engine
