#include "engine/ui/LayoutItem.h"

#include "engine/ui/Text.h"

namespace Engine {

void LayoutItem::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("ignored", &LayoutItem::ignored)
        .Field("preferred", &LayoutItem::preferred)
        .Field("flexible", &LayoutItem::flexible);
}

Vector2 LayoutItem::PreferredSize(const Object& object) {
    auto item = object.Get<LayoutItem>();
    Vector2 asked = item ? item->preferred : Vector2{-1, -1};
    if (asked.x >= 0 && asked.y >= 0) return asked;
    Vector2 needed = object.Size();
    if (auto layout = object.Get<IMeasured>())
        needed = layout->Measure();
    else if (auto text = object.Get<Text>(); text && !text->autoSize)
        needed = text->PreferredSize(text->wrap ? object.Size().x : 0);
    return {asked.x >= 0 ? asked.x : needed.x, asked.y >= 0 ? asked.y : needed.y};
}

Vector2 LayoutItem::Flexible(const Object& object) {
    auto item = object.Get<LayoutItem>();
    return item ? item->flexible : Vector2{};
}

bool LayoutItem::TakesPart(const Object& object) {
    if (!object.IsActive()) return false;
    auto item = object.Get<LayoutItem>();
    return !item || !item->ignored;
}

} // namespace Engine
