#pragma once

#include "core/Quillmere.h"
#include "engine/ui/MeshGraphic.h"

namespace Quillmere {

// A round stroke through points.
class UILine : public MeshGraphic {
public:
    float thickness = 18;   // to each side of the middle
    int lineRoundness = 12; // triangles of a cap or joint
    bool cubicSpline = false;
    int cubicSplinePoints = 40;

    UILine() { touchable = false; }
    static void Describe(TypeBuilder& type);
    void SetPoints(const std::vector<Vector2>& points);
    const std::vector<Vector2>& LinePoints() const { return linePoints; }

protected:
    void BuildMesh(Mesh& mesh) override;

private:
    void Smooth();
    void PopulateCircle(Mesh& mesh, Vector2 centre, Vector2 direction, float angle) const;
    void PopulateJoint(Mesh& mesh, Vector2 joint, Vector2 before, Vector2 after) const;

    std::vector<Vector2> linePoints;
};

} // namespace Quillmere
