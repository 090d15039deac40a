#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// A mark beside the board, lit once its square is taken.
class ChessHint : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ChessHint, _img, _standartSprite, _completeSprite, _roundObject);
    }
    void SetIsComplete(bool isComplete) {
        _img->sprite = isComplete ? _completeSprite : _standartSprite;
        if (_roundObject) _roundObject->SetActive(isComplete);
    }

private:
    Ref<Image> _img;
    Shared<Sprite> _standartSprite, _completeSprite;
    Ref<Object> _roundObject;
};

} // namespace Quillmere
