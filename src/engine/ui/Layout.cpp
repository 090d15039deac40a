#include "engine/ui/Layout.h"

#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/objects/App.h"

#include <algorithm>

namespace Engine {

namespace {

int DepthOf(const Object& object) {
    int depth = 0;
    for (auto parent = object.Parent(); parent; parent = parent->Parent()) ++depth;
    return depth;
}

// All layouts that are active, the deepest first.
class Layouts {
public:
    Layouts() {
        Part<FrameLoop>().Add(Phase::Layout, [this] {
            if (std::exchange(changed, false))
                std::ranges::sort(active, std::greater(),
                                  [](const auto& one) { return DepthOf(one->Host()); });
            // Inner ones first for what outer ones need, then once more with the room those gave.
            for (std::size_t i = 0; i < active.size(); ++i) Guarded("layout", [&] { active[i]->Arrange(); });
            for (std::size_t i = active.size(); i-- > 0;) Guarded("layout", [&] { active[i]->Arrange(); });
        });
    }
    std::vector<Ref<Layout>> active;
    bool changed = false;
};

} // namespace

void Layout::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("left", &Layout::left)
        .Field("right", &Layout::right)
        .Field("top", &Layout::top)
        .Field("bottom", &Layout::bottom)
        .Field("align", &Layout::align);
}

void Layout::OnEnable() {
    Part<Layouts>().active.push_back(this);
    Part<Layouts>().changed = true;
}

void Layout::OnDisable() { std::erase(Part<Layouts>().active, this); }

std::vector<Ref<Object>> Layout::Items() const {
    std::vector<Ref<Object>> items;
    for (int i = 0; i < Host().ChildCount(); ++i)
        if (auto child = Host().Child(i); LayoutItem::TakesPart(*child)) items.push_back(child);
    return items;
}

Rect Layout::Room() const {
    Rect area = Host().LocalRect();
    return {{area.min.x + left, area.min.y + bottom}, {area.max.x - right, area.max.y - top}};
}

Vector2 Layout::AlignPart() const {
    int place = static_cast<int>(align);
    return {static_cast<float>(place % 3) / 2, 1 - static_cast<float>(place / 3) / 2};
}

void Layout::Place(Object& child, const Rect& area) {
    Vector2 size = area.Size();
    if (Distance(child.Size(), size) > 0.01f) child.SetSize(size);
    child.SetLocalPosition(area.min + size * child.Pivot());
}

} // namespace Engine
