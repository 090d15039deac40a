#pragma once

#include "engine/ui/Graphic.h"
#include "engine/ui/TextLayout.h"

namespace Engine {

// A text in the rectangle of its object.
class Text : public Graphic {
public:
    std::string text;
    std::string font = "Bold";
    float size = 48;
    TextAlign align = TextAlign::Center;
    TextPlace place = TextPlace::Middle;
    bool wrap = true;
    float lineSpacing = 1;
    bool autoSize = false; // as large as fits, from smallest to size
    float smallest = 20;
    Color shadow{0, 0, 0, 0};
    Vector2 shadowOffset{0, -4};

    // Moves single letters; those beyond the list stand as they are.
    struct LetterPose {
        Vector2 offset;
        float scale = 1;
        float alpha = 1;
    };
    std::vector<LetterPose> letters;

    Text() { touchable = false; }
    static void Describe(TypeBuilder& type);

    void Draw(Painter& painter) override;
    // What the text needs when it may be this wide; without a width, on one line for each paragraph.
    Vector2 PreferredSize(float width = 0) const;
    const TextLayout& Layout() const; // for its present rectangle
    // How much wider and higher the letters are than the rectangle: zeros when all of them, from the
    // capitals of the first line to the foot of the last one, stand inside and no word is cut.
    Vector2 Overflow() const { return Layout().Overflow(Host().Size()); }

private:
    void DrawLetters(Painter& painter, const Rect& area, Vector2 offset, const Color* flat);
    float TopOf(const Rect& area) const;

    struct Key {
        TextStyle style;
        Vector2 box;
        bool autoSize = false;
        float smallest = 0;
        TextAlign align = TextAlign::Center;
    };
    bool Fits(const Key& key, Vector2 box) const; // whether nothing has changed since
    Key KeyFor(Vector2 box) const {
        return {{text, font, size, wrap, lineSpacing}, box, autoSize, smallest, align};
    }

    mutable Key _key;
    mutable TextLayout _layout;
    struct Preferred {
        Key key;
        Vector2 size;
    };
    mutable Preferred _preferred[2]; // on one line, and within a width
};

} // namespace Engine
