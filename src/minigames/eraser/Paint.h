#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// A layer of paint over a picture, which a round brush takes off or puts on. Points are in the layer's
// units, from its lower left corner.
class Paint : public Component {
public:
    Shared<Sprite> startTexture2D; // what covers the picture

    static void Describe(TypeBuilder& type);
    void Init();
    void Draw(Vector2 point, bool isApply);
    void DrawBetweenPoint(Vector2 start, Vector2 end); // always takes off
    bool IsComplete() const;                           // enough of it has changed
    Ref<Image> GetImage() const { return paintImage; }

private:
    using Pixel = Bitmap::Pixel;

    void CreateCircleBrush();
    void DrawBrush(Pixel& pixel, Color brush) const;
    void DrawLine(Vector2 start, Vector2 end);

    Ref<Image> paintImage;
    Color brushColor, brushBackColor{1, 1, 1, 0};
    int brushSize = 80;
    bool isEraser = true;
    float blur = 0; // softness of the brush's edge
    float texturePaintScale = 1, _completeOffset = 0.5f;

    Shared<Bitmap> outTexture2D;
    std::vector<Pixel> _startPixels;
    std::vector<std::vector<Color>> currentBrush;
};

} // namespace Quillmere
