#include "engine/ui/TextLayout.h"

#include "engine/data/Letters.h"
#include "engine/render/Font.h"

#include <algorithm>
#include <cstdlib>

namespace Engine {

namespace {

constexpr float NaturalLineHeight = 1.2f;

// Reads the next letter of UTF-8; a broken sequence gives the replacement sign.
char32_t NextLetter(const std::string& text, std::size_t& at) {
    auto byte = [&](std::size_t i) { return i < text.size() ? static_cast<unsigned char>(text[i]) : 0u; };
    unsigned first = byte(at++);
    int more = first < 0x80 ? 0 : first >= 0xF0 ? 3 : first >= 0xE0 ? 2 : first >= 0xC0 ? 1 : -1;
    if (more < 0) return 0xFFFD;
    char32_t letter = more == 0 ? first : first & (0x3Fu >> more);
    for (; more > 0; --more) {
        if ((byte(at) & 0xC0) != 0x80) return 0xFFFD;
        letter = letter << 6 | (byte(at++) & 0x3F);
    }
    return letter;
}

// At a colour tag: takes it in and moves on behind it.
bool ReadTag(const std::string& text, std::size_t& at, std::optional<Color>& color) {
    if (text.compare(at, 8, "</color>") == 0) {
        color.reset();
        at += 8;
        return true;
    }
    if (text.compare(at, 8, "<color=#") != 0) return false;
    std::size_t digits = text.find('>', at) - at - 8; // <color=#F2766B>, or with a fourth pair for how opaque
    if (digits != 6 && digits != 8) return false;
    auto value = std::strtoul(text.substr(at + 8, digits).c_str(), nullptr, 16);
    if (digits == 6) value = value << 8 | 0xFF;
    auto channel = [&](int shift) { return static_cast<float>(value >> shift & 0xFF) / 255; };
    color = Color{channel(24), channel(16), channel(8), channel(0)};
    at += 8 + digits + 1;
    return true;
}

} // namespace

void TextLayout::Parse(const TextStyle& style) {
    _letters.clear();
    _size = style.size;
    _lineHeight = style.size * NaturalLineHeight * style.lineSpacing;
    Font& font = Fonts::Get(style.font);
    std::optional<Color> color;
    for (std::size_t at = 0; at < style.text.size();) {
        if (style.text[at] == '<' && ReadTag(style.text, at, color)) continue;
        char32_t letter = NextLetter(style.text, at);
        _letters.push_back({letter, &Fonts::For(letter, font), {}, color, 0});
    }
}

void TextLayout::Make(const TextStyle& style, float width) {
    Parse(style);
    Break(width, style.wrap);
}

void TextLayout::Break(float width, bool wrap) {
    _lines.clear();
    constexpr float rounding = 0.01f;
    float pen = 0;
    std::size_t first = 0, afterSpace = 0;
    for (std::size_t i = 0; i < _letters.size(); ++i) {
        Letter& letter = _letters[i];
        if (letter.letter == '\n') {
            letter.pen.x = pen;
            letter.line = static_cast<int>(_lines.size());
            EndLine(first, i);
            first = afterSpace = i + 1;
            pen = 0;
            continue;
        }
        if (i > first && _letters[i - 1].font == letter.font)
            pen += letter.font->Kerning(_letters[i - 1].letter, letter.letter) * _size;
        letter.pen.x = pen;
        letter.line = static_cast<int>(_lines.size());
        pen += letter.font->Advance(letter.letter) * _size;
        if (letter.letter == ' ')
            afterSpace = i + 1;
        else if (wrap && pen > width + rounding && i > first) {
            // Back to the last space; a word longer than a line is cut.
            std::size_t next = afterSpace > first ? afterSpace : i;
            EndLine(first, next);
            first = afterSpace = next;
            i = next - 1;
            pen = 0;
        }
    }
    EndLine(first, _letters.size());
}

void TextLayout::EndLine(std::size_t first, std::size_t end) {
    while (end > first && _letters[end - 1].letter == ' ') --end;
    float width = end > first ? _letters[end - 1].pen.x +
                                    _letters[end - 1].font->Advance(_letters[end - 1].letter) * _size
                              : 0;
    _lines.push_back({width});
}

void TextLayout::Fit(TextStyle style, Vector2 box, float smallest, float largest) {
    auto fits = [&](float size) {
        style.size = size;
        Make(style, box.x);
        Vector2 extent = Extent();
        return extent.x <= box.x + 0.5f && extent.y <= box.y + 0.5f;
    };
    if (fits(largest)) return;
    while (largest - smallest > 0.5f) {
        float middle = (smallest + largest) / 2;
        (fits(middle) ? smallest : largest) = middle;
    }
    fits(smallest);
}

Vector2 TextLayout::Extent() const {
    float width = 0;
    for (const Line& line : _lines) width = std::max(width, line.width);
    return {width, _lineHeight * static_cast<float>(_lines.size())};
}

} // namespace Engine
