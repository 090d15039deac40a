/*
 * Leads a loupe from one place to another as a single awaited task, and starts the flight of a
 * letter tile towards a target object.
 */
#include "daily/grid/DailyGameBoardAnimations.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void DailyGameBoardAnimations::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GameBoardAnimations>(), DailyGameBoardAnimations, loupeCanvasGroup, loupeTransform,
           loupeScale, loupeFadeDuration, loupeMovementDuration);
}

Task<> DailyGameBoardAnimations::AsyncPlayLoupeMovement(Vector2 startPosition, Vector2 endPosition) {
    loupeTransform->SetScale(1);
    loupeTransform->SetAnchoredPosition(startPosition);
    // Not awaited, so the loupe fades in while it already moves: by default for the first 0.2 of
    // 0.9 seconds.
    Tween::Fade(loupeCanvasGroup, 1, loupeFadeDuration);
    co_await Tween::Anchor(loupeTransform, endPosition, loupeMovementDuration).Ease(Easing::InOutSine);
    // Runs beside the fade below, which ends the task after 0.9 + 0.2 = 1.1 seconds by default.
    Tween::Scale(loupeTransform, {loupeScale, loupeScale}, loupeFadeDuration);
    co_await Tween::Fade(loupeCanvasGroup, 0, loupeFadeDuration);
}

void DailyGameBoardAnimations::PlayLetterAnimation(const Ref<GridLetterTile>& gridLetterTile,
                                                   const Ref<Object>& target, float delay, float duration,
                                                   float toScale) {
    SoundManager::PlayEffect(ClipType::Fly);
    if (!target) return gridLetterTile->ScaleLetter({}, delay, duration, 0);
    // The target place is given in this container's coordinates, so the tile has to hang there.
    gridLetterTile->Host().SetParent(_animationContainer);
    gridLetterTile->FlyLetter(PlaceInContainer(*target), {}, delay, duration, toScale);
}

} // namespace Quillmere
