#pragma once

#include "core/Quillmere.h"
#include "engine/ui/GridLayout.h"

namespace Quillmere {

// Sizes the cells of a grid so that they fill its rectangle.
class TestGrid : public Component {
public:
    bool sizeAtStartOnly = true, keepAspectRatio = false, keepSpacingZero = true;

    static void Describe(TypeBuilder& type);
    void UpdateCellSizes();
    bool HasSizedChanged(); // since the last call
    static std::string PathName(const Object& object) { return object.Path(); }

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    int ConstraintCount() const { return glg->columns > 0 ? glg->columns : glg->rows; }

    Ref<GridLayout> glg;
    float lastWidth = 0, lastHeight = 0, cellAspectRatio = 1;
};

} // namespace Quillmere
