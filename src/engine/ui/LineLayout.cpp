#include "engine/ui/LineLayout.h"

#include <algorithm>

namespace Engine {

void LineLayout::Describe(TypeBuilder& type) {
    type.Base<Layout>()
        .Field("spacing", &LineLayout::spacing)
        .Field("fitWidth", &LineLayout::fitWidth)
        .Field("fitHeight", &LineLayout::fitHeight)
        .Field("reverse", &LineLayout::reverse);
}

Vector2 LineLayout::Measure() const {
    float along = 0, across = 0;
    int count = 0;
    for (const auto& item : Items()) {
        Vector2 needed = LayoutItem::PreferredSize(*item), present = item->Size();
        Vector2 size{fitWidth ? needed.x : present.x, fitHeight ? needed.y : present.y};
        along += _vertical ? size.y : size.x;
        across = std::max(across, _vertical ? size.x : size.y);
        ++count;
    }
    along += spacing * static_cast<float>(std::max(count - 1, 0));
    return Padding() + (_vertical ? Vector2{across, along} : Vector2{along, across});
}

void LineLayout::Arrange() {
    auto items = Items();
    if (reverse) std::ranges::reverse(items);
    Rect room = Room();
    Vector2 free = room.Size() - (Measure() - Padding()), part = AlignPart();
    float left = _vertical ? free.y : free.x, shares = 0;
    for (const auto& item : items)
        shares += _vertical ? LayoutItem::Flexible(*item).y : LayoutItem::Flexible(*item).x;
    float share = shares > 0 && left > 0 ? left / shares : 0;
    if (share > 0) left = 0;

    // Along the line from its beginning: the left end, or the top.
    float at = _vertical ? room.max.y - left * (1 - part.y) : room.min.x + left * part.x;
    for (const auto& item : items) {
        Vector2 needed = LayoutItem::PreferredSize(*item), size = item->Size();
        Vector2 flexible = LayoutItem::Flexible(*item);
        if (fitWidth) size.x = _vertical && flexible.x > 0 ? room.Size().x : needed.x;
        if (fitHeight) size.y = !_vertical && flexible.y > 0 ? room.Size().y : needed.y;
        (_vertical ? size.y : size.x) += share * (_vertical ? flexible.y : flexible.x);
        Vector2 min = _vertical ? Vector2{room.min.x + (room.Size().x - size.x) * part.x, at - size.y}
                                : Vector2{at, room.min.y + (room.Size().y - size.y) * part.y};
        Place(*item, {min, min + size});
        at += _vertical ? -(size.y + spacing) : size.x + spacing;
    }
}

} // namespace Engine
