#pragma once

#include "daily/grid/GameBoardAnimations.h"

namespace Quillmere {

// Adds the magnifying glass that looks for letters along an extra word.
class DailyGameBoardAnimations : public GameBoardAnimations {
public:
    static void Describe(TypeBuilder& type);
    Task<> AsyncPlayLoupeMovement(Vector2 startPosition, Vector2 endPosition); // of tiles on the grid

private:
    Ref<CanvasGroup> loupeCanvasGroup;
    Ref<Object> loupeTransform;
    float loupeScale = 1.4f, loupeFadeDuration = 0.2f, loupeMovementDuration = 0.9f;
};

} // namespace Quillmere
