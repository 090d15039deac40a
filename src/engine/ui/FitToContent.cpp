#include "engine/ui/FitToContent.h"

#include "engine/ui/Text.h"

namespace Engine {

void FitToContent::Describe(TypeBuilder& type) {
    type.Base<Layout>().Field("width", &FitToContent::width).Field("height", &FitToContent::height);
}

Vector2 FitToContent::Measure() const {
    for (const auto& component : Host().Components())
        if (auto* other = dynamic_cast<IMeasured*>(component.get()); other && other != this)
            return other->Measure();
    if (auto text = Get<Text>()) return text->PreferredSize(width ? 0 : Host().Size().x) + Padding();
    return Host().Size();
}

void FitToContent::Arrange() {
    Vector2 size = Host().Size(), needed = Measure();
    Vector2 fitted{width ? needed.x : size.x, height ? needed.y : size.y};
    if (Distance(size, fitted) > 0.01f) Host().SetSize(fitted);
}

} // namespace Engine
