/*
 * Drives one image as a progress bar and hands out the two objects that mark its start and end.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// One straight stretch of a way, which fills from either end.
class ProgressLineWithDots : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ProgressLineWithDots, _img, _startPos, _endPos);
    }
    void SetProgress(float progress, bool isStartFromEnd);
    void ResetProgress() { _img->amount = 0; }
    Ref<Object> StartPos() const { return _startPos; }
    Ref<Object> EndPos() const { return _endPos; }

protected:
    // Keeps the direction set on the image, because SetProgress overwrites it and works out both
    // directions from this value.
    void OnCreate() override { _startOrigin = _img->fill; }

private:
    Ref<Image> _img;
    Ref<Object> _startPos, _endPos;
    ImageFill _startOrigin{};
};

} // namespace Quillmere
