#include "daily/grid/DailyGameBoardAnimations.h"

#include "engine/async/Scheduler.h"

namespace Quillmere {

void DailyGameBoardAnimations::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GameBoardAnimations>(), DailyGameBoardAnimations, loupeCanvasGroup, loupeTransform,
           loupeScale, loupeFadeDuration, loupeMovementDuration);
}

Task<> DailyGameBoardAnimations::AsyncPlayLoupeMovement(Vector2 startPosition, Vector2 endPosition) {
    loupeTransform->SetScale(1);
    loupeTransform->SetAnchoredPosition(startPosition);
    Tween::Fade(loupeCanvasGroup, 1, loupeFadeDuration);
    co_await Tween::Anchor(loupeTransform, endPosition, loupeMovementDuration).Ease(Easing::InOutSine);
    Tween::Scale(loupeTransform, {loupeScale, loupeScale}, loupeFadeDuration);
    co_await Tween::Fade(loupeCanvasGroup, 0, loupeFadeDuration);
}

} // namespace Quillmere
