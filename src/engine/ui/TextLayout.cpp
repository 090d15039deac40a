/*
 * Turns a tagged text into letters with pen positions, grouped into lines. Make parses the text,
 * shrinks it if a word is too wide, and lets Break place the letters, with EndLine closing each
 * line. Fit repeats Make in search of a size, and Balance repeats only Break in search of a width,
 * so Balance needs a layout already made for that same width. Break can run again on the same
 * letters because it sets each pen anew.
 */
#include "engine/ui/TextLayout.h"

#include "engine/render/Font.h"

#include <unicode/utf8.h>

#include <algorithm>
#include <cstdlib>

namespace Engine {

namespace {

constexpr float NaturalLineHeight = 1.2f;

// At a colour tag: takes it in and moves on behind it.
bool ReadTag(const std::string& text, std::size_t& at, std::optional<Color>& color) {
    if (text.compare(at, 8, "</color>") == 0) {
        color.reset();
        at += 8;
        return true;
    }
    // What is not a known tag is left in place, and its sign is drawn like any other letter.
    if (text.compare(at, 8, "<color=#") != 0) return false;
    std::size_t digits = text.find('>', at) - at - 8; // <color=#F2766B>, or with a fourth pair for how opaque
    // Without a closing sign find gives npos, the count becomes huge, and the tag is refused here.
    if (digits != 6 && digits != 8) return false;
    auto value = std::strtoul(text.substr(at + 8, digits).c_str(), nullptr, 16);
    // F2766B becomes F2766BFF, so both forms are read by the same shifts, with full opacity by
    // default.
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
        UChar32 read = 0; // the replacement sign for a broken sequence
        U8_NEXT_OR_FFFD(style.text.data(), at, style.text.size(), read);
        auto letter = static_cast<char32_t>(read);
        _letters.push_back({letter, &Fonts::For(letter, font), {}, color, 0});
    }
}

void TextLayout::Make(const TextStyle& style, float width) {
    Parse(style);
    _longestWord = LongestWord();
    if (style.wrap && _longestWord > width && width > 0) {
        constexpr float least = 0.5f; // what is longer still is no word, and cut
        // A word of 300 in a width of 200 turns size 48 into 32. In a width of 100 the size stops
        // at 24, and the word, now 150, is cut by Break.
        float share = std::max(width / _longestWord, least);
        _size *= share;
        _lineHeight *= share;
        // Advances and kerning grow evenly with the size, so the word need not be measured again.
        _longestWord *= share;
    }
    Break(width, style.wrap);
}

// Needs a letter before i; across two fonts there is no kerning.
float TextLayout::KerningBefore(std::size_t i) const {
    const Letter &left = _letters[i - 1], &right = _letters[i];
    return left.font == right.font ? right.font->Kerning(left.letter, right.letter) * _size : 0;
}

float TextLayout::LongestWord() const {
    float longest = 0, word = 0;
    for (std::size_t i = 0; i < _letters.size(); ++i) {
        const Letter& letter = _letters[i];
        if (letter.letter == ' ' || letter.letter == '\n') {
            word = 0;
            continue;
        }
        word += (word > 0 ? KerningBefore(i) : 0) + letter.font->Advance(letter.letter) * _size;
        longest = std::max(longest, word);
    }
    return longest;
}

void TextLayout::Break(float width, bool wrap) {
    _lines.clear();
    // Keeps a line from breaking through float error when the width is just its own length.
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
        if (i > first) pen += KerningBefore(i);
        letter.pen.x = pen;
        letter.line = static_cast<int>(_lines.size());
        pen += letter.font->Advance(letter.letter) * _size;
        // A space never starts a new line, it may hang over the end.
        if (letter.letter == ' ')
            afterSpace = i + 1;
        else if (wrap && pen > width + rounding && i > first) {
            // Back to the last space; what is longer than a line is cut.
            std::size_t next = afterSpace > first ? afterSpace : i;
            EndLine(first, next);
            first = afterSpace = next;
            i = next - 1;
            pen = 0;
        }
    }
    // Also runs for an empty text or after a final line end, which gives a line of width 0.
    EndLine(first, _letters.size());
}

// Spaces at either end take no room, or a centred line would stand beside the others.
void TextLayout::EndLine(std::size_t first, std::size_t end) {
    while (end > first && _letters[end - 1].letter == ' ') --end;
    std::size_t word = first;
    while (word < end && _letters[word].letter == ' ') ++word;
    // Leading spaces end up left of 0, so that the first visible letter starts at 0.
    float indent = word < end ? _letters[word].pen.x : 0;
    for (std::size_t i = first; i < end; ++i) _letters[i].pen.x -= indent;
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
        // Make may have shrunk the text for a long word; a size that was not kept does not count
        // as fitting.
        return _size >= size && extent.x <= box.x + 0.5f && extent.y <= box.y + 0.5f;
    };
    if (fits(largest)) return;
    // Smallest moves up only to sizes that fit, and largest down only to sizes that do not. From
    // 20 to 48 this takes six halvings.
    while (largest - smallest > 0.5f) {
        float middle = (smallest + largest) / 2;
        (fits(middle) ? smallest : largest) = middle;
    }
    // The last try may have been one that failed, so the layout is made again at the size found.
    fits(smallest);
}

void TextLayout::Balance(float width) {
    std::size_t count = _lines.size();
    constexpr std::size_t few = 4;
    if (count < 2 || count > few) return;
    // Anything narrower than the longest word would cut it.
    float narrow = _longestWord;
    while (width - narrow > 1) {
        float middle = (narrow + width) / 2;
        // Width moves only to values that need no more lines than before, so the final Break adds
        // none.
        Break(middle, true);
        (_lines.size() > count ? narrow : width) = middle;
    }
    Break(width, true);
}

Vector2 TextLayout::Overflow(Vector2 box) const {
    if (_letters.empty()) return {};
    Vector2 extent = Extent();
    // Capitals stand in the middle of their line: with a line of 48 and capitals of 28, 20 is air
    // and may stick out of the box.
    float air = _lineHeight - _letters.front().font->CapHeight() * _size; // above and below capitals
    // A word that was cut fits by its lines, but its full length still counts as too wide.
    Vector2 over{std::max(extent.x, _longestWord) - box.x, extent.y - air - box.y};
    constexpr float rounding = 0.5f;
    return {over.x > rounding ? over.x : 0, over.y > rounding ? over.y : 0};
}

Vector2 TextLayout::Extent() const {
    float width = 0;
    for (const Line& line : _lines) width = std::max(width, line.width);
    return {width, _lineHeight * static_cast<float>(_lines.size())};
}

float TextLayout::MiddleOf(std::size_t letter) const {
    float whole = Extent().x, end = letter + 1 < _letters.size() ? _letters[letter + 1].pen.x : whole;
    // A letter from 20 to 40 in a line of 100 gives -20, left of the middle.
    return (_letters[letter].pen.x + end - whole) / 2;
}

} // namespace Engine
