/*
 * A press near an allowed end starts a stroke, and drags turn the finger's place along the line
 * into progress, which the two images show. The game finishes at 0.9, and lifting the finger
 * before that puts progress back to zero. Subclasses can change the axis, the measure of progress,
 * the view and the finish.
 */
#include "minigames/trace/MiniGameCuttingLineScreen.h"

#include "minigames/trace/TraceFill.h"

namespace Quillmere {

void MiniGameCuttingLineScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameStrokeScreen>(), MiniGameCuttingLineScreen, _bodyParts, _startClearPos,
           _endClearPos, _cuttingLineImage, _effectImage, _canStartFromEnd, progressOffsetForEffect);
}

void MiniGameCuttingLineScreen::OnCreate() {
    MiniGameStrokeScreen::OnCreate();
    // Kept because SetFills overwrites the images; each stroke picks from these copies, so
    // reversals do not add up.
    _lineFill = _cuttingLineImage->fill;
    _effectFill = _effectImage->fill;
    auto count = [this](int change) {
        return PointerAction(this, [this, change](PointerEvent) {
            // Counts even before a press, so a finger already over a part is known when the stroke
            // begins.
            if (!_isWin) _enterBodyPartsCount += change;
        });
    };
    using Self = MiniGameCuttingLineScreen;
    for (const auto& part : _bodyParts)
        part->InitPointer({this, &Self::OnBodyDown}, {this, &Self::CalculateProgress},
                          {this, &Self::OnBodyUp}, count(1), count(-1));
}

void MiniGameCuttingLineScreen::OnBodyDown(PointerEvent event) {
    if (_isWin) return;
    StopTutorial();
    float finger = Along(event.world);
    auto isNear = [&](const Ref<Object>& end) {
        return std::abs(finger - Along(end->WorldPosition())) <= START_TAP_MAX_DISTANCE;
    };
    // The start is tried first, so a press near both ends runs from the start.
    _isStartFromEnd = !isNear(_startClearPos);
    if (_isStartFromEnd && !(_canStartFromEnd && isNear(_endClearPos))) return;
    SetFills();
    _isBodyDown = true;
    BeginStroke();
    CalculateProgress(event);
}

void MiniGameCuttingLineScreen::SetFills() {
    _cuttingLineImage->fill = _isStartFromEnd ? Reversed(_lineFill) : _lineFill;
    _effectImage->fill = _isStartFromEnd ? Reversed(_effectFill) : _effectFill;
}

float MiniGameCuttingLineScreen::ProgressAt(float finger, float origin, float length) const {
    // The length is end minus start whichever end the stroke began at, so the sign is dropped.
    // From the end of a line from 0 to 10, a finger at 8 gives 0.2.
    return std::abs((finger - origin) / length);
}

// A finger that skips ahead is not followed until it comes back.
void MiniGameCuttingLineScreen::CalculateProgress(PointerEvent event) {
    if (_isWin || _enterBodyPartsCount <= 0 || !_isBodyDown) return;
    float start = Along(_startClearPos->WorldPosition()), end = Along(_endClearPos->WorldPosition());
    float progress = ProgressAt(Along(event.world), _isStartFromEnd ? end : start, end - start);
    // From 0.3, a finger at 0.35 is followed, while one at 0.5 leaves progress at 0.3.
    if (std::abs(progress - _progress) < MAX_STEP_CHANGE_PROGRESS) _progress = progress;
    if (_progress >= PROGRESS_TO_WIN) {
        // Rounds up the last tenth, so that the view below is drawn as complete.
        _progress = 1;
        Finish();
    }
    UpdateViewByProgress(_progress);
}

void MiniGameCuttingLineScreen::UpdateViewByProgress(float progress) {
    _cuttingLineImage->amount = 1 - progress;
    // The effect runs a little ahead of the line: with an offset of 0.05, half way gives 0.525.
    // Zero is a case of its own, or the offset would show before anything is done.
    _effectImage->amount =
        progress == 0 ? 0 : progressOffsetForEffect + progress * (1 - progressOffsetForEffect);
}

void MiniGameCuttingLineScreen::OnBodyUp(PointerEvent) {
    if (_isWin) return;
    _isBodyDown = false;
    _progress = 0;
    UpdateViewByProgress(_progress);
    EndStroke();
}

} // namespace Quillmere
