#pragma once

#include "engine/ui/Layout.h"

namespace Engine {

// Children of one size in rows.
class GridLayout : public Layout {
public:
    Vector2 cell{100, 100}, spacing;
    int columns = 0; // 0 is as many as fit
    int rows = 0;    // so many, whatever fits, when the columns are not given

    static void Describe(TypeBuilder& type);
    void Arrange() override;

private:
    int ColumnsFor(float width, int count) const;
};

} // namespace Engine
