/*
 * Flattens the object tree into one list of graphics sorted by key, for drawing and for finding
 * what a touch hits. Walk goes down the tree, lets the visuals of each object change a context and
 * passes the result on to the children. Draw then starts at the topmost graphic that hides all
 * below it. The list is shared, so what Collect returned holds only until its next call.
 */
#include "engine/ui/DrawOrder.h"

#include "engine/async/Guard.h"
#include "engine/objects/World.h"
#include "engine/render/Painter.h"
#include "engine/render/View.h"
#include "engine/ui/Graphic.h"

#include <algorithm>
#include <span>

namespace Engine {

namespace {

// Gives the upright box around an area that may be turned. Three corners are transformed, and the
// fourth follows from them, as the area stays a parallelogram.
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
    // The order is moved to 0 to 65535, so that it fills 16 bits and negative ones sort first:
    // order 0 becomes 32768. The lower 32 bits stay free for the place in the tree. Orders beyond
    // the range count as its ends.
    std::int64_t place = std::clamp(order, -32768, 32767) + 32768;
    return (static_cast<std::int64_t>(View::LayerIndex(layer)) << 48) | (place << 32);
}

} // namespace

void DrawContext::Sort(std::string_view layer, int order) { sorting = SortingOf(layer, order); }

void DrawContext::Clip(const Rect& area) {
    Rect pixels = PixelsOf(area, toWorld);
    // A clip within a clip can only make it smaller.
    clip = clipped ? Overlap(clip, pixels) : pixels;
    clipped = true;
}

bool Shown::CanBeSeen() const {
    if (alpha * graphic->color.a < 0.05f) return false;
    Rect seen = Overlap(PixelsOf(graphic->Area(), toWorld), {{}, View::Pixels()});
    if (clipped) seen = Overlap(seen, clip);
    // Areas that do not meet give an overlap with a negative size, which fails here too.
    return seen.Size().x >= 1 && seen.Size().y >= 1;
}

const std::vector<Shown>& DrawOrder::Collect(For use) {
    auto& order = Part<DrawOrder>();
    order._shown.clear();
    DrawContext context{.forTouches = use == For::Touches, .graphics = &order._graphics};
    context.Sort("Default", 0);
    for (const auto& root : World::Roots())
        if (root->IsActiveInScene()) order.Walk(*root, context);
    // Mostly the tree order is already right, and then the check saves the sort. Keys hold the
    // place in the tree, so equal ones do not arise within a layer and order.
    if (!std::ranges::is_sorted(order._shown, {}, &Shown::key))
        std::ranges::sort(order._shown, {}, &Shown::key);
    return order._shown;
}

// Nothing shows of what lies below.
static bool CoversAll(const Shown& shown) {
    if (shown.alpha < 1 || shown.clipped || !shown.graphic->IsSolid()) return false;
    if (shown.toWorld.b != 0 || shown.toWorld.c != 0) return false; // turned
    Rect area = PixelsOf(shown.graphic->Area(), shown.toWorld);
    constexpr float rounding = 0.01f;
    return area.min.x <= rounding && area.min.y <= rounding && area.max.x >= View::Pixels().x - rounding &&
           area.max.y >= View::Pixels().y - rounding;
}

void DrawOrder::Draw(Painter& painter) {
    Matrix toScreen = View::WorldToScreen();
    const auto& all = Collect(For::Drawing);
    // Searched from the top, so the first hit hides the most. The base of a reverse iterator lies
    // one past its element, hence the step back to include the covering graphic itself.
    auto first = std::find_if(all.rbegin(), all.rend(), CoversAll);
    auto visible = std::span(first == all.rend() ? all.begin() : first.base() - 1, all.end());
    for (const Shown& shown : visible) {
        if (shown.alpha <= 0) continue;
        painter.FadeTogether(shown.fading, shown.fadingAlpha);
        painter.SetPlace(toScreen * shown.toWorld, shown.alpha, shown.Clip());
        Guarded("drawing", [&] { shown.graphic->Draw(painter); });
    }
}

Rect DrawOrder::PlaceOf(const Object& object) {
    Rect place = PixelsOf(object.LocalRect(), object.WorldMatrix());
    // Children may reach beyond their parent, so their boxes are joined to its own. Clips are not
    // heeded.
    for (int i = 0; i < object.ChildCount(); ++i)
        if (const Object& child = object.ChildAt(i); child.IsSwitchedOn()) place = place.With(PlaceOf(child));
    return place;
}

// The context comes by value: what one object changes reaches its children but not its siblings.
void DrawOrder::Walk(const Object& object, DrawContext context) {
    context.toWorld = context.toWorld * object.LocalMatrix();
    // One list serves all objects, so it must be emptied here and used up before the children are
    // walked.
    _graphics.clear();
    for (const auto& component : object.Components())
        if (component->IsRunning())
            if (auto* visual = dynamic_cast<Visual*>(component.get())) visual->Shape(context);
    // The outermost faded object starts a group, numbered by its first place in the list plus one,
    // as 0 means none. Objects below keep that number, even when they fade further.
    if (!context.fading && context.alpha < 1) {
        context.fading = static_cast<int>(_shown.size()) + 1;
        context.fadingAlpha = context.alpha;
    }
    // Added only after all components have shaped the context, so a group fades the graphics of
    // its own object whatever their order. The running count makes later ones lie on top.
    for (Graphic* graphic : _graphics)
        _shown.push_back({graphic, context.toWorld, context.alpha, context.fading, context.fadingAlpha,
                          context.touches, context.clipped, context.clip,
                          context.sorting + static_cast<std::int64_t>(_shown.size())});
    for (int i = 0; i < object.ChildCount(); ++i) {
        const Object& child = object.ChildAt(i);
        if (child.IsActiveInScene()) Walk(child, context);
    }
}

} // namespace Engine
