/*
 * Keeps the state of a piece that can be picked up: in focus, or used up. MiniGameChessScreen
 * moves the focus from piece to piece and calls Complete when one is placed; from then on the
 * piece shows its empty sprite and takes no more taps.
 */
#pragma once

#include "engine/ui/Image.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// A piece beside the board, or the place it has left.
class ChessFigure : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<NumberedPointer>(), ChessFigure, _img, _normalSprite, _emptySprite, _focusObject);
    }
    // Gives the full picture even after Complete, which the screen relies on: it marks the piece
    // complete first and then passes this sprite to the square.
    Shared<Sprite> NormalSprite() const { return _normalSprite; }
    Ref<Object> RectForFly() const { return &_img->Host(); }
    bool IsFocus() const { return _isFocus; }

    // Completion outweighs the argument: after Complete, even SetIsEmpty(false) leaves the empty
    // sprite in place.
    void SetIsEmpty(bool isEmpty) { _img->sprite = _isComplete || isEmpty ? _emptySprite : _normalSprite; }
    void SetIsFocus(bool isFocus) {
        _isFocus = isFocus;
        _focusObject->SetActive(isFocus);
    }
    void Complete() {
        // The flag comes first, because both SetIsEmpty and CanClick go by it.
        _isComplete = true;
        SetIsEmpty(true);
    }

protected:
    bool CanClick() const override { return !_isComplete; }

private:
    Ref<Image> _img;
    Shared<Sprite> _normalSprite, _emptySprite;
    Ref<Object> _focusObject;
    bool _isComplete = false, _isFocus = false;
};

} // namespace Quillmere
