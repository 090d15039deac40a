/*
 * Works out what an object asks of the layout above it by going through its components once. A
 * LayoutItem supplies the explicit wishes, a running layout or a text the size of the content.
 * Width and height are then chosen separately, so one may be asked for while the other follows the
 * content.
 */
#include "engine/ui/LayoutItem.h"

#include "engine/ui/Layout.h"
#include "engine/ui/Text.h"

namespace Engine {

void LayoutItem::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("ignored", &LayoutItem::ignored)
        .Field("preferred", &LayoutItem::preferred)
        .Field("flexible", &LayoutItem::flexible);
}

LayoutItem::Wish LayoutItem::Of(const Object& object) {
    Wish wish;
    // Negative means that nothing has been said yet; 0 is a valid wish.
    Vector2 preferred{-1, -1}, needed{-1, -1};
    for (const auto& component : object.Components()) {
        if (auto* item = dynamic_cast<LayoutItem*>(component.get())) {
            wish.ignored = item->ignored;
            wish.flexible = item->flexible;
            preferred = item->preferred;
        } else if (auto* layout = dynamic_cast<Layout*>(component.get())) {
            // A layout wins over a text in either order: it overwrites the text's size, while a
            // text fills in only as long as the width is negative.
            if (layout->IsRunning()) needed = layout->Needed();
        } else if (auto* text = dynamic_cast<Text*>(component.get()); text && !text->autoSize) {
            wish.wraps = text->wrap;
            // The height is measured at the present width, so a wrapping text asks for more height
            // once it has been made narrower.
            if (needed.x < 0) needed = {text->PreferredSize().x, text->PreferredSize(object.Size().x).y};
        }
    }
    // A flexible object that holds nothing needs no room of its own.
    Vector2 size = object.Size();
    // With nothing asked or held and a present size of 80, a share of 1 gives 0 and a share of 0
    // gives 80.
    auto choose = [](float asked, float held, float share, float present) {
        return asked >= 0 ? asked : held >= 0 ? held : share > 0 ? 0 : present;
    };
    wish.size = {choose(preferred.x, needed.x, wish.flexible.x, size.x),
                 choose(preferred.y, needed.y, wish.flexible.y, size.y)};
    return wish;
}

} // namespace Engine
