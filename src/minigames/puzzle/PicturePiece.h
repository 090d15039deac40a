#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"
#include "engine/ui/Graphic.h"

namespace Quillmere {

// A piece torn out of a picture, with a rim of paper. Its own origin is the middle of the whole picture.
class PicturePiece : public Graphic {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Graphic>(), PicturePiece, sprite, pictureSize, outline);
    }
    void Draw(Painter& painter) override;

private:
    Shared<Sprite> sprite;
    Vector2 pictureSize{820, 820};
    std::vector<Vector2> outline; // fractions of the picture, from its lower left corner
};

} // namespace Quillmere
