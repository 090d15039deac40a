/*
 * Counts the pieces of a torn picture as they reach their places and shows a finger as a guide in
 * between. Taking a piece stops the finger, letting go starts a wait for its return, and the last
 * piece ends the tutorial and calls the win action. Init must therefore run before a piece can be
 * taken.
 */
#include "minigames/puzzle/PuzzleLogic.h"

#include "engine/async/Scheduler.h"
#include "minigames/MiniGameScreen.h"

#include <algorithm>

namespace Quillmere {

void PuzzleLogic::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), PuzzleLogic, _parts, _mainPartsContainer, _useTutorial, _tutorAnim,
           _tutorFingerTran);
}

void PuzzleLogic::Init(Action winAction) {
    _winAction = std::move(winAction);
    Action down(this, &PuzzleLogic::StopTutorial), up(this, [this] {
        _tutorial.Stop();
        _tutorial = WaitForTutorial();
    });
    for (const auto& part : _parts) part->InitActions(down, up, {this, &PuzzleLogic::CountPart});
}

void PuzzleLogic::OnCreate() {
    if (_useTutorial) _tutorial = ShowPartTutor();
}

void PuzzleLogic::EndShow() {
    for (const auto& part : _parts) part->PutInto(_mainPartsContainer);
}

void PuzzleLogic::CountPart() {
    if (++_completedPartsCount == static_cast<int>(_parts.size())) Win();
}

void PuzzleLogic::Win() {
    _isWin = true;
    StopTutorial();
    _winAction();
}

// Again and again for the first loose piece.
Routine PuzzleLogic::ShowPartTutor() {
    // Chosen once for each run; the loop stays with this piece until the routine is stopped.
    auto part = std::ranges::find_if(_parts, [](const auto& one) { return !one->IsComplete(); });
    if (_isWin || part == _parts.end()) co_return;
    while (true) {
        _tutorFingerTran->SetWorldPosition((*part)->TutorPos()->WorldPosition());
        _tutorFingerTran->SetActive(true);
        _tutorAnim->Play("Tap");
        co_await Seconds(1);
        // The move takes as long as the pause after it, so the finger lifts on arrival; a full
        // round lasts 3 s.
        _fingerMove =
            Tween::Move(_tutorFingerTran, _mainPartsContainer->WorldPosition(), 1).Ease(Easing::InOutSine);
        co_await Seconds(1);
        _tutorAnim->Play("Up");
        co_await Seconds(1);
    }
}

void PuzzleLogic::StopTutorial() {
    _tutorial.Stop();
    // The tween is held apart from the routine and is ended on its own.
    _fingerMove.Kill();
    if (_tutorFingerTran) _tutorFingerTran->SetActive(false);
}

Routine PuzzleLogic::WaitForTutorial() {
    // The last piece may be let go after the win, and then no finger should come back.
    if (!_useTutorial || _isWin) co_return;
    co_await Seconds(MiniGameScreen::TIME_WAIT_FOR_TUTORIAL);
    _tutorial = ShowPartTutor();
}

} // namespace Quillmere
