/*
 * Settles the active layouts once a frame, by repeated passes over one shared list. Layouts enter
 * the list when enabled and leave it when disabled; a flag delays sorting until the next step.
 * Each pass calls Settle, which runs the subclass's Arrange and reports whether Need, Resize or
 * Place noted a new size. Those helpers are therefore the way for a subclass to ask for another
 * pass.
 */
#include "engine/ui/Layout.h"

#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"

#include <algorithm>

namespace Engine {

namespace {

// Counts the parents: 0 for a root, 2 for a grandchild.
int DepthOf(const Object& object) {
    int depth = 0;
    for (auto parent = object.Parent(); parent; parent = parent->Parent()) ++depth;
    return depth;
}

// All layouts that are active, the deepest first.
class Layouts {
public:
    Layouts() {
        Part<FrameLoop>().Add(Phase::Layout, [this] { Step(); });
        // A new scene comes at the end of a frame, and shows at once.
        Part<FrameLoop>().Add(Phase::Destruction, [this] {
            // Without a layout enabled since the last step there is nothing new to settle, and the
            // second step is saved.
            if (changed) Step();
        });
    }
    std::vector<Ref<Layout>> active;
    // Raised when a layout is added. Removal keeps the order of the rest and needs no sorting.
    bool changed = false;

private:
    static constexpr int MostPasses = 8; // for those that contradict each other

    void Step() {
        if (std::exchange(changed, false))
            std::ranges::sort(active, std::greater(), [](const auto& one) { return DepthOf(one->Host()); });
        // Passes 0, 2, 4 run deepest first, the others in reverse. The first pass that resizes
        // nothing ends the loop.
        for (int pass = 0; pass < MostPasses && Pass(pass % 2 == 0); ++pass) {
        }
    }
    // What inner ones need goes outwards, the room that outer ones give goes inwards.
    bool Pass(bool outwards) {
        // Collected without a short cut, so that every layout settles even after an earlier one
        // has changed.
        bool resized = false;
        for (std::size_t i = 0; i < active.size(); ++i)
            resized |= active[outwards ? i : active.size() - 1 - i]->Settle();
        return resized;
    }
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

bool Layout::Settle() {
    _changed = false;
    Guarded("layout", [this] { Arrange(); });
    return _changed;
}

// The result is one buffer that the next call refills, so it must not be kept across calls.
const std::vector<Layout::Item>& Layout::Items() {
    _items.clear();
    for (int i = 0; i < Host().ChildCount(); ++i) {
        if (!Host().ChildAt(i).IsSwitchedOn()) continue;
        auto wish = LayoutItem::Of(Host().ChildAt(i));
        if (!wish.ignored) _items.push_back({Host().Child(i), wish});
    }
    return _items;
}

// Nothing is clamped: padding wider than the object gives a negative size.
Rect Layout::Room() const {
    Rect area = Host().LocalRect();
    return {{area.min.x + left, area.min.y + bottom}, {area.max.x - right, area.max.y - top}};
}

Vector2 Layout::AlignPart() const {
    // Relies on Corner listing rows of three from the top. Right is 5: column 2 gives x = 1, row 1
    // gives y = 0.5.
    int place = static_cast<int>(align);
    return {static_cast<float>(place % 3) / 2, 1 - static_cast<float>(place / 3) / 2};
}

// The tolerance keeps rounding errors from causing further passes.
static bool Differ(Vector2 a, Vector2 b) { return Distance(a, b) > 0.01f; }

void Layout::Need(Vector2 size) {
    _changed |= Differ(_needed, size);
    _needed = size;
}

void Layout::Resize(Object& object, Vector2 size) {
    if (!Differ(object.Size(), size)) return;
    object.SetSize(size);
    _changed = true;
}

void Layout::Place(Object& child, const Rect& area) {
    // Only a new size counts as a change; a mere move does not ask for another pass.
    Resize(child, area.Size());
    // The position is that of the pivot. An area from (10, 20) of size (100, 40) with a pivot of
    // (0.5, 0.5) puts the child at (60, 40).
    child.SetLocalPosition(area.min + area.Size() * child.Pivot());
}

} // namespace Engine
