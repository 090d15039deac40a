#pragma once

#include "engine/render/Bitmap.h"
#include "engine/ui/Graphic.h"

namespace Engine {

ENUM(ImageFill, None, Left, Right, Up, Down, Clockwise)

// A picture in the rectangle of its object. Without a sprite it is a plain area of its colour.
class Image : public Graphic {
public:
    Shared<Sprite> sprite;
    Shared<Bitmap> bitmap; // in place of the sprite
    bool keepAspect = false;
    bool grey = false;
    ImageFill fill = ImageFill::None; // towards which side it grows with the amount
    float amount = 1;

    static void Describe(TypeBuilder& type);
    void Draw(Painter& painter) override;
    bool IsSolid() const override { return !sprite && !bitmap && fill == ImageFill::None && color.a >= 1; }
    Rect Area() const override; // in the world the picture's own size

private:
    Rect FilledPart(const Rect& area, Vector2 ends) const;
    void DrawSliced(Painter& painter, const Region& region, const Rect& area);
    void DrawFilled(Painter& painter, const Region& region, const Rect& area);
    void DrawAngle(Painter& painter, const Region& region, const Rect& area);
};

} // namespace Engine
