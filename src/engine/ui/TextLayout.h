#pragma once

#include "engine/data/Enum.h"
#include "engine/data/Geometry.h"

#include <optional>
#include <string>
#include <vector>

namespace Engine {

class Font;

ENUM(TextAlign, Left, Center, Right)
ENUM(TextPlace, Top, Middle, Bottom)

// What decides how a text is broken into lines.
struct TextStyle {
    std::string text; // with tags such as <color=#F2766B>three</color>
    std::string font;
    float size = 0;
    bool wrap = true;
    float lineSpacing = 1;

    friend bool operator==(const TextStyle&, const TextStyle&) = default;
};

// The letters of a text and their places: from the top left corner, y down, the pen on the baseline.
class TextLayout {
public:
    struct Letter {
        char32_t letter;
        Font* font;
        Vector2 pen;
        std::optional<Color> color;
        int line;
    };
    struct Line {
        float width;
    };

    // A word that is longer than a line makes the whole text smaller.
    void Make(const TextStyle& style, float width);
    // The largest size between the two at which the text fits; the smallest when none does.
    void Fit(TextStyle style, Vector2 box, float smallest, float largest);
    // Makes the few lines that a text takes within the width about equally long, so that no word stands
    // alone.
    void Balance(float width);

    const std::vector<Letter>& Letters() const { return _letters; }
    const std::vector<Line>& Lines() const { return _lines; }
    float Size() const { return _size; }
    float LineHeight() const { return _lineHeight; }
    Vector2 Extent() const;
    float MiddleOf(std::size_t letter) const; // from the middle of a text on one line
    Vector2 Overflow(Vector2 box) const;      // see Text

private:
    void Parse(const TextStyle& style);
    void Break(float width, bool wrap);
    void EndLine(std::size_t first, std::size_t end);
    float KerningBefore(std::size_t i) const;
    float LongestWord() const;

    std::vector<Letter> _letters;
    std::vector<Line> _lines;
    float _size = 0, _lineHeight = 0, _longestWord = 0;
};

} // namespace Engine
