/*
 * Places the children one after another along a line, in two rounds over the same items. The first
 * adds up their sizes and shares and reports the need; the second hands out the difference to the
 * room and places each child. Both take their sizes from SizeOf, so the sum and the places agree.
 */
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

// A flexible child starts from its wish, not its present size, which already holds the share given
// before and would grow with every pass.
Vector2 LineLayout::SizeOf(const Item& item) const {
    const auto& wish = item.wish;
    Vector2 present = item.object->Size();
    return {fitWidth || wish.flexible.x > 0 ? wish.size.x : present.x,
            fitHeight || wish.flexible.y > 0 ? wish.size.y : present.y};
}

void LineLayout::Arrange() {
    const auto& items = Items();
    Vector2 needed;
    float shares = 0;
    for (const auto& item : items) {
        Vector2 size = SizeOf(item);
        // Spacing lies between children only, so the first one adds none.
        Along(needed) += Along(size) + (&item == &items.front() ? 0 : spacing);
        Across(needed) = std::max(Across(needed), Across(size));
        shares += Along(item.wish.flexible);
    }
    Need(Padding() + needed);

    Rect room = Room();
    Vector2 whole = room.Size(), part = AlignPart();
    // In a room of 300 with 240 needed, shares of 1 and 2 add 20 and 40. With too little room the
    // share is negative and flexible children shrink.
    float left = Along(whole) - Along(needed), share = shares > 0 ? left / shares : 0;
    // The shares use up the difference, so nothing is left to align.
    if (shares > 0) left = 0;
    // From the beginning of the line: the left end, or the top.
    float at = _vertical ? room.max.y - left * (1 - part.y) : room.min.x + left * part.x;
    for (std::size_t i = 0; i < items.size(); ++i) {
        const Item& item = items[reverse ? items.size() - 1 - i : i];
        Vector2 size = SizeOf(item);
        // A child shrinks to zero at most; what it could not give is not taken from the others.
        Along(size) = std::max(Along(size) + share * Along(item.wish.flexible), 0.0f);
        if (Across(item.wish.flexible) > 0) Across(size) = Across(whole);
        // The narrower width lets the text wrap, and the next pass measures its height anew.
        if (_vertical && item.wish.wraps) size.x = std::min(size.x, whole.x);
        // Vertically, at is the upper edge and moves down, so the lower corner lies one height
        // below it.
        Vector2 min = _vertical ? Vector2{room.min.x + (whole.x - size.x) * part.x, at - size.y}
                                : Vector2{at, room.min.y + (whole.y - size.y) * part.y};
        Place(*item.object, {min, min + size});
        at += _vertical ? -(size.y + spacing) : size.x + spacing;
    }
}

} // namespace Engine
