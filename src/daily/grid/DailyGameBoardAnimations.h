#pragma once

#include "daily/grid/GameBoardAnimations.h"

namespace Quillmere {

// Adds the magnifying glass that looks for letters along an extra word.
class DailyGameBoardAnimations : public GameBoardAnimations {
public:
    static void Describe(TypeBuilder& type);
    Task<> AsyncPlayLoupeMovement(Vector2 startPosition, Vector2 endPosition); // of tiles on the grid

    using GameBoardAnimations::PlayLetterAnimation;
    // A letter flies to any place, or without one shrinks away.
    void PlayLetterAnimation(const Ref<GridLetterTile>& gridLetterTile, const Ref<Object>& target,
                             float delay, float duration, float toScale);

private:
    Ref<CanvasGroup> loupeCanvasGroup;
    Ref<Object> loupeTransform;
    float loupeScale = 1.4f, loupeFadeDuration = 0.2f, loupeMovementDuration = 0.9f;
};

} // namespace Quillmere
