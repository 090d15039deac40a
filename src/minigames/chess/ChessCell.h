#pragma once

#include "engine/ui/Image.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// A square that takes one piece.
class ChessCell : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type);
    int Index() const { return _index; }
    bool IsComplete() const { return _isComplete; }
    // The piece flies in from where it stood.
    Task<> Complete(Ref<Object> targetRect, Shared<Sprite> sprite, Action endMoveAction);
    void SetActiveForLight(bool isActive) { _lightImage->Host().SetActive(isActive && !_isComplete); }

private:
    static constexpr float _COMPLETE_FLY_TIME = 0.5f;

    Ref<Object> _completedFigure;
    Ref<Image> _completedFigureImg, _lightImage;
    bool _isComplete = false;
};

} // namespace Quillmere
