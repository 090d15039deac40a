#include "engine/ui/DrawOrder.h"

#include "engine/async/Guard.h"
#include "engine/objects/World.h"
#include "engine/render/Painter.h"
#include "engine/render/View.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/RectMask.h"

#include <algorithm>

namespace Engine {

struct DrawOrder::Context {
    Matrix toWorld;
    float alpha = 1;
    bool touches = true;
    bool clipped = false;
    Rect clip;
    std::int64_t sorting = 0;
};

namespace {

Rect PixelsOf(const Rect& area, const Matrix& toWorld) {
    Matrix toScreen = View::WorldToScreen() * toWorld;
    Vector2 a = toScreen.Apply(area.min), b = toScreen.Apply(area.max);
    Vector2 c = toScreen.Apply({area.min.x, area.max.y}), d = a + b - c;
    auto [left, right] = std::minmax({a.x, b.x, c.x, d.x});
    auto [top, bottom] = std::minmax({a.y, b.y, c.y, d.y});
    return {{left, top}, {right, bottom}};
}

Rect Overlap(const Rect& a, const Rect& b) {
    return {{std::max(a.min.x, b.min.x), std::max(a.min.y, b.min.y)},
            {std::min(a.max.x, b.max.x), std::min(a.max.y, b.max.y)}};
}

// Layer above order above place in the tree.
std::int64_t SortingOf(std::string_view layer, int order) {
    std::int64_t place = std::clamp(order, -32768, 32767) + 32768;
    return (static_cast<std::int64_t>(View::LayerIndex(layer)) << 48) | (place << 32);
}

} // namespace

bool Shown::CanBeSeen() const {
    if (alpha * graphic->color.a < 0.05f) return false;
    Rect seen = Overlap(PixelsOf(graphic->Area(), toWorld), {{}, View::Pixels()});
    if (clipped) seen = Overlap(seen, clip);
    return seen.Size().x >= 1 && seen.Size().y >= 1;
}

const std::vector<Shown>& DrawOrder::Collect(For use) {
    auto& order = Part<DrawOrder>();
    order._use = use;
    order._shown.clear();
    Context context;
    context.sorting = SortingOf("Default", 0);
    for (const auto& root : World::Roots())
        if (root->IsActiveInScene()) order.Walk(*root, context);
    if (!std::ranges::is_sorted(order._shown, {}, &Shown::key))
        std::ranges::sort(order._shown, {}, &Shown::key);
    return order._shown;
}

void DrawOrder::Draw(Painter& painter) {
    Matrix toScreen = View::WorldToScreen();
    for (const Shown& shown : Collect(For::Drawing)) {
        if (shown.alpha <= 0) continue;
        painter.SetPlace(toScreen * shown.toWorld, shown.alpha, shown.Clip());
        Guarded("drawing", [&] { shown.graphic->Draw(painter); });
    }
}

void DrawOrder::Walk(const Object& object, const Context& outer) {
    Context context = outer;
    context.toWorld = outer.toWorld * object.LocalMatrix();
    Graphic* graphics[4];
    int count = 0;
    for (const auto& component : object.Components()) {
        if (!component->IsRunning()) continue;
        if (auto* graphic = dynamic_cast<Graphic*>(component.get())) {
            if (count < 4) graphics[count++] = graphic;
        } else if (auto* group = dynamic_cast<CanvasGroup*>(component.get())) {
            context.alpha *= group->alpha;
            context.touches &= group->blocksTouches;
        } else if (auto* canvas = dynamic_cast<Canvas*>(component.get())) {
            if (canvas->overrideSorting) context.sorting = SortingOf(canvas->layer, canvas->order);
        } else if (auto* button = dynamic_cast<Button*>(component.get())) {
            if (_use == For::Drawing) context.toWorld = context.toWorld * button->Look();
        } else if (dynamic_cast<RectMask*>(component.get())) {
            Rect area = PixelsOf(object.LocalRect(), context.toWorld);
            context.clip = context.clipped ? Overlap(context.clip, area) : area;
            context.clipped = true;
        }
    }
    for (int i = 0; i < count; ++i)
        _shown.push_back({graphics[i], context.toWorld, context.alpha, context.touches, context.clipped,
                          context.clip, context.sorting + static_cast<std::int64_t>(_shown.size())});
    for (int i = 0; i < object.ChildCount(); ++i) {
        const Object& child = object.ChildAt(i);
        if (child.IsActiveInScene()) Walk(child, context);
    }
}

} // namespace Engine
