/*
 * Asks another layout on the object for its size, else its text, else keeps the present size.
 */
#include "engine/ui/FitToContent.h"

#include "engine/ui/Text.h"

namespace Engine {

void FitToContent::Describe(TypeBuilder& type) {
    type.Base<Layout>().Field("width", &FitToContent::width).Field("height", &FitToContent::height);
}

Vector2 FitToContent::Content() const {
    for (const auto& component : Host().Components()) {
        auto* layout = dynamic_cast<Layout*>(component.get());
        // It is a layout itself and must skip itself, or it would read back its own last answer.
        // The first other running one decides.
        if (layout && layout != this && layout->IsRunning()) return layout->Needed();
    }
    if (auto text = Get<Text>()) return text->PreferredSize(width ? 0 : Host().Size().x) + Padding();
    return Host().Size();
}

void FitToContent::Arrange() {
    Vector2 needed = Content(), size = Host().Size();
    Need(needed);
    // Both sides are reported as needed, but only the chosen ones are changed.
    Resize(Host(), {width ? needed.x : size.x, height ? needed.y : size.y});
}

} // namespace Engine
