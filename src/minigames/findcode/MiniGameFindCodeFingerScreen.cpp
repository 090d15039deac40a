/*
 * Deals letters to the cards, puts the fingerprint on one of them, and lets a dragged brush bring
 * it out. Init picks that card and binds the brush's handlers, which move the brush and keep
 * _pressedBrush. OnFrame reads that flag and raises the print's alpha while the brush is over the
 * card. The win falls in OnFrame, but the screen hides only when the brush is let go.
 */
#include "minigames/findcode/MiniGameFindCodeFingerScreen.h"

#include "engine/data/Log.h"
#include "engine/platform/Random.h"
#include "minigames/code/CodeLetters.h"

#include <algorithm>

namespace Quillmere {

void MiniGameFindCodeFingerScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameFindCodeFingerScreen, _buttons, _brushPointer,
           _visualBrush, _testSymbol);
}

void MiniGameFindCodeFingerScreen::OnShow() {
    MiniGameTutorialScreen::OnShow();
    TestInit();
}

void MiniGameFindCodeFingerScreen::Init(const std::string& symbol) {
    _fingerCard = Random::OneOf(_buttons);
    // The code's own entry stays at the front for the print's card. Each other card's letter is
    // appended, so that the next draw avoids all those dealt before.
    auto used = CodeLetters::Of(symbol);
    for (const auto& button : _buttons) {
        bool containsFinger = button == _fingerCard;
        if (!containsFinger) used.push_back(CodeLetters::AnyBut(used));
        button->Init(containsFinger ? used.front() : used.back(), containsFinger);
    }
    using Self = MiniGameFindCodeFingerScreen;
    _brushPointer->InitPointer({this, &Self::TakeBrush}, {this, &Self::MoveBrush}, {this, &Self::LetBrushGo});
}

void MiniGameFindCodeFingerScreen::TakeBrush(PointerEvent event) {
    if (_isWin) return;
    StopTutorial();
    _pressedBrush = true;
    _brushOffset = event.world - _brushPointer->Host().WorldPosition();
}

void MiniGameFindCodeFingerScreen::MoveBrush(PointerEvent event) {
    if (_pressedBrush) _brushPointer->Host().SetWorldPosition(event.world - _brushOffset);
}

void MiniGameFindCodeFingerScreen::LetBrushGo(PointerEvent) {
    // Passes only a release whose press was accepted. As presses are refused after the win, "Hide"
    // is not started a second time.
    if (!std::exchange(_pressedBrush, false)) return;
    _brushPointer->Host().SetLocalPosition({});
    if (_isWin)
        PlayAfter(0.25, "Hide");
    else
        RestartTutorial();
}

// A second of dusting in all, however often the brush is taken.
void MiniGameFindCodeFingerScreen::OnFrame() {
    // Tested at the brush's hair, not at the finger, and only while the brush is held.
    bool isOnCard = _pressedBrush && _fingerCard->IsUnder(_visualBrush->WorldPosition());
    // Remembers the last state, so the log gets a line on a change and not on each frame.
    if (std::exchange(_isEnterFingerBody, isOnCard) != isOnCard)
        Log::Info("{}", isOnCard ? "Enter Button" : "Exit Button");
    if (!isOnCard || _isWin) return;
    float& shown = _fingerCard->FingerImage()->color.a;
    // Progress is kept in the alpha itself, so lifting the brush loses nothing. At 0.02 seconds a
    // frame it takes about 50 frames.
    shown = std::min(shown + Clock::Delta(), 1.0f);
    if (shown >= 1) SetWon();
}

} // namespace Quillmere
