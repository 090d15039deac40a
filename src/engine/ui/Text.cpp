/*
 * Draws a text letter by letter from a layout that is kept until something that shaped it changes.
 * Draw brings the layout up to date first, and TopOf and DrawLetters then read it directly, so
 * they must not run before Layout. The layout counts y downwards from its top, while the
 * rectangle's y goes up, so heights are subtracted here.
 */
#include "engine/ui/Text.h"

#include "engine/render/Font.h"
#include "engine/render/Painter.h"

namespace Engine {

void Text::Describe(TypeBuilder& type) {
    type.Base<Graphic>()
        .Field("text", &Text::text)
        .Field("font", &Text::font)
        .Field("size", &Text::size)
        .Field("align", &Text::align)
        .Field("place", &Text::place)
        .Field("wrap", &Text::wrap)
        .Field("lineSpacing", &Text::lineSpacing)
        .Field("autoSize", &Text::autoSize)
        .Field("smallest", &Text::smallest)
        .Field("shadow", &Text::shadow)
        .Field("shadowOffset", &Text::shadowOffset);
}

// Colour, shadow and place are left out, since they are read while drawing and do not move a line
// break. A new field that affects the layout must be added here and to Key.
bool Text::Fits(const Key& key, Vector2 box) const {
    const TextStyle& known = key.style;
    return known.text == text && known.font == font && known.size == size && known.wrap == wrap &&
           known.lineSpacing == lineSpacing && key.box == box && key.autoSize == autoSize &&
           key.smallest == smallest && key.align == align;
}

const TextLayout& Text::Layout() const {
    Vector2 box = Host().Size();
    if (Fits(_key, box)) return _layout;
    _key = KeyFor(box);
    // The lower bound is held at or below size, so the search range stays in order.
    if (autoSize)
        _layout.Fit(_key.style, box, std::min(smallest, size), size);
    else
        _layout.Make(_key.style, box.x);
    // Balance breaks lines again with wrapping on, so it must not touch a text that does not wrap.
    if (wrap && align == TextAlign::Center) _layout.Balance(box.x);
    return _layout;
}

// Layouts ask in every frame, so the answers are kept.
Vector2 Text::PreferredSize(float width) const {
    // One answer is kept for each kind of question, so asking with and without a width in turn
    // does not throw either away.
    Preferred& known = _preferred[width > 0];
    Vector2 box{width, 0};
    if (Fits(known.key, box)) return known.size;
    known.key = KeyFor(box);
    TextLayout layout;
    layout.Make({text, font, size, wrap && width > 0, lineSpacing}, width);
    return known.size = layout.Extent();
}

float Text::TopOf(const Rect& area) const {
    float height = _layout.Extent().y;
    if (place == TextPlace::Top) return area.max.y;
    if (place == TextPlace::Bottom) return area.min.y + height;
    return area.Centre().y + height / 2;
}

void Text::Draw(Painter& painter) {
    if (text.empty()) return;
    Layout();
    Rect area = Area();
    // The shadow goes first, so that the letters cover it.
    if (shadow.a > 0) DrawLetters(painter, area, shadowOffset, &shadow);
    DrawLetters(painter, area, {}, nullptr);
}

void Text::DrawLetters(Painter& painter, const Rect& area, Vector2 offset, const Color* flat) {
    float scale = _layout.Size(), top = TopOf(area) + offset.y;
    // The picture is chosen for the size on the screen, while its shape stays in units of the
    // object.
    float pixels = scale * painter.Place().Scale().y;
    const auto& all = _layout.Letters();
    for (std::size_t i = 0; i < all.size(); ++i) {
        const auto& letter = all[i];
        if (letter.letter == U'\n') continue;
        const LetterPicture& picture = letter.font->Picture(letter.letter, pixels);
        if (!picture.region.texture) continue;

        float room = area.Size().x - _layout.Lines()[static_cast<std::size_t>(letter.line)].width;
        float start = align == TextAlign::Left ? 0 : align == TextAlign::Right ? room : room / 2;
        // Capitals stand in the middle of their line.
        float baseline = top - (static_cast<float>(letter.line) + 0.5f) * _layout.LineHeight() -
                         letter.font->CapHeight() * scale / 2;
        Vector2 pen{area.min.x + offset.x + start + letter.pen.x, baseline};
        const Color* own = flat ? flat : letter.color ? &*letter.color : nullptr;
        // Shadow and tagged letters take the text's opacity too, so everything fades together.
        Color ink = own ? own->WithAlpha(own->a * color.a) : color;
        Rect shape{pen + picture.area.min * scale, pen + picture.area.max * scale};
        // The index counts spaces and line ends as well, but not tags; a letter grows or shrinks
        // about its own middle.
        if (i < letters.size()) {
            const LetterPose& pose = letters[i];
            Vector2 middle = shape.Centre() + pose.offset, half = shape.Size() / 2 * pose.scale;
            shape = {middle - half, middle + half};
            ink.a *= pose.alpha;
        }
        painter.Quad(picture.region, shape, ink);
    }
}

} // namespace Engine
