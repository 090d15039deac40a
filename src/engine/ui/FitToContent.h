#pragma once

#include "engine/ui/Layout.h"

namespace Engine {

// Gives its object the size that its text or layout needs.
class FitToContent : public Layout {
public:
    bool width = false, height = true;

    static void Describe(TypeBuilder& type);
    void Arrange() override;

private:
    Vector2 Content() const;
};

} // namespace Engine
